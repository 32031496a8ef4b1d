namespace Corvane.Shared.Ads.Applovin;

public sealed partial class ApplovinBanner
{
    /// <summary>One banner: who makes room for it, and what it has earned since that was last reported.</summary>
    private sealed class AdHolder : ModelBase
    {
        private float height;

        public AdHolder(string adUnitId) : base(adUnitId)
        {
            this.adUnitId = adUnitId;
            Load();
        }

        public event Action<float>? heightListeners;

        public string adUnitId { get; }

        /// <summary>It is meant to be seen.</summary>
        public bool active { get; set; }

        public int impressions { get; private set; }

        /// <summary>US dollars.</summary>
        public double revenue { get; private set; }

        protected override string storageName => $"{nameof(ApplovinBanner)}.{nameof(AdHolder)}";

        public void FireHeight() => DelegateUtil.Invoke(heightListeners, height);

        public void FireHeightIfChanged(float measured)
        {
            if (height == measured) return;
            height = measured;
            FireHeight();
        }

        public void Count(double paid)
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
