/// <summary>Shows a pulsing chromatic aberration while the mind is low.</summary>
public sealed class MadnessAbberationsEffect(Lens abberation)
{
    private const float LeastPeak = 10, PeakPerLevel = 5, SpeedPerLevel = 24;
    private const float ShiftPerStrength = .002f;                   // of the picture's width
    private static readonly float atRest = new Lens().colourShift;

    private bool active;
    private float speed, maxValue;                                  // strength a second, and the strongest

    public void Start(int level)
    {
        maxValue = LeastPeak + PeakPerLevel * level;
        speed = (level + 1) * SpeedPerLevel;
        active = true;
    }

    public void Stop()
    {
        active = false;
        maxValue = 0;
        abberation.colourShift = atRest;
    }

    public void Update()
    {
        if (active) abberation.colourShift = atRest + StrengthAt(Clock.now) * ShiftPerStrength;
    }

    /// <summary>Returns the strength, which rises to the peak and falls again.</summary>
    private float StrengthAt(float seconds)
    {
        float way = seconds * speed % (2 * maxValue);
        return way <= maxValue ? way : 2 * maxValue - way;
    }
}
