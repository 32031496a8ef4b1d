namespace Corvane.Shared;

/// <summary>Shows a web page. On a desktop that is the browser's part.</summary>
public static class WebViewHelper
{
    public static void OpenWebView(string url) => ApplicationUtil.OpenURL(url);
}
