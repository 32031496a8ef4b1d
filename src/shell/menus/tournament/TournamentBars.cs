/*
 * Shows who won which game by filling one of two images stacked in that game's slot, either at
 * once from the score or over time for a single game.
 */
using System.Collections;

/// <summary>A row with a place for each game of the tournament, which fills in the winner's colour.</summary>
public sealed class TournamentBars : Component
{
    public Image[] redBars { get; set; } = [];

    public Image[] blueBars { get; set; } = [];

    public Particles[] redBarParticles { get; set; } = [];

    public Particles[] blueBarParticles { get; set; } = [];

    public void Clear()
    {
        foreach (var bar in redBars.Concat(blueBars)) bar.FillAmount = 0;
    }

    public void Show(IReadOnlyList<Giocatore> score)
    {
        // Fills without emptying anything, so bars from an earlier score stay until Clear.
        for (var i = 0; i < score.Count; i++) Bar(i, score[i]).FillAmount = 1;
    }

    /// <summary>
    /// The sparks play on the call itself, not when the returned sequence is first stepped.
    /// </summary>
    public IEnumerator Fill(int index, Giocatore winner, float seconds)
    {
        (winner.IsRosso() ? redBarParticles : blueBarParticles)[index].Play();
        var bar = Bar(index, winner);
        return Progress.Over(seconds, share => bar.FillAmount = share);
    }

    private Image Bar(int index, Giocatore winner) => (winner.IsRosso() ? redBars : blueBars)[index];
}
