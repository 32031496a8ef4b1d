/// <summary>The notice that the computer has the turn. A tap on it is answered with a bulge that the hand can feel.</summary>
public sealed class BotTurnInfo : Component, IPointerHandler
{
    private float originalScale;

    public Label _botTurnText { get; set; } = null!;

    public bool useHapticFeedback { get; set; } = true;

    public float scaleTo { get; set; } = 1.25f;

    public float scaleDuration { get; set; } = 0.25f;

    public Curve animationCurve { get; set; } = CurvaAnimazione.Pulse();

    public void OnClick()
    {
        Scale();
        if (useHapticFeedback) Haptic.MediumFeedback();
    }

    void IPointerHandler.OnClicked(PointerEvent pointer) => OnClick();

    protected override void OnFirstFrame() => originalScale = _botTurnText.Transform.LocalScale.X;

    private void Scale()
    {
        var label = _botTurnText.Owner;
        TarselTween.Cancella(label);
        label.Transform.LocalScale = new Vector3(originalScale, originalScale, 1);
        TarselTween.Scala(label, scaleTo, scaleDuration).SetCurvaAnimazione(animationCurve);
    }
}
