namespace GamePlayEvents;

/// <summary>Something that happens in the story or the world when a trigger, an item, an answer or a death asks for it.</summary>
[Kinds]
public abstract class GamePlayEvent
{
    public abstract void Run(object? sender);
}
