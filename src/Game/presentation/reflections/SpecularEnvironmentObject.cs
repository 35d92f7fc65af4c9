/// <summary>Ice or polished stone that gleams while the hero's light is in front of it. Each costs a batch, so keep them to a dozen a room.</summary>
public sealed class SpecularEnvironmentObject : Component
{
    public const string Shader = "Shaders/Specular", HeightUniform = "_SortLayerOrder";

    public bool isStatic = true;

    /// <summary>When set, this object's y is used instead of the own one.</summary>
    public SceneObject? referenceObject;

    /// <summary>Units.</summary>
    public float offset;

    private SpriteView? rdr;
    private PlayerLight? playerLight;

    /// <summary>Tells the shader the height in the world below which the light is in front.</summary>
    public void SetOrder()
    {
        if (playerLight == null || rdr == null) return;
        rdr.material ??= new() { shader = Shader };
        rdr.material.Set(HeightUniform, (referenceObject ?? Object).position.Y + playerLight.lightOffset + offset);
    }

    protected override void Started()
    {
        rdr = Get<SpriteView>();
        playerLight = PlayerManager.instancePlayer?.Object.GetBelow<PlayerLight>();
        SetOrder();
    }

    protected override void Frame()
    {
        if (!isStatic) SetOrder();
    }
}
