/// <summary>A web whose servers all give the same answer, at once.</summary>
internal sealed class TestWeb(int status, string text = "") : IWeb
{
    public List<WebQuestion> Asked { get; } = [];

    public bool HasNetwork => true;

    public void Ask(WebQuestion question, Action<WebAnswer> answered)
    {
        Asked.Add(question);
        answered(new WebAnswer(status, text, null));
    }
}
