namespace GamePlayEvents;

/// <summary>Floor that teaches a key to whoever stands on it. Each is one tile, which a room scales as it likes.</summary>
internal static class KeyHints
{
    [TextId] private const int UseText = 9000, RollText = 9001, StrikeText = 9002;

    [Template("Hints/Use")] private static SceneObject Use() => Build(ActionDescriptionInputType.UseItem, UseText);
    [Template("Hints/Roll")] private static SceneObject Roll() => Build(ActionDescriptionInputType.Spell2, RollText);
    [Template("Hints/Strike")] private static SceneObject Strike() => Build(ActionDescriptionInputType.Spell3, StrikeText);

    private static SceneObject Build(ActionDescriptionInputType key, int text)
    {
        var area = new SceneObject("Hint of " + key) { layer = Layers.NoRaycast };
        area.Add<BoxCollider>(box =>
        {
            box.size = Vector2.One;
            box.isTrigger = true;
        });
        area.Add(new CollisionInputKeyViewTrigger(new(key, text)));
        return area;
    }
}
