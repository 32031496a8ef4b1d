/*
 * Keeps a set of bodies frozen and drops them in random order, with a random pause before each,
 * until none is left or the round ends. The colliders below the object ignore each other from the
 * start, so things that hang close together do not push one another. myCoconutsRigidbody2D holds
 * the bodies still to drop and childColliders the colliders still hanging; both lose an entry with
 * each drop.
 */
using System.Collections;

namespace Corvane.NPlayers.Wrestle;

/// <summary>Lets the things on it fall, one after the other, until a head is hit.</summary>
public sealed class CoconutTree : Component
{
    private List<Collider2D> childColliders = [];

    /// <summary>Seconds before each.</summary>
    public Vector2 fallDelayRange { get; set; }

    public float fallVelocity { get; set; }

    public List<Body2D> myCoconutsRigidbody2D { get; set; } = [];

    public WrestleSettings settings { get; set; } = null!;

    protected override void OnCreated()
    {
        // The things must already be below the object here, or their colliders are missed.
        childColliders = Owner.GetAllInChildren<Collider2D>();
        foreach (var collider in childColliders) Ignore(collider, true);
    }

    protected override void OnEnabled() => WrestleController.OnRoundEnd += StopSequences;

    protected override void OnDisabled() => WrestleController.OnRoundEnd -= StopSequences;

    protected override void OnFirstFrame()
    {
        foreach (var coconut in myCoconutsRigidbody2D) coconut.Freeze();
        Run(DropCoconutsRoutine());
    }

    private IEnumerator DropCoconutsRoutine()
    {
        while (myCoconutsRigidbody2D.Count > 0)
        {
            yield return Wait.Seconds(Randomness.Range(fallDelayRange));
            yield return Wait.PhysicsStep;
            var coconut = TarselFramework.RandomElemento(myCoconutsRigidbody2D)!;
            myCoconutsRigidbody2D.Remove(coconut);
            var shape = coconut.Get<Collider2D>()!;
            // Taken out first, so that the call at the end of the turn reaches only pairs with
            // things still hanging. Pairs with those that fell earlier were restored in their
            // turns.
            childColliders.Remove(shape);
            coconut.Unfreeze();
            coconut.Velocity = new Vector2(0, -fallVelocity);
            settings.soundOnCoconutFall.Play();
            // This second adds to the next pause: a range of 2.5 to 4.5 gives drops about 3.5 to
            // 5.5 seconds apart.
            yield return Wait.Seconds(1);
            yield return Wait.PhysicsStep;
            Ignore(shape, false);
        }
    }

    private void Ignore(Collider2D collider, bool ignore)
    {
        foreach (var other in childColliders)
        {
            if (other != collider) Physics2D.IgnorePair(collider, other, ignore);
        }
    }
}
