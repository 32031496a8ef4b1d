/// <summary>An outside service that gives these remote values and drops all reports.</summary>
internal sealed class TestCloud(Dictionary<string, string> values) : ICloudService
{
    public void Connect(Action<bool> done) => done(true);

    public void FetchValues(Action<IReadOnlyDictionary<string, string>?> done) => done(values);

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
