namespace Corvane.NPlayers.RudeRace;

/// <summary>Stands in the way: a pyramid of tins, a bucket, a sign.</summary>
public sealed class ObstacleRudeRace : Component
{
    /// <summary>It has been hit since it appeared.</summary>
    public bool hasHit { get; private set; }

    public float colliderRadius { get; set; }

    public CircleCollider2D Circle { get; set; } = null!;

    public SpriteRenderer Look { get; set; } = null!;

    /// <summary>What flies about when it is hit.</summary>
    public Sprite Debris { get; set; } = null!;

    public AudioClip Crash { get; set; } = null!;

    public void InitObstacle(RoadRudeRace road, int chosenSpawnPosIndex, float obstacleSize)
    {
        Transform.SetParent(road.Transform);
        Transform.Position = road.spawnPoses[chosenSpawnPosIndex].Position;
        Transform.LocalScale = new Vector3(obstacleSize);
        hasHit = false;
        Circle.Enabled = true;
    }

    /// <summary>Only the first touch counts.</summary>
    public bool TakeHit()
    {
        if (hasHit) return false;
        return hasHit = true;
    }

    public void LetPass() => Circle.Enabled = false;

    /// <summary>It falls apart.</summary>
    public void Break(ContollerRudeRace game)
    {
        LetPass();
        Crash.Play(randomPitch: 0.05f);
        TarselTween.Scala(Owner, 0, game.obsacleDestroyScaleAnimationTime);
        TarselTween.DelayedCall(Owner, () => game.Return(this), game.obsacleDestroyScaleAnimationTime);
    }
}
