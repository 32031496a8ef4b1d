namespace Corvane.Shared.Ads.Applovin;

/// <summary>Starts the service that collects bids for banners beforehand. Whatever goes wrong there, banners come without.</summary>
public sealed class ApplovinAmazonWrapper(IPreBidService service)
{
    public static ApplovinAmazonWrapper instance { get; internal set; } = new(new NoPreBidService());

    /// <summary>The key of our account.</summary>
    public static string appId { get; set; } = "";

    // Spelled as callers know it.
    public bool intitialized { get; private set; }

    /// <summary>None before it has started.</summary>
    internal IPreBidService? Bidders { get; private set; }

    public void Initialize()
    {
        if (intitialized) throw new InvalidOperationException("Already initialized!");
        intitialized = true;
        if (appId.Length == 0)
        {
            Log.Warning("ApplovinAmazonWrapper: appId is not configured!");
            return;
        }

        try
        {
            service.Start(appId);
            Bidders = service;
            Log.Info("ApplovinAmazonWrapper initialized");
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }
}
