namespace Corvane.Shared;

/// <summary>The outside service for analytics, crash reports and remote values. It may answer on any thread.</summary>
public interface ICloudService
{
    void Connect(Action<bool> done);

    /// <summary>Gives none when they could not be fetched.</summary>
    void FetchValues(Action<IReadOnlyDictionary<string, string>?> done);

    void SetUserProperty(string key, string value);

    /// <summary>The values are texts and numbers.</summary>
    void ReportEvent(string name, IReadOnlyList<(string Key, object Value)> parameters);

    void Report(string message);

    void Report(Exception exception);
}
