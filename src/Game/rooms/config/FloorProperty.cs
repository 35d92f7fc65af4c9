/// <summary>One look of a floor, which may reflect those who stand on it.</summary>
public class FloorProperty : ViewItemProperty
{
    /// <summary>Reflectivity, from 0 to 1.</summary>
    public float shininiss;

    public bool isShininess => shininiss > 0;
}
