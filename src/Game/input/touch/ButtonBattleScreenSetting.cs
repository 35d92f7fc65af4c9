/// <summary>The place of one touch control, in percents of the picture, measured from the lower left corner.</summary>
public sealed class ButtonBattleScreenSetting
{
    public Vector2 position;

    /// <summary>Where a stick's knob rests; zero for buttons.</summary>
    public Vector2 stickPosition;
}
