/*
 * Puts the whole game together: its catalogue entry, the floor, the speakers, the pads and the
 * controller that holds them. Build makes the scenery, then fills ControllerDiscoDance with times
 * and distances, nearly all derived from Beat and PadDistance, and with the parts that the Add
 * methods return. A speaker serves both sides through a box and a note pool for each, while each
 * side gets its own sheep and two pads. Pads look up their speakers through the controller when
 * they are initialized, so the controller needs all of these parts by then.
 */
namespace Corvane.Lumira.DiscoDance;

/// <summary>A dance floor at night: a sheep for each side, a speaker at each of its hands, and a lane from there to a pad.</summary>
internal static class DiscoDanceTemplate
{
    public const string Folder = "disco_dance";

    // Of the song.
    private const float Beat = 60 / 128f;
    /// <summary>
    /// At 60 / 128 = 0.469 seconds a beat this is about 43 seconds, less when the song speeds up.
    /// </summary>
    private const int LastBeat = 92;

    /// <summary>From the upper edge of a view to the lower one.</summary>
    private const float Height = 5;

    private const float SpeakerHeight = 1.72f;
    private const float SpeakerPlace = 1.14f;
    private const float SpeakerSize = 0.8f;
    /// <summary>
    /// Measured straight down from the speaker, so a pad lies at 1.72 - 3.1 = -1.38. The speeds of
    /// the notes are derived from it, too.
    /// </summary>
    private const float PadDistance = 3.1f;
    /// <summary>
    /// A pad is 0.44 farther out than its speaker. That does not count for a hit, as a pad compares
    /// heights only.
    /// </summary>
    private const float PadPlace = 1.58f;
    /// <summary>
    /// Reach above and below the pad. At the slower note speed, 3.1 in 4 beats, it is 0.98 beats
    /// either way; at the faster one, 3.1 in 3 beats, 0.74.
    /// </summary>
    private const float PadReach = 0.76f;

    /// <summary>Height of the mirror ball, which hangs between the two.</summary>
    private const float BallHeight = 1.95f;

    // Of the floor, whose tiles lie in rows.
    private const int TileColumns = 14;
    private const int TileRows = 8;
    private const float TileDistance = 180 / 128f;

    /// <summary>
    /// From here up the orders run lights, spot, lanes, stand (-10), sheep (0), pads, notes,
    /// speakers. A record thus slides over its pad but comes out from behind its speaker.
    /// </summary>
    private const int LightsOrder = -19;
    private const int SpotOrder = -18;
    private const int LanesOrder = -17;
    private const int PadOrder = 5;
    private const int NoteOrder = 10;
    private const int SpeakerOrder = 20;

    /// <summary>
    /// The prefabName is the name in the Template attribute of Build, so change both together.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "21_DISCODANCE",
        prefabName = "DiscoDance",
        nome = new StringaTradotta("Disco Steps"),
        descrizione = new StringaTradotta("Tap to the beat. Whoever misses it wears a tomato."),
        instructions = new StringaTradotta("Tap a ring when a record slides into it: one point. A tap on nothing costs one. When the song ends, most points win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("DiscoDance")]
    private static void Build(SceneObject root)
    {
        var places = root.AddTwoPlaces(Palette.Floors.Night, Palette.Grape.Light, Height);
        // One tile more on every side than the grid of lights: 16 by 10 tiles of 1.406 units make
        // 22.5 by 14.06. TileDistance has to fit the tiles of the picture, or the lights would not
        // lie on them.
        var floor = places.Scenery.AddFloor($"{Folder}/floor");
        (floor.Tiled, floor.Size) = (true, TileDistance * new Vector2(TileColumns + 2, TileRows + 2));
        var ball = places.Scenery.AddItem(0, BallHeight);
        ball.AddPicture($"{Folder}/ball", SpeakerOrder);

        root.Add<ControllerDiscoDance>(game =>
        {
            game.views = places.Views;
            game.spots = new(side => AddSpot(places, side));
            game.differenzaDiPunteggioPerEstremiDifficolta = 12;
            game.intervalloDifficoltaEasy = new Vector2(0.42f, 0.65f);
            game.intervalloDifficoltaMedium = new Vector2(0.865f, 0.975f);
            game.intervalloDifficoltaHard = new Vector2(0.95f, 1);

            game.beatLength = Beat;
            game.lastBeat = LastBeat;
            game.padDistance = PadDistance;
            // 3.1 + 0.76 = 3.86, the distance at which a note leaves the pad's reach. A smaller
            // value would give up notes that a tap could still take.
            game.coordinataNotaPersa = PadDistance + PadReach;
            game.velocitaAumentoRitmo = 1 / 45f;
            // A note needs four beats to the pad at the lower limit (1.65 units a second) and
            // three at the upper one (2.20).
            game.limitiVelocitaNote = new Vector2(PadDistance / (4 * Beat), PadDistance / (3 * Beat));
            // The second value is the smaller one here: notes come closer together as the game
            // gets faster, from 0.469 to 0.422 seconds.
            game.limitiIntervalloSpawnNote = new Vector2(Beat, 0.9f * Beat);
            game.limitiPitchMusica = new Vector2(1, 1.12f);

            // All of these keep to the beat, which itself becomes faster.
            game.limitiVelocitaBallerino = new Vector2(1 / Beat);
            game.limitiScalaAltoparlante = new Vector2(1 / Beat);
            // A quarter of a full turn for each beat, in radians a second: a sine at this rate
            // repeats after four beats.
            game.limitiTempoLuccichio = new Vector2(MathF.PI / (2 * Beat));

            game.musica = new SceneObject("Song", root).Add<AudioSource>(song =>
            {
                Music.TryFind("Musiche/Rhythm", out var clip);
                song.Clip = clip;
                song.Volume = 0.4f;
            });
            // Two orders below the ball, so that the ball covers the middle of the ring.
            game.songLeft = ball.AddRing(0.95f, Palette.Sun, SpeakerOrder - 2);
            game.pavimento = AddLights(places.Scenery);
            game.altoparlanteSinistra = AddSpeaker(places, game, Direzione.Left);
            game.altoparlanteDestra = AddSpeaker(places, game, Direzione.Right);
            game.giocatoreRosso = AddSide(places, Giocatore.ROSSO);
            game.giocatoreBlu = AddSide(places, Giocatore.BLU);
        });
    }

    private static int Sign(Direzione direzione) => direzione == Direzione.Left ? -1 : 1;

    /// <summary>Every fifth tile of the floor shines.</summary>
    private static SpriteGroup AddLights(SceneObject scenery)
    {
        Color[] colors = [Palette.Grape.Base, Palette.Lagoon.Lip, Palette.Grape.Light, Palette.Grape.Shade];
        var lights = new SceneObject("Lights", scenery);
        for (var tile = 0; tile < TileColumns * TileRows; tile++)
        {
            var (row, column) = (tile / TileColumns, tile % TileColumns);
            // Each row shifts the pattern by two columns: row 0 shines at columns 0, 5 and 10, row
            // 1 at 3, 8 and 13, row 2 at 1, 6 and 11. No two lit tiles touch along an edge.
            if ((column + 2 * row) % 5 != 0) continue;
            // Centres the grid on the scenery: column 0 lies at -6.5 * 1.406 = -9.14, column 13 at
            // 9.14.
            var place = lights.AddItem((column - (TileColumns - 1) / 2f) * TileDistance, (row - (TileRows - 1) / 2f) * TileDistance);
            place.AddPicture($"{Folder}/tile", LightsOrder).Color = colors[tile % colors.Length];
        }

        return lights.Add<SpriteGroup>();
    }

    /// <summary>Light that falls from the mirror ball on whoever leads.</summary>
    private static SpriteRenderer AddSpot(TwoPlaces places, Side side)
    {
        // Half the distance forward from a side's own place is the middle between the two, where
        // the mirror ball hangs.
        var ball = places[side].AddItem(side.Forward * places.Distance / 2, BallHeight);
        var spot = ball.AddPicture($"{Folder}/spot", SpotOrder, new Vector2(0, 1));
        spot.FlipX = side == Side.Red;
        // Starts invisible; only the alpha has to change for it to be seen.
        spot.Color = Color.White.WithAlpha(0);
        return spot;
    }

    /// <summary>One box at red's place and one at blue's, which do the same.</summary>
    private static Altoparlante AddSpeaker(TwoPlaces places, ControllerDiscoDance game, Direzione direzione) =>
        new SceneObject($"{direzione} speaker", places.Scenery).Add<Altoparlante>(speaker =>
        {
            speaker.controller = game;
            speaker.direzione = direzione;
            speaker.boxes = new(side => AddBox(places[side], direzione));
            speaker.poolRosso = AddNotes(places.Red, "red");
            speaker.poolBlu = AddNotes(places.Blue, "blue");
        });

    private static SpeakerBox AddBox(SceneObject place, Direzione direzione)
    {
        var box = place.AddItem(Sign(direzione) * SpeakerPlace, SpeakerHeight);
        box.Transform.LocalScale = new Vector3(SpeakerSize);
        // Body and cone are apart so that two scalings do not overwrite each other: the pulse
        // scales the body with all that is on it, SpeakerBox.Pop only the cone.
        var body = new SceneObject("Body", box);
        body.AddPicture($"{Folder}/speaker", SpeakerOrder);
        var cone = new SceneObject("Cone", body);
        cone.AddPicture($"{Folder}/cone", SpeakerOrder + 1);
        return box.Add<SpeakerBox>(look =>
        {
            look.centro = cone;
            look.scriptPulsazione = body.Add<Scala>(pulse =>
            {
                pulse.scalaFinale = new Vector3(1.06f, 1.06f, 1);
                // Starts and ends at 1, so that the pulse repeats without a jump: it falls slowly,
                // rests from 0.6 to 0.9 and rises quickly at the end.
                pulse.curva = Curve.Smooth((0, 1), (0.6f, 0), (0.9f, 0), (1, 1));
            });
        });
    }

    private static PoolSystem AddNotes(SceneObject place, string color) => new SceneObject("Notes", place).Add<PoolSystem>(pool =>
    {
        pool.fillsWhenCreated = false;
        pool.numeroOggetti = 12;
        pool.template = new Template("Note", item => item.Add<NotaDiscoDance>(note =>
        {
            item.AddPicture($"{Folder}/record", NoteOrder);
            // Only the label is kept, as NotaDiscoDance.Inizializza colours it. Its order lies
            // between the record and the hole.
            note.centro = item.AddPicture($"{Folder}/label-{color}", NoteOrder + 1);
            item.AddPicture($"{Folder}/hole", NoteOrder + 2);
            note.transizione = item.Add<Transizione>();
        }));
    });

    private static GiocatoreDiscoDance AddSide(TwoPlaces places, Giocatore giocatore)
    {
        var place = places[giocatore.Side];
        place.AddPicture($"{Folder}/lanes", LanesOrder);
        // Comes before the pads, which read their side from the dancer.
        var dancer = Dancers.AddDancer(place, giocatore);
        dancer.pedanaSinistra = AddPad(places, dancer, Direzione.Left);
        dancer.pedanaDestra = AddPad(places, dancer, Direzione.Right);
        return dancer;
    }

    private static PedanaDiscoDance AddPad(TwoPlaces places, GiocatoreDiscoDance dancer, Direzione direzione)
    {
        var side = dancer.giocatore.Side;
        var place = places[side].AddItem(Sign(direzione) * PadPlace, SpeakerHeight - PadDistance);
        // Pulse and shaker move this child only. The pad's own position must stay still, because
        // the reach of a note is measured from it.
        var look = new SceneObject("Look", place);
        look.AddPicture($"{Folder}/pad-{side.Name}", PadOrder);
        place.Add<TapKey>(hand =>
        {
            hand.Side = side;
            hand.Key = direzione == Direzione.Left ? HandKey.Left : HandKey.Right;
            hand.Target = place;
        });
        return place.Add<PedanaDiscoDance>(pad =>
        {
            pad.raggioPedana = PadReach;
            pad.giocatore = dancer;
            pad.direzione = direzione;
            // Both pads of a side get the same half to touch, so both hear each press there.
            // OnPress then lets only one of them act.
            pad.touchable = place.AddHalf(side);
            pad.touchable.eventiTocco.onPress += pad.OnPress;
            pad.scala = look.Add<Scala>(pulse =>
            {
                // Keeps the pulse still until PedanaDiscoDance.Take plays it once.
                pulse.isPlaying = false;
                pulse.velocita = 5;
                pulse.scalaFinale = new Vector3(1.2f, 1.2f, 1);
            });
            pad.shaker = look.Add<Shaker>();
            pad.suonoPreso = direzione == Direzione.Left ? Instruments.Tomtom(0, 0) : Instruments.Clap(0, 0);
        });
    }
}
