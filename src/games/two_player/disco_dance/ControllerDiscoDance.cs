using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.DiscoDance;

/// <summary>
/// Both sides get the same notes of one song. A note taken in time is a point, a press without a note costs one, and
/// whoever has more when the song ends wins. Everything keeps to the song as it is heard, not to the frames: nothing
/// drifts off the beat, however slow the machine is.
/// </summary>
public sealed class ControllerDiscoDance : ControllerLivello
{
    private const float BrightestFloor = 0.8f;
    private const float FinalPause = 2;
    private const float LightTime = 0.4f;

    /// <summary>The floor brightens by as little as can be seen, so that it needn't be painted in every frame.</summary>
    private const float FloorSteps = 12;

    private static readonly StringaTradotta Encore = new("Encore!");

    private float dancerSpeed;
    private int nextHalfBeat;

    /// <summary>Rises from 0 to 1.</summary>
    public float ritmo { get; private set; }

    /// <summary>Rise of <see cref="ritmo"/> in a second of the song.</summary>
    public float velocitaAumentoRitmo { get; set; } = 10;

    /// <summary>Units in a second of the song.</summary>
    public float velocitaNote { get; private set; } = 10;

    /// <summary>Seconds of the song between two ticks.</summary>
    public float intervalloSpawnNote { get; private set; }

    /// <summary>Farther from the speakers a note is lost.</summary>
    public float coordinataNotaPersa { get; set; } = 20;

    // What changes with the rhythm: at 0 and at 1.
    public Vector2 limitiVelocitaNote { get; set; }
    public Vector2 limitiVelocitaBallerino { get; set; }
    public Vector2 limitiPitchMusica { get; set; }
    public Vector2 limitiTempoLuccichio { get; set; }
    public Vector2 limitiScalaAltoparlante { get; set; }
    public Vector2 limitiIntervalloSpawnNote { get; set; }

    public AudioSource musica { get; set; } = null!;

    /// <summary>Seconds of the song from one beat to the next.</summary>
    public float beatLength { get; set; }

    /// <summary>The beat of the last notes.</summary>
    public int lastBeat { get; set; }

    /// <summary>From the speakers to the pads.</summary>
    public float padDistance { get; set; }

    /// <summary>What each side sees.</summary>
    public SplitScreen views { get; set; } = null!;

    /// <summary>The light on a side.</summary>
    public PerSide<SpriteRenderer> spots { get; set; } = null!;

    /// <summary>Shows how much is left of the song.</summary>
    public Gauge songLeft { get; set; } = null!;

    public SpriteGroup pavimento { get; set; } = null!;
    public GiocatoreDiscoDance giocatoreRosso { get; set; } = null!;
    public GiocatoreDiscoDance giocatoreBlu { get; set; } = null!;
    public Altoparlante altoparlanteDestra { get; set; } = null!;
    public Altoparlante altoparlanteSinistra { get; set; } = null!;

    public int poolInizializzati { get; private set; }

    public bool tuttiPoolInizializzati { get; private set; }

    /// <summary>How far the song went on in this frame; without it, the frame's own time.</summary>
    public float deltaTime { get; private set; }

    public float tempoLuccichio { get; private set; }

    public float modificatoreLuccichio { get; private set; }

    public float velocitaScalaAltoparlanti { get; private set; }

    /// <summary>Seconds of the song since the last tick was due.</summary>
    public float timerSpawnNote { get; private set; }

    public bool isCanzoneFinita { get; private set; }

    /// <summary>Ticks so far.</summary>
    public int round { get; private set; }

    /// <summary>Seconds into the song, as it is heard in this frame.</summary>
    public float songTime { get; private set; }

    private GiocatoreDiscoDance[] Dancers => [giocatoreRosso, giocatoreBlu];

    private Altoparlante[] Speakers => [altoparlanteSinistra, altoparlanteDestra];

    private Altoparlante RandomSpeaker => Randomness.Value < 0.5f ? altoparlanteSinistra : altoparlanteDestra;

    /// <summary>When the notes of the next tick meet the pads.</summary>
    private float NextMeeting => nextHalfBeat * beatLength / 2;

    public void ImpostaRitmo(float valore)
    {
        ritmo = Math.Clamp(valore, 0, 1);
        AggiornaRitmo();
    }

    public void Punto(Giocatore giocatore)
    {
        AddPoints(giocatore.Side);
        LightLeader();
    }

    public void Errore(Giocatore giocatore)
    {
        DiminuisciPunteggioGiocatore(giocatore);
        LightLeader();
    }

    public void FineCanzone() => Run(FineCanzoneCoroutine());

    /// <summary>A pool of notes is full.</summary>
    public void CountPool()
    {
        tuttiPoolInizializzati = ++poolInizializzati == 4;
        if (!tuttiPoolInizializzati) return;
        foreach (var dancer in Dancers) dancer.Inizializza();
    }

    /// <summary>How far from its speaker a note is now that meets its pad at that moment of the song.</summary>
    public float DistanceAt(float meeting) => padDistance - (meeting - songTime) * velocitaNote;

    /// <summary>Seconds until the first half beat that is not sooner than that.</summary>
    public float TimeToBeat(float atLeast)
    {
        if (!musica.IsPlaying) return atLeast;
        var halfBeat = beatLength / 2;
        var beats = MathF.Ceiling((songTime + atLeast * musica.Pitch) / halfBeat);
        return (beats * halfBeat - songTime) / musica.Pitch;
    }

    protected override Goal goal => new(GoalKind.Most);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        canTap = false;
        musica.Clip!.Prepare();
        ImpostaRitmo(0);
        foreach (var dancer in Dancers)
        {
            dancer.controller = this;
            dancer.Rest();
        }

        foreach (var speaker in Speakers) speaker.FillPools();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        PlaySong();
    }

    protected override void OnFrame()
    {
        FollowSong();
        tempoLuccichio += deltaTime * modificatoreLuccichio;
        pavimento.SetAlfa(MathF.Round(MathF.Abs(MathF.Sin(tempoLuccichio)) * FloorSteps) / FloorSteps * BrightestFloor);
        if (!inizializzato) return;

        if (!isCanzoneFinita) SendNotes();
        if (tuttiPoolInizializzati)
        {
            foreach (var speaker in Speakers) speaker.MoveNotes();
        }

        if (ritmo < 1) ImpostaRitmo(ritmo + deltaTime * velocitaAumentoRitmo);
        if (!isCanzoneFinita && !musica.IsPlaying && !musica.IsPaused) FineCanzone();
    }

    /// <summary>A song is long; its memory is given back.</summary>
    protected override void OnDestroyed() => musica.Clip!.Forget();

    /// <summary>However much wool is full of tomatoes: whoever stands in the light is ahead.</summary>
    private void LightLeader()
    {
        foreach (var side in Enum.GetValues<Side>())
        {
            var isAhead = GetPoints(side) > GetPoints(side.Other);
            TarselTween.Alpha(spots[side].Owner, isAhead ? 1 : 0, LightTime).SetCancellaTweenSimili();
        }
    }

    private void AggiornaRitmo()
    {
        dancerSpeed = TarselFramework.Lerpa(limitiVelocitaBallerino, ritmo);
        musica.Pitch = TarselFramework.Lerpa(limitiPitchMusica, ritmo);
        velocitaNote = TarselFramework.Lerpa(limitiVelocitaNote, ritmo);
        modificatoreLuccichio = TarselFramework.Lerpa(limitiTempoLuccichio, ritmo);
        velocitaScalaAltoparlanti = TarselFramework.Lerpa(limitiScalaAltoparlante, ritmo);
        intervalloSpawnNote = TarselFramework.Lerpa(limitiIntervalloSpawnNote, ritmo);
    }

    private void FollowSong()
    {
        deltaTime = Clock.Delta;
        if (musica.IsPlaying)
        {
            var time = musica.Time;
            deltaTime = time - songTime;
            songTime = time;
            songLeft.Value = 1 - time / musica.Clip!.Length;
        }

        // What moves by the frame is as much faster or slower as the song is.
        var pace = deltaTime / Clock.FrameLength;
        foreach (var dancer in Dancers) dancer.animatorBallerino.Speed = dancerSpeed * pace;
        foreach (var box in Speakers.SelectMany(speaker => speaker.boxes)) box.scriptPulsazione.velocita = velocitaScalaAltoparlanti * pace;
    }

    private void PlaySong()
    {
        musica.Play();
        (songTime, timerSpawnNote, isCanzoneFinita) = (0, 0, false);
        nextHalfBeat = (int)MathF.Round(2 * padDistance / velocitaNote / beatLength);
        tempoLuccichio = MathF.PI / 2;
        foreach (var box in Speakers.SelectMany(speaker => speaker.boxes)) box.scriptPulsazione.percentualeProgresso = 0;
        foreach (var dancer in Dancers) dancer.Dance();
    }

    /// <summary>
    /// Each note leaves so early that it meets its pad on the beat. Every beat has a tick, and half beats have one as often
    /// as the interval asks for more.
    /// </summary>
    private void SendNotes()
    {
        for (; nextHalfBeat <= 2 * lastBeat && DistanceAt(NextMeeting) >= 0; nextHalfBeat++)
        {
            timerSpawnNote += beatLength / 2;
            if (nextHalfBeat % 2 != 0 && timerSpawnNote < intervalloSpawnNote) continue;
            timerSpawnNote -= intervalloSpawnNote;
            if (Side.Blue.IsComputer) CalcolaDifficolta();
            CreaNota();
        }
    }

    private void CreaNota()
    {
        var isEven = round++ % 2 == 0;
        if (ritmo < 0.2f && !isEven) return;
        if (ritmo < 0.4f || (ritmo < 0.6f && isEven)) RandomSpeaker.CreaNota(NextMeeting);
        else CreateFromEach(ritmo < 0.6f ? 0.6f : 0.7f);
    }

    private void CreateFromEach(float probability)
    {
        foreach (var speaker in Speakers)
        {
            if (Randomness.Value < probability) speaker.CreaNota(NextMeeting);
        }
    }

    private IEnumerator FineCanzoneCoroutine()
    {
        isCanzoneFinita = true;
        songLeft.Value = 0;
        foreach (var dancer in Dancers) dancer.Rest();
        giocatoreRosso.figure.Eyes.Target = giocatoreBlu.figure.Transform;
        giocatoreBlu.figure.Eyes.Target = giocatoreRosso.figure.Transform;
        yield return Wait.Seconds(FinalPause);

        if (Leader is not { } winner)
        {
            Effects.Announce(Vector3.Zero, Encore, Palette.Tangerine);
            PlaySong();
            yield break;
        }

        var (best, other) = winner == Side.Red ? (giocatoreRosso, giocatoreBlu) : (giocatoreBlu, giocatoreRosso);
        best.Celebrate();
        other.PrendiDanno(Direzione.Left);
        other.PrendiDanno(Direzione.Right);
        EndMatch();
    }
}
