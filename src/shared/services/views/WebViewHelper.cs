namespace Corvane.Shared;

/// <summary>Shows a web page. On a desktop that is the browser's part.</summary>
public static class WebViewHelper
{
    public static void OpenWebView(string url) => ApplicationUtil.OpenURL(url);

    /// <summary>Done with the page. The browser keeps it until the person closes it there.</summary>
    public static void Close()
    {
    }
}
