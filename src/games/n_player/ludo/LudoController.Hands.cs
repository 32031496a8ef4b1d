using System.Collections;

namespace Corvane.NPlayers.Ludo;

/// <content>What a person taps: the die, and then a jack.</content>
public sealed partial class LudoController
{
    private bool hasThrown;
    private Piece? chosen;

    /// <summary>Lies at the edge of the die: a glove there leaves in sight what the die shows.</summary>
    public SceneObject DieEdge { get; set; } = null!;

    /// <summary>Between two hops of whatever can be tapped.</summary>
    public float InviteTime { get; set; }

    /// <summary>How far from the die, and from a jack's mouth, a finger may be.</summary>
    public float diceRadius { get; set; }
    public float radius { get; set; }

    public AudioClip InviteSound { get; set; } = null!;

    /// <summary>What a person can tap now: the die, or jacks.</summary>
    public IEnumerable<SceneObject> Choices => !canTap ? [] : Movable.Any() ? Movable.Select(piece => piece.Mouth.Owner) : [DieEdge];

    /// <summary>A finger went down somewhere.</summary>
    public void Touch(Vector3 place)
    {
        if (!canTap) return;
        if (!Movable.Any())
        {
            hasThrown |= DistanceTo(dice) < diceRadius;
            return;
        }

        var nearest = GetPieces(currentPlayer).MinBy(piece => DistanceTo(piece.Mouth))!;
        if (nearest.canInteract && DistanceTo(nearest.Mouth) < radius) chosen = nearest;

        float DistanceTo(Component thing) => Vector2.Distance(thing.Transform.Position2D, place.ToVector2());
    }

    /// <summary>The person in turn may act until that has happened.</summary>
    private IEnumerator Await(Func<bool> condition)
    {
        (hasThrown, chosen, canTap) = (false, null, true);
        var choices = Choices.ToList();
        foreach (var choice in choices) choice.Tag = StageTags.MovablePiece;
        var inviting = Run(Invite());
        yield return Wait.Until(condition);
        inviting.Stop();
        foreach (var choice in choices) choice.Tag = "";
        canTap = false;
    }

    /// <summary>What can be tapped hops now and then. Before a throw, those inside can hardly wait.</summary>
    private IEnumerator Invite()
    {
        while (true)
        {
            InviteSound.Play(randomPitch: 0.04f, volume: 0.25f);
            var isThrow = !Movable.Any();
            if (isThrow) dice.Invite();
            foreach (var piece in GetPieces(currentPlayer).Where(piece => isThrow ? piece.isLocked : piece.canInteract)) piece.Invite();

            yield return Wait.Seconds(InviteTime);
        }
    }
}
