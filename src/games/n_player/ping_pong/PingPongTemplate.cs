using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.PingPong;

/// <summary>A cellar with one big lamp over a table, and a dachshund across it.</summary>
internal static partial class PingPongTemplate
{
    private const string Folder = "ping_pong";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 44;

    private const float BatRadius = 2.1f;
    private const float BatReach = 10;

    private const int TableOrder = -10;
    private const int ShadowOrder = 4;
    private const int NetOrder = 10;
    private const int BatOrder = 20;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "67_PINGPONG",
        prefabName = "PingPong",
        nome = new StringaTradotta("Table Tennis"),
        descrizione = new StringaTradotta("The net is a dachshund. It would love to play, too."),
        instructions = new StringaTradotta("Drag your bat into the ball: forwards for speed, sideways to place and curve it. Five points win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("PingPong")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Night, Height).LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        new SceneObject("Table", root).AddThickPicture($"{Folder}/table", TableOrder, thickness: 1);
        root.Add<ControllerPingPong>(game =>
        {
            game.scoreToWin = 5;
            game.difficultyInvervalEasy = new Vector2(0.15f, 0.45f);
            game.difficultyInvervalHard = new Vector2(0.6f, 0.78f);
            game.vincoloSX = root.AddPoint(-BatReach, 0);
            game.vincoloDX = root.AddPoint(BatReach, 0);
            game.Ball = AddBall(root, game);
            game.racchettaRossa = game.Ball.racchettaSud = AddBat(root, game, Player.RED);
            game.racchettaBlu = game.Ball.racchettaNord = AddBat(root, game, Player.BLUE);
            game.Net = AddNet(root, game.Ball);
            AddHand(root, game.racchettaRossa);
            game.playerControlsOpponent = AddHand(root, game.racchettaBlu);
        });
    }

    private static Racchetta AddBat(SceneObject root, ControllerPingPong game, Player player)
    {
        var side = player.Side;
        var bat = new SceneObject($"{side} bat", root);
        bat.Transform.Position2D = new Vector2(0, -15 * side.Forward);
        var shadow = bat.AddPicture($"{Folder}/shadow", ShadowOrder);
        (shadow.Color, shadow.Hang) = (Color.White.WithAlpha(0.2f), -Table.RiseOf(0));
        var upright = new SceneObject("Upright", bat);
        upright.Add<StaysUpright>();
        var raised = new SceneObject("Raised", upright);
        var figure = raised.AddFigure($"{Folder}/bat", BatOrder, side, face: new Vector2(0.1f, 0.35f), faceSize: 3.6f);
        figure.Eyes.Target = game.Ball.Transform;
        figure.Eyes.AddMouth(Sprite.Load($"{Folder}/smile"));
        return bat.Add<Racchetta>(racchetta =>
        {
            root.AddGloveHint(
                side,
                root.AddPoint(0, -15 * side.Forward),
                root.AddPoint(0, -6 * side.Forward),
                until: () => racchetta.HasStruck,
                when: () => game.Ball.isServing && game.Ball.giocatoreCheServe == player);
            racchetta.giocatore = player;
            racchetta.controllerLivello = game;
            racchetta.pallina = game.Ball;
            racchetta.Figure = figure;
            racchetta.Raised = raised.Transform;
            racchetta.Radius = BatRadius;
            racchetta.Reach = BatReach;
            racchetta.lerpVelocitaRacchetta = 1;
            racchetta.intervalloVelocitaCPU = new Vector2(0.095f, 0.285f);
        });
    }

    private static Dachshund AddNet(SceneObject root, Pallina ball)
    {
        var dog = new SceneObject("Dachshund", root);
        dog.AddThickPicture($"{Folder}/dog", NetOrder, thickness: 0.5f);
        var neck = dog.AddItem(Table.HalfWidth + 0.2f, 0);
        var head = neck.AddFigure($"{Folder}/head", NetOrder + 1, face: new Vector2(0.5f, 0.7f), faceSize: 3.2f);
        head.Owner.Add<StaysUpright>();
        head.Owner.AddPicture($"{Folder}/ear", order: 5);
        head.Eyes.Target = ball.Transform;
        head.Eyes.Head = null;
        return dog.Add<Dachshund>(net =>
        {
            net.Mouth = head.Owner.AddPoint(2.4f, -0.8f);
            net.Bark = Animals.Dog();
        });
    }

    /// <summary>The half of the screen in which a side's finger takes hold of its bat, and its keys.</summary>
    private static SceneObject AddHand(SceneObject root, Racchetta bat)
    {
        var half = root.AddHalf(bat.giocatore.Side);
        var events = half.eventiTocco;
        events.onPress += bat.OnPress;
        events.onPress += bat.OnKeep;
        events.onKeep += bat.OnKeep;
        events.onRelease += bat.OnRelease;
        half.Owner.Add<BatKeys>(keys =>
        {
            keys.Side = bat.giocatore.Side;
            keys.Target = bat.Owner;
            keys.Bat = bat;
        });
        return half.Owner;
    }
}
