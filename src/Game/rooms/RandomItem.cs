using ZoneGeneration;

/// <summary>Marks a prop that the room resolves when it is built.</summary>
public sealed class RandomItem : RandomPlaceholder;

/// <summary>Among a room's traps: it decides by itself what it is, when it is first shown.</summary>
public sealed class RandomTrap : RandomPlaceholder
{
    [Template("Traps/Random")]
    private static SceneObject Build()
    {
        var placeholder = TrapTemplate.Root("RandomTrap");
        placeholder.Add(new RandomTrap { itemList = [Template.Get("Traps/Needles"), Template.Get("Traps/Fire"), Template.Get("Traps/Stone")] });
        return placeholder;
    }

    protected override void Started()
    {
        using var scope = ZoneGenerator.ScopeAt(Object.position);
        Initialize();
    }
}

/// <summary>A placeholder that is replaced by one of several objects.</summary>
public abstract class RandomPlaceholder : Component
{
    public Template?[] itemList = [];

    public void Initialize()
    {
        if (itemList.Length == 0) return;
        int index = RandomHelper.Index(itemList.Length);
        if (itemList[index] is not { } template)
        {
            Log.Warning($"Template #{index} is null in RandomItem \"{Object.name}\"");
            return;
        }
        var made = template.Make(Object.parent, Object.position);
        made.localRotation = Object.localRotation;
        made.localScale = Object.localScale;
        if (made.Get<RoomItem>() is { } item) item.room = Get<RoomItem>()?.room;
        Object.SetActive(false);
    }
}
