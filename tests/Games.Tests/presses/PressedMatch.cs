using SDL;
using Corvane.Shared.NPlayers;

/// <summary>
/// A match that is opened again and again, each time with other presses. It repeats itself otherwise, so what looks
/// different is their answer.
/// </summary>
internal sealed class PressedMatch(string id, bool cpu, Side side)
{
    private const int Openings = 8;

    /// <summary>Here and below: in frames.</summary>
    private const int LongestWait = 1200;

    /// <summary>From the moment when somebody may act to their first press.</summary>
    private const int Reaction = 30;

    private readonly WindowHands hands = new();
    private readonly Dictionary<(int Frames, string Before), Moment[]> withoutPress = [];
    private int opening = -1;

    private static bool HasBegun => Controller.Instance.gameScene is { } scene
        && (scene.Get<ControllerLivello>()?.inizializzato ?? scene.Get<LevelController>()!.inited);

    /// <summary>Opens another one, until the side comes to act. False when there are no more.</summary>
    public bool OpenNext()
    {
        withoutPress.Clear();
        while (++opening < Openings)
        {
            if (TryOpen()) return true;
        }

        return false;
    }

    /// <summary>
    /// What the strokes change: the side whose things answer first; none when only things of nobody do. Without an answer
    /// within that many frames it is false.
    /// </summary>
    /// <param name="before">Strokes that are no part of the question.</param>
    public bool IsAnswered(Stroke[] before, Stroke[] strokes, int frames, bool gloveCounts, out Side? answering)
    {
        var expected = PlayWithout(before, frames);
        Reopen(expected[0]);
        var isAnswered = false;
        answering = null;
        for (var frame = 0; frame < frames && answering is null; frame++)
        {
            PlayFrame(frame, [.. before, .. strokes]);
            var changes = expected[frame + 1].FindChanges().Where(thing => gloveCounts || !IsGlove(thing)).ToList();
            isAnswered |= changes.Count > 0;

            // The other side's things may react at once, but only few of them.
            answering = changes.Select(Owners.Of).Where(owner => owner is not null).GroupBy(owner => owner).MaxBy(owned => owned.Count())?.Key;
        }

        return isAnswered;
    }

    private static bool IsGlove(SceneObject thing) => thing.Transform.Parent?.Owner.Name == "Glove";

    private Moment[] PlayWithout(Stroke[] before, int frames)
    {
        var played = (frames, string.Concat(before));
        if (withoutPress.TryGetValue(played, out var moments)) return moments;
        TryOpen();
        moments = new Moment[frames + 1];
        moments[0] = new Moment();
        for (var frame = 0; frame < frames; frame++)
        {
            PlayFrame(frame, before);
            moments[frame + 1] = new Moment();
        }

        return withoutPress[played] = moments;
    }

    /// <summary>Some games deal their courts from a bag, so that it takes a while until the same one comes again.</summary>
    private void Reopen(Moment first)
    {
        for (var tries = 0; tries < 30; tries++)
        {
            TryOpen();
            if (!first.FindChanges().Any()) return;
        }

        Assert.Fail($"{id} doesn't repeat itself.");
    }

    private void PlayFrame(int frame, Stroke[] strokes)
    {
        foreach (var stroke in strokes)
        {
            if (stroke.Finger is { } place) MoveFinger(stroke, place, frame);
            else if (stroke.Start == frame) hands.Press(KeyOf(stroke.Key));
            else if (stroke.End == frame) hands.Release(KeyOf(stroke.Key));
        }

        EngineLoop.PlayFrame();
        Assert.False(UserInterface.IsChosenByKeys, $"{id}: a key of {side} reaches the menu.");
    }

    private void MoveFinger(Stroke stroke, Vector2 place, int frame)
    {
        var slid = place + new Vector2(0, 8 * Math.Min(frame - stroke.Start, 10));
        if (stroke.Start == frame) hands.Touch(SDL_EventType.SDL_EVENT_FINGER_DOWN, place);
        else if (stroke.End == frame) hands.Touch(SDL_EventType.SDL_EVENT_FINGER_UP, slid);
        else if (stroke.Start < frame && frame < stroke.End) hands.Touch(SDL_EventType.SDL_EVENT_FINGER_MOTION, slid);
    }

    /// <summary>One person may use either hand. In a wide window they use blue's.</summary>
    private Key KeyOf(HandKey key) => Hands.KeyOf(cpu && Screen.IsWide ? Side.Blue : side, key);

    private bool TryOpen()
    {
        EngineLoop.Reset();
        Scenes.Load("Gioco");
        while (GameView.instance.GetNextStartingPlayer().Side == (Side)(((int)side + opening) % 2))
        {
        }

        Randomness.Seed(opening);
        Controller.Instance.LaunchAtOnce(Catalogue.All.First(entry => entry.id == id), Difficolta.Medium, cpu, solo: false);
        for (var frame = 0; frame < LongestWait; frame++)
        {
            EngineLoop.PlayFrame();
            if (!HasBegun) continue;
            if (side.CanAct)
            {
                for (var rest = 0; rest < Reaction; rest++) EngineLoop.PlayFrame();
                return side.CanAct;
            }

            // Until then, whoever is in turn plays as well as somebody can who knows one key.
            if (Hands.InTurn is not { } other || other.IsComputer) continue;
            if (frame % 36 == 0) hands.Press(Hands.KeyOf(other, HandKey.Action));
            if (frame % 36 == 6) hands.Release(Hands.KeyOf(other, HandKey.Action));
        }

        return false;
    }
}
