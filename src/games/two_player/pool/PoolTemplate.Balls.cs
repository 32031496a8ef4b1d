namespace Corvane.Lumira.Pool;

/// <summary>The balls, and the hands that shoot the white one.</summary>
internal static partial class PoolTemplate
{
    private const int ReadyOrder = 3;
    private const int AimOrder = 4;
    private const int BallOrder = 10;
    private const float Gap = 0.03f;
    private const float ShownPull = 5;
    private const float FaceSize = 1.5f;

    /// <summary>The black ball is heavier than others, and rolls less far: so it seldom falls too early.</summary>
    private const float BlackMass = 3;
    private const float BlackDrag = 3;

    private const string White = "White ball";

    private static readonly Material2D Ivory = new(friction: 0, bounce: 0.98f);

    /// <summary>From the white ball's side to the far one: A and B are a side each, as it falls out, and 8 is the black ball.</summary>
    private static readonly string[] Rack = ["A", "BA", "A8B", "BABA", "ABABB"];

    private static void AddBalls(SceneObject root, ControllerPool pool)
    {
        pool.containerPalline = root.AddItem(0, 0);
        pool.posizioneBiancaIniziale = pool.containerPalline.AddPoint(0, -Table.Spot);
        var white = AddBall(pool.containerPalline, TipoPallaBiliardo.BIANCA, new Vector2(0, -Table.Spot));
        List<TagPallaBiliardo> balls = [white];
        TipoPallaBiliardo[] sides = Randomness.Range(0, 2) == 0 ? [TipoPallaBiliardo.ROSSA, TipoPallaBiliardo.BLU] : [TipoPallaBiliardo.BLU, TipoPallaBiliardo.ROSSA];
        for (var row = 0; row < Rack.Length; row++)
        {
            for (var i = 0; i <= row; i++)
            {
                var kind = Rack[row][i] == '8' ? TipoPallaBiliardo.NERA : sides["AB".IndexOf(Rack[row][i])];
                var place = (2 * Table.BallRadius + Gap) * new Vector2(i - row / 2f, row * MathF.Sqrt(0.75f));
                balls.Add(AddBall(pool.containerPalline, kind, place + new Vector2(0, Table.Spot) + Gap / 3 * Randomness.InsideCircle()));
            }
        }

        pool.Balls = balls;
        pool.listaPalle = [.. balls.Select(static ball => ball.Body)];
        pool.listaPalleBlu = [.. balls.Where(static ball => ball.tipoPalla == TipoPallaBiliardo.BLU)];
        pool.pallaNera = balls.Find(static ball => ball.tipoPalla == TipoPallaBiliardo.NERA)!.Owner;
        Prepare(white, pool);
        foreach (var ball in balls) ball.Figure.Eyes.Target = ball == white ? pool.pallaNera.Transform : white.Transform;
        AddHands(root, pool);
    }

    private static TagPallaBiliardo AddBall(SceneObject rack, TipoPallaBiliardo kind, Vector2 place)
    {
        var (name, side) = kind switch
        {
            TipoPallaBiliardo.ROSSA => ("red", Side.Red),
            TipoPallaBiliardo.BLU => ("blue", Side.Blue),
            TipoPallaBiliardo.BIANCA => ("white", default(Side?)),
            _ => ("black", null),
        };
        var item = rack.AddItem(place.X, place.Y);
        if (kind == TipoPallaBiliardo.BIANCA) item.Layer = Layers.Get(White);
        var body = item.AddDisc(Table.BallRadius, mass: 1, drag: 0, Ivory);
        var look = item.AddItem(0, 0);
        look.Add<StaysUpright>();
        var figure = side is { } owner
            ? look.AddFigure("pool/ball", BallOrder, owner, face: Vector2.Zero, FaceSize)
            : look.AddFigure($"pool/ball-{name}", BallOrder, face: Vector2.Zero, FaceSize);
        var face = Paint(figure, name);
        var ball = item.Add<TagPallaBiliardo>(ball =>
        {
            ball.tipoPalla = kind;
            ball.Body = body;
            ball.Shape = item.Get<CircleCollider2D>()!;
            ball.Figure = figure;
            ball.Face = face;
            ball.BallSound = PoolSounds.Click();
            ball.CushionSound = PoolSounds.Cushion();
        });
        if (kind != TipoPallaBiliardo.NERA) return ball;
        (body.Mass, ball.Drag) = (BlackMass, BlackDrag);
        item.Add<PallaOtto>(eight =>
        {
            eight.Eyes = figure.Eyes;
            eight.myRigidbody = body;
            eight.scritta = face.Front.GetInChildren<Eyes>()!.Transform.Parent!;
        });
        return ball;
    }

    /// <summary>Only what is painted on it rolls; light and shade stay where they are.</summary>
    private static RollingFace Paint(Figure figure, string name)
    {
        var (front, back) = (new SceneObject("Front", figure.Owner), new SceneObject("Back", figure.Owner));
        var patch = new SceneObject("Patch", front);
        patch.AddPicture($"pool/patch-{name}", order: 0);
        back.AddPicture(name == "white" ? "pool/tail" : $"pool/patch-{name}", order: 0);
        figure.Eyes.Transform.SetParent(patch.Transform, keepWorldPose: false);
        if (name == "black") figure.Eyes.Transform.LocalAngle = -90;
        return figure.Owner.Add<RollingFace>(face =>
        {
            face.Front = front;
            face.Back = back;
        });
    }

    /// <summary>It can be shot.</summary>
    private static void Prepare(TagPallaBiliardo white, ControllerPool pool)
    {
        pool.pallaBianca = white.Owner;
        white.Drag = 0.5f;
        white.Owner.Tag = StageTags.ThingToCarry;
        pool.pallaBiancaRigidbody = white.Body;
        pool.pallaBiancaScript = white.Owner.Add<PallaBiliardoBianca>(ball =>
        {
            ball.myRigidbody = white.Body;
            ball.sogliaVelocita = 15;
            ball.controllerLivello = pool;
            ball.Rolling = white.Owner.AddLoop(Things.Roll().Pitched(0.8f), volume: 0);
        });
        pool.Aim = white.Owner.AddPullAim(Table.BallRadius, LongestPull, AimOrder, aim =>
        {
            aim.Sight = float.PositiveInfinity;
            aim.Line.Obstacles = Layers.All & ~Layers.Mask(White);
            aim.Figure = white.Figure.Transform;
        });
        pool.indicatorePallaFerma = new SceneObject("Ready", white.Owner);
        pool.indicatorePallaFerma.AddPicture("pool/ready", ReadyOrder);
        pool.indicatorePallaFerma.Transform.LocalScale = Vector3.Zero;
    }

    private static void AddHands(SceneObject root, ControllerPool pool)
    {
        pool.triggerPallaBianca = root.AddItem(0, 0);
        pool.triggerPallaBianca.Add<Segui>(grip => grip.target = pool.pallaBianca.Transform);
        pool.triggerPallaBianca.Add<CircleCollider2D>(grip =>
        {
            grip.IsTrigger = true;
            grip.Radius = 2.2f;
        });
        pool.triggerPallaBianca.Add<Touchable>(grip =>
        {
            grip.tocchiMassimiConsentiti = 1;
            grip.eventiTocco.onBeginDrag += pool.OnDrag;
            grip.eventiTocco.onKeep += pool.OnKeep;
            grip.eventiTocco.onRelease += pool.OnRelease;
            grip.ExpectsPull();
        });
        var pulled = pool.containerPalline.AddPoint(0, -Table.Spot - ShownPull);
        foreach (var side in Enum.GetValues<Side>())
        {
            var hint = root.AddGloveHint(side, pool.pallaBianca.Transform, pulled, until: () => pool.isCaricando || pool.numeroTiri > 0 || !pool.isFermo, aim: pool.Aim);
            root.Add<PullKeys>(hand =>
            {
                hand.Side = side;
                hand.Choices = () => pool.GetChoices(side);
                hand.ShownWay = -Vector2.UnitY;
                hand.IsExplained = () => hint.Owner.Exists();
                hand.Reach = LongestPull * root.PixelsPerUnit();
            });
        }
    }
}
