/// <summary>Writes into its animator which group of clips plays, each time a row of its own group is entered.</summary>
public sealed class StateMachineIdentifier : Component
{
    /// <summary>The animator's integer; its parameters are known by name.</summary>
    private const string nameValue = "CurrentStateMachine";
    private const uint HashStart = 2166136261, HashPrime = 16777619;

    public required string nameSubMachine;

    private int nameHash;

    /// <summary>Adds one for each group of the animator's look.</summary>
    public static void AddTo(Animator anim)
    {
        foreach (string group in anim.look?.rows.Select(row => row.group).Distinct() ?? [])
            anim.Object.Add(new StateMachineIdentifier { nameSubMachine = group });
    }

    public static bool IsIn(Animator anim, string subMachine) => anim.GetInteger(nameValue) == HashOf(subMachine);

    protected override void Created()
    {
        var anim = Get<Animator>()!;
        nameHash = HashOf(nameSubMachine);
        anim.Entered += group =>
        {
            if (group == nameSubMachine) anim.SetInteger(nameValue, nameHash);
        };
    }

    /// <summary>The runtime's own hash of a string differs from run to run.</summary>
    private static int HashOf(string name)
    {
        uint hash = HashStart;
        foreach (char letter in name) hash = (hash ^ letter) * HashPrime;
        return (int)(hash >> 1);
    }
}
