using System.Globalization;

namespace Engine;

/// <summary>The game runs by itself, without anybody to talk to.</summary>
public sealed class NoDesktop : IDesktop
{
    public CultureInfo Language { get; init; } = CultureInfo.InvariantCulture;

    public int RefreshRate => 60;

    public bool IsFullScreen { get; set; }

    public bool CanNotify => false;

    public bool CanVibrate => false;

    public void Open(string address) { }

    public void Copy(string text) { }

    public void Notify(string title, string text) { }

    public void Vibrate(float strength) { }

    public void Quit() { }
}
