using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>The only die. It waits on a side's cloud, rattles as long as it is held, and is thrown onto the carpet.</summary>
public sealed class SnakeLaddersDice : Component
{
    private const float RollDuration = 0.7f;

    /// <summary>How far it is shaken to each side, how far it turns, and how often in a second.</summary>
    private const float ShakeReach = 0.16f;
    private const float ShakeAngle = 24;
    private const float ShakeSpeed = 7;

    private Transform? slot;

    /// <summary>All that appears for a turn.</summary>
    public SceneObject Look { get; set; } = null!;

    public Die Die { get; set; } = null!;

    public Dictionary<Side, Transform> DiceSlots { get; } = [];

    public AudioSource ShakeSound { get; set; } = null!;

    public AudioClip ThrowSound { get; set; } = null!;

    public AudioClip LandSound { get; set; } = null!;

    public int Value => Die.Value;

    public bool IsShaken
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (value) ShakeSound.Play();
            else ShakeSound.Stop();
        }
    }

    public void PlaceFor(Side side)
    {
        slot = DiceSlots[side];
        Die.Show(6);
        Look.Appari();
    }

    /// <summary>To be awaited.</summary>
    public IEnumerator Throw(Component target)
    {
        (slot, IsShaken) = (null, false);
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
        var swing = IsShaken ? MathF.Tau * ShakeSpeed * Clock.Now : 0;
        Transform.Position = slot.Position + ShakeReach * new Vector3(MathF.Sin(swing), MathF.Sin(2 * swing), 0);
        if (IsShaken) Die.Transform.LocalAngles = ShakeAngle * new Vector3(MathF.Cos(swing), MathF.Sin(0.7f * swing), MathF.Sin(swing));
    }
}
