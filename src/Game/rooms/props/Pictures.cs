/// <summary>Shows a thing of the forge: a plain picture, or a look that moves.</summary>
internal static class Pictures
{
    public static SpriteView Show(SceneObject thing, string name, string layer)
    {
        bool isMoving = Sprites.FindLook(name) != null;
        var view = thing.Add<SpriteView>(v => (v.sprite, v.sortingLayer, v.darkest) = (isMoving ? "" : name, layer, SpriteView.ForProps));
        if (isMoving) thing.Add<Animator>(a => a.look = Sprites.FindLook(name));
        return view;
    }
}
