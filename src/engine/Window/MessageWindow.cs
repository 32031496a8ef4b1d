using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>A small window of the system's own, for what has to be said without the game's.</summary>
public static unsafe class MessageWindow
{
    /// <summary>For what goes wrong before there is a window of our own.</summary>
    public static void Tell(string title, string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, Plain(text), null);

    /// <summary>Waits for the answer. Where no window can be opened, the text goes to the log and the answer is no.</summary>
    public static bool Ask(string title, string text, string yes, string no)
    {
        EngineLog.Warning(text);
        var texts = Array.ConvertAll([title, text, no, yes], static said => Marshal.StringToCoTaskMemUTF8(Plain(said)));
        var buttons = stackalloc SDL_MessageBoxButtonData[]
        {
            new() { buttonID = 0, text = (byte*)texts[2], flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_ESCAPEKEY_DEFAULT },
            new() { buttonID = 1, text = (byte*)texts[3], flags = SDL_MessageBoxButtonFlags.SDL_MESSAGEBOX_BUTTON_RETURNKEY_DEFAULT },
        };
        var question = new SDL_MessageBoxData { title = (byte*)texts[0], message = (byte*)texts[1], buttons = buttons, numbuttons = 2 };
        int answer;
        var isAnswered = SDL_ShowMessageBox(&question, &answer);
        Array.ForEach(texts, Marshal.FreeCoTaskMem);
        return isAnswered && answer == 1;
    }

    /// <summary>Where the system has only old fonts, they lack the curved apostrophe.</summary>
    private static string Plain(string text) => text.Replace('’', '\'');
}
