namespace Corvane.Shared.Ads.Applovin;

public abstract partial class ApplovinAdBase
{
    /// <summary>An ad on its way to the screen and back, and who waits for its end.</summary>
    /// <param name="bundle">As it was when the show began.</param>
    private sealed class Showing(Action<bool, string?> callback, string adUnitId, ApplovinAdUnitBundle bundle)
    {
        private readonly double startedAt = Clock.RealNowExact;

        /// <summary>-1 when the ad did not come from the ladder.</summary>
        public int LadderIndex => IsFromLadder ? bundle.CurrentLadderIndex : -1;

        public double LadderMul => IsFromLadder ? bundle.LadderAdRequestedMul : 0;

        /// <summary>US dollars.</summary>
        public double Revenue { get; set; }

        public bool RewardReceived { get; set; }

        public bool IsAnswered { get; private set; }

        public double Seconds => Clock.RealNowExact - startedAt;

        /// <summary>The end is waited for, and nobody has given up yet.</summary>
        public bool IsPending => !IsAnswered && Seconds < AdsManager.LONGEST_SHOW;

        private bool IsFromLadder => adUnitId == bundle.LadderAdUnitId;

        public void Answer(bool success)
        {
            if (IsAnswered)
            {
                Log.Error("ApplovinAdBase callback already fired!");
                return;
            }

            IsAnswered = true;
            ApplovinWrapper.instance.StopApplicationPauseWatchdog();
            callback(success, null);
        }
    }
}
