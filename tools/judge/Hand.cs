using System.Collections;

/// <summary>A person's hand: on the screen, on the mouse or on the keys. It takes its time, and does not always hit.</summary>
internal abstract class Hand(Side side, Skill skill, Random random)
{
    private IEnumerator? motion;

    /// <summary>On its way to something, or pressing it.</summary>
    public bool Busy => motion is not null;

    protected Side Side => side;

    protected Skill Skill => skill;

    protected Random Random => random;

    /// <summary>Goes to a point of the playfield and touches it for a moment.</summary>
    public void Tap(Vector2 point) => motion = Tapping(point);

    /// <summary>Takes up what lies at a point and brings it to another.</summary>
    /// <param name="hold">Seconds before it lets go there, for what only follows slowly.</param>
    /// <param name="isTime">After them it waits for this.</param>
    public void Drag(Vector2 from, Vector2 to, float hold = 0, Func<bool>? isTime = null) =>
        motion = Dragging(from, to, hold, isTime ?? (static () => true));

    /// <summary>Touches a point of the playfield until it is time to let go.</summary>
    public void Hold(Vector2 point, Func<bool> isTime) => motion = Holding(point, isTime);

    /// <summary>Takes up what lies at a point, swings it towards another and lets it fly there.</summary>
    /// <param name="speed">What they want it to have, in the playfield's pixels a second.</param>
    /// <param name="start">Where they carry it first, to throw it from there.</param>
    public void Throw(Vector2 from, Vector2 target, float speed, Vector2? start = null) =>
        motion = Throwing(from, start ?? from, target, speed);

    /// <summary>Holds a thing that follows the hand, and brings it nearer to a point. To be called in every frame.</summary>
    public abstract void Steer(SceneObject thing, Vector2 point);

    /// <summary>Follows something that it will tap soon, without touching it. To be called in every frame.</summary>
    public abstract void Hover(Vector2 point);

    /// <summary>Lets go of what it steers.</summary>
    public abstract void LetGo();

    /// <summary>Once a frame.</summary>
    public virtual void Move()
    {
        if (motion is { } running && !running.MoveNext() && motion == running) motion = null;
    }

    /// <summary>Each step takes a frame.</summary>
    protected abstract IEnumerator Tapping(Vector2 point);

    protected abstract IEnumerator Holding(Vector2 point, Func<bool> isTime);

    protected abstract IEnumerator Dragging(Vector2 from, Vector2 to, float hold, Func<bool> isTime);

    protected abstract IEnumerator Throwing(Vector2 from, Vector2 start, Vector2 target, float speed);

    /// <summary>Frames that a movement takes this time.</summary>
    protected int Frames(float seconds) => (int)MathF.Round(random.Time(seconds) / Clock.FrameLength);
}
