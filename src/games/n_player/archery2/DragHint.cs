namespace Corvane.NPlayers.Archery2;

/// <summary>
/// Shows again and again how to hit: a glove drags the aim off towards the cloud, and from there the wind carries an arrow
/// back to the middle. It stands in the middle of the target.
/// </summary>
public sealed class DragHint : Component
{
    private const float SecondsForAll = 2.2f;
    private const float Dragged = 0.4f;
    private const float Released = 0.5f;
    private const float Landed = 0.7f;
    private const float GloveReach = 0.6f;

    private Vector2 aim;
    private float shownAt;
    private Vector2 start;

    public Transform Glove { get; set; } = null!;

    public Transform Aim { get; set; } = null!;

    public Transform Arrow { get; set; } = null!;

    /// <param name="drift">How far the wind carries an arrow.</param>
    public void Show(Vector2 drift)
    {
        aim = -drift;
        shownAt = Clock.Now;
        Owner.Active = true;
    }

    protected override void OnCreated() => start = Glove.LocalPosition.ToVector2();

    protected override void OnFrame()
    {
        var time = (Clock.Now - shownAt) / SecondsForAll % 1;
        var drag = MathF.Sin(MathF.PI / 2 * MathF.Min(1, time / Dragged));
        Aim.LocalPosition = (aim * drag).ToVector3();
        Glove.LocalPosition = (start + Vector2.Normalize(aim) * GloveReach * drag).ToVector3();
        Arrow.Owner.Active = time > Released;
        Arrow.LocalPosition = (aim * Math.Clamp((Landed - time) / (Landed - Released), 0, 1)).ToVector3();
    }
}
