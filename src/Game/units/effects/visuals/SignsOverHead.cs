/// <summary>Symbols that circle and rise about a unit's head during effects.</summary>
internal static class SignsOverHead
{
    private const float SignTime = .56f;                            // seconds for which a change of the mind stat is shown

    [Template("Effects/Stars")]
    private static SceneObject Stars() => ShortVisual.Build("Stars", _ => { });

    [Template("Effects/LoseMind")]
    private static SceneObject LoseMind() => ShortVisual.Build("LoseMind", o => o.Add<GoneAfter>(g => g.seconds = SignTime));

    [Template("Effects/GainMind")]
    private static SceneObject GainMind() => ShortVisual.Build("GainMind", o => o.Add<GoneAfter>(g => g.seconds = SignTime));

    private sealed class GoneAfter : Component
    {
        public float seconds;

        protected override void Enabled() => Object.Destroy(seconds);
    }
}
