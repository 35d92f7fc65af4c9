using GamePlayEvents;

/// <summary>
/// Joins the parts of a staged room. The room's map places them, and last of all the template "Scenes/NAME", whose wiring says what happens.
/// Its dialogues and events are the files of "Events/Scenes/NAME". See <c>scenes/errands/Dormitory.cs</c>.
/// </summary>
public sealed class StagedScene(string name, Action<StagedScene> wire) : Component
{
    public const string TemplateFolder = "Scenes", EventsFolder = "Events/Scenes";

    public readonly string name = name;

    public Room room => Room.Of(Object) ?? throw new InvalidOperationException($"The scene {name} stands in no room");

    public static bool IsScene(Template? template) => template?.path.StartsWith(TemplateFolder + "/", StringComparison.Ordinal) == true;

    /// <summary>The body of the template "Scenes/NAME". The wiring runs once, when the rest of the room stands.</summary>
    public static SceneObject Plan(string name, Action<StagedScene> wire) => new SceneObject(name).Add(new StagedScene(name, wire)).Object;

    /// <summary>A low prop with the picture or look "Props/LOOK". It has an outline for when it can be used, and the map shows it as a goal.</summary>
    public static SceneObject Usable(string look) => MarkAsGoal(PropTemplates.Stand(look, PropTemplates.Low, PropTemplates.PostShadow));

    /// <summary>Makes a piece of the room's furnishing usable: it gets an outline, a mark on the map, and the component that answers the hero.</summary>
    public T Usable<T>(string templatePath) where T : Component, IInteractiveItem, new() => MarkAsGoal(Find(templatePath)).Add<T>();

    public T[] UsableAll<T>(string templatePath) where T : Component, IInteractiveItem, new() =>
        [.. FindAll(templatePath).Select(piece => MarkAsGoal(piece).Add<T>())];

    /// <summary>The first copy of a template in the room.</summary>
    public SceneObject Find(string templatePath) => FindAll(templatePath)[0];

    /// <summary>All copies of a template in the room, row by row from the top. There must be one at least.</summary>
    public SceneObject[] FindAll(string templatePath)
    {
        SceneObject[] containers = [room.roomPropsContainer, room.enemiesContainer, room.objectsContainer];
        SceneObject[] copies =
        [
            .. containers.SelectMany(container => container.children).Where(placed => placed.template?.path == templatePath)
                .OrderByDescending(placed => placed.position.Y).ThenBy(placed => placed.position.X),
        ];
        return copies.Length > 0 ? copies : throw new InvalidOperationException($"The scene {name} finds no {templatePath} in the room {room.roomName}");
    }

    /// <summary>Makes a piece in the place of another, switched off until the scene shows it in that one's stead.</summary>
    public SceneObject Beneath(SceneObject cover, string templatePath)
    {
        var hidden = Template.Get(templatePath).Make<RoomItem>(cover.parent, cover.position).Object;
        hidden.SetActive(false);
        return hidden;
    }

    /// <summary>An event of the scene's folder.</summary>
    public GamePlayEvent Event(string file) => Event<GamePlayEvent>(file);

    public T Event<T>(string file) where T : GamePlayEvent => Resources.Load<GamePlayEvent>($"{EventsFolder}/{name}/{file}") as T
        ?? throw new InvalidOperationException($"The scene {name} finds no {typeof(T).Name} {EventsFolder}/{name}/{file}");

    /// <summary>The text ids of bare remarks, each a <see cref="ShowPlayerTextEvent"/> of the scene's folder.</summary>
    public int[] Remarks(params string[] files) => [.. files.Select(file => Event<ShowPlayerTextEvent>(file).textId.id)];

    /// <summary>Lets an object say these remarks, in the colour of the first. They stay in the picture when it doesn't.</summary>
    public QuestMessageHelper Says(SceneObject speaker, params string[] files)
    {
        var above = speaker.Find("Remarks") ?? speaker.Child("Remarks", anchor => anchor.Add(new AnchorInView(TopOf(speaker))));
        return Add(new QuestMessageHelper { messages = Remarks(files), color = Event<ShowPlayerTextEvent>(files[0]).color, messageAnchor = above });
    }

    /// <summary>Lets a hook run an event of the scene's folder.</summary>
    /// <param name="at">Its sender, where sounds are heard and things drop; the scene itself if left out.</param>
    public QuestGameplayEventHelper Runs(string file, SceneObject? at = null) =>
        (at ?? Object).Add(new QuestGameplayEventHelper { gamePlayEvents = [Event(file)] });

    /// <summary>Runs an event of the scene's folder on the hero's first visit, as soon as the room can be seen.</summary>
    public EnterToRoomEventTrigger OnEntry(string file)
    {
        const float fadeIn = .45f;                                  // seconds
        var (entry, wait) = (Add<EnterToRoomEventTrigger>(), Delay(fadeIn));
        entry.OnEnterRoom += wait.StartWait;
        wait.OnWait += Runs(file).Run;
        return entry;
    }

    /// <summary>A wait that <see cref="QuestWaitAction.StartWait"/> begins; then it raises its hook once.</summary>
    public QuestWaitAction Delay(float seconds) => Add(new QuestWaitAction { waitSeconds = seconds });

    /// <summary>A hook that is raised again and again while the hero is in the room.</summary>
    public QuestWaitAction Every(float seconds) => Add(new QuestWaitAction { waitSeconds = seconds, isLoop = true });

    /// <summary>Adds a controller that needs no place of its own.</summary>
    public T Add<T>(Action<T>? set = null) where T : Component, new() => Object.Add(set);

    public T Add<T>(T controller) where T : Component => Object.Add(controller);

    /// <summary>A step that checkpoints remember as "NAME.WORD"; <see cref="QuestStatusHelper.ActivateQuest"/> takes it.</summary>
    /// <param name="showDone">Also runs in a continued zone, before any room is entered. So it shows the finished state and gives nothing.</param>
    public QuestStatusHelper Step(string word, Action showDone)
    {
        var step = Add<QuestStatusHelper>(flag => flag.questKey = $"{name}.{word}");
        step.OnActivate += showDone;
        return step;
    }

    /// <summary>Listens to a key that a <see cref="SeterStatusCloneObjectEvent"/> switches, in any room of the zone. Keys are not saved.</summary>
    public QuestStatusObjectHelper Key(string sourceKey) => Add<QuestStatusObjectHelper>(listener => listener.sourceKey = sourceKey);

    protected override void Created() => wire(this);

    public static SceneObject MarkAsGoal(SceneObject prop)
    {
        if (prop.Get<SpriteOutline>() == null) prop.Add(new SpriteOutline { color = PickableObject.Gold });
        prop.Get<RoomItem>()?.isQuestObject = true;
        return prop;
    }

    /// <summary>Units from its place to the upper edge of its picture.</summary>
    private static float TopOf(SceneObject thing) => thing.GetBelow<SpriteView>() is { } picture ? picture.bounds.max.Y - thing.position.Y : 0;
}
