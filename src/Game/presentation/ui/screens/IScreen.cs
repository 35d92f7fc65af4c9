/// <summary>A screen that is initialized once, when the scene's play begins.</summary>
public interface IScreenInit
{
    void Init();
}

/// <summary>Is notified each time its canvas is shown.</summary>
public interface IScreenShow
{
    void StartShow();
}

/// <summary>Is notified each time its canvas is hidden. That happens before any screen is shown, even to screens that never were.</summary>
public interface IScreenDisable
{
    void Disable();
}
