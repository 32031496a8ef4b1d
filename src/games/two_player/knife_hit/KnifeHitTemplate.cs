namespace Corvane.Lumira.KnifeHit;

/// <summary>Petals for knives, a flower's head for the target: red's Dot and blue's Box toss them from below and above.</summary>
internal static class KnifeHitTemplate
{
    private const int Throws = 6;
    private const int Slots = 10;

    /// <summary>From the middle of the flower to that of a petal in it.</summary>
    private const float PetalDistance = 1.37f;

    private const float ReadyDistance = 3f;
    private const float FigureDistance = 4.2f;
    private const float FigureSize = 1.2f;

    private const int SepalOrder = 0;
    private const int LipOrder = 1;
    private const int PetalOrder = 2;
    private const int HeadOrder = 3;
    private const int FigureOrder = 10;
    private const int EffectOrder = 20;

    /// <summary>Petals that are not thrown yet meet nothing.</summary>
    private const string WaitingLayer = "Waiting petals";

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "3_KNIFEHIT",
        prefabName = "KnifeHit",
        nome = new StringaTradotta("Petal Toss"),
        descrizione = new StringaTradotta("Loves me, loves me not, missed."),
        instructions = new StringaTradotta("Tap to toss a petal into a gap of the flower. If it touches another one, it falls off. 20 petals win."),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("KnifeHit")]
    private static void Build(SceneObject root)
    {
        Physics2D.IgnoreLayers(Layers.Get(WaitingLayer), Layers.Default);
        var camera = root.AddCamera(Palette.Floors.Mint);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(Vector2.Zero, new Vector2(5, 9.7f)));
        root.AddFloor("knife_hit/floor");

        var (head, nextHead) = AddFlower(root, camera);
        root.Add<KnifeHitController>(game =>
        {
            SetRules(game);
            game.Red = AddSide(root, Giocatore.ROSSO, Palette.Red, "red");
            game.Blue = AddSide(root, Giocatore.BLU, Palette.Blue, "blue");
            game.Red.Eyes.Target = head.Transform;
            game.Blue.Eyes.Target = head.Transform;
            game.bot = AddBot(root);
            game.defaultKnives = AddSlots(head);
            game.placeholderKnives = AddSlots(nextHead);
            AddEffects(root, game);
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.AddHalf(side).eventiTocco.onPress += _ => KnifeHitController.instance.Press(side);
            root.Add<TapKey>(hand => hand.Side = side);
        }
    }

    /// <summary>The next head waits to take the first one's place.</summary>
    private static (SceneObject Head, SceneObject NextHead) AddFlower(SceneObject root, Camera camera)
    {
        var flower = new SceneObject("Flower", root);

        // Whoever throws without looking finds the gaps neither sooner nor later than the other side.
        flower.Transform.Angle = Randomness.Range(0f, 360f);
        var head = AddHead(flower, root);
        var nextHead = AddHead(root, root);
        nextHead.Active = false;
        flower.Add<Trunk>(trunk =>
        {
            trunk.wood = head.Transform;
            trunk.knifeParent = head.Transform;
            trunk.nextWood = nextHead.Transform;
            trunk.Middle = head.Find("Middle")!;
            trunk.Eyes = head.GetInChildren<Eyes>()!;
            trunk.cam = camera;

            // Out of sight in the widest window, too.
            trunk.distanceToDisappear = 14;
        });
        return (head, nextHead);
    }

    private static void SetRules(KnifeHitController game)
    {
        game.punteggioPerVincere = 20;
        game.intervalloDifficoltaEasy = new Vector2(0.72f, 0.9f);
        game.intervalloDifficoltaMedium = new Vector2(0.88f, 1);
        game.intervalloDifficoltaHard = new Vector2(0.82f, 1);
        game.throwCount = Throws;
        game.spawnTime = 0.25f;
        game.flyTime = 0.1f;
        game.respawnCooldown = 0.45f;
        game.knifeBounceMinMaxVelocity = new Vector2(6, 8);
        game.knifeBounceMinMaxRotation = new Vector2(300, 600);

        game.easyRotation = new Rotator(0.4f, new(90, 5), new(-90, 5));
        game.mediumRotation = new Rotator(0.4f, new(120, 4), new(160, 2), new(-120, 4), new(-160, 2));
        game.hardRotation = new Rotator(0.4f, new(150, 3), new(-190, 3), new(110, 2), new(200, 3), new(-130, 2));
        game.knivesEasy = new KnifeChoice("05", ["05", "27", "4"]);
        game.knivesMedium = new KnifeChoice("05", ["036", "27", "158"]);
        game.knivesHard = new KnifeChoice("036", ["0257", "158", "0369"]);
        game.knivesPVP = new KnifeChoice("05", ["036", "27", "158", "1"]);
    }

    private static void AddEffects(SceneObject root, KnifeHitController game)
    {
        game.trunkFullEffect = AddEffect(root, 0, ParticleShape.Confetti, Palette.Sun.Glint, Color.White, Palette.Grape.Light, Palette.Tangerine.Light);
        game.trunkFullEffect.Burst = 40;
        game.trunkFullEffect.Speed = (8, 16);
        game.throwSound = Elements.Swish();
        game.scoreSound = Things.ArrowNow();
        game.missSound = Things.Boing();
        game.trunkFlySound = Voices.Sneeze(Head.Big).And(Elements.Whoosh(), after: 0.4f);
    }

    private static SceneObject AddHead(SceneObject parent, SceneObject root)
    {
        var head = new SceneObject("Head", parent);
        head.AddPicture("knife_hit/sepals", SepalOrder);
        var middle = new SceneObject("Middle", head);
        var disc = new SceneObject("Disc", middle).AddPicture("knife_hit/disc", HeadOrder);

        // The light stays where it is while the flower turns.
        disc.Owner.Add<StaysUpright>();
        disc.Owner.Add<CopiaAttributi>(upright =>
        {
            upright.target = root.Transform;
            upright.copiesPosition = false;
        });
        middle.AddFace(new Vector2(0, 0.14f), 1.12f, HeadOrder + 1).AddMouth(Mouth.Smile);
        return head;
    }

    private static SceneObject[] AddSlots(SceneObject head) => [.. Enumerable.Range(0, Slots).Select(slot =>
    {
        var angle = slot * 360f / Slots;
        var petal = new SceneObject("Slot", head) { Active = false };
        petal.Transform.LocalPosition = new Vector3(Rotations.Direction(angle) * PetalDistance, 0);
        petal.Transform.LocalAngle = angle + 90;
        AddPetal(petal, "white", Palette.Shell);
        AddCollider(petal);
        return petal;
    })];

    private static KnifeHitSide AddSide(SceneObject root, Giocatore giocatore, ColorRamp colors, string petal)
    {
        var up = -giocatore.Side.Forward;
        var standing = root.AddItem(0, up * FigureDistance);
        standing.Add<StaysUpright>();
        standing.Transform.LocalScale = new Vector3(FigureSize);
        var person = standing.AddItem(0, -0.45f).AddLeader(giocatore.Side, FigureOrder);
        person.Eyes.AddMouth();
        return new KnifeHitSide
        {
            Player = giocatore,
            KnifeTemplate = new Template("Petal", knife => BuildKnife(knife, giocatore, colors, petal)),
            PreSpawnPoint = new Vector3(0, up * FigureDistance, 0),
            SpawnPoint = new Vector3(0, up * ReadyDistance, 0),
            DestinyPoint = new Vector3(0, up * PetalDistance, 0),
            Dots = AddMarkers(root, up, petal, size: 0.4f),
            Accepts = AddMarkers(root, up, "hit-" + petal),
            Misses = AddMarkers(root, up, "miss"),
            ScoreEffect = AddEffect(root, up * PetalDistance, ParticleShape.Star, colors.Glint, Color.White),
            MissEffect = AddEffect(root, up * (PetalDistance + 0.6f), ParticleShape.Dot, Color.White),
            Figure = person,
        };
    }

    private static void BuildKnife(SceneObject petal, Giocatore giocatore, ColorRamp colors, string picture)
    {
        petal.Layer = Layers.Get(WaitingLayer);
        petal.Transform.Angle = giocatore.Side.Angle;
        petal.Add<Knife>(knife =>
        {
            knife.color = giocatore;
            knife.Body = petal.Add<Body2D>(body =>
            {
                body.GravityScale = 0;
                body.AngularDrag = 0;
            });
            knife.boxCollider = AddCollider(petal);
            knife.boxCollider.IsTrigger = true;
            knife.Picture = AddPetal(petal, picture, colors);
            knife.Trail = petal.AddTrail(0.5f, colors.Glint, SepalOrder);
            knife.Trail.Emitting = false;
        });
    }

    /// <summary>Where a petal is widest. Those that barely touch may stay.</summary>
    private static BoxCollider2D AddCollider(SceneObject petal) => petal.Add<BoxCollider2D>(box =>
    {
        box.Size = new Vector2(0.445f, 0.22f);
        box.Offset = new Vector2(0, -0.18f);
    });

    /// <summary>Adds a petal, whose tip points up.</summary>
    private static SceneObject AddPetal(SceneObject parent, string picture, ColorRamp colors)
    {
        var petal = new SceneObject("Picture", parent);
        petal.AddPicture($"knife_hit/{picture}", PetalOrder);
        var lip = petal.AddPicture($"knife_hit/{picture}", LipOrder);
        lip.Color = new Color(colors.Lip.R / colors.Base.R, colors.Lip.G / colors.Base.G, colors.Lip.B / colors.Base.B);
        lip.Hang = 0.06f;
        return petal;
    }

    /// <summary>In a row, with the figure in its middle.</summary>
    private static SceneObject[] AddMarkers(SceneObject root, int up, string picture, float size = 1.2f) =>
        [.. Enumerable.Range(0, Throws).Select(number =>
        {
            var marker = new SceneObject("Marker", root) { Active = false };
            var place = number - (Throws - 1) / 2f;
            marker.Transform.Position2D = new Vector2(0.54f * place + 0.85f * MathF.Sign(place), up * FigureDistance);
            marker.Add<StaysUpright>();
            marker.Transform.LocalScale = new Vector3(size);
            marker.AddPicture($"knife_hit/{picture}", FigureOrder);
            marker.Add<Transizione>();
            return marker;
        })];

    private static KnifeHitBot AddBot(SceneObject root)
    {
        var computer = new SceneObject("Computer", root);
        return computer.Add<KnifeHitBot>(bot =>
        {
            bot.left = AddZone(computer, 32);
            bot.right = AddZone(computer, -32);
            bot.delayAtSpeed100 = 0.18f;
            bot.delayAtSpeed260 = 0.03f;
        });
    }

    /// <param name="angle">From the landing spot, anticlockwise.</param>
    private static KnifeHitCollider AddZone(SceneObject computer, float angle)
    {
        var zone = new SceneObject("Zone", computer);
        zone.Transform.Position2D = Rotations.Direction(90 + angle) * PetalDistance;
        zone.Transform.Angle = angle;
        zone.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(0.6f, 0.5f);
            box.IsTrigger = true;
        });
        return zone.Add<KnifeHitCollider>();
    }

    private static Particles AddEffect(SceneObject root, float y, ParticleShape shape, params Color[] colors)
    {
        var effect = new SceneObject("Effect", root);
        effect.Transform.Position = new Vector3(0, y, 0);
        return effect.AddBurst(shape, count: 8, EffectOrder, colors);
    }
}
