using System.Globalization;
using System.Runtime.CompilerServices;

/// <summary>The tests find English texts and points in numbers on every system, whatever its language.</summary>
internal static class InvariantSystem
{
    [ModuleInitializer]
    internal static void Speak()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.CurrentUICulture = CultureInfo.InvariantCulture;
    }
}
