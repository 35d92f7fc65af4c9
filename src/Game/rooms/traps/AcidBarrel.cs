/// <summary>A barrel that bursts when it breaks and leaves puddles of acid.</summary>
public sealed class AcidBarrel : Component
{
    private const float Spread = 1;                                 // units
    private const int Puddles = 4;

    public RoomProperty itemProperty = null!;
    public SceneObject[] acids = [];

    public event Action OnExplosion = delegate { };

    public static void AddTo(RoomProperty prop)
    {
        var barrel = prop.Object.Add(new AcidBarrel { itemProperty = prop });
        barrel.acids = [.. Enumerable.Range(0, Puddles).Select(_ => DamageArea.AddPuddle(prop.Object))];
        barrel.OnExplosion += () => SoundManager.PlayAt(prop.Object.position, SoundClip.Takes("Effects/Acid"));
    }

    /// <summary>A puddle that would lie in a wall lies where the barrel stood.</summary>
    public void Explosion()
    {
        OnExplosion();
        if (acids.Length == 0 || Room.Of(Object) is not { } room) return;
        foreach (var acid in acids.Take(RandomHelper.Int(1, Math.Max(1, acids.Length - 1))))
        {
            var spot = Object.position + new Vector2(RandomHelper.Float(-Spread, Spread), RandomHelper.Float(-Spread, Spread));
            acid.position = PixelHelper.SnapToPixel(room.IsPointWithinRoom(spot) ? spot : Object.position);
            acid.SetParent(room.stainsContainer);
            acid.SetActive(true);
        }
    }

    /// <summary>A prop that blows up doesn't raise its destroyed event.</summary>
    protected override void Created()
    {
        itemProperty.OnPropDestroyed += Explosion;
        Get<ExplosiveItem>()?.OnExploded += Explosion;
    }
}
