namespace Corvane.Lumira.Macchinina;

/// <summary>Two snails race around the brim of a hat. Each lap is a point, and makes the lady under the hat sneeze.</summary>
public sealed class ControllerMacchinine : ControllerLivello
{
    private const float SlowestBounce = 0.3f;
    private const float Hop = 0.15f;

    private static readonly StringaTradotta WhatBuzzes = new("A bee?");

    public int numeroCheckPoint { get; private set; }

    /// <summary>What the computer steers to, one after the other.</summary>
    public WaypointMacchinina[] listaWaypoint { get; private set; } = [];

    public Macchinina macchininaBlu { get; set; } = null!;

    public Macchinina macchininaRossa { get; set; } = null!;

    public PistaMacchinine Track { get; set; } = null!;

    public Lady Lady { get; set; } = null!;

    /// <summary>She watches who is ahead.</summary>
    public Eyes Bee { get; set; } = null!;

    /// <summary>Nobody while both have come equally far.</summary>
    private Macchinina? Foremost => macchininaRossa.Progress.CompareTo(macchininaBlu.Progress) switch
    {
        > 0 => macchininaRossa,
        < 0 => macchininaBlu,
        _ => null,
    };

    public int PrendiNumeroCheckPoint() => Owner.GetAllInChildren<CheckpointMacchinina>().Count;

    public void PrendiWaypoint() =>
        listaWaypoint = [.. Owner.GetAllInChildren<WaypointMacchinina>().OrderBy(static waypoint => waypoint.numeroWaypoint)];

    public void GiroCompletato(Giocatore giocatore)
    {
        if (AddPoints(giocatore.Side)) EndMatch();
        else Lady.Sneeze(Hop);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Physics2D.BounceThreshold = SlowestBounce;
        numeroCheckPoint = PrendiNumeroCheckPoint();
        macchininaBlu.CPU = Side.Blue.IsComputer;
        if (Side.Blue.IsComputer) PrendiWaypoint();
        macchininaBlu.Inizializza();
        macchininaRossa.Inizializza();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Lady.Say(WhatBuzzes);
    }

    protected override void OnMatchEnded(Side? winner)
    {
        macchininaBlu.Blocca();
        macchininaRossa.Blocca();
    }

    protected override void OnFrame() => Bee.Target = (Foremost ?? macchininaRossa).Transform;
}
