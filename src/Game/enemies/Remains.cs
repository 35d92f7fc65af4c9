/// <summary>Shows what goes on moving beside a corpse. Every kind that has a look below "Remains" gets one.</summary>
public sealed class Remains : Component
{
    private UnitEnemy enemy = null!;
    private SpriteView? view;

    public required LookData look;

    protected override void Created() => enemy = Get<UnitEnemy>()!;

    protected override void Enabled() => enemy.OnDie += Show;

    /// <summary>An animator starts anew when the room is entered again, so the first clip is replaced by the lasting one.</summary>
    protected override void Disabled()
    {
        enemy.OnDie -= Show;
        view?.Get<Animator>()?.ReplaceClip(look.rows[0].clip, look.clips[look.rows[0].next!]);
    }

    protected override void LateFrame() => view?.flipX = enemy.spriteRenderer.flipX;

    private void Show() => Object.Child("Remains", remains =>
    {
        remains.localPosition = enemy.spriteRenderer.Object.localPosition;
        view = remains.Add(new SpriteView("", "Player") { darkest = SpriteView.ForProps });
        remains.Add(new Animator { look = look });
    });
}
