namespace Corvane.Lumira.RockPaperScissors;

/// <summary>Two glove puppets on a stage, red's from below and blue's from above, or from both sides in a wide window.</summary>
internal static class RockPaperScissorsTemplate
{
    internal const string Folder = "rock_paper_scissors";

    private const int CountdownOrder = -15;
    private const int CurtainOrder = 5;
    private const int BoothOrder = 10;
    private const int CardOrder = 15;
    private const int EffectOrder = 20;

    private const float CardDistance = 200;

    /// <summary>Lets a mouse be a match for the keys.</summary>
    private const float KeyWay = 0.11f;

    private static readonly Vector2 CardSize = new(184, 132);
    private static readonly HandKey[] Keys = [HandKey.Left, HandKey.Down, HandKey.Right];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "13_ROCKPAPER",
        prefabName = "RockPaperScissors",
        nome = new StringaTradotta("Rock Paper Scissors"),
        descrizione = new StringaTradotta("Two puppets, three heads and many second thoughts."),
        instructions = new StringaTradotta("Choose rock, paper or scissors before the fourth beat. Change your mind as often as you like: the last choice counts. Three rounds win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("RockPaperScissors")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Butter).LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        AddCurtain(root, -1);
        AddCurtain(root, 1);
        AddBooth(root, "counter", -3.62f, heightWhenWide: -1.36f, pivot: 1 - 34 / 764f);
        AddBooth(root, "valance", 3.62f, heightWhenWide: 2.62f, pivot: 34 / 764f);

        root.Add<RockPaperScissorsController>(game =>
        {
            game.punteggioPerVincere = 3;
            game.intervalloDifficoltaEasy = new Vector2(0, 0.2f);
            game.intervalloDifficoltaMedium = new Vector2(0, 0.33f);
            game.intervalloDifficoltaHard = new Vector2(0, 0.45f);

            game.initialDelay = 0.2f;
            game.swingTime = 0.8f;
            game.swingCurve = Curve.Smooth((0, 0), (0.6f, 1), (1, 0));
            game.swingAngle = 14;
            game.timeBetweenSwings = 0.15f;
            game.hitTime = 0.1f;
            game.yOffsetAtHit = 3.4f;
            game.timeAfterShine = 0.4f;
            game.timeAfterHit = 0.9f;
            game.delayBetweenRounds = 0.8f;
            game.noPressSwingTime = 0.4f;
            game.originalHandScale = 1.14f;
            game.noPressHandScale = 1;
            game.noPressScaleCurve = Curve.Smooth((0, 0), (1, 1));
            game.buttonAnimation = Curve.Smooth((0, 0.9f), (0.4f, 1.14f), (1, 1));
            game.buttonAnimationDuration = 0.24f;
            game.disabledColor = Color.Hex("#B7A6EE");

            game.swingClips = [Things.Drum(), Things.Drum(), Things.Drum(), Things.Drum().Pitched(0.8f)];
            game.buttonSounds = [Things.Knock(), Elements.Rustle(), Things.Snips(2, 0.13f)];
            game.victorySounds = [Things.ThudNow(), Elements.Crumple().Pitched(0.85f), Things.Snips(ScissorsHead.Snips, ScissorsHead.SnipTime)];

            game.countdownText = AddCountdown(root);
            game.shine = AddEffect(root, ParticleShape.Star, 12, Palette.Sun.Glint, Color.White);
            game.hit = AddEffect(root, ParticleShape.Dot, 10, Palette.Sun.Light, Color.White);

            var (blueCards, redCards) = (AddCards(root, game, Giocatore.BLU), AddCards(root, game, Giocatore.ROSSO));
            game.blueButtonsPanel = blueCards.Panel;
            game.buttonImages = [.. blueCards.Images, .. redCards.Images];
            game.red = Puppets.AddPuppet(root, Giocatore.ROSSO, redCards);
            game.blue = Puppets.AddPuppet(root, Giocatore.BLU, blueCards);
            Watch(game.red, game.blue);
            Watch(game.blue, game.red);
        });
    }

    private static void AddCurtain(SceneObject root, int side)
    {
        var curtain = root.AddItem(2.5f * side, 0).InWideWindow(4.6f * side, 0);
        curtain.Transform.LocalScale = new Vector3(side, 1, 1);
        curtain.AddPicture($"{Folder}/curtain", CurtainOrder, new Vector2(0.032f, 0.5f));
    }

    private static void AddBooth(SceneObject root, string picture, float height, float heightWhenWide, float pivot) =>
        root.AddItem(0, height).InWideWindow(0, heightWhenWide).AddPicture($"{Folder}/{picture}", BoothOrder, new Vector2(0.5f, pivot));

    private static TextRenderer AddCountdown(SceneObject root) => new SceneObject("Countdown", root).Add<TextRenderer>(text =>
    {
        text.Size = 1.5f;
        text.Color = Palette.Sun.Shade;
        text.SortingOrder = CountdownOrder;
    });

    private static Cards AddCards(SceneObject root, RockPaperScissorsController game, Giocatore giocatore)
    {
        var isRed = giocatore.IsRosso();
        var (side, up) = (giocatore.Side, -giocatore.Side.Forward);
        (string Picture, Action Choose)[] figures = isRed
            ? [("rock", game.RedChooseRock), ("paper", game.RedChoosePaper), ("cut", game.RedChooseScissor)]
            : [("rock", game.BlueChooseRock), ("paper", game.BlueChoosePaper), ("cut", game.BlueChooseScissor)];

        var panel = root.AddInterface($"{side} cards", CardOrder);
        var row = panel.AddPart("Row", 0, up * 538, 0, 0).InWideWindow(up * 340, -256);
        var cards = new Cards(panel, [], [], []);
        for (var i = 0; i < figures.Length; i++)
        {
            var slot = row.AddPart("Slot", (i - 1) * CardDistance, 0, CardSize.X, CardSize.Y);
            var highlight = slot.AddPart("Highlight", 0, 0, CardSize.X + 26, CardSize.Y + 26);
            highlight.AddPlate(Palette.Sun.Base, 46, Palette.Sun.Lip).IsTouchTarget = false;
            highlight.Active = false;
            var card = slot.AddPart("Card", 0, 0, CardSize.X, CardSize.Y);
            var plate = card.AddPlate(Color.White, 34, side.Colors.Base);
            var icon = card.AddPart("Icon", 0, 2, CardSize.X - 20, CardSize.Y - 24).AddPicture(Sprite.Load($"{Folder}/{figures[i].Picture}-{side.Name}"));
            card.Add<Bottone>().callback.onPress.AddRuntimeListener(figures[i].Choose);
            card.Tag = StageTags.PlaceToGo;
            cards.Buttons.Add(card);
            cards.Highlights.Add(highlight);
            cards.Images.AddRange([plate, icon]);
            root.Add<TapKey>(hand =>
            {
                hand.Side = side;
                hand.Key = Keys[i];
                hand.Target = card;
                hand.Way = KeyWay;
            });
        }

        return cards;
    }

    private static void Watch(RockPaperScissorsSide side, RockPaperScissorsSide other)
    {
        foreach (var figure in side.figures) figure.figure.Eyes.Target = other.hitPosition;
    }

    private static Particles AddEffect(SceneObject root, ParticleShape shape, int count, params Color[] colors) =>
        root.AddBurst(shape, count, EffectOrder, colors).With(size: (0.3f, 0.5f), speed: (6, 9));
}
