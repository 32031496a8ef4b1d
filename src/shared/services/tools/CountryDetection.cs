using System.Text.RegularExpressions;

namespace Corvane.Shared;

/// <summary>Asks once a run in which country the program is.</summary>
internal sealed class CountryDetection
{
    private static readonly TimeSpan Timeout = TimeSpan.FromSeconds(10);

    private Action<string>? waiting;
    private string detected = "";

    public void Ask(Action<string> callback)
    {
        if (detected.Length > 0 || ServiceAddresses.Country.Length == 0)
        {
            callback(detected);
            return;
        }

        var isAsking = waiting is not null;
        waiting += callback;
        if (isAsking) return;
        Services.Web.Ask(WebQuestion.Get(ServiceAddresses.Country) with { Timeout = Timeout }, answer =>
        {
            // Networks that want a login first answer everything with their own page. Others may say more after the code.
            if (answer.Succeeded && Regex.Match(answer.Text.Trim(), @"^[A-Z]{2}\b") is { Success: true } code) detected = code.Value;
            var asked = waiting;
            waiting = null;
            DelegateUtil.Invoke(asked, detected);
        });
    }
}
