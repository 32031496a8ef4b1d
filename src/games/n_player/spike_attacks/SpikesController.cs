namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>
/// The quills of the hedgehog at one edge of the table. The object lies in the middle of that edge, its upper side towards the
/// table.
/// </summary>
public sealed class SpikesController : Component
{
    /// <summary>From one quill to the next.</summary>
    public const float LaneWidth = 1;

    /// <summary>How far quills creep onto the table before they strike. Nobody can stand so near to its edge.</summary>
    private const float Peeping = 0.8f;

    public Hedgehog Hedgehog { get; set; } = null!;

    /// <summary>The shadow of the quills. They strike wherever it falls.</summary>
    public PolygonRenderer warningObject { get; set; } = null!;

    /// <summary>Moves as far out as the quills that nothing stops.</summary>
    public SceneObject spikesHandle { get; set; } = null!;

    /// <summary>Where it is at rest, and after a strike, from the edge of the table.</summary>
    public float defalutSpikePos { get; set; }

    public float targetSpikePos { get; set; }

    /// <summary>From one end of the edge to the other.</summary>
    public Quill[] Quills { get; set; } = [];

    public QuillsLook Look { get; set; } = null!;

    public AudioClip spikesAttackSoundEffect { get; set; } = null!;

    public AudioClip spikesRetreatingSoundEffect { get; set; } = null!;

    /// <summary>Where presents protect from these quills.</summary>
    public IReadOnlyList<Vector2> safeNodes { get; private set; } = [];

    public bool IsStriking { get; private set; }

    public bool isRetreating { get; private set; }

    private float Distance => spikesHandle.Transform.LocalPosition.Y;

    /// <summary>To be called when the presents lie where they stay.</summary>
    /// <param name="nodes">Places where somebody may stand.</param>
    public void Measure(ulong presents, IEnumerable<Vector2> nodes, float radius)
    {
        foreach (var quill in Quills) quill.Measure(targetSpikePos, presents);
        var end = Quills[^1].Lane + LaneWidth / 2;
        warningObject.Outlines = [[new(-end, 0), .. Quills.SelectMany(static quill => quill.Shadow), new(end, 0)]];
        safeNodes = [.. nodes.Where(node =>
        {
            var place = Transform.ToLocal(node.ToVector3()).ToVector2();
            return !Quills.Any(quill => quill.Hits(place, radius));
        })];
    }

    /// <param name="duration">Of a flash; otherwise the time until the strike, in which the quills creep out.</param>
    public void StartWarning(float duration, bool stayOn)
    {
        warningObject.Owner.Active = true;
        Hedgehog.Long();
        if (stayOn) Move(Peeping, duration);
        else TarselTween.DelayedCall(Owner, () => warningObject.Owner.Active = false, duration);
    }

    /// <param name="callback">When all quills are back.</param>
    public void Attack(float moveTime, float resetAfter, float resetTime, Action callback)
    {
        IsStriking = true;
        foreach (var quill in Quills) quill.SetSharp(true);
        spikesAttackSoundEffect.Play();
        Hedgehog.Strain();
        Move(targetSpikePos, moveTime, Stand);
        TarselTween.DelayedCall(Owner, () => Retreat(resetTime, callback), moveTime + resetAfter);
    }

    protected override void OnPhysicsStep()
    {
        if (!IsStriking) return;
        foreach (var quill in Quills) quill.MoveTo(Distance);
    }

    protected override void OnLateFrame()
    {
        if (Distance > defalutSpikePos) Look.Show(Quills, Distance);
    }

    private void Stand()
    {
        IsStriking = false;
        foreach (var quill in Quills) quill.SetSharp(false);
    }

    private void Retreat(float time, Action callback)
    {
        isRetreating = true;
        foreach (var quill in Quills) quill.Rest();
        warningObject.Owner.Active = false;
        Hedgehog.CalmDown();
        spikesRetreatingSoundEffect.Play();
        Move(defalutSpikePos, time, () =>
        {
            isRetreating = false;
            Look.Show(Quills, Distance);
            callback();
        });
    }

    private void Move(float distance, float time, Action? done = null) =>
        TarselTween.Muovi(spikesHandle, 0, distance, 0, time).SetLocalCoordinate().SetOnComplete(done);
}
