/// <summary>
/// Checks how ScaricaValoreInternet asks for a value and passes on success or failure. The nested
/// Server stands in for the web and holds its questions back until AnswerAll, so a test decides
/// what happens while one is open.
/// </summary>
public sealed class NetworkTests
{
    private readonly Server server = new();

    public NetworkTests() => Services.Web = server;

    [Fact]
    public void OneQuestionOfAKindAtATimeAndNoneOutlivesItsComponent()
    {
        var answers = new List<string>();
        var component = new SceneObject("host").Add<ScaricaValoreInternet>(c => c.address = "https://example.org/count");
        component.onSuccess.AddRuntimeListener(answers.Add);
        component.onError.AddRuntimeListener(error => answers.Add($"failed: {error}"));

        component.ScaricaValore();
        // Asked while the first is open, this adds no second answer. Once answered, the component
        // may ask again, even after an error.
        component.ScaricaValore();
        server.AnswerAll(new WebAnswer(200, "42", null));
        component.ScaricaValore();
        server.AnswerAll(new WebAnswer(404, "", "Not found"));
        Assert.Equal(["42", "failed: Not found"], answers);

        component.ScaricaValore();
        // An answer for a destroyed component must reach no listener.
        component.Owner.Destroy();
        server.AnswerAll(new WebAnswer(200, "late", null));
        Assert.Equal(2, answers.Count);
    }

    private sealed class Server : IWeb
    {
        private readonly List<Action<WebAnswer>> waiting = [];

        public bool HasNetwork => true;

        public void Ask(WebQuestion question, Action<WebAnswer> answered) => waiting.Add(answered);

        public void AnswerAll(WebAnswer answer)
        {
            // The list is copied and emptied first, so a question asked from within an answer
            // waits for the next round and does not disturb the loop.
            Action<WebAnswer>[] all = [.. waiting];
            waiting.Clear();
            foreach (var answered in all) answered(answer);
        }
    }
}
