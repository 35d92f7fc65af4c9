/// <summary>The great eye below the harbour, which blinks now and then; the eyes of the title look out when it opens again.</summary>
public sealed class GreatEye : Component
{
    private const float FirstBlink = 3, BlinkEvery = 17;            // seconds

    /// <summary>From these seconds of a blink on the lids of the great eye are so far shut, and those of the title so far open.</summary>
    private static readonly (float From, int Lids, int Title)[] Steps =
        [(0, 1, 0), (.14f, 2, 0), (1.3f, 1, 1), (1.5f, 0, 2), (4.2f, 0, 1), (4.4f, 0, 0)];

    public required Image lids;
    public required TitleSign title;

    private float shownAt;

    protected override void Enabled() => shownAt = Clock.frameNow;

    protected override void Frame()
    {
        float seconds = Clock.frameNow - shownAt - FirstBlink;
        var step = seconds < 0 ? default : Array.FindLast(Steps, step => seconds % BlinkEvery >= step.From);
        lids.sprite = step.Lids == 0 ? "" : $"Menu/Sleeper/Lids_{step.Lids}";
        title.openEyes = step.Title;
    }
}
