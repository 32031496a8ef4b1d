using System.Net.NetworkInformation;

namespace Engine;

/// <summary>Asks over the machine's network.</summary>
public sealed class Web : IWeb
{
    private const int LongestAnswer = 4 * 1024 * 1024;

    private readonly HttpClient http = new()
    {
        MaxResponseContentBufferSize = LongestAnswer,
        Timeout = Timeout.InfiniteTimeSpan,
    };

    public bool HasNetwork => NetworkInterface.GetIsNetworkAvailable();

    public void Ask(WebQuestion question, Action<WebAnswer> answered) => Task.Run(async () =>
    {
        var answer = await Receive(question);
        MainThread.Post(() => answered(answer));
    });

    private async Task<WebAnswer> Receive(WebQuestion question)
    {
        try
        {
            using var limit = new CancellationTokenSource(question.Timeout);
            using var message = new HttpRequestMessage(question.Method, question.Address) { Content = question.Body };
            using var response = await http.SendAsync(message, limit.Token);
            var text = await response.Content.ReadAsStringAsync(limit.Token);
            return new WebAnswer((int)response.StatusCode, text, response.IsSuccessStatusCode ? null : response.ReasonPhrase)
            {
                Content = await response.Content.ReadAsByteArrayAsync(limit.Token),
            };
        }
        catch (Exception exception)
        {
            return WebAnswer.Failed(exception is OperationCanceledException ? "There was no answer in time." : exception.Message);
        }
    }
}
