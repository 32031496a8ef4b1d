namespace Corvane.Lumira.Sumo;

/// <summary>A clay ring in a steaming bath. Two capybaras push, each with an orange on its head.</summary>
internal static class SumoTemplate
{
    private const int ClayOrder = -10;
    private const int RopeOrder = -5;
    private const int WrestlerOrder = 0;
    private const int OrangeOrder = 20;
    private const int SplashOrder = 30;
    private const int SteamOrder = 150;

    /// <summary>From a wrestler's middle to its nose.</summary>
    private const float NoseDistance = 1.4f;

    /// <summary>Between the noses before a bout.</summary>
    private const float Gap = 0.4f;

    private const float RopeEnd = 3.05f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "27_SUMO",
        prefabName = "Sumo",
        nome = new StringaTradotta("Sumo Push"),
        descrizione = new StringaTradotta("Two calm capybaras, one ring, a very warm bath."),
        instructions = new StringaTradotta("Tap as fast as you can, and push your rival over the rope. Two bouts win."),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Sumo")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Sky).LiesDown = true;
        root.AddFloor("sumo/floor");
        root.AddItem(0, 0).AddThickPicture("sumo/clay", ClayOrder, 0.16f);
        root.AddItem(0, 0).AddThickPicture("sumo/rope", RopeOrder, 0.06f);
        root.Add<ControllerSumo>(game =>
        {
            game.vittorieNecessarie = 2;
            game.difficultyInvervalEasy = new Vector2(0.7f, 0.77f);
            game.difficultyInvervalMedium = new Vector2(0.787f, 0.823f);
            game.difficultyInvervalHard = new Vector2(0.798f, 0.85f);
            game.limiteNord = root.AddPoint(0, RopeEnd);
            game.limiteSud = root.AddPoint(0, -RopeEnd);
            game.Monkeys = [AddMonkey(root, new(-2.2f, 3.7f), new(-1.35f, 2.75f)), AddMonkey(root, new(1.95f, -3.9f), new(1.35f, -2.75f))];
            game.sumokaRosso = AddWrestler(root, game, Side.Red);
            game.sumokaBlu = AddWrestler(root, game, Side.Blue);
            game.sumokaRosso.Look.head.Eyes.Target = game.sumokaBlu.Look.head.Transform;
            game.sumokaBlu.Look.head.Eyes.Target = game.sumokaRosso.Look.head.Transform;
            foreach (var monkey in game.Monkeys) monkey.Figure.Eyes.Target = game.sumokaRosso.Look.head.Transform;
            game.suonoFischio = Things.Whistle(0.5f);
            game.flash = AddSteam(root);
        });
    }

    /// <summary>Adds one that holds the rope at a place.</summary>
    private static Monkey AddMonkey(SceneObject root, Vector2 place, Vector2 rope)
    {
        new SceneObject("Cord", root).AddLine(0.2f, Palette.Sun.Light, RopeOrder - 3, place.ToVector3(), rope.ToVector3());
        var item = root.AddItem(place.X, place.Y);
        item.Add<StaysUpright>();
        return item.Add<Monkey>(monkey =>
        {
            monkey.Figure = item.AddFigure("sumo/monkey", WrestlerOrder, face: new Vector2(0, 0.02f), faceSize: 0.62f);
            monkey.Towel = item.AddItem(0, 0.45f);
            monkey.Towel.AddPicture("sumo/towel", WrestlerOrder + 2);
        });
    }

    private static Sumoka AddWrestler(SceneObject root, ControllerSumo game, Side side)
    {
        var (color, up) = (side.Name, side.Forward);
        var item = root.AddItem(0, -up * (NoseDistance + Gap / 2));
        item.Add<CapsuleCollider2D>(capsule => capsule.Size = new Vector2(1.4f, 2 * NoseDistance));
        var body = new SceneObject("Body", item);
        body.Add<SortingGroup>(group => group.SortingOrder = WrestlerOrder);
        var belly = body.AddItem(0, -0.3f * up);
        belly.AddPicture($"sumo/belly-{color}", 0);
        AddLip(belly, $"belly-{color}", 0);

        return item.Add<Sumoka>(wrestler =>
        {
            wrestler.giocatore = side.Giocatore;
            wrestler.controllerLivello = game;
            wrestler.potenzaSpinta = 0.48f;
            wrestler.velocitaAnimazione = 0.12f;
            wrestler.suonoSpinta = item.Add<AudioSource>(voice =>
            {
                voice.Clip = Voices.Hum(side.Head);
                voice.Volume = 0.6f;
            });
            wrestler.pancia = belly.Transform;
            wrestler.pivot = item.Transform;
            wrestler.myRigidbody = item.Add<Body2D>(rigid =>
            {
                rigid.GravityScale = 0;
                rigid.FreezeX = rigid.FreezeRotation = true;
                rigid.Drag = 0.2f;
                rigid.Material = new Material2D(0, bounce: 0.6f);
            });

            wrestler.braccioSX = AddPaw(body, color, -0.8f, 0.6f * up);
            wrestler.braccioDX = AddPaw(body, color, 0.8f, 0.6f * up);
            wrestler.posizioneBraccioSX_SU = body.AddPoint(-0.78f, 0.95f * up);
            wrestler.posizioneBraccioSX_GIU = body.AddPoint(-0.82f, 0.4f * up);
            wrestler.posizioneBraccioDX_SU = body.AddPoint(0.78f, 0.95f * up);
            wrestler.posizioneBraccioDX_GIU = body.AddPoint(0.82f, 0.4f * up);
            AddButton(root, wrestler, side);
            wrestler.Look = AddLook(item, body, wrestler, side);
        });
    }

    private static SumokaLook AddLook(SceneObject item, SceneObject body, Sumoka wrestler, Side side) => item.Add<SumokaLook>(look =>
    {
        look.wrestler = wrestler;
        look.body = body;
        var neck = item.AddItem(0, 0.56f * wrestler.Up);
        look.head = neck.AddFigure("sumo/head", WrestlerOrder + 5, side, face: new Vector2(0, 0.02f), faceSize: 0.78f);
        AddLip(look.head.Owner, $"head-{side.Name}", 0);
        neck.Transform.LocalScale = new Vector3(1.3f);
        look.orange = neck.AddItem(0, -0.45f * wrestler.Up);
        look.orange.AddPicture("sumo/orange", OrangeOrder);
        look.orange.Add<StaysUpright>();
        look.foam = neck.AddItem(0, -0.3f).InWideWindow(0, -0.3f);
        look.foam.AddPicture("sumo/foam", WrestlerOrder + 1);
        look.foam.Active = false;
        look.splash = item.AddBurst(ParticleShape.Dot, 24, SplashOrder, Color.White, Palette.Floors.Ice.Pattern);
        look.bump = Things.Pillow();
        look.plunge = Elements.Splash().And(Elements.Plunge(), volume: 0.6f);
        look.sigh = Voices.Sigh();
    });

    private static Transform AddPaw(SceneObject body, string color, float x, float y)
    {
        var paw = body.AddPoint(x, y);
        paw.Owner.AddPicture($"sumo/paw-{color}", -2);
        AddLip(paw.Owner, $"paw-{color}", -2);
        return paw;
    }

    /// <summary>Without the shadow of thick things: all of a wrestler fades when it goes under.</summary>
    private static void AddLip(SceneObject item, string picture, int order) =>
        item.AddPicture($"sumo/{picture}-lip", order - 1).Hang = 0.08f;

    /// <summary>Shows what to do. A finger counts wherever it goes down in the half.</summary>
    private static void AddButton(SceneObject root, Sumoka wrestler, Side side)
    {
        var button = root.AddItem(-1.95f * wrestler.Up, -4.1f * wrestler.Up);
        button.Add<StaysUpright>();
        button.AddPicture($"sumo/button-{side.Name}", WrestlerOrder);
        wrestler.pulsantePunch = button.Add<Punch>();
        root.AddSingleButton(side, _ => wrestler.Avanza());
    }

    private static Transizione AddSteam(SceneObject root)
    {
        var steam = new SceneObject("Steam", root);
        steam.AddPicture("sumo/steam", SteamOrder);
        var flash = steam.Add<Transizione>();
        steam.Active = false;
        return flash;
    }
}
