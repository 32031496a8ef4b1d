namespace Corvane.Shared;

/// <summary>Finds out whether there is internet. Whoever asks at the same time shares the answer.</summary>
internal sealed class ConnectionProbe
{
    private const float Pause = 10;
    private static readonly TimeSpan Timeout = TimeSpan.FromSeconds(10);

    private Action<bool>? waiting;
    private double nextAt;

    public void Ask(Action<bool> callback)
    {
        var address = Container.instance.GetInstance<RemoteConfigBase>().pingUrl;
        if (!Services.Web.HasNetwork || address.Length == 0)
        {
            callback(Services.Web.HasNetwork);
            return;
        }

        var isFirst = waiting is null;
        waiting += callback;
        if (isFirst) ThreadUtil.CallLater((float)(nextAt - Clock.RealNowExact), () => Send(address));
    }

    private void Send(string address)
    {
        nextAt = Clock.RealNowExact + Pause;
        Services.Web.Ask(WebQuestion.Head(address) with { Timeout = Timeout }, answer =>
        {
            var asked = waiting;
            waiting = null;
            DelegateUtil.Invoke(asked, answer.Status == 200);
        });
    }
}
