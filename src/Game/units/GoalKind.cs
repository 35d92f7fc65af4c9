/// <summary>Why an enemy walks to a place. It sets the colour of the debug line.</summary>
public enum GoalKind { Attack, Escape, Random }
