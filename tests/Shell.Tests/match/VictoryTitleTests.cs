using Corvane.Lumira.Screens;

/// <summary>Who has won is said once, and everywhere.</summary>
public sealed class VictoryTitleTests
{
    private readonly StartedShell shell = new();

    private static VictoryScreen Victory => StartedShell.Controller.victoryScreen;

    private static Label Title => Victory._victoryScreenRed.GetInChildren<Label>()!;

    private static float Top => Victory.Rect().Rect.Top;

    [Fact]
    public void ItComesInFromOutsideAndStaysWhenTheWindowTurns()
    {
        Display.WindowSize = new Vector2(1920, 1080);
        shell.OpenMatch();
        StartedShell.Controller.Vittoria(Giocatore.ROSSO);
        shell.PlayUntil(() => Victory._victoryScreenRed.ActiveInHierarchy);
        for (var frame = 0; frame < 10; frame++)
        {
            Assert.True(HeightOf(Title.Rect().Rect.Y) >= Top, $"It is seen in frame {frame}.");
            shell.Play(Clock.FrameLength);
        }

        shell.Play(0.4f);
        Assert.InRange(HeightOf(Title.Rect().Rect.Top), 0, Top);
        Display.WindowSize = new Vector2(720, 1280);
        shell.Play(0.1f);
        Assert.InRange(HeightOf(Title.Rect().Rect.Top), 0, Top);
    }

    private static float HeightOf(float edge) => Victory.Rect().ToLocal(Title.Rect().ToWorld(new Vector3(0, edge, 0))).Y;
}
