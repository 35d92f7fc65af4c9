/// <summary>Something flat that becomes part of the room's picture, so that light falls on it as on the floor and rows of it show no seams.</summary>
public sealed class FloorPicture : Component
{
    [SpriteName] public string sprite = "";

    /// <summary>Reflectivity, from 0 to 1.</summary>
    public float mirror = Decoration.AsBelow;
}
