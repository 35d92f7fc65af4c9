/// <summary>A harmless figure that turns into the enemy it stands for, once: at the first damage, or when its group or a scene wakes it.</summary>
public class EnemyNPC : Unit
{
    public Template? enemy;

    /// <summary>Raised when the enemy stands in the room's list.</summary>
    public event Action OnSpawnEnemy = delegate { };

    public bool isSpawnedEnemy { get; private set; }

    /// <summary>What it has turned into.</summary>
    public UnitEnemy? spawned { get; private set; }

    /// <summary>A figure of a man's size. Like an enemy's, its place is the middle of its body.</summary>
    public static SceneObject Build(string look, Template enemy) => Build(look, new EnemyNPC { enemy = enemy });

    public static SceneObject Build(string look, EnemyNPC figure)
    {
        var root = new SceneObject(look) { layer = Layers.Enemy };
        var feet = new Vector2(0, -EnemyTemplate.FootDepth);
        root.Child("Picture", picture => picture.Looking(look).localPosition = feet);
        root.Add(new BoxCollider { size = new(.6f, 1), isTrigger = true });
        root.Add(new CircleCollider { radius = PropTemplates.SmallShadow, offset = feet });
        root.Add(figure);
        return root;
    }

    /// <summary>Shows it with its feet on a point.</summary>
    public void StandAt(Vector2 feet, bool facesLeft)
    {
        Object.position = feet + new Vector2(0, EnemyTemplate.FootDepth);
        Object.GetBelow<SpriteView>(inactive: true)!.flipX = facesLeft;
        Object.SetActive(true);
    }

    public override void SetDamage(Damage damage, Vector2 hitPoint) => SpawnEnemy();

    public void SpawnEnemy()
    {
        if (isSpawnedEnemy) return;
        isSpawnedEnemy = true;
        if (enemy == null) Log.Error("NotSpawnEnemy on npc " + Object.name);
        else
        {
            var room = Room.Of(Object)!;
            spawned = enemy.Make<UnitEnemy>(room.enemiesContainer, Object.position);
            room.AddEnemy(spawned);
            OnSpawnEnemy();
        }
        DisableNpc();
    }

    public void DisableNpc() => Object.SetActive(false);

    protected override void Created() => type = UnitType.NPC;

    protected override void Enabled()
    {
        if (isSpawnedEnemy) DisableNpc();
    }
}
