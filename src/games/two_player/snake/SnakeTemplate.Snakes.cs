namespace Corvane.Lumira.Snake;

/// <content>The snakes.</content>
internal static partial class SnakeTemplate
{
    /// <summary>How many steps a piece of a scarf is behind the one before it.</summary>
    private const int StepsPerPiece = 36;

    private const int UsualPieces = 12;
    private const float HeadRadius = 0.31f;
    private const float ScarfRadius = 0.2f;
    private const float LipHeight = 0.06f;

    private static readonly Vector2 TailPivot = new(0.5f, 0.96f);

    /// <summary>Where the red one begins; the blue one begins opposite.</summary>
    private static readonly Vector2 Start = new(1.5f, 2.2f);

    private static Snake AddSnake(SceneObject root, ControllerSnake game, Giocatore giocatore)
    {
        var side = giocatore.Side;
        var item = new SceneObject($"{side} snake", root) { Layer = Layers.Get(SnakeLayer) };
        item.Transform.Position2D = -side.Forward * Start;
        var stick = root.AddStick(side);
        return item.Add<Snake>(snake =>
        {
            snake.giocatore = giocatore;
            snake.controllerLivello = game;
            snake.joystick = stick;
            stick.eventoOnKeep.AddRuntimeListener(_ => snake.OnJoystickMoved());
            snake.modificatoreVelocita = 2;
            snake.velocitaLerp = 3;
            snake.sogliaSecondiNuovoPezzo = 1;
            snake.HeadRadius = HeadRadius;
            snake.ScarfRadius = ScarfRadius;
            snake.poolCorpo = AddPieces(root, side);
            snake.suonoPuff = Elements.Puff();
            snake.particellaFumo = item.AddBurst(ParticleShape.Dot, count: 10, HeadOrder - 2, Palette.Floors.Shell.Pattern, Color.White);
            snake.Look = AddLook(root, item, side, game.Wool.Ball);
            snake.Look.Snake = snake;
        });
    }

    private static SnakeLook AddLook(SceneObject root, SceneObject snake, Side side, Transform ball) => snake.Add<SnakeLook>(look =>
    {
        var compass = snake.AddItem(0, 0);
        compass.AddItem(0, 0.4f).AddPicture("snake/tongue", HeadOrder - 1);
        look.Compass = compass.Transform;
        look.Burst = compass.AddItem(0, HeadRadius).AddCrash(1.2f, HeadOrder - 1);
        var standing = snake.AddItem(0, 0);
        standing.Add<StaysUpright>();
        look.Head = standing.AddItem(0, 0).AddFigure("snake/head", HeadOrder, side, face: Vector2.Zero, faceSize: 0.52f);
        look.Head.Eyes.Target = compass.AddPoint(0, 3);
        look.Head.Eyes.Mood = Mood.Asleep;
        look.Hat = standing.AddItem(0, 0);
        look.Hat.AddPicture($"snake/hat-{side.Name}", HeadOrder + 1);
        look.Tail = AddTail(root, side);
        look.Yarn = AddYarn(root, ball, side);
        look.Wound = AddWoundScarf(root, ball, side);
    });

    private static PoolSystem AddPieces(SceneObject root, Side side) =>
        new SceneObject($"{side} scarf", root) { Layer = Layers.Get(SnakeLayer) }.Add<PoolSystem>(pool =>
        {
            pool.numeroOggetti = UsualPieces;
            pool.canExpand = true;
            pool.template = new Template("Piece", piece => piece.Add<Stitch>(stitch =>
            {
                var below = new SceneObject("Below", piece) { Layer = Layers.Get(LipLayer) };
                stitch.Field = Field;
                stitch.Follower = piece.Add<SeguiCatenaFisso>(follower => follower.frameDiDistacco = StepsPerPiece);
                stitch.Shadow = AddStrip(below, 0, Palette.Shadow, hang: 2 * LipHeight);
                stitch.Lip = AddStrip(below, 1, side.Colors.Lip, hang: LipHeight);
                stitch.Wool = AddStrip(piece, ScarfOrder, Color.White, hang: 0);
                stitch.Wool.Yarn = side.Colors;
            }));
        });

    private static Knitting AddStrip(SceneObject piece, int order, Color color, float hang) => piece.Add<Knitting>(strip =>
    {
        strip.HalfWidth = ScarfRadius;
        strip.SortingOrder = order;
        strip.Color = color;
        strip.Hang = hang;
    });

    private static Transform AddTail(SceneObject root, Side side)
    {
        var tail = new SceneObject($"{side} tail", root) { Layer = Layers.Get(SnakeLayer), Active = false };
        var below = new SceneObject("Below", tail) { Layer = Layers.Get(LipLayer) };
        tail.AddPicture($"snake/tail-{side.Name}", ScarfOrder, TailPivot);
        below.AddPicture($"snake/tail-{side.Name}-lip", 1, TailPivot).Hang = LipHeight;

        // It begins where the scarf's shadow ends, as two would be darker.
        var shadow = below.AddPicture($"snake/tail-{side.Name}-lip", 0, new Vector2(0.5f, 1));
        (shadow.Color, shadow.Hang) = (Palette.Shadow, 2 * LipHeight);
        return tail.Transform;
    }

    private static WoundScarf AddWoundScarf(SceneObject root, Transform wool, Side side)
    {
        var item = new SceneObject($"{side} ball", root) { Active = false };
        item.Add<StaysUpright>();
        return item.Add<WoundScarf>(wound =>
        {
            wound.Figure = item.AddItem(0, 0).AddFigure("snake/ball", WoundOrder, side, face: Vector2.Zero, faceSize: 1.2f);
            var hat = wound.Figure.Owner.AddItem(0, 1.1f);
            hat.Transform.LocalScale = new Vector3(2);
            hat.AddPicture($"snake/hat-{side.Name}", 1);
            wound.Wool = wool;
            wound.Landing = Things.Pillow();
        });
    }

    private static Yarn AddYarn(SceneObject root, Transform ball, Side side) => root.Add<Yarn>(yarn =>
    {
        yarn.Ball = ball;
        yarn.Line = new SceneObject($"{side} yarn", root) { Active = false }.AddLine(0.07f, side.Colors.Base, WoolOrder - 1);
    });
}
