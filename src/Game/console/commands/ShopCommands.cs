namespace Console;

/// <summary>The set for shops; it has no commands.</summary>
public sealed class ShopCommands : CommandSet
{
    protected override void Register() { }
}
