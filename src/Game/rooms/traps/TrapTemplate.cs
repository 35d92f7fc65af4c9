/// <summary>Puts a trap's object together. Its place is the middle of its tile.</summary>
internal static class TrapTemplate
{
    public const string OnFloor = "SmallFloorObjs", Upright = "Player";      // sorting layers

    /// <summary>Units. An area is this much smaller than its picture, so that the middle of the feet decides.</summary>
    public const float FeetRadius = .25f;

    /// <summary>A little less than a tile, so that the hero can walk along a trap's edge.</summary>
    public static readonly Vector2 Tile = new(.9f);

    /// <summary>An object of the room on the traps' layer, with no carpet under it.</summary>
    public static SceneObject Root(string name)
    {
        var root = new SceneObject(name) { layer = Layers.Trap };
        root.Add(new RoomItem { nothingUnderneath = true });
        return root;
    }

    /// <param name="name">Of its look below "Traps", and its key in the zone's switches.</param>
    /// <param name="layer">The sorting layer of its moving part.</param>
    public static SceneObject Build<T>(string name, string layer, Vector2 zone, Action<T> set) where T : Trap, new()
    {
        var root = Root(name);
        var trap = root.Add(new T { sourceKey = name, hitZone = Box(root, zone) });
        var moving = Show(root, name, layer).Object;
        trap.animator = moving.Get<Animator>()!;
        trap.animator.Sounded += root.Add<UnitSFX>().PlayNamed;
        trap.animHelper = moving.Add<TrapAnimHelper>();
        set(trap);
        return root;
    }

    /// <summary>Makes a trap that foes set off too, that hurts when its clip says so, and that is ready again after some seconds.</summary>
    public static void StrikesEvery(this Trap trap, float seconds, params EffectContainer[] effects)
    {
        trap.type = TrapType.Cyclic;
        trap.activationPeriod = seconds;
        trap.damageMode = TrapDamageMode.OnAnimation;
        trap.activateLayer = TrapVictims.HeroAndFoes;
        trap.effects = effects;
    }

    /// <summary>Adds a child with a picture or a look below "Traps". It is as bright as a foe: a danger must be seen in the dark.</summary>
    public static SpriteView Show(SceneObject root, string picture, string layer)
    {
        var view = PropPicture.Show(root.Child(picture), "Traps/" + picture, layer);
        view.darkest = SpriteView.ForActors;
        return view;
    }

    public static BoxCollider Box(SceneObject on, Vector2 size, Vector2 offset = default) =>
        on.Add(new BoxCollider { size = size, offset = offset, isTrigger = true });

    public static CircleCollider Circle(SceneObject on, float radius) =>
        on.Add(new CircleCollider { radius = radius, isTrigger = true });
}
