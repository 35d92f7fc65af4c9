using System.Collections;
using System.Reflection;
using System.Runtime.Loader;

/// <summary>Tests share a process, so whatever play changes in a static field must be put back by a <see cref="ResetAttribute"/> method.</summary>
public sealed class ResetTests
{
    private const int Depth = 3;
    private const BindingFlags Declared = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [Test]
    public void After_play_and_a_reset_every_static_field_is_as_at_a_fresh_start()
    {
        var copy = LoadCopy();
        copy.LoadFromAssemblyPath(typeof(ResetTests).Assembly.Location).GetType(typeof(ResetTests).FullName!)!
            .GetMethod(nameof(PlayAndReset), BindingFlags.Static | Declared)!.Invoke(null, null);
        var played = Statics(copy);
        var fresh = Statics(LoadCopy());

        var changed = from field in played
                      where field.Value != fresh[field.Key]
                      select $"{field.Key} is {Shortened(field.Value)}, not {Shortened(fresh[field.Key])}";
        Assert.That(changed.Any(), Is.False, $"Reset these, or mark caches and buffers [SurvivesReset]:\n{string.Join('\n', changed)}");
    }

    private static void PlayAndReset()
    {
        using (var game = new TestGame(new()))
        {
            game.Run(1);
            TestGame.BeginStory();
            game.AwaitPlay();
            foreach (var key in new[] { Key.D, Key.UpArrow, Key.R, Key.F, Key.Space, Key.Escape }) game.Press(key);
            game.Run(2);
        }
        using (var game = TestGame.InRoom())
        {
            foreach (var kind in Template.Below("Enemies")) game.Spawn(kind.path["Enemies/".Length..], game.Room.center);
            game.Run(30);
        }
    }

    /// <summary>Engine and game once more, with static fields that no other test has touched.</summary>
    private static AssemblyLoadContext LoadCopy()
    {
        var copy = new AssemblyLoadContext("copy");
        copy.LoadFromAssemblyPath(typeof(World).Assembly.Location);
        copy.LoadFromAssemblyPath(typeof(Game).Assembly.Location);
        return copy;
    }

    private static Dictionary<string, string> Statics(AssemblyLoadContext copy) =>
        (from type in copy.Assemblies.Where(assembly => assembly.FullName != typeof(ResetTests).Assembly.FullName)
            .SelectMany(assembly => assembly.GetTypes())
         where !type.ContainsGenericParameters && !type.FullName!.Contains('<')
         from field in type.GetFields(BindingFlags.Static | Declared)
         where !field.IsLiteral && !field.CustomAttributes.Any(mark => mark.AttributeType.Name == nameof(SurvivesResetAttribute))
         select ($"{type.FullName}.{field.Name}", Describe(field.GetValue(null), Depth))).ToDictionary();

    /// <summary>A value as text, because the two copies of the game share no types.</summary>
    private static string Describe(object? value, int depth) => value switch
    {
        null => "null",
        IConvertible plain => $"{plain}",
        Delegate listeners => $"{listeners.GetInvocationList().Length} listeners",
        _ when depth == 0 => value.GetType().Name,
        IEnumerable list when value.GetType().Namespace?.StartsWith("System") == true || value is Array =>
            $"[{string.Join(", ", list.Cast<object?>().Select(entry => Describe(entry, depth - 1)))}]",
        _ when value.GetType().Namespace?.StartsWith("System") == true && !value.GetType().IsValueType => value.GetType().Name,
        _ => $"{{{string.Join(", ", value.GetType().GetFields(BindingFlags.Instance | Declared).Select(f => Describe(f.GetValue(value), depth - 1)))}}}",
    };

    private static string Shortened(string text) => text.Length > 100 ? text[..100] + "..." : text;
}
