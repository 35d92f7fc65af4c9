using System.Numerics;

namespace Forge;

/// <summary>The model of one item, centred in its 24x24 icon, and its orientation there.</summary>
internal sealed record Thing(Action<Model> Build, float Roll = 0, float Yaw = .45f, float Pitch = .35f)
{
    public const int Size = 24;

    /// <summary>The same thing with something added.</summary>
    public Thing With(Action<Model> more) => this with { Build = Build + more };

    public Thing Leaning(float roll) => this with { Roll = roll };

    public Picture Draw(int width = Size, int height = Size, float scale = 1) =>
        Caster.Draw(Posed().Resized(scale), width, height, width / 2, height / 2, yaw: 0, slant: 0);

    private Model Posed()
    {
        var turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Yaw);
        turn = Quaternion.Concatenate(turn, Quaternion.CreateFromAxisAngle(Vector3.UnitX, Pitch));
        turn = Quaternion.Concatenate(turn, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Roll));
        var model = new Model();
        model.Bone(Matrix4x4.CreateFromQuaternion(turn), () => Build(model));
        return model;
    }
}
