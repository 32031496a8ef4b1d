using System.Collections;

namespace Corvane.Lumira.RockPaperScissors;

/// <summary>The course of a round.</summary>
public sealed partial class RockPaperScissorsController
{
    private const int Swings = 4;
    private const float DrawBackTime = 0.18f;
    private const float OfferDelay = 0.09f;

    private IEnumerator DelayedGameRoutine()
    {
        yield return Wait.Seconds(initialDelay);
        yield return GameRoutine();
    }

    private IEnumerator GameRoutine()
    {
        OpenChoosing();
        yield return SwingRoutine();
        CloseChoosing();
        yield return null;

        if (Side.Blue.IsComputer) blue.choice = ChooseForComputer();
        foreach (var side in Sides)
        {
            TurnFigure(side, side.choice);
            if (side.choice == RPSType.NONE) Run(NoPressAnimation(side));
            else side.shown.Appear();
        }

        var result = Fight();
        if (result == RPSResult.DRAW)
        {
            if (red.choice != RPSType.NONE) foreach (var side in Sides) side.shown.Match();
            yield return Wait.Seconds(delayBetweenRounds);
        }
        else
        {
            var (winner, loser) = result == RPSResult.RED ? (red, blue) : (blue, red);
            if (winner.score == punteggioPerVincere - 1)
            {
                EndMatch(winner.giocatore.Side, WinRoutine(winner, loser));
                yield break;
            }

            yield return WinRoutine(winner, loser);
        }

        Inizializza();
    }

    private void OpenChoosing()
    {
        choosingAllowed = true;
        for (var i = 0; i < buttonImages.Length; i++) buttonImages[i].Color = originalColors[i];
        foreach (var side in Sides)
        {
            side.noPress.Active = false;
            side.hand.Transform.Angle = side.giocatore.Side.Angle;
            side.hand.Transform.LocalScale = new Vector3(originalHandScale, originalHandScale, 1);
            foreach (var highlight in side.highlights) highlight.Active = false;

            // One after the other, they offer themselves.
            for (var i = 0; i < side.buttons.Length; i++)
            {
                var slot = SlotOf(side.buttons[i]);
                slot.Transform.LocalScale = Vector3.One;
                TarselTween.Punch(slot, 1.12f).SetDelay(i * OfferDelay);
            }
        }
    }

    private void CloseChoosing()
    {
        choosingAllowed = false;
        for (var i = 0; i < buttonImages.Length; i++)
        {
            var side = i < buttonImages.Length / 2 ? blue : red;
            var figure = (RPSType)(i / 2 % 3);
            buttonImages[i].Color = side.choice == figure ? originalColors[i] : disabledColor;
        }
    }

    private IEnumerator SwingRoutine()
    {
        var starts = Array.ConvertAll(Sides, side => side.hand.Transform.Angle);
        for (var swing = 0; swing < Swings; swing++)
        {
            for (var t = 0f; t < 1; t += Clock.Delta / swingTime)
            {
                Turn(swingCurve.Evaluate(t));
                yield return null;
            }

            Turn(0);
            swingClips[swing].Play();
            foreach (var side in Sides) side.shown.figure.Squash();
            if (swing == Swings - 1) break;
            countdownText.Text = $"{Swings - 1 - swing}";
            TarselTween.Punch(countdownText.Owner, 1.25f);
            yield return Wait.Seconds(timeBetweenSwings);
        }

        countdownText.Text = "";

        void Turn(float share)
        {
            // In a wide window both go up, and come down on the beat.
            var angle = swingAngle * Math.Clamp(share, 0, 1);
            for (var i = 0; i < starts.Length; i++) Sides[i].hand.Transform.Angle = starts[i] + angle * Sides[i].giocatore.Side.Forward;
        }
    }

    private IEnumerator WinRoutine(RockPaperScissorsSide winner, RockPaperScissorsSide loser)
    {
        if (loser.choice != RPSType.NONE) loser.shown.Worry();
        shine.Transform.Position = winner.shinePosition.Position;
        shine.Play();
        yield return Wait.Seconds(timeAfterShine);

        winner.score++;
        winner.group.SortingOrder = StrikingOrder;
        var hand = winner.hand.Transform;
        var way = new Lerper(hand.Position, hand.Position + new Vector3(0, winner.giocatore.IsRosso() ? yOffsetAtHit : -yOffsetAtHit, 0));
        for (var t = 0f; t < 1;)
        {
            t += Clock.Delta / hitTime;
            hand.Position = way[t];
            yield return null;
        }

        hit.Transform.Position = winner.hitPosition.Position;
        hit.Play();
        PlayWinSound(winner);
        winner.shown.Strike();
        Run(loser.shown.Suffer(winner.shown));

        // What it did there must be seen.
        TarselTween.Muovi(winner.hand, winner.origin, DrawBackTime).SetDelay(winner.shown.work).SetOnComplete(winner.shown.Triumph);
        yield return Wait.Seconds(timeAfterHit + delayBetweenRounds);
        SetPoints(winner.giocatore.Side, winner.score);
    }

    private void PlayWinSound(RockPaperScissorsSide winner) => victorySounds[(int)winner.choice].Play();

    private IEnumerator ButtonAnimationRoutine(Transform button)
    {
        for (var t = 0f; t < 1; t += Clock.Delta / buttonAnimationDuration)
        {
            button.LocalScale = new Vector3(buttonAnimation.Evaluate(t));
            yield return null;
        }

        button.LocalScale = Vector3.One;
    }

    private IEnumerator NoPressAnimation(RockPaperScissorsSide side)
    {
        side.noPress.Active = true;
        side.shown.figure.Eyes.Mood = Mood.Asleep;
        var scale = new Lerper(new Vector3(originalHandScale, originalHandScale, 1), new Vector3(noPressHandScale, noPressHandScale, 1));
        for (var t = 0f; t < 1;)
        {
            t = MathF.Min(1, t + Clock.Delta / noPressSwingTime);
            side.hand.Transform.LocalScale = scale[noPressScaleCurve.Evaluate(t)];
            side.hand.Transform.Angle = side.noPressAngle.Evaluate(t);
            yield return null;
        }
    }
}
