/*
 * Keeps at most one request under way; its answer, whatever it says, brings on the next.
 */
namespace Corvane.Shared;

public abstract partial class SharedLogstashTracking
{
    /// <summary>Sends one record after the other. When they come too fast, the oldest ones are dropped.</summary>
    private sealed class Sender : Component
    {
        private const int MAX_QUEUE_SIZE = 10;
        private static readonly TimeSpan Timeout = TimeSpan.FromSeconds(30);

        private readonly Queue<WebQuestion> queue = [];
        private bool sending;

        public void Send(string targetUrl, string json)
        {
            // The count is taken before adding, so 10 waiting become 11, and with 11 waiting the
            // oldest makes room. The request under way is not counted.
            if (queue.Count > MAX_QUEUE_SIZE) queue.Dequeue();
            queue.Enqueue(WebQuestion.PutJson(targetUrl, json) with { Timeout = Timeout });
            if (!sending) SendNext();
        }

        private void SendNext()
        {
            sending = queue.TryDequeue(out var question);
            if (sending) Services.Web.Ask(question!, _ => SendNext());
        }
    }
}
