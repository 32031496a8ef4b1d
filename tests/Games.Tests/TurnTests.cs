using Corvane.Shared.NPlayers;

/// <summary>What every game of turns has from the program around it.</summary>
public class TurnTests
{
    public static TheoryData<string> GamesOfTurns => ["8_POPIT", "8_SCACCHI", "11_TRIS", "13_YAZY", "16_SOCCERSTARS"];

    [Theory]
    [MemberData(nameof(GamesOfTurns))]
    public void TheOtherSidesKeysRest(string id)
    {
        OpenMatch(id, cpu: false);
        var inTurn = Hands.InTurn!.Value;
        Use(1 - inTurn);
        Assert.Empty(Fingers.Touches);
        Use(inTurn);
        Assert.NotEmpty(Fingers.Touches);
    }

    [Theory]
    [MemberData(nameof(GamesOfTurns))]
    public void AgainstTheComputerEitherHandPlays(string id)
    {
        OpenMatch(id, cpu: true);
        Match.PlayUntil(() => Hands.InTurn == Side.Red);
        foreach (var side in Enum.GetValues<Side>())
        {
            Use(side);
            Assert.NotEmpty(Fingers.Touches);
            Keyboard.Release(Hands.KeyOf(side, HandKey.Action));
            Match.Play(0.1f);
        }
    }

    private static void OpenMatch(string id, bool cpu)
    {
        Match.Open<Component>(id, cpu);
        Match.PlayUntil(() => Hands.InTurn is not null);
        Match.Play(1);
    }

    private static void Use(Side side)
    {
        Keyboard.Press(Hands.KeyOf(side, HandKey.Action));
        Match.Play(0.1f);
    }
}
