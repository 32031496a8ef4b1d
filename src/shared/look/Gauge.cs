/// <summary>A bar or a ring that shows how much of something there is.</summary>
public sealed class Gauge : Component
{
    private LineRenderer filled = null!;

    /// <summary>Its middle line, from empty to full.</summary>
    internal Vector3[] Way { get; set; } = [];

    internal float Width { get; set; }

    internal ColorRamp Colors { get; set; } = null!;

    internal int SortingOrder { get; set; }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            if (filled is not null) Draw();
        }
    } = 1;

    /// <summary>Empties from full within that time.</summary>
    public void RunOut(float seconds, Action? completed = null) =>
        TarselTween.Valore(Owner, 1f, 0f, seconds).SetCancellaTweenSimili().SetOnUpdate((float value) => Value = value).SetOnComplete(completed);

    public void Stop() => TarselTween.Cancella(Owner, TweenKind.Valore);

    protected override void OnCreated()
    {
        AddLine(1.35f * Width, Colors.Lip, SortingOrder).SetPoints(Way);
        filled = AddLine(Width, Colors.Base, SortingOrder + 1);
        Draw();
    }

    private LineRenderer AddLine(float width, Color color, int order) => new SceneObject("Line", Owner).Add<LineRenderer>(line =>
    {
        line.UsesWorldSpace = false;
        line.StartWidth = line.EndWidth = width;
        line.StartColor = line.EndColor = color;
        line.SortingOrder = order;
    });

    private void Draw()
    {
        filled.Owner.Active = Value > 0;
        var reach = Value * (Way.Length - 1);
        var whole = Math.Min((int)reach, Way.Length - 2);
        Span<Vector3> points = stackalloc Vector3[whole + 2];
        Way.AsSpan(0, whole + 1).CopyTo(points);
        points[^1] = Vector3.Lerp(Way[whole], Way[whole + 1], reach - whole);
        filled.SetPoints(points);
    }
}
