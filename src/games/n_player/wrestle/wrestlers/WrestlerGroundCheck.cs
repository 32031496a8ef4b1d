using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>A foot that feels the ground.</summary>
public sealed class WrestlerGroundCheck : Component
{
    /// <summary>Whether it touched the ground or left it, and whose it is.</summary>
    public static event Action<bool, Player> OnGroundCheck = delegate { };

    public ulong groundMask { get; set; }

    public Player myPlayer { get; set; }

    protected override void OnCollisionStarted(Contact2D contact) => Tell(contact, isTouching: true);

    protected override void OnCollisionEnded(Contact2D contact) => Tell(contact, isTouching: false);

    private void Tell(in Contact2D contact, bool isTouching)
    {
        if (Layers.Contains(groundMask, contact.Other.Owner.Layer)) OnGroundCheck(isTouching, myPlayer);
    }
}
