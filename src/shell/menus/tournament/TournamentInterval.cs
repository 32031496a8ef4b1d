using System.Collections;

/// <summary>The lobby between the games: the running score, and the next game.</summary>
public sealed class TournamentInterval : MenuInterfaccia
{
    private const float FirstPause = 1;

    private int redScore;
    private int blueScore;

    public TournamentBars bars { get; set; } = null!;
    public Label redScoreText { get; set; } = null!;
    public Label blueScoreText { get; set; } = null!;
    public Transform redBody { get; set; } = null!;
    public Transform blueBody { get; set; } = null!;
    public Transform redCrown { get; set; } = null!;
    public Transform blueCrown { get; set; } = null!;
    public Label title { get; set; } = null!;

    /// <summary>Says when the tournament is decided, or will be by the next game.</summary>
    public Label news { get; set; } = null!;

    public Image nextGameImage { get; set; } = null!;
    public Image nextGameBackground { get; set; } = null!;
    public Label nextGameTitle { get; set; } = null!;
    public Label nextGameDescription { get; set; } = null!;

    /// <summary>The winner's body swells up and stays a little larger.</summary>
    public Curve bodyScaleCurve { get; set; } = Curve.Smooth((0, 1), (0.18f, 0.9f), (0.5f, 1.28f), (0.75f, 1.04f), (1, 1.09f));

    /// <summary>The body of the side that catches up swells less, and stays a little larger, too.</summary>
    public Curve bodyScaleDrawCurve { get; set; } = Curve.Smooth((0, 1), (0.2f, 0.94f), (0.55f, 1.16f), (0.8f, 1.07f), (1, 1.09f));

    public float bodyScaleTime { get; set; } = 0.6f;
    public Curve crownAppearCurve { get; set; } = Curve.Smooth((0, 0), (0.45f, 1.35f), (0.7f, 0.9f), (1, 1));
    public Curve crownDisappearCurve { get; set; } = Curve.Smooth((0, 1), (0.3f, 1.2f), (1, 0));
    public float bodyHeadDelay { get; set; } = 0.1f;
    public float scoreFillTime { get; set; } = 0.4f;
    public AudioClip fillProgressSound { get; set; } = Signals.Slider();
    public float delayBeforeProgress { get; set; }
    public AudioClip crownAppearSound { get; set; } = Signals.ChimeUp();
    public float delayBeforeCrownAppear { get; set; } = 0.1f;

    /// <summary>After a game it waits until everybody has seen what that changed.</summary>
    internal LateButton playButton { get; set; } = null!;

    private bool IsLevel => redScore == blueScore;

    /// <summary>Leaves the tournament; once a game has been won, only after a question.</summary>
    public override void Chiudi()
    {
        if (redScore + blueScore == 0) Tournament.instance.EnableStartScreen(true);
        else Tournament.instance.OpenAbortScreen(null);
    }

    public void ResetScore()
    {
        redScore = blueScore = 0;
        bars.Clear();
        WriteScores();
        SetBodies([]);
        redCrown.LocalScale = blueCrown.LocalScale = Vector3.Zero;
    }

    /// <param name="score">The winners so far.</param>
    /// <param name="isTie">The game was played, and nobody won it.</param>
    public void UpdateDescription(IReadOnlyList<Gioco> chosenGames, int index, IReadOnlyList<Giocatore> score, bool isTie = false)
    {
        redScore = score.Count(winner => winner.IsRosso());
        blueScore = score.Count - redScore;
        var next = chosenGames[index];
        title.Text = isTie ? Texts.TieOnceMore : Texts.GameOf.Fill(index + 1, chosenGames.Count);
        news.Text = FindNews(chosenGames.Count);
        nextGameImage.Sprite = next.immagineHeader;
        nextGameBackground.Color = next.coloreSfondoGioco;
        nextGameTitle.Text = next.nome.GetStringaTradotta();
        nextGameDescription.Text = next.descrizione.GetStringaTradotta();
        SetBodies(score);
        Tournament.instance.Show(this);
        var pause = score.Count > 0 || isTie ? FirstPause + bodyScaleTime : 0;
        playButton.Rest(pause);

        // Without it, keys would lead to the way back, and out of the tournament.
        if (pause > 0) controllerMenu!.Rest(pause);
        if (isTie) UpdateWithoutAnimating(score);
        else if (score.Count > 0) Run(Animate(score));
    }

    /// <summary>Brings everything at once to where the animation would have ended.</summary>
    public void UpdateWithoutAnimating(IReadOnlyList<Giocatore> score)
    {
        if (score.Count == 0) return;
        StopSequences();
        bars.Show(score);
        Body(score[^1]).ScaleTo(BodyCurve.Evaluate(1));
        WriteScores();
        if (FindCrownChange(score) is { } change) change.Crown.ScaleTo(change.Curve.Evaluate(1));
    }

    private Curve BodyCurve => IsLevel ? bodyScaleDrawCurve : bodyScaleCurve;

    private string FindNews(int games)
    {
        if (redScore > games / 2) return Texts.RedHasWon;
        if (blueScore > games / 2) return Tournament.instance.againstCPU ? Texts.ComputerHasWon : Texts.BlueHasWon;
        return redScore + blueScore == games - 1 ? Texts.LastGameDecides : "";
    }

    private IEnumerator Animate(IReadOnlyList<Giocatore> score)
    {
        yield return Wait.Seconds(FirstPause);
        var winner = score[^1];
        this.PlayDelayedSound(fillProgressSound, delayBeforeProgress);
        Run(bars.Fill(score.Count - 1, winner, scoreFillTime));
        yield return Progress.Over(bodyScaleTime, share => Body(winner).ScaleTo(BodyCurve.Evaluate(share)));

        WriteScores();
        yield return Wait.Seconds(bodyHeadDelay);
        if (FindCrownChange(score) is not { } change) yield break;
        if (!IsLevel)
        {
            yield return Wait.Seconds(delayBeforeCrownAppear);
            crownAppearSound.Play();
        }

        yield return Progress.Over(bodyScaleTime, share => change.Crown.ScaleTo(change.Curve.Evaluate(share)));
    }

    /// <summary>A side that catches up takes the other's crown away; one that then goes ahead gets its own.</summary>
    private (Transform Crown, Curve Curve)? FindCrownChange(IReadOnlyList<Giocatore> score)
    {
        var winner = score[^1];
        if (IsLevel) return (Crown(winner.Inverso()), crownDisappearCurve);
        var lead = winner.IsRosso() ? redScore - blueScore : blueScore - redScore;
        return lead == 1 ? (Crown(winner), crownAppearCurve) : null;
    }

    /// <summary>A body is as large as its side's wins make it, less the last game's gain, which is still to be shown.</summary>
    private void SetBodies(IReadOnlyList<Giocatore> score)
    {
        redBody.LocalScale = blueBody.LocalScale = Vector3.One;
        foreach (var side in new[] { Giocatore.ROSSO, Giocatore.BLU })
        {
            var won = score.SkipLast(1).Count(winner => winner == side);
            Body(side).Parent!.ScaleTo(MathF.Pow(bodyScaleCurve.Evaluate(1), won));
        }
    }

    private void WriteScores()
    {
        redScoreText.Text = redScore.ToString();
        blueScoreText.Text = blueScore.ToString();
    }

    private Transform Body(Giocatore side) => side.IsRosso() ? redBody : blueBody;

    private Transform Crown(Giocatore side) => side.IsRosso() ? redCrown : blueCrown;
}
