using System.Numerics;

namespace Forge;

public enum Solid { Ball, Limb, Box, Cone, Ring }

/// <summary>One rounded solid. Units are pixels; x right, y up, z towards the viewer.</summary>
public sealed class Part
{
    public Solid Kind;
    public string Ramp = "stone";
    public Vector3 From, To, Size;
    public float FromRadius, ToRadius;

    /// <summary>Folds at the hem of a cone: how deep, how many, turned by how much.</summary>
    public float Ripple, Folds = 6, FoldPhase;

    /// <summary>Added to the light: positive is paler.</summary>
    public float Lit;

    /// <summary>How far it melts into its neighbours of the same group.</summary>
    public float Soft;

    public float Gloss, Texture, TextureScale = .45f;

    /// <summary>Above 0 the part shines by itself, 1 in the brightest step of its ramp.</summary>
    public float Glow;

    public int Group;
    public Quaternion Turn = Quaternion.Identity;

    // in view space, set for each drawing
    internal Vector3 ViewFrom, ViewAlong, Middle;
    internal Quaternion ViewTurn;
    internal float ViewLengthSquared, Reach;

    public Part Textured(float strength, float scale = .45f)
    {
        Texture = strength;
        TextureScale = scale;
        return this;
    }
    public Part Glossy(float strength) { Gloss = strength; return this; }
    public Part Glowing(float strength) { Glow = strength; return this; }
}

/// <summary>A small pixel map laid on the body: eyes, mouths, emblems. The side view has its own.</summary>
public sealed record Stamp(Vector3 At, Vector3 Normal, string[] Front, string[] Side)
{
    public bool Glows { get; init; }

    /// <summary>The stamp is drawn even where no body lies below it.</summary>
    public bool Free { get; init; }

    /// <summary>How far it slides towards the middle when seen from the side.</summary>
    public float Inset { get; init; } = 1.5f;

    /// <summary>Shown while its normal points at least this much to the viewer.</summary>
    public float Facing { get; init; } = .15f;
}

/// <summary>A thing made of rounded solids, to be drawn from any side.</summary>
public sealed class Model
{
    public readonly List<Part> Parts = [];
    public readonly List<Stamp> Stamps = [];
    private Matrix4x4 bone = Matrix4x4.Identity;
    private int groups, group;
    private float soft;

    /// <summary>Everything drawn inside turns about <paramref name="at"/>; a forward swing of a hanging limb is a negative pitch.</summary>
    public void Bone(Vector3 at, float pitch, float yaw, float roll, Action draw) =>
        Bone(Matrix4x4.CreateFromYawPitchRoll(yaw, pitch, roll) * Matrix4x4.CreateTranslation(at), draw);

    public void Bone(Matrix4x4 change, Action draw)
    {
        var old = bone;
        bone = change * bone;
        draw();
        bone = old;
    }

    /// <summary>Draws a held thing at the bone's place and size, but without the arm's rotation.</summary>
    public void Upright(float pitch, Action draw)
    {
        var old = bone;
        Matrix4x4.Decompose(bone, out var scale, out _, out var place);
        bone = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationX(pitch) * Matrix4x4.CreateTranslation(place);
        draw();
        bone = old;
    }

    /// <summary>The parts inside melt into one skin.</summary>
    public void Blend(float softness, Action draw)
    {
        var old = (group, soft);
        group = ++groups;
        soft = softness;
        draw();
        (group, soft) = old;
    }

    public Part Ball(string ramp, Vector3 at, Vector3 radii, float lit = 0) =>
        Add(new() { Kind = Solid.Ball, Ramp = ramp, From = at, Size = radii, Lit = lit });

    public Part Ball(string ramp, Vector3 at, float radius, float lit = 0) => Ball(ramp, at, new Vector3(radius), lit);

    public Part Limb(string ramp, Vector3 from, Vector3 to, float fromRadius, float toRadius, float lit = 0) =>
        Add(new() { Kind = Solid.Limb, Ramp = ramp, From = from, To = to, FromRadius = fromRadius, ToRadius = toRadius, Lit = lit });

    public Part Box(string ramp, Vector3 middle, Vector3 halfSize, float round = .3f, float lit = 0, Quaternion? turn = null) =>
        Add(new() { Kind = Solid.Box, Ramp = ramp, From = middle, Size = halfSize, FromRadius = round, Lit = lit, Turn = turn ?? Quaternion.Identity });

    /// <summary>An upright cut cone: skirts, hats, pots. <paramref name="squash"/> flattens it front to back.</summary>
    public Part Cone(string ramp, Vector3 middle, float halfHeight, float bottom, float top,
        float squash = 1, float ripple = 0, float folds = 6, float foldPhase = 0, float lit = 0) =>
        Add(new()
        {
            Kind = Solid.Cone,
            Ramp = ramp,
            From = middle,
            Size = new(1, halfHeight, squash),
            FromRadius = bottom,
            ToRadius = top,
            Ripple = ripple,
            Folds = folds,
            FoldPhase = foldPhase,
            Lit = lit,
        });

    public Part Ring(string ramp, Vector3 middle, float radius, float thickness, float lit = 0, Quaternion? turn = null) =>
        Add(new() { Kind = Solid.Ring, Ramp = ramp, From = middle, FromRadius = radius, ToRadius = thickness, Lit = lit, Turn = turn ?? Quaternion.Identity });

    /// <summary>A turned shape: its radius at each height, from below.</summary>
    public void Lathe(string ramp, float x, float z, float lit, params (float Height, float Radius)[] outline) => Blend(.6f, () =>
    {
        for (int i = 0; i + 1 < outline.Length; i++)
        {
            var (low, high) = (outline[i], outline[i + 1]);
            Cone(ramp, new(x, (low.Height + high.Height) / 2, z), MathF.Max(.3f, (high.Height - low.Height) / 2), low.Radius, high.Radius, lit: lit);
        }
    });

    public void Stamp(Vector3 at, Vector3 normal, string[] front, string[]? side = null,
        bool glows = false, bool free = false, float inset = 1.5f, float facing = .15f) =>
        Stamps.Add(new(Vector3.Transform(at, bone), Vector3.Normalize(Vector3.TransformNormal(normal, bone)), front, side ?? front)
        { Glows = glows, Free = free, Inset = inset, Facing = facing });

    private Part Add(Part part)
    {
        part.From = Vector3.Transform(part.From, bone);
        part.To = Vector3.Transform(part.To, bone);
        part.Group = group > 0 ? group : ++groups;
        part.Soft = soft;
        part.Turn = Quaternion.Concatenate(part.Turn, Quaternion.CreateFromRotationMatrix(bone));
        Parts.Add(part);
        return part;
    }
}
