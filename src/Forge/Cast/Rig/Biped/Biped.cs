using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>
/// An upright body on two planted feet. A kind chooses its build, its stance and its motions, and hangs on what it has kept.
/// The defaults are those of a gaunt foe. Its left side faces the viewer; its right hand is ahead of the body.
/// </summary>
public sealed class Biped
{
    private const float HatTilt = -.2f;                             // radians
    private const float LetGo = .4f;                                // the limpness at which it drops what it holds

    public Stuff Skin = new("bone"), Top = new("coat"), Legs = new("coat"), Boots = new("coat");

    /// <summary>Sleeves are of the top's stuff and forearms of the sleeves', unless these are set.</summary>
    public Stuff? Sleeves, Forearms;

    /// <summary>Radii in pixels.</summary>
    public float Head = 3.8f, Chest = 3.8f, Belly = 3, Thick = 1.4f, Hand = 1.5f;

    /// <summary>Lengths in pixels. The shaft is the share of the shin that the boot covers.</summary>
    public float Leg = 13, Torso = 11, Arm = 12, Neck = 1, Foot = 3.5f, Shaft;

    /// <summary>The stance: how far the back is bent and the head hangs aside, in radians, and the share of its legs' length that it sinks.</summary>
    public float Hunch, Askew, Crouch = .04f;

    /// <summary>Pixels: each foot to the side, the right foot ahead of the left, the left shoulder below the right.</summary>
    public float Apart = 3, Ahead = 1.5f, Droop = 1;

    /// <summary>The knees bend backwards.</summary>
    public bool Hocks;

    /// <summary>It glides: only its hem reaches the floor.</summary>
    public bool Legless;

    public Hem? Hem;
    public Held? Holds;

    /// <summary>Draw from the middle of the head, from the hips, and upright from the left hand.</summary>
    public Action<Model, Pose>? OnHead, OnBody, InLeft;

    /// <summary>Draws from the top of the head. It rolls away when its wearer dies.</summary>
    public Action<Model, Pose>? Hat;

    /// <summary>Radians by which the hat is tipped forward when the body is seen from behind.</summary>
    public float HatFromBehind = HatTilt;

    /// <summary>Draws from the floor between its feet, unmoved by a fall: the earth that it rises from, or what its corpse leaves.</summary>
    public Action<Model, Pose>? OnFloor;

    public Motion Gait = Gaits.Walk, Blow = WindUps.Chop, Shot = WindUps.Point, Spell = WindUps.Raise, Death = Deaths.OnBack;

    public Model Build(Pose pose) => Build(pose, Staging.Foe);

    public Model Build(Pose pose, Staging staging)
    {
        var model = new Model();
        Draw(model, pose, staging);
        return model;
    }

    /// <summary>The same body without hem, hat, and what it holds.</summary>
    internal Biped Bare()
    {
        var bare = (Biped)MemberwiseClone();
        (bare.Hem, bare.Holds, bare.InLeft, bare.Hat) = (null, null, null, null);
        return bare;
    }

    internal void Draw(Model model, Pose pose, Staging staging)
    {
        var bones = new Bones(this, pose, staging);
        model.Bone(bones.Root, () =>
        {
            if (!Legless && pose.Empty == 0) foreach (int side in Sides) DrawLeg(model, bones, side);
            Hem?.Draw(model, this, pose, bones);
            model.Bone(bones.Trunk, () => DrawTrunk(model, pose));
            foreach (int side in Sides) DrawArm(model, pose, bones, side);
            if (pose.Empty < 1) DrawHead(model, pose, bones);
            if (pose.Limp >= LetGo) return;
            model.Bone(bones.Tool, () => Holds?.Show(model, pose));
            model.Bone(bones.Hand(-1), 0, 0, 0, () => InLeft?.Invoke(model, pose));
        });
        if (pose.Limp >= LetGo) DrawDropped(model, pose, staging);
        OnFloor?.Invoke(model, pose);
    }

    private void DrawTrunk(Model model, Pose pose)
    {
        model.Blend(2.5f, () =>
        {
            model.Ball(Top, new(0, Torso * .2f, 0), new Vector3(Belly, Torso * .36f, Belly * .85f));
            model.Ball(Top, new(0, Torso * .66f, -Hunch), new Vector3(Chest, Torso * .36f, Chest * .75f + Hunch));
        });
        OnBody?.Invoke(model, pose);
    }

    private void DrawHead(Model model, Pose pose, Bones bones)
    {
        model.Limb(Skin, bones.Collar, bones.Head.Translation, Thick, Thick);
        model.Bone(bones.Head, () =>
        {
            model.Ball(Skin, Vector3.Zero, new Vector3(Head, Head * 1.08f, Head));
            OnHead?.Invoke(model, pose);
            if (pose.Limp < LetGo) model.Bone(new(0, Head * .8f, 0), bones.IsFromBehind ? HatFromBehind : HatTilt, 0, 0, () => Hat?.Invoke(model, pose));
        });
    }

    private void DrawLeg(Model model, Bones bones, int side)
    {
        Vector3 knee = bones.Knee(side), ankle = bones.Ankle(side);
        model.Blend(.6f, () =>
        {
            model.Limb(Legs, bones.Hip(side), knee, Thick * 1.3f, Thick);
            model.Limb(Legs, knee, ankle, Thick, Thick * .85f);
        });
        bool isKicked = bones.IsFromBehind && bones.Heel(side) > .2f;
        var toe = ankle + new Vector3(side * .25f, isKicked ? -.55f : -.12f - bones.Heel(side), isKicked ? .1f : 1) * Foot;
        model.Blend(.6f, () =>
        {
            if (Shaft > 0) model.Limb(Boots, ankle, Vector3.Lerp(ankle, knee, Shaft), Thick + .2f, Thick + .6f);
            model.Limb(Boots, ankle, toe with { Y = MathF.Max(toe.Y, 1) }, Thick + .1f, Thick * .75f);
        });
    }

    private void DrawArm(Model model, Pose pose, Bones bones, int side)
    {
        Vector3 elbow = bones.Elbow(side), hand = bones.Hand(side);
        var sleeve = Sleeves ?? Top;
        model.Blend(.6f, () =>
        {
            model.Limb(sleeve, bones.Shoulder(side), elbow, Thick * 1.25f, Thick);
            model.Limb(Forearms ?? sleeve, elbow, Vector3.Lerp(elbow, hand, .75f), Thick * .9f, Forearms == null ? Thick * 1.1f : Thick * .75f);
        });
        if (pose.Empty == 0) model.Ball(Skin, hand, new Vector3(Hand));
    }

    /// <summary>What it held falls to the floor before it, and its hat rolls on past its head.</summary>
    private void DrawDropped(Model model, Pose pose, Staging staging) => model.Bone(Vector3.Zero, 0, -staging.Yaw, 0, () =>
    {
        float fallen = (pose.Limp - LetGo) / (1 - LetGo), height = MathF.Max(0, 1 - fallen * 1.5f), way = pose.Fall > 0 ? -1 : 1;
        if (Holds is { } held)
            model.Bone(new(-(held.Tip?.Z ?? 0) * .3f, 1.2f + height * Leg, 9), -height * .8f, MathF.PI / 2 + .15f, .8f, () => held.Draw(model, pose));
        model.Bone(new(way * (8 + fallen * Torso), 2 + height * (Leg + Torso), fallen * 6), 0, 0, -way * fallen * .5f, () => Hat?.Invoke(model, pose));
    });
}
