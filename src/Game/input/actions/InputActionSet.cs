/// <summary>Named actions in the order of their creation, which is also their order in the settings file.</summary>
public abstract class InputActionSet
{
    private readonly List<InputAction> actions = [];

    public IReadOnlyList<InputAction> Actions => actions;

    public InputAction? Find(string name) => actions.Find(a => a.name == name);

    protected InputAction Add(string name, params Binding[] defaults)
    {
        var action = new InputAction(name, defaults);
        actions.Add(action);
        return action;
    }
}
