/// <summary>Shakes the controller.</summary>
public sealed class QuestVibration : Component
{
    public VibrationSetting vibrationSetting;

    public void OnVibration() => GlobalInputManager.Vibration(vibrationSetting.intensity, vibrationSetting.lifeTimeSc);
}
