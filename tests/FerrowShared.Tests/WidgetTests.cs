using System.Globalization;

public sealed class WidgetTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject canvas = UiObject.Create("canvas");

    public WidgetTests()
    {
        CultureInfo.CurrentCulture = new CultureInfo("en-US");
        canvas.Add<Canvas>();
    }

    [Theory]
    [InlineData(false, Difficulty.Medium, "Medium")]
    [InlineData(false, Difficulty.Online, "")]
    [InlineData(true, Difficulty.Easy, "Solo")]
    public void TheGameOverScreenTellsTheScoreAndTakesOneChoice(bool skipsDifficulty, Difficulty difficulty, string badge)
    {
        var choices = new List<bool>();
        var screen = canvas.AddGameOver<SampleGameOver>();
        screen.Show(skipsDifficulty, choices.Add);
        var highscores = TemporalHighscores.FindOrInitialize("game", (int)difficulty);
        highscores.TrackScore(1_234_567);
        screen.FillScores(999.9, highscores, difficulty);

        Assert.Equal(("999", "1,234K"), (screen.scoreText.Text, screen.highThisWeekText.Text));
        SceneObject?[] badges = [screen.easy, screen.medium, screen.hard, screen.soloModeNoDifficulty];
        Assert.Equal(badge, string.Concat(badges.Where(item => item!.ActiveInHierarchy).Select(item => item!.Name)));
        screen.OnPlayAgainClick();
        screen.OnCloseClick();
        Assert.Equal([true], choices);
    }

    [Fact]
    public void APowerShowsWhatItCanBePaidWith()
    {
        canvas.Add<Game>();
        var power = canvas.AddPowerButton(Sprite.FromDrawing(10, 10, _ => { }), "Hint", () => { });
        power.SetNumber(0);
        Assert.Equal("Add", Badges());
        power.SetNumber(2);
        Assert.Equal("Uses 2", Badges());
        var inMenu = UiObject.Create("menu").AddPowerButton(Sprite.FromDrawing(10, 10, _ => { }), "Undo", () => { });
        inMenu.SetNumber(2);

        TokenManager.Instance.AddTokens(5);
        world.Play(0.1f);
        Assert.Equal("Tokens 5, Free uses +2, More", Badges());
        Assert.Equal(0, inMenu.LastNumTokens);
        world.Play(6);
        TokenManager.Instance.SpendToken(RewardedAdReason.Hint);
        world.Play(0.1f);
        Assert.Equal("Tokens 4, Free uses +2", Badges());
        power.SetCanRedoForFree();
        Assert.Equal("Free", Badges());

        string Badges() => string.Join(", ", new[] { power.value, power.valueToken, power.valueTokenFree, power.add, power.free, power.powerIncreaseAnimation }
            .Where(badge => badge.Active)
            .Select(badge => badge.GetInChildren<Label>() is { Text: var text } && text.Any(char.IsDigit) ? $"{badge.Name} {text}" : badge.Name));
    }

    [Fact]
    public void APowerWithoutItsSignsGoesOn()
    {
        var power = canvas.Add<PowerButton>(button => button.button = canvas.Add<JButton>());
        power.SetInactive(true);
        power.SetProcessing(true);
        Assert.True(power.button.pressAnimationAndSoundDisabled);
        Assert.All(world.LoggedLines, line => Assert.StartsWith("Enforce failed - value is null", line));
        Assert.Equal(2, world.LoggedLines.Count);
    }

    [Fact]
    public void AnElementFillsWhatNothingCovers()
    {
        var element = canvas.AddPart("content", 0, 0, 0, 0);
        element.Add<KeepInSafeAreaTight>();
        world.Play(0.1f);
        Assert.Equal(ScreenUtil.safeArea.Size, element.Rect().Size);
    }

    [Fact]
    public void TokensLast()
    {
        new TokenManager().AddTokens(5);
        world.Restart();
        var tokens = new TokenManager();
        Assert.Equal((5, true), (tokens.TokenCount, tokens.EverPurchased));
        tokens.TokenCount = 0;
        tokens.SpendToken(RewardedAdReason.Undo);
        Assert.Equal(0, tokens.TokenCount);
    }

    [Fact]
    public void CheersNeverRepeatThemselves()
    {
        var banner = canvas.AddNextLevelTransition();
        var (last, left) = ("", 0);
        for (var i = 0; i < 30; i++)
        {
            banner.Appear(() => left++, levelN: 3);
            Assert.NotEqual(last, banner.text.text);
            last = banner.text.text;
            world.Play(2);
            Assert.False(banner.Owner.Active);
        }

        Assert.Equal(30, left);
    }

    [Fact]
    public void AScreenTakesOnTheDarkLookOnce()
    {
        var (light, gone) = (new SceneObject("light", canvas), new SceneObject("gone", canvas));
        var toggler = canvas.Add<DarkModeToggler>();
        toggler.lightObjects.AddRange([gone, light]);
        gone.Destroy();
        var reapplier = new DarkModeReapplier();
        reapplier.OnAwake();
        FerrowSharedUserSettings.Instance.DarkModeEnabled = true;
        reapplier.Reapply(toggler);
        reapplier.Reapply(toggler);
        Assert.False(light.Active);
        Assert.Contains("DarkModeToggler(canvas) - lightObject is null", Assert.Single(world.LoggedLines));
        Assert.Equal(-1, FerrowSharedUserSettings.Instance.LocalizationIndex);
    }

    [Fact]
    public void TheHandFeelsOnlyWhatThePersonWants()
    {
        Haptic.LightFeedback();
        Haptic.HeavyFeedback();
        Assert.True(world.Desktop.Pulses[0] < world.Desktop.Pulses[1]);
        User.instance.hapticFeedbackEnabled = false;
        Haptic.MediumFeedback();
        Assert.Equal(2, world.Desktop.Pulses.Count);
        Container.instance = new Container();
        Haptic.MediumFeedback();
        Assert.Single(world.LoggedLines);
    }

    [Fact]
    public void ASoundHasItsOwnLoudnessAndPitch()
    {
        var clip = new AudioClipWithVolumeAndPitch(new AudioClip(Elements.Drop()), volume: 0.5f, pitch: 2);
        Assert.Null(clip.Play());
        Assert.Contains("No AudioManager instance - no sound for you!", world.LoggedLines[0]);
        new SceneObject("sounds").Add<AudioManager>();
        var source = clip.Play(pitch: 1.5f, vol: 0.5f)!;
        Assert.Equal((3, 0.25f), (source.Pitch, source.Volume));
        Assert.Null(Utils.PlayAudio((AudioClipWithVolume?)null));
        Assert.Equal("AudioClip null - no sound for you! - caller: ASoundHasItsOwnLoudnessAndPitch", world.LoggedLines[^1]);
    }

    [Fact]
    public void AGroupFadesEachPictureByItsOwnMeasure()
    {
        var root = new SceneObject("group");
        var (solid, half) = (new SceneObject("solid", root).Add<SpriteRenderer>(), new SceneObject("half", root).Add<SpriteRenderer>());
        half.Color = Color.White.WithAlpha(0.5f);
        var group = root.Add<SpriteGroup2>();
        group.SetAlpha(0.5f);
        Assert.Equal((0.5f, 0.25f), (solid.Color.A, half.Color.A));
        group.SetColore(new Color(1, 0, 0));
        group.ResetInitialValues();
        Assert.Equal((Color.White, Color.White.WithAlpha(0.5f)), (solid.Color, half.Color));
    }

    [Fact]
    public void AShadowTurnsWithWhatThrowsIt()
    {
        var ball = new SceneObject("ball");
        var shadow = new SceneObject("shadow", new SceneObject("floor"));
        shadow.Transform.Parent!.Angle = 30;
        ball.Transform.Angle = 45;
        shadow.Add<ShadowPositioner>(item => item._parentTransform = ball.Transform);
        Assert.Equal(45, shadow.Transform.Angle, 0.01f);
        ball.Transform.Angle = 90;
        world.Play(0.1f);
        Assert.Equal(90, shadow.Transform.Angle, 0.01f);
    }

    private sealed class Game : Component, ILevelController;

    private sealed class SampleGameOver : GameOverBase
    {
        private bool skips;

        protected override bool skipDifficulty => skips;

        public void Show(bool skipsDifficulty, Action<bool> callback)
        {
            (skips, onCompletionCallback) = (skipsDifficulty, callback);
            Owner.Active = true;
        }
    }
}
