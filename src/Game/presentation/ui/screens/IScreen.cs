/// <summary>Set up once, when the scene's play begins.</summary>
public interface IScreenInit
{
    void Init();
}

/// <summary>Told each time its canvas is shown.</summary>
public interface IScreenShow
{
    void StartShow();
}

/// <summary>Told each time its canvas is hidden. That happens before any screen is shown, also to screens that never were.</summary>
public interface IScreenDisable
{
    void Disable();
}
