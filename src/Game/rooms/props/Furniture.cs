/// <summary>Makes a template of every piece that a furnishing of the forge declares, under the path of its look.</summary>
internal static class Furniture
{
    private const float BeforeWall = .4f;                           // units from the wall's foot to the light of a hung piece
    private static readonly Vector2 Gap = new(.1f, .2f);            // units of the footprint that stay free

    /// <summary>Null for templates that are written by hand.</summary>
    public static PieceData? Find(string path) => Sprites.FindLook(path)?.piece;

    [Templates]
    private static IEnumerable<Template> All() =>
        from sheet in Sprites.sheets
        from look in sheet.looks
        where look.Value.piece != null
        select new Template(look.Key, () => Build(look.Key, look.Value));

    private static SceneObject Build(string path, LookData look)
    {
        var piece = look.piece!;
        string[] pictures = [.. look.clips.Values.SelectMany(clip => clip.frames).Select(frame => frame.sprite)];
        string picture = piece.isAnyOf || pictures.Length == 1 ? pictures[0] : path;
        var thing = piece.kind switch
        {
            PieceKind.Flat => DecorTemplates.Lie(picture),
            PieceKind.Dry => DecorTemplates.Lie(picture, mirror: 0),
            PieceKind.Water => DecorTemplates.Water(picture),
            PieceKind.Hung => Hang(picture),
            _ => Stand(picture, piece),
        };
        if (piece.isAnyOf)
        {
            thing.Add<JoinedPiece>();
            thing.Add(new SpriteRandom { sprites = pictures });
        }
        thing.Get<Animator>()?.Sounded += sound => SoundManager.PlayAt(thing.position, SoundClip.Takes(sound));
        PieceSounds.All.AddTo(thing, path);
        DamageArea.AddToPool(thing, path);
        if (piece.light is not { } light) return thing;
        var color = new Color((byte)(light.color >> 16), (byte)(light.color >> 8), (byte)light.color);
        thing.With(new Lights(light.radius, color, light.strength, light.flicker, piece.kind == PieceKind.Hung ? BeforeWall : 0));
        return light.isFire ? thing.Crackling() : thing;
    }

    private static SceneObject Hang(string picture)
    {
        var thing = DecorTemplates.OnWall(picture);
        thing.Get<RoomItem>()!.obscuresWall = true;
        return thing;
    }

    /// <summary>The shadow is part of the picture.</summary>
    private static SceneObject Stand(string picture, PieceData piece)
    {
        bool isLow = piece.kind == PieceKind.Low;
        var thing = new SceneObject(picture) { layer = isLow ? PropTemplates.Low : PropTemplates.Tall, tag = Tags.RoomItem };
        var view = PropPicture.Show(thing, picture, "Player");
        view.wades = piece.standsInWater;
        SpriteReflection.AddTo(view).offsetPositionY = piece.standsInWater ? 0 : PropTemplates.OverShade;
        if (piece.isGlossy) thing.Add<SpecularEnvironmentObject>();
        thing.Add(new BoxCollider { size = new Vector2(piece.wide, piece.deep) - Gap });
        thing.Add(new RoomItem { isLower = isLow, obscuresWall = true, nothingUnderneath = true });
        return thing;
    }
}
