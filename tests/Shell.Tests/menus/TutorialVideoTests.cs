/*
 * Drives the tutorial film screen through the shell with a fake web whose answers the test
 * changes. The film is opened by way of the selected scene, then frames are played until the
 * player has asked often enough or is prepared. TestWeb keeps the questions in Asked, so the
 * retries can be read from their order and number.
 */
using SkiaSharp;

public sealed class TutorialVideoTests
{
    private const string Address = "https://films.example/game";

    private readonly StartedShell shell = new();

    private static MenuTutorialVideo Screen => StartedShell.Menus.menuTutorialVideo;

    [Fact]
    public void AFilmThatCannotBeHadIsAskedForAgainUntilItPlays()
    {
        var web = new TestWeb(status: 404);
        Services.Web = web;
        Open(Address);
        shell.PlayUntil(() => web.Asked.Count == 7);
        // An address is tried three times before the number behind it goes up: three plain, three
        // with ?1, then ?2, which makes seven.
        Assert.Equal(
            [Address, Address, Address, $"{Address}?1", $"{Address}?1", $"{Address}?1", $"{Address}?2"],
            web.Asked.Select(question => question.Address));

        // Three bytes that are no film leave the player unprepared, yet the retries go on, so the
        // packed film is picked up without opening the menu again.
        web.Content = [1, 2, 3];
        shell.Play(3);
        Assert.False(Screen.videoStreaming.videoPlayer.IsPrepared);
        web.Content = FilmFile.Pack([Frame()]);
        shell.PlayUntil(() => Screen.videoStreaming.videoPlayer.IsPrepared);

        shell.GoBack();
        Assert.False(Screen.Owner.Active);
        Assert.Equal(StartedShell.Menus.menuGiocoSelezionato, StartedShell.Menus.menuAperto);
        // Leaving the screen must end the retries, so the count may not grow afterwards.
        var asked = web.Asked.Count;
        shell.Play(20);
        Assert.Equal(asked, web.Asked.Count);
    }

    private void Open(string film)
    {
        StartedShell.Controller.SelezionaScena(Catalogue.All[0] with { tutorialIsPaged = false, tutorialVideoUrl = film });
        shell.Play(0.6f);
        StartedShell.Menus.OpenMenuTutorialVideo();
    }

    private static SKData Frame()
    {
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(30, 20)).DrawColor(SKColors.Red);
        using var picture = recorder.EndRecording();
        return picture.Serialize();
    }
}
