public sealed class TutorialTests
{
    private static readonly Sprite Picture = Sprite.FromDrawing(10, 10, _ => { });

    private static readonly HandLesson OneKey = new([HandKey.Action], []);

    private readonly TestWorld world = new();
    private readonly TutorialPopupView popup;
    private int closed;

    public TutorialTests()
    {
        var canvas = UiObject.Create("canvas");
        canvas.Add<Canvas>();
        popup = canvas.AddTutorialPopup();
        canvas.Add<PopupManager>().Initialize();
    }

    private string Pages
    {
        get
        {
            var texts = popup.content.GetAllInChildren<Label>().Select(label => label.Text);
            var dots = popup.progressDots.Owner.GetAllInChildren<Image>();
            return $"{texts.First()} {dots.FindIndex(dot => dot.Color == popup.progressDots.selectedDotColor) + 1}/{dots.Count}";
        }
    }

    [Template("three-pages_TUTORIAL")]
    private static void BuildThreePages(SceneObject tutorial) =>
        tutorial.AddTutorialPages([.. Enumerable.Range(1, 3).Select(page => new TutorialPage(Picture, $"Page {page}.", OneKey, new([], [])))]);

    [Template("poster_TUTORIAL")]
    private static void BuildPoster(SceneObject tutorial) => tutorial.AddPicture(Picture);

    [Template("broken_TUTORIAL")]
    private static void BuildBroken(SceneObject tutorial) => throw new InvalidOperationException("no such picture");

    [Template("film_TUTORIAL")]
    private static void BuildFilm(SceneObject tutorial) => tutorial.Add<Timeline>(film =>
    {
        (film.Loops, film.UsesRealTime) = (true, true);
        film.Mark("page", 0).Mark("page", 2).Mark("page", 4).At(6, () => { });
    });

    [Theory]
    [InlineData(0, 1)]
    [InlineData(2, 0)]
    public void PagesOfAFilmBeginAtTheirMarkers(int first, int second)
    {
        TutorialPopupView.Open(new Game("film", 2), null, isFirstTimeShowing: true, [first, second]);
        var film = popup.content.GetInChildren<Timeline>()!;
        Assert.Equal(film.Markers[first].Time, film.Time);
        popup.OnNextStepPressed();
        Assert.Equal(film.Markers[second].Time, film.Time);
    }

    [Fact]
    public void SwipesAndButtonsTurnThePages()
    {
        Open("three-pages", pages: 3);
        Assert.Equal("Page 1. 1/3", Pages);
        Swipe(-200);
        Assert.Equal("Page 2. 2/3", Pages);
        Click(popup.nextStep);
        Swipe(-200);
        Assert.Equal("Page 3. 3/3", Pages);
        Click(popup.prevStep);
        Swipe(200);
        Swipe(200);
        Assert.Equal("Page 1. 1/3", Pages);

        Click(popup.okButton);
        Click(popup.okButton);
        world.Play(0.5f);
        Assert.Equal((1, false), (closed, popup.Owner.Active));
        Assert.Empty(popup.content.Transform.Children);
    }

    [Fact]
    public void TheWayOnBulgesAfterEachRoundOfThePage()
    {
        world.Play(20);
        TutorialPopupView.Open(new Game("three-pages", 3), null, isFirstTimeShowing: true);
        world.Play(0.2f);
        Assert.Equal((1, 1), Scales());
        world.Play(3.3f);
        Assert.Equal((1, 1), Scales());
        world.Play(0.4f);
        Assert.True(Scales().Next > 1);
        popup.OnNextStepPressed();
        popup.OnNextStepPressed();
        world.Play(1.5f);
        Assert.Equal((1, 1), Scales());
        Fingers.Press(1, popup.nextStep.Transform.Position2D);
        world.Play(0.3f);
        Assert.True(Scales().Ok > 1);

        (float Next, float Ok) Scales() => (popup.nextStep.Transform.LocalScale.X, popup.okButton.Transform.LocalScale.X);
    }

    [Fact]
    public void AFilmPlaysFromThePagesMarkers()
    {
        TutorialPopupView.Open(new Game("film", 3), null, isFirstTimeShowing: true, [1, 2], tutorialNumPagesOverride: 2);
        var film = popup.content.GetInChildren<Timeline>()!;
        Assert.Equal((2, 2), (film.Time, popup.progressDots.Owner.GetAllInChildren<Image>().Count));
        popup.OnNextStepPressed();
        popup.OnNextStepPressed();
        Assert.Equal(4, film.Time);
        world.Play(1.9f);
        Assert.Equal(1, popup.okButton.Transform.LocalScale.X);
        world.Play(0.3f);
        Assert.InRange(film.Time, 4, 4.3f);
        Assert.True(popup.okButton.Transform.LocalScale.X > 1);
    }

    [Fact]
    public void WhatHasNoPagesIsOnlyShown()
    {
        TutorialPopupView.Open(new Game("poster", 1) { tutorialIsPaged = false }, () => closed++, isFirstTimeShowing: true);
        world.Play(16);
        Swipe(-200);
        Assert.Equal((1, false), (popup.okButton.Transform.LocalScale.X, popup.nextStep.Owner.Active));
        Assert.NotEmpty(popup.content.Transform.Children);
        Assert.All(world.LoggedLines, line => Assert.Contains("poster", line));
        Click(popup.okButton);
        Assert.Equal(1, closed);
    }

    [Fact]
    public void AGameWithoutATutorialGetsTheStandardPage()
    {
        popup.standardPage = game => new TutorialPage(Picture, $"Play {game.id}.", OneKey, OneKey);
        Open("chess", pages: 5);
        Assert.StartsWith("Play chess.", Pages);
        Assert.Equal((true, false), (popup.nextStep.Owner.Active, popup.nextStep.interactable));
        Assert.Equal([Side.Red, Side.Blue], popup.content.GetAllInChildren<KeyCaps>().Select(caps => caps.Side));
    }

    [Theory]
    [InlineData("missing", "Failed to load tutorial for missing")]
    [InlineData("broken", "Failed to instantiate tutorial for broken")]
    public void ATutorialThatFailsCanBeClosed(string game, string complaint)
    {
        Open(game, pages: 2);
        Assert.Contains(world.LoggedLines, line => line.EndsWith(complaint, StringComparison.Ordinal));
        popup.OnNextStepPressed();
        Click(popup.okButton);
        world.Play(0.5f);
        Assert.Equal((1, false), (closed, popup.Owner.Active));
    }

    private void Open(string game, int pages)
    {
        TutorialPopupView.Open(new Game(game, pages), () => closed++, isFirstTimeShowing: true);
        world.Play(0.5f);
    }

    private void Click(Component button)
    {
        Fingers.Press(1, button.Transform.Position2D);
        world.Play(0.1f);
        Fingers.Release(1);
        world.Play(0.5f);
    }

    private void Swipe(float way)
    {
        Fingers.Press(1, Screen.Size / 2);
        world.Play(0.05f);
        Fingers.Move(1, Screen.Size / 2 + new Vector2(way, 0));
        world.Play(0.05f);
        Fingers.Release(1);
        world.Play(0.5f);
    }

    private sealed record Game(string id, int tutorialNumPages) : ITutorialInfo
    {
        public bool tutorialIsPaged { get; init; } = true;

        public int[] tutorialPagesMarkerIndexes => [];
    }
}
