using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The sound server of many Linux desktops. One that knows no device to play on ends a program that asks for it.</summary>
internal static unsafe class PulseAudio
{
    private const string Library = "libpulse-simple.so.0";
    private const int Playback = 1;
    private const int ShortSamples = 3;
    private const int NoSuchEntity = 5;

    /// <summary>The server answers, and has nothing to play on.</summary>
    public static bool LacksDevice()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _)) return false;
        var format = new SampleFormat(ShortSamples, Mixer.Rate, 2);
        int error;
        var connection = Connect(null, "Wide Awake", Playback, null, "Trial", &format, null, null, &error);
        if (connection is null) return error == NoSuchEntity;
        Free(connection);
        return false;
    }

    [DllImport(Library, EntryPoint = "pa_simple_new")]
    private static extern void* Connect(
        string? server, string name, int direction, string? device, string stream, SampleFormat* format, void* channels, void* buffer, int* error);

    [DllImport(Library, EntryPoint = "pa_simple_free")]
    private static extern void Free(void* connection);

    private readonly record struct SampleFormat(int Kind, int Rate, byte Channels);
}
