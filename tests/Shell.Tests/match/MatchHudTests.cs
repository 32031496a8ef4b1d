using Corvane.Shared.NPlayers;
using SkiaSharp;

/// <summary>What stands around the field: nobody has to ask who leads, what wins, or whose turn it is.</summary>
public sealed class MatchHudTests
{
    private const float Plate = 117;

    private readonly StartedShell shell = new();

    private static MatchHud Hud => StartedShell.Controller.hud;

    private static SideScore? Leader => Hud.Crown.Owner.ActiveInHierarchy ? Hud.Crown.Transform.Parent!.Parent!.Owner.Get<SideScore>() : null;

    [Theory]
    [InlineData(GoalKind.Points, 5, 4, 2, Side.Red, Side.Red)]
    [InlineData(GoalKind.Points, 25, 9, 24, Side.Blue, Side.Blue)]
    [InlineData(GoalKind.Points, 5, 3, 3, null, null)]
    [InlineData(GoalKind.Most, 0, 30, 4, Side.Red, null)]
    [InlineData(GoalKind.GetRid, 101, 40, 1, Side.Blue, Side.Blue)]
    [InlineData(GoalKind.Keep, 5, 3, 1, Side.Red, Side.Red)]
    public void TheLeaderWearsTheCrownAndTheCupLeansToWhoNearlyHasIt(GoalKind kind, int number, int red, int blue, Side? leader, Side? nearly)
    {
        shell.OpenMatch();
        Hud.Goal = new Goal(kind, number);
        StartedShell.Controller.Punto(Giocatore.ROSSO, red);
        StartedShell.Controller.Punto(Giocatore.BLU, blue);
        Assert.Equal((leader, nearly), (Leader?.Side, Hud.Cups[0].LeansTo));
        Assert.Equal(($"{red}", $"{blue}"), (Hud.Red.Figure.Digits.Text, Hud.Blue.Figure.Digits.Text));
        StartedShell.Controller.Decide(Giocatore.BLU);
        Assert.Equal((Side.Blue, null), (Leader?.Side, Hud.Cups[0].LeansTo));
    }

    [Theory]
    [InlineData(GoalKind.Points, 5, 2)]
    [InlineData(GoalKind.Keep, 4, 3)]
    public void ThePlankShowsEachPointAndEachLife(GoalKind kind, int number, int score)
    {
        shell.OpenMatch();
        Hud.Goal = new Goal(kind, number);
        StartedShell.Controller.Punto(Giocatore.ROSSO, score);
        shell.Play(3);
        var window = Display.WindowSize;
        using var surface = SKSurface.Create(new SKImageInfo((int)window.X, (int)window.Y));
        Display.Draw(surface.Canvas, window);
        using var pixels = surface.PeekPixels();
        var (corner, next) = (Display.ToPlayfield(Vector2.Zero, window), Display.ToPlayfield(Vector2.One, window));
        var plank = Hud.Red.Plank;
        var colors = Enumerable.Range(0, number).Select(i =>
        {
            var place = plank.Rect().ToWorld(new Vector3(plank.Measures.First + i * plank.Measures.Gap, 0, 0)).ToVector2();
            var pixel = (place - corner) / (next - corner);
            return pixels.GetPixelColor((int)pixel.X, (int)pixel.Y);
        }).ToList();
        Assert.Equal(score, colors.Count(color => color != colors[^1]));
    }

    [Fact]
    public void APointHurtsTheOtherSideUnlessBothScoreAtOnce()
    {
        shell.OpenMatch();
        Hud.Goal = new Goal(GoalKind.Points, 5);
        StartedShell.Controller.Punto(Giocatore.ROSSO, 1);
        Assert.Equal((Mood.Hooray, Mood.Ouch), (Hud.Red.Figure.Mood, Hud.Blue.Figure.Mood));
        StartedShell.Controller.Punto(Giocatore.BLU, 1);
        Assert.Equal((Mood.Hooray, Mood.Hooray), (Hud.Red.Figure.Mood, Hud.Blue.Figure.Mood));
        shell.Play(1);
        StartedShell.Controller.Punto(Giocatore.BLU, 2);
        Assert.Equal((Mood.Ouch, Mood.Hooray), (Hud.Red.Figure.Mood, Hud.Blue.Figure.Mood));
    }

    [Fact]
    public void NobodyCheersWhenBothLoseTheirLastLife()
    {
        shell.OpenMatch();
        Hud.Goal = new Goal(GoalKind.Keep, 1);
        StartedShell.Controller.Punto(Giocatore.ROSSO, 0);
        StartedShell.Controller.Punto(Giocatore.BLU, 0);
        Assert.Equal((Mood.Ouch, Mood.Ouch), (Hud.Red.Figure.Mood, Hud.Blue.Figure.Mood));
        StartedShell.Controller.Decide(null);
        Assert.Equal((Mood.Awake, Mood.Awake), (Hud.Red.Figure.Mood, Hud.Blue.Figure.Mood));
    }

    [Fact]
    public void WhoeverWaitsNapsUntilTheMatchIsDecided()
    {
        shell.OpenMatch();
        StartedShell.Controller.Turno(Giocatore.BLU);
        Assert.Equal((true, false, true), (Hud.Red.Waits, Hud.Blue.Waits, Hud.Blue.IsInTurn));
        StartedShell.Controller.Vittoria(Giocatore.BLU);
        Assert.Equal((false, Mood.Hooray, Mood.Ouch), (Hud.Red.Waits, Hud.Blue.Figure.Mood, Hud.Red.Figure.Mood));
    }

    [Fact]
    public void TheWindowIsHardlyEverDrawnWhileNothingHappens()
    {
        shell.OpenMatch();
        StartedShell.Controller.Turno(Giocatore.ROSSO);
        shell.Play(3);
        using var surface = SKSurface.Create(new SKImageInfo(16, 9));
        var drawn = 0;
        for (var frame = 0; frame < 600; frame++)
        {
            if (Display.Changed) drawn++;
            Display.Draw(surface.Canvas, new Vector2(16, 9));
            shell.Play(Clock.FrameLength);
        }

        Assert.InRange(drawn, 1, 30);
    }

    [Theory]
    [InlineData(2276, 1280, 160)]
    [InlineData(1707, 1280, 160)]
    [InlineData(1280, 1280, 160)]
    [InlineData(960, 1280, 116)]
    [InlineData(720, 1280, 116)]
    [InlineData(720, 1600, 144)]
    public void ARowStaysAboveTheFieldAndBesideTheExit(float width, float height, float room)
    {
        for (var lamps = 0; lamps <= Plank.MostLamps; lamps++)
        {
            var layout = HudRow.Arrange(new Vector2(width, height), lamps);
            var (red, blue) = (layout.Red.FigureInTurn, layout.Blue.FigureInTurn);
            Assert.True(red.Place.Y - (Plate + 11) * red.Scale >= height / 2 - room);
            Assert.True(red.Place.X - Plate * red.Scale >= layout.Exit.Place.X + 40 * layout.Exit.Scale);
            Assert.True(blue.Place.X + Plate * blue.Scale <= width / 2);
        }
    }

    [Theory]
    [InlineData(2276, 1000)]
    [InlineData(2276, 1600)]
    [InlineData(1707, 1060)]
    public void ColumnsStayBesideTheField(float width, float field)
    {
        for (var lamps = 0; lamps <= Plank.MostLamps; lamps++)
        {
            var layout = HudColumns.Arrange(new Vector2(width, 1280), Rect.Around(Vector2.Zero, new Vector2(field, 1280)), lamps);
            var figure = layout.Red.FigureInTurn;
            Assert.InRange(figure.Place.X - Plate * figure.Scale, -width / 2, -field / 2);
            Assert.True(figure.Place.X + Plate * figure.Scale <= -field / 2);
            Assert.True(layout.Red.Plank.X + layout.Plank.To <= -field / 2);
            Assert.True(layout.Plank.First >= 0 && layout.Plank.Gap >= 0);
        }
    }
}
