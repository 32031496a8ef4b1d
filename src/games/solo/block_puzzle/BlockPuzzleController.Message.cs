using System.Collections;

namespace Corvane.Lumira.BlockPuzzle;

/// <content>The message about a streak or a combo.</content>
public sealed partial class BlockPuzzleController
{
    /// <summary>How far from the middle it may stand, as a share of the screen's width.</summary>
    private const float Reach = 0.22f;

    private Sequence? streakRoutine;

    /// <summary>Bears the message: a group with a plate.</summary>
    public CanvasGroup streakObject { get; set; } = null!;
    public Image streakPlate { get; set; } = null!;
    public Label streakText { get; set; } = null!;

    /// <summary>By the length of the streak; longer ones look like the last.</summary>
    public ColorRamp[] streakColors { get; set; } = [];
    public float[] streakSizes { get; set; } = [];
    public ColorRamp comboColor { get; set; } = null!;
    public float streakScaleDuration { get; set; }
    public float streakStayDuration { get; set; }
    public float streakFadeDuration { get; set; }
    public Curve streakScaleCurve { get; set; } = CurvaAnimazione.BackOut();
    public StringaTradotta streakString { get; set; } = null!;
    public StringaTradotta comboString { get; set; } = null!;
    public AudioClip normalScoreSound { get; set; } = null!;
    public AudioClip comboScoreSound { get; set; } = null!;

    /// <summary>By the length of the streak; longer ones sound like the last.</summary>
    public AudioClip[] streakScoreSound { get; set; } = [];

    private int StreakLevel => Math.Min(streak, streakSizes.Length - 1);

    private void Streak(Vector3 piecePosition, bool combo)
    {
        streakRoutine?.Stop();
        streakRoutine = Run(StreakRoutine(piecePosition, combo));
    }

    private ScoreInformation GetScoreMessageColorSound(bool combo)
    {
        if (streak >= 2) return new($"{streak}x {streakString.GetStringaTradotta()}", streakColors[StreakLevel], streakScoreSound[StreakLevel]);
        return combo ? new(comboString.GetStringaTradotta(), comboColor, comboScoreSound) : new(null, comboColor, normalScoreSound);
    }

    private IEnumerator StreakRoutine(Vector3 piecePosition, bool combo)
    {
        streakObject.Alpha = 0;
        var info = GetScoreMessageColorSound(combo);
        info.audioClip.Play();
        if (info.text is null) yield break;

        streakText.Text = info.text;
        streakPlate.Color = info.color.Base;
        streakPlate.LipColor = info.color.Lip;
        var place = myCamera.WorldToScreen(piecePosition) - Screen.Size / 2;
        streakObject.Rect().AnchoredPosition = place with { X = Math.Clamp(place.X, -Reach * Screen.Width, Reach * Screen.Width) };
        var size = streakSizes[StreakLevel];
        yield return Progress.Over(streakScaleDuration, t => Show(streakScaleCurve.Evaluate(t)));
        yield return Wait.Seconds(streakStayDuration);
        yield return Progress.Over(streakFadeDuration, t => Show(1 - t));

        void Show(float share)
        {
            streakObject.Transform.LocalScale = new Vector3(size * share);
            streakObject.Alpha = Math.Clamp(share, 0, 1);
        }
    }

    private readonly record struct ScoreInformation(string? text, ColorRamp color, AudioClip audioClip);
}
