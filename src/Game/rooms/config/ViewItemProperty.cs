public enum SpriteFlip { Yes = 0, XOnly = 1, YOnly = 2, No = 3 }

public enum SpriteOverlap { Yes = 0, No = 1, NoSelf = 2 }

/// <summary>One look of a floor, a wall or a decoration.</summary>
public sealed class ViewItemProperty
{
    /// <summary>A picture of the forge; it becomes part of the room's picture.</summary>
    public string sprite = "";

    /// <summary>A template instead, for what moves or shines.</summary>
    public string sourceObject = "";

    /// <summary>How much it mirrors, from 0 to 1.</summary>
    public float shininiss;

    /// <summary>The art has light from one side: it is never turned, nor flipped upside down.</summary>
    public SpriteFlip flip;

    /// <summary>With other large things on the floor.</summary>
    public SpriteOverlap overlap;

    /// <summary>Units between two of the same template: lamps light a wall evenly.</summary>
    public float apart;

    /// <summary>Hangs on a wall but reaches down to the floor.</summary>
    public bool onFloor;
    public float offsetPixels;

    public bool isShininess => shininiss > 0;

    /// <summary>The picture by whose size it is placed.</summary>
    public string Picture => sourceObject == "" ? sprite : Template.Get(sourceObject) is var template && template.Get<Animator>() is { look: { } look }
        ? look.clips.Values.First().frames[0].sprite : template.Get<SpriteView>()?.sprite ?? "";
}
