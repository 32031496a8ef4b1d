/// <summary>
/// One finger of a person who knows nothing of the game: it taps, swipes, and holds a stick that it pushes about. In
/// board games it mostly taps what has one of the <see cref="StageTags"/>, and where there is a thing to carry, it mostly
/// drags that to a place to drop it.
/// </summary>
internal sealed class RandomFinger(int id, Rect area, Random random, Func<Vector2, bool> isForbidden, int longestRest = 40)
{
    private readonly Queue<Vector2?> path = [];
    private bool down;

    /// <summary>Once before each frame.</summary>
    public void Move()
    {
        if (path.Count == 0) PlanNext();
        if (path.Dequeue() is not { } position)
        {
            Lift();
            return;
        }

        if (down) Fingers.Move(id, position);
        else Fingers.Press(id, position);
        down = true;
    }

    /// <summary>Gives up what it was doing.</summary>
    public void Rest()
    {
        path.Clear();
        Lift();
    }

    private void Lift()
    {
        if (down) Fingers.Release(id);
        down = false;
    }

    private void PlanNext()
    {
        var start = FreePoint();
        switch (random.Next(10))
        {
            case < 5:
                Stay(InvitingPoint() ?? start, random.Next(2, 9));
                break;
            case < 8:
                Swipe(AnyTagged(StageTags.ThingToCarry) ?? start, AnyTagged(StageTags.PlaceToDrop) ?? FreePoint(), random.Next(6, 30));
                break;
            default:
                PushStick(start);
                break;
        }

        for (var rest = random.Next(3, longestRest); rest > 0; rest--) path.Enqueue(null);
    }

    private void Stay(Vector2 point, int frames)
    {
        for (; frames > 0; frames--) path.Enqueue(point);
    }

    private void Swipe(Vector2 from, Vector2 to, int frames)
    {
        for (var i = 0; i <= frames; i++) path.Enqueue(Vector2.Lerp(from, to, i / (float)frames));
    }

    private void PushStick(Vector2 middle)
    {
        var knob = middle;
        for (var pushes = random.Next(2, 8); pushes > 0; pushes--)
        {
            var next = middle + Rotations.Direction(random.NextSingle() * 360) * 110;
            Swipe(knob, next, 5);
            Stay(next, random.Next(5, 30));
            knob = next;
        }
    }

    /// <summary>None under a question.</summary>
    private Vector2? InvitingPoint() => Question.Newest is not null ? null : AnyTagged(Scenes.FindTagged(StageTags.PlaceToGo).Count > 0 ? StageTags.PlaceToGo : StageTags.MovablePiece);

    private Vector2? AnyTagged(string tag)
    {
        var choices = Scenes.FindTagged(tag);
        if (choices.Count == 0 || random.Next(5) == 0) return null;
        var point = Camera.Main?.WorldToScreen(choices[random.Next(choices.Count)].Transform.Position);
        return point is { } place && isForbidden(place) ? null : point;
    }

    private Vector2 FreePoint()
    {
        // What asks a question over a match stands anywhere in the window.
        var room = Question.Newest is null ? area : Screen.Window;
        Vector2 point;
        do point = new Vector2(room.X + random.NextSingle() * room.Width, room.Y + random.NextSingle() * room.Height);
        while (isForbidden(point));
        return point;
    }
}
