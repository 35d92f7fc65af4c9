using Localization;

/// <summary>Shows remarks above an object.</summary>
public sealed class QuestMessageHelper : Component
{
    /// <summary>Text ids, as <see cref="StagedScene.Remarks"/> gives them.</summary>
    public int[] messages = [];
    public Color color = Color.White;

    /// <summary>Null for its own object.</summary>
    public SceneObject? messageAnchor;

    public void PlayMessages(int index)
    {
        if (index < messages.Length) GameUIMessages.DisplayUnitText(LocalizationManager.GetText(messages[index]), color, messageAnchor ?? Object);
    }

    public void PlayRandomMessage()
    {
        if (messages.Length > 0) PlayMessages(RandomHelper.Index(messages.Length));
    }

    /// <summary>Ends the remarks that still stand there, such as a call that has been answered.</summary>
    public void Hush()
    {
        foreach (var remark in World.FindAll<UIUnitMessage>(inactive: true))
            if (remark.anchor == (messageAnchor ?? Object)) remark.Object.SetActive(false);
    }
}
