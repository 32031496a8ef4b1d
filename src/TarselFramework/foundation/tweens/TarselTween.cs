/// <summary>Runs all tweens: each step of each frame, in the order in which they were made.</summary>
public sealed partial class TarselTween : SingletonIstanziabile<TarselTween>
{
    private readonly List<Tween> tweens = [];
    private int firstNew;

    /// <summary>Ends every tween and delayed call of the object, without a callback.</summary>
    public static void Cancella(SceneObject? item) => CancelWhere(item, null);

    public static void Cancella(SceneObject? item, TweenKind tipo) => CancelWhere(item, tipo);

    public static void Cancella(Tween? tween) => tween?.Cancella();

    public static void CancellaTutti()
    {
        if (!IsCreato) return;
        var tweens = Instance.tweens;
        for (var i = tweens.Count - 1; i >= 0; i--) tweens[i].Cancella();
    }

    public static bool IsTweening(SceneObject item)
    {
        if (!IsCreato) return false;
        foreach (var tween in Instance.tweens)
        {
            if (tween.Registered && tween.Target == item) return true;
        }

        return false;
    }

    public static bool IsTweening(Tween? tween) => tween is { Registered: true };

    /// <summary>Ends what does the same to the object. What still waits for its start stays, except former punches.</summary>
    internal static void CancelSimilar(Tween starting)
    {
        var isFormer = true;
        foreach (var tween in Instance.tweens)
        {
            if (tween == starting) isFormer = false;
            else if (tween.Target == starting.Target && tween.Kind == starting.Kind && (tween.Started || (isFormer && tween.Kind == TweenKind.Punch)))
            {
                tween.GiveWay();
            }
        }
    }

    protected override void OnPhysicsStep() => StepAll(inPhysicsStep: true);

    protected override void OnFrame()
    {
        var count = tweens.Count;
        StepAll(inPhysicsStep: false);

        // Those that callbacks have just made have yet to come to their start.
        firstNew = 0;
        for (var i = 0; i < count; i++)
        {
            if (tweens[i].Registered) firstNew++;
        }

        tweens.RemoveAll(static tween => !tween.Registered);
    }

    /// <summary>Brings the tweens made during this frame to their start, so that the picture never shows what was before.</summary>
    protected override void OnLateFrame()
    {
        for (var (i, count) = (firstNew, tweens.Count); i < count; i++)
        {
            if (tweens[i] is { Registered: true, Kind: not TweenKind.DelayedCall } tween) tween.Advance(0);
        }
    }

    private static T Register<T>(T tween) where T : Tween
    {
        Instance.tweens.Add(tween);
        return tween;
    }

    private static void CancelWhere(SceneObject? item, TweenKind? tipo)
    {
        if (item is null || !IsCreato) return;
        foreach (var tween in Instance.tweens)
        {
            if (tween.Target == item && (tipo is null || tween.Kind == tipo)) tween.Remove();
        }
    }

    private void StepAll(bool inPhysicsStep)
    {
        // Those that callbacks add meanwhile wait for the next step.
        var count = tweens.Count;
        for (var i = 0; i < count; i++)
        {
            if (tweens[i].Registered && tweens[i].RunsInPhysicsStep == inPhysicsStep) tweens[i].Step();
        }
    }
}
