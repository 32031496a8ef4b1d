using System.Collections;

/// <summary>A side's hand on the keyboard. It does with the game's keys what a finger would do on the screen.</summary>
internal sealed class KeyHand(Side side, Skill skill, Random random) : Hand(side, skill, random)
{
    private const float HitLength = 0.07f;

    /// <summary>Seconds after which nobody tries to get nearer.</summary>
    private const float Patience = 3;

    /// <summary>In the playfield's pixels: nobody steers nearer than this.</summary>
    private const float Near = 12;

    /// <summary>In the playfield's pixels, too.</summary>
    private const float RunUp = 150;

    /// <summary>Nearer than any two things that a glove hops between.</summary>
    private const float SameThing = 26;

    /// <summary>The sine of the angle from which on a way counts as slanting.</summary>
    private const float Slant = 0.38f;

    private readonly HashSet<HandKey> held = [];
    private float nextChange;

    private IEnumerable<HandBinding> Bindings => Scenes.FindAll<HandBinding>().Where(binding => binding.Enabled && binding.Side == Side);

    private HandBinding? Glove => Bindings.FirstOrDefault(binding => binding is PointerKeys or ChoosingKeys);

    public override void Steer(SceneObject thing, Vector2 point)
    {
        if (Bindings.Any(binding => binding is { Gesture: HandGesture.Hold } or StickKeys && binding.Keys.Contains(HandKey.Action))) Hold(HandKey.Action, true);
        if (Screen.PlaceOf(thing) is { } place) Push(point - place);
    }

    public override void Hover(Vector2 point)
    {
        if (Glove is { } glove) Push(point - glove.Tip);
    }

    public override void LetGo()
    {
        foreach (var key in held.ToList()) Hold(key, false);
    }

    protected override IEnumerator Tapping(Vector2 point)
    {
        LetGo();
        var key = HandKey.Action;
        if (Glove is { } glove)
        {
            for (var way = Reaching(glove, point); way.MoveNext();) yield return null;
        }
        else if (Bindings.Where(binding => binding.Keys.Count() == 1).MinBy(binding => Vector2.Distance(binding.Tip, point)) is { } nearest)
        {
            key = nearest.Keys.Single();
        }

        for (var hit = Hitting(key); hit.MoveNext();) yield return null;
    }

    protected override IEnumerator Holding(Vector2 point, Func<bool> isTime)
    {
        LetGo();
        Hold(HandKey.Action, true);
        yield return null;
        while (!isTime()) yield return null;
        Hold(HandKey.Action, false);
    }

    protected override IEnumerator Dragging(Vector2 from, Vector2 to, float hold, Func<bool> isTime)
    {
        LetGo();
        if (Glove is not { } glove) yield break;
        for (var way = Reaching(glove, from); way.MoveNext();) yield return null;
        Hold(HandKey.Action, true);
        yield return null;
        if (!glove.IsTouching)
        {
            // The first key of a match only shows the glove.
            for (var hit = Hitting(HandKey.Action); hit.MoveNext();) yield return null;
            Hold(HandKey.Action, true);
            yield return null;
        }

        for (var way = Reaching(glove, to); way.MoveNext();) yield return null;
        for (var frames = Frames(hold); frames > 0; frames--) yield return null;
        while (!isTime()) yield return null;
        Hold(HandKey.Action, false);

        // What it let go of lies there in the next frame.
        yield return null;
    }

    /// <summary>Brings it below or above the target first, and back if there is no room for the run-up.</summary>
    protected override IEnumerator Throwing(Vector2 from, Vector2 target, float speed)
    {
        LetGo();
        if (Glove is not PointerKeys glove) yield break;
        for (var way = Reaching(glove, from); way.MoveNext();) yield return null;
        Hold(HandKey.Action, true);
        yield return null;
        var up = MathF.Sign(target.Y - from.Y);
        var room = up > 0 ? glove.Area.Top - from.Y : from.Y - glove.Area.Y;
        for (var way = Reaching(glove, new Vector2(target.X, from.Y - up * MathF.Max(0, RunUp - room))); way.MoveNext();) yield return null;
        Hold(up > 0 ? HandKey.Up : HandKey.Down, true);

        // They let go when it is fast enough, a moment too early or too late.
        var slip = Random.Normal(Skill.Timing) / Clock.FrameLength;
        var (place, pace, gain) = (glove.Tip, 0f, 0f);
        for (var end = Clock.RealNow + Patience; Clock.RealNow < end && pace - gain * slip < speed * Clock.FrameLength;)
        {
            yield return null;
            var now = Vector2.Distance(place, glove.Tip);
            (place, pace, gain) = (glove.Tip, now, now - pace);
        }

        LetGo();
        yield return null;
    }

    private IEnumerator Reaching(HandBinding glove, Vector2 point)
    {
        var end = Clock.RealNow + Patience;
        var isStuck = false;
        while (Clock.RealNow < end)
        {
            var way = Screen.Upright(point - glove.Tip);
            if (glove is PointerKeys || (glove is not HopKeys && held.Contains(HandKey.Action)))
            {
                if (way.Length() < 2 * Near && held.All(key => key == HandKey.Action)) yield break;
                Push(point - glove.Tip);
                yield return null;
                continue;
            }

            // The only thing is taken by the first direction.
            if (way.Length() < SameThing || glove.IsTouching) yield break;
            var before = glove.Tip;
            var key = MathF.Abs(way.X) > MathF.Abs(way.Y) != isStuck
                ? way.X > 0 ? HandKey.Right : HandKey.Left
                : way.Y > 0 ? HandKey.Up : HandKey.Down;
            for (var hit = Hitting(key); hit.MoveNext();) yield return null;
            isStuck = glove.Tip == before;
        }

        foreach (var key in held.Where(key => key != HandKey.Action).ToList()) Hold(key, false);
    }

    /// <summary>Presses a key, lets go of it, and is ready for the next one.</summary>
    private IEnumerator Hitting(HandKey key)
    {
        Hold(key, true);
        for (var frames = Frames(HitLength); frames > 0; frames--) yield return null;
        Hold(key, false);
        for (var frames = Frames(HitLength); frames > 0; frames--) yield return null;
    }

    /// <summary>Holds the directions that lead there. Fingers that have just changed keys need a moment to change them again.</summary>
    private void Push(Vector2 way)
    {
        if (Clock.RealNow < nextChange) return;
        way = Screen.Upright(way);
        var least = MathF.Max(Near, Slant * way.Length());
        var changed = Hold(HandKey.Up, way.Y > least) | Hold(HandKey.Down, way.Y < -least)
            | Hold(HandKey.Right, way.X > least) | Hold(HandKey.Left, way.X < -least);
        if (changed) nextChange = Clock.RealNow + Random.Time(Skill.Timing);
    }

    /// <summary>True when that changes something.</summary>
    private bool Hold(HandKey key, bool down)
    {
        if (!(down ? held.Add(key) : held.Remove(key))) return false;
        if (down) Keyboard.Press(Hands.KeyOf(Side, key));
        else Keyboard.Release(Hands.KeyOf(Side, key));
        return true;
    }
}
