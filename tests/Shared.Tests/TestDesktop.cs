using System.Globalization;

/// <summary>Remembers what the program asked of the desktop.</summary>
internal sealed class TestDesktop : IDesktop
{
    public List<string> Notes { get; } = [];

    public List<string> Opened { get; } = [];

    public List<float> Pulses { get; } = [];

    public bool HasQuit { get; private set; }

    public bool IsFullScreen { get; set; }

    public bool CanNotify => true;

    public bool CanVibrate { get; set; } = true;

    public CultureInfo Language => CultureInfo.InvariantCulture;

    public int RefreshRate { get; set; } = 60;

    public void Open(string address) => Opened.Add(address);

    public void Copy(string text)
    {
    }

    public void Notify(string title, string text) => Notes.Add($"{title}: {text}");

    public void Vibrate(float strength) => Pulses.Add(strength);

    public void Quit() => HasQuit = true;
}
