namespace Corvane.NPlayers.Wrestle;

/// <summary>Lets everything below its object pass through each other.</summary>
public sealed class WrestleIgnoreChildCollisions : Component
{
    protected override void OnCreated()
    {
        var colliders = Owner.GetAllInChildren<Collider2D>();
        foreach (var one in colliders)
        {
            foreach (var other in colliders)
            {
                if (one != other) Physics2D.IgnorePair(one, other);
            }
        }
    }
}
