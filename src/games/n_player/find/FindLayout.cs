namespace Corvane.NPlayers.Find;

/// <summary>
/// Lays garments out on a disc, one in the middle and the others around it. Their sizes, angles and places are so uneven that
/// no two discs look alike.
/// </summary>
public sealed class FindLayout
{
    private const float minGap = 0.04f;
    private const float rotationJitterDegrees = 180;

    private readonly float usableRadius;
    private readonly FindPlacement[] placements;

    /// <param name="items">The pictures, each of which fills a circle.</param>
    /// <param name="usableRadius">Of the disc.</param>
    private FindLayout(IReadOnlyList<Sprite> items, float usableRadius)
    {
        this.usableRadius = usableRadius;

        // Those around the middle touch each other and the rim, but for the gap.
        var around = items.Count - 1;
        var nearness = MathF.Sin(MathF.PI / around);
        var slotRadius = (usableRadius * nearness - minGap / 2) / (1 + nearness);
        placements = [.. items.Select((item, slot) => new FindPlacement(item, slotRadius)
        {
            Position = slot == 0 ? Vector2.Zero : (usableRadius - slotRadius) * Rotations.Direction(360f * slot / around),
        })];
    }

    public static IReadOnlyList<FindPlacement> Lay(IReadOnlyList<Sprite> items, float usableRadius)
    {
        var layout = new FindLayout(items, usableRadius);
        layout.ApplySizes();
        layout.ApplyJitter();
        layout.ApplyExpansion();
        layout.ApplyFinalPositionJitter();
        return layout.placements;
    }

    /// <summary>The share of its place that a garment has at first, and the largest to which it may grow.</summary>
    private static (float Min, float Max, float Cap) SizeOf(SizeTier tier) => tier switch
    {
        SizeTier.Small => (0.5f, 0.6f, 0.65f),
        SizeTier.Medium => (0.65f, 0.8f, 1),
        _ => (0.85f, 0.95f, 2),
    };

    /// <summary>Half of those that are left to chance are medium.</summary>
    private static SizeTier RandomTier() => Randomness.Value switch
    {
        < 0.25f => SizeTier.Small,
        < 0.75f => SizeTier.Medium,
        _ => SizeTier.Large,
    };

    private static bool HasSmallNeighbours(SizeTier[] ring) =>
        ring.Zip([.. ring[1..], ring[0]]).Contains((SizeTier.Small, SizeTier.Small));

    /// <summary>There is one of each size at least, and no two small ones are neighbours around the middle.</summary>
    private void ApplySizes()
    {
        SizeTier[] tiers;
        do
        {
            tiers = [.. Enum.GetValues<SizeTier>().Concat(placements.Skip(3).Select(_ => RandomTier())).Shuffled()];
        }
        while (HasSmallNeighbours(tiers[1..]));

        for (var slot = 0; slot < tiers.Length; slot++)
        {
            var (min, max, _) = SizeOf(tiers[slot]);
            placements[slot] = placements[slot] with { Tier = tiers[slot], SizePercent = Randomness.Range(min, max) };
        }
    }

    /// <summary>Each moves within its own place.</summary>
    private void ApplyJitter()
    {
        for (var slot = 0; slot < placements.Length; slot++) Move(slot, placements[slot].SlotRadius - placements[slot].Radius);
    }

    /// <summary>Each grows into the room that the others leave.</summary>
    private void ApplyExpansion()
    {
        for (var slot = 0; slot < placements.Length; slot++)
        {
            var item = placements[slot];
            var largest = (item.Radius + RoomAround(slot)) / item.SlotRadius;
            placements[slot] = item with { SizePercent = MathF.Min(largest, SizeOf(item.Tier).Cap) };
        }
    }

    private void ApplyFinalPositionJitter()
    {
        for (var slot = 0; slot < placements.Length; slot++)
        {
            Move(slot, RoomAround(slot) / 2);
            placements[slot] = placements[slot] with { Rotation = Randomness.Range(-rotationJitterDegrees, rotationJitterDegrees) };
        }
    }

    private void Move(int slot, float reach) =>
        placements[slot] = placements[slot] with { Position = placements[slot].Position + Randomness.InsideCircle(reach) };

    /// <summary>How far it is from a garment to the nearest neighbour or the rim.</summary>
    private float RoomAround(int slot)
    {
        var item = placements[slot];
        var room = usableRadius - item.Position.Length();
        foreach (var other in placements)
        {
            if (other != item) room = MathF.Min(room, Vector2.Distance(item.Position, other.Position) - other.Radius - minGap);
        }

        return room - item.Radius;
    }
}
