/// <summary>How a portal waits to be opened.</summary>
public enum ExitType { VisibleOnStart = 0, NonVisibleOnStart = 1, ActivateOnStart = 2 }
