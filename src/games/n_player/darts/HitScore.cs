namespace Corvane.NPlayers.Darts;

/// <summary>Says above a dart what it has hit.</summary>
public sealed class HitScore : Component
{
    private const float ScoreSize = 0.55f;
    private const float WordSize = 0.34f;
    private const float AboveDetail = 0.13f;

    /// <summary>Half the length of the plate, from its middle to where its ends become round.</summary>
    private const float LeastReach = 0.3f;

    public TextRenderer Score { get; set; } = null!;

    /// <summary>How often which sector counts.</summary>
    public TextRenderer Detail { get; set; } = null!;

    /// <summary>Keeps it legible over the board's fields and numbers.</summary>
    public LineRenderer Plate { get; set; } = null!;

    /// <param name="side">Whose score it is; none for a dart that was too much.</param>
    public void Show(Vector3 place, int sector, int multiplier, Side? side)
    {
        Detail.Text = multiplier > 1 ? $"{multiplier}×{sector}" : "";
        Score.Transform.LocalPosition = new Vector3(0, multiplier > 1 ? AboveDetail : 0, 0);
        Plate.Color = side?.Colors.Base ?? Palette.Shell.Base;
        Score.Color = Detail.Color = side is null ? Side.Red.Colors.Base : Color.White;
        PopUp(place, $"{sector * multiplier}", ScoreSize);
    }

    /// <summary>What is special about it, before its score.</summary>
    public void Show(Vector3 place, string word, Side side)
    {
        Detail.Text = "";
        Score.Transform.LocalPosition = Vector3.Zero;
        Plate.Color = side.Colors.Base;
        Score.Color = Color.White;
        PopUp(place, word, WordSize);
    }

    private void PopUp(Vector3 place, string text, float size)
    {
        Transform.Position = place;
        (Score.Text, Score.Size) = (text, size);
        var reach = MathF.Max(LeastReach, Score.Bounds.Width / 2 - LeastReach / 2);
        Plate.SetPoints(new Vector3(-reach, 0, 0), new Vector3(reach, 0, 0));
        Owner.Active = true;
        TarselTween.Punch(Owner, 1.3f);
    }
}
