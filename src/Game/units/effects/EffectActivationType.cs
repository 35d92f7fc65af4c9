/// <summary>When the effect of an item's slot fires.</summary>
public enum EffectActivationType { Passive = 0, OnPickUp = 1, OnUse = 2, OnHit = 3 }
