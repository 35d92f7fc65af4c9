/// <summary>Hands out a text letter by letter; what stands in square brackets, like the name of a key, comes at once.</summary>
/// <param name="typedText">The whole text.</param>
/// <param name="typeSpeed">The least time between two steps, in seconds without scale.</param>
public sealed class Typewriter(string typedText, float typeSpeed)
{
    private const char Open = '[', Close = ']';

    private float lastLetterTime = Clock.FrameNow;

    /// <summary>How many characters have been typed. The text itself never changes, so that its lines don't either.</summary>
    public int length { get; private set; }

    public string text => typedText[..length];

    public bool complete => length >= typedText.Length;

    /// <summary>True when something was typed.</summary>
    public bool Update()
    {
        if (complete || Clock.FrameNow - lastLetterTime < typeSpeed) return false;
        lastLetterTime = Clock.FrameNow;
        int end = typedText[length] == Open ? typedText.IndexOf(Close, length) : -1;
        length = end < 0 ? length + 1 : end + 1;
        return true;
    }
}
