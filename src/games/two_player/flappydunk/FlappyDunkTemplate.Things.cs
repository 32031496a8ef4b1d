namespace Corvane.Lumira.FlappyDunk;

/// <content>The bats, their hoops and what they leave in the air.</content>
internal static partial class FlappyDunkTemplate
{
    private const float BatRadius = 0.5f;
    private const float RimDistance = 1.17f;
    private const float RimRadius = 0.13f;

    private static void BuildBat(SceneObject item)
    {
        item.Add<CircleCollider2D>(circle => circle.Radius = BatRadius);
        item.Add<Body2D>(body =>
        {
            body.GravityScale = 1.5f;
            body.AngularDrag = 0;
        });
        item.Add<BallController>(ball =>
        {
            ball.Trail = item.AddTrail(0.6f, Color.White, BallOrder - 2);

            // It shows from behind the wings.
            ball.Trail.Lifetime = 0.6f;
            var wings = new SceneObject("Wings", item);
            var (front, back) = (AddWing(wings, -1), AddWing(wings, 1));

            // It lies among the wings, as those don't turn with the bat.
            wings.AddItem(0.08f, -0.2f).AddPicture("flappydunk/shadow", BallOrder - 3);
            ball.Wings = wings.Add<BallWings>(beat =>
            {
                beat.FrontWing = front.Owner;
                beat.BackWing = back.Owner;
                beat.FlapRotation = 50;
            });
            ball.Look = item.Add<BallLook>(look =>
            {
                look.Ball = ball;
                look.Figure = item.AddFigure("flappydunk/body-red", BallOrder, new Vector2(0, 0.16f), 0.62f, feet: 100 / 240f);
                look.Figure.Eyes.Head = null;
                look.Bodies = new(look.Figure.Body.Sprite!, item.LoadPicture("flappydunk/body-blue", new Vector2(0.5f, 100 / 240f)));
                look.Wings = [front, back];
                look.WingPictures = new(front.Sprite!, item.LoadPicture("flappydunk/wing-blue", new Vector2(140 / 160f, 40 / 110f)));
            });
        });
    }

    /// <param name="side">-1 for the left one.</param>
    private static SpriteRenderer AddWing(SceneObject wings, int side)
    {
        var place = wings.AddPoint(side * 0.38f, 0.02f);
        place.LocalAngle = side * 12;
        var picture = place.Owner.AddPicture("flappydunk/wing-red", BallOrder - 1, new Vector2(140 / 160f, 40 / 110f));
        picture.FlipX = side > 0;
        return picture;
    }

    private static void BuildHoop(SceneObject item) => item.Add<Hoop>(hoop =>
    {
        hoop.Look = new SceneObject("Look", item);
        hoop.SpriteBack = new SceneObject("Back", hoop.Look).AddPicture("flappydunk/hoop-back", HoopBackOrder);
        hoop.SpriteFront = new SceneObject("Front", hoop.Look).AddPicture("flappydunk/hoop-front", HoopFrontOrder);
        hoop.Cords = new SceneObject("Cords", hoop.Look).AddLine(0.07f, Palette.Floors.Butter.Lip, HoopBackOrder - 1);
        hoop.LeftCollider = AddRim(item, -1);
        hoop.RightCollider = AddRim(item, 1);
        var area = new SceneObject("Score area", item);
        area.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2 * RimDistance, 0.25f);
        });
        hoop.ScoreArea = area.Add<HoopScoreArea>(score => score.Parent = hoop);
        hoop.Particle = item.AddBurst(ParticleShape.Sprite, count: 0, HoopBackOrder + 1);
        hoop.Particle.Transform.LocalPosition = new Vector3(0, 0.95f, 0);
        hoop.Particle.Sprite = item.LoadPicture("flappydunk/arrow");
        hoop.Particle.Looping = true;
        hoop.Particle.Rate = 2;
        hoop.Particle.InWorldSpace = false;
        hoop.Particle.Size = (0.6f, 0.6f);
        hoop.Particle.Lifetime = (0.9f, 0.9f);
        hoop.Particle.Speed = (1.1f, 1.1f);
        hoop.Particle.Direction = -90;
        hoop.Particle.Spread = 0;
        hoop.Particle.Spin = (0, 0);
        hoop.Particle.Drag = 0;
        hoop.Particle.SizeOverLife = Curve.Through((0, 0.3f), (0.3f, 1), (0.8f, 1), (1, 0));
    });

    private static CircleCollider2D AddRim(SceneObject hoop, int side) =>
        hoop.AddItem(side * RimDistance, 0).Add<CircleCollider2D>(rim =>
        {
            rim.Radius = RimRadius;
            rim.Material = new Material2D(friction: 0, bounce: 0.4f);
        });

    /// <summary>The air that the wings push away.</summary>
    private static void BuildPuff(SceneObject item) => item.Add<Particles>(puff =>
    {
        puff.PlaysOnEnable = false;
        puff.Rate = 0;
        puff.Burst = 4;
        puff.Lifetime = (0.3f, 0.45f);
        puff.Speed = (3, 5);
        puff.Drag = 4;
        puff.Size = (0.2f, 0.4f);
        puff.Spread = 30;
        puff.SortingOrder = BallOrder - 3;
    });

    private static void BuildStars(SceneObject item) => item.Add<Particles>(stars =>
    {
        stars.PlaysOnEnable = false;
        stars.Rate = 0;
        stars.Burst = 9;
        stars.Shape = ParticleShape.Star;
        stars.Colors = [Palette.Sun.Glint, Color.White];
        stars.Lifetime = (0.5f, 0.8f);
        stars.Speed = (3, 7);
        stars.Drag = 4;
        stars.Size = (0.3f, 0.5f);
        stars.Direction = -90;
        stars.Spread = 70;
        stars.Spin = (60, 240);
        stars.SortingOrder = HoopFrontOrder + 1;
    });

    private static void BuildSnore(SceneObject item) => item.Add<Particles>(snore =>
    {
        snore.PlaysOnEnable = false;
        snore.Rate = 0;
        snore.Burst = 3;
        snore.Duration = 1.4f;
        snore.Shape = ParticleShape.Sprite;
        snore.Sprite = item.LoadPicture("flappydunk/snore");
        snore.Lifetime = (0.8f, 1.4f);
        snore.Speed = (0.8f, 2.2f);
        snore.Size = (0.4f, 0.7f);
        snore.Direction = 60;
        snore.Spread = 25;
        snore.Area = new Vector2(0.6f, 0.2f);
        snore.SizeOverLife = Curve.Through((0, 0.2f), (0.3f, 1), (0.8f, 1), (1, 0));
        snore.SortingOrder = HoopFrontOrder + 2;
    });
}
