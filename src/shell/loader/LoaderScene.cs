using System.Text.RegularExpressions;
using Corvane.Shared.Loader;

namespace Corvane.Lumira.Loader;

/// <summary>The first scene. It stays open for the whole run, for its cover and its popups.</summary>
internal static class LoaderScene
{
    [Scene(nameof(LumiraSceneLoader.SceneName.Loader))]
    private static void Build() => new Template("Loader", root =>
    {
        root.Add<LumiraSceneLoader>();
        root.Add<VelmoraNotificationsView>(reminders => reminders.notifications =
        [
            new StringaTradotta("Box wants a rematch. Dot says: tomorrow.") { name = "Notification_24" },
            new StringaTradotta("Three days without a duel! Who is out of practice?") { name = "Notification_72" },
            new StringaTradotta("A whole week asleep. One quick game?") { name = "Notification_168" },
        ]);
        var view = root.Add<LumiraLoaderView>();
        AddCover(root.AddCanvas("Cover", CanvasOrder.Cover), view);

        var popups = root.AddCanvas("Popups", CanvasOrder.Popups);
        popups.Add<PopupManager>();
        popups.AddTutorialPopup().standardPage = GameHelp.PageOf;

        var questions = root.AddCanvas("Questions", CanvasOrder.Menus);
        view.menuStart = AddMenuStart(questions);
        view.menuTargetedAds = AddMenuTargetedAds(questions);
        view.menuWebView = AddMenuWebView(questions);
    }).Instantiate();

    private static void AddCover(SceneObject canvas, LoaderView view)
    {
        view.loaderCoverCanvasGroup = canvas.Add<CanvasGroup>();
        var cover = canvas.AddPart("Cover", 0, 0, Screen.Width, Screen.Height);
        view.loaderCover = cover.Add<LoaderCover>(look => look.HeroesSleep = true);

        // Beside the playfield, too, nobody presses what they don't see.
        cover.AddPlate(Color.Clear, 0).FillsWindow = true;

        var start = cover.AddPart("Start", 0, 0, Screen.Width, Screen.Height);
        start.AddText(Texts.Name, 0, 330, new Vector2(660, 140), 110, FontWeight.Bold);
        var bar = start.AddPart("Progress", 0, -290, 420, 52).Add<Slider>(slider => slider.Interactable = false);
        bar.Changed += progress => view.loaderCover.HeroesSleep = progress < 1;
        view.loaderProgressBar = start.Add<LoaderProgressBar>(progress => progress.progressSlider = bar);
    }

    private static MenuStart AddMenuStart(SceneObject canvas)
    {
        var menu = AddQuestion<MenuStart>(canvas, "Start", Texts.Hello, Texts.HelloText);
        menu.Owner.AddPill(Texts.LetsPlay, 0, -330, new Vector2(420, 100), menu.PlayPressed, main: true);
        string whatLeaves = OutsideServices.Connected.Listen ? Texts.Counted : Texts.StaysHere;
        var terms = menu.Owner.AddText(
            $"<line-height=130%>{whatLeaves}\n{WithLinks(Texts.Accept)}",
            0, -465, new Vector2(640, 120), 24);
        terms.IsTouchTarget = true;
        terms.Owner.Add<TermsHyperlinkHandler>();
        return menu;
    }

    /// <summary>Turns t and p, the tags that translators see, into links.</summary>
    private static string WithLinks(string text) =>
        Regex.Replace(text, "<([tp])>(.*?)</\\1>", "<link=\"$1\"><b><color=#6846CF>$2</color></b></link>");

    private static MenuTargetedAds AddMenuTargetedAds(SceneObject canvas)
    {
        var menu = AddQuestion<MenuTargetedAds>(
            canvas, "Targeted ads", Texts.YourAds, Texts.YourAdsText);
        menu.Owner.AddPill(Texts.FollowMe, 0, -320, new Vector2(420, 100), menu.PlayPressed);
        menu.Owner.AddPill(Texts.KnowNothing, 0, -446, new Vector2(420, 100), menu.PlayRejectPressed);
        return menu;
    }

    private static T AddQuestion<T>(SceneObject canvas, string name, string title, string text) where T : MenuOverCover, new()
    {
        var screen = canvas.AddHidden(name);
        screen.AddFloor(Palette.Floors.Shell.Base).AddSides();
        screen.AddPart("Heroes", 0, 250, 480, 270).AddPicture(Sprite.Load("pictures/heroes"));
        screen.AddText(title, 0, 20, new Vector2(660, 130), 100, FontWeight.Bold);
        screen.AddText(text, 0, -120, new Vector2(640, 120), 32);
        return screen.Add<T>();
    }

    private static MenuWebView AddMenuWebView(SceneObject canvas)
    {
        var menu = canvas.AddScreen<MenuWebView>("Page", Palette.Floors.Shell.Base);
        var page = menu.Owner;
        menu.titleText = page.AddText("", 0, 560, new Vector2(480, 80), 50, FontWeight.Bold);
        menu.AddWayBack();
        var area = page.AddPart("Content", 0, -50, 660, 1100);
        menu.scrollView = area.AddList(layout => layout.Padding = (20, 40, 20, 10));
        menu.contentText = menu.scrollView.Content.Owner.AddPart("Text", 0, 0, 620, 0).Add<Label>(text =>
        {
            text.Size = 28;
            text.Color = Palette.Ink;
            text.Alignment = TextAlignment.Left;
        });
        var readers = menu.scrollView.Content.Owner.AddPart("Readers", 0, 0, 620, 260);
        readers.AddPart("Dot", -82, -30, 160, 160).AddPicture(Sprite.Load("pictures/hero-dot-asleep"));
        readers.AddPart("Box", 82, -30, 160, 160).AddPicture(Sprite.Load("pictures/hero-box-asleep"));
        menu.scrollView.AddEdge(Palette.Floors.Shell.Base);
        return menu;
    }
}
