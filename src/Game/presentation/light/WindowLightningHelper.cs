/// <summary>A window whose clip shows a flash of lightning and switches a light on the floor before it.</summary>
public sealed class WindowLightningHelper : ClipListener
{
    public const string Flag = "Lightning";
    private static readonly Lights Flash = new(7.5f, new(190, 215, 255), 1.7f, Below: 1.2f);

    public required SceneObject flashLight;

    public static void AddTo(SceneObject window)
    {
        var light = window.Child("Flash").With(Flash);
        light.SetActive(false);
        window.Add(new WindowLightningHelper { flashLight = light });
    }

    public void LightningStrike() => anim.SetFlag(Flag, true);

    public void OnStrike() => flashLight.SetActive(true);

    public void StrikeEnd()
    {
        anim.SetFlag(Flag, false);
        flashLight.SetActive(false);
    }

    protected override void OnClipEvent(string name)
    {
        if (name == nameof(OnStrike)) OnStrike();
        else if (name == nameof(StrikeEnd)) StrikeEnd();
    }

    protected override void Disabled() => StrikeEnd();
}
