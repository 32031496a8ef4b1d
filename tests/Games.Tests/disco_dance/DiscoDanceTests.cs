using Corvane.Lumira.DiscoDance;
using static Match;

/// <summary>The rules, before the song's own first notes are at the pads or after its end.</summary>
public class DiscoDanceTests
{
    private static ControllerDiscoDance game = null!;

    [Fact]
    public void APressTakesTheNoteThatIsFarthestAndWithoutANoteCostsAPoint()
    {
        Start(cpu: false);
        var pad = game.giocatoreRosso.pedanaSinistra;
        game.altoparlanteSinistra.CreaNota(game.songTime + 0.15f);
        game.altoparlanteSinistra.CreaNota(game.songTime + 0.05f);
        Play(0.02f);
        var notes = pad.noteInCuiCercare.Where(note => note.attivo).OrderBy(note => note.meeting).ToArray();

        Tap(pad);
        Assert.False(notes[0].attivo);
        Assert.All(notes[1..], note => Assert.True(note.attivo));
        Assert.Equal((1, 0), (game.punteggioRosso, game.punteggioBlu));

        Tap(game.giocatoreRosso.pedanaDestra);
        Tap(game.giocatoreRosso.pedanaDestra);
        Assert.Equal((0, 2), (game.punteggioRosso, game.giocatoreRosso.thrown));
    }

    [Fact]
    public void ALostNoteCostsATomatoButNoPoint()
    {
        Start(cpu: false);
        game.Punto(Giocatore.ROSSO);
        game.altoparlanteDestra.CreaNota(game.songTime);
        Play(0.8f);
        Assert.Equal((1, 0), (game.punteggioRosso, game.punteggioBlu));
        Assert.Equal((1, 1), (game.giocatoreRosso.thrown, game.giocatoreBlu.thrown));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void TheComputerTakesItsShareOfTheNotesAndNeverPressesWithoutOne(int strength)
    {
        Start(cpu: true);
        game.intervalloDifficoltaMedium = new Vector2(strength);
        Play(15);
        Assert.Equal(strength == 0, game.punteggioBlu == 0);
        Assert.Equal(strength == 1, game.giocatoreBlu.thrown == 0);
    }

    [Fact]
    public void ATieIsPlayedAgainAndPressesCountUntilTheWinnerIsNamed()
    {
        Start(cpu: false);
        PlayUntil(() => game.isCanzoneFinita);
        PlayUntil(() => !game.isCanzoneFinita);
        Assert.Equal(1, game.ritmo);

        game.AddPoints(Side.Red);
        game.AddPoints(Side.Blue, 2);
        PlayUntil(() => game.isCanzoneFinita);
        game.giocatoreBlu.pedanaSinistra.Premi();
        game.giocatoreBlu.pedanaSinistra.Premi();
        PlayUntil(() => Controller.Instance.vinto);
        Assert.Equal(Giocatore.ROSSO, Controller.Instance.Winner);
    }

    [Fact]
    public void TheSongWaitsWhileSomebodyThinksAboutLeavingTheTournament()
    {
        Start(cpu: false);
        Tournament.instance.OpenAbortScreen(null);
        Play(0.1f);
        var askedAt = game.songTime;
        Play(2);
        Assert.Equal((askedAt, false), (game.songTime, game.isCanzoneFinita));
        TournamentAbort.instance!.Resume();
        Play(1);
        Assert.InRange(game.songTime, askedAt + 0.5f, askedAt + 1.5f);
    }

    [Fact]
    public void TheLightFallsOnWhoeverLeads()
    {
        Start(cpu: false);
        game.Punto(Giocatore.BLU);
        Play(0.5f);
        Assert.Equal([0, 1], game.spots.Select(spot => spot.Color.A));
    }

    private static void Tap(PedanaDiscoDance pad) => Match.Tap(Screen.PlaceOf(pad.Owner)!.Value);

    private static void Start(bool cpu)
    {
        game = Open<ControllerDiscoDance>("21_DISCODANCE", cpu);
        PlayUntil(() => game.inizializzato);

        // The countdown has left the screen.
        Play(0.3f);
    }
}
