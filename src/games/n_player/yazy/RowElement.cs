using System.Globalization;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <summary>A player's cell in a row of the sheet.</summary>
public sealed class RowElement : Component
{
    private const float Thickness = 7;

    private bool hasPoints;

    public Player player { get; set; }

    public ColorRamp Colors { get; set; } = null!;

    /// <summary>Its category has been entered.</summary>
    public bool isUsed { get; private set; }

    public Label numberText { get; set; } = null!;

    public Image Plate { get; set; } = null!;

    /// <summary>Shows what the last roll would score here.</summary>
    public void SetPreviewValue(int previewValue)
    {
        if (isUsed) return;
        hasPoints = previewValue > 0;
        numberText.Text = Format(previewValue);
        numberText.Color = Palette.Ink.WithAlpha(hasPoints ? 1 : 0.3f);
    }

    public void SetValue(int points)
    {
        isUsed = true;
        numberText.Text = Format(points);
        numberText.Color = Color.White;
        numberText.LipColor = Colors.Lip;
        if (points > 0) Celebrate();
    }

    public void Celebrate()
    {
        TarselTween.Punch(Owner, 1.2f);
        Effects.Sparkles(Transform.Position, Colors.Light, 0.6f);
    }

    /// <summary>Takes the preview away.</summary>
    public void Clear()
    {
        if (!isUsed) numberText.Text = "";
    }

    /// <summary>Shows whose turn it is, and whether the cell can be chosen.</summary>
    public void SetFocus(bool isActive, bool isClickable)
    {
        Plate.LipHeight = isUsed || (isClickable && hasPoints) ? Thickness : 0;
        Plate.LipColor = isUsed ? Colors.Lip : Palette.Sun.Shade;
        Plate.Color = (isUsed, isClickable) switch
        {
            (true, _) => Colors.Base,
            (_, true) => hasPoints ? Palette.Sun.Light : Palette.Sun.Glint,
            _ => Colors.Glint.WithAlpha(isActive ? 0.9f : 0.4f),
        };
    }

    private static string Format(int points) => points.ToString(CultureInfo.InvariantCulture);
}
