/// <summary>All physics layers. <see cref="Game.SetTouching"/> says which of them touch.</summary>
public static class Layers
{
    /// <summary>The hero's body and feet.</summary>
    public static readonly Layer Player = Layer.Define(nameof(Player));

    /// <summary>What can be hit of an enemy.</summary>
    public static readonly Layer Enemy = Layer.Define(nameof(Enemy));

    /// <summary>A flyer's body, which only walls stop.</summary>
    public static readonly Layer Flyer = Layer.Define(nameof(Flyer));

    /// <summary>A room's outline and its shut doors.</summary>
    public static readonly Layer Wall = Layer.Define(nameof(Wall));

    /// <summary>An edge that stops feet and shots but is no wall.</summary>
    public static readonly Layer Border = Layer.Define(nameof(Border));

    /// <summary>Tall props, which stop feet and shots.</summary>
    public static readonly Layer Item = Layer.Define(nameof(Item));

    /// <summary>Low props, which stop only feet.</summary>
    public static readonly Layer LowObject = Layer.Define(nameof(LowObject));

    /// <summary>Chests and furniture that holds things; they stop only feet.</summary>
    public static readonly Layer Chest = Layer.Define(nameof(Chest));

    public static readonly Layer Pickup = Layer.Define(nameof(Pickup));

    public static readonly Layer Shot = Layer.Define(nameof(Shot));

    /// <summary>Shots that pass through enemies, so that a crowd and its shots cost no contact tests.</summary>
    public static readonly Layer FoeShot = Layer.Define(nameof(FoeShot));

    public static readonly Layer Trap = Layer.Define(nameof(Trap));

    /// <summary>Rugs and puddles that change the sound of steps.</summary>
    public static readonly Layer SoundSurface = Layer.Define(nameof(SoundSurface));

    /// <summary>Sensors, which no query for free space sees.</summary>
    public static readonly Layer NoRaycast = Layer.Define(nameof(NoRaycast));
}
