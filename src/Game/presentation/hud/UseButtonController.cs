/// <summary>Shows the touch screen's button for "use" only while there is something to use.</summary>
public sealed class UseButtonController : Component
{
    public Image? button;

    protected override void Frame() => button?.enabled = PlayerTriggerInteractiveObjects.isCanUseItem;
}
