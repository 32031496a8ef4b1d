/// <summary>An outside service that gives these remote values and remembers which events were reported.</summary>
internal sealed class TestCloud(Dictionary<string, string> values) : ICloudService
{
    public List<string> Events { get; } = [];

    public void Connect(Action<bool> done) => done(true);

    public void FetchValues(Action<IReadOnlyDictionary<string, string>?> done) => done(values);

    public void SetUserProperty(string key, string value)
    {
    }

    public void ReportEvent(string name, IReadOnlyList<(string Key, object Value)> parameters) => Events.Add(name);

    public void Report(string message)
    {
    }

    public void Report(Exception exception)
    {
    }
}
