/// <summary>Stands at the platform, lit and under steam, once the story has no chapter left.</summary>
public sealed class LastTrain : StationPart
{
    private const int Coaches = 4;
    private const float CoachLength = 5.25f;                        // units
    private static readonly Vector2 Chimney = new(1.65f, 2.4f);     // units from the engine's middle
    private static readonly Lights Windows = new(4, new(255, 200, 120), .7f, Below: -1.8f);

    public override void StartEnterHeroInRoom() => Object.SetActive(Station.IsLastTrainIn);

    /// <param name="at">The foot of the last coach's middle.</param>
    public static void AddTo(SceneObject track, Vector2 at) => track.Child("Last train", train =>
    {
        train.localPosition = at;
        AddCars(train);
        train.Add<LastTrain>();
    });

    /// <summary>The coaches and the engine, which heads to the right.</summary>
    public static void AddCars(SceneObject train)
    {
        for (int place = 0; place <= Coaches; place++)
        {
            bool isEngine = place == Coaches;
            var car = train.Child(isEngine ? "Engine" : "Coach").With(Windows);
            car.localPosition = new(place * CoachLength, 0);
            car.Add(new SpriteView("Props/Hall/" + car.name, "Effects"));
            if (!isEngine) continue;
            HallTemplates.AddSteam(car, Chimney, "Effects/SteamPuff", rate: 9);
            car.Add<EnvironmentSoundPlayer>(sound => sound.soundToPlay = "World/Engine");
        }
    }
}
