internal sealed class RegistryErrand() : Errand("w1", "ParishBook")
{
    private const string Hand = "BoneHand", Foot = "BoneFoot";

    public override string[] Things => [Hand, Foot];

    public override Step[] Steps =>
    [
        In("Registry", player => player.Use("Props/Registry/HandGrave").Take(Hand)),
        WrongIn("Registry", player => Return(player, Hand).Take(Hand)),
        In("Registry", player => player.Use("Props/Registry/FootGrave").Take(Foot)),
        In("Registry", player => Return(player, Hand, Foot)),
    ];

    private static ErrandPlayer Return(ErrandPlayer player, params string[] bones) => player.Use("Props/Registry/Chest").Answer("I have come").Give(bones);
}
