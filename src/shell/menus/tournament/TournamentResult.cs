/*
 * Plays the closing ceremony of a tournament as one chain of sequences. UpdateResult shows the
 * screen, holds the buttons back and starts ResultAnimation, which recounts the games, brings both
 * figures to the middle, celebrates the winner and drops the crown. The sequences move, scale and
 * hide the scene's objects and leave them so; ResetResult therefore has to run before the ceremony
 * is played again. The trophy runs in a sequence of its own beside the crown's.
 */
using System.Collections;

/// <summary>The end of the tournament: the games are counted once more, and the winner gets the trophy.</summary>
public sealed class TournamentResult : MenuInterfaccia
{
    private const float FirstPause = 1;

    /// <summary>
    /// Where the two figures stood before any ceremony moved them; null until the first
    /// ResetResult.
    /// </summary>
    private (Vector3 Red, Vector3 Blue)? initialPositions;

    public TournamentBars bars { get; set; } = null!;
    public Label title { get; set; } = null!;
    public Label redScoreText { get; set; } = null!;
    public Label blueScoreText { get; set; } = null!;
    public Ripples ripples { get; set; } = null!;
    public Particles confettiParticle { get; set; } = null!;
    public Particles redWinParticle { get; set; } = null!;
    public Particles blueWinParticle { get; set; } = null!;

    /// <summary>The two figures while they wait, as winners, and what carries them to the middle.</summary>
    public SceneObject redBody { get; set; } = null!;
    public SceneObject blueBody { get; set; } = null!;
    public SceneObject redWinner { get; set; } = null!;
    public SceneObject blueWinner { get; set; } = null!;
    public RectTransform redParent { get; set; } = null!;
    public RectTransform blueParent { get; set; } = null!;

    public RectTransform finalBodyPosition { get; set; } = null!;
    public float finalBodyScale { get; set; } = 2;

    /// <summary>Waits above the screen.</summary>
    public RectTransform crown { get; set; } = null!;

    /// <summary>Where it lands, from where it waits.</summary>
    public Vector2 crownPosition { get; set; }

    public Transform trophy { get; set; } = null!;

    /// <summary>
    /// For all games together: with 5 games, each bar takes 0.48 seconds.
    /// </summary>
    public float scoreFillDuration { get; set; } = 2.4f;
    public float bodyScaleDuration { get; set; } = 0.6f;
    /// <summary>
    /// Drives the winner's scale from 1 to finalBodyScale and overshoots on purpose: with 2 as the
    /// goal, -0.1 gives 0.9, 1.12 gives 2.12, and 1 settles at 2.
    /// </summary>
    public Curve playerScaleCurve { get; set; } = Curve.Smooth((0, 0), (0.2f, -0.1f), (0.75f, 1.12f), (1, 1));
    public float crownFallDuration { get; set; } = 0.7f;
    /// <summary>
    /// A share of the way to crownPosition: the crown lands at 0.55, bounces back to 0.95 and comes
    /// to rest at 1.
    /// </summary>
    public Curve crownFallCurve { get; set; } = new(new CurveKey(0, 0), new CurveKey(0.55f, 1, 3.2f, -0.9f), new CurveKey(0.75f, 0.95f), new CurveKey(1, 1, 0.6f));
    public float crownRotationDuration { get; set; } = 0.8f;
    public Curve crownRotationCurve { get; set; } = Curve.Smooth((0, 0), (0.2f, -6), (0.45f, 22), (0.7f, 8), (1, 13));
    public float trophyDelay { get; set; } = 0.25f;
    public float trophyScaleDuration { get; set; } = 0.5f;
    public Curve trophyScaleCurve { get; set; } = Curve.Smooth((0, 0), (0.5f, 1.2f), (0.75f, 0.94f), (1, 1));

    public AudioClip fillProgressSound { get; set; } = Signals.Slider();
    public float delayBeforeFillProgress { get; set; }
    public AudioClip confettiSound { get; set; } = Crowds.Cheer();
    public float delayBeforeConfetti { get; set; }
    public PerSide<AudioClip> winnerParticleSounds { get; set; } = new(side => Signals.Fanfare(side));
    public AudioClip lossSound { get; set; } = Signals.Loss();
    public float delayBeforeWinner { get; set; } = 0.1f;
    public AudioClip crownAppearSound { get; set; } = Signals.ChimeUp();
    public float delayBeforeCrownAppear { get; set; } = 0.4f;

    /// <summary>The buttons, which wait until the winner is known.</summary>
    internal LateButton buttons { get; set; } = null!;

    /// <summary>
    /// Ends the tournament without the question that the lobby asks once games have been won.
    /// </summary>
    public override void Chiudi() => ReturnToMainMenu();

    public void StartNewTournament() => Tournament.instance.EnableStartScreen(true);

    public void ReturnToMainMenu() => Tournament.instance.AbortTournament();

    public void ResetResult()
    {
        // Only the first call stores the places, so it has to come before the first ceremony;
        // afterwards both figures are in the middle.
        initialPositions ??= (redParent.LocalPosition, blueParent.LocalPosition);
        (redParent.LocalPosition, blueParent.LocalPosition) = initialPositions.Value;
        redParent.LocalScale = blueParent.LocalScale = Vector3.One;
        redBody.Active = blueBody.Active = true;
        redWinner.Active = blueWinner.Active = false;
        // Zero is the waiting place, since the crown's parent itself lies above the screen.
        crown.AnchoredPosition = Vector2.Zero;
        crown.LocalAngle = 0;
        trophy.LocalScale = Vector3.Zero;
        ripples.Owner.Active = false;
        title.Text = Texts.FinalScore;
        redScoreText.Text = blueScoreText.Text = "0";
        bars.Clear();
    }

    public void UpdateResult(IReadOnlyList<Giocatore> score)
    {
        Tournament.instance.Show(this);
        // The sum of the steps up to the crown's landing, 4.7 seconds with the default values. The
        // crown's tilt comes after that and isn't waited for. A new step before the landing has to
        // be added here, too.
        buttons.Rest(FirstPause + scoreFillDuration + bodyScaleDuration + crownFallDuration);
        Run(ResultAnimation(score));
    }

    private IEnumerator ResultAnimation(IReadOnlyList<Giocatore> score)
    {
        yield return Wait.Seconds(FirstPause);
        yield return ScoreAnimation(score);
        // Red needs more than half: of 5 games, 3 is more than 5 / 2 = 2, while 2 is not, and blue
        // wins.
        var winner = score.Count(side => side.IsRosso()) > score.Count / 2 ? Giocatore.ROSSO : Giocatore.BLU;
        yield return MeetInTheMiddle(winner);

        Celebrate(winner);
        // The crown falls in a straight line, as the whole offset is multiplied by the curve.
        yield return Progress.Over(crownFallDuration, share => crown.AnchoredPosition = crownPosition * crownFallCurve.Evaluate(share));
        yield return Progress.Over(crownRotationDuration, share => crown.LocalAngle = crownRotationCurve.Evaluate(share));
    }

    private IEnumerator ScoreAnimation(IReadOnlyList<Giocatore> score)
    {
        for (var i = 0; i < score.Count; i++)
        {
            this.PlayDelayedSound(fillProgressSound, delayBeforeFillProgress);
            // Waits for the bar to be full, so the numbers change only after it.
            yield return bars.Fill(i, score[i], scoreFillDuration / score.Count);
            // Counts the games up to this one afresh: after red, blue, red it is 2, which leaves 3
            // - 2 = 1 for blue.
            var red = score.Take(i + 1).Count(side => side.IsRosso());
            redScoreText.Text = red.ToString();
            blueScoreText.Text = (i + 1 - red).ToString();
        }
    }

    /// <summary>The winner grows on the way; nothing is left of the other.</summary>
    private IEnumerator MeetInTheMiddle(Giocatore winner)
    {
        var (first, second) = winner.IsRosso() ? (redParent, blueParent) : (blueParent, redParent);
        // The starting places are taken once, before the movement; read inside the callback, they
        // would already have moved.
        var (firstFrom, secondFrom, to) = (first.LocalPosition, second.LocalPosition, finalBodyPosition.LocalPosition);
        // Puts the winner after the loser among the siblings, as both travel to the same point.
        first.SiblingIndex = second.SiblingIndex + 1;
        return Progress.Over(bodyScaleDuration, share =>
        {
            first.LocalPosition = Vector3.Lerp(firstFrom, to, share);
            second.LocalPosition = Vector3.Lerp(secondFrom, to, share);
            first.ScaleTo(float.Lerp(1, finalBodyScale, playerScaleCurve.Evaluate(share)));
            // The loser shrinks evenly and reaches zero just as it arrives.
            second.ScaleTo(1 - share);
        });
    }

    /// <summary>
    /// Waits for nothing: sounds and trophy are only started here, so the crown begins to fall at
    /// once.
    /// </summary>
    private void Celebrate(Giocatore winner)
    {
        var isRed = winner.IsRosso();
        // Only a defeat by the computer counts as lost. When two friends play, blue's win gets the
        // fanfare and confetti just as red's does.
        var isLost = !isRed && Tournament.instance.againstCPU;
        title.Text = Texts.Wins(winner, isLost);
        (isRed ? redBody : blueBody).Active = false;
        (isRed ? redWinner : blueWinner).Active = true;
        ripples.Square = !isRed;
        ripples.Colors = Ripples.From(isRed ? Palette.Red : Palette.Blue);
        ripples.Owner.Active = true;

        this.PlayDelayedSound(isLost ? lossSound : winnerParticleSounds[winner.Side], delayBeforeWinner);
        if (!isLost)
        {
            this.PlayDelayedSound(confettiSound, delayBeforeConfetti);
            confettiParticle.Play();
            (isRed ? redWinParticle : blueWinParticle).Play();
        }

        this.PlayDelayedSound(crownAppearSound, delayBeforeCrownAppear);
        // Run on its own, the trophy is full size after 0.25 + 0.5 seconds, while the crown is
        // still being tilted.
        Run(TrophyAnimation());
    }

    private IEnumerator TrophyAnimation()
    {
        yield return Wait.Seconds(trophyDelay);
        yield return Progress.Over(trophyScaleDuration, share => trophy.ScaleTo(trophyScaleCurve.Evaluate(share)));
    }
}
