using System.Collections;

namespace Corvane.Lumira.Carrom;

/// <summary>Places a striker on its bar, for a finger on the slider or for the computer.</summary>
public sealed class CarromStrikerInput : Component
{
    private const float MoveTime = 0.1f;

    private bool _inputIsActive;
    private bool isHeld;
    private Tween? gliding;

    public CarromStriker _striker { get; set; } = null!;

    public CarromStrikerBar _strikerBar { get; set; } = null!;

    /// <summary>Whether the striker may be moved now, apart from the bar being there.</summary>
    public Func<bool> IsFree { get; set; } = static () => true;

    /// <summary>A finger moves the striker, or it glides to its place.</summary>
    public bool _dragging => isHeld || TarselTween.IsTweening(gliding);

    public void SetInputActive(bool isActive)
    {
        StopSequences();
        Run(isActive ? ActivateStrikerBarRoutine() : DeactivateStrikerBarRoutine());
    }

    public bool IsValidPosition(Vector3 position)
    {
        _strikerBar.UpdateInvalidPlacements(_striker.Position.X);
        return _strikerBar.PositionIsValid(position.X);
    }

    /// <summary>Brings the striker to the nearest place where it fits.</summary>
    public void ValidatePosition(Vector3 position) => MoveStrikerToValidPosition(_strikerBar.GetValidStrikerPosition(position.X));

    public void MoveStrikerToValidPosition(float x)
    {
        if (_striker.Position.X == x) _striker.PositioningMode(false);
        gliding = TarselTween.MuoviX(_striker.Owner, x, MoveTime)
            .SetOnUpdate(() => _strikerBar.UpdateDragging(_striker.Transform.Position))
            .SetOnComplete(Complete);
    }

    /// <summary>Puts the striker down where it fits, for somebody who already pulls.</summary>
    public void PutDown()
    {
        if (!_dragging) return;
        isHeld = false;
        TarselTween.Cancella(gliding);
        PlaceStriker(_strikerBar.GetValidStrikerPosition(_striker.Position.X));
        Complete();
    }

    public void OnDragBegin(Tocco touch)
    {
        if (isHeld || !_inputIsActive || !IsFree()) return;
        isHeld = true;
        TarselTween.Cancella(gliding);
        _striker.PositioningMode(true);
        _strikerBar.StartedDragging(_striker.Transform.Position);
        MoveStriker(touch);
    }

    /// <summary>A finger that came too early takes hold as soon as it may.</summary>
    public void OnDrag(Tocco touch)
    {
        if (isHeld) MoveStriker(touch);
        else OnDragBegin(touch);
    }

    public void OnDragRelease(Tocco touch)
    {
        if (!isHeld) return;
        isHeld = false;
        ValidatePosition(_striker.Transform.Position);
    }

    private void MoveStriker(Tocco touch) =>
        PlaceStriker(Math.Clamp(touch.posizioneWorld.X, -_strikerBar.PositionLimit, _strikerBar.PositionLimit));

    private void PlaceStriker(float x)
    {
        _striker.Transform.Position = new Vector3(x, _striker.Position.Y, 0);
        _strikerBar.UpdateDragging(_striker.Transform.Position);
    }

    private void Complete()
    {
        _striker.PositioningMode(false);
        _strikerBar.CompletedDragging();
    }

    private IEnumerator ActivateStrikerBarRoutine()
    {
        yield return Wait.Seconds(0.1f);
        _strikerBar.ActivateInputBar();
        yield return Wait.Seconds(0.25f);
        _strikerBar.ActivateInputBarStriker(_striker.Transform.Position.X);
        yield return Wait.Seconds(0.1f);
        _inputIsActive = true;
    }

    private IEnumerator DeactivateStrikerBarRoutine()
    {
        _inputIsActive = false;
        _strikerBar.DeactivateInputBarStriker();
        yield return Wait.Seconds(0.1f);
        _strikerBar.DeactivateInputBar();
    }
}
