/// <summary>What a floor sounds like underfoot.</summary>
public enum FloorType { None = 0, Wood = 1, Stone = 2, Earth = 3, Metal = 4, Carpet = 5, Water = 6 }
