using Corvane.Lumira.Pittura;
using static Match;

/// <summary>Matches in which both rollers are steered by hand, and find the tins that they are given.</summary>
public class PitturaTests
{
    private const string Id = "90_PITTURA";

    private ControllerPittura game = null!;

    private RulloPittura Red => game.rulloRosso;

    private RulloPittura Blue => game.rulloBlu;

    [Fact]
    public void TheScoresAreTheSharesOfTheFloorThatAreSeenInEachColour()
    {
        Start(cpu: false);
        for (var i = 0; i < 12; i++)
        {
            Steer(Red, 75 * i, seconds: 0.4f);
            Steer(Blue, 100 * i, seconds: 0.4f);
        }

        game.ControllaColori();
        Assert.InRange(game.punteggioRosso, 10, 90);
        Assert.Equal(SeenShare(game.coloreRosso), game.punteggioRosso, 1.2f);
        Assert.Equal(SeenShare(game.coloreBlu), game.punteggioBlu, 1.2f);
    }

    [Fact]
    public void WhoeverPaintedMoreWinsWhenTimeIsUp()
    {
        Start(cpu: false);
        Blue.Splat.Play(Blue.myRigid.Position);
        PlayUntil(() => game.vinto, atMost: 42);
        Assert.True(game.punteggioBlu > game.punteggioRosso + 10);
        PlayUntil(() => Controller.Instance.blueWinsCount == 1, atMost: 3);
    }

    [Fact]
    public void TinsAppearAwayFromBothRollersButNotInTheLastTwoSeconds()
    {
        Start(cpu: false);
        var seen = 0;
        while (!game.vinto)
        {
            var wasThere = game.powerUpInCampo;
            Play(Clock.FrameLength);
            if (wasThere || !game.powerUpInCampo) continue;
            seen++;
            Assert.True(game.timerMatch > 2);
            foreach (var roller in new[] { Red, Blue }) Assert.True(Vector3.Distance(game.powerUp.Transform.Position, roller.Transform.Position) > 2.9f);
            game.powerUp.Raccolto(Giocatore.ROSSO);
        }

        Assert.InRange(seen, 15, 40);
    }

    [Fact]
    public void ASecondFastTinBeginsTheTimeAnew()
    {
        Start(cpu: false);
        var usual = Red.scriptLimitaVelocita.velocitaMassima;
        Red.Usa(TipoPowerUp.Velocita);
        Play(Red.durataVelocita - 1);
        Red.Usa(TipoPowerUp.Velocita);
        Play(Red.durataVelocita - 1);
        Assert.True(Red.scriptLimitaVelocita.velocitaMassima > usual);
        Play(1.1f);
        Assert.Equal(usual, Red.scriptLimitaVelocita.velocitaMassima);
    }

    [Fact]
    public void ALargeRollerPaintsAWiderTrailForAWhile()
    {
        Start(cpu: false);
        var usual = Trail();
        Red.Usa(TipoPowerUp.Ingrandimento);
        Play(0.4f);
        Assert.True(Trail() > 1.3f * usual);
        Play(Red.durataIngrandimento);
        Assert.Equal(1, Red.Transform.LocalScale.X, 0.01f);

        // Across the drum, which lies across the way of a roller that looks up.
        float Trail() => Red.Owner.GetAllInChildren<Brush>()[0].Bounds.Width;
    }

    [Fact]
    public void ABombCoversAboutASixthOfTheFloor()
    {
        Start(cpu: false);
        Red.Transform.Position2D = Vector2.Zero;
        Play(0.1f);
        game.ControllaColori();
        var before = game.punteggioRosso;
        Red.Usa(TipoPowerUp.Bomba);
        Play(0.1f);
        game.ControllaColori();
        Assert.InRange(game.punteggioRosso - before, 12, 22);
    }

    [Fact]
    public void ABombOfTheLastFrameIsNeitherSeenNorCounted()
    {
        Start(cpu: false);
        Red.Transform.Position2D = Vector2.Zero;
        PlayUntil(() => game.Get<MatchClock>()!.Left < 1.5f * Clock.FrameLength);
        Red.Usa(TipoPowerUp.Bomba);
        PlayUntil(() => game.vinto, atMost: 0.1f);
        Play(0.1f);
        Assert.Equal(SeenShare(game.coloreRosso), game.punteggioRosso, 1.2f);
    }

    [Fact]
    public void TheComputerFetchesATin()
    {
        Start(cpu: true);
        PlayUntil(() => game.powerUpInCampo, atMost: 3);
        PlayUntil(() => !game.powerUpInCampo, atMost: 20);
        Assert.True(Blue.powerUpVelocita || Blue.powerUpIngrandimento || Blue.Figure.Eyes.Shown == Mood.Hooray);
    }

    private void Start(bool cpu)
    {
        game = Open<ControllerPittura>(Id, cpu);
        PlayUntil(() => game.canTap);
    }

    private static void Steer(RulloPittura roller, float angle, float seconds)
    {
        for (var end = Clock.Now + seconds; Clock.Now < end; EngineLoop.PlayFrame()) roller.Muovi(Rotations.Direction(angle));
    }

    /// <summary>Percents of the canvas, pixel by pixel, that look more like that colour than like any other there.</summary>
    private float SeenShare(Color color)
    {
        var canvas = game.scriptCheDisegna.canvas;
        var count = 0;
        for (var y = 0; y < canvas.Height; y++)
        {
            for (var x = 0; x < canvas.Width; x++)
            {
                var pixel = canvas[x, y];
                if (pixel.A > 0.5f && MathF.Abs(pixel.R - color.R) < 0.3f) count++;
            }
        }

        return 100f * count / (canvas.Width * canvas.Height);
    }
}
