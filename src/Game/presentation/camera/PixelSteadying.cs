/// <summary>
/// Chooses the whole pixel on which the camera stands. Were hero and camera each put on their nearest pixel, he would tremble on the screen
/// while he runs. So the camera copies his pixel steps, as long as it stays within a pixel of its rig and doesn't move backwards.
/// </summary>
public sealed class PixelSteadying
{
    // pixels of the world, as they were in the last frame
    private Vector2 rig, hero, shown;

    /// <summary>Units from the rig to where the camera should stand.</summary>
    public Vector2 Correction(Vector2 rigPlace, Vector2 heroPlace)
    {
        var (rigNow, heroNow) = (rigPlace * PixelGrid.PixelsPerUnit, Vector2.Round(heroPlace * PixelGrid.PixelsPerUnit));
        shown = new(Step(shown.X, rig.X, rigNow.X, heroNow.X - hero.X), Step(shown.Y, rig.Y, rigNow.Y, heroNow.Y - hero.Y));
        rig = rigNow;
        hero = heroNow;
        return (shown - rig) / PixelGrid.PixelsPerUnit;
    }

    private static float Step(float shown, float rigBefore, float rigNow, float heroStep)
    {
        bool isSameWay = heroStep * (rigNow - rigBefore) > 0;
        return Math.Clamp(isSameWay ? shown + heroStep : shown, MathF.Floor(rigNow), MathF.Ceiling(rigNow));
    }
}
