namespace Corvane.Lumira.AirHockey;

internal static class AirHockeyTemplate
{
    private const float HalfWidth = 4.9f;
    private const float HalfLength = 10.3f;
    private const float HalfGoal = 2.9f;
    private const float PaddleRadius = 1;
    private const float PuckRadius = 0.7f;
    private const float TopSpeed = 48;

    /// <summary>How near a puck has to be for keys to mean it.</summary>
    private const float AimReach = 5.5f;

    /// <summary>From the middle line.</summary>
    private const float ServeDistance = 1.2f;

    /// <summary>With its goals and its lip.</summary>
    private static readonly Vector2 TableSize = new(11.6f, 23.9f);

    private static readonly Material2D Ice = new(friction: 0, bounce: 0.95f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "2_AIRHOCKEY",
        prefabName = "AirHockey",
        nome = new StringaTradotta("Air Hockey"),
        descrizione = new StringaTradotta("The puck never did anything to you. Hit it anyway."),
        instructions = new StringaTradotta("Drag your paddle over your half and knock the puck into the other goal. Five goals win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("AirHockey")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky, height: 25.6f);
        camera.LiesDown = true;
        root.LayOut(isWide => camera.Needs(isWide ? Rect.Around(Vector2.Zero, TableSize) : null));
        root.Add<ControllerHockey>(hockey =>
        {
            hockey.punteggioPerVincere = 5;
            hockey.intervalloDifficoltaEasy = new Vector2(0.1f, 0.24f);
            hockey.collisioniMatchPerDifficoltaMinima = 8;
            hockey.suonoFischio = Things.SmallBell().And(Crowds.Cheer(), after: 0.7f);
            hockey.telecamera = camera;

            hockey.limitiCampo =
            [
                root.AddPoint(0, HalfLength), root.AddPoint(HalfWidth, 0),
                root.AddPoint(0, -HalfLength), root.AddPoint(-HalfWidth, 0), root.AddPoint(0, 0),
            ];
            hockey.posizioneTurnoGiocatoreRosso = root.AddPoint(0, -ServeDistance);
            hockey.posizioneTurnoGiocatoreBlu = root.AddPoint(0, ServeDistance);
            hockey.posizionePaddleRossoIniziale = root.AddPoint(0, -7.5f);
            hockey.posizionePaddleBluIniziale = root.AddPoint(0, 7.5f);

            AddTable(root);
            hockey.puck = AddPuck(root, hockey);
            hockey.paddleRosso = AddPaddle(root, hockey, Giocatore.ROSSO, hockey.posizionePaddleRossoIniziale);
            hockey.paddleBlu = AddPaddle(root, hockey, Giocatore.BLU, hockey.posizionePaddleBluIniziale);
            hockey.controlliGiocatoreCPU = AddHand(root, hockey.paddleBlu, Side.Blue);
            AddHand(root, hockey.paddleRosso, Side.Red);
        });
    }

    private static void AddTable(SceneObject root)
    {
        root.AddFloor("air_hockey/floor");
        var table = new SceneObject("Table", root);
        table.AddThickPicture("air_hockey/table", order: -10, thickness: 0.28f);
        table.AddRail(new Vector2(HalfWidth, HalfLength), corner: 1, HalfGoal, goalDepth: 3, Ice);
        AddGoal(root, 1);
        AddGoal(root, -1);
    }

    /// <param name="end">1 for blue's, -1 for red's.</param>
    private static void AddGoal(SceneObject root, int end)
    {
        var goal = new SceneObject("Goal", root) { Tag = "Porta" };
        goal.Transform.Position2D = new Vector2(0, end * (HalfLength + 0.5f));
        goal.Add<BoxCollider2D>(box =>
        {
            box.IsTrigger = true;
            box.Size = new Vector2(2 * HalfGoal, 3);
            box.Offset = new Vector2(0, end * 2);
        });
    }

    private static SceneObject AddPuck(SceneObject root, ControllerHockey hockey)
    {
        var puck = new SceneObject("Puck", root);
        puck.AddDisc(PuckRadius, mass: 1, drag: 0.1f, Ice);
        var figure = puck.AddFigure("air_hockey/puck", order: 5, face: new Vector2(0, 0.12f), faceSize: 1.1f);
        figure.Owner.Add<StaysUpright>();
        puck.LimitSpeed(TopSpeed);
        puck.Add<Puck>(p =>
        {
            p.velocitaSuono = 1.5f;
            p.velocitaVFX = 14;
            p.velocitaMassima = TopSpeed;
            p.controllerLivello = hockey;
            p.Picture = figure;
            p.trailRenderer = puck.AddTrail(1.8f * PuckRadius, Palette.Sun.Light, order: 0);
            p.suono =
            [
                Things.Clack().Pitched(0.9f),
                Things.Clack(),
                Things.Clack().Pitched(1.1f),
                Things.Clack().Pitched(1.2f),
            ];
        });
        return puck;
    }

    private static HockeyPaddle AddPaddle(SceneObject root, ControllerHockey hockey, Giocatore side, Transform start)
    {
        var paddle = new SceneObject("Paddle", root) { Tag = "Player" };

        // Much heavier than the puck, yet stopped by one that cannot give way.
        paddle.AddDisc(PaddleRadius, mass: 20, drag: 0.1f, Ice);
        paddle.Transform.Position = start.Position;
        var figure = paddle.AddFigure("air_hockey/paddle", order: 10, side.Side, face: new Vector2(0, 0.36f));
        figure.Owner.Add<StaysUpright>();
        figure.Eyes.Target = hockey.puck.Transform;
        return paddle.Add<HockeyPaddle>(p =>
        {
            p.giocatore = side;
            p.raggioPaddle = PaddleRadius;
            p.velocitaLerp = 0.75f;
            p.modificatoreLerpCPU = 0.17f;
            p.controllerLivello = hockey;
            p.Picture = figure;
        });
    }

    /// <summary>The half of the screen in which a side's finger takes hold of its paddle, and its keys.</summary>
    private static SceneObject AddHand(SceneObject root, HockeyPaddle paddle, Side side)
    {
        var half = root.AddHalf(side);
        var events = half.eventiTocco;
        events.onPress += paddle.OnPress;
        events.onPress += paddle.OnKeep;
        events.onKeep += paddle.OnKeep;
        events.onRelease += paddle.OnRelease;
        half.Owner.Add<StickKeys>(keys =>
        {
            keys.Side = side;
            keys.Target = paddle.Owner;
            keys.Drags = true;
            keys.Reach = 50;
            keys.Onset = 0;
            keys.AimAt(WayToPuck, within: 45);
        });
        return half.Owner;

        // From behind it, so that nobody pushes it into their own goal.
        Vector2? WayToPuck()
        {
            var way = paddle.controllerLivello.puck.Transform.Position2D - paddle.Transform.Position2D;
            return way.Length() < AimReach && way.Y * side.Forward > 0 ? way : null;
        }
    }
}
