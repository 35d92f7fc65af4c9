public enum EffectAnimType { InitOnly = 0, InitAndLoop = 1, LoopOnly = 2 }
