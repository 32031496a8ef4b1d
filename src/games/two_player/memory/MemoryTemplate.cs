/*
 * Builds the scene of the memory game and enters it in the catalogue. Build sets up the camera,
 * floor and blanket, then the controller with its timings, then the cards, and last the elephants,
 * whose trunks serve as the places where won pairs go. The cards are made once for the largest
 * layout; when the match begins, the controller drops the spare ones and deals the rest to the
 * positions given here. The drawing orders fit together across the helpers and with those in
 * MemoryCard, so a change to one has to be checked against the others.
 */
namespace Corvane.Lumira.Memory;

/// <summary>A picnic blanket between two elephants.</summary>
internal static class MemoryTemplate
{
    private const string Folder = "memory";
    private const float PixelsPerUnit = 128;

    /// <summary>
    /// From the bottom: blanket -5, basket -4, crumbs -1, shadows 0, card sides 1 and snacks 2.
    /// Cards that move are raised to between 40 and 71, which must stay below the elephants.
    /// </summary>
    private const int BlanketOrder = -5;
    private const int CardOrder = 0;
    private const int ElephantOrder = 80;
    private const int TrunkOrder = 82;
    private const int CrumbOrder = 90;

    /// <summary>How many cards lie in each row, from the top.</summary>
    private static readonly int[] EasyRows = [3, 4, 4, 3];
    /// <summary>
    /// The sum of the rows has to be even, since Deal gives each picture to two cards. The three
    /// layouts hold 14, 18 and 22 cards, or 7, 9 and 11 pairs.
    /// </summary>
    private static readonly int[] MediumRows = [3, 4, 4, 4, 3];
    private static readonly int[] HardRows = [3, 4, 4, 4, 4, 3];

    /// <summary>
    /// The largest layout needs 11 different snacks, and there are 12. With too few, Deal would run
    /// out of pictures and leave some cards with the one they were built with. The pictures must
    /// differ, because cards match by their sprite.
    /// </summary>
    private static readonly string[] Snacks =
        ["sandwich", "cheese", "melon", "donut", "egg", "grapes", "carrot", "banana", "cookie", "lolly", "pretzel", "avocado"];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "36_MEMORY",
        prefabName = "Memory",
        nome = new StringaTradotta("Picnic Pairs"),
        descrizione = new StringaTradotta("Elephants never forget. Except where lunch is."),
        instructions = new StringaTradotta("Tap two napkins. If they hide the same snack, it is yours, and you go on. Most pairs win."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    [Template("Memory")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Mint);
        camera.LiesDown = true;
        root.AddFloor($"{Folder}/floor").Owner.Add<StaysUpright>();
        root.AddItem(0, 0).AddThickPicture($"{Folder}/blanket", BlanketOrder, 0.09f);
        var basket = root.AddItem(-2.35f, -3.4f);
        basket.Add<StaysUpright>();
        basket.AddPicture($"{Folder}/basket", BlanketOrder + 1);
        var game = root.Add<MemoryController>(game =>
        {
            // Out of reach, so that points don't end the match. TakePair ends it when the last
            // cards are gone.
            game.scoreToWin = int.MaxValue;
            // The bot uses its memory in a turn when a random number falls within this interval.
            // From 0 to 0.2 that is about one turn in five, and from 0 to 1 it is each turn.
            game.difficultyInvervalEasy = new Vector2(0, 0.2f);
            game.difficultyInvervalMedium = new Vector2(0, 0.72f);
            game.difficultyInvervalHard = new Vector2(0, 1);
            game.cam = camera;
            game.pictures = [.. Snacks.Select(snack => root.LoadPicture($"{Folder}/{snack}"))];
            // Rows are centred on the blanket, 162 pixels from card to card. The top row of three
            // has x at -162, 0 and 162, and y at 1.5 * 172 = 258, which is about 2.02 units. The
            // more rows a layout has, the smaller its step, so that it still fits between the
            // elephants.
            game.easyPositions = Layout(EasyRows, 172);
            game.mediumPositions = Layout(MediumRows, 162);
            game.numCardsEasy = EasyRows.Sum();
            game.numCardsMedium = MediumRows.Sum();
            game.numCardsHard = HardRows.Sum();
            game.cardTripTime = 0.45f;
            game.timeBetweenCards = 0.05f;
            game.maxCardAngle = 4;
            game.cardFlipTime = 0.3f;
            // Must not be 1, because MemoryCard.OnFrame divides by this value less 1 to find how
            // high a card is lifted.
            game.cardFlipScale = 1.18f;
            game.timeLookingFlippedCards = 0.8f;
            game.timeToAllowTapAfterYourTurn = 0.05f;
            game.delayForBotToFlipCards = 0.35f;
            game.backgroundChangeColorTime = 0.4f;
            game.timeBetweenFlipAndFly = 0.45f;
            // At this scale a card's touch box is about 1.52 units wide, and the meeting points
            // lie 1.5 apart, so the pair meets side by side.
            game.scaleAfterMatch = 1.3f;
            game.timeToGoMiddle = 0.35f;
            game.timeToLeaveScreen = 0.35f;
            game.shadowOffset = new Vector2(0.04f, -0.1f);
            game.shadowOffsetAtFlipLimit = new Vector2(0.16f, -0.3f);
            game.leftPoint = root.AddPoint(-0.75f, 0);
            game.rightPoint = root.AddPoint(0.75f, 0);
            game.cardFlyAudio = Elements.Swish();
            game.cardFlipAudio = MemorySounds.Napkin();
            game.cardFlyAfterScoreAudio = Elements.Whoosh();
        });
        // The hard match has no positions of its own: MoveOut finds an empty layout and keeps the
        // place where the card was built. That place must therefore come from HardRows. The index
        // becomes the card's ID, which picks its position in the smaller layouts.
        game.cards = [.. Layout(HardRows, 150).Select((place, number) => AddCard(root, place, number))];
        game.Elephants = new(side => AddElephant(root, side));
        // The elephants must exist by now, since the won cards fly to their trunks.
        game.redLeavePoint = game.Elephants[Side.Red].Trunk.Transform;
        game.blueLeavePoint = game.Elephants[Side.Blue].Trunk.Transform;

        // Passed as a function, because the free cards change with each turn and each card turned
        // up.
        root.AddHopKeys(() => game.FreeCards.Select(card => card.Owner));
    }

    /// <param name="step">From row to row, in the playfield's pixels.</param>
    private static Vector2[] Layout(int[] rows, float step) =>
        [.. rows.SelectMany((count, row) => Enumerable.Range(0, count).Select(column =>
            new Vector2((column - (count - 1) / 2f) * 162, ((rows.Length - 1) / 2f - row) * step) / PixelsPerUnit))];

    private static MemoryCard AddCard(SceneObject root, Vector2 place, int number)
    {
        var item = root.AddItem(place.X, place.Y);
        item.Add<StaysUpright>();
        // With 162 pixels between columns and at least 150 between rows, the boxes of neighbours
        // at rest don't overlap.
        item.Add<BoxCollider2D>(box => box.Size = new Vector2(150 / PixelsPerUnit));
        var card = item.Add<MemoryCard>(card =>
        {
            card.ID = number;
            card.sortingGroup = item.Add<SortingGroup>();
            // A child of the root and not of the card, so the crumbs stay visible when
            // LeaveTableRoutine switches the card off.
            card.Crumbs = new SceneObject("Crumbs", root) { Active = false };
            // Gives neighbours different angles: 0, 100, 200, 300, then 400, which is the same as
            // 40.
            card.Crumbs.Transform.LocalAngle = 100 * number;
            card.Crumbs.AddPicture($"{Folder}/crumbs", CardOrder - 1);
            card.shadow = new SceneObject("Shadow", item);
            card.shadow.AddPicture($"{Folder}/shadow", CardOrder);
            card.back = new SceneObject("Back", item);
            card.back.AddPicture($"{Folder}/back", CardOrder + 1);

            // Turned over, it is seen the right way round.
            card.front = new SceneObject("Front", item) { Active = false };
            card.front.Transform.LocalScale = new Vector3(-1, 1, 1);
            card.front.AddPicture($"{Folder}/front", CardOrder + 1);
            // Any snack will do here, as Deal sets the picture of each card that it keeps.
            card.picture = card.front.AddPicture($"{Folder}/{Snacks[0]}", CardOrder + 2);
        });
        // Touches arrive at any time; OnPress itself ignores a card that isn't among the free
        // ones.
        item.Add<Touchable>().eventiTocco.onPress += _ => card.OnPress();
        return card;
    }

    private static Elephant AddElephant(SceneObject root, Side side)
    {
        // Forward points from the elephant to the blanket. Where it is 1, the elephant sits at
        // -4.5 and leans by 0.25 to -4.25 when its turn comes.
        var item = root.AddItem(0, -4.5f * side.Forward);

        // Beside the blanket there is less room than at its ends.
        var look = new SceneObject("Look", item).InWideWindow(-0.1f * side.Forward, 0);
        // Head, trunk and crumbs hang below this object and shrink together, while Elephant moves
        // the item above it. Leaning and layout thus don't disturb each other.
        look.LayOut(isWide => look.Transform.LocalScale = new Vector3(isWide ? 0.8f : 1));
        return item.Add<Elephant>(elephant =>
        {
            elephant.LeanWay = new Vector3(0, 0.25f * side.Forward, 0);
            elephant.Figure = look.AddFigure($"{Folder}/head", ElephantOrder, side, face: new Vector2(0, 0.2f), faceSize: 1.1f);
            elephant.Figure.Eyes.Head = null;
            elephant.Trunk = AddTrunk(look, side);
            elephant.Crumbs = look.AddBurst(ParticleShape.Dot, 8, CrumbOrder, Palette.Sun.Base, Palette.Sun.Glint, Palette.Tangerine.Light);
            elephant.EatingSound = MemorySounds.Lunch();
            elephant.PuzzledSound = Voices.Hm(side.Head);
            elephant.VictorySound = Animals.Elephant();
        });
    }

    private static Trunk AddTrunk(SceneObject head, Side side)
    {
        var (colors, root) = (side.Colors, head.AddItem(0, -0.25f));
        return root.Add<Trunk>(trunk =>
        {
            trunk.FirstSide = side.Forward;
            trunk.Usual = side == Side.Red
                ? new TrunkBend(Rest: new Vector2(1.5f, 0.7f), Leaving: new Vector2(1.65f, -0.5f), Arriving: new Vector2(0, 1))
                : new TrunkBend(Rest: new Vector2(1.5f, -0.15f), Leaving: new Vector2(0.3f, -1), Arriving: new Vector2(0, -1));
            trunk.Sideways = new TrunkBend(Rest: new Vector2(1.3f, -0.6f), Leaving: new Vector2(0.2f, -1), Arriving: new Vector2(1, 0));
            // From the lowest to the topmost: two wide skins, the first set a little lower, and a
            // narrower one that leaves their edges showing. The layer numbers follow the order of
            // the array.
            trunk.Layers =
            [
                AddSkin(root, new Vector2(0, -0.07f), width: 0.5f, colors.Lip, layer: 0),
                AddSkin(root, Vector2.Zero, width: 0.5f, colors.Shade, layer: 1),
                AddSkin(root, new Vector2(-0.03f, 0.03f), width: 0.42f, colors.Base, layer: 2),
            ];
            trunk.Nose = root.AddPoint(0, 0);
            // One above the last skin: 82 + 3 = 85, where the skins take 82 to 84. It stays below
            // the crumbs at 90.
            trunk.Nose.Owner.AddPicture($"{Folder}/nose-{side.Name}", TrunkOrder + trunk.Layers.Length);
        });
    }

    private static LineRenderer AddSkin(SceneObject trunk, Vector2 place, float width, Color color, int layer) =>
        trunk.AddItem(place.X, place.Y).Add<LineRenderer>(skin =>
        {
            // The points of the line count from the trunk's own place, so the skin moves and
            // scales along with the elephant.
            skin.UsesWorldSpace = false;
            skin.StartWidth = width;
            // Tapers towards the tip, from 0.5 to 0.36 or from 0.42 to 0.28. A width of 0.14 or
            // less would leave no tip.
            skin.EndWidth = width - 0.14f;
            skin.StartColor = skin.EndColor = color;
            skin.SortingOrder = TrunkOrder + layer;
        });
}
