namespace Corvane.Lumira.Stercorari;

/// <content>The beetles and what they fight for.</content>
internal static partial class StercorariTemplate
{
    private const float BeetleRadius = 0.42f;

    private static readonly Color DungColor = Color.Hex("#C98650");
    private static readonly Color LumpColor = Color.Hex("#A96A3E");

    /// <summary>Where the computer goes from, and where to, around the ball: it gets below it and pushes upwards.</summary>
    private static readonly (Rect Area, Vector2 Goal)[] Route =
    [
        (Rect.Between(new(-0.35f, -5), new(0.35f, 0)), new(0, 0.4f)),
        (Rect.Between(new(-5, -5), new(-0.35f, -0.7f)), new(0, -0.95f)),
        (Rect.Between(new(0.35f, -5), new(5, -0.7f)), new(0, -0.95f)),
        (Rect.Between(new(-5, -0.7f), new(-0.35f, 0.4f)), new(-0.9f, -1.2f)),
        (Rect.Between(new(0.35f, -0.7f), new(5, 0.4f)), new(0.9f, -1.2f)),
        (Rect.Between(new(-5, 0.4f), new(0, 9)), new(-1.2f, 0)),
        (Rect.Between(new(0, 0.4f), new(5, 9)), new(1.2f, 0)),
    ];

    private static PallinaLetame AddBall(SceneObject meadow, ControllerStercorari game)
    {
        var item = new SceneObject("Ball", meadow);
        var circle = item.Add<CircleCollider2D>();
        var body = item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.Drag = 1.6f;
            body.FreezeRotation = true;
            body.Material = new Material2D(friction: 0.1f, bounce: 0.3f);
        });
        var look = new SceneObject("Look", item);
        look.AddPicture($"{Folder}/shadow", ShadowOrder).Hang = 0.1f;
        var mesh = look.AddRollingMesh(CreateDung(), radius: 1, BallOrder);
        AddRoute(item);
        item.AddMotor(Things.Roll(), topSpeed: 3, volume: 0.5f);
        return item.Add<PallinaLetame>(ball =>
        {
            ball.controller = game;
            ball.colliderCerchio = circle;
            ball.myRigidbody = body;
            ball.inner = look;
            ball.Rolling = mesh.Owner.Get<Rolling>()!;
            ball.intervalloCollider = new Vector2(0.42f, 0.6f);
            ball.intervalloMassa = new Vector2(1, 3);
            ball.distanzaMassimaIngrandimento = 10;
            ball.Crash = item.AddCrash(size: 2.4f, CrashOrder);
            ball.LandingSound = Plop();
        });
    }

    private static Burden AddBurden(SceneObject meadow)
    {
        var item = new SceneObject("Burden", meadow) { Active = false };
        item.AddRollingMesh(CreateDung(), radius: 1, BeetleOrder + 3).LocalScale = new Vector3(1.7f);
        return item.Add<Burden>(burden =>
        {
            burden.Crash = item.AddCrash(size: 4.5f, CrashOrder);
            burden.Sound = Things.Thud().With(Plop().Pitched(0.8f), 0.15f);
        });
    }

    private static Recipe Plop() => Elements.Plunge().With(Elements.Squelch().WithVolume(0.4f), 0.1f);

    /// <summary>One unit wide, with lumps and straw.</summary>
    private static Mesh CreateDung()
    {
        const float radius = 0.5f;
        const int bits = 9;
        var parts = new List<Mesh> { Ball(radius, belts: 14, slices: 28, DungColor) };
        var lump = Ball(0.17f, belts: 4, slices: 8, LumpColor);
        var straw = MeshShapes.Box(new Vector3(0.04f, 0.24f, 0.04f), Palette.Sun.Light);
        for (var i = 0; i < bits; i++)
        {
            // The golden angle spreads them evenly.
            var height = 1 - (2 * i + 1f) / bits;
            var around = Rotations.Direction(137.5f * i) * MathF.Sqrt(1 - height * height);
            var place = new Vector3(around.X, height, around.Y) * radius;
            parts.Add(i % 3 == 0
                ? straw.Moved(Matrix4x4.CreateFromQuaternion(Rotations.FromTo(Vector3.UnitX, place)) * Matrix4x4.CreateTranslation(place))
                : lump.Moved(Matrix4x4.CreateTranslation(0.78f * place)));
        }

        return Mesh.Join([.. parts]);
    }

    private static Mesh Ball(float radius, int belts, int slices, Color color) =>
        MeshShapes.Lathe([.. Enumerable.Range(0, belts + 1).Select(i => radius * Rotations.Direction(180f * i / belts - 90))], [color], slices: slices);

    private static void AddRoute(SceneObject ball)
    {
        var route = new SceneObject("Route", ball);
        foreach (var (area, goal) in Route)
        {
            var place = route.AddItem(area.Center.X, area.Center.Y);
            place.Add<BoxCollider2D>(box =>
            {
                box.Size = area.Size;
                box.IsTrigger = true;
            });
            place.Add<WaypontStercorari>(waypoint => waypoint.posizione = route.AddPoint(goal.X, goal.Y));
        }
    }

    private static Stercorario AddBeetle(SceneObject meadow, ControllerStercorari game, Side side)
    {
        var item = meadow.AddItem(0, -side.Forward * 1.6f);
        item.Add<CircleCollider2D>(circle => circle.Radius = BeetleRadius);
        var body = item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.FreezeRotation = true;
            body.Mass = 2;
            body.Material = new Material2D(friction: 0.1f);
        });
        var look = new SceneObject("Look", item);
        look.Transform.LocalAngle = side.Angle;
        look.AddThickPicture($"{Folder}/back-{side.Name}", BeetleOrder + 2, thickness: 0.06f);
        var head = new SceneObject("Head", item);
        head.Add<StaysUpright>();
        var face = head.AddFigure($"{Folder}/head", BeetleOrder + 4, face: new Vector2(0, 0.09f), faceSize: 0.6f);
        (face.Side, face.Eyes.Head) = (side, side.Head);
        face.Eyes.Target = game.letame.Transform;
        item.AddMotor(Elements.Rustle(), topSpeed: 4, volume: 0.5f);
        var beetle = item.Add<Stercorario>(beetle =>
        {
            beetle.giocatore = side.Giocatore;
            beetle.controller = game;
            beetle.velocitaMovimento = 2.6f;
            beetle.velocitaLerpRotazione = 9;
            beetle.scartoDistanzaLetame = -BeetleRadius - 0.05f;
            beetle.intervalloDurataFollia = new Vector2(0.2f, 1);
            beetle.intervalloFrequenzaFollia = new Vector2(1, 12);
            beetle.myRigid = body;
            beetle.joystick = meadow.AddStick(side);
            beetle.mesh = look.Transform;
            beetle.Legs = [AddLegs(isRight: false), AddLegs(isRight: true)];
            beetle.testa = head.Add<BeetleHead>(h => (h.Body, h.Eyes) = (look.Transform, face.Eyes));
        });
        beetle.joystick.Get<StickKeys>()!.Bend = beetle.BehindBall;
        return beetle;

        Pendolo AddLegs(bool isRight)
        {
            var legs = new SceneObject("Legs", look);
            legs.AddPicture($"{Folder}/legs", BeetleOrder, pivot: new Vector2(1, 0.48f)).FlipX = isRight;
            return legs.Add<Pendolo>(step => step.angolo = 14);
        }
    }
}
