namespace Corvane.FerrowShared;

/// <summary>Shows one of its children at a time; the next one comes in from its side.</summary>
public sealed class TutorialPages : Component
{
    private const float TurnTime = 0.32f;
    private const float Distance = 60;

    private float turned;

    /// <summary>The page to be seen, counted from 0.</summary>
    public float Shown { get; set; }

    protected override void OnFirstFrame()
    {
        turned = Shown;
        Place();
    }

    protected override void OnFrame()
    {
        if (turned == Shown) return;
        var way = Clock.RealDelta / TurnTime;
        turned += Math.Clamp(Shown - turned, -way, way);
        Place();
    }

    private void Place()
    {
        for (var i = 0; i < Transform.Children.Count; i++)
        {
            var page = Transform.Children[i].Owner;
            var away = i - turned;
            // One is gone before the next one comes.
            var alpha = 1 - 2 * MathF.Abs(away);
            page.Active = alpha > 0;
            page.Rect().SetAnchoredX(away * Distance);
            page.Get<CanvasGroup>()!.Alpha = alpha;
        }
    }
}
