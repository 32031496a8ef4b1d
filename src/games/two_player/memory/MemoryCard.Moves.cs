/*
 * Holds the coroutines that move a card: the deal, the turn up, the turn down and the flight of a
 * found pair. MemoryController starts them and waits by its own timers, so durations here and
 * pauses there must agree. Each raises the card through the sorting group while it moves, and
 * those that lay it down switch the group off again. ShowRoutine leaves animating on, and only
 * HideRoutine clears it, which keeps an open card from counting as face down.
 */
using System.Collections;

namespace Corvane.Lumira.Memory;

/// <content>How it comes, turns and goes.</content>
public sealed partial class MemoryCard
{
    private const int MovingOrder = 40;
    private const int TakenOrder = 50;
    private const float LiftWay = 0.2f;

    /// <summary>The deal.</summary>
    public IEnumerator JoinTableRoutine(Curve curve, float cardTripTime, float angle)
    {
        Rise(MovingOrder);
        var begin = Transform.Position2D;
        yield return Progress.Over(cardTripTime, t =>
        {
            Transform.Position2D = Vector2.Lerp(begin, originalPosition, Math.Clamp(curve.Evaluate(t), 0, 1));
            Transform.LocalAngle = t * angle;
        });
        sortingGroup.Enabled = false;
    }

    /// <summary>Turns face up.</summary>
    public IEnumerator ShowRoutine(bool chosenByBot)
    {
        // A person's card is entered here. The bot's two are not, because PlayBot sets the whole
        // list itself and they would be counted twice.
        if (!chosenByBot) Game.AddCard(this);
        animating = true;
        // Ends the punch that Invite may have started on this card, since Turn writes the scale in
        // each step.
        TarselTween.Cancella(Owner);
        Rise(MovingOrder);
        Game.PlayCardFlipAudio();
        Game.Watch(this);
        yield return Turn(0, -180);
    }

    /// <summary>Turns face down.</summary>
    public IEnumerator HideRoutine()
    {
        yield return Turn(-180, 0);
        animating = false;
        sortingGroup.Enabled = false;
    }

    /// <summary>Its pair is found: it meets the other card, and goes to its new owner.</summary>
    public IEnumerator LeaveTableRoutine(bool left, Vector2 scale, Vector2 position)
    {
        // The number keeps the two cards of a pair from sharing an order. With 22 cards the orders
        // run from 50 to 71, above a card being turned and below the elephants at 80.
        Rise(TakenOrder + ID);
        Crumbs.Transform.Position2D = originalPosition;
        Crumbs.Active = true;
        var (begin, middle) = (Transform.Position2D, (left ? Game.leftPoint : Game.rightPoint).Position2D);
        var tilt = Rotations.Difference(0, Transform.LocalAngle);
        yield return Progress.Over(Game.timeToGoMiddle, t =>
        {
            // Clamped because a curve such as BackOut passes 1 before it settles, which would
            // carry the card beyond the meeting point.
            var way = Math.Clamp(Game.curveToGoMiddle.Evaluate(t), 0, 1);
            Transform.LocalScale = Vector3.Lerp(Vector3.One, new Vector3(scale, 1), way);
            Transform.LocalAngle = (1 - way) * tilt;
            Transform.Position2D = Vector2.Lerp(begin, middle, way);
        });
        yield return Progress.Over(Game.timeToLeaveScreen, t =>
            Transform.Position2D = Vector2.Lerp(middle, position, Math.Clamp(Game.curveToLeaveScreen.Evaluate(t), 0, 1)));
        Owner.Active = false;
    }

    private void Rise(int order)
    {
        sortingGroup.SortingOrder = order;
        sortingGroup.Enabled = true;
    }

    /// <summary>Lifts the card, turns it about its upright axis, and lays it down again.</summary>
    private IEnumerator Turn(float from, float to)
    {
        var lifted = originalPosition + LiftWay * RandomDirection();
        var half = Game.cardFlipTime / 2;
        yield return Progress.Over(half, t => Show(t, float.Lerp(from, -90, t)));
        // At -90 degrees the card stands edge on, so the sides can be swapped unseen. The second
        // half then runs the lift backwards, from 1 to 0.
        turnedBack = !turnedBack;
        back.Active = turnedBack;
        front.Active = !turnedBack;
        yield return null;
        yield return Progress.Over(half, t => Show(1 - t, float.Lerp(-90, to, t)));

        void Show(float lift, float angle)
        {
            // OnFrame works out the shadow's distance from this scale, so the scale has to follow
            // the lift. At a flip scale of 1.18, half the lift gives 1.09.
            var scale = new Vector3(float.Lerp(1, Game.cardFlipScale, lift));
            Transform.LocalScale = scale;
            Transform.Position2D = Vector2.Lerp(originalPosition, lifted, lift);
            shadow.Transform.LocalScale = scale;
            foreach (var side in (SceneObject[])[shadow, front, back]) side.Transform.LocalRotation = Rotations.FromAngles(0, angle, 0);
        }
    }
}
