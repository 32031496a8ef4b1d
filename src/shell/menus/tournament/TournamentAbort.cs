using System.Collections;

/// <summary>Asks whether the tournament should end now. A game beneath it stands still meanwhile.</summary>
public sealed class TournamentAbort : MenuInterfaccia
{
    private readonly EventoWrapped onAbort = new();
    private List<AudioSource> interrupted = [];

    public static TournamentAbort? instance { get; private set; }

    public TournamentBars bars { get; set; } = null!;

    /// <summary>The prompt's root.</summary>
    public SceneObject canvas { get; set; } = null!;

    public void AddListener(Action? listener)
    {
        if (listener is not null) onAbort.AddRuntimeListener(listener);
    }

    public override void Chiudi() => Resume();

    public void Resume() => Esci(canvas.Destroy);

    public void Abort()
    {
        Tournament.instance.AbortTournament();
        Controller.Instance.StopCooldown();
        onAbort.Invoke();
        canvas.Destroy();
    }

    protected override void OnCreated()
    {
        instance = this;
        Clock.StandsStill = true;
        Run(InterruptSounds());
        bars.Show(Tournament.instance.GetRealScore());
    }

    protected override void OnDestroyed()
    {
        Clock.StandsStill = false;
        foreach (var source in interrupted) source.Resume();
        controllerMenu?.Forget(this);
        if (instance == this) instance = null;
    }

    /// <summary>Some games follow their song. The match plays a last frame before it stands still.</summary>
    private IEnumerator InterruptSounds()
    {
        yield return null;
        interrupted = [.. Controller.Instance.gameScene?.GetAllInChildren<AudioSource>().Where(source => source.IsPlaying) ?? []];
        foreach (var source in interrupted) source.Pause();
    }
}
