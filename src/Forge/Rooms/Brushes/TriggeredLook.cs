using Engine;

namespace Forge;

/// <summary>One clip of a thing that a scene changes for good.</summary>
/// <param name="Trigger">Plays it; null for the rest before any trigger.</param>
/// <param name="Draw">Gets the share of the clip that has passed.</param>
/// <param name="Ends">Event raised at its end. A clip without one loops.</param>
internal sealed record Change(string? Trigger, int Frames, float Seconds, Func<float, Picture> Draw, string? Ends = null, string? Sound = null);

internal static class TriggeredLook
{
    /// <param name="piece">Null if the game has a template of its own for it.</param>
    /// <param name="changes">The rest comes last.</param>
    public static void Triggered(this Sketchbook book, string path, (int X, int Y) foot, PieceData? piece, params Change[] changes)
    {
        var look = new LookData { piece = piece };
        foreach (var change in changes)
        {
            string clip = change.Trigger ?? "Idle";
            bool loops = change.Ends == null;
            book.Frames($"{path} {clip}", foot.X, foot.Y, change.Frames, frame => change.Draw((loops ? frame : frame + 1f) / change.Frames));
            look.clips[clip] = PropBook.Clip($"{path} {clip}", 1, change.Frames, change.Seconds / change.Frames, loops, change.Ends);
            look.clips[clip].frames[0].sound = change.Sound;
            var kind = change.Trigger == null ? ParameterKind.Always : ParameterKind.Trigger;
            look.rows.Add(new() { kind = kind, parameter = change.Trigger ?? "", clip = clip });
        }
        book.Look(path, look);
    }
}
