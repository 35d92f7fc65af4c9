using Localization;

namespace UnitMessage;

/// <summary>The remarks for one occasion, with their chance and colour.</summary>
public sealed class UnitMessagePool
{
    /// <summary>Percent.</summary>
    public int randomChance;
    public Color messageColor = Color.White;
    [TextId] public int[] messagesId = [];

    public Color getMessageColor => messageColor;

    /// <summary>Returns a remark in the player's language, or the empty text when the roll fails.</summary>
    public string GetRandomMessage() =>
        messagesId.Length > 0 && RandomHelper.Dice(randomChance) ? LocalizationManager.GetText(messagesId[RandomHelper.Index(messagesId.Length)]) : "";
}
