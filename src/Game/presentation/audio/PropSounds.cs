/// <summary>Adds sounds to props while their template is built.</summary>
internal static class PropSounds
{
    private const float LoopVolume = .6f;                           // a room has several

    /// <summary>Gives the prop's sprite area its own footstep sound.</summary>
    public static SceneObject Underfoot(this SceneObject flat, FloorType type)
    {
        var ground = Decoration.BoundsOf(flat.Get<FloorPicture>()!.sprite, Vector2.Zero);
        flat.Child("Surface", surface =>
        {
            surface.layer = Layers.SoundSurface;
            surface.Add<BoxCollider>(box =>
            {
                box.offset = ground.center;
                box.size = ground.size;
                box.isTrigger = true;
            });
            surface.Add(new SpriteView("", type == FloorType.Water ? "LargeFloorObjs" : "SmallFloorObjs") { enabled = false });
            surface.Add<FloorObjectSoundHelper>(helper => helper.floorType = type);
        });
        return flat;
    }

    public static SceneObject Crackling(this SceneObject fire) => fire.Sounding("World/Fire");

    public static SceneObject Sounding(this SceneObject thing, SoundClips loop)
    {
        thing.Add<EnvironmentSoundPlayer>(player =>
        {
            player.soundToPlay = loop;
            player.soundVolume = LoopVolume;
        });
        return thing;
    }
}
