namespace Corvane.Lumira.RockPaperScissors;

/// <summary>Two glove puppets in a booth, red's from below and blue's from above.</summary>
internal static class RockPaperScissorsTemplate
{
    private const string Folder = "rock_paper_scissors";

    /// <summary>From the middle of the stage, out of sight.</summary>
    private const float Wrist = 5.5f;

    // From the wrist.
    private const float Neck = 2.25f;
    private const float HeadPlace = 3.2f;

    private const int CountdownOrder = -15;
    private const int BoothOrder = 10;
    private const int CardOrder = 15;
    private const int EffectOrder = 20;

    // Within a hand.
    private const int DressOrder = 0;
    private const int BladeOrder = 1;
    private const int HeadOrder = 2;
    private const int TopOrder = 3;

    private const float CardDistance = 212;

    /// <summary>Lets a mouse be a match for the keys.</summary>
    private const float KeyReach = 0.15f;

    private static readonly Vector2 CardSize = new(190, 144);
    private static readonly HandKey[] Keys = [HandKey.Left, HandKey.Down, HandKey.Right];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_ROCKPAPER",
        prefabName = "RockPaperScissors",
        nome = new StringaTradotta("RockPaperScissors_Nome", ("en", "Rock Paper Scissors")),
        descrizione = new StringaTradotta("RockPaperScissors_Descrizione", ("en", "Two puppets, three heads and many second thoughts.")),
        istruzioni = new StringaTradotta("RockPaperScissors_Istruzioni", ("en", "Choose rock, paper or scissors before the fourth beat. Change your mind as often as you like: your last choice counts. Three wins take the match.")),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        immagineInGioco = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("RockPaperScissors")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Butter);
        root.AddFloor($"{Folder}/floor");
        AddBooth(root, "counter", -3.62f, pivot: 1 - 34 / 364f);
        AddBooth(root, "valance", 3.62f, pivot: 34 / 364f);

        root.Add<RockPaperScissorsController>(game =>
        {
            game.punteggioPerVincere = 3;
            game.intervalloDifficoltaEasy = new Vector2(0, 0.25f);
            game.intervalloDifficoltaMedium = new Vector2(0, 0.34f);
            game.intervalloDifficoltaHard = new Vector2(0, 0.45f);

            game.initialDelay = 0.2f;
            game.swingTime = 0.7f;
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
            game.red = AddSide(root, Giocatore.ROSSO, redCards);
            game.blue = AddSide(root, Giocatore.BLU, blueCards);
            Watch(game.red, game.blue);
            Watch(game.blue, game.red);
        });
    }

    private static void AddBooth(SceneObject root, string picture, float y, float pivot) =>
        root.AddPoint(0, y).Owner.AddPicture($"{Folder}/{picture}", BoothOrder, new Vector2(0.5f, pivot));

    private static TextRenderer AddCountdown(SceneObject root) => new SceneObject("Countdown", root).Add<TextRenderer>(text =>
    {
        text.Size = 1.7f;
        text.Color = Palette.Sun.Shade;
        text.SortingOrder = CountdownOrder;
    });

    private static Cards AddCards(SceneObject root, RockPaperScissorsController game, Giocatore giocatore)
    {
        var isRed = giocatore.IsRosso();
        var (color, up) = isRed ? ("red", -1) : ("blue", 1);
        (string Picture, Action Choose)[] figures = isRed
            ? [("rock", game.RedChooseRock), ("paper", game.RedChoosePaper), ("cut", game.RedChooseScissor)]
            : [("rock", game.BlueChooseRock), ("paper", game.BlueChoosePaper), ("cut", game.BlueChooseScissor)];

        var panel = root.AddInterface($"{color} cards", CardOrder);
        panel.AddPart("Ground", 0, up * 560, 3 * CardDistance, 90).AddPlate(Palette.Grape.Shade, 0).IsTouchTarget = false;
        var cards = new Cards(panel, [], [], []);
        for (var i = 0; i < figures.Length; i++)
        {
            var slot = panel.AddPart("Slot", (i - 1) * CardDistance, up * 548, CardSize.X, CardSize.Y);
            var highlight = slot.AddPart("Highlight", 0, 0, CardSize.X + 26, CardSize.Y + 26);
            highlight.AddPlate(Palette.Sun.Base, 46, Palette.Sun.Lip).IsTouchTarget = false;
            highlight.Active = false;
            var card = slot.AddPart("Card", 0, 0, CardSize.X, CardSize.Y);
            var plate = card.AddPlate(Color.White, 34, Palette.Floors.Shell.Lip);
            var icon = card.AddPart("Icon", 0, 2, CardSize.X - 20, CardSize.Y - 24).AddPicture(Sprite.Load($"{Folder}/{figures[i].Picture}-{color}"));
            card.Add<Bottone>().callback.onPress.AddRuntimeListener(figures[i].Choose);
            card.Tag = "Place to go";
            cards.Buttons.Add(card);
            cards.Highlights.Add(highlight);
            cards.Images.AddRange([plate, icon]);
            root.Add<TapKey>(hand =>
            {
                hand.Side = isRed ? Side.Red : Side.Blue;
                hand.Key = Keys[i];
                hand.Target = card;
                hand.Reach = KeyReach;
            });
        }

        return cards;
    }

    private static RockPaperScissorsSide AddSide(SceneObject root, Giocatore giocatore, Cards cards)
    {
        var isRed = giocatore.IsRosso();
        var (color, up) = isRed ? ("red", 1) : ("blue", -1);
        var hand = new SceneObject($"{color} hand", root);
        hand.Transform.Position2D = new Vector2(0, -up * Wrist);
        hand.Transform.Angle = isRed ? 0 : 180;

        AddUpright(hand, Neck).AddPicture($"{Folder}/dress-{color}", DressOrder, new Vector2(0.5f, isRed ? 710 / 790f : 80 / 790f));
        var head = AddUpright(hand, HeadPlace);
        return new RockPaperScissorsSide
        {
            giocatore = giocatore,
            hand = hand,
            group = hand.Add<SortingGroup>(),
            figures = [AddRock(head, color), AddPaper(head, color), AddScissors(head, color, up)],
            shinePosition = head.Transform,
            hitPosition = head.Transform,
            noPress = AddDreams(head),
            noPressAngle = isRed ? Curve.Smooth((0, 0), (0.7f, -18), (1, -14)) : Curve.Smooth((0, 180), (0.7f, 162), (1, 166)),
            buttons = [.. cards.Buttons],
            highlights = [.. cards.Highlights],
        };
    }

    /// <summary>On the hand, but upright on the screen, wherever the hand comes from.</summary>
    private static SceneObject AddUpright(SceneObject hand, float distance)
    {
        var part = hand.AddPoint(0, distance).Owner;
        part.Transform.Angle = 0;
        return part;
    }

    private static RockHead AddRock(SceneObject parent, string color)
    {
        var rock = new SceneObject("Rock", parent);
        return rock.Add<RockHead>(head =>
        {
            AddFace(head, $"rock-{color}", new Vector2(-0.04f, -0.03f), 1.26f);
            head.gift = rock.LoadPicture($"{Folder}/gift-{color}");
            head.bow = rock.AddPoint(0, 0.98f).Owner;
            head.bow.AddPicture($"{Folder}/bow", TopOrder, new Vector2(0.5f, 0.3f));
            head.bowSound = Elements.Cork();
        });
    }

    private static PaperHead AddPaper(SceneObject parent, string color)
    {
        var paper = new SceneObject("Paper", parent);
        return paper.Add<PaperHead>(head =>
        {
            AddFace(head, $"paper-{color}", new Vector2(0.08f, 0.1f), 1.3f);
            head.dollDistance = 0.86f;
            head.dolls = [.. Enumerable.Range(0, 5).Select(_ =>
            {
                var doll = new SceneObject("Doll", paper).AddFigure($"{Folder}/doll-{color}", HeadOrder, new Vector2(0, 0.36f), 0.52f);
                doll.Eyes.AddMouth(Mouth.Smile);
                return doll;
            })];
            head.scraps = new SceneObject("Scraps", paper).Add<Particles>(scraps =>
            {
                scraps.PlaysOnEnable = false;
                scraps.Rate = 0;
                scraps.Shape = ParticleShape.RoundedSquare;
                scraps.Colors = [Color.White, Palette.Shell.Base, color == "red" ? Palette.Red.Glint : Palette.Blue.Glint];
                scraps.SortingOrder = TopOrder;
                scraps.Size = (0.12f, 0.26f);
                scraps.Lifetime = (0.5f, 0.9f);
                scraps.Speed = (3, 7);
                scraps.Drag = 3;
                scraps.Spin = (90, 360);
                scraps.Tumble = (180, 540);
                scraps.Gravity = new Vector2(0, -9);
            });
        });
    }

    private static ScissorsHead AddScissors(SceneObject parent, string color, int up)
    {
        var scissors = new SceneObject("Scissors", parent);
        return scissors.Add<ScissorsHead>(head =>
        {
            // The blades point to the other side.
            var place = scissors.AddPoint(0, -0.6f * up);
            AddFace(head, $"scissors-{color}", new Vector2(0, 0.2f), 1.35f, place.Owner, up > 0 ? 100 / 250f : 152 / 250f);
            head.screw = place.Owner.AddPoint(0, 0.94f * up);
            head.screw.LocalAngle = up > 0 ? 0 : 180;
            head.left = AddBlade(head.screw, mirrored: false);
            head.right = AddBlade(head.screw, mirrored: true);
            head.stars = AddStars(place.Owner);
        });
    }

    private static Transform AddBlade(Transform screw, bool mirrored)
    {
        var blade = screw.Owner.AddPoint(0, 0);
        blade.Owner.AddPicture($"{Folder}/blade", BladeOrder, new Vector2(0.5f, 70 / 276f)).FlipX = mirrored;
        return blade;
    }

    private static SceneObject AddStars(SceneObject head)
    {
        var ring = new SceneObject("Stars", head);
        ring.Add<ActiveRotation>();
        for (var i = 0; i < 5; i++)
        {
            var place = Rotations.Direction(i * 72) * 1.35f;
            ring.AddPoint(place.X, place.Y).Owner.AddPicture($"{Folder}/star", TopOrder);
        }

        return ring;
    }

    private static void AddFace(PuppetHead head, string picture, Vector2 face, float size, SceneObject? place = null, float feet = 0.5f)
    {
        head.figure = (place ?? head.Owner).AddFigure($"{Folder}/{picture}", HeadOrder, face, size, feet);
        head.figure.Eyes.Head = picture.EndsWith("red", StringComparison.Ordinal) ? Head.Middle : Head.Big;
        head.mouth = head.figure.Eyes.AddMouth(Mouth.Smile);
    }

    private static void Watch(RockPaperScissorsSide side, RockPaperScissorsSide other)
    {
        foreach (var figure in side.figures) figure.figure.Eyes.Target = other.hitPosition;
    }

    private static SceneObject AddDreams(SceneObject head)
    {
        var dreams = head.AddPoint(0.9f, 0.9f).Owner;
        dreams.Active = false;
        dreams.Add<Particles>(letters =>
        {
            letters.Shape = ParticleShape.Sprite;
            letters.Sprite = Sprite.Load($"{Folder}/z");
            letters.SortingOrder = TopOrder;
            letters.Looping = true;
            letters.Rate = 2.5f;
            letters.Lifetime = (1.2f, 1.2f);
            letters.Size = (0.5f, 0.5f);
            letters.Speed = (0.9f, 0.9f);
            letters.Direction = 50;
            letters.Spread = 12;
            letters.SizeOverLife = Curve.Smooth((0, 0.3f), (1, 1));
            letters.AlphaOverLife = Curve.Smooth((0, 0), (0.15f, 1), (0.7f, 1), (1, 0));
        });
        return dreams;
    }

    private static Particles AddEffect(SceneObject root, ParticleShape shape, int count, params Color[] colors) =>
        new SceneObject("Effect", root).Add<Particles>(burst =>
        {
            burst.PlaysOnEnable = false;
            burst.Rate = 0;
            burst.Burst = count;
            burst.Shape = shape;
            burst.Colors = colors;
            burst.SortingOrder = EffectOrder;
            burst.Size = (0.3f, 0.5f);
            burst.Lifetime = (0.4f, 0.6f);
            burst.Speed = (6, 9);
            burst.Drag = 4;
            burst.Spin = (60, 240);
        });

    /// <summary>A side's three buttons and what belongs to them, by figure.</summary>
    private sealed record Cards(SceneObject Panel, List<SceneObject> Buttons, List<SceneObject> Highlights, List<Graphic> Images);
}
