/// <summary>Something that hangs on the hero's body.</summary>
public interface IParasite
{
    /// <summary>True while the parasite leaps at the hero.</summary>
    bool isJumping { get; }

    void Kill();
}

/// <summary>A place of the hero's body where a parasite can hang; it is the parasite's parent then.</summary>
public sealed class ParasiteSlot : Component
{
    /// <summary>The side of the body while the hero looks to the right.</summary>
    public Direction2 dir;

    /// <summary>True when a parasite hangs here or is leaping here.</summary>
    public bool isOccupied;

    /// <summary>True when a parasite in this slot is drawn mirrored.</summary>
    public bool Flip => dir == Direction2.Left && IsHeroFlipped || dir == Direction2.Right && !IsHeroFlipped;

    /// <summary>The slot's side for the hero's current facing.</summary>
    public Direction2 flippedDir => !IsHeroFlipped ? dir : dir == Direction2.Left ? Direction2.Right : Direction2.Left;

    private bool IsHeroFlipped => Object.GetAbove<UnitPlayer>() is { mainSprite.flipX: true };

    /// <summary>Returns false when the slot is empty or its parasite is still leaping.</summary>
    public bool KillParasite()
    {
        if (!isOccupied || Object.GetBelow<IParasite>() is not { isJumping: false } parasite) return false;
        parasite.Kill();
        return true;
    }
}
