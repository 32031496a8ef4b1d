namespace Corvane.Lumira.Spade;

/// <summary>A circus ring. Two sea lions at either end balance targets.</summary>
internal static partial class SpadeTemplate
{
    private const string Folder = "spade";

    /// <summary>Units of the world from one end of the playfield to the other, and across.</summary>
    private const float Height = 40;
    private const float Width = 22.5f;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 48;

    private const int SeaLionOrder = 0;
    private const int SwordOrder = 50;
    private const int EffectOrder = 70;

    /// <summary>It goes on above its picture in a window about as wide as high.</summary>
    private static readonly Color Canopy = Color.Hex("#F07F9F");

    /// <summary>Red's sea lions reach farther down in an upright window than blue's reach up.</summary>
    private static readonly Vector2 MiddleWhenUpright = new(0, -1.9f);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "98_SPADE",
        prefabName = "Spade",
        nome = new StringaTradotta("Sword Toss"),
        descrizione = new StringaTradotta("Your only sword is also your only shield. Throw it anyway."),
        instructions = new StringaTradotta("Swing your sword and let go while it moves. Hit the targets behind your rival, and stop throws with your blade. Twelve points win."),
        coloreSfondoGioco = Palette.Floors.Rose.Base,
    };

    [Template("Spade")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Of(Canopy), Height);
        camera.LiesDown = true;
        root.LayOut(isWide => camera.Needs(Rect.Around(isWide ? Vector2.Zero : MiddleWhenUpright, new Vector2(Width, Height))));
        var ring = new SceneObject("Ring", root).WithPictures(PixelsPerUnit);
        AddFloor(ring);
        root.Add<ControllerSpade>(game =>
        {
            game.punteggioPerVincere = 12;
            game.intervalloSogliaPrimaDiLanciareCPUEasy = new Vector2(1.3f, 2.4f);
            game.intervalloSogliaPrimaDiLanciareCPUMedium = new Vector2(0.2f, 1);
            game.intervalloSogliaPrimaDiLanciareCPUHard = new Vector2(0, 1.1f);
            game.telecamera = camera;
            game.SeaLions = [.. Enum.GetValues<Side>().SelectMany(side => new[] { AddSeaLion(ring, side, UpperTarget), AddSeaLion(ring, side, LowerTarget) })];
            game.containerSpade = new SceneObject("Swords", ring);
            game.SwordTemplates = new(side => new Template($"{side} sword", item => AddSword(item, game, side)));
            game.Gloves = new(side => AddGlove(root, game, side));
            game.Clang = AddClang(ring);
            game.suonoBersaglio = Things.DartNow();
            game.ApplauseSound = Crowds.Applause().Shape((0, 1), (0.3f, 1), (0.6f, 0));
            game.controlliGiocatoreCPU = AddComputer(root, game);
        });
    }

    private static void AddFloor(SceneObject ring)
    {
        var floor = ring.AddFloor($"{Folder}/ring");
        floor.Owner.Add<StaysUpright>();
        var (wide, upright) = (floor.Sprite, ring.LoadPicture($"{Folder}/ring-upright"));
        ring.LayOut(isWide => floor.Sprite = isWide ? wide : upright);
    }

    private static SceneObject AddComputer(SceneObject root, ControllerSpade game)
    {
        var hand = new SceneObject("Computer", root);
        game.scriptCPU = hand.Add<CPU_Spada>(computer =>
        {
            computer.controllerSpade = game;
            computer.toccoVirtuale = hand.Add<ToccoVirtuale>();
            (computer.bersaglioA, computer.bersaglioB) = (game.SeaLions[0].Transform, game.SeaLions[1].Transform);
        });
        return hand;
    }

    private static PointerKeys AddGlove(SceneObject root, ControllerSpade game, Side side)
    {
        var home = -game.SwordDistance * side.Forward;
        root.AddGloveHint(side, root.AddPoint(0, home), root.AddPoint(0, home / 3), until: () => game.SwordOf(side) is { presa: true });
        return root.Add<PointerKeys>(keys =>
        {
            keys.Side = side;
            keys.Point = Screen.MiddleOf(side);
            keys.FollowsTarget = true;
            keys.CanTake = () => game.canTap && game.SwordOf(side) is { triggerSpada.Active: true };
        });
    }
}
