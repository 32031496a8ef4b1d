/*
 * Decides where along its bar a striker may be put down and shows this on a slider and a coloured
 * marker. Triggers keep a list of the pucks on the bar; UpdateInvalidPlacements turns it into
 * blocked stretches, and the checks and searches work on that snapshot. StartedDragging and
 * GetValidStrikerPosition renew it, whereas PositionIsValid, FindValidPosition and UpdateDragging
 * use it as it stands.
 */
namespace Corvane.Lumira.Carrom;

/// <summary>The line on which a striker starts, and the slider beside the board that shows its place there.</summary>
public sealed class CarromStrikerBar : Component
{
    private const float SlideTime = 0.25f;
    private const float MarkerTime = 0.1f;

    private readonly List<InvalidPlacement> _invalidPlacements = [];
    /// <summary>
    /// Kept up to date by the trigger methods, so the pucks need not be searched for at each check.
    /// </summary>
    private readonly List<CarromPuck> _pucksOnBar = [];
    private Vector3 _inputBarStrikerScale;
    /// <summary>
    /// The state the marker's colour last went to. It starts as true to match the valid colour set
    /// in OnCreated.
    /// </summary>
    private bool _colorIsValid = true;

    public Giocatore giocatore { get; set; }

    /// <summary>The slider.</summary>
    public Transform _inputBar { get; set; } = null!;

    /// <summary>What slides on it.</summary>
    public Transform _inputBarStriker { get; set; } = null!;

    /// <summary>The striker goes no farther from the middle.</summary>
    public float _strikerBarLimit { get; set; }

    public float _strikerRadius { get; set; }

    public float _puckRadius { get; set; }

    /// <summary>Where the slider lies while it is used, and otherwise.</summary>
    public float _showAnimationPosition { get; set; }

    public float _hideAnimationPosition { get; set; }

    /// <summary>Lies below a striker that is being placed.</summary>
    public SpriteRenderer _colorFeedback { get; set; } = null!;

    public Color _colorFeedbackValid { get; set; }

    public Color _colorFeedbackInvalid { get; set; }

    public float PositionLimit => _strikerBarLimit;

    /// <summary>
    /// The distance between the centres at which striker and puck just touch.
    /// </summary>
    private float Reach => _puckRadius + _strikerRadius;

    public void ActivateInputBar() => SlideBar(_showAnimationPosition, 1, TipoCurvaAnimazione.BackOut);

    public void DeactivateInputBar() => SlideBar(_hideAnimationPosition, 0, TipoCurvaAnimazione.BackIn);

    public void ActivateInputBarStriker(float x)
    {
        MoveMarkers(x);
        TarselTween.Scala(_inputBarStriker.Owner, _inputBarStrikerScale, MarkerTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void DeactivateInputBarStriker() => TarselTween.Scala(_inputBarStriker.Owner, 0, MarkerTime);

    public void StartedDragging(Vector3 striker)
    {
        // Done once per drag. UpdateDragging relies on it, so a puck that moved during a drag
        // would still block its old place.
        UpdateInvalidPlacements(striker.X);
        _colorFeedback.Owner.Active = true;
        UpdateDragging(striker);
    }

    public void UpdateDragging(Vector3 striker)
    {
        MoveMarkers(striker.X);
        UpdateColorFeedback(striker.X);
    }

    public void CompletedDragging() => _colorFeedback.Owner.Active = false;

    /// <summary>Finds out where no striker fits, nearest to the given place first.</summary>
    public void UpdateInvalidPlacements(float strikerPosition)
    {
        _invalidPlacements.Clear();
        // Only X counts. With radii of 0.5 for a puck and 0.7 for the striker, a puck at 2 blocks
        // the places between 0.8 and 3.2, while both ends stay free.
        _invalidPlacements.AddRange(_pucksOnBar
            .Select(puck => puck.Transform.Position.X)
            .OrderBy(x => MathF.Abs(x - strikerPosition))
            .Select(x => new InvalidPlacement(x, x - _puckRadius, x + _puckRadius, x - Reach, x + Reach)));
    }

    /// <summary>Whether a striker fits there; it may touch a puck.</summary>
    public bool PositionIsValid(float x) =>
        MathF.Abs(x) <= _strikerBarLimit
        && !_invalidPlacements.Exists(placement => placement.strikerLeftPosition < x && x < placement.strikerRightPosition);

    /// <summary>The place itself when it is free, else one beside a puck; where nothing is free, the place itself.</summary>
    public float FindValidPosition(float x)
    {
        // Outside the limit is invalid as well, so a place beyond the bar's end may also be moved
        // beside a puck.
        if (PositionIsValid(x)) return x;
        foreach (var placement in _invalidPlacements)
        {
            // At an equal distance the right side is tried first.
            var isLeftNearer = MathF.Abs(x - placement.strikerLeftPosition) < MathF.Abs(x - placement.strikerRightPosition);
            var near = GetRepositionOnBar(isLeftNearer, placement.puckCenterPosition);
            // With the radii above and pucks at 2 and 3.5, a wish for 2.5 first tries 3.2. The
            // second puck blocks 2.3 to 4.7, so the far side of the first is tried and 0.8 is
            // returned, if the limit allows it.
            if (PositionIsValid(near)) return near;
            var far = GetRepositionOnBar(!isLeftNearer, placement.puckCenterPosition);
            if (PositionIsValid(far)) return far;
        }

        // Callers that must know whether the place is free have to ask PositionIsValid, since this
        // result looks like a success.
        return x;
    }

    public float GetValidStrikerPosition(float x)
    {
        // The renewal also sorts the pucks by their distance from x, which makes the search begin
        // with the closest one.
        UpdateInvalidPlacements(x);
        return FindValidPosition(x);
    }

    /// <summary>
    /// Gives exactly the ends of the stretch blocked by that puck. PositionIsValid leaves the ends
    /// free, so the puck itself does not rule the place out.
    /// </summary>
    public float GetRepositionOnBar(bool repositionLeft, float centerPosition) => centerPosition + (repositionLeft ? -Reach : Reach);

    protected override void OnCreated()
    {
        // Read before the marker is shrunk to nothing, as ActivateInputBarStriker grows it back to
        // this size.
        _inputBarStrikerScale = _inputBarStriker.LocalScale;
        _inputBarStriker.LocalScale = Vector3.Zero;
        _inputBar.Position = Transform.Position with { Y = _hideAnimationPosition };
        // Full width but no height, so SlideBar opens the slider by its height alone.
        _inputBar.LocalScale = new Vector3(1, 0, 1);
        _colorFeedback.Color = _colorFeedbackValid;
        _colorFeedback.Owner.Active = false;
    }

    protected override void OnTriggerEntered(Collider2D other)
    {
        // A puck is listed once, because Remove takes out a single entry and a duplicate would go
        // on blocking the bar.
        if (other.Owner.Get<CarromPuck>() is { } puck && !_pucksOnBar.Contains(puck)) _pucksOnBar.Add(puck);
    }

    protected override void OnTriggerLeft(Collider2D other)
    {
        if (other.Owner.Get<CarromPuck>() is { } puck) _pucksOnBar.Remove(puck);
    }

    private void SlideBar(float y, float height, TipoCurvaAnimazione curve)
    {
        // Takes the place of a similar tween still under way, so hiding the slider while it opens
        // does not set two tweens against each other.
        TarselTween.MuoviY(_inputBar.Owner, y, SlideTime).SetCancellaTweenSimili().SetCurvaAnimazione(curve);
        TarselTween.ScalaY(_inputBar.Owner, height, SlideTime).SetCancellaTweenSimili().SetCurvaAnimazione(curve);
    }

    private void MoveMarkers(float x)
    {
        _inputBarStriker.Position = _inputBarStriker.Position with { X = x };
        // The slider's marker keeps its own height beside the board, whereas the coloured one lies
        // on the bar itself.
        _colorFeedback.Transform.Position = Transform.Position with { X = x };
    }

    private void UpdateColorFeedback(float x)
    {
        var isValid = PositionIsValid(x);
        // Dragging calls this over and over; starting the tween only on a change lets the 0.1 s
        // fade run to its end.
        if (isValid == _colorIsValid) return;
        _colorIsValid = isValid;
        TarselTween.Colore(_colorFeedback, isValid ? _colorFeedbackValid : _colorFeedbackInvalid, 0.1f).SetCancellaTweenSimili();
    }
}
