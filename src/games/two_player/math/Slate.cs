/*
 * Writes a sum on a label bit by bit, then shows its answer or fades it out. Write moves the text
 * and the chalk from one tween on Owner, and Solve cancels that tween first, or its next update
 * would overwrite the answer. Write also sets the colour anew, which undoes the fade of Wipe.
 */
namespace Corvane.Lumira.MathGame;

/// <summary>A board on which a piece of chalk writes.</summary>
public sealed class Slate : Component
{
    private const float WipeTime = 0.12f;
    private const float Stroke = 26;

    public Label text { get; set; } = null!;

    public SceneObject chalk { get; set; } = null!;

    public void Write(string sum, float seconds)
    {
        sum = sum.Replace('-', '−').Replace('*', '×').Replace('/', '÷');
        text.Color = Color.White;
        text.Text = sum;
        // Measured while the whole sum is in the label, because the chalk travels from half this
        // width left of the middle to half of it right.
        var width = text.PreferredSize.X;
        chalk.Active = true;
        TarselTween.Valore(Owner, 0f, 1f, seconds)
            .SetOnUpdate((float share) =>
            {
                var written = (int)MathF.Round(share * sum.Length);
                // The rest stays in the label as transparent text, so the line keeps its width and
                // the signs don't shift. Of the five characters in 7 × 8, two are visible at half
                // time, as 2.5 rounds to the even number.
                text.Text = $"{sum[..written]}<color=#FFFFFF00>{sum[written..]}</color>";
                chalk.Rect().AnchoredPosition = new Vector2((share - 0.5f) * width, Stroke * MathF.Sin(share * sum.Length * MathF.PI));
            })
            .SetOnComplete(() => chalk.Active = false);
    }

    /// <summary>Shows what the sum comes to, so that a wrong answer teaches something.</summary>
    public void Solve(int answer)
    {
        TarselTween.Cancella(Owner);
        chalk.Active = false;
        text.Color = Palette.Sun.Light;
        text.Text = $"= {answer}";
        TarselTween.Punch(text.Owner, 1.2f);
    }

    public void Wipe() => TarselTween.Alpha(text, 0, WipeTime);
}
