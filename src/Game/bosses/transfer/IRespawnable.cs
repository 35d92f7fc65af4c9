/// <summary>An enemy that is placed by the death of another, which tells it how to face before it is shown.</summary>
public interface IRespawnable
{
    void BeforeRespawn(bool flip);
}
