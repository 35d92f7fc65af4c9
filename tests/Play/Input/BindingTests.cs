/// <summary>The player's keys survive the settings file, whatever has happened to it.</summary>
public sealed class BindingTests
{
    [Test]
    public void SavedKeysComeBackTheSame()
    {
        var game = new InputWorld();
        game.keys.Rebind(game.keys.reload, Key.E);
        game.keys.Rebind(game.keys.map, Key.LeftShift);
        game.keys.use.Add(new KeyBinding(2, (ulong)Key.LeftControl | (ulong)Key.X << 8, 1, (ulong)Key.Alt));
        game.keys.use.Add(new UnknownControlBinding(PadControl.Analog3, 2));
        var chosen = game.keys.Actions.Select(a => a.Bindings.ToList()).ToList();
        game = new(keyBindings: BindingText.Write(game.keys.Actions));
        Assert.That(game.keys.Actions.Select(a => a.Bindings), Is.EqualTo(chosen));
        Assert.That(game.keys.use.Bindings.Count(b => b == Key.Return), Is.EqualTo(1));
    }

    [Test]
    public void ABrokenTextGivesTheUsualKeysOrAtLeastSomeKeys()
    {
        var game = new InputWorld();
        var usual = BindingText.Write(game.keys.Actions);
        var whole = Convert.FromBase64String(usual);
        for (int length = 0; length < whole.Length; length++)
        {
            game.keys.Rebind(game.keys.reload, Key.Z);
            game.keys.Load(Convert.ToBase64String(whole.AsSpan(0, length)));
            game.keys.AddDefaultKey(game.keys.use, Key.Return);
            Assert.That(BindingText.Write(game.keys.Actions), Is.EqualTo(usual), $"cut after {length} bytes");
        }
        for (int bit = 0; bit < whole.Length * 8; bit++)
        {
            var broken = (byte[])whole.Clone();
            broken[bit / 8] ^= (byte)(1 << bit % 8);
            Assert.That(() => game.keys.Load(Convert.ToBase64String(broken)), Throws.Nothing, $"bit {bit}");
            Assert.That(game.keys.Actions.Count(a => a.Bindings.Count > 0), Is.GreaterThanOrEqualTo(29), $"bit {bit}");
        }
    }

    [TestCase("not Base64!", "")]
    [TestCase("QklORAMAAAAAAA==", "Unknown data format version: 3")]
    [TestCase("WFhYWAIAAAAAAA==", "Unknown data format.")]
    public void AFaultIsLoggedWithItsReason(string text, string reason)
    {
        var game = new InputWorld();
        string logged = "";
        void Note(LogEntry entry) => logged += entry.Message;
        Log.Written += Note;
        game.keys.Load(text);
        Log.Written -= Note;
        Assert.That(logged, Does.StartWith("Provided state could not be loaded:\n" + reason));
    }

    [Test]
    public void ANewKeyIsTakenFromOthersButFromNoFixedAction()
    {
        var game = new InputWorld();
        var bound = new List<InputAction>();
        GlobalInputManager.OnRebindingSuccessful += bound.Add;
        void Choose(InputAction action, Key key)
        {
            GlobalInputManager.ListenForRebindAction(action);
            game.Step();
            Hands.Press(key);
            game.Step();
        }
        int uses = 0;
        game.menu.OnUse += () => uses++;
        Choose(game.keys.reload, Key.E);
        Assert.That(game.keys.use.Bindings, Is.EqualTo(new Binding[] { PadControl.Action1, Key.Return }));
        Assert.That(uses, Is.Zero, "the key that was chosen presses nothing");
        Choose(game.keys.legend, Key.J);
        Assert.That(game.keys.jump.Bindings, Does.Contain((Binding)Key.J));
        Assert.That(game.keys.isHasUnbindingKey, Is.False);
        Choose(game.keys.belt1, Key.Tab);
        Assert.That(game.keys.isHasUnbindingKey, Is.True, "the map has no key left");
        Assert.That(bound, Is.EqualTo(new[] { game.keys.reload, game.keys.legend, game.keys.belt1 }));
        GlobalInputManager.LoadBindings();
        Assert.That(game.keys.isHasUnbindingKey, Is.False, "nothing was saved: the usual keys come back");
    }

    [Test]
    public void ListeningPassesOverTheMouseAndEndsWithEscapeOrAController()
    {
        var game = new InputWorld();
        int refused = 0;
        GlobalInputManager.OnFailRebinding += () => refused++;
        var before = BindingText.Write(game.keys.Actions);
        foreach (var giveUp in new[] { () => Hands.Press(Key.Escape), () => Hands.Press(PadControl.Action2) })
        {
            GlobalInputManager.ListenForRebindAction(game.keys.reload);
            Hands.Press(PointerButton.Left);
            game.Step();
            giveUp();
            game.Step();
        }
        Hands.Press(Key.Z);
        game.Step();
        Assert.That((refused, BindingText.Write(game.keys.Actions)), Is.EqualTo((2, before)));
    }
}
