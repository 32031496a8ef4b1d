namespace Corvane.Lumira.Calcio;

/// <summary>A street at night, with an ice-cream van at either end.</summary>
internal static partial class CalcioTemplate
{
    private const float PixelsPerUnit = 28;
    private const float BallRadius = 0.85f;
    private const float TopSpeed = 40;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "57_CALCIO",
        prefabName = "Calcio",
        nome = new StringaTradotta("Street Football"),
        descrizione = new StringaTradotta("One stick moves your whole team, also the one who should have stayed."),
        instructions = new StringaTradotta("Hold the way your whole team should run. Whoever touches the ball kicks it at the far van. Most goals win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Calcio")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night, Screen.Height / PixelsPerUnit);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(20.4f, 46.4f)));
        AddStreet(root);
        root.Add<ControllerCalcio>(game =>
        {
            game.punteggioPerVincere = int.MaxValue;

            // Its players run more slowly than a person's, as each of them goes its own way.
            game.intervalloDifficoltaEasy = new Vector2(0.25f, 0.4f);
            game.intervalloDifficoltaMedium = new Vector2(0.54f, 0.66f);
            game.intervalloDifficoltaHard = new Vector2(0.65f, 0.8f);
            game.Camera = camera;
            game.suonoFischio = Things.Whistle(0.3f);
            game.suonoOvazione = Crowds.Cheer();
            game.suonoTriploFischio = Things.Whistle(0.2f).With(Things.Whistle(0.2f), after: 0.3f).With(Things.Whistle(0.9f), after: 0.6f);
            game.scrittaSecondi = AddSeconds(root);
            game.palla = AddBall(root, game);
            game.Vans = new(side => AddVan(root, game, side));
            game.Arrows = [root.AddGoalArrow(Side.Red, new(-5, -7), angle: 0, order: -12), root.AddGoalArrow(Side.Blue, new(5, 7), angle: 180, order: -12)];
            game.Fans = AddFans(root, game);
            game.squadre = new(side => AddTeam(root, game, side));
        });
    }

    private static PalloneCalcio AddBall(SceneObject root, ControllerCalcio game)
    {
        var item = new SceneObject("Ball", root);

        // A ball that rolled from one end to the other would score for a team that only fills its own hatch.
        var body = item.AddDisc(BallRadius, mass: 0.3f, drag: 1.2f, Boards);
        item.LimitSpeed(TopSpeed);
        item.AddMotor(Things.Roll(), TopSpeed, volume: 0.3f);
        var shadow = item.AddItem(0, 0);
        shadow.Add<StaysUpright>();
        shadow.AddItem(0.12f, -0.35f).AddPicture("calcio/ball-shadow", order: 2);
        return item.Add<PalloneCalcio>(ball =>
        {
            ball.controller = game;
            ball.Body = body;
            ball.Trail = item.AddTrail(1.7f * BallRadius, Palette.Plum.Glint, order: 3);
            ball.potenzaRimbalzo = 3;
            ball.potenzaCalcio = 20;
            ball.velocitaRotazione = 6;
            ball.mesh = item.AddRollingMesh(FootballMesh.Create(BallRadius), BallRadius, order: 25);
            ball.BoardSound = Things.Knock();
            ball.suonoImpatto = Things.Bounce().Pitched(0.75f).With(Things.ThudNow());
            ball.suonoPalo = Things.Pan();
        });
    }
}
