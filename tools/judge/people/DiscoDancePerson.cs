using Corvane.Lumira.DiscoDance;

/// <summary>Sees the records come and taps each on the beat, as well as they can. Some they overlook, and one hand has two pads.</summary>
[Plays("21_DISCODANCE")]
internal sealed class DiscoDancePerson(Seat seat) : Person(seat)
{
    /// <summary>From the sheep, in the playfield's pixels: nobody's hand goes farther than it must.</summary>
    private const float Step = 45;

    /// <summary>Seconds by which the first of two records at once is taken early, as the other one will be late.</summary>
    private const float Early = 0.1f;

    /// <summary>From the wish to the touch, in seconds: whoever plays to music knows it.</summary>
    private const float Delay = 0.05f;

    /// <summary>A hand that comes later than that lets a record go: it has left the ring.</summary>
    private const float Late = 0.25f;

    /// <summary>Seconds to the other pad. On the keys each has its finger.</summary>
    private readonly float way = seat.Hand is FingerHand ? seat.Skill.TravelTime(2 * Step) : 0;

    private readonly HashSet<(NotaDiscoDance Note, float Meeting)> seen = [];
    private readonly List<(PedanaDiscoDance Pad, float Meeting)> wanted = [];
    private PedanaDiscoDance? last;

    private static ControllerDiscoDance Floor => Game.Get<ControllerDiscoDance>()!;

    private GiocatoreDiscoDance Sheep => Side == Side.Red ? Floor.giocatoreRosso : Floor.giocatoreBlu;

    protected override void Watch()
    {
        Look(Sheep.pedanaSinistra);
        Look(Sheep.pedanaDestra);
        if (wanted.Count == 0) return;

        var next = wanted.MinBy(note => note.Meeting);
        var lead = Delay + (next.Pad == last ? 0 : way) + (wanted.Exists(note => note != next && note.Meeting == next.Meeting) ? Early : 0);
        var rest = (next.Meeting - Floor.songTime) / Floor.musica.Pitch - lead;
        if (rest + Slip > 0) return;
        wanted.Remove(next);
        if (rest < -Late - MathF.Max(0, Slip)) return;
        last = next.Pad;
        var (sheep, pad) = (Pixel(Sheep), Pixel(next.Pad));
        Tap(sheep + Step * Vector2.Normalize(pad - sheep));
    }

    private void Look(PedanaDiscoDance pad)
    {
        foreach (var note in pad.noteInCuiCercare)
        {
            if (note.attivo && seen.Add((note, note.meeting)) && (Notices() || Notices())) wanted.Add((pad, note.meeting));
        }
    }
}
