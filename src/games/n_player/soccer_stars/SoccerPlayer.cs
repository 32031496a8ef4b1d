using Corvane.Shared.NPlayers;

namespace Corvane.Norvik.SoccerStars;

/// <summary>A disc. Pulled back and let go like a sling, it shoots off the other way.</summary>
public sealed class SoccerPlayer : SoccerPiece
{
    private const int RestingOrder = 30;
    private const int GlidingOrder = 60;

    private int? finger;

    public Player player { get; set; }

    /// <summary>A finger this near takes hold of the disc; let go this near, it does nothing.</summary>
    public float distanceIgnore { get; set; }

    /// <summary>A longer pull throws no harder.</summary>
    public float maxDragDistance { get; set; }

    /// <summary>The impulse of a full pull.</summary>
    public float maxThrowForce { get; set; }

    /// <summary>Half the height that the camera sees, by the length of the pull: it makes room for the finger.</summary>
    public Curve cameraSizeCurve { get; set; } = null!;

    public AudioClip ThrowSound { get; set; } = null!;

    public PullAim Aim { get; set; } = null!;

    public SceneObject highlight { get; set; } = null!;

    /// <summary>What is seen of the disc.</summary>
    public Figure Figure { get; set; } = null!;

    /// <summary>Held by a finger that aims.</summary>
    public bool isLocked => finger is not null;

    public void Lock(Touch touch) => finger = touch.FingerId;

    public void Throw(Vector2 direction, float force)
    {
        Aim.Hide();
        myRigidbody2D.AddForce(direction * force, ForceKind.Impulse);
        ThrowSound.Play(pitch: 0.8f + 0.4f * force / maxThrowForce, volume: 0.3f + 0.7f * force / maxThrowForce);
        Effects.Dust(position.ToVector3(), Color.White.WithAlpha(0.7f), 1.5f, order: 3);
        soccerController.HandleThrow();
    }

    protected override void OnFrame()
    {
        if (finger is not { } id) return;
        var touch = Find(id);
        if (touch is null or { Phase: TouchPhase.Canceled }) Drop();
        else Follow(touch.Value);
    }

    /// <summary>Lower discs lie before those behind them, and one that glides before all.</summary>
    protected override void OnLateFrame() => Figure.SortingOrder = (IsGliding ? GlidingOrder : RestingOrder) - (int)(2 * position.Y);

    private static Touch? Find(int finger)
    {
        for (var i = 0; i < InputUtil.touches.Count; i++)
        {
            if (InputUtil.touches[i].FingerId == finger) return InputUtil.touches[i];
        }

        return null;
    }

    private void Follow(Touch touch)
    {
        var camera = soccerController.mainCamera;
        var drag = camera.ScreenToWorld(touch.Position).ToVector2() - position;
        camera.Size = cameraSizeCurve.Evaluate(drag.Length() / (maxDragDistance + Aim.Sight));
        Aim.Show(drag);
        if (touch.Phase == TouchPhase.Ended) LetGo();
    }

    private void LetGo()
    {
        if (Aim.Strength == 0)
        {
            Drop();
            return;
        }

        finger = null;
        Throw(Aim.Direction, maxThrowForce * Aim.Strength);
    }

    private void Drop()
    {
        finger = null;
        Aim.Hide();
        soccerController.SetHighlights(true);
    }
}
