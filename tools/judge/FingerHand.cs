using System.Collections;

/// <summary>A finger on the screen, or a mouse, which is a finger for the games.</summary>
internal sealed class FingerHand(Side side, Skill skill, Random random) : Hand(side, skill, random)
{
    private const float TapLength = 0.07f;

    /// <summary>Seconds of a swing before it lets go.</summary>
    private const float SwingLength = 0.3f;

    private readonly int finger = IdOf(side);
    private readonly Wander error = new(random, skill.Scatter);
    private Vector2 place = Screen.MiddleOf(side);
    private bool down;

    public static int IdOf(Side side) => 1 + (int)side;

    public override void Steer(SceneObject thing, Vector2 point)
    {
        if (!down && Screen.PlaceOf(thing) is { } hold)
        {
            // A stick that isn't seen comes to the finger.
            place = thing.Get<JoystickMobile>() is { picture.Active: false } ? Screen.MiddleOf(Side) : hold;
            point += place - hold;
        }

        Touch(Nearer(point));
    }

    public override void Hover(Vector2 point)
    {
        LetGo();
        place = Nearer(point);
    }

    public override void LetGo()
    {
        if (down) Fingers.Release(finger);
        down = false;
    }

    protected override IEnumerator Tapping(Vector2 point)
    {
        for (var way = Reaching(point); way.MoveNext();) yield return null;
        for (var frames = Frames(TapLength); frames > 0; frames--) yield return null;
        LetGo();

        // What it tapped answers in the next frame.
        yield return null;
    }

    protected override IEnumerator Holding(Vector2 point, Func<bool> isTime)
    {
        for (var way = Reaching(point); way.MoveNext();) yield return null;
        while (!isTime()) yield return null;
        LetGo();
    }

    protected override IEnumerator Dragging(Vector2 from, Vector2 to, float hold, Func<bool> isTime)
    {
        for (var way = Reaching(from); way.MoveNext();) yield return null;
        yield return null;
        for (var way = Carrying(to); way.MoveNext();) yield return null;
        for (var frames = Frames(hold); frames > 0; frames--) yield return null;
        while (!isTime()) yield return null;
        LetGo();

        // What it let go of lies there in the next frame.
        yield return null;
    }

    protected override IEnumerator Throwing(Vector2 from, Vector2 start, Vector2 target, float speed)
    {
        for (var way = Reaching(from); way.MoveNext();) yield return null;
        yield return null;
        if (start != from)
        {
            for (var way = Carrying(start); way.MoveNext();) yield return null;
        }

        speed *= 1 + Random.Normal(Skill.Misjudges);
        var swing = Random.Around(Vector2.Normalize(target - place) * speed * SwingLength, Skill.Scatter);
        var steps = Frames(SwingLength);
        for (var step = 1; step <= steps; step++)
        {
            // At full speed after half of the swing.
            Touch(place + swing / steps * MathF.Min(1, 2f * step / steps));
            yield return null;
        }

        LetGo();
    }

    /// <summary>Where it is a frame later on its way to a point.</summary>
    private Vector2 Nearer(Vector2 point)
    {
        error.Move();
        var way = point + error.Now - place;
        var step = Skill.HandSpeed * Clock.FrameLength;
        return place + way * MathF.Min(1, step / MathF.Max(step, way.Length()));
    }

    /// <summary>Goes there through the air, and down.</summary>
    private IEnumerator Reaching(Vector2 point)
    {
        LetGo();
        for (var frames = Frames(Skill.TravelTime(Vector2.Distance(place, point))); frames > 0; frames--) yield return null;
        Touch(Random.Around(point, Skill.Scatter));
    }

    /// <summary>Brings what it holds there.</summary>
    private IEnumerator Carrying(Vector2 to)
    {
        var from = place;
        to = Random.Around(to, Skill.Scatter);
        var steps = Math.Max(3, Frames(Skill.TravelTime(Vector2.Distance(from, to))));
        for (var step = 1; step <= steps; step++)
        {
            Touch(Vector2.Lerp(from, to, (1 - MathF.Cos(MathF.PI * step / steps)) / 2));
            yield return null;
        }
    }

    private void Touch(Vector2 point)
    {
        var window = Screen.Window;
        point = Vector2.Clamp(point, window.Min, window.Max);
        if (down) Fingers.Move(finger, point);
        else Fingers.Press(finger, point);
        (place, down) = (point, true);
    }
}
