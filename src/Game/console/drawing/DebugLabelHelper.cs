/// <summary>Writes a unit's numbers over a place of the world, for one frame.</summary>
public static class DebugLabelHelper
{
    private const int NoParasite = -1;

    public static void DrawHP(Vector2 worldPosition, float currentHP, float maxHP) => Draw(worldPosition, Share(currentHP, maxHP));

    public static void DrawHPWithMind(Vector2 worldPosition, float currentHP, float maxHP, float curMind, float maxMind, int parasiteTime) =>
        Draw(worldPosition, Share(currentHP, maxHP) + "\n" + Share(curMind, maxMind) + (parasiteTime == NoParasite ? "" : "\n" + parasiteTime));

    /// <summary>Does nothing in a scene without a recorder.</summary>
    public static void Draw(Vector2 worldPosition, string text) => DebugDrawHelper.Instance?.Get<DebugLabels>()!.Write(worldPosition, text);

    private static string Share(float value, float most) => FormattableString.Invariant($"{value:0.#}/{most:0.#}");
}
