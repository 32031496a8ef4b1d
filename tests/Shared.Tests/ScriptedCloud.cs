/// <summary>An outside service that the test connects.</summary>
internal sealed class ScriptedCloud : ICloudService
{
    public Action<bool>? Connected { get; private set; }

    public Dictionary<string, string>? Values { get; set; }

    /// <summary>As "name: value, value".</summary>
    public List<string> Events { get; } = [];

    public List<string> Reports { get; } = [];

    public void Connect(Action<bool> done) => Connected = done;

    public void FetchValues(Action<IReadOnlyDictionary<string, string>?> done) => done(Values);

    public void SetUserProperty(string key, string value)
    {
    }

    public void ReportEvent(string name, IReadOnlyList<(string Key, object Value)> parameters) =>
        Events.Add(FormattableString.Invariant($"{name}: {string.Join(", ", parameters.Select(parameter => FormattableString.Invariant($"{parameter.Value}")))}"));

    public void Report(string message) => Reports.Add(message);

    public void Report(Exception exception) => Reports.Add(exception.Message);
}
