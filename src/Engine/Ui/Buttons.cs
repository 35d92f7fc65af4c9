namespace Engine;

/// <summary>A widget that raises an event when clicked or submitted.</summary>
public class Button : Selectable, IClickNotice, ISubmitNotice
{
    public event Action Clicked = delegate { };

    /// <summary>As if the player had pressed it, whatever its state.</summary>
    public void Click() => Clicked();

    public virtual void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left && isUsable) Click();
    }

    public virtual void OnSubmit()
    {
        if (isUsable) Click();
    }
}

/// <summary>A widget that is on or off.</summary>
public sealed class Toggle : Selectable, IClickNotice, ISubmitNotice
{
    private bool on;

    public event Action<bool> Changed = delegate { };

    public bool isOn
    {
        get => on;
        set
        {
            if (on == value) return;
            on = value;
            Changed(on);
        }
    }

    public void OnClick(PointerEvent pointer)
    {
        if (pointer.button == PointerButton.Left) OnSubmit();
    }

    public void OnSubmit()
    {
        if (isUsable) isOn = !isOn;
    }
}
