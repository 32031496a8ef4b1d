namespace Corvane.Lumira.Fishing;

/// <content>What swims in the lake.</content>
internal static partial class FishingTemplate
{
    /// <summary>From how far a fish sees a lure.</summary>
    private const float Sight = 2;

    /// <summary>From the middle of the lake to where fish enter, behind the reeds.</summary>
    private const float HalfStream = 6.6f;

    private const float FishLength = 1.5f;

    /// <summary>How far before their lips fish that crowd around a lure spread from.</summary>
    private const float FanPoint = 0.4f;

    /// <summary>More than a lure that is left out hoards until the rival has won.</summary>
    private const int FishInPool = 60;

    /// <summary>Eager fish and sleepy ones, and their units a second across the lake.</summary>
    private static readonly (string Name, Vector2 Pace)[] Kinds = [("tangerine", new(1.2f, 1.6f)), ("grape", new(0.6f, 0.9f))];

    private static PoolSystem AddFish(SceneObject root, ControllerFishing game) => new SceneObject("Fish", root).Add<PoolSystem>(pool =>
    {
        pool.numeroOggetti = FishInPool;
        pool.template = new Template("Fish", item => AddFish(item, game, Kinds[pool.oggettiPool.Count % Kinds.Length]));
    });

    private static void AddFish(SceneObject item, ControllerFishing game, (string Name, Vector2 Pace) kind)
    {
        item.Add<SortingGroup>(group => group.SortingOrder = FishOrder);
        item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        var circle = item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.55f;
            circle.Offset = new Vector2(0, -FishLength / 2);
            circle.IsTrigger = true;
        });

        // Its lips are where it is.
        var fan = item.AddItem(0, FanPoint);
        var body = fan.AddItem(0, -FanPoint - FishLength / 2);
        body.Transform.LocalAngle = 90;
        body.AddThickPicture($"fishing/fish-{kind.Name}", 0, 0.07f);
        var tail = body.AddItem(-0.58f, 0.03f);
        tail.AddPicture($"fishing/tail-{kind.Name}", -3, new Vector2(0.95f, 0.5f));
        tail.AddPicture($"fishing/tail-{kind.Name}-lip", -4, new Vector2(0.95f, 0.5f)).Hang = 0.07f;
        var eyes = item.AddFace(size: 0.79f, order: 3);
        eyes.Head = Head.Small;
        eyes.Owner.Add<StaysUpright>();
        body.Add<SideView>(view => (view.Upright, view.Place) = (eyes.Transform, new Vector2(0.27f, 0.145f)));
        var fish = item.Add<Pesce>(fish =>
        {
            fish.velocitaIdleMinima = kind.Pace.X;
            fish.velocitaIdleMassima = kind.Pace.Y;
            fish.velocitaInseguimentoMassima = 3;
            fish.sogliaPresoDallaCanna = Sight;
            fish.velocitaMassimaAnimazionePendolo = 0.05f;
            fish.pendoloCorpo = AddWag(body, 4);
            fish.pendoloCoda = AddWag(tail, 16);
            fish.Eyes = eyes;
            fish.suonoPreso = Elements.Drop();
            fish.collisore = circle;
            fish.cannaDaPescaRossa = game.cannaRossa;
            fish.cannaDaPescaBlu = game.cannaBlu;
        });
        fish.Fan = fan.Add<Fan>(fan => fan.Fish = fish);
        fish.Infatuation = AddInfatuation(item, fish);
    }

    private static Infatuation AddInfatuation(SceneObject item, Pesce fish)
    {
        return item.Add<Infatuation>(love =>
        {
            love.Fish = fish;
            love.Pictures = new(side => Load($"heart-{side.Name}"));
            love.Hums = new(Hum(1, 1.12f), Hum(1.12f, 0.89f));
            love.Pupils = [AddHeart(-1), AddHeart(1)];
            love.Hearts = item.AddItem(0, 0).Add<Particles>(hearts =>
            {
                hearts.Looping = true;
                hearts.Rate = 2.2f;
                hearts.Shape = ParticleShape.Sprite;
                hearts.Size = (0.35f, 0.6f);
                hearts.Lifetime = (0.7f, 1);
                hearts.Speed = (0.6f, 1.2f);
                hearts.SortingOrder = BurstOrder;
            });
            love.Burst = item.AddBurst(ParticleShape.Sprite, count: 14, BurstOrder).With(size: (0.5f, 1.1f));
        });

        Sprite Load(string name) => item.LoadPicture($"fishing/{name}");

        Recipe Hum(float first, float second) =>
            Voices.Hum(Head.Small).Pitched(first).With(Voices.Hum(Head.Small).Pitched(second), 0.45f);

        SpriteRenderer AddHeart(int side) => fish.Eyes.Owner.AddItem(0.21f * side, 0).AddPicture("fishing/heart-red", 6);
    }

    private static Pendolo AddWag(SceneObject part, float angle) => part.Add<Pendolo>(wag =>
    {
        wag.angolo = angle;
        wag.velocita = 3;
    });

    private static Medusa AddJellyfish(SceneObject root, ControllerFishing game)
    {
        var item = root.AddItem(0, 0);
        item.Active = false;
        item.Add<SortingGroup>(group => group.SortingOrder = FishOrder + 1);
        item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.6f;
            circle.IsTrigger = true;
        });
        var bell = item.AddItem(0, 0);
        bell.AddThickPicture("fishing/jellyfish", 0, 0.08f);
        var eyes = item.AddFace(new Vector2(0, 0.1f), size: 0.62f, order: 2);
        eyes.Owner.Add<StaysUpright>();
        var jellyfish = item.Add<Medusa>(jellyfish =>
        {
            jellyfish.Eyes = eyes;
            jellyfish.tempoSpinta = 1.2f;
            jellyfish.potenzaSpintaMinima = 1.3f;
            jellyfish.potenzaSpintaMassima = 2.2f;
            jellyfish.limiteDestro = game.spawnPesciDestra;
            jellyfish.suonoMedusa = Elements.Bubbles();
            jellyfish.bolle = item.AddItem(0, -0.5f).AddBurst(ParticleShape.Dot, 6, order: -7, Color.White.WithAlpha(0.8f));
            (jellyfish.curvaTentacoloSinistra, jellyfish.tentacoloSinistraOutline, jellyfish.tentacoloSinistraFill) = AddTentacle(item, -1);
            (jellyfish.curvaTentacoloDestra, jellyfish.tentacoloDestraOutline, jellyfish.tentacoloDestraFill) = AddTentacle(item, 1);
        });

        // It draws itself together, and shoots ahead.
        item.Add<ClipPlayer>(player =>
        {
            player.PlaysOnEnable = true;
            player.Add(new AnimationClip("Swim", 1.6f) { Loops = true }
                .ScaleX(bell.Transform, Curve.Smooth((0, 1), (0.3f, 1.15f), (0.45f, 0.8f), (1.2f, 1), (1.6f, 1)))
                .ScaleY(bell.Transform, Curve.Smooth((0, 1), (0.3f, 0.85f), (0.45f, 1.2f), (1.2f, 1), (1.6f, 1)))
                .At(0.4f, jellyfish.MuoviAvanti));
        });
        return jellyfish;
    }

    private static (CurvaBezier Curve, LineRenderer Outline, LineRenderer Fill) AddTentacle(SceneObject item, int side)
    {
        var sway = item.AddItem(side * 0.25f, -0.2f);
        AddWag(sway, 12).velocita = 0.6f;
        var curve = new CurvaBezier(
            sway.Transform, sway.AddPoint(side * 0.3f, -0.4f), sway.AddPoint(-side * 0.4f, -0.8f), sway.AddPoint(side * 0.1f, -1.2f));
        return (curve, item.AddItem(0, 0).AddLine(0.2f, Palette.Sun.Lip, -6), item.AddItem(0, 0).AddLine(0.12f, Palette.Sun.Light, -5));
    }
}
