using System.Collections;

/// <summary>A side's hand on the keyboard. It does with the game's keys what a finger would do on the screen.</summary>
internal sealed class KeyHand(Side side, Skill skill, Random random) : Hand(side, skill, random)
{
    private const float HitLength = 0.07f;

    /// <summary>Seconds after which nobody tries to get nearer.</summary>
    private const float Patience = 3;

    /// <summary>In the playfield's pixels: nobody steers nearer than this.</summary>
    private const float Near = 12;

    /// <summary>The run-up of a throw, in the playfield's pixels.</summary>
    private const float RunUp = 150;

    /// <summary>The sine of the angle from which on two keys are hit to hop there.</summary>
    private const float Slant = 0.38f;

    /// <summary>Seconds from one tap on the second key to the next, while a first one steers.</summary>
    private const float TapTime = 0.25f;

    // The second direction's share of the first one below which it isn't tapped, and above which it is held, too.
    private const float Straight = 0.2f;
    private const float Slanting = 0.85f;

    private static readonly HandKey[] Directions = [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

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
    protected override IEnumerator Throwing(Vector2 from, Vector2 start, Vector2 target, float speed)
    {
        LetGo();
        if (Glove is not PointerKeys glove) yield break;
        for (var way = Reaching(glove, from); way.MoveNext();) yield return null;
        Hold(HandKey.Action, true);
        yield return null;
        var up = MathF.Sign(target.Y - start.Y);
        var room = up > 0 ? glove.Area.Top - start.Y : start.Y - glove.Area.Y;
        for (var way = Reaching(glove, new Vector2(target.X, start.Y - up * MathF.Max(0, RunUp - room))); way.MoveNext();) yield return null;
        Hold(HandKeys.Towards(Screen.Upright(new Vector2(0, up))), true);

        // They let go when it is fast enough, a moment too early or too late.
        var slip = Random.Normal(Skill.Timing) / Clock.FrameLength;
        var (place, pace, gain) = (glove.Tip, 0f, 0f);
        for (var end = Clock.RealNow + Patience; Clock.RealNow < end && pace - gain * slip < speed * Clock.FrameLength;)
        {
            yield return null;
            var now = Vector2.Distance(place, glove.Tip);

            // How fast it gains speed shows from its second step on.
            (place, pace, gain) = (glove.Tip, now, pace == 0 ? 0 : now - pace);
        }

        LetGo();
        yield return null;
    }

    /// <summary>Brings a glove to a point, or to what can be chosen nearest to it.</summary>
    private IEnumerator Reaching(HandBinding glove, Vector2 point) =>
        glove is ChoosingKeys choosing && (glove is HopKeys || !held.Contains(HandKey.Action)) ? Hopping(choosing, point) : Pushing(glove, point);

    private IEnumerator Pushing(HandBinding glove, Vector2 point)
    {
        for (var end = Clock.RealNow + Patience; Clock.RealNow < end;)
        {
            var way = point - glove.Tip;
            if (way.Length() < 2 * Near && held.All(key => key == HandKey.Action)) yield break;
            Push(way);
            yield return null;
        }

        foreach (var key in held.Where(key => key != HandKey.Action).ToList()) Hold(key, false);
    }

    private IEnumerator Hopping(ChoosingKeys glove, Vector2 point)
    {
        var end = Clock.RealNow + Patience;
        var visited = new HashSet<SceneObject?>();
        while (Clock.RealNow < end && glove.Offered.MinBy(choice => Vector2.Distance(PlaceOf(choice), point)) is { } goal && goal != glove.Choice)
        {
            // Who gets nowhere, or comes back to where they were, looks at where each key leads.
            var isLost = !visited.Add(glove.Choice);
            var keys = isLost && FindKeyTo(goal, glove) is { } key ? [key] : KeysTowards(Screen.Upright(PlaceOf(goal) - PlaceOf(glove.Choice)));
            for (var hit = Hitting(keys); hit.MoveNext();) yield return null;
        }

        // What it carries comes after it.
        while (Clock.RealNow < end && glove.IsTouching && Vector2.Distance(glove.Tip, PlaceOf(glove.Choice)) > Near) yield return null;

        Vector2 PlaceOf(SceneObject? choice) => choice.Exists() && Screen.PlaceOf(choice, glove.Camera) is { } place ? place : glove.Tip;
    }

    /// <summary>The first key of the shortest way there.</summary>
    private static HandKey? FindKeyTo(SceneObject goal, ChoosingKeys glove)
    {
        if (glove.Choice is not { } start || Ways.Find(start, goal, StepsFrom) is not [var next, ..]) return null;
        return Directions.First(key => glove.NextTo(start, key.Way) == next);

        IEnumerable<(SceneObject, float)> StepsFrom(SceneObject choice) =>
            from key in Directions
            let next = glove.NextTo(choice, key.Way)
            where next is not null
            select (next, 1f);
    }

    /// <summary>The key that leads there best, and a second one where the way slants.</summary>
    private static HandKey[] KeysTowards(Vector2 way)
    {
        var first = HandKeys.Towards(way);
        var second = HandKeys.Towards(way - Vector2.Dot(way, first.Way) * first.Way);
        return Vector2.Dot(way, second.Way) > Slant * way.Length() ? [first, second] : [first];
    }

    /// <summary>Presses keys, one right after the other, lets go of them, and is ready for the next ones.</summary>
    private IEnumerator Hitting(params HandKey[] keys)
    {
        foreach (var key in keys)
        {
            Hold(key, true);
            yield return null;
        }

        for (var frames = Frames(HitLength); frames > 1; frames--) yield return null;
        foreach (var key in keys) Hold(key, false);
        for (var frames = Frames(HitLength); frames > 0; frames--) yield return null;
    }

    /// <summary>
    /// Holds the direction that leads there, and taps a second one to bend its way. Fingers that have just changed keys need a
    /// moment to change them again.
    /// </summary>
    private void Push(Vector2 way)
    {
        if (Clock.RealNow < nextChange) return;
        way = Screen.Upright(way);
        var share = float.Lerp(Straight, Slanting, Clock.RealNow / TapTime % 1);
        var least = MathF.Max(Near, share * MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)));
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
