namespace Corvane.Lumira.Duell;

/// <summary>A swordfish, which swings when it is tapped and then goes back to its place.</summary>
public sealed class SaberController : Component
{
    private bool _saberIsAnimating;

    public SaberBlade Blade { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public TrailRenderer _saberTrail { get; set; } = null!;

    public SaberSwing _saberCutAnimation { get; set; } = null!;

    public SaberSwing _saberCutResetAnimation { get; set; } = null!;

    /// <summary>It bounces off.</summary>
    public SaberSwing _saberFailAnimation { get; set; } = null!;

    /// <summary>It is dizzy, and takes its time.</summary>
    public SaberSwing _saberFailResetAnimation { get; set; } = null!;

    public event Action? OnInteractionStarted;

    public event Action? OnInteractionCompleted;

    public bool IsReady => !_saberIsAnimating;

    /// <summary>Whoever can't swing yet only ducks.</summary>
    public void TapInteraction()
    {
        if (IsReady) OnInteractionStarted?.Invoke();
        else Figure.Squash();
    }

    public void ExecuteCutAnimation() => Swing(_saberCutAnimation, _saberCutResetAnimation, isDizzy: false);

    public void ExecuteFailAnimation() => Swing(_saberFailAnimation, _saberFailResetAnimation, isDizzy: true);

    private void Swing(SaberSwing there, SaberSwing back, bool isDizzy)
    {
        _saberIsAnimating = true;
        _saberTrail.Emitting = true;
        Blade.SetColliderActive(true);
        there.Play(Owner, () =>
        {
            Blade.SetColliderActive(false);
            Blade.PlayResetAnimation();
            _saberTrail.Emitting = false;
            if (isDizzy) BecomeDizzy();
            back.Play(Owner, () =>
            {
                _saberIsAnimating = false;
                if (isDizzy) Figure.Eyes.Mood = Mood.Awake;
            });
            OnInteractionCompleted?.Invoke();
        });
    }

    /// <summary>Whoever was just gloating stops at once.</summary>
    private void BecomeDizzy()
    {
        Figure.Eyes.Show(Mood.Ouch);
        Figure.Eyes.Mood = Mood.Ouch;
    }
}
