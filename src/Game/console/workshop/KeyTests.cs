// Components that try out one mechanic at a key press. They listen wherever they stand, so they belong in no zone.

/// <summary>The keys of the test components. What is typed into the console doesn't count.</summary>
internal static class TestKeys
{
    public static bool WasPressed(Key key) => Devices.WasPressed(key) && !Talvex.isOpen;
}

/// <summary>T sets off every mine.</summary>
public sealed class MineTest : Component
{
    protected override void Frame()
    {
        if (TestKeys.WasPressed(Key.T)) World.FindAll<Mine>().ForEach(mine => mine.TriggerExplosion());
    }
}

/// <summary>T runs the event of a lost fight.</summary>
public sealed class PlayerLoseTest : Component
{
    public required GamePlayEvents.GamePlayEvent onLoseEvent;

    protected override void Frame()
    {
        if (TestKeys.WasPressed(Key.T)) onLoseEvent.Run(this);
    }
}

/// <summary>T pulls the hero here with the <see cref="PullObject"/> of the same object, U lets him go.</summary>
public sealed class PullObjectTest : Component
{
    private bool isStarted;

    protected override void Frame()
    {
        if (isStarted && TestKeys.WasPressed(Key.U)) LetGo();
        else if (!isStarted && TestKeys.WasPressed(Key.T) && Get<PullObject>() is { } pull)
        {
            pull.target = PlayerManager.instancePlayer;
            pull.pullPoint = Object.position;
            pull.Execute();
            isStarted = true;
        }
    }

    protected override void Disabled() => LetGo();

    private void LetGo()
    {
        Get<PullObject>()?.Disable();
        isStarted = false;
    }
}

/// <summary>T gives the hero a global effect.</summary>
public sealed class GlobalEffectTest : Component
{
    public required GlobalEffectsContainer effect;

    protected override void Frame()
    {
        if (TestKeys.WasPressed(Key.T)) PlayerManager.instancePlayer?.GetEffectManager()?.SetEffect(GlobalEffectsFactory.GetGlobalEffect(effect));
    }
}

/// <summary>A place to try a few lines.</summary>
public sealed class EmptyTestComponent : Component;
