namespace Corvane.NPlayers.Connect4;

/// <summary>A vending machine that is filled from above, and pays out whoever has four in a row.</summary>
internal static class Connect4Template
{
    private const string Folder = "connect4";
    private const int Columns = 7;

    private const int MachineOrder = -5;
    private const int HighlightOrder = -4;
    private const int PinOrder = 5;
    private const int LineOrder = 15;
    private const int FrontOrder = 20;
    private const int FloatingOrder = 25;

    private const float CellDistance = 0.73f;
    private const float TopRow = 1.75f;
    private const float FloatingHeight = 3.02f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "39_CONNECT4",
        prefabName = "Connect4",
        nome = new StringaTradotta("Four in a Row"),
        descrizione = new StringaTradotta("Tins and cartons drop onto each other’s heads. Nobody says sorry."),
        instructions = new StringaTradotta("Tap a column to drop one in. Four in a row win: across, up or slanting. Mind what you make room for."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        supportsOnlineMode = true,
    };

    [Template("Connect4")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac);
        camera.Needs(new Rect(-2.8f, -4.1f, 5.6f, 7.55f));
        root.AddFloor($"{Folder}/floor");
        root.AddItem(0, -0.703f).AddPicture($"{Folder}/machine", MachineOrder);
        root.AddItem(0, 2.34f).AddPicture($"{Folder}/front", FrontOrder);
        var game = root.Add<ControllerConnect4>(game =>
        {
            game.scoreToWin = 1;
            game.turnDuration = 12;
            game.difficultyInvervalEasy = new Vector2(0, 0.2f);
            game.difficultyInvervalMedium = new Vector2(0.2f, 0.45f);
            game.difficultyInvervalHard = new Vector2(0.45f, 1);
            game.difficultyInvervalOnline = game.difficultyInvervalHard;
            game._waitAfterPinHitsTheBottom = 0.15f;
            game._delayToStartTurnForAI = new Vector2(0, 1.4f);
            game._highlightTime = 0.15f;
            game._pinSpeed = 20;
            game._delayBeforeWinnerAnimation = 3.2f;
            game._gameCamera = camera;
            game.PlaceOf = PlaceOf;
            game._rPiece = new Template("Tin", pin => BuildPin(pin, "tin", Things.Pan(), Head.Small));
            game._bPiece = new Template("Carton", pin => BuildPin(pin, "carton", Things.ThudNow(), Head.Middle));
            game._floatingPiece = new(AddFloating(root, "tin"), AddFloating(root, "carton"));
            game._BoardBackgroudHighlights = [.. Enumerable.Range(0, Columns).Select(column => AddHighlight(root, column))];
            game._winnerLine = new SceneObject("Line", root).AddLine(0.8f, Palette.Sun.Base, LineOrder);
            game.Hatch = root.AddPoint(0, -3.05f);
            game._highlightingColumnSoundEffect = Things.Bar();
            game._winnerLineSoundEffect = Things.Zipper();
            game.PayoutSound = Things.Coin();
        });

        AddInput(root, game);
        game.Slots = [.. Enumerable.Range(0, Columns).Select(column => root.AddItem(PlaceOf(column, -1).X, FloatingHeight))];
        game.Keys = root.AddHopKeys(() => game.Slots.Where((_, column) => game.IsFree(column)));
        foreach (var hand in game.Keys) (hand.Line, hand.Point) = (Vector2.UnitX, Screen.Size / 2);
    }

    /// <summary>Row -1 is above the machine.</summary>
    private static Vector3 PlaceOf(int column, int row) =>
        new((column - Columns / 2) * CellDistance, row < 0 ? FloatingHeight : TopRow - row * CellDistance, 0);

    /// <summary>A finger that slides along chooses; where it lets go, something drops.</summary>
    private static void AddInput(SceneObject root, ControllerConnect4 game)
    {
        var area = root.AddItem(0, 0.65f);
        area.Add<BoxCollider2D>(box => box.Size = new Vector2(5.6f, 6.6f));
        area.Add<Touchable>(touchable =>
        {
            touchable.eventiTocco.onPress += touch =>
            {
                // Another one that rests there doesn't count any more.
                foreach (var other in touchable.activeTouches.Where(other => other != touch).ToList()) other.Cancel();
                Aim(touch);
            };
            touchable.eventiTocco.onKeep += Aim;
            touchable.eventiTocco.onRelease += touch => game.PinRelease(touch.isOnGameObject && !touch.wasTakenAway ? ColumnAt(touch) : -1);
        });

        void Aim(Tocco touch)
        {
            if (touch.isOnGameObject) game.Aim(ColumnAt(touch), touch.posizioneWorld.X);
            else game.Aim(-1);
        }
    }

    private static int ColumnAt(Tocco touch) =>
        Math.Clamp((int)MathF.Round(touch.posizioneWorld.X / CellDistance) + Columns / 2, 0, Columns - 1);

    private static void BuildPin(SceneObject item, string picture, AudioClip landing, Head head) => item.Add<Connect4Pin>(pin =>
    {
        pin.Figure = item.AddFigure($"{Folder}/{picture}", PinOrder, face: new Vector2(0, 0.08f), faceSize: 0.6f);
        pin.LandingSound = landing;
        pin.Figure.Eyes.Head = head;
    });

    private static Figure AddFloating(SceneObject root, string picture)
    {
        var figure = new SceneObject("Floating", root).AddFigure($"{Folder}/{picture}", FloatingOrder, face: new Vector2(0, 0.08f), faceSize: 0.6f);
        figure.Owner.Active = false;
        return figure;
    }

    private static SpriteRenderer AddHighlight(SceneObject root, int column)
    {
        var picture = root.AddItem(PlaceOf(column, -1).X, -0.04f).AddPicture($"{Folder}/highlight", HighlightOrder);
        picture.Color = Color.White.WithAlpha(0);
        return picture;
    }
}
