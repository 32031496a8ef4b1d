namespace Corvane.Lumira.AirHockey;

internal static class AirHockeyTemplate
{
    /// <summary>The pictures' own pixels a unit: the playfield is 25.6 units high.</summary>
    private const float PixelsPerUnit = 50;

    private const float HalfWidth = 4.9f;
    private const float HalfLength = 10.3f;
    private const float HalfGoal = 2.3f;
    private const float Corner = 1;
    private const float PaddleRadius = 1;
    private const float PuckRadius = 0.6f;

    private static readonly Material2D Ice = new(friction: 0, bounce: 0.95f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "12_AIRHOCKEY",
        prefabName = "AirHockey",
        nome = new StringaTradotta("AirHockey_Nome", ("en", "Air Hockey")),
        descrizione = new StringaTradotta("AirHockey_Descrizione", ("en", "Knock the puck into the other goal.")),
        istruzioni = new StringaTradotta(
            "AirHockey_Istruzioni", ("en", "Drag your paddle over your half and knock the puck into the other goal. Five goals win.")),
        immagineHeader = Sprite.Load("air_hockey/header"),
        immagineInGioco = Sprite.Load("air_hockey/play"),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("AirHockey")]
    private static void Build(SceneObject root)
    {
        root.Add<ControllerHockey>(hockey =>
        {
            hockey.punteggioPerVincere = 5;
            hockey.intervalloDifficoltaEasy = new Vector2(0.12f, 0.3f);
            hockey.collisioniMatchPerDifficoltaMinima = 8;
            hockey.suonoFischio = Jingles.Referee().With(Sounds.Cheer().WithVolume(0.6f), after: 0.1f);
            hockey.telecamera = AddCamera(root);

            hockey.limitiCampo =
            [
                root.AddPoint(0, HalfLength), root.AddPoint(HalfWidth, 0),
                root.AddPoint(0, -HalfLength), root.AddPoint(-HalfWidth, 0), root.AddPoint(0, 0),
            ];
            hockey.posizioneTurnoGiocatoreRosso = root.AddPoint(0, -3.6f);
            hockey.posizioneTurnoGiocatoreBlu = root.AddPoint(0, 3.6f);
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

    private static CameraKick AddCamera(SceneObject root)
    {
        var camera = new SceneObject("Camera", root);
        camera.Add<Camera>(c => (c.Size, c.Background) = (Screen.Height / 2 / PixelsPerUnit, Palette.Floors.Lilac.Base));
        return camera.Add<CameraKick>();
    }

    private static void AddTable(SceneObject root)
    {
        AddPicture(new SceneObject("Floor", root), "floor", order: -20);
        var table = new SceneObject("Table", root);
        AddPicture(table, "table", order: -10);
        table.Add<PolygonCollider2D>(rail => (rail.Outlines, rail.Material) = ([.. Quarters()], Ice));
        AddGoal(root, 1);
        AddGoal(root, -1);
    }

    /// <summary>The rail in four parts, each from the middle of a side round the corner into the goal.</summary>
    private static IEnumerable<Vector2[]> Quarters()
    {
        const float outside = 3;
        const int cornerSteps = 10;
        const float post = 0.12f;
        var quarter = new List<Vector2> { new(HalfWidth + outside, 0), new(HalfWidth, 0) };
        for (var i = 0; i <= cornerSteps; i++)
        {
            quarter.Add(new Vector2(HalfWidth - Corner, HalfLength - Corner) + Corner * Rotations.Direction(90f * i / cornerSteps));
        }

        quarter.AddRange(
        [
            new(HalfGoal + post, HalfLength), new(HalfGoal, HalfLength + post),
            new(HalfGoal, HalfLength + outside), new(HalfWidth + outside, HalfLength + outside),
        ]);
        foreach (var mirror in new Vector2[] { new(1, 1), new(-1, 1), new(1, -1), new(-1, -1) })
        {
            yield return [.. quarter.Select(point => point * mirror)];
        }
    }

    /// <param name="end">1 for blue's, -1 for red's.</param>
    private static void AddGoal(SceneObject root, int end)
    {
        var goal = new SceneObject("Goal", root) { Tag = "Porta" };
        goal.Transform.Position2D = new Vector2(0, end * (HalfLength + 0.8f));
        goal.Add<BoxCollider2D>(box => (box.IsTrigger, box.Size, box.Offset) = (true, new Vector2(2 * HalfGoal, 3), new Vector2(0, end * 1.7f)));
    }

    private static SceneObject AddPuck(SceneObject root, ControllerHockey hockey)
    {
        var puck = AddDisc(root, "Puck", PuckRadius, mass: 1);
        var picture = new SceneObject("Picture", puck);
        AddPicture(picture, "puck", order: 5);
        var trail = new SceneObject("Trail", puck).Add<TrailRenderer>(t =>
        {
            (t.StartWidth, t.EndWidth, t.Lifetime) = (1.8f * PuckRadius, 0.2f, 0.22f);
            (t.StartColor, t.EndColor) = (Palette.Grape.Light.WithAlpha(0.5f), Palette.Grape.Light.WithAlpha(0));
        });
        puck.Add<Puck>(p =>
        {
            (p.velocitaSuono, p.velocitaVFX, p.velocitaMassima) = (1.5f, 14, 38);
            (p.controllerLivello, p.figura, p.trailRenderer) = (hockey, picture, trail);
            p.suono =
            [
                Sounds.Clack(1.1f),
                Sounds.Clack(),
                Sounds.Clack(0.9f).With(Sounds.Knock(1.3f).WithVolume(0.6f)),
                Sounds.Clack(0.8f).With(Sounds.Knock()).With(Sounds.Thud(1.2f).WithVolume(0.6f)),
            ];
        });
        return puck;
    }

    private static HockeyPaddle AddPaddle(SceneObject root, ControllerHockey hockey, Giocatore side, Transform start)
    {
        // Much heavier than the puck, yet stopped by one that cannot give way.
        var paddle = AddDisc(root, "Paddle", PaddleRadius, mass: 20);
        paddle.Tag = "Player";
        paddle.Transform.Position = start.Position;
        var figure = new SceneObject("Figure", paddle);
        figure.Add<SortingGroup>(group => group.SortingOrder = 10);
        AddPicture(figure, side.IsRosso() ? "paddle-red" : "paddle-blue", order: 0);
        var face = new SceneObject("Face", figure);
        face.Transform.LocalPosition = new Vector3(0, 0.36f, 0);
        face.Transform.LocalScale = new Vector3(1.35f);
        return paddle.Add<HockeyPaddle>(p =>
        {
            (p.giocatore, p.raggioPaddle, p.velocitaLerp, p.modificatoreLerpCPU) = (side, PaddleRadius, 0.75f, 0.17f);
            (p.controllerLivello, p.figura) = (hockey, figure);
            p.occhi = face.Add<Eyes>(eyes => (eyes.Target, eyes.SortingOrder) = (hockey.puck.Transform, 1));
        });
    }

    private static SceneObject AddDisc(SceneObject root, string name, float radius, float mass)
    {
        var disc = new SceneObject(name, root);
        disc.Add<Body2D>(body => (body.Mass, body.GravityScale, body.Drag, body.FreezeRotation) = (mass, 0, 0.1f, true));
        disc.Add<CircleCollider2D>(circle => (circle.Radius, circle.Material) = (radius, Ice));
        return disc;
    }

    /// <summary>The half of the screen in which a side's finger takes hold of its paddle, and its keys.</summary>
    private static SceneObject AddHand(SceneObject root, HockeyPaddle paddle, Side side)
    {
        var half = new SceneObject("Half", root);
        var height = Screen.Height / 2 / PixelsPerUnit;
        half.Transform.Position2D = new Vector2(0, (side == Side.Red ? -1 : 1) * height / 2);
        half.Add<BoxCollider2D>(box => (box.IsTrigger, box.Size) = (true, new Vector2(Screen.Width / PixelsPerUnit, height)));
        var events = half.Add<Touchable>().eventiTocco;
        events.onPress += paddle.OnPress;
        events.onKeep += paddle.OnKeep;
        events.onRelease += paddle.OnRelease;
        half.Add<StickKeys>(keys => (keys.Side, keys.Target, keys.Drags, keys.Reach) = (side, paddle.Owner, true, 25));
        return half;
    }

    private static void AddPicture(SceneObject item, string name, int order) =>
        item.AddSprite(Sprite.Load($"air_hockey/{name}", PixelsPerUnit), order);
}
