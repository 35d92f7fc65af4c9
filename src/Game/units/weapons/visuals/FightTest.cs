using System.Collections;

/// <summary>Everything that fights show, side by side, for the eye: effects on bodies, ice, wounds, and each shot with its flash and impact.</summary>
internal static class FightTest
{
    private const int Width = 16, Height = 9;                        // cells: what fits into the picture
    private const float FeetBelow = .5f;                            // units from the middle of a body

    [Scene("FightTest")]
    private static void Build()
    {
        var room = SceneObject.Make("Room").Add<Room>();
        var floor = new RoomPicture();
        floor.Fill("Rooms/Crypt/Floor1", new(0, 0, Width, Height));
        SceneObject.Make("Floor").Add(floor);
        SceneObject.Make("Time").Add<GlobalTime>();
        SceneObject.Make("Zone").Add<ZoneManager>().actualRoom = room;
        Template.Get("Effects/Spawner").Make();
        SceneObject.Make("Camera", at: new(Width / 2f, Height / 2f)).Add<CameraView>();
        SceneObject.Make("Show").Add<Show>();
    }

    /// <summary>A body that only wears what an effect shows.</summary>
    private sealed class Exhibit : Unit;

    private sealed class Show : Component
    {
        protected override void Started()
        {
            string[] looks = ["Acid", "Fire", "Poison", "Mental", "Electrical", "Ice", "Debuff", "Bleeding", "Heal", "Improvement", "Invulnerability", "Stun"];
            for (int i = 0; i < looks.Length; i++) EffectSpawner.Instance!.SpawnEffect(Stand(1.4f + 1.2f * i, 7.6f), looks[i], isLooping: true);
            var ice = Template.Get("Effects/Ice").Make<FreezeAnimatorController>(at: Stand(14.6f, 5.6f).EffectsPosition);
            ice.BeginIceAnimation();
            StartRoutine(Shoot("HeroShots", "HeroFlashes", x: 1));
            StartRoutine(Shoot("Shots", "Flashes", x: 7));
            StartRoutine(Wound());
        }

        private static Exhibit Stand(float x, float y)
        {
            var body = SceneObject.Make("Exhibit", at: new(x, y));
            var picture = body.Child("Picture", o => o.localPosition = new(0, -FeetBelow));
            picture.Add<SpriteView>(v => v.sortingLayer = "Player");
            picture.Add<Animator>(a => a.look = Sprites.FindLook("Enemies/NewCultistMelee"));
            picture.Add<GroundShadow>();
            return body.Add<Exhibit>(u => u.effectsPivot = picture);
        }

        /// <summary>A volley of each kind every second.</summary>
        private static IEnumerator Shoot(string shots, string flashes, float x)
        {
            const float apart = .4f, range = 4;                     // units
            for (; ; )
            {
                float y = .8f;
                foreach (var shot in Template.Below(shots)) Bullet.Take(shot, new(x, y += apart), 0)?.Initialize(speed: 6, range, [], [], 1, 0);
                foreach (var flash in Template.Below(flashes)) flash.Make(at: new(x + range + .5f, y -= apart));
                Shell.Eject(Template.Get("Shells/Shotgun"), new(x, y), Direction4.Left);
                yield return Wait.Seconds(1);
            }
        }

        private static IEnumerator Wound()
        {
            for (; ; )
            {
                float y = .4f;
                foreach (var kind in Template.Below("Splashes"))
                {
                    kind.Make(at: new(13, y += .7f));
                    Template.Get("HitParticles/" + kind.name).Make(at: new(13, y)).Destroy(1);
                    Template.Find("GroundStains/" + kind.name)?.Make(at: new(14.5f, y)).Destroy(1);
                }
                yield return Wait.Seconds(1);
            }
        }
    }
}
