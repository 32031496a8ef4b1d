using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit.Sdk;

[assembly: FreshStart]

/// <summary>Every test begins in an empty world, with the same random numbers and nobody's data, whatever ran before it.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed partial class FreshStartAttribute : BeforeAfterTestAttribute
{
    private static readonly string Folder = Directory.CreateTempSubdirectory("wide-awake-tests-").FullName;

    [ModuleInitializer]
    internal static void Begin()
    {
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        Clear();
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(Folder, recursive: true);
    }

    /// <summary>Makes the world fresh for the next test, whose constructor may draw or read already.</summary>
    public override void After(MethodInfo test)
    {
        EngineLoop.Reset();
        SoundOutput.Close();
        (Display.WindowSize, Display.WaitsForImages) = (Screen.Size, true);
        (Display.MaxFrameRate, Display.RenderScale) = (Clock.FramesPerSecond, 1);
        (Services.Web, Services.Desktop) = (new NoWeb(), new NoDesktop());
        ResetServices();
        Clear();
    }

    /// <summary>In projects that know the services around the program.</summary>
    static partial void ResetServices();

    internal static void Clear()
    {
        Randomness.Seed(1);
        UserData.Folder = Directory.CreateDirectory(Path.Combine(Folder, Path.GetRandomFileName())).FullName;
    }
}
