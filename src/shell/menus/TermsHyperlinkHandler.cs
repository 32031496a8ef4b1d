/*
 * Turns the id of a clicked link into a screen of the loader: “t” opens the terms and “p” the
 * privacy policy. Texts under this handler may carry only these two ids, as any other throws an
 * ArgumentException.
 */
using Corvane.Lumira.Loader;

/// <summary>Opens the pages that a text links to.</summary>
public sealed class TermsHyperlinkHandler : AbstractHyperlinkHandler
{
    protected override void OnLinkIDClick(string linkID)
    {
        switch (linkID)
        {
            case "t":
                LumiraLoaderView.instance.OpenMenuWebViewTerms();
                break;
            case "p":
                LumiraLoaderView.instance.OpenMenuWebViewPrivacyPolicy();
                break;
            default:
                throw new ArgumentException($"unknown link-id: {linkID}");
        }
    }
}
