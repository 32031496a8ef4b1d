namespace Corvane.NPlayers.BadBison;

/// <summary>A bus stop in the prairie.</summary>
internal static partial class BadBisonTemplate
{
    private const string Folder = "bad_bison";

    /// <summary>From the playfield's lower end to its upper one: the field lies on its side, so it is that wide.</summary>
    private const float Width = 12.8f;

    /// <summary>How many pixels of the pictures make a unit.</summary>
    private const float PixelsPerUnit = 150;

    /// <summary>Where everybody stands.</summary>
    private const float Ground = -2.4f;

    private const float PlayerDistance = 3.2f;

    private const float PlateHeight = 2.45f;

    /// <summary>From the middle to the rocks, behind which somebody hides.</summary>
    private const float RockDistance = 5.85f;

    private const int AudienceOrder = -15;
    private const int BusOrder = -12;
    private const int StopOrder = -10;
    private const int BanditOrder = -8;
    private const int RockOrder = -5;
    private const int ShadowOrder = -9;
    private const int GopherOrder = 0;
    private const int HatOrder = 5;
    private const int HazardOrder = 10;
    private const int EffectOrder = 20;

    /// <summary>Where pups live, between those who wait and beside them.</summary>
    private static readonly float[] Burrows = [-4.75f, -1.5f, 1.45f, 4.8f];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "92_BADBISON",
        prefabName = "BadBison",
        nome = new StringaTradotta("Bison Jump"),
        descrizione = new StringaTradotta("The bus is late. The bison isn’t."),
        instructions = new StringaTradotta("Jump over the bison, and twice over the boomerang. Stand still under the vulture. Whoever is hit gives the other a point. Six points win."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("BadBison")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Peach, Width);
        camera.Transform.Angle = -90;
        var prairie = new SceneObject("Prairie", root).WithPictures(PixelsPerUnit);
        prairie.AddFloor($"{Folder}/prairie");
        root.Add<ControllerBadBison>(game =>
        {
            game.scoreToWin = 6;
            game.victoryScreenDelay = 2.8f;
            game.Tempos =
            [
                new(Bison: 2.4f, Bird: 2.4f, BoomerangIn: 1.5f, BoomerangOut: 1.5f, Pause: new(0.2f, 0.7f), ShortestPause: new(0, 0.4f), BotSuccess: new(53, 67)),
                new(Bison: 1.8f, Bird: 2, BoomerangIn: 1.4f, BoomerangOut: 1.4f, Pause: new(0.1f, 0.6f), ShortestPause: new(0, 0.3f), BotSuccess: new(78, 88)),
                new(Bison: 1.6f, Bird: 1.8f, BoomerangIn: 1.3f, BoomerangOut: 1.3f, Pause: new(0, 0.5f), ShortestPause: new(0, 0.2f), BotSuccess: new(78, 88)),
            ];
            game.hazardDelayDecreaseAfterEachAttack = 0.06f;
            game.hazardSpawnChanceEnemySide = 0.08f;
            game.maxReperitionOfSameHazard = 2;
            game.gameCamera = camera;
            game.winSfx = Crowds.Cheer();
            game.ambientVoice = root.AddLoop(Elements.Wind(), volume: 0);
            game.Bus = AddBus(prairie);
            AddSign(prairie);
            game.Audience = Array.ConvertAll(Burrows, x => AddPup(prairie, x));
            game.playerRed = AddPlayer(prairie, game, Side.Red);
            game.playerBlue = AddPlayer(prairie, game, Side.Blue);
            (game.playerRed.opponet, game.playerBlue.opponet) = (game.playerBlue, game.playerRed);
            game.botBadBison = game.playerBlue.Owner.Add<BotBadBison>(bot =>
            {
                bot.game = game;
                bot.player = game.playerBlue;
                bot.Height = 1.9f;
            });
            game.enemies = [AddBison(prairie, game), AddVulture(prairie, game), AddBoomerang(prairie, game)];
            foreach (var side in new[] { -1, 1 }) prairie.AddItem(side * RockDistance, Ground - 0.05f).AddPicture($"{Folder}/rock", RockOrder).FlipX = side < 0;
        });
    }

    private static void AddSign(SceneObject prairie)
    {
        var stop = prairie.AddItem(0, Ground + 0.25f);
        stop.AddPicture($"{Folder}/bus-stop", StopOrder, new Vector2(0.5f, 0.046f));
        stop.AddItem(0, PlateHeight).AddPicture($"{Folder}/sign-bus", StopOrder + 1);
    }

    /// <summary>Peeps out of its burrow.</summary>
    private static Figure AddPup(SceneObject prairie, float x)
    {
        var burrow = prairie.AddItem(x, Ground + 0.5f);
        burrow.AddItem(0, -0.1f).AddPicture($"{Folder}/burrow", AudienceOrder + 1);
        var pup = burrow.AddFigure($"{Folder}/pup", AudienceOrder, face: new Vector2(0, 0.34f), faceSize: 0.46f, feet: 0.3f);
        pup.Eyes.Head = null;
        return pup;
    }

    private static Bus AddBus(SceneObject prairie)
    {
        var item = prairie.AddItem(-Width, Ground + 1.7f);
        item.Active = false;
        item.AddGroundShadow(Ground + 0.45f, width: 4.6f, BusOrder - 1);
        return item.Add<Bus>(bus =>
        {
            bus.Figure = item.AddFigure($"{Folder}/bus", BusOrder, face: new Vector2(1.25f, 0.45f), faceSize: 1.1f);
            bus.Horn = Things.CarHorn();
        });
    }

    private static PlayerBadBison AddPlayer(SceneObject prairie, ControllerBadBison game, Side side)
    {
        var item = prairie.AddItem(-side.Forward * PlayerDistance, Ground);
        var look = new SceneObject("Look", item);
        var body = look.AddItem(0, 0.55f);
        body.AddGroundShadow(Ground, width: 1.1f, ShadowOrder);
        var hat = look.AddItem(0, 1.12f);
        hat.AddPicture($"{Folder}/hat-{side.Name}", HatOrder, new Vector2(0.5f, 0.16f));
        var player = item.Add<PlayerBadBison>(gopher =>
        {
            gopher.Side = side;
            gopher.game = game;
            gopher.maxJumpHeight = 2.4f;
            gopher.jumpGoingUpDuration = 0.35f;
            gopher.jumpComingDownDuration = 0.35f;
            gopher.delayBetweenJumps = 0.05f;
            gopher.playerRespawnDelay = 1;
            gopher.gettingHitThrowPower = 13;
            gopher.HitSize = new Vector2(0.6f, 1.7f);
            gopher.Look = look;
            gopher.Figure = body.AddFigure($"{Folder}/gopher", GopherOrder, side, face: new Vector2(0, 0.32f), faceSize: 1);
            gopher.Body = body.Add<Flung>(flung => flung.Enabled = false);
            gopher.Hat = hat.Add<Flung>(flung => flung.Enabled = false);
            gopher.hitParticle = prairie.AddCrash(size: 2.6f, EffectOrder);
            gopher.jumpSfx = Voices.Hup(side.Head);
            gopher.gettingHitSfx = Things.Whack();
            gopher.successfulDodgeAudioClip = Voices.Giggle(side.Head);
        });
        prairie.AddSingleButton(side, _ => player.Jump());
        prairie.AddJumpKey(side);
        return player;
    }
}
