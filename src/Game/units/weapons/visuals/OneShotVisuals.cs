/// <summary>The impact of a shot; it returns to its pool when its clip ends.</summary>
public sealed class BulletImpactAnimation : ClipListener
{
    protected override void OnClipEvent(string name)
    {
        if (name == "OnAnimationEnd") ZoneManager.Instance?.ZoneObjectPool.ReturnObject(Object);
    }

    [Template("Impacts/Gold")] private static SceneObject Gold() => Build("ImpactGold");
    [Template("Impacts/Red")] private static SceneObject Red() => Build("ImpactRed");
    [Template("Impacts/Blue")] private static SceneObject Blue() => Build("ImpactBlue");
    [Template("Impacts/Violet")] private static SceneObject Violet() => Build("ImpactViolet");
    [Template("Impacts/Sea")] private static SceneObject Sea() => Build("ImpactSea");
    [Template("Impacts/Green")] private static SceneObject Green() => Build("ImpactGreen");
    [Template("Impacts/Discharge")] private static SceneObject Discharge() => Build("ImpactDischarge");
    [Template("Impacts/Dust")] private static SceneObject Dust() => Build("ImpactDust");

    private static SceneObject Build(string look) => ShortVisual.InAir(look, o => o.Add<BulletImpactAnimation>());
}

/// <summary>The splash of a hit; it is destroyed when its clip ends.</summary>
public sealed class HitSplash : ClipListener
{
    protected override void OnClipEvent(string name)
    {
        if (name == "OnHitEnd") Object.Destroy();
    }

    [Template("Splashes/Blood")] private static SceneObject Blood() => Build("HitBlood");
    [Template("Splashes/Ichor")] private static SceneObject Ichor() => Build("HitIchor");
    [Template("Splashes/Slime")] private static SceneObject Slime() => Build("HitSlime");
    [Template("Splashes/Violet")] private static SceneObject Violet() => Build("HitViolet");
    [Template("Splashes/Bone")] private static SceneObject Bone() => Build("HitBone");
    [Template("Splashes/Stone")] private static SceneObject Stone() => Build("HitStone");
    [Template("Splashes/Sparks")] private static SceneObject Sparks() => Build("HitSparks");

    private static SceneObject Build(string look) => ShortVisual.InAir(look, o => o.Add<HitSplash>());
}
