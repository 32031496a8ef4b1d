namespace Corvane.FerrowShared;

/// <summary>Short movements that draw the eye.</summary>
public static class AnimUtils
{
    private const float StepTime = 0.25f;
    private const float Overshoot = 3;

    /// <summary>Grows and, after a pause, shrinks back to its scale at rest. Takes a second when nothing else is said.</summary>
    /// <param name="initialScaleV">The scale at rest, if that isn't the same both ways.</param>
    /// <param name="easeGrowPart">Grows with a swing, too.</param>
    public static Tween Bulge(
        ObjWithTransform obj, float delay = 0, float timeMultiplier = 1, float initialScale = 1, Vector2? initialScaleV = null,
        float bulgeAmount = 1.44f, float pauseTimeMultiplier = 1, bool easeGrowPart = false)
    {
        var rest = (initialScaleV ?? Vector2.One) * initialScale;
        return Bulge(obj.transform.Owner, Show, delay, timeMultiplier, bulgeAmount, pauseTimeMultiplier, easeGrowPart);

        void Show(float size) => obj.transform.LocalScale = new Vector3(rest * size, 1);
    }

    /// <summary>Lets anything grow and shrink back: the action gets 1 at rest, and the amount while it is largest.</summary>
    public static Tween Bulge(
        Action<float> applyBulge, float delay = 0, float timeMultiplier = 1, float bulgeAmount = 1.44f, float pauseTimeMultiplier = 1,
        bool easeGrowPart = false) =>
        Bulge(TarselTween.Instance.Owner, applyBulge, delay, timeMultiplier, bulgeAmount, pauseTimeMultiplier, easeGrowPart);

    /// <summary>Grows and shrinks back in a third of the usual time.</summary>
    public static Tween QuickBulge(
        ObjWithTransform obj, float delay = 0, float timeMultiplier = 1, float initialScale = 1, Vector2? initialScaleV = null,
        float bulgeAmount = 1.44f, float pauseTimeMultiplier = 1) =>
        Bulge(obj, delay, timeMultiplier * 0.35f, initialScale, initialScaleV, bulgeAmount, pauseTimeMultiplier * 0.6f);

    /// <summary>The scale at rest: the object's own one, when none is known yet.</summary>
    public static Vector2 GetScale(ObjWithTransform transformObj, ref Vector2? origScale) =>
        origScale ??= transformObj.transform.LocalScale.ToVector2();

    /// <summary>Hands on every value from the first to the last.</summary>
    public static Tween DOIterate(
        float startValue, float endValue, float duration, Action<float>? onValueChanged,
        TipoCurvaAnimazione easeType = TipoCurvaAnimazione.Lineare) =>
        TarselTween.Instance.DOIterate(startValue, endValue, duration, onValueChanged, easeType);

    /// <summary>Hands on every value from the first to the last, unless the component's object ends before.</summary>
    public static Tween DOIterate(
        this Component target, float startValue, float endValue, float duration, Action<float>? onValueChanged,
        TipoCurvaAnimazione easeType = TipoCurvaAnimazione.Lineare) =>
        TarselTween.Valore(target.Owner, startValue, endValue, duration)
            .SetCurvaAnimazione(easeType)
            .SetOnUpdate((float value) => onValueChanged?.Invoke(value));

    private static Tween Bulge(
        SceneObject target, Action<float> apply, float delay, float timeMultiplier, float bulgeAmount, float pauseTimeMultiplier, bool easeGrowPart)
    {
        var length = timeMultiplier * StepTime * (3 + pauseTimeMultiplier);
        return TarselTween.Valore(target, 0, 3 + pauseTimeMultiplier, length).SetDelay(delay).SetIgnoreTimeScale().SetOnUpdate(Show);

        void Show(float step)
        {
            var bulged = step <= 1 + pauseTimeMultiplier
                ? Swing(step, easeGrowPart)
                : 1 - Swing(step - 1 - pauseTimeMultiplier, eases: true);
            apply(float.Lerp(1, bulgeAmount, bulged));
        }
    }

    /// <summary>From 0 to 1 within a step; with a swing beyond it and back.</summary>
    private static float Swing(float step, bool eases)
    {
        var left = MathF.Min(step, 1) - 1;
        return eases ? 1 + left * left * ((Overshoot + 1) * left + Overshoot) : 1 + left;
    }
}
