/*
 * Judges the taps on one pad, for a player or for the computer. Touches pass through OnPress to
 * Premi, and the computer calls Premi from OnFrame. Premi either takes a note, which is a point,
 * or reports an error and has a tomato thrown. Nothing works before Inizializza, which fetches the
 * controller and the notes of the speaker in the same direction.
 */
namespace Corvane.Lumira.DiscoDance;

/// <summary>A pad. Pressed in time it takes the note that is farthest on its way.</summary>
public sealed class PedanaDiscoDance : Component
{
    private const float HitVolume = 0.4f;
    private const int HitOrder = 100;

    private ControllerDiscoDance controller = null!;

    /// <summary>How far a note may be from it.</summary>
    public float raggioPedana { get; set; } = 1;

    public Touchable touchable { get; set; } = null!;

    public Scala scala { get; set; } = null!;

    public Shaker shaker { get; set; } = null!;

    public GiocatoreDiscoDance giocatore { get; set; } = null!;

    public Direzione direzione { get; set; }

    public AudioClip suonoPreso { get; set; } = null!;

    public Altoparlante altoparlanteCorrelato { get; private set; } = null!;

    public NotaDiscoDance[] noteInCuiCercare { get; private set; } = [];

    public bool CPU { get; private set; }

    public bool inizializzato { get; private set; }

    private bool IsRed => giocatore.giocatore.IsRosso();

    public void Inizializza()
    {
        // Side.Blue.IsComputer is read once, here. CPU is therefore true on red's pads as well,
        // which is why OnFrame also asks for IsRed.
        controller = giocatore.controller;
        CPU = Side.Blue.IsComputer;
        touchable.Enabled = IsRed || !CPU;
        altoparlanteCorrelato = direzione == Direzione.Left ? controller.altoparlanteSinistra : controller.altoparlanteDestra;
        noteInCuiCercare = IsRed ? altoparlanteCorrelato.noteRosse : altoparlanteCorrelato.noteBlu;
        inizializzato = true;
    }

    /// <summary>Everything on its side of the sheep belongs to a pad, so that nobody has to look where they tap.</summary>
    public void OnPress(Tocco tocco)
    {
        // Compares two answers: is the tap left of the sheep, and is this the left pad? With the
        // sheep at 0, a tap at -0.4 presses only the left pad. A tap exactly at 0 goes to the
        // right one.
        if (tocco.posizioneWorld.X < giocatore.Transform.Position.X == (direzione == Direzione.Left)) Premi();
    }

    public void Premi()
    {
        if (!controller.canTap) return;
        // More than one note can be in reach; the one with the earliest meeting goes first. With
        // none, MinBy gives null and the tap counts as an error.
        if (noteInCuiCercare.Where(IsInReach).MinBy(note => note.meeting) is { } note) Take(note);
        else Mancato();
    }

    protected override void OnFrame()
    {
        if (!inizializzato || !CPU || IsRed) return;
        foreach (var note in noteInCuiCercare)
        {
            // It presses on the beat, as its pads are heard, too.
            if (note.identificata || !IsInReach(note) || controller.songTime < note.meeting) continue;
            // Marked before the draw, so that each note gets a single one. Otherwise it would be
            // drawn again in every frame in reach, and the computer would hit nearly all. At 0.65
            // it presses for about 65 of 100 notes and lets the others pass.
            note.identificata = true;
            if (Randomness.Value < controller.difficoltaCalcolata) Premi();
        }
    }

    private bool IsInReach(NotaDiscoDance note) =>
        note.attivo && MathF.Abs(note.Transform.Position.Y - Transform.Position.Y) <= raggioPedana;

    private void Take(NotaDiscoDance note)
    {
        // Makes the note inactive at once, so a second tap cannot take it while it fades.
        note.Presa();
        scala.PlayOneShot();
        suonoPreso.Play(volume: HitVolume, channel: IsRed ? 4 : 5);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, giocatore.InFront(Transform.Position), Color.Black, 0.6f, HitOrder);
        controller.Punto(giocatore.giocatore);
    }

    private void Mancato()
    {
        giocatore.PrendiDanno(direzione);
        controller.Errore(giocatore.giocatore);
    }
}
