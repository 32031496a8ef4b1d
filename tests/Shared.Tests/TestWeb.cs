/// <summary>A network on which the test answers.</summary>
internal sealed class TestWeb : IWeb
{
    private Action<WebAnswer>? waiting;

    public List<WebQuestion> Asked { get; } = [];

    public bool HasNetwork { get; set; } = true;

    public void Ask(WebQuestion question, Action<WebAnswer> answered)
    {
        Asked.Add(question);
        waiting = answered;
    }

    public void Answer(int status, string text) => waiting!(new WebAnswer(status, text, null));
}
