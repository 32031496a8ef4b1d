namespace Corvane.NPlayers.StackJump;

/// <summary>A library with two piles of books, and a desk between them.</summary>
internal static class StackJumpTemplate
{
    private const string Folder = "stack_jump";

    /// <summary>Units of the world from a view's lower edge to its upper one.</summary>
    private const float Height = 7.2f;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 150;

    private const int BookOrder = -5;
    private const int WormOrder = 5;
    private const int DeskOrder = 10;
    private const int EffectOrder = 20;

    private const float BookHeight = 0.49f;

    /// <summary>Height of the piles' top, below the middle.</summary>
    private const float PileTop = -0.9f;

    private static readonly string[] Books = ["leaf", "sun", "tangerine", "lagoon", "grape"];

    private static readonly StringaTradotta Shh = new("Shh!");

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "95_STACKJUMP",
        prefabName = "StackJump",
        nome = new StringaTradotta("Stack Jump"),
        descrizione = new StringaTradotta("The pile of unread books grows. As piles do."),
        instructions = new StringaTradotta("Tap to hop onto each book as it reaches the middle of your pile. Clumsy landings count nothing. Twenty points win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("StackJump")]
    private static void Build(SceneObject root)
    {
        var places = root.AddTwoPlaces(Palette.Floors.Lilac, Palette.Plum.Base, Height);
        var library = places.Scenery.WithPictures(PixelsPerUnit);
        library.AddFloor($"{Folder}/library");
        root.Add<ControllerStackJump>(game =>
        {
            game.scoreToWin = 20;
            game.difficultyInvervalEasy = new Vector2(0.38f, 0.58f);
            game.difficultyInvervalMedium = new Vector2(0.65f, 0.8f);
            game.difficultyInvervalHard = new Vector2(0.8f, 0.92f);
            game.brickMovementTime = new Vector2(0.75f, 1.05f);
            game.delayBetweenEachSpawn = new Vector2(1.3f, 1.7f);
            game.doubleSpawnChance = 15;
            game.Librarian = AddLibrarian(library);
            game.gameInstances = [AddWorld(places, game, Side.Red), AddWorld(places, game, Side.Blue)];
        });
    }

    private static StackJump AddWorld(TwoPlaces places, ControllerStackJump game, Side side)
    {
        var place = places[side].AddItem(0, PileTop);
        var pile = new SceneObject("Pile", place);
        var item = new SceneObject("Worm", place);
        var look = item.AddFigure($"{Folder}/worm", WormOrder, side, face: new Vector2(-0.15f, 0.16f), faceSize: 1);
        look.Transform.LocalPosition = new Vector3(0.15f, 0.7f, 0);
        var glasses = look.Eyes.Owner.AddItem(0, 0);
        glasses.AddPicture($"{Folder}/glasses", order: 5);
        var worm = item.Add<CharacterStackJump>(worm =>
        {
            worm.jumpPower = 7.6f;
            worm.fallSpeed = 24;
            worm.HalfWidth = 0.3f;
            worm.Look = look;
            worm.Glasses = glasses;
            worm.fallingTrail = look.Owner.AddTrail(0.8f, side.Colors.Light, -1);
            worm.fallingTrail.Emitting = false;
            worm.jumpSound = Things.Boing();
        });
        var world = place.Add<StackJump>(world =>
        {
            world.player = side;
            world.stackJumpController = game;
            world.Views = places.Views;
            world.character = worm;
            world.Pile = pile.Transform;
            world.brick = [.. Books.Select(color => new Template("Book", book => book.AddPicture($"{Folder}/book-{color}", BookOrder, new Vector2(0.5f, 0.13f))))];
            world.brickSize = new Vector2(1, BookHeight);
            world.SpawnDistance = 3.6f;
            world.cameraMovementTempo = 0.25f;
            world.respawnTime = 0.4f;
            world.cpuJumpDistance = new Vector2(3.5f, 1.1f);
            world.cpuSpamProtectTime = 0.15f;
            world.perfectScoreDistance = 0.4f;
            world.scorepitchIncreaseRatio = 0.02f;
            world.gettingHitEffect = place.AddCrash(size: 1.8f, EffectOrder);
            world.scoreSound = Things.Bar();
            world.ThudSound = Things.Thud();
            world.deathSound = Things.Whack();
            world.Lines = new Template("Lines", lines => lines.AddItem(1.5f, BookHeight / 2).AddPicture($"{Folder}/lines", BookOrder));
        });
        places.Scenery.AddSingleButton(side, _ => world.Jump());
        places.Scenery.AddJumpKey(side);
        return world;
    }

    private static Librarian AddLibrarian(SceneObject library)
    {
        var item = library.AddItem(0, -2.75f);
        var body = item.AddItem(0, 0.35f);
        body.AddPicture($"{Folder}/tortoise", DeskOrder, new Vector2(0.5f, 0.24f));
        var finger = body.AddItem(0, 0.05f);
        finger.AddPicture($"{Folder}/finger", DeskOrder + 4);
        item.AddPicture($"{Folder}/desk", DeskOrder + 5, new Vector2(0.5f, 0.976f));
        var bubble = item.AddItem(0, 1.87f);
        var bubblePicture = bubble.AddPicture($"{Folder}/bubble", DeskOrder + 6, new Vector2(0.5f, 0.615f));
        var words = bubble.AddInterface("Shh", DeskOrder + 7).AddLabel(Shh, 62, FontWeight.Bold);
        words.Color = Palette.Ink;
        return item.Add<Librarian>(librarian =>
        {
            librarian.Eyes = body.AddFace(new Vector2(0, 0.5f), size: 0.88f, order: DeskOrder + 1);
            librarian.Book = item.AddItem(0, 0);
            librarian.Book.AddPicture($"{Folder}/reading", DeskOrder + 4, new Vector2(0.5f, 0.09f));
            librarian.Bubble = bubble;
            librarian.BubblePicture = bubblePicture;
            librarian.Finger = finger;
            librarian.ShushSound = Elements.Steam().Lasting(0.6f);
        });
    }
}
