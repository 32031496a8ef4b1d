using System.Globalization;

/// <summary>How many seconds a match can still take. It comes with the time that ends a match, and glows in the last seconds.</summary>
public sealed class HudClock : Component
{
    private const int LastSeconds = 10;

    private int? seconds;
    private int fullSeconds;

    public Label Number { get; set; } = null!;

    public Image Ring { get; set; } = null!;

    /// <summary>None when nothing but the players ends the match.</summary>
    public int? Seconds
    {
        get => seconds;
        set
        {
            if (seconds == value) return;
            var isNew = seconds is null;
            seconds = value;
            if (value is { } left) Show(left, isNew);
            else Owner.Active = false;
        }
    }

    private void Show(int left, bool isNew)
    {
        fullSeconds = isNew ? left : Math.Max(left, fullSeconds);
        Ring.FillAmount = (float)left / Math.Max(1, fullSeconds);
        Number.Text = left.ToString(CultureInfo.InvariantCulture);
        var isShort = left <= LastSeconds;
        Ring.Color = isShort ? Palette.Tangerine.Base : Palette.Grape.Light;
        Number.Color = isShort ? Palette.Tangerine.Lip : Palette.Ink;
        if (isNew) Owner.Appari();
        else if (isShort) TarselTween.Punch(Number.Owner, 1.25f);
    }
}
