namespace Forge;

/// <summary>Makes whole models larger or smaller before they are drawn, so that pixels keep one size.</summary>
public static class Resizing
{
    public static Model Resized(this Model model, float factor)
    {
        foreach (var part in model.Parts)
        {
            part.From *= factor;
            part.To *= factor;
            part.TextureScale /= factor;
            part.Resize(factor);
        }
        for (int i = 0; i < model.Stamps.Count; i++)
            model.Stamps[i] = model.Stamps[i] with { At = model.Stamps[i].At * factor, Inset = model.Stamps[i].Inset * factor };
        return model;
    }

    /// <summary>Changes a solid's own measures and leaves its place. Cones keep their flatness.</summary>
    public static void Resize(this Part part, float factor)
    {
        part.Size = part.Kind == Solid.Cone ? part.Size with { Y = part.Size.Y * factor } : part.Size * factor;
        part.FromRadius = part.FromRadius * factor;
        part.ToRadius = part.ToRadius * factor;
        part.Ripple = part.Ripple * factor;
        part.Soft = part.Soft * factor;
    }
}
