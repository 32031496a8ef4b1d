using System.Reflection;
using Corvane.Lumira.Calcio;
using Corvane.Lumira.HammerHit;
using Corvane.Lumira.Memory;
using Corvane.Lumira.PullTheRope;
using Corvane.Lumira.RockPaperScissors;
using Corvane.Lumira.Traffico;
using Corvane.Lumira.Turret;
using Corvane.NPlayers.AnimalTower;
using Corvane.NPlayers.GravityRun;
using Corvane.NPlayers.Mancala;
using Corvane.NPlayers.Yazy;

/// <summary>Games that go on for a moment after the last point, to show how their match ended.</summary>
public sealed class LeavingTests
{
    // Games are found in loaded assemblies only.
    static LeavingTests() => Assembly.Load("Games");

    public static TheoryData<string, Func<bool>> LastPoints => new()
    {
        { "14_HAMMERHIT", () => Game<ControllerHammerHit>() is { turns: 0 } game && HasClimbed(game) },
        { "76_TRAFFICO", () => Game<ControllerTraffico>().macchinine.Any(car => !car.Get<Body2D>()!.Simulated) },
        { "36_MEMORY", () => Game<MemoryController>() is { inited: true, cards.Count: 0 } },
        { "41_MANCALA", () => Game<MancalaController>().Board is { IsGameOver: true } },
        { "4_YAZY", () => Game<YazyController>().rows.All(row => row.AllUsed()) },
        { "77_GRAVITYRUN", () => Game<GravityRunController>() is var game && game.GetPoints(game.Leader ?? Side.Red) == game.scoreToWin },
        { "31_PULLTHEROPE", () => Game<ControllerPullTheRope>() is var game && game.GetPoints(game.Leader ?? Side.Red) == game.scoreToWin },
        { "13_ROCKPAPER", () => Game<RockPaperScissorsController>() is { red.score: 3 } or { blue.score: 3 } },
        { "25_TURRET", () => Game<ControllerTurret>() is { checkForWinner: true } game && game.activeBullets < Math.Abs(game.GetDifferenceInScores()) },
        { "57_CALCIO", () => Game<ControllerCalcio>() is { Leader: not null } game && game.Get<MatchClock>() is { Left: 0 } },
        { "52_ANIMALTOWER", () => AnimalTowerUtils.GetDeadAnimalsCount() > 0 },
        { "53_ANIMALTOWER_BRAINROT", () => AnimalTowerUtils.GetDeadAnimalsCount() > 0 },
    };

    [Theory]
    [MemberData(nameof(LastPoints))]
    public void NobodyLeavesAWinBehind(string id, Func<bool> isDecided)
    {
        var catalogue = new ShellCatalogue();
        using var match = new StagedMatch(catalogue, catalogue.Games.First(game => game.Id == id), StageOptions.Parse([id, "two"]));
        while (!isDecided()) match.PlayFrame();
        Controller.Instance.ChiudiScena();
        while (match.Ending is null) match.PlayFrame();
        Assert.NotEqual("left", match.Ending);
        Match.Play(3);
        Assert.Equal(0, match.Errors);
    }

    private static bool HasClimbed(ControllerHammerHit game) =>
        game.scoreIndecatorObject.Position.Y > game.idlePosScoreIndecator.Position.Y + 0.1f && !TarselTween.IsTweening(game.scoreIndecatorObject.Owner);

    private static T Game<T>() where T : Component => Controller.Instance.gameScene!.Get<T>()!;
}
