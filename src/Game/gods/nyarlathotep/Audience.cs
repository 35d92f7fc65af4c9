using System.Collections;

/// <summary>The tiers of the house. Every seat holds the player's own hero, dimmer the further he sits from the lantern's disc.</summary>
public sealed class Audience : Component
{
    private const int Tiers = 5, SeatWidth = 15, HouseWidth = 290;  // pixels but for the first; the curtains hide the rest
    private const float DiscHeight = 170, DiscRadius = 108, GlowReach = 420;                     // pixels
    private const float Dimmest = .2f, Brightest = .78f;
    private const float BeatSeconds = .13f;

    private static readonly Color Afterglow = Colors.Parse("ff5a50");

    private readonly List<SpriteView> seats = [];
    private string sitting = "", clapping = "";

    /// <summary>Fills the seats. The rails must be put up afterwards, to cover all below the shoulders.</summary>
    public void Seat(HeroType hero)
    {
        sitting = $"Arenas/Nyarlathotep/{hero} 1";
        clapping = $"Arenas/Nyarlathotep/{hero} 2";
        for (int tier = 0; tier < Tiers; tier++)
            for (int x = -HouseWidth + tier % 2 * SeatWidth / 2; x < HouseWidth; x += SeatWidth)
            {
                var place = new Vector2(x, MathF.Round(Rail(tier, x)));
                float away = Vector2.Distance(place, new(0, DiscHeight));
                if (away < DiscRadius) continue;
                float light = float.Lerp(Brightest, Dimmest, MathF.Min(1, away / GlowReach));
                seats.Add(Object.Child("Seat", seat => seat.localPosition = place / Config.pixelsPerUnit).Add(new SpriteView(sitting, GodStage.Layer)
                {
                    order = GodStage.BehindOrder - 1, isLit = false, flipX = x > 0, color = new(light, light * .8f, light * .78f),
                }));
            }
    }

    public void Applaud(float seconds)
    {
        StopRoutines();
        StartRoutine(Applause(seconds));
    }

    /// <summary>They stop clapping, and sit in a red light from now on.</summary>
    public void Hush()
    {
        StopRoutines();
        foreach (var seat in seats)
        {
            seat.sprite = sitting;
            seat.color = new(seat.color.ToVector3() * Afterglow.ToVector3());
        }
    }

    /// <summary>Pixels from the floor up to a rail, as the picture "Tiers" has them.</summary>
    private static float Rail(int tier, float x) => 14 + tier * 44 + x * x * (tier + .6f) / 7000;

    private IEnumerator Applause(float seconds)
    {
        for (float spent = 0; spent < seconds; spent += BeatSeconds)
        {
            foreach (var seat in seats) seat.sprite = GameRandom.common.Float() * seconds < (seconds - spent) * .7f ? clapping : sitting;
            yield return Wait.Seconds(BeatSeconds);
        }
        foreach (var seat in seats) seat.sprite = sitting;
    }
}
