namespace Corvane.NPlayers.Archery2;

/// <summary>Shows again and again how to aim: a glove drags, and the aim goes the same way. It stands in the middle of the target.</summary>
public sealed class DragHint : Component
{
    private const float SecondsForAll = 2.2f;
    private const float Dragged = 0.4f;
    private const float GloveReach = 0.6f;

    private static readonly Vector2 Way = new(0.9f, 0.4f);

    private float shownAt;
    private Vector2 start;

    public Transform Glove { get; set; } = null!;

    public Transform Aim { get; set; } = null!;

    public void Show()
    {
        shownAt = Clock.Now;
        Owner.Active = true;
    }

    protected override void OnCreated() => start = Glove.LocalPosition.ToVector2();

    protected override void OnFrame()
    {
        var time = (Clock.Now - shownAt) / SecondsForAll % 1;
        var drag = MathF.Sin(MathF.PI / 2 * MathF.Min(1, time / Dragged));
        Aim.LocalPosition = (Way * drag).ToVector3();
        Glove.LocalPosition = (start + Way * GloveReach * drag).ToVector3();
    }
}
