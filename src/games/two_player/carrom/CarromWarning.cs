/*
 * Shows a banner for one of three fouls and takes it away after that foul's own time. Each public
 * method starts the same routine with its banner and duration, so the caller does not wait for it.
 */
using System.Collections;

namespace Corvane.Lumira.Carrom;

/// <summary>Shows in a picture what went wrong.</summary>
public sealed class CarromWarning : Component
{
    public Transizione _foulStrikerWarning { get; set; } = null!;

    public Transizione _queenBeforeFirstPuckWarning { get; set; } = null!;

    public Transizione _lastPuckBeforeQueenWarning { get; set; } = null!;

    public float _foulStrikerDuration { get; set; }

    public float _queenBeforeFirstPuckDuration { get; set; }

    public float _lastPuckBeforeQueenDuration { get; set; }

    public void ActivateFoulStrikerWarning() => Run(Show(_foulStrikerWarning, _foulStrikerDuration));

    public void ActivateQueenBeforeFirstPuckWarning() => Run(Show(_queenBeforeFirstPuckWarning, _queenBeforeFirstPuckDuration));

    public void ActivateLastPuckBeforeQueenWarning() => Run(Show(_lastPuckBeforeQueenWarning, _lastPuckBeforeQueenDuration));

    /// <summary>
    /// Spread over frames by Run: the wait holds back only this routine, and the game goes on while
    /// the banner is up.
    /// </summary>
    private static IEnumerator Show(Transizione banner, float duration)
    {
        banner.Appari();
        yield return Wait.Seconds(duration);
        banner.Scompari(true);
    }
}
