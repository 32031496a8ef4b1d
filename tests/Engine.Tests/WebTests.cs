/*
 * Tests Web against a listener on the loopback address, so no outside server is needed. Ask sends
 * a question and collects its answers in a list, and WaitFor plays frames until one is there,
 * because answers are handed over while frames are played.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

public sealed class WebTests : IDisposable
{
    private readonly TestWorld world = new();
    /// <summary>
    /// Port 0 lets the system pick a free port; Address can read it only once Start has bound the
    /// socket.
    /// </summary>
    private readonly TcpListener server = new(IPAddress.Loopback, 0);
    private readonly Web client = new();

    public WebTests() => server.Start();

    private string Address => $"http://127.0.0.1:{((IPEndPoint)server.LocalEndpoint).Port}/";

    public void Dispose() => server.Dispose();

    [Fact]
    public async Task AnAnswerArrivesOnTheMainThread()
    {
        var heard = new TaskCompletionSource<string>();
        var answers = Ask(WebQuestion.PutJson(Address, "{}"));
        using (var connection = await server.AcceptTcpClientAsync())
        {
            var question = new byte[4096];
            var length = await connection.GetStream().ReadAtLeastAsync(question, 10);
            heard.SetResult(Encoding.ASCII.GetString(question, 0, length));
            await connection.GetStream().WriteAsync("HTTP/1.1 200 OK\r\nContent-Length: 2\r\n\r\nCH"u8.ToArray());
            var answer = WaitFor(answers);
            Assert.Equal((200, "CH", null), (answer.Status, answer.Text, answer.Error));
            Assert.Equal("CH"u8, answer.Content);
        }

        Assert.Contains("Content-Type: application/json\r\n", await heard.Task);
    }

    [Fact]
    public void SilenceAndNonsenseAreAnsweredOnce()
    {
        // The system completes the connection, but nobody accepts it or writes, so only the 100 ms
        // limit can end this question.
        var silent = Ask(WebQuestion.Get(Address) with { Timeout = TimeSpan.FromMilliseconds(100) });
        var nonsense = Ask(WebQuestion.Get("no address"));
        Assert.Equal("There was no answer in time.", WaitFor(silent).Error);
        Assert.Equal(0, WaitFor(nonsense).Status);
    }

    private List<WebAnswer> Ask(WebQuestion question)
    {
        var answers = new List<WebAnswer>();
        client.Ask(question, answers.Add);
        // The callback must not run inside Ask itself, even for an address that cannot be parsed.
        Assert.Empty(answers);
        return answers;
    }

    private WebAnswer WaitFor(List<WebAnswer> answers)
    {
        SpinWait.SpinUntil(
            () =>
            {
                world.PlayFrames(1);
                return answers.Count > 0;
            },
            TimeSpan.FromSeconds(20));
        // Fails if the frames brought a second answer, or none within 20 s.
        return Assert.Single(answers);
    }
}
