/// <summary>Marks the whirl in an arch.</summary>
public sealed class LegenderyPortal : Component;
