/// <summary>An ad that is watched until the test closes it.</summary>
internal sealed class TestAd : IRewardedAd
{
    /// <summary>Says whether the reward was earned.</summary>
    public Action<bool, string?> Close { get; private set; } = (_, _) => { };

    public bool blocksLoading => false;

    public bool showing => false;

    public void Initialize()
    {
    }

    public void Show(string placement, Action<bool, string?> callback) => Close = callback;

    public bool IsReady(string placement) => true;

    public double GetRevenue(string placement) => 0;
}
