namespace Forge;

/// <summary>Circles on the floor that warn, and then fill with bolts: around lightning poles, crystals and hearts.</summary>
public sealed class Discharges() : Family(Page.Scene)
{
    private const int Charges = 3, Bolts = 4;

    public override void Fill(Sketchbook book)
    {
        new Circle("blue", Reach: 48).Draw(book, "Traps/Discharge", warning: .45f);
        new Circle("sea", Reach: 64).Draw(book, "Traps/Surge", warning: .9f);
        new Circle("red", Reach: 72).Draw(book, "Traps/Pulse", warning: .75f);
    }

    /// <param name="Reach">In pixels.</param>
    private sealed record Circle(string Hue, int Reach)
    {
        /// <param name="warning">Seconds until the bolts run out to it.</param>
        public void Draw(Sketchbook book, string name, float warning)
        {
            book.Frames(name, Reach + 2, Reach + 2, Charges + Bolts, frame =>
            {
                var floor = new Picture(2 * Reach + 4, 2 * Reach + 4);
                int dots = frame < Charges ? 60 * (frame + 2) : 5 * Reach;
                for (int i = 0; i < dots; i++)
                {
                    var (sin, cos) = MathF.SinCos((i + frame * .5f) * MathF.Tau / dots);
                    float radius = Reach - (frame < Charges ? 0 : Noise.At(i / 2, frame) * 3);
                    Spark(floor, cos * radius, sin * radius, 4 - i % 2);
                    if (frame < Charges && i % 6 == 0)
                        for (int tick = 1; tick <= 2 * frame + 2; tick++) Spark(floor, cos * (radius - tick), sin * (radius - tick), 3);
                }
                for (int bolt = 0; frame >= Charges && bolt < 7; bolt++)
                    Bolt(floor, (bolt + Noise.At(bolt, frame)) * MathF.Tau / 7, 6, bolt + frame * 9, forks: true);
                return floor;
            });
            var charge = PropBook.Clip(name, 1, Charges, warning / Charges, end: "Attack");
            charge.frames[0].sound = "Traps/Charge";
            var bolts = PropBook.Clip(name, Charges + 1, Bolts, .085f, loop: true);
            bolts.frames[0].sound = "Traps/Spark";
            book.Look(name, new() { rows = { new() { clip = "Charge", next = "Bolts" } }, clips = { ["Bolts"] = bolts, ["Charge"] = charge } });
        }

        /// <summary>Runs outwards in a zigzag.</summary>
        private void Bolt(Picture floor, float angle, float from, int seed, bool forks)
        {
            for (float away = from; away < (forks ? Reach : from + 14); away += .5f)
            {
                angle += (Noise.At((int)(away / 4), seed) - .5f) * 1.5f / away;
                var (sin, cos) = MathF.SinCos(angle);
                if (forks) Spark(floor, cos * away + 1, sin * away + 1, 2);
                Spark(floor, cos * away, sin * away, forks ? 4 : 3);
                if (forks && away == 24) Bolt(floor, angle, away, seed + 50, forks: false);
            }
        }

        private void Spark(Picture floor, float x, float y, int step) =>
            floor[Reach + 2 + (int)x, Reach + 2 + (int)y] = Picture.Glowing | Palette.Of(Hue, step);
    }
}
