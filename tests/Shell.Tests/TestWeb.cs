/// <summary>A web whose servers all give the same answer, at once.</summary>
internal sealed class TestWeb(int status, string text = "") : IWeb
{
    public List<WebQuestion> Asked { get; } = [];

    /// <summary>Answers with these bytes instead.</summary>
    public byte[]? Content { get; set; }

    public bool HasNetwork => true;

    public void Ask(WebQuestion question, Action<WebAnswer> answered)
    {
        Asked.Add(question);
        answered(Content is null ? new WebAnswer(status, text, null) : new WebAnswer(200, "", null) { Content = Content });
    }
}
