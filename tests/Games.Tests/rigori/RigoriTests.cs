using Corvane.Lumira.Rigori;
using static Corvane.Lumira.Rigori.ControllerRigori;
using static Match;

/// <summary>Whole kicks, played with the keys of both sides.</summary>
public class RigoriTests
{
    private static ControllerRigori game = null!;

    [Theory]
    [InlineData(HandKey.Left, null, true)]
    [InlineData(HandKey.Up, null, false)]
    [InlineData(HandKey.Right, null, true)]
    [InlineData(HandKey.Left, HandKey.Left, false)]
    [InlineData(HandKey.Up, HandKey.Left, true)]
    [InlineData(HandKey.Right, HandKey.Left, true)]
    [InlineData(HandKey.Right, HandKey.Right, false)]
    public void AKeeperSavesWhatComesToWhereHeLeapt(HandKey shot, HandKey? leap, bool isGoal)
    {
        Start(cpu: false);
        var kicker = game.turno;
        if (leap is { } key) Press(kicker.Inverso(), key);
        Press(kicker, shot);
        PlayUntil(() => !game.canTap);
        Assert.Equal(isGoal ? 1 : 0, game.GetPunteggioGiocatore(kicker));
        Assert.Equal(0, game.GetPunteggioGiocatore(kicker.Inverso()));
        PlayUntil(() => game.canTap);
        Assert.Equal(kicker.Inverso(), game.turno);
    }

    /// <summary>The ball lies between the halves, and whoever takes it there kicks it.</summary>
    [Theory]
    [InlineData(-20)]
    [InlineData(20)]
    public void AFlatFlickFromTheBallGoesWide(float besideBall)
    {
        Start(cpu: false);
        var kicker = game.turno;
        var from = Camera.Main!.WorldToScreen(game.palla.Transform.Position) + new Vector2(besideBall, 0);
        Fingers.Press(1, from);
        for (var step = 1; step <= 6; step++)
        {
            Play(Clock.FrameLength);
            Fingers.Move(1, from + step * new Vector2(25, 5));
        }

        Play(Clock.FrameLength);
        Fingers.Release(1);
        PlayUntil(() => game.pallaLanciata, atMost: 1);
        PlayUntil(() => !game.canTap);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
        Assert.True(game.palla.Transform.Position.X > game.traiettoriaTiroDestra.Position.X + 0.5f);
    }

    [Theory]
    [InlineData(PosizionePortiere.Centro, true, PosizionePortiere.Destra)]
    [InlineData(PosizionePortiere.Centro, false, PosizionePortiere.Sinistra)]
    [InlineData(PosizionePortiere.Destra, true, PosizionePortiere.Destra)]
    [InlineData(PosizionePortiere.Destra, false, PosizionePortiere.Centro)]
    [InlineData(PosizionePortiere.Sinistra, true, PosizionePortiere.Centro)]
    [InlineData(PosizionePortiere.Sinistra, false, PosizionePortiere.Sinistra)]
    public void NobodyLeapsAcrossTheWholeGoal(PosizionePortiere from, bool toRight, PosizionePortiere to) =>
        Assert.Equal(to, NextSpot(from, toRight));

    /// <summary>Kicks in turns: a goal, or a miss.</summary>
    [Theory]
    [InlineData("+++++", 3, 2)]
    [InlineData("+-+-+", 3, 0)]
    [InlineData("-+-+-+", 0, 3)]
    public void ThreeGoalsWinAtOnce(string kicks, int firsts, int seconds)
    {
        Start(cpu: false);
        var first = game.turno;
        foreach (var kick in kicks)
        {
            Assert.False(game.vinto);
            PlayUntil(() => game.canTap);
            Press(game.turno, kick == '+' ? HandKey.Left : HandKey.Up);
            PlayUntil(() => !game.canTap);
        }

        Assert.Equal((true, firsts, seconds), (game.vinto, game.GetPunteggioGiocatore(first), game.GetPunteggioGiocatore(first.Inverso())));
    }

    /// <summary>At full strength it reads every shot and always hits the goal; without any it never does.</summary>
    [Theory]
    [InlineData(1, 0, 5)]
    [InlineData(0, 5, 0)]
    public void TheComputerIsAsGoodAsItsStrength(float strength, int leastOfPerson, int leastOfComputer)
    {
        Start(cpu: true, strength);
        game.punteggioPerVincere = int.MaxValue;
        for (var kick = 0; kick < 30; kick++)
        {
            PlayUntil(() => game.canTap);
            if (game.turno.IsRosso()) Press(Giocatore.ROSSO, kick % 4 == 0 ? HandKey.Left : HandKey.Right);
            PlayUntil(() => !game.canTap);
        }

        Assert.True(strength == 1 ? game.punteggioRosso == 0 : game.punteggioBlu == 0);
        Assert.True(game.punteggioRosso >= leastOfPerson && game.punteggioBlu >= leastOfComputer);
    }

    private static void Start(bool cpu, float? strength = null)
    {
        game = Open<ControllerRigori>("63_RIGORI", cpu);
        if (strength is { } value) game.intervalloDifficoltaMedium = new Vector2(value);
        PlayUntil(() => game.inizializzato);
        if (strength is not null) game.CalcolaDifficolta();
    }

    private static void Press(Giocatore side, HandKey key)
    {
        var pressed = Hands.KeyOf(side.Side, key);
        Keyboard.Press(pressed);
        Play(0.1f);
        Keyboard.Release(pressed);
        Play(0.1f);
    }
}
