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

    private static string Read(string name) => Environment.GetEnvironmentVariable($"WIDE_AWAKE_{name}_URL") ?? "";
}
