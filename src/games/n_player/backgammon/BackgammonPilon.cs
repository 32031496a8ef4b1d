namespace Corvane.NPlayers.Backgammon;

/// <summary>A tent. Two in it tell stories; one alone watches whoever could throw him out.</summary>
public sealed class BackgammonPilon : Spot
{
    private const float FirstPlace = 0.3f;
    private const float Distance = 0.37f;

    /// <summary>More of them lie closer together.</summary>
    private const int Roomy = 5;

    /// <summary>From its rope towards the middle of the camp: 1 or -1.</summary>
    public int Inwards { get; set; }

    /// <summary>Whoever goes on from here to the row across the camp.</summary>
    public Side? Crossing { get; set; }

    /// <summary>Has the colour of whoever moved from or to here last.</summary>
    public SpriteRenderer Trace { get; set; } = null!;

    protected override Mood Mood => Pieces.Count == 1 ? Mood.Awake : Mood.Hooray;

    public override float GetDirection(Side side) => side == Crossing ? 90 - 90 * Inwards : -90 * Inwards * side.Forward;

    public override Vector3 PlaceOf(int index, int count)
    {
        var distance = count > Roomy ? Distance * (Roomy - 1) / (count - 1) : Distance;
        return Transform.Position + new Vector3(Inwards * (FirstPlace + index * distance - Reach.X), 0, 0);
    }
}
