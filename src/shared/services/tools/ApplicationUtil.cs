using System.Reflection;

namespace Corvane.Shared;

/// <summary>The program itself, and its ways to the world outside.</summary>
public static class ApplicationUtil
{
    private static readonly Version Running = typeof(ApplicationUtil).Assembly.GetName().Version!;
    private static readonly ConnectionProbe Probe = new();

    internal static CountryDetection Country { get; set; } = new();

    public static string productName { get; } =
        typeof(ApplicationUtil).Assembly.GetCustomAttribute<AssemblyProductAttribute>()!.Product;

    /// <summary>As "1.2.3".</summary>
    public static string version { get; } = Running.ToString(3);

    public static string versionWithBuildNumber => $"{version}.{Running.Revision}";

    /// <summary>Says whether there is internet.</summary>
    public static void CheckInternetConnection(Action<bool> callback) => ThreadUtil.RunOnMainThread(() => Probe.Ask(callback));

    /// <summary>Gives the two-letter code of the country in which the program runs; empty when nobody knows.</summary>
    public static void DetectCountryCode(Action<string> callback) => ThreadUtil.RunOnMainThread(() => Country.Ask(callback));

    /// <summary>Opens a page or a letter in the person's own program.</summary>
    public static void OpenURL(string url) => Services.Desktop.Open(url);

    /// <summary>Ends the program; everything is saved before.</summary>
    public static void SafeQuit() => Services.Desktop.Quit();

    public static void RequestStoreReview()
    {
        if (ServiceAddresses.Store.Length > 0) OpenURL(ServiceAddresses.Store);
    }
}
