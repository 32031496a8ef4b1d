namespace Corvane.FerrowShared;

/// <summary>Builds the tutorial popup and its pages.</summary>
public static class TutorialLook
{
    private const float Width = 580;
    private const float PageHeight = 730;
    private const float LoopTime = 4;

    /// <summary>In a wide window, the picture is on the left, and everything else stands around this line.</summary>
    private const float WideColumn = 445;

    /// <summary>
    /// Fills a tutorial's object with pages. A game with a tutorial of its own calls it in the template that is named like
    /// the game with "_TUTORIAL" behind.
    /// </summary>
    public static void AddTutorialPages(this SceneObject tutorial, params IReadOnlyList<TutorialPage> pages)
    {
        tutorial.Rect().Stretch();
        var pager = new SceneObject("Pages", tutorial);
        pager.Rect().Stretch();
        foreach (var page in pages) AddPage(pager, page);
        var turning = pager.Add<TutorialPages>();
        tutorial.Add<Animator>(animator =>
        {
            animator.UsesRealTime = true;
            for (var i = 0; i < pages.Count; i++) animator.Add(ShowPage(turning, i));
        });
    }

    /// <summary>Adds the popup, hidden until it is opened with <see cref="TutorialPopupView.Open(ITutorialInfo, Action, bool, int[], int?)"/>.</summary>
    public static TutorialPopupView AddTutorialPopup(this SceneObject canvas)
    {
        var popup = new SceneObject("Tutorial", canvas) { Active = false };
        popup.Rect().Stretch();
        popup.AddShade();
        popup.Add<CanvasGroup>();
        popup.Add<Transizione>(transition => transition.timeIndipendent = true);
        popup.Add<SwipeDetector>();
        var panel = popup.AddPanel(new Vector2(640, 1040)).Owner.WhenWide(0, 0, new Vector2(1560, 940));
        panel.AddPart("Title", 0, 465, Width, 70).WhenWide(WideColumn, 370).AddLabel(new StringaTradotta("How to play"), 50, FontWeight.Bold);
        return popup.Add<TutorialPopupView>(view =>
        {
            view.content = panel.AddPart("Content", 0, 55, Width, PageHeight).WhenWide(0, 0);
            view.progressDots = AddDots(panel);
            view.prevStep = AddButton("←", -240, 100, view.OnPrevStepPressed);
            view.okButton = AddButton(new StringaTradotta("Got it!"), 0, 320, view.OkPressed, view.OnOkPressedEvenWhenDisabled, main: true);
            view.nextStep = AddButton("→", 240, 100, view.OnNextStepPressed, view.OnNextPressedEvenWhenDisabled);
            view.toastHint = popup.AddToastHint();
        });

        JButton AddButton(string text, float x, float width, Action clicked, Action? pressedWhileDisabled = null, bool main = false)
        {
            var button = panel.AddButton<JButton>(text, new Vector2(width, 100), clicked, main);
            button.Rect().AnchoredPosition = new Vector2(x, -435);
            button.Owner.WhenWide(WideColumn + x, -345);
            if (pressedWhileDisabled is not null) button.Owner.Add<DisabledPress>(press => press.Pressed = pressedWhileDisabled);
            return button;
        }
    }

    private static PageDots AddDots(SceneObject panel)
    {
        var row = panel.AddPart("Dots", 0, -345, 0, 20).WhenWide(WideColumn, -262);
        row.Add<LayoutGroup>(group =>
        {
            group.Columns = int.MaxValue;
            group.Spacing = new Vector2(14);
            group.FitsWidth = true;
        });
        return row.Add<PageDots>();
    }

    private static AnimationClip ShowPage(TutorialPages pager, int page) =>
        new AnimationClip($"Step{page + 1}", LoopTime) { Loops = true }
            .Animate(Curve.Through((0, page)), () => pager.Shown, shown => pager.Shown = shown);

    private static void AddPage(SceneObject pager, TutorialPage page)
    {
        var item = new SceneObject("Page", pager);
        item.Rect().Stretch();
        item.Add<CanvasGroup>();
        var picture = AddArea(item, "Picture", new Rect(-290, -20, Width, 387), new Rect(-740, -277, 830, 554));
        picture.AddPlate(page.background, 40);
        var game = new SceneObject("Game", picture);
        game.Rect().Stretch(14, 14, 14, 14);
        game.AddFilm(28, page.picture);
        var text = AddArea(item, "Text", new Rect(-290, -145, Width, 104), new Rect(WideColumn - 270, 30, 540, 300)).AddLabel(page.text, 27);
        text.MinSize = 20;
        text.Transform.Parent!.Owner.Get<WideMenuPlace>()!.TextSize = 36;

        var distance = page.red.Keys.Count > 0 && page.blue.Keys.Count > 0 ? 149 : 0;
        if (page.red.Keys.Count > 0) AddHand(item, Side.Red, page.red, -distance);
        if (page.blue.Keys.Count > 0) AddHand(item, Side.Blue, page.blue, distance);
    }

    /// <summary>Two places from the middle of the page: the second one in a wide window.</summary>
    private static SceneObject AddArea(SceneObject page, string name, Rect area, Rect wide) =>
        page.AddPart(name, area.Center.X, area.Center.Y, area.Width, area.Height).WhenWide(wide.Center.X, wide.Center.Y, wide.Size);

    private static void AddHand(SceneObject page, Side side, HandLesson lesson, float x)
    {
        var hand = page.AddGestureCard(side, x, -252, card => card.Lesson = lesson);
        hand.Transform.LocalScale = new Vector3(0.75f);
        hand.Owner.WhenWide(WideColumn + x, -100);
    }
}
