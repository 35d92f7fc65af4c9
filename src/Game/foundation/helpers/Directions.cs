public enum Direction4 { Down = 0, Up = 1, Left = 2, Right = 3, None = 4 }

public enum Direction2 { Left = 0, Right = 1, None = 2 }

public enum LineDir { Vertical = 0, Horizontal = 1 }
