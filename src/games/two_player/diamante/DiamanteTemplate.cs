using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Diamante;

/// <summary>A vault at night with one gem in a glass case. Two magpies with very long necks have come in.</summary>
internal static class DiamanteTemplate
{
    private const int RayOrder = -10;
    private const int RingOrder = -5;
    private const int CushionOrder = 0;
    private const int GemOrder = 3;
    private const int CaseOrder = 5;
    private const int NeckOrder = 8;
    private const int HeadOrder = 12;
    private const int BodyOrder = 10;

    private const float NestPlace = 4.02f;
    private const float HeadPlace = 2.85f;

    /// <summary>Distance of a head whose beak touches the gem.</summary>
    private const float BiteDistance = 1.5f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "29_DIAMANTE",
        prefabName = "Diamante",
        nome = new StringaTradotta("Gem Thieves"),
        descrizione = new StringaTradotta("Snatch the gem when the case opens. Not before: that glass is very clean."),
        instructions = new StringaTradotta("Wait until the case slides open, then tap first. Too early, and you hit the glass. Five gems win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Diamante")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night);
        camera.LiesDown = true;
        root.AddFloor("diamante/floor");
        root.AddItem(0, 0).AddThickPicture("diamante/ring", RingOrder, 0.12f);
        AddStanding(root).AddItem(0, -0.25f).AddPicture("diamante/cushion", CushionOrder);
        root.Add<ControllerDiamante>(game =>
        {
            game.scoreToWin = 5;
            game.difficultyInvervalEasy = new Vector2(0.2f, 0.5f);
            game.difficultyInvervalMedium = new Vector2(0.5f, 0.75f);
            game.difficultyInvervalHard = new Vector2(0.65f, 0.9f);
            game.velocitaMassimaCPU = 0.66f;
            game.velocitaTogliTeca = 0.2f;
            game.velocitaMettiTeca = 0.5f;
            game.sogliaMinimaAlzaTeca = 0.8f;
            game.sogliaMassimaAlzaTeca = 3;
            game.telecamera = camera;
            game.coloreTecaMessa = Palette.Floors.Night.Base;
            game.coloreTecaTolta = Palette.Floors.Butter.Base;

            game.diamante = AddStanding(root);
            game.diamante.AddPicture("diamante/gem", GemOrder);
            game.teca = AddStanding(root);
            var glass = new SceneObject("Glass", game.teca);
            glass.AddPicture("diamante/case", CaseOrder);
            game.Rattle = glass.Add<Shaker>();
            game.posizioneTecaAlzata = root.AddPoint(-1.75f, 0);
            game.raggi = [AddRay(root, 1.15f), AddRay(root, -1.15f)];
            game.manoRossa = AddThief(root, game, Player.RED);
            game.manoBlu = AddThief(root, game, Player.BLUE);

            game.suonoDiamantePreso = Things.Glass().Pitched(1.2f);
            game.OpeningSound = Elements.Swish();
            game.RattlingSound = Recipe.Run(0.08f, Things.Glass(), Things.Glass().Pitched(1.07f), Things.Glass().Pitched(0.96f)).Lasting(0.6f);
        });
    }

    /// <summary>In the middle, where both see it upright.</summary>
    private static SceneObject AddStanding(SceneObject root)
    {
        var item = root.AddItem(0, 0);
        item.Add<StaysUpright>();
        return item;
    }

    private static SceneObject AddRay(SceneObject root, float y)
    {
        var ray = root.AddItem(0, y);
        ray.AddPicture("diamante/ray", RayOrder);
        return ray;
    }

    private static ManoDiamante AddThief(SceneObject root, ControllerDiamante game, Player player)
    {
        var (side, color, away) = (player.Side, player.Side.Name, -player.Side.Forward);
        var nest = root.AddItem(0, away * NestPlace);
        nest.AddPicture($"diamante/body-{color}", BodyOrder);
        nest.Add<StaysUpright>();

        var head = root.AddItem(0, away * HeadPlace);
        var neck = head.AddPoint(0, 0);
        neck.LocalAngle = player.Side.Angle;
        neck.Owner.AddPicture("diamante/tape", NeckOrder, new Vector2(0.5f, 1));
        neck.Owner.AddPicture($"diamante/tuft-{color}", NeckOrder + 1);
        neck.Owner.AddThickPicture("diamante/beak", HeadOrder + 1, 0.06f);

        var thief = nest.Add<ManoDiamante>(thief =>
        {
            thief.player = player;
            thief.controllerDiamante = game;
            thief.mano = head.Transform;
            thief.Figure = head.AddFigure("diamante/head", HeadOrder, side, face: new Vector2(0, 0), faceSize: 0.95f);
            thief.Figure.Owner.Add<StaysUpright>();
            thief.Figure.Eyes.Target = game.diamante.Transform;
            thief.posizioneDiamante = root.AddPoint(0, away * BiteDistance);
            thief.posizioneImpatto = root.AddPoint(0, away * 0.5f);
            thief.posizioneRiportoDiamante = root.AddPoint(0, away * (HeadPlace - BiteDistance));
            thief.velocitaRitorna = 0.35f;
            thief.velocitaRitornaPiano = 1.5f;
            thief.Daze = 0.75f;
            thief.suonoTeca = [Things.Glass().And(Things.Knock(), volume: 0.8f)];
            thief.suonoPreso = Things.Coin();
            thief.NeckOut = Things.Ratchet().Lasting(0.3f).Shape((0, 0.6f), (0.5f, 1), (1, 0));
            thief.NeckIn = Things.Zipper();
            thief.BittenAir = Things.Clack();
        });

        root.AddSingleButton(side, _ => thief.Prendi());
        return thief;
    }
}
