/// <summary>Says what a side's throw, or several of them, brought in one round of a match.</summary>
public sealed class ResultSign : Component
{
    /// <summary>The side's colours.</summary>
    public ColorRamp Colors { get; set; } = null!;

    public LineRenderer Plate { get; set; } = null!;

    public TextRenderer Number { get; set; } = null!;

    /// <summary>The round is still to come.</summary>
    public void Clear()
    {
        Number.Text = "";
        Plate.Color = Color.White.WithAlpha(0.5f);
    }

    /// <summary>The side plays this round now.</summary>
    public void Open() => Show("?", Colors.Lip);

    public void Show(int points) => Show($"{points}", points > 0 ? Colors.Base : Palette.Steel.Lip);

    private void Show(string text, Color color)
    {
        Number.Text = text;
        Plate.Color = color;
        TarselTween.Scala(Owner, 1.35f, 0.3f).SetFrom(1).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
    }
}
