/// <summary>Builds what hangs on walls or lies flat, and is in nobody's way; the file of each look in "looks" holds its pieces.</summary>
internal static class DecorTemplates
{
    private const float WaterMirror = .75f;

    /// <summary>A sprite or an animation on a wall. One with a clip for lightning flashes in a storm.</summary>
    public static SceneObject OnWall(string picture)
    {
        var thing = Show(picture, "WallObjs");
        if (thing.Get<Animator>()?.HasParameter(WindowLightningHelper.Flag) == true) WindowLightningHelper.AddTo(thing);
        return thing;
    }

    /// <summary>Lies flat, mirrors, and splashes underfoot.</summary>
    public static SceneObject Water(string picture) => Lie(picture, WaterMirror).Underfoot(FloorType.Water);

    /// <summary>Lies flat and dry, and joins its like on the tiles beside it.</summary>
    public static SceneObject Trail(string picture, FloorType underfoot)
    {
        var trail = Lie(picture, mirror: 0).Underfoot(underfoot);
        trail.Add<JoinedPiece>(j => j.sprite = picture);
        return trail;
    }

    /// <summary>A small sprite or an animation on the floor.</summary>
    public static SceneObject OnFloor(string picture) => Show(picture, "SmallFloorObjs");

    /// <summary>A small lamp that stops nobody, but hides the feet of whoever stands behind it.</summary>
    public static SceneObject Upright(string picture)
    {
        var lamp = Show(picture, "Player");
        var view = lamp.Get<SpriteView>()!;
        view.nearer = -view.bounds.min.Y;                           // some pictures have their middle at its place
        return lamp;
    }

    /// <summary>Is painted into the room's picture, so it takes the floor's light.</summary>
    public static SceneObject Lie(string picture, float mirror = Decoration.AsBelow)
    {
        var thing = Flat(picture);
        thing.Add(new FloorPicture { sprite = picture, mirror = mirror });
        return thing;
    }

    public static SceneObject Show(string picture, string layer)
    {
        var thing = Flat(picture);
        PropPicture.Show(thing, picture, layer);
        return thing;
    }

    private static SceneObject Flat(string name)
    {
        var thing = new SceneObject(name);
        thing.Add<RoomItem>(i => i.nothingUnderneath = true);
        return thing;
    }
}
