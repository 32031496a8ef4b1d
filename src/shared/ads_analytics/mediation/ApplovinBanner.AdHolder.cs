namespace Corvane.Shared.Ads.Applovin;

public sealed partial class ApplovinBanner
{
    /// <summary>One banner: who makes room for it, and what it has earned since that was last reported.</summary>
    public sealed class AdHolder : ModelBase
    {
        private readonly IBannerAds banners;

        internal AdHolder(string adUnitId, IBannerAds banners) : base(adUnitId)
        {
            (this.adUnitId, this.banners) = (adUnitId, banners);
            Load();
        }

        public event Action<float>? heightListeners;

        public string adUnitId { get; }

        /// <summary>It is meant to be seen.</summary>
        public bool active { get; internal set; }

        public bool shownAtLeastOnce { get; internal set; }

        /// <summary>What the listeners heard last, in screen pixels.</summary>
        public float height { get; private set; }

        public int impressions { get; private set; }

        /// <summary>US dollars.</summary>
        public double revenue { get; private set; }

        protected override string storageName => $"{nameof(ApplovinBanner)}.{nameof(AdHolder)}";

        /// <summary>As it is now: from the bottom of the screen to the banner's top, in screen pixels.</summary>
        public float GetHeight() => banners.GetHeight(adUnitId) + ScreenUtil.safeArea.Y;

        public void FireHeight() => DelegateUtil.Invoke(heightListeners, height);

        public void FireHeightIfChanged()
        {
            var measured = GetHeight();
            if (height == measured) return;
            height = measured;
            FireHeight();
        }

        internal void Count(double paid)
        {
            impressions++;
            revenue += paid;
            Save();
        }

        public void ResetRevenues()
        {
            impressions = 0;
            revenue = 0;
            Save();
        }

        public override void Load()
        {
            impressions = GetPrefInt(nameof(impressions));
            revenue = GetPrefDoubleWithIntFallback(nameof(revenue));
        }

        public override void Save()
        {
            SetPrefInt(nameof(impressions), impressions);
            SetPrefDouble(nameof(revenue), revenue);
            base.Save();
        }
    }
}
