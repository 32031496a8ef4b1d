namespace Corvane.Lumira.DiscoDance;

/// <summary>A dance floor at night: two speakers between two sheep, and a lane from each speaker to each pad.</summary>
internal static class DiscoDanceTemplate
{
    public const string Folder = "disco_dance";

    // Of the song.
    private const float Beat = 60 / 128f;
    private const int LastBeat = 92;

    private const float SpeakerPlace = 1.29f;
    private const float PadDistance = 2.85f;
    private const float PadPlace = 2.09f;
    private const float PadReach = 0.7f;

    /// <summary>Nothing is pressed nearer to the middle: there are the speakers.</summary>
    private const float TouchEdge = 0.8f;

    private const int LightsOrder = -19;
    private const int LanesOrder = -18;
    private const int PadOrder = 5;
    private const int NoteOrder = 10;
    private const int SpeakerOrder = 20;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "8_DISCODANCE",
        prefabName = "DiscoDance",
        nome = new StringaTradotta("DiscoDance_Nome", ("en", "Disco Steps")),
        descrizione = new StringaTradotta("DiscoDance_Descrizione", ("en", "Tap to the beat. Who misses it wears a tomato.")),
        instructions = new StringaTradotta(
            "DiscoDance_Istruzioni",
            ("en", "Tap a ring when a record slides into it: that is a point. A tap without a record costs one. Most points when the song ends win.")),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        instructionPicture = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("DiscoDance")]
    private static void Build(SceneObject root)
    {
        root.AddCamera(Palette.Floors.Night);
        root.AddFloor($"{Folder}/floor");
        var lights = new SceneObject("Lights", root);
        lights.AddPicture($"{Folder}/lights", LightsOrder);
        root.AddPicture($"{Folder}/lanes", LanesOrder);
        var ball = new SceneObject("Mirror ball", root);
        ball.AddPicture($"{Folder}/ball", SpeakerOrder);

        root.Add<ControllerDiscoDance>(game =>
        {
            game.differenzaDiPunteggioPerEstremiDifficolta = 12;
            game.intervalloDifficoltaEasy = new Vector2(0.42f, 0.65f);
            game.intervalloDifficoltaMedium = new Vector2(0.865f, 0.975f);
            game.intervalloDifficoltaHard = new Vector2(0.95f, 1);

            game.beatLength = Beat;
            game.lastBeat = LastBeat;
            game.padDistance = PadDistance;
            game.coordinataNotaPersa = PadDistance + PadReach;
            game.velocitaAumentoRitmo = 1 / 45f;
            game.limitiVelocitaNote = new Vector2(PadDistance / (4 * Beat), PadDistance / (3 * Beat));
            game.limitiIntervalloSpawnNote = new Vector2(Beat, 0.9f * Beat);
            game.limitiPitchMusica = new Vector2(1, 1.12f);

            // All of these keep to the beat, which itself becomes faster.
            game.limitiVelocitaBallerino = new Vector2(1 / Beat);
            game.limitiScalaAltoparlante = new Vector2(1 / Beat);
            game.limitiTempoLuccichio = new Vector2(MathF.PI / (2 * Beat));

            game.musica = new SceneObject("Song", root).Add<AudioSource>(song =>
            {
                Music.TryFind("Musiche/Rhythm", out var clip);
                song.Clip = clip;
                song.Volume = 0.4f;
            });
            game.songLeft = ball.AddRing(0.95f, Palette.Sun, SpeakerOrder - 2);
            game.pavimento = lights.Add<SpriteGroup>();
            game.altoparlanteSinistra = AddSpeaker(root, game, Direzione.Left);
            game.altoparlanteDestra = AddSpeaker(root, game, Direzione.Right);
            game.giocatoreRosso = AddSide(root, Giocatore.ROSSO);
            game.giocatoreBlu = AddSide(root, Giocatore.BLU);
        });
    }

    private static int Sign(Direzione direzione) => direzione == Direzione.Left ? -1 : 1;

    private static Altoparlante AddSpeaker(SceneObject root, ControllerDiscoDance game, Direzione direzione)
    {
        var place = root.AddItem(Sign(direzione) * SpeakerPlace, 0);
        var box = new SceneObject("Box", place);
        box.AddPicture($"{Folder}/speaker", SpeakerOrder);
        var cone = new SceneObject("Cone", box);
        cone.AddPicture($"{Folder}/cone", SpeakerOrder + 1);
        return place.Add<Altoparlante>(speaker =>
        {
            speaker.controller = game;
            speaker.direzione = direzione;
            speaker.centro = cone;
            speaker.scriptPulsazione = box.Add<Scala>(pulse =>
            {
                pulse.scalaFinale = new Vector3(1.06f, 1.06f, 1);
                pulse.curva = Curve.Smooth((0, 1), (0.6f, 0), (0.9f, 0), (1, 1));
            });
            speaker.poolRosso = AddNotes(place, "red");
            speaker.poolBlu = AddNotes(place, "blue");
        });
    }

    private static PoolSystem AddNotes(SceneObject speaker, string color) => new SceneObject("Notes", speaker).Add<PoolSystem>(pool =>
    {
        pool.fillsWhenCreated = false;
        pool.numeroOggetti = 12;
        pool.template = new Template("Note", item => item.Add<NotaDiscoDance>(note =>
        {
            item.AddPicture($"{Folder}/record", NoteOrder);
            note.centro = item.AddPicture($"{Folder}/label-{color}", NoteOrder + 1);
            item.AddPicture($"{Folder}/hole", NoteOrder + 2);
            note.transizione = item.Add<Transizione>();
        }));
    });

    private static GiocatoreDiscoDance AddSide(SceneObject root, Giocatore giocatore)
    {
        var dancer = Dancers.AddDancer(root, giocatore);
        dancer.pedanaSinistra = AddPad(root, dancer, Direzione.Left);
        dancer.pedanaDestra = AddPad(root, dancer, Direzione.Right);
        return dancer;
    }

    private static PedanaDiscoDance AddPad(SceneObject root, GiocatoreDiscoDance dancer, Direzione direzione)
    {
        var (x, y) = (Sign(direzione), -dancer.giocatore.Side.Forward);
        var place = root.AddItem(x * PadPlace, y * PadDistance);
        var look = new SceneObject("Look", place);
        look.AddPicture($"{Folder}/pad-{dancer.giocatore.Side.Name}", PadOrder);

        // Everything on its side of the sheep belongs to a pad, so that nobody has to look where they tap.
        place.Add<BoxCollider2D>(area =>
        {
            area.Size = new Vector2(10, 5);
            area.Offset = new Vector2(x * (area.Size.X / 2 - PadPlace), y * (TouchEdge + area.Size.Y / 2 - PadDistance));
        });
        root.Add<TapKey>(hand =>
        {
            hand.Side = dancer.giocatore.Side;
            hand.Key = direzione == Direzione.Left ? HandKey.Left : HandKey.Right;
            hand.Target = place;
        });
        return place.Add<PedanaDiscoDance>(pad =>
        {
            pad.raggioPedana = PadReach;
            pad.giocatore = dancer;
            pad.direzione = direzione;
            pad.touchable = place.Add<Touchable>();
            pad.touchable.eventiTocco.onPress += pad.OnPress;
            pad.scala = look.Add<Scala>(pulse =>
            {
                pulse.isPlaying = false;
                pulse.velocita = 5;
                pulse.scalaFinale = new Vector3(1.2f, 1.2f, 1);
            });
            pad.shaker = look.Add<Shaker>();
            pad.suonoPreso = direzione == Direzione.Left ? Instruments.Tomtom(0, 0) : Instruments.Clap(0, 0);
        });
    }
}
