using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using static SDL.SDL3;

namespace Engine;

/// <summary>The person's desktop.</summary>
public sealed class Desktop : IDesktop
{
    // Taken at the start: the program changes its own language later.
    public CultureInfo Language { get; } = CultureInfo.CurrentUICulture;

    public int RefreshRate => GameWindow.Current is { } window ? (int)MathF.Round(window.RefreshRate) : 0;

    public bool IsFullScreen
    {
        get => GameWindow.Current is { IsFullScreen: true };
        set
        {
            if (GameWindow.Current is { } window) window.IsFullScreen = value;
        }
    }

    public bool CanNotify => OperatingSystem.IsLinux();

    public bool CanVibrate => false;

    public void Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https" or "mailto"))
        {
            EngineLog.Warning($"\"{address}\" is no address of a page or a letter.");
        }
        else if (!SDL_OpenURL(uri.AbsoluteUri))
        {
            EngineLog.Warning($"{address} cannot be opened: {SDL_GetError()}");
        }
    }

    public void Copy(string text) => SDL_SetClipboardText(text);

    public void Notify(string title, string text)
    {
        if (!CanNotify) return;
        try
        {
            using var message = Process.Start("notify-send", ["--app-name=Wide Awake", "--", title, text]);
        }
        catch (Win32Exception)
        {
            EngineLog.Info("This system shows no messages.");
        }
    }

    public void Vibrate(float strength) { }

    public void Quit() => GameWindow.Current?.Close();
}
