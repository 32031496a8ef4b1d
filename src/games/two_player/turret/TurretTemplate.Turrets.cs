using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Turret;

/// <summary>The cannons and what they shoot.</summary>
internal static partial class TurretTemplate
{
    private const string TurretLayer = "Turret";
    private const string HollowLayer = "Hollow";

    private static void BuildTurret(SceneObject item)
    {
        item.Layer = Layers.Get(TurretLayer);
        item.Add<Body2D>(body =>
        {
            body.FreezeX = true;
            body.FreezeY = true;
            body.FreezeRotation = true;
            body.Mass = 0.2f;
            body.GravityScale = 5;
        });
        item.Add<CircleCollider2D>(circle => circle.Radius = 2.1f);
        item.Add<PlayerTurret>(turret =>
        {
            turret.Looks = new Dictionary<Player, TurretLook>
            {
                [Player.RED] = Look(item, "red", Head.Middle, Palette.Red),
                [Player.BLUE] = Look(item, "blue", Head.Big, Palette.Blue),
            };
            turret.Lean = 30;
            turret.pipe = new SceneObject("Barrel", item).Add<Pendolo>();
            var barrel = new SceneObject("Picture", turret.pipe.Owner);
            turret.PipePicture = barrel.AddPicture($"{Folder}/barrel-red", BarrelOrder, new Vector2(0.5f, 10 / 170f));
            turret.bulletShootPosition = turret.pipe.Owner.AddPoint(0, 4.7f);
            turret.Figure = item.AddFigure($"{Folder}/cannon-red", CannonOrder, face: new Vector2(0, 0.25f), faceSize: 3.1f);
            turret.turretLayer = Layers.Mask(TurretLayer);
            turret.hollowLayer = Layers.Mask(HollowLayer);
            turret.hollowObject = AddHollow(item);

            // The bar rises in steps, so that the computer's shots are a little stronger than it wants.
            turret.simulatingShootingPower = 14.15f;

            turret.reloadAndShootCanvas = item.AddItem(0, -3.6f);
            turret.reloadBar = turret.reloadAndShootCanvas.AddBar(PlayerTurret.BarLength, Palette.Steel, BarOrder);
            turret.shootBar = turret.reloadAndShootCanvas.AddBar(PlayerTurret.BarLength, Palette.Sun, BarOrder);
            turret.shootBar.Value = 0;

            turret.shootParticle = AddPuffs(turret.bulletShootPosition.Owner, 8, Color.White);
            turret.explosionEffect = AddPuffs(item, 14, Palette.Tangerine.Base, Palette.Sun.Base, Palette.Plum.Light);
            turret.destructionEffect = AddPuffs(item, 30, Palette.Tangerine.Base, Palette.Sun.Base, Color.White);
            turret.destructionEffect.Speed = (10, 30);
            turret.smoke1 = AddSmoke(item, -0.8f, Palette.Steel.Shade);
            turret.smoke2 = AddSmoke(item, 0.8f, Palette.Plum.Light);
        });
    }

    private static TurretLook Look(SceneObject item, string color, Head head, ColorRamp colors) => new()
    {
        Body = item.LoadPicture($"{Folder}/cannon-{color}"),
        Pipe = item.LoadPicture($"{Folder}/barrel-{color}", new Vector2(0.5f, 10 / 170f)),
        Head = head,
        Lids = colors.Shade,
    };

    private static SceneObject AddHollow(SceneObject turret)
    {
        var hollow = turret.AddItem(5, 0);
        hollow.Name = "Hollow";
        hollow.Layer = Layers.Get(HollowLayer);
        hollow.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 1.5f;
            circle.IsTrigger = true;
        });
        return hollow;
    }

    private static Particles AddPuffs(SceneObject item, int count, params Color[] colors) =>
        item.AddBurst(ParticleShape.Dot, count, EffectOrder, colors).With(size: (0.7f, 1.7f), speed: (6, 18));

    private static SceneObject AddSmoke(SceneObject turret, float x, Color color)
    {
        var smoke = turret.AddItem(x, 1.6f);
        smoke.Active = false;
        smoke.Add<Particles>(puffs =>
        {
            puffs.Looping = true;
            puffs.Rate = 6;
            puffs.Colors = [color.WithAlpha(0.7f)];
            puffs.SortingOrder = BarrelOrder - 1;
            puffs.Size = (0.8f, 1.5f);
            puffs.Lifetime = (0.9f, 1.5f);
            puffs.Speed = (0.5f, 1.5f);
            puffs.Wind = new Vector2(0, 4);
        });
        return smoke;
    }

    private static Template Bullet(BulletTurret.BulletTypes type)
    {
        var (picture, radius) = type switch
        {
            BulletTurret.BulletTypes.bouncy => ("ball-bouncy", 0.62f),
            BulletTurret.BulletTypes.sizeChange => ("ball-big", 0.95f),
            _ => ("ball-normal", 0.62f),
        };
        return new Template("Bullet", item =>
        {
            item.Add<Body2D>(body => body.Material = new Material2D { Bounce = 0.75f, Friction = 0.2f });
            item.Add<CircleCollider2D>(circle => circle.Radius = radius);
            item.AddTrail(2 * radius, Color.White, BallOrder - 2);
            item.Add<BulletTurret>(bullet =>
            {
                bullet.bulletType = type;
                bullet.look = new SceneObject("Look", item).Transform;
                bullet.look.Owner.AddPicture($"{Folder}/{picture}", BallOrder);
                bullet.explosionEffect = new Template("Explosion", BuildExplosion);
            });
        });
    }

    private static void BuildExplosion(SceneObject item)
    {
        item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 1.8f;
            circle.IsTrigger = true;
        });
        item.Add<ExplosionTurret>(explosion =>
            explosion.circle = new SceneObject("Circle", item).AddPicture($"{Folder}/flash", EffectOrder));
    }
}
