namespace Corvane.Shared;

/// <summary>
/// Where outside services are found. None is built in: each address comes from an environment variable, and
/// without one its service stays silent.
/// </summary>
public static class ServiceAddresses
{
    /// <summary>Any page that answers when there is internet.</summary>
    public static string Ping { get; set; } = Read("PING");

    /// <summary>Answers with the two-letter code of the country from which it is asked.</summary>
    public static string Country { get; set; } = Read("COUNTRY");

    /// <summary>The page on which players rate the program.</summary>
    public static string Store { get; set; } = Read("STORE");

    /// <summary>The terms of use, in place of those that are shipped.</summary>
    public static string Terms { get; set; } = Read("TERMS");

    /// <summary>What is said about privacy, in place of what is shipped.</summary>
    public static string Privacy { get; set; } = Read("PRIVACY");

    /// <summary>Takes the suggestions that players write.</summary>
    public static string Suggestions { get; set; } = Read("SUGGESTIONS");

    /// <summary>The mail address for letters to us.</summary>
    public static string Letters { get; set; } = Read("LETTERS");

    /// <summary>The page that tells others of the collection.</summary>
    public static string Home { get; set; } = Read("HOME");

    /// <summary>A text with the number of people who have the program.</summary>
    public static string Downloads { get; set; } = Read("DOWNLOADS");

    /// <summary>A text with the number at which the next game comes.</summary>
    public static string DownloadsNeeded { get; set; } = Read("DOWNLOADS_NEEDED");

    /// <summary>The server that takes what is measured; only "https" addresses count.</summary>
    public static string Metrics { get; set; } = Read("METRICS");

    /// <summary>Our games outside this collection, each as "title=address", with semicolons between them.</summary>
    public static string OtherGames { get; set; } = Read("OTHER_GAMES");

    private static string Read(string name) => Environment.GetEnvironmentVariable($"WIDE_AWAKE_{name}_URL") ?? "";
}
