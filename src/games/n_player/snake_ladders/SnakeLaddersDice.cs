using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>The only die. It waits on a side's cloud and is thrown onto the carpet.</summary>
public sealed class SnakeLaddersDice : Component
{
    private const float RollDuration = 0.6f;

    public Die Die { get; set; } = null!;

    public Dictionary<Side, Transform> DiceSlots { get; } = [];

    public AudioClip ThrowSound { get; set; } = null!;

    public int Value => Die.Value;

    public void PlaceFor(Side side)
    {
        Transform.Position = DiceSlots[side].Position;
        Die.Show(6);
        Owner.Appari();
    }

    /// <summary>To be awaited.</summary>
    public IEnumerator Throw(Component target)
    {
        ThrowSound.Play();
        TarselTween.Muovi(Owner, target.Transform.Position, RollDuration);
        return Die.Roll(Randomness.Range(1, 7), RollDuration);
    }
}
