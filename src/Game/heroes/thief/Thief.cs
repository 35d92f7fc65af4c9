using System.Collections;
using Localization;

/// <summary>Has no gun: she rolls in, stabs, throws the knives she finds, and vanishes in smoke when it gets too close.</summary>
public sealed class Thief : RollingHero, IBackwardsMove
{
    [TextId] private const int NoKnivesMessageId = 377;
    private const float NoKnivesMsgMinTime = 3;                     // seconds
    private const int PuffsOfBurst = 32;

    /// <summary>From the middle of the body, in the order of <see cref="Direction4"/>.</summary>
    private static readonly (string Path, Vector2 At)[] hands =
    [
        ("ThrowKnifePositions/Down", new(0, -.25f)), ("ThrowKnifePositions/Up", new(0, .25f)),
        ("ThrowKnifePositions/Left", new(-.35f, 0)), ("ThrowKnifePositions/Right", new(.35f, 0)),
    ];

    // set by the template
    public int throwSlot, flipSlot = 1, smokeSlot = 2;
    public float throwCost, smokeCost, smokeAlpha = .5f;

    /// <summary>Seconds.</summary>
    public float smokeAnimTime = 2;
    public int smokeDuration = 10;
    public SoundClips meleeSound = "Thief/Lunge", throwSound = "Thief/Flick", smokeSound = "Hero/Smoke", smokeEndSound = "Thief/Seen";
    public GlobalEffectsContainer smokeEffect = null!;

    /// <summary>The burst of the pellet, and the wisps that follow her.</summary>
    public Particles smokeBurst = null!, smokeWisps = null!;

    private SceneObject[] throwKnifePositions = [];
    private UnitState enterSmokeState = null!;
    private Routine? smokeTimer;
    private float noKnivesMsgTime;

    public bool isInSmoke { get; private set; }
    public bool isBackwardsMove { get; set; }

    /// <summary>Where a knife leaves her hand, by the side that she faces.</summary>
    public SceneObject[] GetThrowKnifePositions() => throwKnifePositions;

    public void NoKnivesMsg()
    {
        if (Clock.now < noKnivesMsgTime) return;
        noKnivesMsgTime = Clock.now + NoKnivesMsgMinTime;
        GameUIMessages.DisplayText(LocalizationManager.GetText(NoKnivesMessageId), Color.White);
    }

    public void EnterSmoke()
    {
        isInSmoke = true;
        effectsManager.SetEffect(GlobalEffectsFactory.GetGlobalEffect(smokeEffect));
        smokeTimer = StartRoutine(StayInSmoke());
        smokeBurst.Emit(PuffsOfBurst);
        smokeWisps.Play();
    }

    public void GetOutOfSmoke()
    {
        if (!isInSmoke) return;
        isInSmoke = false;
        smokeTimer?.Stop();
        effectsManager.RemoveGlobalEffect(GlobalEffectName.Smoke);
        smokeWisps.Stop();
        vfx.ChangeColor();                                          // opaque again, unless something else hides her
    }

    public void SetAlpha(float alpha) => mainSprite.color = new(mainSprite.color, alpha);

    public override void ChangeState(UnitState state)
    {
        if (state == deathState) GetOutOfSmoke();
        base.ChangeState(state);
    }

    protected override void Frame()
    {
        base.Frame();
        if (isInSmoke && currentState != enterSmokeState) SetAlpha(smokeAlpha);
    }

    protected override void Disabled()
    {
        GetOutOfSmoke();
        base.Disabled();
    }

    protected override void InitStates()
    {
        var idle = new IdlePlayer(this);
        var moveState = new MovePlayer(this, this);
        var roll = new SpellFlipPlayer(this, this, flipShadow) { spellIndex = flipSlot };
        var backwardMoveState = new BackwardMovePlayer(this, this);
        var meleeState = new ThiefMelee(this) { spellIndex = -1 };
        var knife = new ThiefThrowKnife(this) { spellIndex = throwSlot };
        var smoke = new ThiefEnterSmoke(this) { spellIndex = smokeSlot };
        Link(idle, roll, knife, smoke, meleeState, backwardMoveState, moveState);
        Link(moveState, roll, knife, smoke, meleeState, backwardMoveState, idle);
        Link(roll, roll, knife, smoke, meleeState, moveState, idle);
        Link(backwardMoveState, roll, knife, smoke, meleeState, moveState, idle);
        Link(meleeState, roll, meleeState, knife, smoke, moveState, idle);
        Link(knife, roll, meleeState, backwardMoveState, moveState, knife, smoke, idle);
        Link(smoke, roll, meleeState, backwardMoveState, moveState, knife, idle);
        idleState = idle;
        flipState = roll;
        enterSmokeState = smoke;
        spell1 = smoke;
        spell2 = roll;
        spell3 = knife;
    }

    private IEnumerator StayInSmoke()
    {
        yield return Wait.Seconds(smokeDuration);
        smokeTimer = null;
        unitSfx.PlaySound(smokeEndSound);
        GetOutOfSmoke();
    }

    [Template("Heroes/Thief")]
    private static SceneObject Build() =>
        HeroTemplate.Build<Thief>(HeroType.Thief, HeroTemplate.Stats(health: 10, energy: 14, regeneration: 2, speed: 4.3f), hero =>
    {
        hero.throwKnifePositions = Array.ConvertAll(hands, hand => HeroTemplate.Anchor(hero.Object, hand.Path, hand.At));
        hero.throwCost = 1;
        hero.smokeCost = 12;
        hero.smokeAnimTime = .8f;
        hero.smokeDuration = 2;
        hero.smokeEffect = new([], GlobalEffectName.Smoke, hero.smokeDuration, isCanBeCancelled: true, isPassive: false);
        hero.smokeBurst = hero.Object.Child("SmokeBurst", o => o.localPosition = new(0, -.1f)).Add(new Particles
        {
            cloud = Clouds.Vapour(25), sortingLayer = "Effects", playsAtOnce = false,
            life = new(.6f, 1.4f), speed = new(.5f, 5), slant = .6f, drag = 4.5f, pull = new(0, .8f), area = new(.15f, .48f),
        });
        hero.smokeWisps = hero.Object.Child("SmokeWisps").Add(new Particles
        {
            cloud = Clouds.Vapour(9), sortingLayer = "Player", playsAtOnce = false, isLooping = true,
            rate = 18, life = new(.5f, .9f), speed = new(.1f, .4f), pull = new(0, .6f), area = new(.3f, .4f),
        });
        HeroTemplate.AddRollShadow(hero);
        HeroTemplate.AddRollDust(hero);
        HeroTemplate.AddBlade(hero, new()
        {
            allDamage = [new() { value = 3 }], atkSpeed = 1.9f, minAtkRange = .3f, atkRange = 1.3f, hitRadius = .45f, energyCost = .4f,
            meleeSounds = "Weapons/Knife", weaponImage = "Weapons/Own_Thief",
        });
        hero.meleeWeapon!.slashTemplate = Template.Get("Slashes/Thrust");
    });
}
