/// <summary>Shows a sprite or an animated look of the forge.</summary>
internal static class PropPicture
{
    public static SpriteView Show(SceneObject thing, string name, string layer)
    {
        var look = Sprites.FindLook(name);
        var view = thing.Add<SpriteView>(v =>
        {
            v.sprite = look?.clips.Values.Last().frames[0].sprite ?? name;
            v.sortingLayer = layer;
            v.darkest = SpriteView.ForProps;
        });
        if (look != null) thing.Add(new Animator { look = look, keepsEnd = true });
        return view;
    }

    /// <summary>Names of pictures that the forge has numbered.</summary>
    public static string[] Frames(string name, int count, int first = 1) => [.. Enumerable.Range(first, count).Select(i => $"{name} {i}")];
}
