/// <summary>The hero gets one altar in a room.</summary>
public partial class Room
{
    public Altar[] allAltars { get; private set; } = [];

    /// <summary>The room may be hidden while it is built, so only an altar's own switch counts.</summary>
    private void PrepareAltars()
    {
        allAltars = [.. roomPropsContainer.GetAllBelow<Altar>(inactive: true).Where(altar => altar.Object.isActive)];
        foreach (var (index, altar) in allAltars.Index())
        {
            altar.given.questKey = $"Altar.{number}.{index}";
            altar.OnActivation += DisableAltars;
        }
    }

    private void DisableAltars(Altar used)
    {
        foreach (var altar in allAltars)
            if (altar != used) altar.Disable();
    }
}
