using System.Collections;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>The only die. It waits on a side's cloud, and is thrown onto the carpet.</summary>
public sealed class SnakeLaddersDice : Component
{
    private const float RollDuration = 0.7f;

    private Transform? slot;

    /// <summary>All that appears for a turn.</summary>
    public SceneObject Look { get; set; } = null!;

    public Die Die { get; set; } = null!;

    public Dictionary<Side, Transform> DiceSlots { get; } = [];

    public AudioClip ThrowSound { get; set; } = null!;

    public AudioClip LandSound { get; set; } = null!;

    public int Value => Die.Value;

    public void PlaceFor(Side side)
    {
        slot = DiceSlots[side];
        Die.WaitFor(side);
        Look.Appari();
    }

    /// <summary>To be awaited.</summary>
    public IEnumerator Throw(Component target)
    {
        slot = null;
        ThrowSound.Play();
        TarselTween.Muovi(Owner, target.Transform.Position, RollDuration);
        TarselTween.Scala(Owner, 1, RollDuration);
        yield return Die.Roll(Randomness.Range(1, 7), RollDuration);
        LandSound.Play();
        Effects.Dust(Transform.Position, Palette.Floors.Shell.Lip, 2, Layers.Die - 1);
    }

    /// <summary>Its slot moves and grows when the window's shape changes.</summary>
    protected override void OnFrame()
    {
        if (slot is null) return;
        Transform.LocalScale = slot.LocalScale;
        Transform.Position = slot.Position;
    }
}
