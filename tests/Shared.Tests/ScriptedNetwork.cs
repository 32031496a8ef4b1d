using System.Globalization;
using Corvane.Shared.Ads.Applovin;

/// <summary>An ad network that does nothing by itself: the test says what happens, and when.</summary>
internal sealed class ScriptedNetwork : IMediationService, IAdNetwork, IBannerAds
{
    public event Action<AdInfo>? RevenuePaid;

    public Action<IAdNetwork?>? Started { get; private set; }

    public IReadOnlyList<string> AdUnitIds { get; private set; } = [];

    public ScriptedAds Interstitials { get; } = new();

    public ScriptedAds RewardedAds { get; } = new();

    public bool CanBeMuted { get; set; } = true;

    public bool Muted
    {
        get;
        set => field = CanBeMuted ? value : throw new NotSupportedException("no silence");
    }

    public List<bool> Consents { get; } = [];

    public Dictionary<string, string> Parameters { get; } = [];

    /// <summary>Created ones, and whether they are seen.</summary>
    public Dictionary<string, bool> Banners { get; } = [];

    public float BannerHeight { get; set; }

    public bool IsTablet => false;

    IFullScreenAds IAdNetwork.Interstitials => Interstitials;

    IFullScreenAds IAdNetwork.RewardedAds => RewardedAds;

    IBannerAds IAdNetwork.Banners => this;

    public void SetDataProcessingOptions(ApplovinMediationAdapter adapter, IReadOnlyList<string> options)
    {
    }

    public void Start(IReadOnlyList<string> adUnitIds, Action<IAdNetwork?> started) => (AdUnitIds, Started) = (adUnitIds, started);

    /// <summary>Networks speak on threads of their own.</summary>
    public static void RunElsewhere(Action action)
    {
        var thread = new Thread(() => action());
        thread.Start();
        thread.Join();
    }

    public void Pay(string adUnitId, double revenue) =>
        RevenuePaid?.Invoke(new AdInfo(adUnitId, revenue) { NetworkName = "Buyer", FormatName = "INTER" });

    public void SetConsent(bool given) => Consents.Add(given);

    public void SetParameter(string key, string value) => Parameters[key] = value;

    public void SetParameter(string adUnitId, string key, string value) => Parameters[$"{adUnitId} {key}"] = value;

    public void Create(string adUnitId, bool adaptive, int width, Color background) => Banners.Add(adUnitId, false);

    public void Show(string adUnitId) => Banners[adUnitId] = true;

    public void Hide(string adUnitId) => Banners[adUnitId] = false;

    public float GetHeight(string adUnitId) => BannerHeight;

    public sealed class ScriptedAds : IFullScreenAds
    {
        private readonly HashSet<string> ready = [];
        private string price = "";

        public event Action<AdEvent>? Happened;

        /// <summary>Ad units in the order in which they were to load, with the price that was asked.</summary>
        public List<string> Loads { get; } = [];

        public List<string> Shown { get; } = [];

        public void SetParameter(string adUnitId, string key, string value)
        {
            if (key == "jC7Fp") price = double.Parse(value, CultureInfo.InvariantCulture).ToString("0.##", CultureInfo.InvariantCulture);
        }

        public void Load(string adUnitId)
        {
            Loads.Add($"{adUnitId} {price}".TrimEnd());
            price = "";
        }

        public bool IsReady(string adUnitId) => ready.Contains(adUnitId);

        public void Show(string adUnitId)
        {
            ready.Remove(adUnitId);
            Shown.Add(adUnitId);
        }

        public void Fill(string adUnitId, double revenue = 0.002)
        {
            ready.Add(adUnitId);
            Say(new AdEvent.Loaded(new AdInfo(adUnitId, revenue)));
        }

        public void Refuse(string adUnitId, bool nobodyPays = false) => Say(new AdEvent.LoadFailed(adUnitId, nobodyPays, "no"));

        public void Say(AdEvent happened) => RunElsewhere(() => Happened?.Invoke(happened));
    }
}
