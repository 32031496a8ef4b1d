namespace Corvane.Lumira.CrabbyVolley;

/// <summary>A sandbank in the sea, with seaweed for a net.</summary>
internal static partial class CrabbyVolleyTemplate
{
    private const float PixelsPerUnit = 28;

    /// <summary>Units that the keys' finger stays ahead of a crab: so near, it runs a little more slowly, and a mouse is a match for them.</summary>
    private const float KeyReach = 1.05f;

    /// <summary>Where balls land, from the middle of the court.</summary>
    private static readonly Box North = new(-6.8f, 6.8f, 3, 15.8f);

    private static readonly Box South = new(-6.8f, 6.8f, -15.8f, -3);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "74_CRABBYVOLLEY",
        prefabName = "CrabbyVolley",
        nome = new StringaTradotta("Crab Volley"),
        descrizione = new StringaTradotta("Twelve feet on the sand, and none of them where the ball is."),
        instructions = new StringaTradotta("Run to the ring to return the ball. Keep running to bend your shot, but hurry back. Five points win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("CrabbyVolley")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lagoon, Screen.Height / PixelsPerUnit);
        camera.LiesDown = true;
        camera.Needs(Rect.Between(new(-11.4f, -22.2f), new(10.4f, 22.2f)));
        AddBeach(root);
        root.AddLoop(Elements.Surf(), volume: 0.25f);
        root.Add<ControllerCrabbyVolley>(game =>
        {
            game.punteggioPerVincere = 5;

            // Shares of a person's speed. It never bends its shots, so it has to be fast.
            game.intervalloDifficoltaEasy = new Vector2(0.4f, 0.6f);
            game.intervalloDifficoltaMedium = new Vector2(0.9f, 1);
            game.intervalloDifficoltaHard = new Vector2(0.95f, 1);
            game.altezzaGranchio = 2;
            game.velocitaPalla = 0.95f;
            game.potenzaEffetto = 0.34f;
            game.campoNord = North;
            game.campoSud = South;
            game.posizionePallaNord = root.AddPoint(0, 5.6f);
            game.posizionePallaSud = root.AddPoint(0, -5.6f);
            game.posizioneLancio = root.AddPoint(0, 0);
            game.posizioneArrivo = root.AddPoint(0, 0);

            // Above the net, so that both sides' flights are alike and hang there for a moment.
            game.manigliaLancio = game.manigliaArrivo = root.AddPoint(0, 0);
            game.manigliaArrivo.Position = new Vector3(0, 0, -7);
            game.curvaAnimazioneTraiettoria = CurvaAnimazione.Lineare();
            game.suonoRimbalzo = [Touch(), Touch().Pitched(1.08f), Touch().Pitched(0.93f)];
            game.suonoFallo = Things.Pillow();
            game.WaveSound = Elements.Splash();
            game.scriptPalla = AddBall(root, game);
            game.granchioRosso = AddCrab(root, game, Side.Red);
            game.granchioBlu = AddCrab(root, game, Side.Blue);
            AddHand(root, game.granchioRosso);
            game.touchableBlu = AddHand(root, game.granchioBlu);
            game.controlliGiocatoreCPU = game.touchableBlu.Owner;
            game.onda = AddWave(root);
            game.scriptOmbrellone = AddDecoration(root, "umbrella", Direzione2D.Ovest, new Vector2(0.5f, -14));
            game.scriptPalme = AddDecoration(root, "palm", Direzione2D.Est, new Vector2(-2.5f, 15));
            AddLandingSign(root, game);
            game.Umpire = AddUmpire(root, game);
        });
    }

    /// <summary>Claws on a ball full of air.</summary>
    private static Recipe Touch() => Things.Bounce().With(Things.Slap().WithVolume(0.3f));

    /// <summary>A finger or the direction keys lead a crab.</summary>
    private static Touchable AddHand(SceneObject root, Granchio crab)
    {
        var side = crab.giocatore.Side;
        var area = root.AddHalf(side);
        area.eventiTocco.onPress += crab.OnKeep;
        area.eventiTocco.onKeep += crab.OnKeep;
        area.eventiTocco.onRelease += crab.OnRelease;
        area.eventiTocco.onCancel += crab.OnRelease;
        area.Owner.Add<StickKeys>(keys =>
        {
            keys.Side = side;
            keys.Target = crab.Owner;
            keys.Drags = true;
            keys.Reach = KeyReach * PixelsPerUnit;
        });
        return area;
    }
}
