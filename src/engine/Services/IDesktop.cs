using System.Globalization;

namespace Engine;

/// <summary>The system that the program runs on, and its window there.</summary>
public interface IDesktop
{
    CultureInfo Language { get; }

    /// <summary>Pictures a second that the screen shows; 0 when nobody knows.</summary>
    int RefreshRate { get; }

    /// <summary>The window covers the whole screen.</summary>
    bool IsFullScreen { get; set; }

    /// <summary>It shows what <see cref="Notify"/> gives it.</summary>
    bool CanNotify { get; }

    bool CanVibrate { get; }

    /// <summary>Opens a page or a letter in the person's own program. Only web and mail addresses are opened.</summary>
    void Open(string address);

    void Copy(string text);

    /// <summary>Shows a short message beside the clock, or wherever the system does.</summary>
    void Notify(string title, string text);

    /// <summary>A short pulse that the hand feels, from 0 to 1, on machines that can.</summary>
    void Vibrate(float strength);

    void Quit();
}
