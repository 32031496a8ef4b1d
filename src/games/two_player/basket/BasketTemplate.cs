using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <summary>A court in a pool, between two moose that carry the hoops. Bodies move in space, pictures lie flat.</summary>
internal static partial class BasketTemplate
{
    private const float ViewHeight = 40;

    private const string Space = "Basket";

    private const int CourtOrder = -10;
    private const int AntlersOrder = 1;
    private const int HoopOrder = 3;
    private const int HeadOrder = 5;
    private const int ShadowOrder = 9;
    private const int SleeveOrder = -3;
    private const int TrailOrder = 13;
    private const int GloveOrder = 14;
    private const int AuraOrder = 16;
    private const int ClockOrder = 17;
    private const int BallOrder = 20;
    private const int RingOrder = 25;

    /// <summary>So long that neither moose lies under its score.</summary>
    private static readonly Rect WideView = Rect.Around(Vector2.Zero, new Vector2(22.5f, 45));

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "30_BASKET",
        prefabName = "Basket",
        nome = new StringaTradotta("Moose Basket"),
        descrizione = new StringaTradotta("Score, and the other moose has a ball up its nose."),
        instructions = new StringaTradotta("Swing the ball at the other hoop and let go within six seconds, or your own moose sniffs it up. Five baskets win."),
        coloreSfondoGioco = Palette.Floors.Lagoon.Base,
    };

    [Template("Basket")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lagoon, ViewHeight);
        camera.LiesDown = true;
        root.LayOut(isWide => camera.Needs(isWide ? WideView : null));
        root.AddFloor("basket/floor");
        new SceneObject("Court", root).AddThickPicture("basket/court", CourtOrder, 0.5f);
        var eye = AddFingersEye(root);

        root.Add<ControllerBasket>(game =>
        {
            game.scoreToWin = 5;
            game.difficultyInvervalEasy = new Vector2(0.1f, 0.35f);
            game.difficultyInvervalMedium = new Vector2(0.55f, 0.7f);
            game.difficultyInvervalHard = new Vector2(0.85f, 0.95f);
            game.velocitaConCuiPrendeLaPallaCPUEasy = new Vector2(0.8f, 1.3f);
            game.velocitaConCuiPrendeLaPallaCPUMedium = new Vector2(0.5f, 0.9f);
            game.velocitaConCuiPrendeLaPallaCPUHard = new Vector2(0.3f, 0.6f);
            game.altezzaMassimaPalla = 16;
            game.offsetOmbra = 0.5f;
            game.potenzaLancioAlto = 14;
            game.velocitaPallaInRete = 0.25f;
            game.coloreRosso = Palette.Red.Light;
            game.coloreBlu = Palette.Blue.Light;
            game.coloreNeutro = Color.White.WithAlpha(0.7f);
            game.suoniPallaPresa = [Things.Slap(), Things.Slap().Pitched(1.1f)];
            game.suoniPallaInRete = [Elements.Swish(), Elements.Swish().Pitched(1.1f)];
            game.suonoOvazione = Crowds.Cheer();

            game.CourtCamera = camera;
            game.centro = Mark(root, "Middle", Vector3.Zero);
            game.triggerRosso = AddLight(root, "basket/half-red");
            game.triggerBlu = AddLight(root, "basket/half-blue");
            AddSolids(root, game);
            AddBall(root, game, eye);
            game.canestroRosso = AddHoop(root, game, Player.RED);
            game.canestroBlu = AddHoop(root, game, Player.BLUE);
            AddArm(root, game, Player.RED);
            AddArm(root, game, Player.BLUE);
            AddHint(root, game);
            game.computer = AddComputer(root, game);
            AddHand(root, game, Side.Red);
            game.playerControlsOpponent = AddHand(root, game, Side.Blue);
        });
    }

    private static SceneObject AddLight(SceneObject root, string picture)
    {
        var light = new SceneObject("Light", root);
        light.AddPicture(picture, CourtOrder + 1);
        return light;
    }

    /// <summary>A glove that throws.</summary>
    private static SceneObject AddHand(SceneObject root, ControllerBasket game, Side side)
    {
        var hand = new SceneObject($"{side} hand", root);
        var glove = hand.AddThrowingGlove(side, game.pallaTrans.Owner, () => game.pallaInMano && game.PallaInCampoNord() == (side == Side.Blue));
        glove.Camera = game.touchablePalla.telecamera;
        glove.CanTake = () => game.canTap && game.CanTakeBall(side);
        return hand;
    }
}
