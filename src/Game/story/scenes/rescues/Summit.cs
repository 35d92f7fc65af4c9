using GamePlayEvents;

/// <summary>The Witch is tied to the altar and the Chaperone keeps her company. When both have gone, the portal opens.</summary>
internal static class Summit
{
    private const float CallPause = 5, GuardPause = 1;              // seconds

    // Units, from the middle of the altar's stairs
    private static readonly Vector2 Stairs = new(1.9f, .8f), OnAltar = new(.4f, 1.5f), StairFoot = new(0, -.8f), Approach = new(9, 6), Sky = new(9, 11);
    private static readonly Lights Witchfire = new(4, ShortVisual.Sea, 1, Lights.Breath, Below: 0);

    [Template("Props/Summit/Stairs")]
    private static SceneObject Captive()
    {
        var stairs = new SceneObject("Stairs") { layer = PropTemplates.Low };
        stairs.Add(new BoxCollider { size = Stairs, enabled = false });
        stairs.Add(new RoomItem { isLower = true, isComplex = true });
        stairs.Add<WitchUnlockAltar>();
        stairs.Child("CameraMagnet").localPosition = new(1, 1);

        var ward = stairs.Child("Ward", fire => fire.layer = PropTemplates.Low).With(Witchfire);
        PropPicture.Show(ward, "Captives/Witchfire", "Player");
        ward.Add(new BoxCollider { size = Stairs });
        ward.Add<WitchUnlockCollider>();

        var approach = stairs.Child("Approach", area => area.layer = Layers.NoRaycast);
        approach.Add(new BoxCollider { size = Approach, isTrigger = true });
        approach.Add<WitchUnlockNightHunterReturnCollider>();
        approach.localPosition = StairFoot;

        var witch = stairs.Child("Witch").Looking("Captives/Witch").Approachable();
        witch.localPosition = OnAltar;
        witch.Get<SpriteView>()!.nearer = OnAltar.Y / 2;
        witch.Child("FeetCollider", feet => feet.layer = PropTemplates.Low).Add(new CircleCollider { radius = PropTemplates.SmallShadow, enabled = false });
        return stairs;
    }

    [Template("Scenes/Summit")]
    private static SceneObject Scene() => StagedScene.Plan("Summit", scene =>
    {
        var stairs = scene.Find("Props/Summit/Stairs");
        var figure = stairs.Find("Witch")!;
        var guard = scene.Find("Dormant/NightHunter").Get<NightHunter>()!;
        guard.flyAwayPosition = guard.Object.PlaceOf(stairs) + Sky;
        var witch = figure.Add(new WitchUnlock
        {
            dialog = scene.Event("Greeting"), unlockEvent = scene.Event("Freed"),
            runPoint1 = StairFoot, runPoint2 = figure.PlaceOf(scene.Find("Props/Summit/Trilithon")),
        });
        var portal = scene.Find("Objects/SummitPortal").Get<SpecialPortalController>()!;
        var calls = scene.Says(figure, "ComeCloser");
        var pause = scene.Every(CallPause);
        var gone = scene.Step("Gone", showDone: () =>
        {
            figure.SetActive(false);
            stairs.Find("Ward")!.SetActive(false);
            stairs.Get<WitchUnlockAltar>()!.EnableCollider();
            portal.StartExitControl();
        });

        pause.OnWait += () => { if (witch.isWaitingForHero) calls.PlayRandomMessage(); };
        witch.OnGone += gone.ActivateQuest;
        witch.OnGone += scene.Find("Objects/Lightning").Get<Lightning>()!.PlayThunder;
        scene.Add(new CheckUnlockHero { heroType = HeroType.Witch, OnUnlock = () => { gone.ActivateQuest(); AttackOnEntry(scene, guard); } });
    });

    /// <summary>Without the Witch there is no opening shot that would set the Chaperone moving.</summary>
    private static void AttackOnEntry(StagedScene scene, NightHunter guard)
    {
        var wait = scene.Delay(GuardPause);
        scene.Add<EnterToRoomEventTrigger>().OnEnterRoom += wait.StartWait;
        wait.OnWait += () =>
        {
            if (guard is not { exists: true, isDead: false, Object.isActive: true }) return;
            guard.ReturnToRoom();
            guard.ShowHealth();
        };
    }
}
