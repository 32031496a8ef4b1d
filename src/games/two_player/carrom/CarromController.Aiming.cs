using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Carrom;

/// <summary>A pull begins on the striker and may go anywhere.</summary>
public sealed partial class CarromController
{
    private bool _dragStarted;

    /// <summary>The striker that a side can shoot now.</summary>
    public IEnumerable<SceneObject> GetChoices(Player player) => canTap && CurrentPlayer == player ? [_currentStriker.Owner] : [];

    /// <summary>Somebody pulls, or a shot was made.</summary>
    public bool IsInUse => _dragStarted || !canTap;

    public void OnBeginDrag(Tocco touch)
    {
        if (_dragStarted || !canTap) return;
        _dragStarted = true;
        CurrentInput.PutDown();
    }

    public void OnDrag(Tocco touch)
    {
        if (_dragStarted && canTap) _currentStriker.DragUpdate(touch.posizioneWorld);
    }

    public void OnReleaseDrag(Tocco touch)
    {
        if (!_dragStarted || !canTap) return;
        _dragStarted = false;
        _currentStriker.DragFinished(touch.wasTakenAway ? _currentStriker.Transform.Position : touch.posizioneWorld);
    }
}
