/*
 * Shows a game's tutorial film over a preview picture and keeps asking for the film until the
 * player has it prepared. Initialize stores the game and has to come before Entra, which fills the
 * screen, resets the retry state and runs PlayVideoCo. That sequence calls PrepareCo for each
 * address and waits longer between rounds, while ErrorReceived counts the errors that PrepareCo
 * watches. Chiudi stops the sequences and empties the player's address.
 */
using System.Collections;

/// <summary>Plays the film that shows how a game is played, and keeps trying while it can't be had.</summary>
public sealed class MenuTutorialVideo : MenuInterfaccia
{
    private const float FirstRetryDelay = 2;
    private const float LongestRetryDelay = 10;
    private const float Look = 0.2f;

    private Gioco gioco = null!;
    /// <summary>
    /// Counts the failed rounds since the menu was entered; it also makes the address of the next
    /// round.
    /// </summary>
    private int retryCount;
    private float retryDelay;
    private int errorCount;

    public Image immagineBanner { get; set; } = null!;

    /// <summary>Lies behind the film, in the game's colour.</summary>
    public Image immagineMaschera { get; set; } = null!;

    public Label gameName { get; set; } = null!;

    public VideoStreaming videoStreaming { get; set; } = null!;

    private VideoPlayer Player => videoStreaming.videoPlayer;

    protected override void OnCreated()
    {
        Player.ErrorReceived += ErrorReceived;
        ClearVideo();
    }

    public void Initialize(Gioco gioco) => this.gioco = gioco;

    public override void Entra(Action? callback = null)
    {
        base.Entra(callback);
        Log.Info("MenuTutorialVideo opening");
        ClearVideo();
        immagineMaschera.Color = gioco.coloreSfondoGioco;
        immagineMaschera.LipColor = Palette.Floors.Of(gioco.coloreSfondoGioco).Lip;
        immagineBanner.Sprite = gioco.immagineHeader;
        gameName.Text = gioco.nome.GetStringaTradotta();
        videoStreaming.thumbnail = gioco.tutorialVideoPreview;
        videoStreaming.ApplicaThumbnail();
        retryCount = 0;
        retryDelay = FirstRetryDelay;
        Run(PlayVideoCo(gioco.tutorialVideoUrl));
    }

    public override void Chiudi()
    {
        Log.Info("MenuTutorialVideo closing");
        // The sequences stop before the address is cleared, or a waiting one could set it again
        // after the menu has closed.
        StopSequences();
        ClearVideo();
        Esci();
    }

    public void ClearVideo() => Player.Url = "";

    private IEnumerator PlayVideoCo(string url)
    {
        while (!Player.IsPrepared)
        {
            // The first round uses the plain address, later ones add ?1, ?2 and so on, so that
            // each round asks for a different address.
            yield return PrepareCo(retryCount > 0 ? $"{url}?{retryCount}" : url);
            if (Player.IsPrepared) break;
            yield return Wait.Seconds(retryDelay);
            retryCount++;
            // The waits between rounds double up to the limit: 2, 4, 8, 10, 10 seconds.
            retryDelay = MathF.Min(LongestRetryDelay, 2 * retryDelay);
            Log.Info("MenuTutorialVideo retrying with new URL");
        }

        Log.Info("MenuTutorialVideo Play()");
        Player.Play();
    }

    /// <summary>Gives up after the second error.</summary>
    private IEnumerator PrepareCo(string address)
    {
        errorCount = 0;
        ClearVideo();
        yield return Wait.Seconds(Look);
        Log.Info($"MenuTutorialVideo loading URL {address}");
        Player.Url = address;
        Player.Prepare();
        while (!Player.IsPrepared && errorCount <= 1)
        {
            // The count is compared across one short wait. If it hasn't changed, the film is still
            // loading and the loop just looks again; after an error it waits for the retry delay
            // and prepares the same address once more.
            var errorsBefore = errorCount;
            yield return Wait.Seconds(Look);
            if (errorCount == errorsBefore) continue;
            Log.Info($"MenuTutorialVideo retry Prepare after error {errorCount}");
            yield return Wait.Seconds(retryDelay);
            Player.Prepare();
        }
    }

    /// <summary>
    /// The count goes up inside the message, and PrepareCo depends on it, so the increment has to
    /// stay even if the log line goes.
    /// </summary>
    private void ErrorReceived(VideoPlayer player, string message) =>
        Log.Info($"MenuTutorialVideo error #{++errorCount}. Reason: {message}");
}
