/// <summary>Rings that open the windows on a touch screen, below the corner map and an autosave's notebook. Further in they would cover a boss's bar.</summary>
public static class TouchWindowButtons
{
    private const int Size = TouchButtonControl.SmallSize, Pitch = 34;                   // pixels
    private const int Left = -Theme.Edge - Size - 3 * Pitch, Top = 82;                   // pixels from the upper right corner
    private const int Order = TouchButtonSpelManager.CanvasOrder + 1;                   // no ring covers the way to the options

    private static readonly string[] Sprites = ["Ui/Touch_Help", "Ui/Touch_Bag", "Ui/Touch_Map", "Ui/Touch_Pause"];

    /// <summary>Builds the rings as pictures only.</summary>
    public static Image[] Rings(SceneObject parent) =>
        [.. Sprites.Select((sprite, place) => Widgets.Picture(parent, sprite, Left + place * Pitch, Top, Size, Size, Spot.UpperRight))];

    [HudPart]
    private static void Make(UIBattleScreen hud)
    {
        var row = Widgets.Screen("TouchWindows", hud.Object, Order).Object;
        foreach (var (ring, open) in Rings(row).Zip<Image, Action>([hud.OpenHelp, hud.OpenInventory, hud.OpenMap, hud.OpenPause]))
        {
            ring.takesPointer = true;
            ring.Object.Add<SeeThrough>();
            Widgets.WidenForFingers(ring.Object);
            ring.Object.Add<UIButtonSoundHelper>();
            var button = ring.Object.Add<Button>(made => made.isSelectedByPointing = false);
            button.Clicked += ring.Object.Add<UIDeselectElement>().DeselctCurrentElement;
            button.Clicked += () =>
            {
                if (GamePlayStateManager.Inst is { getInputState: InputCharacterState.Enable } && !GlobalInputManager.isDisabledAllUserInput) open();
            };
        }
        UITouchModeCheker.ShowOnTouch(row);
    }
}
