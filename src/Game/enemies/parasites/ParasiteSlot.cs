/// <summary>Something that hangs on the hero's body.</summary>
public interface IParasite
{
    /// <summary>On its way to him.</summary>
    bool isJumping { get; }

    void Kill();
}

/// <summary>A place of the hero's body where a parasite can hang; it is the parasite's parent then.</summary>
public sealed class ParasiteSlot : Component
{
    /// <summary>The side of the body while the hero looks to the right.</summary>
    public Direction2 dir;

    /// <summary>One hangs here, or leaps here.</summary>
    public bool isOccupied;

    /// <summary>Who hangs here is shown mirrored.</summary>
    public bool Flip => dir == Direction2.Left && IsHeroFlipped || dir == Direction2.Right && !IsHeroFlipped;

    /// <summary>The side as the hero stands now.</summary>
    public Direction2 flippedDir => !IsHeroFlipped ? dir : dir == Direction2.Left ? Direction2.Right : Direction2.Left;

    private bool IsHeroFlipped => Object.GetAbove<UnitPlayer>() is { mainSprite.flipX: true };

    /// <summary>False when there is none, or only one in its leap.</summary>
    public bool KillParasite()
    {
        if (!isOccupied || Object.GetBelow<IParasite>() is not { isJumping: false } parasite) return false;
        parasite.Kill();
        return true;
    }
}
