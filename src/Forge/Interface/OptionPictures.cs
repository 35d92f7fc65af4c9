using static Forge.Palette;
using static Forge.Shapes;

namespace Forge;

/// <summary>The pictures of the options: a controller, and the grey eye that the brightness page tints.</summary>
public sealed class OptionPictures() : Family(Page.Interface)
{
    private const int PadWidth = 101, PadHeight = 68, PadMiddle = PadWidth / 2, EyeWidth = 45, EyeHeight = 25;

    public override void Fill(Sketchbook book)
    {
        book.Add("Ui/Controller", Controller(), PadMiddle, PadHeight / 2);
        book.Add("Ui/SampleEye", Picture.Of(EyeWidth, EyeHeight, EyePixel), EyeWidth / 2, EyeHeight / 2);
    }

    private static Picture Controller()
    {
        var pad = Picture.Of(PadWidth, PadHeight, ShellPixel);
        Stick(pad, 25, 25);
        Stick(pad, 63, 39);
        Cross(pad, 37, 39);
        (int X, int Y, string Ramp)[] buttons = [(76, 18, "gold"), (69, 25, "blue"), (83, 25, "red"), (76, 32, "green")];
        foreach (var (x, y, ramp) in buttons) pad.Disc(x, y, 3.9f, (i, j, distance) => distance > 2.9f ? Ink : Of(ramp, i + j < -1 ? 4 : i + j > 1 ? 2 : 3));
        foreach (int x in new[] { PadMiddle - 7, PadMiddle + 7 }) pad.Disc(x, 24, 2.5f, (_, _, distance) => distance > 1.5f ? Ink : Of("bone", 3));
        return pad;
    }

    /// <summary>The shell is lit from above; brass bumpers and triggers stand behind its shoulders.</summary>
    private static uint ShellPixel(int x, int y)
    {
        float side = Math.Abs(x - PadMiddle), outside = Shell(side, y);
        if (outside <= -1) return Opaque | Of("stone", Shell(side, y - 1.6f) > -1 ? 4 : Shell(side, y + 2) > -1 ? 0 : Shell(side, y + 6) > -1 ? 1 : 2);
        if (outside <= 0) return Opaque | Ink;
        float bumper = Capsule(side, y, 20, 9, 34, 11, 4), trigger = Capsule(side, y, 25, 3, 30, 4, 3.4f);
        if (bumper <= 0) return Opaque | (bumper > -1 ? Ink : Of("gold", 3));
        return trigger <= 0 ? Opaque | (trigger > -1 ? Ink : Of("gold", 2)) : 0;
    }

    /// <summary>The distance to the outline of body and grip; negative inside.</summary>
    private static float Shell(float side, float y) => MathF.Min(Capsule(side, y, 0, 30, 24, 30, 21), Capsule(side, y, 29, 26, 38, 55, 12.4f));

    private static float Capsule(float x, float y, float fromX, float fromY, float toX, float toY, float radius)
    {
        float wayX = toX - fromX, wayY = toY - fromY;
        float along = Math.Clamp(((x - fromX) * wayX + (y - fromY) * wayY) / (wayX * wayX + wayY * wayY), 0, 1);
        return float.Hypot(x - fromX - along * wayX, y - fromY - along * wayY) - radius;
    }

    private static void Stick(Picture pad, int x, int y) => pad.Disc(x, y, 7.4f, (_, j, distance) =>
        distance > 5.5f ? Ink : distance > 4.2f ? Of("stone", j < 0 ? 5 : 3) : Of("stone", j < -1 ? 0 : 1));

    private static void Cross(Picture pad, int x, int y) => pad.Blit(Picture.Of(15, 15, (i, j) =>
    {
        int near = Math.Min(Math.Abs(i - 7), Math.Abs(j - 7)), far = Math.Max(Math.Abs(i - 7), Math.Abs(j - 7));
        return near > 2 || far > 6 ? 0 : Opaque | (near == 2 || far == 6 ? Ink : Of("stone", far == 0 ? 2 : j < 7 ? 5 : 4));
    }), x - 7, y - 7);

    /// <summary>An almond with a ringed iris and a slit pupil.</summary>
    private static uint EyePixel(int x, int y)
    {
        float across = x - EyeWidth / 2, down = y - EyeHeight / 2;
        float lid = EyeHeight / 2f * (1 - MathF.Pow(across / (EyeWidth / 2f), 2)) - MathF.Abs(down);
        float iris = float.Hypot(across, down);
        if (lid < 0 || (lid > 1.5f && MathF.Abs(across) < 2.2f * (1 - down * down / 70))) return 0;
        uint grey = lid <= 1.5f ? 215u : iris < 6 ? 255u : iris < 9 ? 225u : iris < 10.3f ? 140u : 175u;
        return Opaque | grey * 0x010101;
    }
}
