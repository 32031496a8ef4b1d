using Corvane.Lumira.Screens;
using Corvane.Shared.NPlayers;

/// <summary>Who has won is said once, and everywhere.</summary>
public sealed class VictoryTitleTests
{
    private readonly StartedShell shell = new();

    private static VictoryScreen Victory => StartedShell.Controller.victoryScreen;

    private static Label Title => Victory._victoryScreenRed.GetInChildren<Label>()!;

    private static float Top => Victory.Rect().Rect.Top;

    [Theory]
    [InlineData(PlayMode.Two, Giocatore.ROSSO, "Red wins! disc-red 4 disc-blue 2 winner-red loser-blue")]
    [InlineData(PlayMode.Two, Giocatore.BLU, "Blue wins! winner-blue loser-red")]
    [InlineData(PlayMode.Two, null, "It’s a tie! disc-red 4 winner-red disc-blue 2 winner-blue")]
    [InlineData(PlayMode.Cpu, Giocatore.BLU, "The computer wins! winner-blue loser-red")]
    [InlineData(PlayMode.World, Giocatore.ROSSO, "winner-red loser-blue You win!")]
    [InlineData(PlayMode.World, Giocatore.BLU, "loser-red winner-blue Rival wins!")]
    [InlineData(PlayMode.World, null, "hero-dot-asleep hero-box-asleep It’s a tie!")]
    public void EverybodySeesWhoHasWonUntilTheMatchCloses(PlayMode mode, Giocatore? winner, string seen)
    {
        StartedShell.Controller.LaunchAtOnce(Catalogue.All[0], mode, Difficolta.Medium);
        shell.EnterMatch();
        StartedShell.Controller.hud.Goal = new Goal(GoalKind.Points, 5);
        StartedShell.Controller.Punto(Giocatore.ROSSO, 4);
        StartedShell.Controller.Punto(Giocatore.BLU, 2);
        StartedShell.Controller.Vittoria(winner);
        shell.Play(0.5f);
        Assert.Equal(seen, string.Join(' ', See()));
        shell.Play(5);
        Assert.Empty(See());
    }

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

    private static IEnumerable<string> See() => Victory.Owner.GetAllInChildren<Graphic>().Select(part => part switch
    {
        Label label => label.Text,
        Image { Sprite.Name: var name } when name.Contains('-') => name.Split('/')[^1],
        _ => "",
    }).Where(name => name != "");

    private static float HeightOf(float edge) => Victory.Rect().ToLocal(Title.Rect().ToWorld(new Vector3(0, edge, 0))).Y;
}
