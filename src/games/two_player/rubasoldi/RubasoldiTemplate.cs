/*
 * Sets up the whole money game: Entry describes it for the catalogue, and Build fills the scene
 * under its root. One ControllerRubasoldi is configured there and passed to the helpers, so that
 * bins, table and money report to the same one. The bins have to exist before the hands, which
 * take their side's bin as a target. Arms, coins, notes and torn notes are templates, put together
 * by their own build methods. In play, Trascinabile moves the money, RampinoRubasoldi draws the
 * pulls, and Cassaforte is given the money that touches its opening.
 */
namespace Corvane.Lumira.Rubasoldi;

/// <summary>Two raccoons in dustbins at the ends of a lamplit yard, red's below and blue's above.</summary>
internal static class RubasoldiTemplate
{
    private const string Folder = "rubasoldi";

    /// <summary>The computer pulls to a point at the upper end of this.</summary>
    private const float ScreenHeight = 20;

    private const int ArmOrder = 2;
    private const int BinOrder = 10;
    private const int MoneyOrder = 30;
    private const int PawOrder = 40;

    /// <summary>
    /// Size of the arm pool. Trascinabile looks up an arm for a grab and skips the drawing when the
    /// controller finds none.
    /// </summary>
    private const int Arms = 16;

    /// <summary>Height of the dog's eyes, from the middle of a banknote.</summary>
    private const float FaceHeight = 0.9f;

    /// <summary>Size of the dog's eyes.</summary>
    private const float FaceSize = 0.8f;

    /// <summary>Speed of the glove with money in it, where two play: a mouse is a match for it.</summary>
    private const float KeySpeed = 480;
    /// <summary>
    /// Used when Hands.OnePlayer is true, where no second person has to keep up with the glove.
    /// </summary>
    private const float KeySpeedAlone = 860;

    /// <summary>In the paw's picture.</summary>
    private static readonly Vector2 FingerTips = new(0.5f, 0.8f);

    /// <summary>Heights of the bins' rims.</summary>
    private const float BlueRim = 7.4f;
    /// <summary>
    /// The sign counts too: AddBin copies it to put the opening at the lower or the upper end of
    /// the yard.
    /// </summary>
    private const float RedRim = -7.9f;

    /// <summary>From the middle of the table to where money touches a bin, or the raccoon in it.</summary>
    private const float BinEdge = 5.7f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "20_RUBASOLDI",
        prefabName = "Rubasoldi",
        nome = new StringaTradotta("Rubber Money"),
        descrizione = new StringaTradotta("Two raccoons, one pile of money, and notes made of rubber."),
        instructions = new StringaTradotta("Drag money into your bin: coins count 1, notes 3. If you both pull at a note, it rips. Twenty points win."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("Rubasoldi")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night, ScreenHeight);
        camera.LiesDown = true;
        root.AddFloor($"{Folder}/floor");
        root.Add<ControllerRubasoldi>(game =>
        {
            // The instructions in Entry spell this number out, so the two must change together.
            game.punteggioPerVincere = 20;
            game.rampiniMassimiEasyModeCPU = 1;
            game.rampiniMassimiMediumModeCPU = 2;
            game.rampiniMassimiHardModeCPU = 3;
            game.intervalloTempoReazioneEasyCPU = new Vector2(1.2f, 2.2f);
            game.intervalloTempoReazioneMediumCPU = new Vector2(0.77f, 1.3f);
            game.intervalloTempoReazioneHardCPU = new Vector2(0.6f, 1.1f);
            game.sogliaSpawn = 0.2f;

            game.telecamera = camera;
            game.latoSinistro = root.AddPoint(-3.2f, 0);
            game.latoDestro = root.AddPoint(3.2f, 0);
            // Torn notes go in here as well, when Trascinabile.StrappaBanconota makes them.
            game.containerSoldi = new SceneObject("Money", root).Transform;
            game.particellaSpawn = AddSplash(root);
            game.poolRampini = new SceneObject("Arms", root).Add<PoolSystem>(pool =>
            {
                pool.template = new Template("Arm", BuildArm);
                pool.numeroOggetti = Arms;
                pool.onReady += game.PrendiRampini;
            });

            game.prefabMoneta = new Template("Coin", coin => BuildCoin(coin, game));
            game.prefabBanconota = new Template("Banknote", note => BuildNote(note, game));
            game.cassaforteRossa = AddBin(root, game, Giocatore.ROSSO);
            game.cassaforteBlu = AddBin(root, game, Giocatore.BLU);
            AddTable(root, game);
            AddHand(root, game, Side.Red, game.cassaforteRossa);
            AddHand(root, game, Side.Blue, game.cassaforteBlu);
        });
    }

    /// <summary>A glove that hops from item to item and, with one in its fingers, to its own bin.</summary>
    private static void AddHand(SceneObject root, ControllerRubasoldi game, Side side, Cassaforte bin) => root.Add<HopKeys>(hand =>
    {
        hand.Side = side;
        hand.Gesture = HandGesture.Drag;
        hand.DragSpeed = Hands.OnePlayer ? KeySpeedAlone : KeySpeed;
        // The lambda reads the state whenever it is called: a hand that holds something is offered
        // its own bin alone, a free one the money.
        hand.Choices = () => game.IsHeldBy(hand) ? [bin.Owner] : game.Money;
    });

    /// <summary>
    /// One layer below the money, so the stars burst out from behind it.
    /// </summary>
    private static Particles AddSplash(SceneObject root) =>
        root.AddBurst(ParticleShape.Star, count: 10, MoneyOrder - 1, Color.White, Palette.Sun.Base).With(size: (0.5f, 0.8f), speed: (8, 12));

    private static void AddTable(SceneObject root, ControllerRubasoldi game)
    {
        var slaps = new SceneObject("Table", root).Add<TavoloRubasoldi>(t =>
        {
            t.controllerLivello = game;
            t.SlapSound = Things.Slap();
        });
        // The press area covers the money too. TavoloRubasoldi therefore waits a frame and stays
        // quiet if the same finger is by then among the controller's grabs.
        root.AddWholeScreen().eventiTocco.onPress += slaps.AggiungiTocco;
    }

    private static Cassaforte AddBin(SceneObject root, ControllerRubasoldi game, Giocatore giocatore)
    {
        var (color, rim) = giocatore.IsRosso() ? ("red", RedRim) : ("blue", BlueRim);
        var bin = root.AddItem(0, rim);
        var look = new SceneObject("Look", bin).InWideWindow(0.25f, -0.6f);
        // The raccoon and its tail, at BinOrder + 1, sit between this hole and the bin's front at
        // + 2. Paws and lid come in front of both.
        look.AddPicture($"{Folder}/hole-{color}", BinOrder);
        // The anchor is at 1 - 20/150, about 0.87 of the picture's height.
        look.AddPicture($"{Folder}/bin-{color}", BinOrder + 2, new Vector2(0.5f, 1 - 20 / 150f));
        var paws = new SceneObject("Paws", look);
        paws.AddPicture($"{Folder}/paws", BinOrder + 3, new Vector2(0.5f, 0.4f));
        var lid = look.AddItem(0, 0);
        lid.AddPicture($"{Folder}/lid-{color}", BinOrder + 4, new Vector2(0.5f, 0.4f));
        var tail = look.AddItem(0, 0);
        tail.AddPicture($"{Folder}/tail", BinOrder + 1, new Vector2(0.5f, 0.1f));

        var raccoon = look.AddItem(0, 0.65f);
        var head = raccoon.AddFigure($"{Folder}/raccoon", BinOrder + 1, face: new Vector2(0, 0.18f), faceSize: 1.6f, feet: 0.4f);
        head.Eyes.Head = giocatore.Side.Head;
        return bin.Add<Cassaforte>(safe =>
        {
            safe.giocatore = giocatore;
            safe.controllerLivello = game;
            safe.suonoSoldi = Things.Coin();
            // Must be on the same object as Cassaforte: Trascinabile.OnTriggerEntered looks for
            // the safe on the owner of the collider that it met.
            safe.Opening = bin.Add<BoxCollider2D>(box =>
            {
                box.IsTrigger = true;
                // Covers the strip from BinEdge to the end of the screen: 10 - 5.7 = 4.3 high, and
                // 40 wide.
                box.Size = new Vector2(2 * ScreenHeight, ScreenHeight / 2 - BinEdge);
                // The strip's middle is (10 + 5.7) / 2 = 7.85 from the table's middle. Taking off
                // the rim makes that relative to the bin: 7.85 - 7.4 = 0.45 for blue, -7.85 + 7.9
                // = 0.05 for red.
                box.Offset = new Vector2(0, MathF.CopySign((ScreenHeight / 2 + BinEdge) / 2, rim) - rim);
            });
            safe.Raccoon = raccoon.Add<Raccoon>(p =>
            {
                p.controllerLivello = game;
                p.Head = head;
                p.Paws = paws;
                p.Tail = tail;
                p.Lid = lid;
                p.LidSound = Things.Pan();
            });
        });
    }

    private static void BuildArm(SceneObject arm)
    {
        var (paw, grip) = (new SceneObject("Paw", arm), new SceneObject("Grip", arm));
        arm.Add<RampinoRubasoldi>(hook =>
        {
            hook.zampa = paw.Transform;
            hook.dito = grip.Transform;
            // Anchored at the fingertips, because SetPosizioni puts this transform on the point of
            // the hold and turns it there.
            hook.zampaSpriteRenderer = paw.AddPicture($"{Folder}/paw", PawOrder, FingerTips);
            hook.ditoSpriteRenderer = grip.AddPicture($"{Folder}/grip", ArmOrder + 1);
            hook.linea = arm.Add<LineRenderer>(line =>
            {
                line.StartWidth = 0.26f;
                line.EndWidth = 0.26f;
                line.SortingOrder = ArmOrder;
            });
        });
    }

    private static void BuildCoin(SceneObject coin, ControllerRubasoldi game)
    {
        // A child of its own, since Trascinabile.Lean turns the coin itself.
        var picture = new SceneObject("Picture", coin);
        picture.Add<StaysUpright>();
        picture.AddPicture($"{Folder}/coin", MoneyOrder, new Vector2(0.5f, 80 / 146f));
        var shape = coin.Add<CircleCollider2D>(circle => circle.Radius = 0.95f);
        // Has to be set before the first frame, when Trascinabile copies it to velocitaIniziale;
        // after that OnFrame overwrites velocita. Held, a coin glides at 1.5 × 2.2 = 3.3, a note
        // at 1.5 × 0.6 = 0.9.
        AddGrab(coin, game, shape, money => money.velocita = 2.2f);
    }

    private static void BuildNote(SceneObject note, ControllerRubasoldi game)
    {
        // Stretching changes the paper, not this box, which is given its size here.
        var shape = note.Add<BoxCollider2D>(box => box.Size = new Vector2(2.1f, 3.1f));
        var picture = new SceneObject("Paper", note);
        // Sorts the paper and the dog's eyes as one, so that overlapping notes don't mix their
        // parts.
        picture.Add<SortingGroup>(group => group.SortingOrder = MoneyOrder);
        var paper = picture.Add<RubberRenderer>(rubber =>
        {
            rubber.Sprite = picture.LoadPicture($"{Folder}/note");
            rubber.FirmEnd = 0.42f;
        });
        AddGrab(note, game, shape, money =>
        {
            money.velocita = 0.6f;
            money.suonoStrappo = Elements.Crumple().And(Things.Boing(), after: 0.3f, volume: 0.4f);
            money.prefabBanconotaStrappata = new Template("Torn banknote", BuildTornNote);
            // Having a mesh is what makes money a banknote for Trascinabile: it is then gripped
            // higher up, stretches and can tear.
            money.mesh = picture.Add<RubberNote>(rubber =>
            {
                rubber.Paper = paper;
                rubber.Dog = picture.AddFace(size: FaceSize);
                rubber.Dog.Owner.Add<StaysUpright>();
                // Turns a distance from the middle into a share from the lower edge: on paper 3.6
                // high it would be 0.5 + 0.9 / 3.6 = 0.75. The sprite must be loaded by now.
                rubber.EyeHeight = 0.5f + FaceHeight / paper.Sprite!.Size.Y;
                // RubberNote sets volume and pitch from the stretch: at 1.2 the volume is 3 × (1.2
                // - 1.03) = 0.51.
                rubber.Creak = picture.AddLoop(Things.Creak(), 0);
            });
        });
    }

    private static void AddGrab(SceneObject item, ControllerRubasoldi game, Collider2D shape, Action<Trascinabile> configure)
    {
        shape.IsTrigger = true;
        item.Tag = StageTags.ThingToCarry;
        var money = item.Add<Trascinabile>(money =>
        {
            money.controllerLivello = game;
            money.colliderOggetto = shape;
            money.GrabSound = Elements.Swish();
            // Runs after the shared settings, so a coin or a note can override them.
            configure(money);
        });
        var area = item.Add<Touchable>();
        area.eventiTocco.onPress += money.OnPress;
        area.eventiTocco.onRelease += money.OnRelease;
        // A cancelled touch has to let go as well, or its pull would stay in the list. OnRelease
        // ignores touches that aren't in it.
        area.eventiTocco.onCancel += money.OnRelease;
        area.ExpectsPull();
    }

    private static void BuildTornNote(SceneObject note) => note.Add<BanconotaStrappata>(torn =>
    {
        torn.pezzoUno = AddHalf(note, "note-top");
        torn.pezzoDue = AddHalf(note, "note-bottom");
        torn.potenzaGravita = 14;
        // Same height and size as on the whole note, one layer above the paper. It hangs on the
        // upper half, which must exist by now.
        var dog = torn.pezzoUno.Owner.AddFace(new Vector2(0, FaceHeight), FaceSize, MoneyOrder + 1);
        dog.Owner.Add<StaysUpright>();
        dog.Mood = Mood.Ouch;
    });

    private static Body2D AddHalf(SceneObject note, string picture)
    {
        var half = new SceneObject("Half", note);
        new SceneObject("Picture", half).AddPicture($"{Folder}/{picture}", MoneyOrder);
        return half.Add<Body2D>(body =>
        {
            // The world's gravity leaves the halves alone, and the drag slows whatever speed they
            // are given.
            body.GravityScale = 0;
            body.Drag = 4;
        });
    }
}
