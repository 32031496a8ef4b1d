namespace Corvane.NPlayers.Backgammon;

/// <summary>An oasis camp, seen from above.</summary>
internal static class BackgammonTemplate
{
    private const string Folder = "backgammon";
    private const float DieSize = 0.5f;
    private const float SmallDieSize = 0.24f;
    private const int DiceOrder = 54;
    private const int GoalOrder = 52;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "58_BACKGAMMON",
        prefabName = "Backgammon",
        nome = new StringaTradotta("Backgammon"),
        descrizione = new StringaTradotta("Two in a tent tell ghost stories. One alone believes them."),
        instructions = new StringaTradotta("Move your campers as far as the dice say. One alone in a tent can be sent back. All fifteen in your pond win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
        excludeFromTournament = true,
    };

    [Template("Backgammon")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter);
        camera.LiesDown = true;
        camera.Needs(new Rect(-2.48f, -5, 5.08f, 10));
        root.AddFloor($"{Folder}/floor");
        var board = new Camp(root).Board;
        var game = root.Add<BackgammonController>(game =>
        {
            game.scoreToWin = Camp.Campers;
            game.difficultyInvervalMedium = new Vector2(0.75f, 0.95f);
            game._board = board;
            game._dices = AddDices(root);
            game.DicePlaces = new(Camp.HalfMiddle);
            game.Goals = [.. Enumerable.Range(0, 4).Select(_ => AddGoal(root))];
            game._completeButton = AddButton(root, "done");
            game._undoButton = AddButton(root, "undo");
            game._completeButton.Tag = StageTags.MovablePiece;
            game.UndoOffset = new Vector3(0, 1.55f, 0);
            game.DiceRadius = 0.8f;
            game.ButtonRadius = 0.4f;

            game.DealTime = 0.1f;
            game.RollTime = new Vector2(0.3f, 0.5f);
            game.InviteTime = 1.1f;

            game.ChoiceSound = Elements.Rustle();
            game.InviteSound = Things.Clack();
            game.HitSound = Things.WhackNow();
            game.NoWaySound = Signals.Error();
            game.HomeSound = Elements.SplashSmall();
            game.LastHomeSound = Elements.Splash();
        });

        var screen = root.AddWholeScreen().eventiTocco;
        screen.onPress += touch => game.Touch(touch.posizioneWorld);
        screen.onRelease += game.LetGo;
        root.AddHopKeys(() => game.Choices);
    }

    private static BackgammonDices AddDices(SceneObject root)
    {
        var item = root.AddItem(0, 0);
        return item.Add<BackgammonDices>(dices =>
        {
            dices.Dishes = [.. Enumerable.Range(0, 4).Select(_ => item.AddItem(0, 0))];
            dices.Dice = [.. dices.Dishes.Select(dish => dish.AddDie(DieSize, DiceOrder))];
            dices.Places = [new(0, -0.34f, 0), new(0, 0.34f, 0), new(0, -0.9f, 0), new(0, 0.9f, 0)];
            dices.ShakeSound = Things.DiceCup();
            dices.FallSound = Things.DiceFall();
            dices.Clear();
        });
    }

    private static BackgammonDiceIndicator AddGoal(SceneObject root)
    {
        var item = root.AddItem(0, 0);
        item.AddPicture($"{Folder}/goal", GoalOrder);
        item.Tag = StageTags.PlaceToGo;
        item.Active = false;
        return item.Add<BackgammonDiceIndicator>(goal =>
        {
            goal.Dice = [.. Enumerable.Range(0, 4).Select(_ => item.AddItem(0, 0).AddDie(SmallDieSize, GoalOrder + 1))];
            goal.Hold = item.AddItem(0.16f, -0.16f);
        });
    }

    private static SceneObject AddButton(SceneObject root, string picture)
    {
        var button = root.AddItem(0, 0);
        button.Add<StaysUpright>();
        button.AddPicture($"{Folder}/{picture}", DiceOrder);
        button.Add<Transizione>();
        button.Active = false;
        return button;
    }
}
