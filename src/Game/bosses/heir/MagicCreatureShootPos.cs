/// <summary>Where the shots of a <see cref="MagicCreature"/> leave: those of the first attack, of the third, and of the second.</summary>
public sealed record MagicCreatureShootPos(
    DirectionToIcePos iceAttack1, DirectionToFirePos fireAttack1, DirectionToIcePos2 iceAttack2, DirectionToFirePos2 fireAttack2, SceneObject AoeAttackPos);

/// <summary>One anchor for each side that the creature may face.</summary>
public abstract record AnchorPair(SceneObject Left, SceneObject Right)
{
    public SceneObject? GetPosition(Direction2 direction) => direction switch
    {
        Direction2.Left => Left,
        Direction2.Right => Right,
        _ => null,
    };
}

public sealed record DirectionToIcePos(SceneObject iceLeftPos, SceneObject iceRightPos) : AnchorPair(iceLeftPos, iceRightPos);

public sealed record DirectionToFirePos(SceneObject fireLeftPos, SceneObject fireRightPos) : AnchorPair(fireLeftPos, fireRightPos);

public sealed record DirectionToIcePos2(SceneObject iceUpLeftPos, SceneObject iceUpRightPos) : AnchorPair(iceUpLeftPos, iceUpRightPos);

public sealed record DirectionToFirePos2(SceneObject fireUpLeftPos, SceneObject fireUpRightPos) : AnchorPair(fireUpLeftPos, fireUpRightPos);
