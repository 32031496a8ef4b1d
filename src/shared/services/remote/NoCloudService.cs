namespace Corvane.Shared;

/// <summary>Says at once that there is no service.</summary>
internal sealed class NoCloudService : ICloudService
{
    public void Connect(Action<bool> done) => done(false);

    public void FetchValues(Action<IReadOnlyDictionary<string, string>?> done) => done(null);

    public void SetUserProperty(string key, string value)
    {
    }

    public void ReportEvent(string name, IReadOnlyList<(string Key, object Value)> parameters)
    {
    }

    public void Report(string message)
    {
    }

    public void Report(Exception exception)
    {
    }
}
