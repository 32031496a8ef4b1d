namespace Corvane.Lumira.KnifeHit;

/// <summary>Petals for knives, a flower's head for the target: red's Dot and blue's Box toss them from below and above.</summary>
internal static class KnifeHitTemplate
{
    /// <summary>The pictures' own pixels a unit: the camera's ten units are the playfield's 1280 pixels.</summary>
    private const float PixelsPerUnit = 128;

    private const int Throws = 6;
    private const int Slots = 10;

    /// <summary>From the middle of the flower to that of a petal in it.</summary>
    private const float PetalDistance = 1.37f;

    private const float ReadyDistance = 3.08f;
    private const float FigureDistance = 4.33f;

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
        id = "8_KNIFEHIT",
        prefabName = "KnifeHit",
        nome = new StringaTradotta("KnifeHit_Nome", ("en", "Petal Toss")),
        descrizione = new StringaTradotta("KnifeHit_Descrizione", ("en", "Toss your petals into the gaps of a spinning flower.")),
        istruzioni = new StringaTradotta("KnifeHit_Istruzioni", ("en", "Wait for a gap and toss a petal onto the flower. One that touches another falls off. The first to land 20 wins.")),
        immagineHeader = Sprite.Load("knife_hit/header"),
        immagineInGioco = Sprite.Load("knife_hit/play"),
        coloreSfondoGioco = Palette.Floors.Mint.Base,
    };

    [Template("KnifeHit")]
    private static void Build(SceneObject root)
    {
        Physics2D.IgnoreLayers(Layers.Get(WaitingLayer), Layers.Default);
        var camera = new SceneObject("Camera", root).Add<Camera>(c => c.Background = Palette.Floors.Mint.Base);
        AddPicture(new SceneObject("Floor", root), "floor", order: -10);

        var flower = new SceneObject("Flower", root);
        var (head, nextHead) = (AddHead(flower, root), AddHead(root, root));
        nextHead.Active = false;
        flower.Add<Trunk>(trunk =>
        {
            (trunk.wood, trunk.knifeParent, trunk.nextWood) = (head.Transform, head.Transform, nextHead.Transform);
            (trunk.middle, trunk.eyes) = (head.Find("Middle")!, head.GetInChildren<Eyes>()!);
            trunk.cam = camera.Transform;

            // Out of sight in the widest window, too.
            trunk.distanceToDisappear = 14;
        });

        root.Add<KnifeHitController>(game =>
        {
            game.punteggioPerVincere = 20;
            game.intervalloDifficoltaEasy = new Vector2(0.35f, 0.6f);
            game.intervalloDifficoltaMedium = new Vector2(0.6f, 0.8f);
            game.intervalloDifficoltaHard = new Vector2(0.68f, 0.9f);
            (game.throwCount, game.spawnTime, game.flyTime) = (Throws, 0.25f, 0.1f);
            (game.respawnCooldown, game.resetCooldown) = (0.2f, 0.2f);
            game.knifeBounceMinMaxVelocity = new Vector2(6, 8);
            game.knifeBounceMinMaxRotation = new Vector2(300, 600);

            game.red = AddSide(root, Giocatore.ROSSO, Palette.Red, "red", "dot");
            game.blue = AddSide(root, Giocatore.BLU, Palette.Blue, "blue", "box");
            game.red.eyes.Target = game.blue.eyes.Target = head.Transform;
            game.bot = AddBot(root);
            (game.defaultKnives, game.placeholderKnives) = (AddSlots(head), AddSlots(nextHead));

            game.easyRotation = new Rotator(0.6f, new(90, 5), new(-90, 5));
            game.mediumRotation = new Rotator(0.6f, new(120, 4), new(160, 2), new(-120, 4), new(-160, 2));
            game.hardRotation = new Rotator(0.5f, new(150, 3), new(-190, 3), new(110, 2), new(200, 3), new(-130, 2));
            game.knivesEasy = new KnifeChoice("05", ["05", "27", "4"]);
            game.knivesMedium = new KnifeChoice("05", ["036", "27", "158"]);
            game.knivesHard = new KnifeChoice("036", ["0257", "158", "0369"]);
            game.knivesPVP = new KnifeChoice("05", ["036", "27", "158", "1"]);

            game.trunkFullEffect = AddEffect(root, 0, ParticleShape.Confetti, Palette.Sun.Glint, Color.White, Palette.Grape.Light, Palette.Tangerine.Light);
            (game.trunkFullEffect.Burst, game.trunkFullEffect.Speed) = (40, (8, 16));
            game.throwSound = Sounds.Swish();
            game.scoreSound = Sounds.Pop(1.2f);
            game.missSound = Sounds.Boing(1.3f);
            game.trunkFlySound = Sounds.Whoosh(length: 0.8f);
        });

        root.Add<TapKey>(hand => hand.Side = Side.Red);
        root.Add<TapKey>(hand => hand.Side = Side.Blue);
    }

    private static SceneObject AddHead(SceneObject parent, SceneObject root)
    {
        var head = new SceneObject("Head", parent);
        AddPicture(new SceneObject("Sepals", head), "sepals", SepalOrder);
        var middle = new SceneObject("Middle", head);
        var disc = AddPicture(new SceneObject("Disc", middle), "disc", HeadOrder);

        // The light stays where it is while the flower turns.
        disc.Owner.Add<CopiaAttributi>(upright => (upright.target, upright.copiaPosizione) = (root.Transform, false));
        AddFace(middle, new Vector2(0, 0.14f), 1.12f, HeadOrder + 1, smiles: true);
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

    private static KnifeHitSide AddSide(SceneObject root, Giocatore giocatore, ColorRamp colors, string petal, string figure)
    {
        var up = giocatore.IsRosso() ? -1 : 1;
        var body = new SceneObject(figure, root);
        body.Transform.Position2D = new Vector2(0, up * FigureDistance - 0.45f);
        AddPicture(body, figure, FigureOrder, 183, pivot: new Vector2(0.5f, 0.13f));
        return new KnifeHitSide
        {
            giocatore = giocatore,
            knife = new Template("Petal", knife => BuildKnife(knife, giocatore, colors, petal)),
            knifePreSpawnPoint = new Vector3(0, up * FigureDistance, 0),
            knifeSpawnPoint = new Vector3(0, up * ReadyDistance, 0),
            knifeDestinyPoint = new Vector3(0, up * PetalDistance, 0),
            dots = AddMarkers(root, up, petal, 400),
            accepts = AddMarkers(root, up, "hit-" + petal),
            misses = AddMarkers(root, up, "miss"),
            scoreEffect = AddEffect(root, up * PetalDistance, ParticleShape.Star, colors.Glint, Color.White),
            missEffect = AddEffect(root, up * (PetalDistance + 0.6f), ParticleShape.Dot, Color.White),
            figure = body.Add<SquashStretch>(squash => squash.intensita = 0.12f),
            eyes = AddFace(body, new Vector2(0, 0.52f), 0.72f, FigureOrder + 1),
        };
    }

    private static void BuildKnife(SceneObject petal, Giocatore giocatore, ColorRamp colors, string picture)
    {
        petal.Layer = Layers.Get(WaitingLayer);
        petal.Transform.Angle = giocatore.IsRosso() ? 0 : 180;
        petal.Add<Knife>(knife =>
        {
            knife.color = giocatore;
            knife.body = petal.Add<Body2D>(body => (body.GravityScale, body.AngularDrag) = (0, 0));
            knife.boxCollider = AddCollider(petal);
            knife.boxCollider.IsTrigger = true;
            knife.picture = AddPetal(petal, picture, colors);
            knife.trail = petal.Add<TrailRenderer>(trail =>
            {
                (trail.Emitting, trail.Lifetime, trail.StartWidth, trail.SortingOrder) = (false, 0.12f, 0.5f, SepalOrder);
                (trail.StartColor, trail.EndColor) = (colors.Glint.WithAlpha(0.6f), colors.Glint.WithAlpha(0));
            });
        });
    }

    /// <summary>Petals may overlap at their wide ends.</summary>
    private static BoxCollider2D AddCollider(SceneObject petal) => petal.Add<BoxCollider2D>(box => box.Size = new Vector2(0.28f, 0.5f));

    /// <summary>Its tip points up.</summary>
    private static SceneObject AddPetal(SceneObject parent, string picture, ColorRamp colors)
    {
        var petal = new SceneObject("Picture", parent);
        AddPicture(petal, picture, PetalOrder);
        var lip = AddPicture(new SceneObject("Lip", petal), picture, LipOrder);
        lip.Color = new Color(colors.Lip.R / colors.Base.R, colors.Lip.G / colors.Base.G, colors.Lip.B / colors.Base.B);
        lip.Owner.Add<Segui>(below => (below.target, below.offset) = (petal.Transform, new Vector3(0, -0.06f, 0)));
        return petal;
    }

    /// <summary>In a row, with the figure in its middle.</summary>
    private static SceneObject[] AddMarkers(SceneObject root, int up, string picture, float pixelsPerUnit = PixelsPerUnit) =>
        [.. Enumerable.Range(0, Throws).Select(number =>
        {
            var marker = new SceneObject("Marker", root) { Active = false };
            var place = number - (Throws - 1) / 2f;
            marker.Transform.Position2D = new Vector2(0.5f * place + 0.85f * MathF.Sign(place), up * FigureDistance);
            AddPicture(marker, picture, FigureOrder, pixelsPerUnit);
            marker.Add<Transizione>();
            return marker;
        })];

    private static KnifeHitBot AddBot(SceneObject root)
    {
        var computer = new SceneObject("Computer", root);
        return computer.Add<KnifeHitBot>(bot =>
        {
            (bot.left, bot.right) = (AddZone(computer, 32), AddZone(computer, -32));
            (bot.delayAtSpeed100, bot.delayAtSpeed260) = (0.21f, 0.05f);
        });
    }

    /// <param name="angle">From the landing spot, anticlockwise.</param>
    private static KnifeHitCollider AddZone(SceneObject computer, float angle)
    {
        var zone = new SceneObject("Zone", computer);
        zone.Transform.Position2D = Rotations.Direction(90 + angle) * PetalDistance;
        zone.Transform.Angle = angle;
        zone.Add<BoxCollider2D>(box => (box.Size, box.IsTrigger) = (new Vector2(0.48f, 0.5f), true));
        return zone.Add<KnifeHitCollider>();
    }

    private static Eyes AddFace(SceneObject parent, Vector2 place, float size, int order, bool smiles = false)
    {
        var face = new SceneObject("Face", parent);
        face.Transform.LocalPosition = new Vector3(place, 0);
        face.Transform.LocalScale = new Vector3(size);
        var eyes = face.Add<Eyes>(eyes => eyes.SortingOrder = order);
        var smile = smiles ? AddMouth(face, "smile", -0.38f, order) : null;
        face.Add<Mouths>(m => (m.eyes, m.mouths) = (eyes, [smile, smile, AddMouth(face, "gasp", -0.42f, order), AddMouth(face, "laugh", -0.37f, order)]));
        return eyes;
    }

    private static SceneObject AddMouth(SceneObject face, string picture, float y, int order)
    {
        var mouth = new SceneObject("Mouth", face) { Active = false };
        mouth.Transform.LocalPosition = new Vector3(0, y, 0);
        AddPicture(mouth, picture, order, pixelsPerUnit: 100);
        return mouth;
    }

    private static Particles AddEffect(SceneObject root, float y, ParticleShape shape, params Color[] colors)
    {
        var effect = new SceneObject("Effect", root);
        effect.Transform.Position = new Vector3(0, y, 0);
        return effect.Add<Particles>(burst =>
        {
            (burst.PlaysOnEnable, burst.Rate, burst.Burst) = (false, 0, 8);
            (burst.Shape, burst.Colors, burst.SortingOrder) = (shape, colors, EffectOrder);
            (burst.Size, burst.Lifetime) = ((0.2f, 0.36f), (0.4f, 0.6f));
            (burst.Speed, burst.Drag, burst.Spin) = ((3, 6), 4, (60, 240));
        });
    }

    private static SpriteRenderer AddPicture(SceneObject item, string name, int order, float pixelsPerUnit = PixelsPerUnit, Vector2? pivot = null) =>
        item.AddSprite(Sprite.Load($"knife_hit/{name}", pixelsPerUnit, pivot), order);
}
