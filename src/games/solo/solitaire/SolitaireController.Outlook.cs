using System.Collections;
using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

/// <content>What the cards know: who could go somewhere, and that many deals can't be won.</content>
public sealed partial class SolitaireController
{
    private static readonly StringaTradotta Stuck = new("Stuck!");

    private Sequence? pondering;

    /// <summary>Seconds after which somebody who does nothing is shown what could be done.</summary>
    public float inviteDelay { get; set; }

    public AudioClip yawnSound { get; set; } = null!;

    private IEnumerator Ponder(Deal deal)
    {
        var thought = new Thought<bool>(_ => deal.HasFuture(), atLeast: 1);
        yield return thought;
        var wasAsleep = Court.All(eyes => eyes.Mood == Mood.Asleep);
        foreach (var eyes in Court) eyes.Mood = thought.Result ? Mood.Awake : Mood.Asleep;
        if (!thought.Result)
        {
            if (wasAsleep) yield break;
            yawnSound.Play();
            Effects.Announce(Transform.Position, Stuck, Palette.Grape);
            yield break;
        }

        while (true)
        {
            yield return Wait.Seconds(inviteDelay);
            if (!IsCarrying) Invite();
        }
    }

    /// <summary>Whoever can go somewhere stirs, and so does the stock.</summary>
    private void Invite()
    {
        var deal = Deal.Of(this);
        foreach (var move in deal.Moves().Where(move => move.Draws == 0 && (deal.BringsCard(move) || move.To >= gamePiles.Length))) Stir(CardOf(move));
        if (bigPile.DrawnCount < bigPile.SceneCards.Count) Stir(bigPile.SceneCards[bigPile.DrawnCount]);

        static void Stir(SceneCard<CardInfo> card) => TarselTween.Punch(card.Owner, 1.1f, tempo: 0.4f);
    }
}
