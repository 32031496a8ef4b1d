using Corvane.Lumira.DiscoDance;
using static Match;

/// <summary>Whether what is seen keeps to what is heard: a whole song, on a machine that stutters.</summary>
public sealed class DiscoDanceClockTests
{
    private const int SamplesInFrame = 2 * SoundOutput.Rate / Clock.FramesPerSecond;
    private const float Tolerance = 0.01f;

    /// <summary>Half a beat at 128 beats a minute.</summary>
    private const float Grid = 30 / 128f;

    private readonly float[] samples = new float[30 * SamplesInFrame];
    private readonly Random random = new(1);

    public DiscoDanceClockTests() => SoundOutput.OpenInMemory();

    [Fact]
    public void EveryNoteMeetsItsPadOnTheBeatOfTheSongAsItIsHeard()
    {
        var game = Open<ControllerDiscoDance>("21_DISCODANCE", cpu: false);
        PlayUntil(() => game.inizializzato);
        var before = new Dictionary<NotaDiscoDance, (float Heard, float Distance)>();
        var meetings = new List<float>();
        while (!game.isCanzoneFinita)
        {
            // Now and then the sound goes on for up to half a second while no frame is played.
            var frames = random.Next(40) == 0 ? random.Next(2, 30) : 1;
            SoundOutput.Read(samples.AsSpan(0, frames * SamplesInFrame));
            EngineLoop.PlayFrame();
            var heard = game.musica.Time;
            var pads = game.giocatoreRosso.pedanaSinistra.Transform.Position.Y;
            foreach (var note in NotesOf(game))
            {
                var distance = pads - note.Transform.Position.Y;
                if (note.attivo && before.TryGetValue(note, out var last) && last.Distance < 0 && distance >= 0)
                {
                    meetings.Add(last.Heard + (heard - last.Heard) * last.Distance / (last.Distance - distance));
                }

                if (note.attivo) before[note] = (heard, distance);
                else before.Remove(note);
            }
        }

        Assert.All(meetings, meeting => Assert.InRange(MathF.Abs(meeting - Grid * MathF.Round(meeting / Grid)), 0, Tolerance));
        Assert.InRange(meetings.Count, 100, 400);
        Assert.InRange(meetings[^1], 42, 44);
    }

    private static IEnumerable<NotaDiscoDance> NotesOf(ControllerDiscoDance game) =>
        new[] { game.altoparlanteSinistra, game.altoparlanteDestra }.SelectMany(speaker => speaker.noteRosse.Concat(speaker.noteBlu));
}
