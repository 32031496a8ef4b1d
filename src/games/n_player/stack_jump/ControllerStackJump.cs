using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.StackJump;

/// <summary>Two bookworms hop onto their unread piles. Both get the same books at the same time.</summary>
public sealed class ControllerStackJump : LevelController
{
    private const float LastMoment = 1.6f;

    /// <summary>The longest match, in seconds.</summary>
    private const float MatchLength = 90;

    /// <summary>Seconds that a book takes to the middle once both have enough points.</summary>
    private const float PlayoffTime = 0.7f;

    /// <summary>Seconds until the first book.</summary>
    private const float FirstBook = 0.4f;

    private float timeLeftTillNextSpawn;
    private bool isTimeUp;

    /// <summary>Seconds that a book takes to the middle, and between two books.</summary>
    public Vector2 brickMovementTime { get; set; }
    public Vector2 delayBetweenEachSpawn { get; set; }

    /// <summary>How often two books come on top of each other, in percent.</summary>
    public float doubleSpawnChance { get; set; }

    public StackJump[] gameInstances { get; set; } = [];

    public Librarian Librarian { get; set; } = null!;

    protected override void Initialize()
    {
        base.Initialize();
        timeLeftTillNextSpawn = FirstBook;
        StartClock(MatchLength, timeUp: () => isTimeUp = true);
    }

    protected override void OnFrame()
    {
        if (!inited || gameWon) return;
        if (gameInstances.All(world => !world.IsWaiting) && IsDecided())
        {
            // Whoever was swept off comes back before winning.
            var winner = GetPlayerWithHighestScore().Side;
            if (!GetWorld(winner).isDead) Finish(winner);
            return;
        }

        timeLeftTillNextSpawn -= Clock.Delta;
        if (timeLeftTillNextSpawn > 0) return;
        SpawnBricksForEveryone();
        timeLeftTillNextSpawn = TarselFramework.Random(delayBetweenEachSpawn);
    }

    /// <summary>Both have judged the same books by now; level scores play on.</summary>
    private bool IsDecided()
    {
        var (red, blue) = (GetPoints(Side.Red), GetPoints(Side.Blue));
        return red != blue && (isTimeUp || Math.Max(red, blue) >= scoreToWin);
    }

    private void SpawnBricksForEveryone()
    {
        var isRightSide = Randomness.Value < 0.5f;
        var books = Randomness.Value * 100 < doubleSpawnChance ? 2 : 1;
        var isPlayoff = GetPoints(Side.Red) >= scoreToWin && GetPoints(Side.Blue) >= scoreToWin;
        var time = isPlayoff ? PlayoffTime : TarselFramework.Random(brickMovementTime);
        foreach (var world in gameInstances) world.SpawnNewBrick(time, isRightSide, books);
    }

    private StackJump GetWorld(Side side) => gameInstances.First(world => world.player == side);

    private void Finish(Side winner)
    {
        EndMatch(LastMoment);
        Celebrate(winner);
        GetWorld(winner.Other).Topple();
    }
}
