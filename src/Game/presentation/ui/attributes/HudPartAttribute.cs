/// <summary>
/// Marks a static method <c>Make(UIBattleScreen hud)</c> that adds a part to the HUD, below <c>hud.Object</c>.
/// A component on that object itself gets the HUD's show and hide hooks.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HudPartAttribute(int order = 0) : ScenePartAttribute(SceneLoader.GamePlay, order);
