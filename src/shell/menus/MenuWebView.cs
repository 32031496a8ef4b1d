/// <summary>Shows the terms and what is said about privacy: as shipped, or the page in the browser whose address is set.</summary>
public sealed class MenuWebView : MenuInterfaccia
{
    private static readonly StringaTradotta termsL10n = new("Terms of use");
    /// <summary>
    /// The indent of the closing quotes is cut from every line of the text. Moving them to the left
    /// puts spaces before each line, and moving them to the right does not compile.
    /// </summary>
    private static readonly StringaTradotta ShippedTerms = new("""
        <b>In short</b>
        Have fun, play fair, and take turns at the good keys.

        <b>You may</b>
        Play as much as you like, with whomever you like. You need no account.

        <b>We can’t promise</b>
        That a game never fails. We test them with care, but they come as they are, without a guarantee.

        <b>Not our fault either</b>
        Who lost, and who had promised to wash the dishes.
        """);

    private static readonly StringaTradotta privacyPolicyL10n = new("Your privacy");
    /// <summary>
    /// Makes statements about the program itself: what is stored, the folder's name and what a
    /// server hears. Whoever changes one of those has to change this text too.
    /// </summary>
    private static readonly StringaTradotta ShippedPrivacyPolicy = new("""
        <b>What is stored</b>
        Your settings, favourite games, scores and records, the country you play for, and when and how often you played. A random number stands for your name.

        <b>Where</b>
        In one folder on this computer. It is called “wide-awake” and lies where your system keeps the data of programs. Delete it, and everything is forgotten.

        <b>What leaves this computer</b>
        Nothing. The games ask no server anything, unless whoever set up this computer gave them the address of one. A server that counts hears which games are played, for how long and what goes wrong, and the random number.
        """);

    /// <summary>
    /// Set by Initialize. While it is empty, ShowWebView opens this screen with the shipped text
    /// instead of the browser.
    /// </summary>
    private string url = "";

    public Label titleText { get; set; } = null!;

    public Label contentText { get; set; } = null!;

    public ScrollView scrollView { get; set; } = null!;

    /// <summary>
    /// Only prepares the screen; ShowWebView has to follow. Both texts share one screen, so the
    /// last Initialize call decides which of them is shown.
    /// </summary>
    public void InitializeTerms() => Initialize(termsL10n, ServiceAddresses.Terms, ShippedTerms);

    public void InitializePrivacyPolicy() => Initialize(privacyPolicyL10n, ServiceAddresses.Privacy, ShippedPrivacyPolicy);

    public void ShowWebView()
    {
        if (url.Length > 0) WebViewHelper.OpenWebView(url);
        else Entra();
    }

    public override void Chiudi() => Esci();

    /// <summary>While the program starts, nobody else answers the back key.</summary>
    protected override void OnFrame()
    {
        // As soon as a ControllerMenu exists this does nothing, so that one press of the key is
        // not answered here as well.
        if (controllerMenu is null && Fingers.BackPressed) Chiudi();
    }

    /// <summary>
    /// Fills in the shipped text even when there is an address, so the labels are always in step
    /// with the last call.
    /// </summary>
    private void Initialize(StringaTradotta title, string address, StringaTradotta shippedText)
    {
        url = address;
        titleText.Text = title.GetStringaTradotta();
        contentText.Text = shippedText.GetStringaTradotta();
        // The height can only be taken after the text is set, because it is measured from that
        // text. The width stays as it was.
        contentText.Rect().SizeDelta = contentText.Rect().SizeDelta with { Y = contentText.PreferredSize.Y };
        // Back to the top, as the text shown before may have been scrolled down.
        scrollView.NormalizedPosition = Vector2.UnitY;
    }
}
