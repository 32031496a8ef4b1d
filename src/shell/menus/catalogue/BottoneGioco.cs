/// <summary>The tile of one game.</summary>
public sealed class BottoneGioco : Component, IFeaturedGame
{
    /// <summary>
    /// Looked up among the parents in OnCreated, so a tile has to stand inside a GamesListScroll.
    /// The press methods use it without a check.
    /// </summary>
    private GamesListScroll? gamesScroll;
    /// <summary>
    /// Place in its own list, counted from 0, which BottoneGiocoContainer sets when it collects its
    /// tiles.
    /// </summary>
    private int originalPosition;

    public Gioco? gioco { get; set; }

    public AudioClip? buttonSFX { get; set; }

    public SceneObject? premiumBadge { get; set; }

    public SceneObject favoriteBadge { get; set; } = null!;

    public SceneObject newBadge { get; set; } = null!;

    public SceneObject featuredBadge { get; set; } = null!;

    /// <summary>-1 when the game is not featured.</summary>
    public int featuredTopPosition { get; private set; } = -1;

    public string? GetGameId() => gioco?.id;

    public int GetOriginalPosition() => originalPosition;

    public void SetOriginalPosition(int position) => originalPosition = position;

    /// <summary>
    /// Position 0 already counts as featured; a negative one takes the badge away. Being featured
    /// hides the new badge, and losing the place does not bring that back.
    /// </summary>
    public void SetFeaturedTopPosition(int position)
    {
        featuredTopPosition = position;
        featuredBadge.Active = position >= 0;
        if (position >= 0) newBadge.Active = false;
    }

    public void OnButtonPress() => gamesScroll!.ButtonPressedDuringScroll();

    public void OnButtonRelease() => gamesScroll!.ButtonReleasedDuringScroll();

    public void OnButtonClicked()
    {
        // The list hears of each press and release and so can tell a choice from a scroll. When it
        // cancels, neither the game nor the sound starts.
        if (gamesScroll!.CancelGameSelection) return;
        Controller.Instance.SelezionaScena(gioco!);
        AudioManager.Instance!.Play(buttonSFX);
    }

    protected override void OnCreated() => gamesScroll = Owner.GetInParents<GamesListScroll>();

    protected override void OnFirstFrame()
    {
        // The pattern also fails for null, so a tile without a game disappears as well.
        if (gioco is not { includeInRelease: true }) Owner.Active = false;
    }
}
