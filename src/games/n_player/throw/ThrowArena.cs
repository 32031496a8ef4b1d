using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>The ground between two nets: where each side may stand, and what falls on it.</summary>
public sealed class ThrowArena : Component
{
    private bool hitHead;
    private bool hitArm;

    /// <summary>A head or an arm has fallen, each once a turn.</summary>
    public event Action? OnBodyPartHitArena;

    public Rect redSpawnArea { get; set; }

    public Rect blueSpawnArea { get; set; }

    /// <summary>Watches from the top of the hill.</summary>
    public Robin Robin { get; set; } = null!;

    public Vector2 GetRandomSpawnPositionForPlayer(Player player) => GetSpawnPosition(player, Randomness.Value);

    /// <summary>The harder it is, the farther they stand from each other.</summary>
    public Vector2 GetSpawnPositionByDifficulty(Player player, Difficulty difficulty)
    {
        var distance = Randomness.Range(difficulty.Pick(new Vector2(0, 0.2f), new Vector2(0.4f, 0.6f), new Vector2(0.8f, 1)));
        return GetSpawnPosition(player, player == Player.RED ? 1 - distance : distance);
    }

    public void ResetCollisionVariables() => hitHead = hitArm = false;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        switch (contact.Object.Get<ThrowBodyPart>()?.BodyPart)
        {
            case ThrowBodyPartType.Head when !hitHead:
                hitHead = true;
                OnBodyPartHitArena?.Invoke();
                break;
            case ThrowBodyPartType.UpperArm when !hitArm:
                hitArm = true;
                OnBodyPartHitArena?.Invoke();
                break;
        }
    }

    private Vector2 GetSpawnPosition(Player player, float share)
    {
        var area = player == Player.RED ? redSpawnArea : blueSpawnArea;
        return new Vector2(area.X + share * area.Width, area.Y);
    }
}
