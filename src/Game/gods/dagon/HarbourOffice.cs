/*
 * Builds the room for Dagon's fight and ties its pieces together by events. Scene raises the arena
 * and the stage; then HeStamps makes Dagon and the submarine, ThePriestWaits makes the shielded
 * pair, and the controller is added with anchors taken from them. TheNavyCalls comes last, since
 * it hooks onto the controller. During the fight, events drive the lights, messages and sounds set
 * up here, and the submarine's clip reports the end back to Dagon.
 */
using GamePlayEvents;

/// <summary>
/// Dagon's waiting room. Two crystals stand in the open; the third and the priest are under a shield, and the radio is behind falling water.
/// The navy keeps calling.
/// </summary>
internal static class HarbourOffice
{
    private const string Pieces = "Props/HarbourOffice/", Key = "HarbourOffice.Navy";
    private const float CallPause = 8, BlastShake = .9f, Limit = 150;            // seconds
    /// <summary>
    /// From back to front: the submarine at 20 below BeforeOrder, his hands and what goes with them
    /// from 50 above it, the blast at 70 above.
    /// </summary>
    private const int SubmarineOrder = GodStage.BeforeOrder - 20, HandsOrder = GodStage.BeforeOrder + 50, BlastOrder = HandsOrder + 20;

    [Template("Scenes/HarbourOffice")]
    private static SceneObject Scene() => StagedScene.Plan("HarbourOffice", scene =>
    {
        var arena = new GodArena(scene, LegenderyInfoItemDatabase.BossesType.Dagon);
        var stage = GodStage.Raise(scene, nameof(Dagon));
        var crystals = scene.FindAll("Props/DagonCrystal");         // the shielded one is the first
        arena.Spawners(nameof(CultistDagonTrident), nameof(CultistDagonTrident), nameof(LurkerPick), nameof(LurkerPick), nameof(LurkerRifle),
            nameof(FlyingHead));
        arena.entry.OnEnterRoom += arena.Open;
        crystals[0].Get<DagonCrystal>()!.light.isOn = true;
        HeStamps(stage, arena);
        // The priest's place must exist before the controller, which takes a camera anchor from
        // it.
        var priest = ThePriestWaits(scene, crystals[0]);
        var controller = scene.Add(new DagonController
        {
            fight = arena.fight,
            playerDie = arena.lost,
            playerWin = arena.won,
            sourceKey = Key,
            dagonAcnhor = stage.anchor,
            firstCrystal = ViewOf(crystals[1], stage),
            secondCrystal = ViewOf(crystals[2], stage),
            priestAnchor = ViewOf(priest.anchorSpawn, stage),
        });
        // The shielded crystal at 0 isn't on the tour, so number 0 flares crystals[1] and number 1
        // flares crystals[2].
        controller.OnShowCrystal += number => crystals[number + 1].Get<DagonCrystal>()!.Flare();
        TheNavyCalls(scene, arena.fight, controller);
    });

    [Template(Pieces + "Priest")]
    private static SceneObject Priest()
    {
        var figure = new SceneObject("Priest") { layer = PropTemplates.Tall, tag = Tags.RoomItem };
        figure.Child("Picture", picture => picture.Looking("Figures/TidePriest").localPosition = new(0, -EnemyTemplate.FootDepth));
        figure.GetBelow<SpriteView>()!.flipX = true;
        figure.Add(new BoxCollider { size = new(1, .8f) });
        return figure;
    }

    /// <summary>The camera leans towards a thing, but not so far that the stage ends in the picture.</summary>
    private static SceneObject ViewOf(SceneObject thing, GodStage stage)
    {
        const float MostAside = 1, Above = 1.5f, HalfStage = 13.4f; // units
        // The room left on each side is half the stage less half the view, held between 0 and 1.
        // With a view 25 units wide it is 13.4 - 12.5 = .9, so a thing 5 units to the right moves
        // the view only .9; from 26.8 units on, the view stays in the middle.
        float aside = Math.Clamp(HalfStage - GodStage.ViewSize.X / 2, 0, MostAside);
        var view = stage.Object.Child("View");
        view.position = new(stage.Object.position.X + Math.Clamp(thing.position.X - stage.Object.position.X, -aside, aside), thing.position.Y + Above);
        return view;
    }

    private static void HeStamps(GodStage stage, GodArena arena)
    {
        var god = stage.Figure(sinks: 2.8f, near: ["Hand", "Stamp", "Counter"]);
        var navy = stage.Figure("Submarine", SubmarineOrder);
        stage.Before("Mist");
        stage.Before("Counter");
        foreach (var (index, piece) in ((string[])["Hand", "Stamp", "Counter", "Beam"]).Index()) god.Piece(piece).order = HandsOrder + index;
        navy.Piece("Blast").order = BlastOrder;
        // The submarine stays off until Dagon.Die switches it on, and with it the clip that ends
        // the fight.
        navy.Object.SetActive(false);

        var voice = stage.anchor.Add(new UnitSFX { hitSounds = "Dagon/Roar", randomizePitch = false });
        var dagon = god.Object.Add(new Dagon
        {
            fight = arena.fight,
            healthViewer = arena.ClockBar(),
            animator = god.animator,
            submarine = navy.Object,
            secondsAlive = Limit,
            sfx = voice,
        });
        god.animator.Sounded += voice.PlayOnce;
        navy.animator.Sounded += voice.PlayOnce;
        var quake = stage.Object.Add(new QuestShakeCameraEffect { time = BlastShake });
        // Dagon listens to his own animator only, so the submarine's clip is passed on here. Its
        // FinishDie ends the wait of the winning scene; its Fire sinks him and shakes the stage.
        navy.animator.Raised += name =>
        {
            if (name == nameof(Dagon.FinishDie)) dagon.FinishDie();
            if (name != "Fire") return;
            god.animator.SetFlag("Sunk", true);
            quake.Shake();
        };
    }

    private static DagonPriest ThePriestWaits(StagedScene scene, SceneObject crystal)
    {
        var figure = scene.Find(Pieces + "Priest");
        var twin = PropTemplates.Stand("GodCrystal", PropTemplates.Tall, PropTemplates.PostShadow);
        // The twin gets the crystal's own local position and parent, so it stands just where the
        // real one will appear.
        twin.localPosition = crystal.localPosition;
        World.Place(twin, crystal.parent);

        var shield = scene.Object.Child("Shield");
        // Halfway between the two and .6 lower: a priest at (6, 2) and a crystal at (8, 2) put the
        // shield at (7, 1.4).
        shield.position = (figure.position + crystal.position) / 2 - new Vector2(0, .6f);
        PropPicture.Show(shield, "Arenas/Dagon/Shield", "Player").isLit = false;
        shield.Get<Animator>()!.Sounded += sound => SoundManager.PlayAt(shield.position, SoundClip.Takes(sound));
        // A marker apart from the figure, for the figure is switched off before the enemy is
        // brought to this place.
        var spot = scene.Object.Child("Priest's place");
        spot.position = figure.position;

        var priest = scene.Add(new DagonPriest
        {
            fakePriest = figure,
            fakeCrystal = twin,
            originalCrystal = crystal,
            anchorSpawn = spot,
            sourceEnemy = Template.Get("Enemies/TidePriest"),
            shield = shield.Get<Animator>()!,
        });
        priest.OnCalled += scene.Says(figure, "Receipts", "OnLand").PlayRandomMessage;
        return priest;
    }

    /// <summary>They ask what it is until the water stops, and then for a bearing.</summary>
    private static void TheNavyCalls(StagedScene scene, GodFight fight, DagonController controller)
    {
        var use = scene.Usable<UseRoomObjectEventTrigger>(Pieces + "Radio");
        var curtain = Curtain(use.Object);
        var radio = use.Object.Add(new DagonRadioController
        {
            useCollider = use.Get<Collider>()!,
            wall = curtain.GetBelow<Collider>()!,
            paritcle = curtain.Get<Particles>()!,
        });
        use.Get<SpriteView>()!.isLit = false;                       // it must be seen through the water
        var light = TargetLight.On(use.Object, ShortVisual.Gold);
        var crackle = scene.Runs("Crackle", at: use.Object);
        var questions = scene.Says(use.Object, "HowManyEyes", "Crystals", "Crown", "Swims", "Crystals", "Ours", "Flag", "Crystals");
        var orders = scene.Says(use.Object, "ComeIn", "HoldItStill");
        var pause = scene.Every(CallPause);
        int asked = 0;

        pause.OnWait += () =>
        {
            // A call that falls while the clock is held is dropped, and asked doesn't move.
            if (fight.isClockHeld) return;
            // Questions go round in order: with eight of them the ninth call gives 8 % 8 = 0 and
            // starts again.
            if (radio.isUnlocked) Say(orders, 0);
            else Say(questions, asked++ % questions.messages.Length);
        };
        radio.OnUnlock += () =>
        {
            curtain.Get<Animator>()!.SetFlag("Dry", true);
            curtain.Find("Pour")!.SetActive(false);
            light.isOn = true;
            Say(orders, 0);
            // The first order is spoken at once, so the pause starts afresh and the next comes a
            // full eight seconds later.
            pause.Restart();
        };
        use.gamePlayEvents = [scene.Event("Call")];
        use.OnUse += () =>
        {
            light.isOn = false;
            orders.Hush();                                          // the answer needs their place
            Say(orders, 1);
        };
        controller.OnKillDagon += scene.Runs("Sonar", at: controller.dagonAcnhor).Run;

        void Say(QuestMessageHelper speaker, int line)
        {
            speaker.PlayMessages(line);
            crackle.Run();
        }
    }

    private static SceneObject Curtain(SceneObject radio) => radio.Child("Curtain", curtain =>
    {
        curtain.localPosition = new(0, -.9f);
        PropPicture.Show(curtain, "Arenas/Dagon/Curtain", "Player").isLit = false;
        curtain.Get<Animator>()!.Sounded += sound => SoundManager.PlayAt(curtain.position, SoundClip.Takes(sound));
        // The sound has an object of its own, so unlocking can switch it off while the curtain
        // itself stays on.
        curtain.Child("Pour").Add<EnvironmentSoundPlayer>(pour => pour.soundToPlay = "Dagon/Pour");
        curtain.Child("Wall", wall =>
        {
            wall.layer = PropTemplates.Low;
            // The box reaches 1.3 units to each side and from the curtain's foot up to 1.4: the
            // offset lifts it by half its height.
            wall.Add(new BoxCollider { size = new(2.6f, 1.4f), offset = new(0, .7f) });
        });
        curtain.Add(new Particles
        {
            sortingLayer = "Player",
            color = ShortVisual.Blue,
            isLooping = true,
            rate = 50,
            area = new(1.15f, .05f),
            life = new(.2f, .4f),
            direction = new(50, 130),
            pull = new(0, -9),
        });
    });
}
