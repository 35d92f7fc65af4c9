/// <summary>A bolt beside the Professor's energy. It fills while his super shot recharges, and is bright when the shot can be fired.</summary>
public sealed class SuperShotGauge : Component
{
    private const int Left = 95, Top = -26, Width = 13, Height = 20;        // pixels from the lower left corner

    private static readonly SoundClips readySound = "Professor/Ready";

    private Image empty = null!, charged = null!;

    protected override void LateFrame()
    {
        var professor = PlayerManager.instancePlayer as Professor;
        empty.enabled = charged.enabled = professor is { exists: true };
        if (professor is not { exists: true, superShot: var shot }) return;
        if (charged.fill < 1 && shot.Charge >= 1 && !professor.isDead) professor.unitSfx.PlaySound(readySound);
        charged.fill = shot.Charge;
        charged.color = shot.isAvailable ? Color.White : Color.Gray;
    }

    [HudPart]
    private static void Make(UIBattleScreen hud)
    {
        var gauge = new SuperShotGauge { empty = Bolt(), charged = Bolt() };
        gauge.empty.color = Theme.Shadow;
        gauge.charged.fillFrom = FillFrom.Bottom;
        hud.Object.Add(gauge);

        Image Bolt()
        {
            var image = Widgets.Picture(hud.Object, "Ui/SuperShot", Left, Top, Width, Height, Spot.LowerLeft);
            image.takesPointer = image.enabled = false;
            return image;
        }
    }
}
