using System.Collections;

namespace Corvane.NPlayers.BrokenTiles;

/// <summary>A fruit, whoever steers it.</summary>
public abstract class BrokenTilesEntity : Component
{
    /// <summary>How far from the middle of the jug there is room to float, towards its long sides.</summary>
    private const float FloatingRoom = 2.75f;

    public Side Side { get; set; }

    public BrokenTilesController brokenTilesController { get; set; } = null!;

    public Body2D myRigidbody { get; set; } = null!;

    public FruitLook Look { get; set; } = null!;

    /// <summary>Where it begins each round.</summary>
    public Vector2Int Home { get; set; }

    /// <summary>Units a second.</summary>
    public float moveVelocity { get; set; }

    /// <summary>Seconds.</summary>
    public float spawnDuration { get; set; }

    public float fallDuration { get; set; }

    /// <summary>It has fallen in this round.</summary>
    public bool isDead { get; private set; }

    /// <summary>It has not landed yet in this round.</summary>
    public bool isSpawning { get; private set; }

    public Vector2 Place => myRigidbody.Position;

    protected bool CanWalk => brokenTilesController.canTap && !isDead && !isSpawning;

    /// <summary>Back over the ice.</summary>
    public virtual void Reset()
    {
        StopSequences();
        (isDead, isSpawning) = (false, true);
        myRigidbody.Simulated = true;
        myRigidbody.Velocity = Vector2.Zero;
        myRigidbody.Position = brokenTilesController.GetPlace(Home);
        Look.Hover();
    }

    public void DropIn() => Look.DropIn(spawnDuration, landed: () => isSpawning = false);

    /// <summary>The ice is gone. Whoever has won the round stays up.</summary>
    public void Fall()
    {
        if (isDead || brokenTilesController.roundHasWinner) return;
        isDead = true;
        brokenTilesController.HandleFall(this);
        Run(FallRoutine());
    }

    private IEnumerator FallRoutine()
    {
        myRigidbody.Simulated = false;
        var hole = brokenTilesController.GetPlace(brokenTilesController.FindPlayerTileIndex(Place));
        TarselTween.Muovi(Owner, Math.Clamp(hole.X, -FloatingRoom, FloatingRoom), hole.Y, 0, fallDuration);
        Look.Sink(fallDuration);
        yield return Wait.Seconds(fallDuration);
        Look.Slurp(isLast: brokenTilesController.gameWon);
    }
}
