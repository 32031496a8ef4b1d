/*
 * Keeps a wrestler's loose parts in step with its body and reacts to hits on either head.
 * OnLateFrame moves lip and shadow by world position each frame, while OnHeadHit hears the hits of
 * both wrestlers through one static event. The references have to be set before the first frame,
 * as WrestlerTemplate does.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>How a wrestler takes it.</summary>
public sealed class WrestlerLook : Component
{
    private const float HighestShadow = 5;
    private const float LipHeight = 0.08f;

    public Player Player { get; set; }

    public Eyes Eyes { get; set; } = null!;

    public Quiff Quiff { get; set; } = null!;

    public Transform Body { get; set; } = null!;

    /// <summary>On the floor below the wrestler.</summary>
    public Transform Shadow { get; set; } = null!;

    /// <summary>Below the body, however that is turned.</summary>
    public Transform Lip { get; set; } = null!;

    protected override void OnEnabled() => WrestlerHead.OnHeadHit += OnHeadHit;

    /// <summary>
    /// The event is static and would otherwise go on holding and calling this component.
    /// </summary>
    protected override void OnDisabled() => WrestlerHead.OnHeadHit -= OnHeadHit;

    /// <summary>Everybody eyes the other one's hair.</summary>
    protected override void OnFirstFrame() =>
        Eyes.Target = WrestleController.instance.playersTransform.Find(head => head != Quiff.Transform);

    protected override void OnLateFrame()
    {
        Lip.Position = Body.Position - new Vector3(0, LipHeight, 0);
        Lip.Angle = Body.Angle;
        Shadow.Position = new Vector3(Body.Position.X, 0, 0);
        Shadow.Angle = 0;
        // At height 2 the scale is 1 - 2 / 5 = 0.6; from 4 upwards it stays at 0.2.
        Shadow.LocalScale = new Vector3(Math.Clamp(1 - Body.Position.Y / HighestShadow, 0.2f, 1));
    }

    private void OnHeadHit(Player player)
    {
        if (player == Player) Quiff.Collapse();
        else Eyes.Mood = Mood.Hooray;
    }
}
