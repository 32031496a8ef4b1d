using System.Collections;

namespace Corvane.NPlayers.Backgammon;

/// <content>What a person can do: roll, choose a camper and where it goes, take that back, and end the turn.</content>
public sealed partial class BackgammonController
{
    private const float WayBackDelay = 0.15f;

    private readonly List<BackgammonPlayData> plays = [];
    private BackgammonPiece? chosen;
    private bool isRollDue;
    private bool hasRolled;
    private IEnumerator? decision;
    private float choiceTime;
    private bool isTouched;

    /// <summary>The finger that is down may drag somebody: it came down after the last play.</summary>
    private bool mayDrag;

    /// <summary>One for each place where a camper can go.</summary>
    public BackgammonDiceIndicator[] Goals { get; set; } = [];

    /// <summary>Ends the turn, once all dice are used.</summary>
    public SceneObject _completeButton { get; set; } = null!;

    /// <summary>Takes back the last play, or without one the choice of a camper.</summary>
    public SceneObject _undoButton { get; set; } = null!;

    /// <summary>From the dice, on which the other button lies.</summary>
    public Vector3 UndoOffset { get; set; }

    /// <summary>How far from the dice and the buttons a finger may be.</summary>
    public float DiceRadius { get; set; }
    public float ButtonRadius { get; set; }

    /// <summary>Between two hops of whatever can be chosen.</summary>
    public float InviteTime { get; set; }

    public AudioClip ChoiceSound { get; set; } = null!;
    public AudioClip InviteSound { get; set; } = null!;

    /// <summary>Where the keys can go now.</summary>
    public IEnumerable<SceneObject> Choices
    {
        get
        {
            if (!canTap) return [];
            if (isRollDue) return [_dices.Owner];
            if (CanComplete) return WaysBack.Prepend(_completeButton);
            return (chosen is null ? Movable.Select(piece => piece.Hold) : OpenGoals.Select(goal => goal.Hold)).Concat(WaysBack);
        }
    }

    /// <summary>The campers that can be chosen.</summary>
    public IEnumerable<BackgammonPiece> Movable => plays.Select(play => play.Origin).Distinct().Select(place => _board.SpotOf(Turn, place).GetTop(Turn)!);

    public IEnumerable<BackgammonDiceIndicator> OpenGoals => Goals.Where(goal => goal.Play is not null);

    /// <summary>The keys find the way back only a moment after they were let go, so that they begin with the way on.</summary>
    private IEnumerable<SceneObject> WaysBack
    {
        get
        {
            if (isTouched || Clock.Now <= choiceTime + WayBackDelay) yield break;
            if (CanTakeBack) yield return _undoButton;
            if (chosen is not null && !IsOnCamel) yield return chosen.Hold;
        }
    }

    private bool CanComplete => plays.Count == 0;

    private bool CanTakeBack => (chosen is not null && !IsOnCamel) || _playsMadeThisTurn.Count > 0;

    /// <summary>Somebody sits on the camel, and nobody else may go.</summary>
    private bool IsOnCamel => _board.Camel.Count(Turn) > 0;

    /// <summary>A finger went down somewhere.</summary>
    public void Touch(Vector3 place)
    {
        isTouched = true;
        mayDrag = true;
        if (!canTap) return;
        if (isRollDue) hasRolled |= IsNear(_dices.Owner, DiceRadius);
        else if (CanComplete && IsNear(_completeButton, ButtonRadius)) decision = Complete();
        else if (CanTakeBack && IsNear(_undoButton, ButtonRadius)) TakeBack();
        else if (!Drop(place) && !IsOnCamel && Movable.FirstOrDefault(piece => piece.Spot!.Covers(place)) is { } piece) Choose(piece);

        bool IsNear(SceneObject item, float radius) => Vector2.Distance(item.Transform.Position2D, place.ToVector2()) < radius;
    }

    /// <summary>It was lifted, and may have dragged somebody there.</summary>
    public void LetGo(Tocco touch)
    {
        (isTouched, choiceTime) = (false, Clock.Now);
        if (mayDrag && !touch.wasTakenAway) Drop(touch.posizioneWorld);
    }

    /// <summary>The chosen camper goes there, if it can.</summary>
    private bool Drop(Vector3 place)
    {
        if (!canTap || OpenGoals.FirstOrDefault(goal => _board.SpotOf(Turn, goal.Play!.Destiny).Covers(place)) is not { } goal) return false;
        decision = ExecutePlay(goal.Play!);
        return true;
    }

    private IEnumerator AwaitRoll()
    {
        (isRollDue, hasRolled) = (true, false);
        _dices.Owner.Tag = StageTags.MovablePiece;
        yield return Await(() => hasRolled);
        _dices.Owner.Tag = "";
        isRollDue = false;
    }

    private IEnumerator AwaitPlay(IEnumerable<BackgammonPlayData> possible)
    {
        plays.AddRange(possible);
        decision = null;
        mayDrag = false;
        choiceTime = Clock.Now;
        _completeButton.Transform.Position = _dices.Transform.Position;
        _undoButton.Transform.Position = _dices.Transform.Position + UndoOffset;
        foreach (var piece in Movable) piece.Offer(true);
        ShowButton(_completeButton, CanComplete);
        ShowButton(_undoButton, CanTakeBack);
        if (IsOnCamel) Choose(_board.Camel.GetTop(Turn));
        yield return Await(() => decision is not null);
        Choose(null);
        foreach (var piece in Movable) piece.Offer(false);
        plays.Clear();
        ShowButton(_completeButton, false);
        ShowButton(_undoButton, false);
        yield return decision;
    }

    /// <summary>The person in turn may act until that has happened.</summary>
    private IEnumerator Await(Func<bool> condition)
    {
        canTap = true;
        var inviting = Run(Invite());
        yield return Wait.Until(condition);
        inviting.Stop();
        canTap = false;
    }

    private IEnumerator Invite()
    {
        while (true)
        {
            if (isRollDue)
            {
                _dices.Invite();
                InviteSound.Play(randomPitch: 0.04f, volume: 0.25f);
            }
            else if (CanComplete)
            {
                TarselTween.Punch(_completeButton, 1.15f);
            }
            else if (chosen is null)
            {
                foreach (var piece in Movable) piece.Invite();
            }

            _board.TellGhostStory();
            yield return Wait.Seconds(InviteTime);
        }
    }

    /// <summary>Chooses the camper to move. The same one again, or none, ends the choice.</summary>
    private void Choose(BackgammonPiece? piece)
    {
        chosen = piece == chosen ? null : piece;
        choiceTime = Clock.Now;
        Mark(chosen);
        if (chosen is not null) ChoiceSound.Play(randomPitch: 0.04f);
        ShowGoals(chosen is null ? [] : plays.Where(play => _board.SpotOf(Turn, play.Origin) == chosen.Spot));
        if (decision is null) ShowButton(_undoButton, CanTakeBack);
    }

    /// <summary>The others stay lit: they can still be chosen instead.</summary>
    private void Mark(BackgammonPiece? piece)
    {
        foreach (var other in Movable) other.Mark.Active = other == piece;
    }

    private void TakeBack()
    {
        if (_playsMadeThisTurn.Count > 0) decision = UndoPlay();
        else Choose(null);
    }

    private IEnumerator Complete()
    {
        isTurnOver = true;
        yield break;
    }

    private void ShowGoals(IEnumerable<BackgammonPlayData> shown)
    {
        foreach (var goal in Goals) goal.Hide();
        foreach (var (goal, play) in Goals.Zip(shown))
        {
            goal.Show(play, _board.SpotOf(Turn, play.Destiny));
            _board.Frighten(Turn, play);
        }
    }

    private static void ShowButton(SceneObject button, bool isShown)
    {
        // It may just be on its way out.
        if (!isShown) button.Scompari();
        else if (!button.Active || button.Get<Transizione>()!.isDisappearing) button.Appari();
    }
}
