using System.Numerics;
using static Forge.Growths;

namespace Forge;

/// <summary>An upright body with two arms and two legs. Kinds choose sizes and ramps, and hang on what makes them themselves.</summary>
public sealed class Humanoid
{
    public string Skin = "skin", Top = "coat", Legs = "coat", Boots = "wood";
    public string? Sleeves;

    /// <summary>Radii of head, chest, belly, limbs and hands, and lengths, in pixels.</summary>
    public float Head = 5.4f, Chest = 4.3f, Belly = 3.9f, Thick = 1.9f, Hand = 1.9f, Leg = 8, Torso = 9, Arm = 8.5f;
    public float Hunch, SkinLight = .08f;

    /// <summary>The width of a robe's hem; 0 for trousers.</summary>
    public float Robe;

    public bool Claws;

    /// <summary>Has no legs: what it stands on hangs on the body.</summary>
    public bool Legless;

    /// <summary>Eyes and mouth from the front and from the side, and how high they sit on the head.</summary>
    public string[]? Face, FaceSide;
    public float FaceHeight = .86f;

    /// <summary>Draws hats, coats, wings and weapons, each in the place of its part of the body.</summary>
    public Action<Model, Pose>? OnHead, OnBody, InRight, InLeft, OnBack;

    public Model Build(Pose pose)
    {
        var model = new Model();
        if (pose.Spin > 0)
        {
            DrawTucked(model, pose);
            return model;
        }
        float hip = Leg + 1 + pose.Bob;
        float lying = MathF.Sin(MathF.Min(pose.Fall, 1.5f)) * 3.2f;
        model.Bone(new(0, lying, pose.Push + pose.Fall * 5), -pose.Fall, 0, 0, () =>
        {
            if (!Legless) foreach (int side in Sides) DrawLeg(model, pose, side, hip);
            model.Bone(new(0, hip, 0), pose.Lean + Hunch, pose.Twist, pose.Tilt, () =>
            {
                model.Blend(1.5f, () =>
                {
                    model.Ball(Top, new(0, 1.2f, 0), new Vector3(Belly, 3.2f, Belly * .78f));
                    model.Ball(Top, new(0, Torso - 3.2f, 0), new Vector3(Chest, 3.6f, Chest * .74f));
                });
                if (Robe > 0)                                       // hangs down whatever the trunk does
                    model.Bone(Vector3.Zero, -(pose.Lean + Hunch) * .8f, -pose.Twist, 0, () =>
                        model.Cone(Top, new(0, 1.4f - hip / 2, 0), hip / 2 + .6f, Robe, Belly + .3f, .82f, .7f, 6, pose.LegLeft * 1.5f));
                OnBody?.Invoke(model, pose);
                foreach (int side in Sides) DrawArm(model, pose, side);
                model.Bone(new(0, Torso, Hunch * 2), pose.Nod - Hunch * .8f - pose.Lean * .5f, pose.Look - pose.Twist * .6f, 0, () => DrawHead(model, pose));
                OnBack?.Invoke(model, pose);
            });
        });
        return model;
    }

    /// <summary>Rolled up to a ball that turns over forward.</summary>
    private void DrawTucked(Model model, Pose pose)
    {
        const float middle = 8.5f;
        model.Bone(new(0, middle, 0), pose.Spin, 0, 0, () =>
        {
            model.Ball(Top, new(0, -2.5f, -1.5f), new Vector3(5, 5.4f, 5.4f));
            foreach (int side in Sides)
            {
                model.Blend(.8f, () =>
                {
                    model.Limb(Legs, new(side * 2.4f, -5, 0), new(side * 2.6f, -1.5f, 5), Thick + .2f, Thick);
                    model.Limb(Legs, new(side * 2.6f, -1.5f, 5), new(side * 2.4f, -5.5f, 4.5f), Thick, Thick - .1f);
                    model.Ball(Boots, new(side * 2.4f, -6.4f, 5), new Vector3(1.9f, 1.5f, 2.5f));
                });
                model.Blend(.8f, () =>
                {
                    model.Limb(Sleeves ?? Top, new(side * 5, 0, -1), new(side * 4.6f, -2.5f, 4.5f), Thick, Thick - .2f);
                    model.Ball(Skin, new(side * 3.6f, -3, 6), Hand);
                });
            }
            model.Bone(new(0, 0, .5f), .45f, 0, 0, () => DrawHead(model, pose));
        });
    }

    private void DrawLeg(Model model, Pose pose, int side, float hip)
    {
        float half = Leg / 2, under = Robe > 0 ? .45f : 1;          // short steps below a robe
        float swing = (side < 0 ? pose.LegLeft : pose.LegRight) * under, knee = (side < 0 ? pose.KneeLeft : pose.KneeRight) * under;
        model.Blend(.8f, () => model.Bone(new(side * Belly * .59f, hip, 0), -swing, 0, 0, () =>
        {
            model.Limb(Legs, Vector3.Zero, new(0, -half, 0), Thick + .35f, Thick);
            model.Bone(new(0, -half, 0), knee, 0, 0, () =>
            {
                model.Limb(Legs, Vector3.Zero, new(0, 1 - half, 0), Thick, Thick - .1f);
                model.Ball(Boots, new(0, 1.2f - half, .9f), new Vector3(1.9f, 1.5f, 2.7f));
            });
        }));
    }

    private void DrawArm(Model model, Pose pose, int side)
    {
        float half = Arm / 2;
        var (swing, spread, elbow) = side < 0 ? (pose.ArmLeft, pose.SpreadLeft, pose.ElbowLeft) : (pose.ArmRight, pose.SpreadRight, pose.ElbowRight);
        var sleeve = Sleeves ?? Top;
        model.Bone(new(side * (Chest + .6f), Torso - 2.2f, 0), -swing - Hunch * .8f, 0, side * spread, () =>
        {
            model.Blend(.8f, () =>
            {
                model.Limb(sleeve, Vector3.Zero, new(0, -half, 0), Thick + .15f, Thick - .1f);
                model.Bone(new(0, -half, 0), -elbow, 0, 0, () =>
                {
                    model.Limb(sleeve, Vector3.Zero, new(0, 1.2f - half, 0), Thick - .1f, Robe > 0 ? Thick + .6f : Thick - .2f);
                    model.Ball(Skin, new(0, -half, 0), Hand);
                });
            });
            model.Bone(new(0, -half, 0), -elbow, 0, 0, () => model.Bone(new(0, -half, 0), 0, 0, 0, () =>
            {
                (side > 0 ? InRight : InLeft)?.Invoke(model, pose);
                if (Claws) for (int claw = -1; claw <= 1; claw++) model.Limb("bone", new(claw * 1.1f, -1, .5f), new(claw * 1.6f, -3.4f, 1.4f), .55f, .2f, .2f);
            }));
        });
    }

    private void DrawHead(Model model, Pose pose)
    {
        model.Ball(Skin, new(0, Head * .78f, .2f), new Vector3(Head, Head * .98f, Head * .95f), SkinLight);
        OnHead?.Invoke(model, pose);
        if (Face != null) model.Stamp(new(0, Head * FaceHeight, Head * .98f), Vector3.UnitZ, Face, FaceSide);
    }
}
