using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlingPuck;

/// <summary>
/// A rubber band across a half, made of beads that go back and forth on rails. They follow the clock that lies in it, and
/// push the others out. It shoots where its object's up points.
/// </summary>
public sealed class SlingPuckElastic : Component
{
    private const float PinDistance = 0.1f;

    private const float FastestBead = 13;

    /// <summary>Speed at which the band pushes clocks that nobody holds.</summary>
    private const float PushSpeed = 4;

    /// <summary>Pull on a clock for each unit that it is pulled back, if it is more than the slack.</summary>
    private const float Tension = 1500;
    private const float Slack = 0.02f;

    /// <summary>A clock that leaves the sling more slowly needs another push.</summary>
    private const float Stranded = 1;

    /// <summary>How it swings out: in radians a second, and the share of its swing that is lost.</summary>
    private const float Stiffness = 55;
    private const float Damping = 0.25f;

    private readonly List<SlingPuckPiece> piecesInReach = [];
    private readonly List<SlingPuckElasticNode> fixingNodePosition = [];
    private readonly List<SlingPuckElasticNode> fixedNodePosition = [];
    private float lowestNodePosition;
    private Vector3 startLinePosition;
    private Vector3 endLinePosition;

    public Player playerElastic { get; set; }

    public LineRenderer elasticRenderer { get; set; } = null!;

    public List<SlingPuckElasticNode> elasticNodes { get; set; } = [];

    /// <summary>No bead goes farther back.</summary>
    public float elasticNodeLimitY { get; set; }

    public Transform rendererStart { get; set; } = null!;

    /// <summary>Where the band is drawn farthest back while no clock lies in it.</summary>
    public Transform rendererMiddleNode { get; set; } = null!;

    public Transform rendererFinal { get; set; } = null!;

    /// <summary>The layer of the beads.</summary>
    public int NodeLayer { get; set; }

    public SlingPuckPiece? pieceOnSling { get; private set; }

    public Player Player => playerElastic;

    public float LowestNodePositionY => lowestNodePosition;

    /// <summary>1 when it shoots upwards.</summary>
    private float Forward => playerElastic.Side.Forward;

    private float RestLine => Transform.Position.Y;

    /// <summary>The beads make room for it, and come with it until it has left the sling.</summary>
    public void AddPieceOnSling(SlingPuckPiece piece)
    {
        if (pieceOnSling is { } former) RemovePieceOnSling(former);
        pieceOnSling = piece;
        piece.pieceRigidbody.ExcludedLayers |= 1ul << NodeLayer;
    }

    public void RemovePieceOnSling(SlingPuckPiece piece)
    {
        if (pieceOnSling != piece) return;
        pieceOnSling = null;
        piece.pieceRigidbody.ExcludedLayers &= ~(1ul << NodeLayer);
    }

    public void DisablePhysics()
    {
        foreach (var node in elasticNodes)
        {
            node.NodeRigidbody.Velocity = Vector2.Zero;
            node.NodeRigidbody.Kind = BodyKind.Static;
        }

        Enabled = false;
    }

    public void DrawLineRendererOnNodes()
    {
        var middle = pieceOnSling is { } piece ? EdgeOf(piece) : rendererMiddleNode.Position;
        elasticRenderer.SetPoints(startLinePosition, middle with { Z = startLinePosition.Z }, endLinePosition);
    }

    /// <summary>Pins the beads that were pushed too far.</summary>
    public void CheckNodePositionLimit()
    {
        lowestNodePosition = 0;
        foreach (var node in elasticNodes)
        {
            if (fixingNodePosition.Contains(node)) continue;
            var y = node.NodePosition.Y;
            if (y * Forward < lowestNodePosition * Forward) lowestNodePosition = y;
            if (y * Forward >= elasticNodeLimitY * Forward) continue;
            node.NodeRigidbody.Kind = BodyKind.Kinematic;
            node.NodeCollider.Enabled = false;
            node.NodeRigidbody.MovePosition(new Vector2(node.NodePosition.X, elasticNodeLimitY + PinDistance * Forward));
            Log.Debug($"Fixing Node: {y}");
            fixingNodePosition.Add(node);
        }
    }

    /// <summary>Lets go of the pinned beads that are back.</summary>
    public void FixNodePositionOnLimit()
    {
        foreach (var node in fixingNodePosition)
        {
            var y = node.NodePosition.Y;
            if (y * Forward <= elasticNodeLimitY * Forward) continue;
            Log.Debug($"Fixed Node: {y}");
            node.NodeRigidbody.Kind = BodyKind.Dynamic;
            node.NodeCollider.Enabled = true;
            fixedNodePosition.Add(node);
        }

        foreach (var node in fixedNodePosition) fixingNodePosition.Remove(node);
        fixedNodePosition.Clear();
    }

    protected override void OnCreated()
    {
        startLinePosition = rendererStart.Position - Vector3.UnitZ;
        endLinePosition = rendererFinal.Position - Vector3.UnitZ;
        DrawLineRendererOnNodes();
    }

    protected override void OnFrame() => DrawLineRendererOnNodes();

    protected override void OnPhysicsStep()
    {
        CheckNodePositionLimit();
        FixNodePositionOnLimit();

        // Something stopped the clock on its way out: the band pushes it on.
        if (pieceOnSling is { IsSelected: false } piece && piece.PieceVelocity.Y * Forward < Stranded) RemovePieceOnSling(piece);
        foreach (var free in piecesInReach)
        {
            if (free != pieceOnSling) PushOut(free);
        }

        var farthest = new Vector2(Transform.Position.X, RestLine);
        foreach (var node in elasticNodes)
        {
            if (fixingNodePosition.Contains(node)) continue;
            Pull(node);
            var edge = node.NodeRigidbody.Position + new Vector2(0, node.NodeCollider.Radius * Forward);
            if (MathF.Abs(edge.Y - RestLine) > MathF.Abs(farthest.Y - RestLine)) farthest = edge;
        }

        rendererMiddleNode.Position2D = farthest;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<SlingPuckPiece>() is { } piece) piecesInReach.Add(piece);
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        if (other.Owner.Get<SlingPuckPiece>() is { } piece) piecesInReach.Remove(piece);
    }

    private Vector3 EdgeOf(SlingPuckPiece piece) => playerElastic == Player.RED ? piece.BottomPosition : piece.TopPosition;

    /// <summary>The band stops a clock that comes flying, and gives it back more gently.</summary>
    private void PushOut(SlingPuckPiece piece)
    {
        var pull = (RestLine - EdgeOf(piece).Y) * Forward;
        var speed = piece.PieceVelocity.Y * Forward;
        if (pull <= Slack || speed >= PushSpeed) return;
        speed = MathF.Min(speed + Tension * pull * Clock.PhysicsStep, PushSpeed);
        piece.PieceVelocity = piece.PieceVelocity with { Y = speed * Forward };
    }

    /// <summary>Tight around the clocks in it, wherever they go; without any, it swings out.</summary>
    private void Pull(SlingPuckElasticNode node)
    {
        var (body, step) = (node.NodeRigidbody, Clock.PhysicsStep);
        var goal = RestLine - Forward * (FindPull(body.Position.X) + node.NodeCollider.Radius);
        var way = goal - body.Position.Y;
        var swing = Stiffness * step;
        var speed = piecesInReach.Count > 0
            ? Math.Clamp(way / step, -FastestBead, FastestBead)
            : (body.Velocity.Y + swing * Stiffness * way) / (1 + 2 * Damping * swing + swing * swing);
        body.Velocity = new Vector2(0, speed);
    }

    /// <summary>How far back the band is there. It runs behind every clock, and leans on those that nobody holds.</summary>
    private float FindPull(float x)
    {
        var pull = 0f;
        foreach (var piece in piecesInReach)
        {
            var lean = piece == pieceOnSling ? 0 : PushSpeed * Clock.PhysicsStep;
            pull = MathF.Max(pull, FindPull(piece, x) - lean);
        }

        return pull;
    }

    /// <summary>From the clock's edge straight to the band's ends, and around the clock.</summary>
    private float FindPull(SlingPuckPiece piece, float x)
    {
        var edge = EdgeOf(piece);
        var pull = (RestLine - edge.Y) * Forward;
        if (pull <= 0) return 0;
        var end = x < edge.X == startLinePosition.X < edge.X ? startLinePosition.X : endLinePosition.X;
        var straight = pull * (x - end) / (edge.X - end);
        var (aside, radius) = (MathF.Abs(x - edge.X), piece.pieceRadius);
        return aside < radius ? MathF.Max(straight, pull - radius + MathF.Sqrt(radius * radius - aside * aside)) : straight;
    }
}
