/// <summary>Lies over the game while the rival has the turn. A tap on it makes the notice bulge.</summary>
public sealed class OnlineTurnBlocker : Component, IPointerHandler
{
    private const float BulgeTime = 0.05f;

    private bool _clicked;

    /// <summary>Says that the rival has the turn.</summary>
    public SceneObject _turnNotification { get; set; } = null!;

    public void OnBlockerClicked()
    {
        if (_clicked) return;
        _clicked = true;
        TarselTween.Cancella(_turnNotification);
        ScaleTo(1.05f, TipoCurvaAnimazione.BackOut, () => ScaleTo(1, TipoCurvaAnimazione.BackIn, () => _clicked = false));
    }

    void IPointerHandler.OnPointerDown(PointerEvent pointer) => OnBlockerClicked();

    protected override void OnEnabled() => _clicked = false;

    private void ScaleTo(float scale, TipoCurvaAnimazione curve, Action done) =>
        TarselTween.Scala(_turnNotification, scale, BulgeTime).SetCurvaAnimazione(curve).SetOnComplete(done);
}
