namespace Corvane.Lumira.DiscoDance;

/// <summary>A speaker that sends each of its notes twice: to red and to blue.</summary>
public sealed class Altoparlante : Component
{
    public ControllerDiscoDance controller { get; set; } = null!;

    public Direzione direzione { get; set; }

    /// <summary>Where it stands, for each side.</summary>
    public PerSide<SpeakerBox> boxes { get; set; } = null!;

    public PoolSystem poolRosso { get; set; } = null!;

    public PoolSystem poolBlu { get; set; } = null!;

    public NotaDiscoDance[] noteRosse { get; private set; } = [];

    public NotaDiscoDance[] noteBlu { get; private set; } = [];

    public void FillPools()
    {
        foreach (var pool in new[] { poolRosso, poolBlu }) pool.Inizializza(() => CallbackPoolInizializzato(pool));
    }

    /// <param name="meeting">When the notes are at the pads, in seconds of the song.</param>
    public void CreaNota(float meeting)
    {
        foreach (var box in boxes) box.Pop();
        Send(poolBlu, noteBlu, controller.giocatoreBlu, meeting);
        Send(poolRosso, noteRosse, controller.giocatoreRosso, meeting);
    }

    public static NotaDiscoDance PrendiNotaCreata(NotaDiscoDance[] notes, SceneObject item) => Array.Find(notes, note => note.Owner == item)!;

    public void MoveNotes()
    {
        foreach (var note in noteRosse) Move(note, controller.giocatoreRosso);
        foreach (var note in noteBlu) Move(note, controller.giocatoreBlu);
    }

    private void CallbackPoolInizializzato(PoolSystem pool)
    {
        var side = pool == poolRosso ? Giocatore.ROSSO : Giocatore.BLU;
        NotaDiscoDance[] notes = [.. pool.oggettiPool.Select(item => item.Get<NotaDiscoDance>()!)];
        foreach (var note in notes) note.Inizializza(side, Controller.Instance.PrendiColoreGiocatore(side));
        if (side.IsRosso()) noteRosse = notes;
        else noteBlu = notes;
        controller.CountPool();
    }

    private void Send(PoolSystem pool, NotaDiscoDance[] notes, GiocatoreDiscoDance dancer, float meeting)
    {
        if (pool.Istanzia(StartFor(dancer)) is not { } item) return;
        var note = PrendiNotaCreata(notes, item);
        note.meeting = meeting;
        note.Parti();
        dancer.figure.Eyes.Target = note.Transform;
    }

    private Vector3 StartFor(GiocatoreDiscoDance dancer) => boxes[dancer.giocatore.Side].Transform.Position;

    private void Move(NotaDiscoDance note, GiocatoreDiscoDance dancer)
    {
        if (!note.attivo) return;
        var distance = controller.DistanceAt(note.meeting);
        var pad = dancer.PadOf(direzione);
        note.Transform.Position = Vector3.Lerp(StartFor(dancer), pad.Transform.Position, distance / controller.padDistance);
        if (distance <= controller.coordinataNotaPersa) return;
        note.Disattiva();
        dancer.PrendiDanno(direzione);
    }
}
