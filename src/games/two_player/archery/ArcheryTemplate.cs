namespace Corvane.Lumira.Archery;

/// <summary>A meadow in the sky, with a tent and a fox at each end, and hens between them.</summary>
internal static class ArcheryTemplate
{
    private const int GroundOrder = -5;
    private const int HenOrder = 20;
    private const int ArcherOrder = 50;
    private const int BowOrder = 60;

    private const float ArcherDistance = 1.12f;
    private const float HalfString = 0.84f;
    private const float HatHeight = 0.26f;

    private static readonly Vector2 ArrowTail = new(0.5f, 16 / 188f);

    private static readonly string[] Hats = ["archery/hat-bowler", "archery/hat-straw", "archery/hat-party"];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "38_ARCHERY",
        prefabName = "Archery",
        nome = new StringaTradotta("Hen Hats"),
        descrizione = new StringaTradotta("Shoot the hats off the hens. Some stand nicely in a row."),
        instructions = new StringaTradotta("Pull back from a hat and let go. The arrow takes every hat on its way, so aim along the rows. 30 hats win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Archery")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Sky);
        camera.LiesDown = true;
        camera.Needs(new Rect(-3.35f, -5, 6.4f, 10));
        root.AddFloor("archery/floor");
        root.Add<ControllerArchery>(game =>
        {
            game.Camera = camera;
            game.scoreToWin = 30;
            game.difficultyInvervalEasy = new Vector2(0.72f, 0.94f);
            game.difficultyInvervalMedium = new Vector2(0.86f, 1);
            game.difficultyInvervalHard = new Vector2(0.92f, 1);
            game.arcoRosso = AddBow(root, game, Giocatore.ROSSO);
            game.arcoBlu = AddBow(root, game, Giocatore.BLU);
            game.schemi = [.. Flock.All.Select(flock => AddFlock(root, game, flock))];
            game.suonoBersaglio = [Animals.Chicken(), Animals.Chicken().Pitched(1.1f), Animals.Chicken().Pitched(0.92f)];
            game.HatTrickSound = Animals.Chicken().Pitched(0.9f)
                .With(Animals.Chicken().Pitched(1.05f), 0.16f)
                .With(Animals.Chicken().Pitched(1.2f), 0.32f)
                .With(Voices.Giggle(), 0.6f);
        });
    }

    private static SchemaArchery AddFlock(SceneObject root, ControllerArchery game, Flock flock)
    {
        var item = new SceneObject("Flock", root);
        return item.Add<SchemaArchery>(schema =>
        {
            schema.munizioni = flock.Arrows;
            schema.controllerLivello = game;
            schema.listaBersagli = [.. flock.Places.Select((place, number) => AddHen(item, schema, place, Hats[number % Hats.Length]))];
        });
    }

    private static BersaglioArchery AddHen(SceneObject flock, SchemaArchery schema, Vector2 place, string hat)
    {
        var item = flock.AddItem(place.X, place.Y);
        item.Add<StaysUpright>();
        item.Active = false;
        return item.Add<BersaglioArchery>(hen =>
        {
            hen.schema = schema;
            hen.transizione = item.Add<Transizione>();
            hen.myCollider = item.Add<CircleCollider2D>(circle =>
            {
                circle.IsTrigger = true;
                circle.Radius = 0.38f;
                circle.Offset = new Vector2(0, 0.05f);
            });
            hen.Figure = item.AddFigure("archery/hen", HenOrder - (int)(5 * place.Y), face: new Vector2(0, 0.05f), faceSize: 0.5f);
            hen.Hat = hen.Figure.Owner.AddItem(0, HatHeight).AddPicture(hat, 5, new Vector2(0.5f, 0.25f));
        });
    }

    private static ArcoArchery AddBow(SceneObject root, ControllerArchery game, Giocatore giocatore)
    {
        var (side, color, up) = (giocatore.Side, giocatore.Side.Name, giocatore.Side.Forward);
        var archer = new SceneObject("Archer", root);
        archer.Add<StaysUpright>();
        var figure = archer.AddFigure("archery/fox", ArcherOrder, side, face: new Vector2(0, 0.04f), faceSize: 0.72f);

        var tent = root.AddItem(-up * 1.9f, -up * 3.9f).InWideWindow(-up * 3.9f, 1.9f);
        tent.AddPicture($"archery/tent-{color}", GroundOrder, new Vector2(0.5f, 0.4f));

        var place = root.AddItem(0, -up * Flock.BowDistance);
        place.Transform.Angle = up > 0 ? 0 : 180;
        var item = new SceneObject("Bow", place);
        item.AddPicture($"archery/bow-{color}", BowOrder, new Vector2(0.5f, 50 / 140f));
        var nock = item.AddPoint(0, -0.17f);
        nock.Owner.AddPicture($"archery/paw-{color}", BowOrder + 3);
        var bow = item.Add<ArcoArchery>(bow =>
        {
            bow.giocatore = giocatore;
            bow.controller = game;
            bow.velocitaThrow = 0.5f;
            bow.lerpRotazione = 18;
            bow.sensibilitaCaricamento = 0.9f;
            bow.tensioneMassimaCorda = 0.7f;
            bow.secondiCooldown = 0.83f;
            bow.corda = AddString(item, nock.LocalPosition);
            bow.ancoraCordaCentrale = nock;
            bow.triggerTouchable = root.AddHalf(side);
            bow.poolFrecce = AddArrows(root, bow, $"archery/arrow-{color}");
            bow.faretra = AddQuiver(root, color, up);
            bow.suonoFrecciaLanciata = [Things.BowString(), Things.BowString().Pitched(1.04f)];
            bow.suonoCordaVuota = Things.BowString().Pitched(0.7f);
            bow.Aim = AddAim(item);
            bow.Archer = figure;
            bow.Archer.Eyes.Target = bow.Aim.Transform;
            bow.ArcherDistance = ArcherDistance;
            bow.Glove = AddGlove(nock, color);
        });
        bow.triggerTouchable.tocchiMassimiConsentiti = 1;
        bow.triggerTouchable.eventiTocco.onPress += bow.OnPress;
        bow.triggerTouchable.eventiTocco.onKeep += bow.OnKeep;
        bow.triggerTouchable.eventiTocco.onRelease += bow.OnRelease;
        item.Add<ArcherCPU>(cpu => cpu.arco = bow);

        AddKeys(root, place, bow);
        return bow;
    }

    private static void AddKeys(SceneObject root, SceneObject place, ArcoArchery bow) => new SceneObject("Grip", place).Add<Grip>(grip =>
    {
        grip.Depth = 1.8f;
        grip.Hand = root.Add<PullKeys>(hand =>
        {
            hand.Side = bow.giocatore.Side;
            hand.Target = grip.Owner;
            hand.Choices = () => bow.munizioni > 0 ? [grip.Owner] : [];
            hand.Reach = 2.4f * root.PixelsPerUnit();
        });
    });

    private static LineRenderer AddString(SceneObject bow, Vector3 middle) => new SceneObject("String", bow).AddLine(
        0.05f, Color.White, BowOrder + 1, middle with { X = -HalfString }, middle, middle with { X = HalfString });

    private static SceneObject AddAim(SceneObject bow) => bow.AddItem(0, 2.6f).Add<LineRenderer>(line =>
    {
        line.UsesWorldSpace = false;
        line.SetPoints(new Vector3(0, -1.7f, 0), Vector3.Zero);
        line.StartWidth = 0.14f;
        line.EndWidth = 0.05f;
        line.StartColor = Color.White.WithAlpha(0.8f);
        line.EndColor = Color.White.WithAlpha(0);
        line.SortingOrder = ArcherOrder - 1;
    }).Owner;

    private static SceneObject AddGlove(Transform nock, string color)
    {
        var glove = new SceneObject("Glove", nock.Owner) { Active = false };
        glove.Transform.Angle = 0;
        glove.AddPicture($"Input/glove-{color}", BowOrder + 10, Glove.FingerTip);
        return glove;
    }

    /// <summary>A basket at the archer's side.</summary>
    private static Stakes AddQuiver(SceneObject root, string color, int up)
    {
        var item = root.AddItem(up * 2.15f, up > 0 ? -4.2f : 4.1f).InWideWindow(-up * 4.15f, -2.15f);
        item.AddPicture($"archery/quiver-{color}", BowOrder);
        return item.Add<Stakes>(stakes => stakes.Items = [.. Enumerable.Range(0, Flock.All.Max(static flock => flock.Arrows)).Select(number =>
        {
            var place = item.AddPoint(0.18f * number - 0.27f, 0.62f);
            place.Angle = 180 + 6 * (1.5f - number);
            place.LocalScale = new Vector3(0.7f);
            var arrow = place.Owner.AddItem(0, 0);
            arrow.AddPicture($"archery/arrow-{color}", BowOrder - 1, ArrowTail);
            return arrow;
        })]);
    }

    private static PoolSystem AddArrows(SceneObject root, ArcoArchery bow, string picture) => new SceneObject("Arrows", root).Add<PoolSystem>(pool =>
    {
        pool.numeroOggetti = 4;
        pool.canExpand = true;
        pool.template = new Template("Arrow", item =>
        {
            item.AddPicture(picture, BowOrder + 2, ArrowTail);
            item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
            item.Add<CapsuleCollider2D>(shaft =>
            {
                shaft.IsTrigger = true;
                shaft.Size = new Vector2(0.12f, 1.2f);
                shaft.Offset = new Vector2(0, 0.6f);
            });
            item.Add<FrecciaArchery>(arrow =>
            {
                arrow.owner = bow;
                arrow.distanza = 7.4f;
                arrow.curvaSparo = Curve.Smooth((0, 0), (0.6f, 0.9f), (1, 1));
                arrow.transizione = item.Add<Transizione>();
                arrow.Hats = [.. new[] { 0.85f, 0.6f, 0.35f, 0.1f }.Select(height => item.AddItem(0, height).AddPicture(Hats[0], BowOrder + 4, new Vector2(0.5f, 0.25f)))];
            });
        });
    });
}
