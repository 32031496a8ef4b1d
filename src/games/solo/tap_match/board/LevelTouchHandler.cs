/*
 * Process turns the engine's finger phases into calls of OnStart, OnReleased and OnCancelled, in
 * which subclasses decide what the finger does. A finger is followed only if OnStart sets
 * touch.tile. From then on touches keeps it under its id until it lifts, is cancelled, or loses
 * the tile to another finger.
 */
namespace Corvane.Lumira.TapMatch;

/// <summary>Follows each finger that went down on a tile.</summary>
public abstract class LevelTouchHandler(LevelView levelView)
{
    private readonly Dictionary<int, Touch> touches = [];

    protected LevelView levelView { get; } = levelView;

    protected abstract bool inputBlocked { get; }

    /// <summary>Once a frame.</summary>
    public void Process()
    {
        if (inputBlocked)
        {
            // Holds end here without OnReleased or OnCancelled, and a finger that is still down is
            // ignored until it presses anew.
            touches.Clear();
            return;
        }

        foreach (var finger in Fingers.Touches) Follow(finger);
    }

    /// <summary>A finger may take hold of a tile.</summary>
    protected abstract void OnStart(Touch touch);

    protected abstract void OnReleased(Touch touch);

    protected abstract void OnCancelled(Touch touch);

    private void Follow(Engine.Touch finger)
    {
        if (finger.Phase == TouchPhase.Began)
        {
            Begin(finger);
            return;
        }

        if (!touches.TryGetValue(finger.FingerId, out var touch)) return;
        (touch.x, touch.y) = FindPlace(finger.Position);
        if (finger.Phase is not (TouchPhase.Ended or TouchPhase.Canceled)) return;
        touches.Remove(finger.FingerId);
        if (finger.Phase == TouchPhase.Ended) OnReleased(touch);
        else OnCancelled(touch);
    }

    private void Begin(Engine.Touch finger)
    {
        if (touches.Remove(finger.FingerId, out var forgotten))
        {
            Log.Warning($"touch already exists for fingerId {finger.FingerId} cancelling");
            OnCancelled(forgotten);
        }

        if (UserInterface.IsOver(finger.Position)) return;
        var touch = new Touch();
        (touch.x, touch.y) = FindPlace(finger.Position);
        OnStart(touch);
        if (touch.tile is null) return;
        // A tile has one holder, and the newer finger takes it over. As this check runs for each
        // new hold, there can be only one other to find.
        foreach (var (id, other) in touches)
        {
            if (other.tile != touch.tile) continue;
            OnCancelled(other);
            touches.Remove(id);
            break;
        }

        touches.Add(finger.FingerId, touch);
    }

    private (float X, float Y) FindPlace(Vector2 screenPosition)
    {
        var world = Camera.Main!.ScreenToWorld(screenPosition);
        // A finger exactly at the offset gives 1, the middle of a tile at 0. Half a tile further
        // right gives 2, that tile's edge.
        var place = (levelView.contentChild.Transform.ToLocal(world) - levelView.offset) * Level.TILE_SIZE;
        return (place.X + 1, place.Y + 1);
    }

    /// <summary>A finger and the tile that it holds. Its place is counted in fine cells; a tile at 0 reaches from there to 2.</summary>
    public sealed class Touch
    {
        public Tile? tile { get; set; }

        public float x { get; set; }

        public float y { get; set; }
    }
}
