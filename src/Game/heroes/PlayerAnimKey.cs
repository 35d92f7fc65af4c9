/// <summary>The names that the heroes' looks and their states share.</summary>
[Established]
public static class PlayerAnimKey
{
    public const int FaceDirectionUp = 1, FaceDirectionSide = 0, FaceDirectionDown = -1, FaceDirectionNone = 2;

    // integers and flags
    public const string FaceDirection = "FaceDirection", Die = "Death", IsReload = "IsReload";

    /// <summary>Where a lunge is drawn to go, in eighths of a turn, counter-clockwise from the right.</summary>
    public const string Slant = "Slant";

    // triggers
    public const string IdleSpecial = "IdleSpecial", Idle = "Idle", Run = "Run", BackwordRun = "BackwardsRun", Flip = "Flip", Melee = "Melee", Throw = "Throw",
        Fire = "Fire", Drop = "Drop", SuperShot = "SuperShot";

    // groups of clips; the animator says which one plays
    public const string IdleMachine = "Idle", MoveMachine = "Move", BackwardsMoveMachine = "BackwardsMove", FlipMachine = "Flip", MeleeMachine = "Melee",
        DieMachine = "Die", ThrowMachine = "Throw", FireMachine = "Fire", DropMachine = "Drop", SuperShotMachine = "SuperShot";

    /// <summary>The value for which no death clip plays.</summary>
    public const int Alive = -1;

    /// <summary>Left and right share their pictures.</summary>
    public static int GetFaceDirection(Direction4 side) => side switch
    {
        Direction4.Down => FaceDirectionDown,
        Direction4.Up => FaceDirectionUp,
        Direction4.Left or Direction4.Right => FaceDirectionSide,
        Direction4.None => FaceDirectionNone,
    };
}
