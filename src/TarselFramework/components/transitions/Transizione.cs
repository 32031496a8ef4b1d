/// <summary>Lets its object appear and disappear.</summary>
public partial class Transizione : Component
{
    private readonly List<Tween> parts = [];
    private Opacity opacity = null!;
    private Vector3 ownScale;
    private Vector3 ownPosition;
    private Quaternion ownRotation;
    private Vector3 shownScale;
    private Vector3 shownPosition;
    private AnimazioneCompleta? hiddenBy;
    private Tween? appearing;
    private Tween? disappearing;

    public event Action? entryStarted;

    public event Action? entryEnded;

    public event Action? exitStarted;

    public event Action? exitEnded;

    public AnimazioneCompleta animazioneEntrata { get; set; } = AnimazioneCompleta.Appearance();

    public AnimazioneCompleta animazioneUscita { get; set; } = AnimazioneCompleta.Disappearance();

    /// <summary>Runs in real time, also while the game stands still.</summary>
    public bool timeIndipendent { get; set; }

    /// <summary>Appears each time the object is switched on.</summary>
    public bool appearsOnEnable { get; set; }

    /// <summary>Appears at the object's first frame.</summary>
    public bool appearsOnStart { get; set; }

    /// <summary>It knows the object's own place, scale and rotation. Cleared, it reads them again when it next plays.</summary>
    public bool inizializzato { get; set; }

    public bool isAppearing => TarselTween.IsTweening(appearing);

    public bool isDisappearing => TarselTween.IsTweening(disappearing);

    public void Appari() => Appari(null);

    /// <summary>Switches the object on and plays the entry; ignored while it is already appearing.</summary>
    public void Appari(Action? callbackAppariRuntime)
    {
        if (isAppearing && Owner.Active) return;
        Stop();
        var total = AnimazioneCompleta.TempoAnimazioneTotale(animazioneEntrata);
        appearing = Follow(TarselTween.DelayedCall(Owner, End, total));
        Owner.Active = true;
        Callbacks.Run(entryStarted);
        ShowAgain();
        Play(animazioneEntrata, entering: true);

        void End()
        {
            appearing = null;
            Callbacks.Run(entryEnded);
            callbackAppariRuntime?.Invoke();
        }
    }

    public void Scompari(Action? callbackScompariRuntime) => Scompari(true, callbackScompariRuntime);

    /// <summary>Plays the exit, then switches the object off; ignored while it is off or already disappearing.</summary>
    public void Scompari(bool disattiva = true, Action? callbackScompariRuntime = null)
    {
        if (!Owner.ActiveInHierarchy || isDisappearing) return;
        Stop();
        Callbacks.Run(exitStarted);
        Play(animazioneUscita, entering: false);
        hiddenBy = animazioneUscita;
        disappearing = Follow(TarselTween.DelayedCall(Owner, End, AnimazioneCompleta.TempoAnimazioneTotale(animazioneUscita)));

        void End()
        {
            disappearing = null;
            Callbacks.Run(exitEnded);
            if (disattiva)
            {
                Owner.Active = false;
                ShowAgain();
            }

            callbackScompariRuntime?.Invoke();
        }
    }

    protected override void OnEnabled()
    {
        if (appearsOnEnable) Appari();
    }

    protected override void OnFirstFrame()
    {
        if (appearsOnStart) Appari();
    }

    private void Stop()
    {
        foreach (var part in parts) part.Cancella();
        parts.Clear();
        TarselTween.Cancella(appearing);
        TarselTween.Cancella(disappearing);
    }

    private void Play(AnimazioneCompleta animation, bool entering)
    {
        if (!inizializzato) TakeOwnValues();
        Play(animation.scala, entering, share => SetScale(animation, share));
        Play(animation.rotazione, entering, share => SetRotation(animation, share));
        Play(animation.motion, entering, share => SetPosition(animation, share));
        Play(animation.opacity, entering, share => SetOpacity(animation, share));
        if (animation.suono is { } sound) parts.Add(Follow(TarselTween.DelayedCall(Owner, () => sound.valore.Play(), sound.delay)));
    }

    /// <summary>The share says how much is shown: 0 hidden, 1 the object as it is.</summary>
    private void Play<T>(AnimationPart<T>? part, bool entering, Action<float> show)
    {
        if (part is null) return;
        var (from, to) = entering ? (0, 1) : (1, 0);
        show(from);
        parts.Add(Follow(TarselTween.Valore(Owner, from, to, part.duration))
            .SetDelay(part.delay)
            .SetCurvaAnimazione(part.curva)
            .SetOnUpdate(show));
    }

    /// <summary>
    /// Undoes what the last exit did, also for those who switch the object on by hand. Who cleared <see cref="inizializzato"/>
    /// may have given it another size and place since.
    /// </summary>
    private void ShowAgain()
    {
        if (hiddenBy is not { } exit) return;
        hiddenBy = null;
        if (inizializzato || Transform.LocalScale == shownScale) SetScale(exit, 1);
        if (inizializzato || Transform.LocalPosition == shownPosition) SetPosition(exit, 1);
        SetRotation(exit, 1);
        SetOpacity(exit, 1);
    }

    private void SetScale(AnimazioneCompleta animation, float share)
    {
        if (animation.scala is { } part) Transform.LocalScale = shownScale = ownScale * Vector3.Lerp(part.valore, Vector3.One, share);
    }

    private void SetRotation(AnimazioneCompleta animation, float share)
    {
        if (animation.rotazione is { } part) Transform.LocalRotation = ownRotation * Rotations.FromAngles(part.valore * (1 - share));
    }

    private void SetPosition(AnimazioneCompleta animation, float share)
    {
        if (animation.motion is { } part) Transform.LocalPosition = shownPosition = ownPosition + part.valore * (1 - share);
    }

    private void SetOpacity(AnimazioneCompleta animation, float share)
    {
        if (animation.opacity is { } part) opacity.Set(float.Lerp(part.valore, 1, share));
    }

    private void TakeOwnValues()
    {
        inizializzato = true;
        ownScale = Transform.LocalScale;
        ownPosition = Transform.LocalPosition;
        ownRotation = Transform.LocalRotation;
        opacity = new Opacity(Owner);
    }

    private Tween Follow(Tween tween) => tween.SetIgnoreTimeScale(timeIndipendent);
}
