using System.Collections;

/// <summary>A side's hand on the keyboard. It does with the game's keys what a finger would do on the screen.</summary>
internal sealed class KeyHand(Side side, Skill skill, Random random) : Hand(side, skill, random)
{
    private const float HitLength = 0.07f;

    /// <summary>Nobody steers nearer than this.</summary>
    private const float Tolerance = 12;

    /// <summary>A glove this near is on what it points at.</summary>
    private const float Near = 26;

    /// <summary>The sine of the angle from which on a way counts as slanting.</summary>
    private const float Slant = 0.38f;

    private readonly HashSet<HandKey> held = [];
    private float nextChange;

    private PointerKeys? Glove => Bindings<PointerKeys>().FirstOrDefault();

    public override void Steer(SceneObject thing, Vector2 point)
    {
        if (Screen.PlaceOf(thing) is { } place) Push(point - place);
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
        else if (Bindings<TapKey>().MinBy(tap => Vector2.Distance(tap.Place, point)) is { } nearest)
        {
            key = nearest.Key;
        }

        Hold(key, true);
        for (var frames = Frames(HitLength); frames > 0; frames--) yield return null;
        Hold(key, false);
    }

    protected override IEnumerator Dragging(Vector2 from, Vector2 to)
    {
        LetGo();
        if (Glove is not { } glove) yield break;
        for (var way = Reaching(glove, from); way.MoveNext();) yield return null;
        Hold(HandKey.Action, true);
        yield return null;
        for (var way = Reaching(glove, to); way.MoveNext();) yield return null;
        Hold(HandKey.Action, false);
    }

    private IEnumerable<T> Bindings<T>() where T : HandBinding => Scenes.FindAll<T>().Where(binding => binding.Side == Side);

    private IEnumerator Reaching(PointerKeys glove, Vector2 point)
    {
        point = Vector2.Clamp(point, new Vector2(glove.Area.X, glove.Area.Y), new Vector2(glove.Area.Right, glove.Area.Top));
        do
        {
            Push(point - (glove.Tip ?? glove.Place));
            yield return null;
        }
        while (Vector2.Distance(glove.Tip ?? glove.Place, point) > Near || held.Any(key => key != HandKey.Action));
    }

    /// <summary>Holds the directions that lead there. Fingers that have just changed keys need a moment to change them again.</summary>
    private void Push(Vector2 way)
    {
        if (Clock.RealNow < nextChange) return;
        if (Screen.Turned) way = new Vector2(way.Y, -way.X);
        var least = MathF.Max(Tolerance, Slant * way.Length());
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
