/// <summary>The real game in a room that is cleared of everything, for tests that put up what they need.</summary>
internal static class BareFloor
{
    public const float Width = 40, Height = 20;

    public static readonly LayerMask StopsFeet = LayerMask.Of(Layers.LowObject, Layers.Chest, Layers.Item, Layers.Border, Layers.Wall);

    public static TestGame Begin(Vector2 hero, HeroType? who = null)
    {
        var game = TestGame.InRoom(hero: who);
        foreach (var collider in World.FindAll<Collider>()) if (Blow.UnitOf(collider) != game.Hero) collider.enabled = false;
        game.Room.floorVertices = [new(0, 0), new(Width, 0), new(Width, Height), new(0, Height)];
        game.HeroAt(hero.X, hero.Y);
        CameraManager.Instance!.FocusOnObject(game.Hero.Object);
        game.Run(.1f);                                              // until the battle screen has settled
        return game;
    }

    extension(TestGame game)
    {
        /// <summary>Adds a solid block; on a furniture layer it counts as furniture.</summary>
        public SceneObject Block(Layer layer, float x, float y, float width = 1, float height = 1)
        {
            var block = SceneObject.Make(layer.name, game.Room.Object, new(x, y));
            block.layer = layer;
            block.Add<BoxCollider>(c => c.size = new(width, height));
            if (layer == Layers.Item || layer == Layers.LowObject) block.Add<RoomItem>(item => item.isLower = layer == Layers.LowObject);
            return block;
        }

        /// <summary>An enemy with 100 health that only stands there.</summary>
        public Dummy Foe(float x, float y, Action<Dummy>? set = null)
        {
            var foe = new Dummy();
            var made = new SceneObject("Dummy") { localPosition = new(x, y), layer = Layers.Enemy };
            made.Add(foe);
            foe.damageReciever = made.Add<BoxCollider>(c =>
            {
                c.size = new(.6f, 1);
                c.isTrigger = true;
            });
            foe.obstacleCollider = made.Add<CircleCollider>(c =>
            {
                c.radius = .2f;
                c.offset = new(0, -.5f);
            });
            foe.spriteRenderer = made.Add(new SpriteView("", "Player"));
            foe.spriteOrder = made.Add(new SpriteOrder { isStatic = false });
            foe.anim = made.Add<Animator>();
            foe.enemyBaseStats = new() { health = 100, movementSpeed = 3, sight = 10 };
            set?.Invoke(foe);
            World.Place(made, game.Room.Object);
            return foe;
        }
    }

    extension(Unit unit)
    {
        public float Health => unit.GetEffectManager()!.unitStatsManager.health.Value;
    }
}

/// <summary>Stands until it dies.</summary>
internal sealed class Dummy : UnitEnemy
{
    protected override void InitStates()
    {
        var idle = new CommonEmptyState(this);
        Begin(idle, death: new CommonEmptyState(this), calm: idle);
    }
}
