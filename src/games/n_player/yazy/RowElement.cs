using System.Globalization;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <summary>A player's cell in a row of the sheet.</summary>
public sealed class RowElement : Component
{
    private const float Thickness = 6;

    public Player player { get; set; }

    public ColorRamp colors { get; set; } = null!;

    /// <summary>Its category has been entered.</summary>
    public bool isUsed { get; private set; }

    public Label numberText { get; set; } = null!;

    public Image plate { get; set; } = null!;

    /// <summary>Shows what the last roll would score here.</summary>
    public void SetPreviewValue(int previewValue)
    {
        if (isUsed) return;
        numberText.Text = Format(previewValue);
        numberText.Color = Palette.Ink.WithAlpha(previewValue > 0 ? 1 : 0.4f);
    }

    public void SetValue(int points)
    {
        isUsed = true;
        numberText.Text = Format(points);
        numberText.Color = Color.White;
        numberText.LipColor = colors.Lip;
        if (points > 0) Celebrate();
    }

    public void Celebrate()
    {
        TarselTween.Punch(Owner, 1.2f);
        Effects.Sparkles(Transform.Position, colors.Light, 0.6f);
    }

    /// <summary>Takes the preview away.</summary>
    public void Clear()
    {
        if (!isUsed) numberText.Text = "";
    }

    /// <summary>Shows whose turn it is, and whether the cell can be chosen.</summary>
    public void SetFocus(bool isActive, bool isClickable)
    {
        plate.LipHeight = isUsed || isClickable ? Thickness : 0;
        (plate.Color, plate.LipColor) = (isUsed, isClickable) switch
        {
            (true, _) => (colors.Base, colors.Lip),
            (_, true) => (Palette.Sun.Light, Palette.Sun.Shade),
            _ => (colors.Glint.WithAlpha(isActive ? 0.9f : 0.4f), colors.Lip),
        };
    }

    private static string Format(int points) => points.ToString(CultureInfo.InvariantCulture);
}
