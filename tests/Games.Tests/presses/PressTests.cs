/// <summary>Somebody presses what the screen shows, and it answers: in every duel, whatever the window's shape.</summary>
public sealed class PressTests
{
    /// <summary>Any game in which both act at once.</summary>
    private const string GameWithoutTurns = "2_AIRHOCKEY";

    private readonly WindowHands hands = new();

    // Games are found in loaded assemblies only.
    static PressTests() => System.Reflection.Assembly.Load("Games");

    public static TheoryData<string> Duels => [.. Ids];

    private static IEnumerable<string> Ids => Catalogue.All.Where(game => !game.isSingle).Select(game => game.id);

    [Theory]
    [MemberData(nameof(Duels))]
    public void WhatIsShownAnswersItsSideAlone(string id)
    {
        var faults = new List<string>();
        foreach (var (shape, size) in new[] { ("Wide", new Vector2(1920, 1080)), ("Upright", Screen.Size) })
        {
            Display.WindowSize = size;
            foreach (var side in Enum.GetValues<Side>())
            {
                var novice = new Novice(new PressedMatch(id, cpu: false, side), side);
                faults.AddRange(novice.TryAllKeys().Select(fault => $"{shape} window, two players: {fault}"));
            }

            var loner = new Novice(new PressedMatch(id, cpu: true, Side.Red), Side.Red);
            faults.AddRange(loner.TryBothHands().Select(fault => $"{shape} window, against the computer: {fault}"));
        }

        Assert.True(faults.Count == 0, string.Join(Environment.NewLine, faults.Prepend(id)));
    }

    /// <summary>What a countdown had still to tell when its match was left, it doesn't tell the next one.</summary>
    [Fact]
    public void EveryKeyAnswersAfterAMatchThatWasLeftInItsCountdown()
    {
        Match.StartProgram();
        Assert.All(Ids, id => Assert.True(BothAnswerAfter(id), id));
    }

    private bool BothAnswerAfter(string id)
    {
        Launch(id);
        Leave();
        Launch(GameWithoutTurns);
        Match.PlayUntil(() => Side.Red.CanAct && Side.Blue.CanAct);
        foreach (var side in Enum.GetValues<Side>()) hands.Press(Hands.KeyOf(side, HandKey.Up));
        Match.Play(0.1f);
        var fingers = Fingers.Touches.Count;
        foreach (var side in Enum.GetValues<Side>()) hands.Release(Hands.KeyOf(side, HandKey.Up));
        Leave();
        return fingers == 2;
    }

    private static void Launch(string id) =>
        Controller.Instance.LaunchAtOnce(Catalogue.All.First(entry => entry.id == id), PlayMode.Two, Difficolta.Medium);

    /// <summary>The back key warns first.</summary>
    private void Leave()
    {
        for (var presses = 0; presses < 2; presses++)
        {
            Match.Play(0.3f);
            hands.GoBack();
        }

        Match.PlayUntil(() => !Controller.Instance.controllerMenu.isInGioco);
    }
}
