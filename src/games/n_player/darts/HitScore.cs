using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Darts;

/// <summary>Says above a dart what it has hit.</summary>
public sealed class HitScore : Component
{
    private const float AboveDetail = 0.13f;

    public TextRenderer Score { get; set; } = null!;

    /// <summary>How often which sector counts.</summary>
    public TextRenderer Detail { get; set; } = null!;

    /// <summary>Keeps it legible over the board's fields and numbers.</summary>
    public LineRenderer Plate { get; set; } = null!;

    /// <param name="side">Whose score it is; none for a dart that was too much.</param>
    public void Show(Vector3 place, int sector, int multiplier, Side? side)
    {
        Transform.Position = place;
        Score.Text = $"{sector * multiplier}";
        Detail.Text = multiplier > 1 ? $"{multiplier}×{sector}" : "";
        Score.Transform.LocalPosition = new Vector3(0, multiplier > 1 ? AboveDetail : 0, 0);
        Plate.Color = side?.Colors.Base ?? Palette.Shell.Base;
        Score.Color = Detail.Color = side is null ? Side.Red.Colors.Base : Color.White;
        Owner.Active = true;
        TarselTween.Punch(Owner, 1.3f);
    }
}
