namespace Corvane.Shared.Ads.Applovin;

public abstract partial class ApplovinAdBase
{
    /// <summary>An ad on its way to the screen and back, and who waits for its end.</summary>
    private sealed class Showing(Action<bool, string?> callback, int ladderIndex, double ladderMul)
    {
        private readonly double startedAt = Clock.RealNowExact;
        private bool answered;

        /// <summary>-1 when the ad did not come from the ladder.</summary>
        public int LadderIndex => ladderIndex;

        public double LadderMul => ladderMul;

        /// <summary>US dollars.</summary>
        public double Revenue { get; set; }

        public bool RewardReceived { get; set; }

        /// <summary>The end is waited for, and nobody has given up yet.</summary>
        public bool IsPending => !answered && Clock.RealNowExact - startedAt < AdsManager.LONGEST_SHOW;

        public void Answer(bool success)
        {
            if (answered) return;
            answered = true;
            ApplovinWrapper.instance.StopApplicationPauseWatchdog();
            callback(success, null);
        }
    }
}
