namespace Corvane.Lumira.LumberjackChop;

/// <summary>A tree that comes down piece by piece.</summary>
public sealed class Tree : Component
{
    /// <summary>Reaches out of sight; the pieces above wait until they are needed.</summary>
    private const int PiecesInSight = 6;

    /// <summary>It rests on a head, and lifts off for two more blows.</summary>
    private static readonly Curve Blows = Curve.Smooth(
        (0, 0), (0.05f, 0.42f), (0.18f, 0.95f), (Lumberjack.SecondBlow, 0.14f), (0.44f, 0.7f), (Lumberjack.ThirdBlow, 0), (1, 0));

    private Vector2 velocity;

    public Template trunkPiecePrefab { get; set; } = null!;

    /// <summary>From the bottom up.</summary>
    public List<TrunkPiece> pieces { get; } = [];

    /// <summary>Holds the pieces, and comes down with them.</summary>
    public Transform parent { get; set; } = null!;

    /// <summary>Height of a piece.</summary>
    public float trunkVerticalSize { get; set; }

    /// <summary>Seconds in which the tree comes down by a piece.</summary>
    public float fallDuration { get; set; } = 0.2f;

    /// <summary>Whoever keeps an eye on what comes down next.</summary>
    public Eyes[] watchers { get; set; } = [];

    /// <summary>The lowest piece that still stands.</summary>
    public int currentIndex { get; private set; }

    public TrunkPiece currentTrunk => pieces[currentIndex];

    public TrunkPiece nextTrunk => pieces[Math.Min(currentIndex + 1, pieces.Count - 1)];

    public void Setup(IReadOnlyList<int> branches)
    {
        for (var i = 0; i < branches.Count; i++)
        {
            var piece = trunkPiecePrefab.Instantiate(parent.Owner).Get<TrunkPiece>()!;
            piece.Transform.LocalPosition = new Vector3(0, i * trunkVerticalSize, 0);
            piece.Setup(branches[i] != BranchSequence.None, branches[i] == BranchSequence.Left, this);
            piece.Owner.Active = i < PiecesInSight;
            pieces.Add(piece);
        }

        Watch();
    }

    /// <summary>Cuts the lowest piece out. The last one stays: nobody bites the air.</summary>
    public void Fall(bool fromLeft)
    {
        if (currentIndex == pieces.Count - 1) return;
        currentTrunk.Cut(fromLeft);
        currentIndex++;
        pieces[Math.Min(currentIndex + PiecesInSight, pieces.Count) - 1].Owner.Active = true;
        Watch();
    }

    /// <summary>Comes down on a head three times.</summary>
    public void Hammer(float seconds) =>
        TarselTween.Salta(Owner, Vector3.UnitY, seconds, Blows).SetLocalCoordinate();

    protected override void OnFrame()
    {
        var place = new Vector2(0, -trunkVerticalSize * currentIndex);
        var reached = Approach.Step(parent.LocalPosition.ToVector2(), place, ref velocity, fallDuration, Clock.Delta);
        parent.LocalPosition = new Vector3(reached, 0);
    }

    private void Watch()
    {
        foreach (var eyes in watchers) eyes.Target = nextTrunk.Transform;
    }
}
