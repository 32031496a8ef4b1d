/// <summary>Shows the terms and what is said about privacy: as shipped, or the page in the browser whose address is set.</summary>
public sealed class MenuWebView : MenuInterfaccia
{
    private static readonly StringaTradotta termsL10n = new("Terms", ("en", "Terms of use"));
    private static readonly StringaTradotta privacyPolicyL10n = new("PrivacyPolicy", ("en", "Your privacy"));

    private string url = "";

    public Label titleText { get; set; } = null!;

    public Label contentText { get; set; } = null!;

    public ScrollView scrollView { get; set; } = null!;

    public void InitializeTerms() => Initialize(termsL10n, ServiceAddresses.Terms, "texts/terms.txt");

    public void InitializePrivacyPolicy() => Initialize(privacyPolicyL10n, ServiceAddresses.Privacy, "texts/privacy.txt");

    public void ShowWebView()
    {
        if (url.Length > 0) WebViewHelper.OpenWebView(url);
        else Entra();
    }

    public override void Chiudi() => Esci();

    /// <summary>While the program starts, nobody else answers the back key.</summary>
    protected override void OnFrame()
    {
        if (controllerMenu is null && Fingers.BackPressed) Chiudi();
    }

    private void Initialize(StringaTradotta title, string address, string shippedText)
    {
        url = address;
        titleText.Text = title.GetStringaTradotta()!;
        contentText.Text = FileUtil.LoadTextFile(shippedText)!;
        contentText.Rect().SizeDelta = contentText.Rect().SizeDelta with { Y = contentText.PreferredSize.Y };
        scrollView.NormalizedPosition = Vector2.UnitY;
    }
}
