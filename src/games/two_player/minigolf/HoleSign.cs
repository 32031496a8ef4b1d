namespace Corvane.Lumira.Minigolf;

/// <summary>Stands in the hedge and says how a side's putt on one of the courses ended.</summary>
public sealed class HoleSign : Component
{
    public ColorRamp Colors { get; set; } = null!;

    public LineRenderer Plate { get; set; } = null!;

    public TextRenderer Number { get; set; } = null!;

    public void Clear()
    {
        Number.Text = "";
        Plate.Color = Color.White.WithAlpha(0.5f);
    }

    /// <summary>The putt is to come now.</summary>
    public void Open() => Show("?", Colors.Lip);

    public void Show(int points) => Show($"{points}", points > 0 ? Colors.Base : Palette.Steel.Lip);

    private void Show(string text, Color color)
    {
        Number.Text = text;
        Plate.Color = color;
        TarselTween.Scala(Owner, 1.35f, 0.3f).SetFrom(1).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
    }
}
