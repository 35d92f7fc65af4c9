/// <summary>A spell all around the Witch; with a range, and a bone in the special slot, it throws the bone instead. It takes one frame.</summary>
/// <param name="spellRange">Units that a bone flies; 0 never throws.</param>
/// <param name="spellTime">Seconds until the next battle spell.</param>
public sealed class WitchBattleSpell(Witch witch, float energyCostBones, float energyCostNoBones, float spellRange, float spellTime,
    Template templateNoBones, SoundClips spellSound) : SpellState(witch)
{
    private const string CastGesture = "Cast", TossGesture = "Toss";

    private bool isBone;

    protected override float EnergyCost => CheckBone() != null ? energyCostBones : energyCostNoBones;

    protected override bool IsReady => !witch.isThrowingSpell;

    private ItemSlot Slot => player.inventory!.specialSlot;

    public override void Start()
    {
        var bone = CheckBone();
        isBone = bone != null;
        SpendEnergy();                                              // first: the last bone leaves the slot empty, which costs more
        if (bone != null) Throw(bone);
        else CastAround();
        player.KillAllParasites();
        player.isKillsParasites = true;
        witch.StartSpellTimer(spellTime);
        if (Input.move == Direction4.None) Play(PlayerAnimKey.Idle, player.faceDirection);
    }

    /// <summary>The gesture plays only while she stands. It is not waited for: she may walk or cast at any time.</summary>
    public override void Update()
    {
        if (ChangeStateIfPossible() && player.currentState == player.idleState) player.anim.SetTrigger(isBone ? TossGesture : CastGesture);
    }

    public override void Finish() => player.isKillsParasites = false;

    /// <summary>Returns what would be thrown, or null.</summary>
    private SpecialItemData? CheckBone() => spellRange > 0 && Slot.item?.data is SpecialItemData { templateObject: not null } bone ? bone : null;

    private void Throw(SpecialItemData bone)
    {
        player.inventory!.RemoveItem(player.inventory.GetIndexOf(Slot));
        var aim = Aim();
        player.faceDirection = AngleHelper.Vector2Direction4(aim);
        var thrown = ZoneManager.Instance!.ZoneObjectPool.GetObject(bone.templateObject!);
        thrown.GetBelow<SpriteView>()?.sprite = bone.icon;
        thrown.Get<IThrowable>()?.Throw(aim, spellRange);
    }

    private void CastAround()
    {
        ShowOnHero(templateNoBones);
        player.unitSfx.PlaySound(spellSound);
    }
}
