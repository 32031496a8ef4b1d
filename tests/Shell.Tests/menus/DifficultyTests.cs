public sealed class DifficultyTests
{
    private readonly StartedShell shell = new();
    private readonly MenuSelettoreDifficolta menu;

    public DifficultyTests()
    {
        StartedShell.Controller.SelezionaScena(Catalogue.All[0]);
        shell.Play(0.5f);
        StartedShell.Menus.menuGiocoSelezionato.PremiPulsanteVSCPU();
        shell.Play(0.5f);
        menu = StartedShell.Menus.menuSelettoreDifficolta;
    }

    [Fact]
    public void ArrowsChooseAndEnterPlays()
    {
        UserInterface.Press(MenuKey.Right);
        shell.Play(0.1f);
        Assert.Equal(Difficolta.Hard, menu.difficultySelected);
        UserInterface.Press(MenuKey.Confirm);
        shell.EnterMatch();
        Assert.Equal(Difficolta.Hard, StartedShell.Controller.impostazioneDifficolta);
    }

    [Fact]
    public void OnlyWhoeverPlaysAgainstTheComputerMeetsItsRobot()
    {
        Assert.True(menu.animazioneViso.Owner.ActiveInHierarchy);
        shell.GoBack();
        shell.Play(0.5f);
        shell.GoBack();
        shell.Play(0.5f);
        StartedShell.Controller.SelezionaScena(Catalogue.ForOne.First());
        shell.Play(0.5f);
        StartedShell.Menus.menuGiocoSingle.PremiPulsanteVSCPU();
        shell.Play(0.5f);
        Assert.Equal((true, false), (menu.Soloist!.ActiveInHierarchy, menu.animazioneViso.Owner.ActiveInHierarchy));
    }

    [Theory]
    [InlineData(0.1f, 0, Difficolta.Easy)]
    [InlineData(0.34f, 0.5f, Difficolta.Medium)]
    [InlineData(0.7f, 1, Difficolta.Hard)]
    public void TheKnobSettlesOnTheNearestPlaceButAQuickPersonGetsItAtOnce(float touched, float settled, Difficolta difficulty)
    {
        var track = (RectTransform)menu.slider.Knob.Parent!;
        Fingers.Press(Fingers.Mouse, track.Position2D + new Vector2((touched - 0.5f) * track.Size.X, 0));
        shell.Play(Clock.FrameLength);
        Fingers.Release(Fingers.Mouse);
        shell.Play(Clock.FrameLength);
        Assert.NotEqual(settled, menu.slider.Value);
        Assert.Equal(difficulty, menu.difficultySelected);

        shell.Play(1);
        Assert.Equal(settled, menu.slider.Value);
        menu.OnPressedPlay();
        Assert.Equal((difficulty, true), (StartedShell.Controller.impostazioneDifficolta, StartedShell.Controller.CPU));
    }
}
