using System.Globalization;

namespace Corvane.Norvik.SoccerStars;

/// <summary>A patch on the quilt. It says how many throws are left, and then that the next goal wins.</summary>
public sealed class ThrowCounter : Component
{
    private const int Few = 4;

    public int Left
    {
        get;
        set
        {
            field = value;
            Digits.Text = value.ToString(CultureInfo.InvariantCulture);
        }
    }

    public bool IsGoldenGoal { get; private set; }

    public TextRenderer Digits { get; set; } = null!;

    public AudioClip FewSound { get; set; } = null!;

    public void CountThrow()
    {
        if (Left == 0) return;
        Left--;
        TarselTween.Punch(Owner, 1.2f);
        if (Left != Few) return;
        Digits.Color = Palette.Tangerine.Base;
        FewSound.Play();
    }

    public void BeginGoldenGoal()
    {
        IsGoldenGoal = true;
        Digits.Text = "★";
        Digits.Color = Palette.Sun.Base;
    }
}
