/// <summary>Plays by finger; places are pixels of the window.</summary>
internal static class Thumbs
{
    public static TouchButtonSpelManager Controls => World.Find<TouchButtonSpelManager>()!;

    /// <summary>Begins in touch mode, alone in the arena.</summary>
    public static TestGame InArena(HeroType hero = HeroType.Detective)
    {
        var game = BareFloor.Begin(hero: new(10, 6), hero);
        Devices.isTouch = true;
        game.Run(.1f);
        return game;
    }

    public static Vector2 Place(this Component element) => SeenInterface.PlaceOf(element.Get<UiRect>()!);

    public static void Put(this TestGame game, Vector2 at, int finger = 1)
    {
        Hands.Touch(finger, at);
        game.Step();
    }

    public static void Lift(this TestGame game, int finger = 1)
    {
        Hands.Lift(finger);
        game.Step();
    }

    public static void Drag(this TestGame game, Vector2 from, Vector2 by, int finger = 1)
    {
        game.Put(from, finger);
        game.Put(from + by, finger);
        game.Lift(finger);
    }

    public static void Tap(this TestGame game, Vector2 at, int finger = 1)
    {
        game.Drag(at, Vector2.Zero, finger);
        game.Run(.2f);
        game.Look();
    }

    public static void Tap(this TestGame game, string words) => game.Tap(SeenInterface.PlaceOf(new SeenInterface().Saying(words)));

    public static void TapRing(this TestGame game, string name, int finger = 1) =>
        game.Tap(World.FindAll<Image>().First(image => image.sprite == "Ui/Touch_" + name).Place(), finger);
}
