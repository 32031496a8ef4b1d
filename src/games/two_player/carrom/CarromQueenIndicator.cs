/*
 * Fades and scales a queen icon through three states: pocketed, covered and given back. All go
 * through Change, which moves the scale of the whole icon and the opacity of its parts together.
 */
namespace Corvane.Lumira.Carrom;

/// <summary>Says beside a player's bar that he has the queen: faint until she is covered.</summary>
public sealed class CarromQueenIndicator : Component
{
    private const float Duration = 0.5f;
    private const float GlowTime = 0.25f;
    private const float GlowScale = 6;
    private const float Faint = 0.25f;

    /// <summary>The whole icon.</summary>
    public SceneObject _queenPuck { get; set; } = null!;

    public SceneObject _queenPuckFill { get; set; } = null!;

    public SceneObject _queenPuckCrown { get; set; } = null!;

    public SceneObject _queenPuckGlow { get; set; } = null!;

    public AudioClip Fanfare { get; set; } = null!;

    public void QueenPocketed()
    {
        _queenPuck.Active = true;
        // Full size but a quarter of the opacity, which sets a queen still to be covered apart
        // from a covered one.
        Change(1, Faint, TipoCurvaAnimazione.BackOut);
    }

    public void QueenCovered()
    {
        _queenPuck.Active = true;
        _queenPuckGlow.Active = true;
        Change(1, 1, TipoCurvaAnimazione.BackOut);
        TarselTween.Scala(_queenPuckGlow, GlowScale, Duration).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.Alpha(_queenPuckGlow, 1, GlowTime);
        Fanfare.Play();
    }

    /// <summary>
    /// Shrinks and fades the icon but leaves its object active, so the closing tween can be seen to
    /// its end.
    /// </summary>
    public void QueenNotCovered() => Change(0, 0, TipoCurvaAnimazione.BackIn);

    protected override void OnCreated()
    {
        _queenPuck.Active = false;
        _queenPuckGlow.Active = false;
    }

    private void Change(float scale, float alpha, TipoCurvaAnimazione curve)
    {
        // Replaces a similar tween that is still running, so two states within half a second do
        // not pull the icon both ways.
        TarselTween.Scala(_queenPuck, scale, Duration).SetCancellaTweenSimili().SetCurvaAnimazione(curve);
        foreach (var part in new[] { _queenPuck, _queenPuckFill, _queenPuckCrown })
        {
            TarselTween.Alpha(part, alpha, Duration).SetCancellaTweenSimili();
        }
    }
}
