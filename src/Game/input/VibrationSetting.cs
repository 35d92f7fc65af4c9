/// <summary>How strongly the controller shakes, 0 to 1, and for how many seconds of real time.</summary>
public readonly record struct VibrationSetting(float intensity, float lifeTimeSc);
