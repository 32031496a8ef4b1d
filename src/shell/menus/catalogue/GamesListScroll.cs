/// <summary>Moves the list of games, and tells a tap on a game from a finger that stops the moving list.</summary>
public sealed class GamesListScroll : Component
{
    private const float ScrollDuration = 0.8f;

    private float scrollVelocity;
    private bool isMovingWithTween;

    public float cancelTapVelocityThreshold { get; set; } = 40;

    public ScrollView scrollRect { get; set; } = null!;

    public RectTransform topBarScrollTarget { get; set; } = null!;

    public RectTransform singlePlayerScrollTarget { get; set; } = null!;

    /// <summary>The finger that is down now opens no game.</summary>
    public bool CancelGameSelection { get; private set; }

    public void ButtonPressedDuringScroll()
    {
        CancelGameSelection = isMovingWithTween || scrollVelocity > cancelTapVelocityThreshold;
        StopTween();
    }

    /// <summary>The click of the same finger still sees the flag.</summary>
    public void ButtonReleasedDuringScroll() => ThreadUtil.CallLater(this, 0.1f, () => CancelGameSelection = false);

    public void ScrollToTop() => MoveScrollToPosition(topBarScrollTarget);

    public void ScrollToSinglePlayer() => MoveScrollToPosition(singlePlayerScrollTarget);

    protected override void OnFrame() => scrollVelocity = scrollRect.Velocity.Length();

    protected override void OnDisabled() => StopTween();

    private void MoveScrollToPosition(RectTransform target)
    {
        var content = scrollRect.Content;
        var targetTop = content.Rect.Top - content.ToLocal(target.ToWorld(new Vector3(0, target.Rect.Top, 0))).Y;
        var end = Math.Clamp(targetTop, 0, MathF.Max(0, content.Size.Y - scrollRect.Rect().Size.Y));
        StopTween();
        scrollRect.StopMoving();
        isMovingWithTween = true;
        TarselTween.Valore(scrollRect.Owner, content.AnchoredPosition, content.AnchoredPosition with { Y = end }, ScrollDuration)
            .SetIgnoreTimeScale(true)
            .SetCurvaAnimazione(TipoCurvaAnimazione.LogaritmicaInversa)
            .SetOnUpdate((Vector2 position) => content.AnchoredPosition = position)
            .SetOnComplete(() => isMovingWithTween = false);
    }

    private void StopTween()
    {
        TarselTween.Cancella(scrollRect.Owner);
        isMovingWithTween = false;
    }
}
