namespace Forge;

/// <summary>
/// Hands in all pictures of one kind of door: "Doors/KIND/Top/…", "…/Bottom/…" and "…/Side/…", each with "Closed", "Open", "Spelled" and "Secret".
/// "Open" and "Spelled" are looks: the first plays the opening once and stays, the second shimmers.
/// </summary>
internal static class DoorBook
{
    private static readonly float[] Opening = [.35f, .7f, .88f, 1];
    private const float OpeningSeconds = .08f;

    public static void Door(this Sketchbook book, string kind, Doorway door)
    {
        string top = $"Doors/{kind}/Top/";
        int foot = Doorway.Width / 2;
        book.Add(top + "Closed", foot, Doorway.Height, () => door.Face(0));
        book.Moving(top + "Open", foot, Doorway.Height, Opening.Length, OpeningSeconds, frame => door.Face(Opening[frame]), loop: false);
    }
}
