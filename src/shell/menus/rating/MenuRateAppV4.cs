/*
 * Shows a row of stars, takes one press and turns it into one of the base class's answers. Open
 * clears the flags and lights the first three stars; StarPressed then runs AnswerCo, which
 * animates the difference, waits, and closes the menu through DislikePressed, YesPressed or Close.
 * ShowRoutine watches the flags that ClosePressed and AnswerCo set, so a caller can wait for the
 * end. The stars must be in place before Open.
 */
using System.Collections;

/// <summary>Asks with five stars that fill up to the one that was pressed.</summary>
public sealed class MenuRateAppV4 : MenuRateAppBase
{
    /// <summary>
    /// The lists in AnswerCo are written for this start and must change with it.
    /// </summary>
    private const int StarsAtFirst = 3;

    private bool closePressed;
    private bool starPressed;
    private bool starAnimationCompleted;

    /// <summary>Each has a child named "Star", its number and "_Full".</summary>
    public SceneObject[] stars { get; set; } = [];

    public float starAppearDuration { get; set; } = 0.24f;

    public float starDisappearDuration { get; set; } = 0.16f;

    public float starDelay { get; set; } = 0.25f;

    public float closeDelay { get; set; } = 0.7f;

    public override void Open()
    {
        // The flags are cleared first; left over from the last time, they would end ShowRoutine at
        // once.
        ResetMenu();
        base.Open();
    }

    /// <summary>Opens and waits for the answer.</summary>
    public IEnumerator ShowRoutine()
    {
        Open();
        while (!closePressed && !starAnimationCompleted) yield return null;
    }

    public void ClosePressed()
    {
        if (closePressed) return;
        closePressed = true;
        SharedTracking.instance.TrackRating(0);
        Close();
    }

    public void StarPressed(int number)
    {
        if (starPressed) return;
        starPressed = true;
        SharedTracking.instance.TrackRating(number);
        Run(AnswerCo(number));
    }

    private void ResetMenu()
    {
        closePressed = starPressed = starAnimationCompleted = false;
        for (var number = 1; number <= stars.Length; number++) SetStar(number, number <= StarsAtFirst);
    }

    private IEnumerator AnswerCo(int number)
    {
        // The stars that differ from the first three, in the order they change: 1 puts out 3 and
        // then 2, 2 puts out 3, and 5 lights 4 and then 5.
        int[] changing = number switch
        {
            1 => [3, 2],
            2 => [3],
            3 => [],
            4 => [4],
            5 => [4, 5],
            _ => throw new ArgumentException($"Invalid star number: {number}"),
        };
        foreach (var star in changing)
        {
            // The pause lies between stars, not before the first: for 5, star 4 lights at once and
            // star 5 after 0.25 seconds.
            if (star != changing[0]) yield return Wait.RealSeconds(starDelay);
            SetStar(star, full: number > StarsAtFirst);
        }

        yield return Wait.RealSeconds(closeDelay);
        // One or two stars are saved as a dislike and five as rated, with a store review; three or
        // four close the menu and save nothing.
        if (number <= 2) DislikePressed();
        else if (number == 5) YesPressed();
        else Close();
        starAnimationCompleted = true;
    }

    private void SetStar(int number, bool full)
    {
        var star = GetFullStar(number);
        var duration = full ? starAppearDuration : starDisappearDuration;
        // The tweens from opening may still run when a star is pressed, and would pull against the
        // new ones.
        TarselTween.Cancella(star);
        TarselTween.Scala(star, full ? 1 : 0, duration).SetIgnoreTimeScale(true).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.Alpha(star, full ? 1 : 0, duration).SetIgnoreTimeScale(true).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>
    /// Numbers start at 1 and the array at 0. The child's name must match the one RatingTemplate
    /// gives it.
    /// </summary>
    private SceneObject GetFullStar(int number) => stars[number - 1].Find($"Star{number}_Full")!;
}
