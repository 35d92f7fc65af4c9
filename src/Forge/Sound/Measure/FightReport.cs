using static System.MathF;

namespace Forge.Sound;

/// <summary>
/// Ten seconds with eight foes over the battle song, as the game mixes them; then how far each
/// cue stands out in the band where it stands out most.
/// </summary>
internal static class FightReport
{
    private const int Seconds = 10, SongFrom = 40;
    private const float MusicVolume = .25f;                         // half of both sides
    private const float Distant = .8f;                              // volume of a foe that is not beside the hero
    private const float Usual = .6f;                                // the fight is quieter than this for so much of the time
    private const int Window = 4096;

    private static readonly string[] Foes = ["Cultist", "Ghoul", "Undead", "Insect", "Slime", "Beast", "Cultist", "Ghoul"];
    private static readonly string[] Cues = ["Weapons/EnemyGun", "Weapons/EnemyBolt", "Weapons/Empty", "Doors/Shut", "Traps/Needles"];

    public static void Print(Dictionary<string, float[]> sounds, float[][] song)
    {
        var fight = Mix(sounds, song);
        var windows = Enumerable.Range(0, Seconds * 20 - 5).Select(i => Meter.Bands(fight, i * Signal.Rate / 20, Window)).ToArray();
        var usual = windows[0].Select((_, band) => windows.Select(w => w[band]).Order().ElementAt((int)(windows.Length * Usual))).ToArray();
        Console.WriteLine($"A fight: {Meter.Loudness(fight):F1} LUFS, peak {Meter.Db(fight.Max(Abs)):F1} dB. Above it in their best band:");
        foreach (string cue in sounds.Keys.Where(k => Cues.Contains(k) || k.EndsWith("/WindUp") || (k.StartsWith("Heroes/") && k.EndsWith("/Hit"))))
        {
            float volume = cue.StartsWith("Heroes/") || cue == "Weapons/Empty" ? 1 : Distant;
            var (over, band) = Enumerable.Range(0, sounds[cue].Length * 20 / Signal.Rate + 1)
                .SelectMany(i => Meter.Bands(sounds[cue], i * Signal.Rate / 20 - Window / 2, Window)
                .Select((power, band) => (Over: 10 * Log10(power * volume * volume / usual[band] + 1e-9f), band))).Max();
            Console.WriteLine($"  {cue,-25} {over,3:F0} dB at {Meter.BandHertz(band):F0} Hz");
        }
    }

    private static float[] Mix(Dictionary<string, float[]> sounds, float[][] song)
    {
        Dice.Seed("fight");
        var mix = new float[Seconds * Signal.Rate];
        for (int i = 0; i < mix.Length; i++) mix[i] = (song[0][SongFrom * Signal.Rate + i] + song[1][SongFrom * Signal.Rate + i]) * MusicVolume;
        for (float t = 0; t < Seconds; t += .33f)
        {
            Play("Weapons/Revolver", t);
            Play("Steps/Stone", t);
            Play("Weapons/Casing", t + .3f);
            if (Dice.Unit() > .6f) continue;
            Play("Blows/Flesh", t + .08f, Distant);
            Play($"Voices/{Foes[(int)(Dice.Unit() * Foes.Length)]}/Hit", t + .08f, Distant);
        }
        foreach (string foe in Foes)
            for (float t = Dice.Unit(); t < Seconds; t += 5)
            {
                Play($"Voices/{foe}/Chase", t, Distant);
                Play($"Voices/{foe}/Attack", t + 2, Distant);
                Play($"Voices/{foe}/Die", t + 4, Distant);
            }
        return mix;

        void Play(string name, float at, float volume = 1)
        {
            int start = (int)(at * Signal.Rate);
            for (int i = 0; i < sounds[name].Length && start + i < mix.Length; i++) mix[start + i] += sounds[name][i] * volume;
        }
    }
}
