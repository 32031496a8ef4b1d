/// <content>The services around the program: nobody is there, and nothing was asked yet.</content>
internal sealed partial class FreshStartAttribute
{
    static partial void ResetServices()
    {
        foreach (var address in typeof(ServiceAddresses).GetProperties()) address.SetValue(null, "");
        new OutsideServices().Connect();
        AdsManager.instance = new AdsManager();
        ApplicationUtil.Country = new CountryDetection();
        WallClock.Source = TimeProvider.System;
    }
}
