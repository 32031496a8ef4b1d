using Corvane.Lumira.Stercorari;
using static Match;

/// <summary>A ball that a test rolls, and beetles that are put where they are needed.</summary>
public class StercorariTests
{
    private ControllerStercorari game = null!;

    private PallinaLetame Ball => game.letame;

    private Stercorario Red => game.stercorarioRosso;

    [Theory]
    [InlineData(2.5f, 1, 0, 1)]
    [InlineData(-2.5f, -1, 1, 0)]
    public void WhoeverHasTheBallBehindTheirOwnLineScores(float y, float way, int red, int blue)
    {
        Start();
        Ball.myRigidbody.Position = new Vector2(-1, y);
        Ball.myRigidbody.Velocity = new Vector2(0, way * 2);
        Play(0.3f);
        Assert.Equal((red, blue, false), (game.punteggioRosso, game.punteggioBlu, game.canTap));
        PlayUntil(() => game.canTap, 3);
        Assert.Equal((Vector2.Zero, 0f), (Ball.myRigidbody.Position, Ball.percentualeIngrandimento));
    }

    [Fact]
    public void RollingBackAndForthMakesItLarger()
    {
        Start();
        Clear();
        var (radius, mass) = (Ball.colliderCerchio.Radius, Ball.myRigidbody.Mass);
        for (var i = 0; i < 10; i++)
        {
            Ball.myRigidbody.Velocity = new Vector2(0, i % 2 == 0 ? 2 : -2);
            Play(0.5f);
        }

        Assert.InRange(Ball.percentualeIngrandimento, 0.5f, 0.95f);
        Assert.True(Ball.colliderCerchio.Radius > radius && Ball.myRigidbody.Mass > mass);
    }

    [Fact]
    public void PushingIsSlowerThanWalking()
    {
        Start();
        game.stercorarioBlu.Owner.Active = false;
        Red.myRigid.Position = new Vector2(-1.2f, -2);
        Keyboard.Press(Key.W);
        Play(0.5f);
        Assert.Equal(Red.velocitaMovimento, Red.myRigid.Velocity.Length(), 0.05f);
        Red.myRigid.Position = new Vector2(0, -0.75f);
        Play(0.3f);
        Assert.True(Red.isToccandoSterco);
        Assert.InRange(Red.myRigid.Velocity.Length(), 0, 0.85f * Red.velocitaMovimento);
    }

    /// <summary>Before they correct their way: else they press for ever.</summary>
    [Fact]
    public void TwoWhoPressTheBallAgainstTheWallSoonSlipOff()
    {
        Start();
        var blue = game.stercorarioBlu;
        Ball.distanzaMassimaIngrandimento = 0.1f;
        Ball.myRigidbody.Position = new Vector2(1.7f, -1.65f);
        Red.myRigid.Position = new Vector2(1.5f, -0.65f);
        blue.myRigid.Position = new Vector2(1.5f, -2.65f);
        (Red.mesh.LocalAngle, blue.mesh.LocalAngle) = (180, 0);
        Keyboard.Press(Key.S);
        Keyboard.Press(Key.Up);
        PlayUntil(() => Red.myRigid.Position.X < 1, 2.5f);
    }

    [Fact]
    public void ALadybirdKicksOnlyWithClosedWings()
    {
        Start();
        Clear();
        var ladybird = game.Owner.GetAllInChildren<CoccinellaBumper>().First(bumper => bumper.Transform.Position2D.X > 0);
        Assert.True(Hit(ladybird) > 2);
        Assert.True(Hit(ladybird) < 2);
    }

    [Theory]
    [InlineData(Difficolta.Easy, 15)]
    [InlineData(Difficolta.Medium, 10)]
    [InlineData(Difficolta.Hard, 8)]
    public void TheComputerAloneBringsTheBallHome(Difficolta difficulty, float atMost)
    {
        Start(cpu: true, difficulty);
        Red.Owner.Active = false;
        PlayUntil(() => game.punteggioBlu == 1, atMost);
    }

    /// <summary>Rolls the ball at it, and gives its speed a moment later, away from it.</summary>
    private float Hit(CoccinellaBumper ladybird)
    {
        Ball.myRigidbody.Position = ladybird.Transform.Position2D - new Vector2(0.9f, 0);
        Ball.myRigidbody.Velocity = new Vector2(3, 0);
        Play(0.12f);
        return -Ball.myRigidbody.Velocity.X;
    }

    private void Clear() => (Red.Owner.Active, game.stercorarioBlu.Owner.Active) = (false, false);

    private void Start(bool cpu = false, Difficolta difficulty = Difficolta.Medium)
    {
        game = Open<ControllerStercorari>("89_STERCORARI", cpu, difficulty: difficulty);
        PlayUntil(() => game.inizializzato);
    }
}
