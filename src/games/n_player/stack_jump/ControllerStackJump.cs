using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.StackJump;

/// <summary>Two bookworms hop onto their unread piles. Both get the same books at the same time.</summary>
public sealed class ControllerStackJump : LevelController
{
    private float timeLeftTillNextSpawn;

    /// <summary>Seconds that a book takes to the middle, and between two books.</summary>
    public Vector2 brickMovementTime { get; set; }
    public Vector2 delayBetweenEachSpawn { get; set; }

    /// <summary>How often two books come on top of each other, in percent.</summary>
    public float doubleSpawnChance { get; set; }

    public StackJump[] gameInstances { get; set; } = [];

    public Librarian Librarian { get; set; } = null!;

    /// <summary>The worms may hop while they wait.</summary>
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.MakeCountdownClickThrough();
        canTap = true;
    }

    protected override void Initialize()
    {
        base.Initialize();
        timeLeftTillNextSpawn = Randomness.Range(delayBetweenEachSpawn);
    }

    protected override void OnFrame()
    {
        if (!inited || gameWon) return;
        timeLeftTillNextSpawn -= Clock.Delta;
        if (timeLeftTillNextSpawn > 0) return;
        SpawnBricksForEveryone();
        timeLeftTillNextSpawn = Randomness.Range(delayBetweenEachSpawn);
    }

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner);

    private void SpawnBricksForEveryone()
    {
        var isRightSide = Randomness.Value < 0.5f;
        var books = Randomness.Value * 100 < doubleSpawnChance ? 2 : 1;
        var time = Randomness.Range(brickMovementTime);
        foreach (var world in gameInstances) world.SpawnNewBrick(time, isRightSide, books);
    }
}
