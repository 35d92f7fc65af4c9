/// <summary>Takes the hero from the player and gives him back. If its room is left in between, he is given back by itself.</summary>
public sealed class QuestInputHeroControl : Component
{
    /// <summary>The input also stays off when a window closes, after which the HUD would give it back.</summary>
    public bool isDuplicateDisableInput;

    private bool hasInput;

    /// <summary>Does nothing in a hidden room, whose scene stands still and would never give the input back.</summary>
    public void DisableInput()
    {
        if (!Object.isActiveInScene) return;
        hasInput = true;
        GamePlayStateManager.Inst?.DisableInput();
        if (isDuplicateDisableInput) GamePlayStateManager.Inst?.inputOff.Hold(this);
    }

    public void EnableInput()
    {
        hasInput = false;
        GamePlayStateManager.Inst?.EnableInput();
        GamePlayStateManager.Inst?.inputOff.Release(this);
    }

    protected override void Disabled()
    {
        if (hasInput) EnableInput();
    }
}
