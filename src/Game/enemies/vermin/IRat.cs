/// <summary>What a rat hole may release.</summary>
public interface IRat
{
    /// <summary>Starts its spawn clip.</summary>
    void InitRat();
}
