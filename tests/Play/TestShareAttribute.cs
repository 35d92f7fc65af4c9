using NUnit.Framework.Interfaces;
using NUnit.Framework.Internal;

[assembly: TestShare]

/// <summary>
/// The game's static state allows one test at a time, so <c>./test</c> starts several processes.
/// With TEST_SHARE=2/4 this process keeps the second of every four cases and drops the others. Without TEST_SEEDS it also drops the survey,
/// each of whose many cases would say at length that it was skipped.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class TestShareAttribute : Attribute, IApplyToTest
{
    public void ApplyToTest(Test assembly)
    {
        foreach (var test in Cases(assembly).OfType<Test>()) NameSubject(test);
        var cases = Cases(assembly);
        if (Environment.GetEnvironmentVariable("TEST_SEEDS") == null) cases = cases.Where(test => test.TypeInfo?.Type != typeof(BalanceSurvey));
        if (Environment.GetEnvironmentVariable("TEST_SHARE")?.Split('/') is [var share, var shares])
            cases = cases.OrderBy(test => test.FullName, StringComparer.Ordinal).Where((_, i) => i % int.Parse(shares) + 1 == int.Parse(share));
        Keep(assembly, [.. cases]);
    }

    /// <summary>A failure is reported without the name of its fixture, so each case tells of whom it is.</summary>
    private static void NameSubject(Test test)
    {
        ITest? above = test.Parent;
        while (above is { IsSuite: true } and not TestFixture) above = above.Parent;
        if (above is TestFixture { Arguments.Length: > 0 } fixture) test.Name += $" [{string.Join(", ", fixture.Arguments)}]";
    }

    /// <summary>A suite without children counts as a case, so that one process reports why it is empty.</summary>
    private static IEnumerable<ITest> Cases(ITest test) => test.HasChildren ? test.Tests.SelectMany(Cases) : [test];

    /// <returns>Whether anything of the test is left.</returns>
    private static bool Keep(ITest test, HashSet<ITest> kept)
    {
        if (!test.HasChildren) return kept.Contains(test);
        foreach (var child in test.Tests.ToArray())
            if (!Keep(child, kept)) test.Tests.Remove(child);
        return test.HasChildren;
    }
}
