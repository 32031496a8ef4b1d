using Corvane.Lumira.Camaleonti;
using static Match;

/// <summary>Whole matches between a hunter and a dragonfly that stays where it is.</summary>
public class CamaleontiTests
{
    private static readonly Vector3 FarFromIt = new(1.9f, 1.7f, 0);

    private static ControllerCamaleonti game = null!;

    /// <summary>With five lives each and three shots a turn. Each word is a turn: m for a miss, c for a catch.</summary>
    [Theory]
    [InlineData("mmm", 2, 5, Giocatore.BLU, null)]
    [InlineData("mmc", 3, 5, Giocatore.BLU, null)]
    [InlineData("mmm c mm", 0, 5, Giocatore.BLU, null)]
    [InlineData("mmm c mm c", 0, 5, Giocatore.BLU, Giocatore.BLU)]
    [InlineData("mmm mmm mm mm", 3, 3, Giocatore.ROSSO, null)]
    [InlineData("mmm c mm mmm m mm", 3, 3, Giocatore.ROSSO, null)]
    [InlineData("c mmm c mm", 5, 0, Giocatore.BLU, Giocatore.ROSSO)]
    public void OnlyMissesCostLivesAndBothHuntEquallyOften(string turns, int red, int blue, Giocatore hunter, Giocatore? winner)
    {
        Start(cpu: false);
        foreach (var shot in turns.Replace(" ", "")) Shoot(hits: shot == 'c');
        Play(1.5f);
        Assert.Equal((red, blue), (game.punteggioRosso, game.punteggioBlu));
        Assert.Equal(hunter, game.turnoCamaleonte);
        Assert.Equal((winner == Giocatore.ROSSO, winner == Giocatore.BLU), (Controller.Instance.redWinsCount > 0, Controller.Instance.blueWinsCount > 0));
        Assert.Equal(winner is null, game.canTap);
    }

    [Fact]
    public void InstructionsShowWhatHunterAndDragonflyDo()
    {
        var page = GameHelp.PageOf(Catalogue.All.First(entry => entry.id == "22_CAMALEONTI"));
        Assert.Equal((HandGesture.Tap, HandGesture.Steer), (page.red.Moves[^1].Gesture, page.blue.Moves[^1].Gesture));
    }

    /// <summary>Each side's keys steer its dragonfly as it looks, and it stays where they let go.</summary>
    [Theory]
    [InlineData(Side.Blue)]
    [InlineData(Side.Red)]
    public void LeftIsLeftForBoth(Side flyer)
    {
        Start(cpu: false);
        if (flyer == Side.Red) Shoot(hits: true);
        PlayUntil(() => game.canTap && !game.isCambiandoTurno);
        Keyboard.Press(Hands.KeyOf(flyer, HandKey.Left));
        Play(0.4f);
        Keyboard.Release(Hands.KeyOf(flyer, HandKey.Left));
        Play(0.1f);
        Assert.InRange(game.libellulaCamaleonte.Transform.Position.X, -1.5f, -0.5f);
        Assert.Equal(Vector2.Zero, game.libellulaCamaleonte.direzioneMovimento);
    }

    [Fact]
    public void NobodyShootsForTheComputer()
    {
        Start(cpu: true);
        game.intervalloFrequenzaCPU = new Vector2(100);
        game.libellulaCamaleonte.Enabled = false;
        Shoot(hits: true);
        PlayUntil(() => game.turnoCamaleonte.IsBlu() && game.camaleonte.canLick);
        Tap(Vector3.Zero);
        Assert.False(game.camaleonte.isLinguaFuori);
    }

    /// <summary>A mouse that flies can't waste the shots of a hunter at the keyboard, who may take the mouse when nobody flies with it.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheMouseShootsUnlessItFliesTheDragonfly(bool flies)
    {
        Start(cpu: false);
        PlayUntil(() => game.camaleonte.canLick);
        if (flies) Match.Tap(game.joystickBlu.Transform.Position2D);
        Press(HandKey.Up);
        Tap(FarFromIt);
        Assert.Equal(!flies, game.camaleonte.isLinguaFuori);
        PlayUntil(() => !game.camaleonte.isLinguaFuori);
        Press(HandKey.Action);
        Assert.True(game.camaleonte.isLinguaFuori);

        static void Press(HandKey key)
        {
            Keyboard.Press(Hands.KeyOf(Side.Red, key));
            Play(0.1f);
            Keyboard.Release(Hands.KeyOf(Side.Red, key));
        }
    }

    /// <summary>While the rival flies with the mouse, on a touch screen.</summary>
    [Fact]
    public void AHunterWhoAimedWithTheKeysMayGoOnWithAFinger()
    {
        Start(cpu: false);
        PlayUntil(() => game.camaleonte.canLick);
        Match.Tap(game.joystickBlu.Transform.Position2D);
        Keyboard.Press(Hands.KeyOf(Side.Red, HandKey.Up));
        Play(0.1f);
        Keyboard.Release(Hands.KeyOf(Side.Red, HandKey.Up));
        Play(1.5f);
        Tap(FarFromIt);
        Assert.True(game.camaleonte.isLinguaFuori);
    }

    /// <summary>However long it is pushed, the glove shoots.</summary>
    [Fact]
    public void TheGloveStaysInThePool()
    {
        Start(cpu: false);
        PlayUntil(() => game.camaleonte.canLick);
        Keyboard.Press(Hands.KeyOf(Side.Red, HandKey.Left));
        Play(1.5f);
        Keyboard.Press(Hands.KeyOf(Side.Red, HandKey.Action));
        Play(0.1f);
        Assert.True(game.camaleonte.isLinguaFuori);
    }

    private static void Start(bool cpu)
    {
        game = Open<ControllerCamaleonti>("22_CAMALEONTI", cpu);
        PlayUntil(() => game.inizializzato);
    }

    private static void Shoot(bool hits)
    {
        var hunter = game.camaleonte;
        PlayUntil(() => hunter.canLick && !hunter.isLinguaFuori);
        game.libellulaCamaleonte.Transform.Position = Vector3.Zero;
        hunter.Colpisci(hits ? Vector3.Zero : FarFromIt);
        PlayUntil(() => game.vinto || !hunter.isLinguaFuori);
    }
}
