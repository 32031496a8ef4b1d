namespace Corvane.Lumira.Bowling;

/// <summary>Lies beside the lane and says what one of a side's frames has brought so far.</summary>
public sealed class FrameSign : Component
{
    private static readonly Color Waiting = Color.White.WithAlpha(0.5f);

    public LineRenderer Plate { get; set; } = null!;

    public TextRenderer Number { get; set; } = null!;

    /// <summary>Of the side.</summary>
    public ColorRamp Colors { get; set; } = null!;

    /// <summary>The frame is still to come.</summary>
    public void Clear()
    {
        Number.Text = "";
        Plate.Color = Waiting;
    }

    /// <summary>The frame is being played.</summary>
    public void Open()
    {
        Number.Text = "?";
        Plate.Color = Colors.Base;
        Bounce();
    }

    public void Show(int points)
    {
        Number.Text = $"{points}";
        Bounce();
    }

    private void Bounce() => TarselTween.Scala(Owner, 1.35f, 0.3f).SetFrom(1).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
}
