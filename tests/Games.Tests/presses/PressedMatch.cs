using Corvane.NPlayers.Throw;
using Corvane.Shared.NPlayers;

/// <summary>
/// A match that is opened again and again, each time with other presses. It repeats itself otherwise, so what looks
/// different is their answer.
/// </summary>
internal sealed class PressedMatch(string id, bool cpu, Side side)
{
    /// <summary>With other beginners, and other luck.</summary>
    private const int Openings = 8;

    /// <summary>Frames in which somebody has to be able to act.</summary>
    private const int LongestWait = 2100;

    /// <summary>Frames from the moment when somebody may act to their first press.</summary>
    private const int Reaction = 30;

    /// <summary>Frames from one press of somebody who goes on pressing to the next.</summary>
    private const int Rhythm = 24;

    private readonly WindowHands hands = new();
    private Moment[]? untouched;
    private int opening = -1;
    private bool isFresh;

    /// <summary>What the side is shown when it comes to act.</summary>
    public HandLesson Lesson { get; private set; } = null!;

    /// <summary>The side's keys lead a glove, which touches whatever it is led to.</summary>
    public bool HasGlove { get; private set; }

    /// <summary>It could hop elsewhere: there is more than, for instance, a die.</summary>
    public bool HasChoice { get; private set; }

    private static bool HasBegun => Controller.Instance.gameScene is { } scene
        && (scene.Get<ControllerLivello>()?.inizializzato ?? scene.Get<LevelController>()!.inited);

    /// <summary>Goes on to the next opening in which the side comes to act. False when there are no more.</summary>
    public bool OpenNext()
    {
        untouched = null;
        while (++opening < Openings)
        {
            if (!TryOpen()) continue;
            Lesson = Hands.LessonFor(side);
            var gloves = Scenes.FindAll<HandBinding>().Where(hand => hand.Side == side && hand.Enabled && hand is ChoosingKeys or PointerKeys).ToList();
            HasGlove = gloves.Count > 0;
            HasChoice = !gloves.OfType<HopKeys>().Any(hand => hand.Choices?.Invoke().Count() <= 1);
            return true;
        }

        return false;
    }

    /// <summary>Whether the strokes change anything within that many frames.</summary>
    /// <param name="gloveCounts">It is enough that the glove goes elsewhere.</param>
    /// <param name="before">What is done without them, too; usually nothing.</param>
    /// <param name="answering">The side whose things answer first; none when only things of nobody do.</param>
    public bool IsAnswered(IEnumerable<Stroke> strokes, int frames, bool gloveCounts, out Side? answering, IEnumerable<Stroke>? before = null)
    {
        var expected = before is null ? untouched ??= Play([], frames) : Play([.. before], frames);
        Reopen(expected[0]);
        Stroke[] all = [.. before ?? [], .. strokes];
        var isAnswered = false;
        answering = null;
        for (var frame = 0; frame < frames && answering is null; frame++)
        {
            PlayFrame(frame, all);
            var changes = expected[frame + 1].FindChanges().Where(thing => gloveCounts || !IsGlove(thing)).ToList();
            isAnswered |= changes.Count > 0;

            // A few of the other side's things may react at once.
            answering = changes.Select(Owners.Of).Where(owner => owner is not null).GroupBy(owner => owner).MaxBy(owned => owned.Count())?.Key;
        }

        return isAnswered;
    }

    private static bool IsGlove(SceneObject thing) => thing.Transform.Parent?.Owner.Name == "Glove";

    private Moment[] Play(Stroke[] strokes, int frames)
    {
        if (!isFresh) TryOpen();
        var moments = new Moment[frames + 1];
        moments[0] = new Moment();
        for (var frame = 0; frame < frames; frame++)
        {
            PlayFrame(frame, strokes);
            moments[frame + 1] = new Moment();
        }

        return moments;
    }

    /// <summary>Some games deal their courts from a bag, so that it takes a while until the same one comes again.</summary>
    private void Reopen(Moment first)
    {
        for (var tries = 0; tries < 30; tries++)
        {
            TryOpen();
            if (!first.FindChanges().Any()) return;
        }

        var differing = first.FindChanges().Select(thing => thing.Name).Distinct();
        Assert.Fail($"{id} doesn't repeat itself: {string.Join(", ", differing)}.");
    }

    private void PlayFrame(int frame, Stroke[] strokes)
    {
        isFresh = false;
        foreach (var stroke in strokes)
        {
            if (stroke.Finger is { } place) hands.Slide(place, frame - stroke.Start, stroke.Length);
            else if (stroke.Start == frame) hands.Press(KeyOf(stroke.Key));
            else if (stroke.End == frame) hands.Release(KeyOf(stroke.Key));
        }

        EngineLoop.PlayFrame();
    }

    /// <summary>One person may use either hand. In a wide window they use blue's.</summary>
    private Key KeyOf(HandKey key) => Hands.KeyOf(cpu && Display.IsWideForGames ? Side.Blue : side, key);

    private bool TryOpen()
    {
        Match.Open<Component>(id, cpu, seed: opening);
        Controller.Instance.LetBegin(opening % 2 == 0 ? side : side.Other);

        // Its first matches show more than later ones.
        ThrowUser.instance.numberOfMatches = 0;
        for (var frame = 0; frame < LongestWait; frame++)
        {
            EngineLoop.PlayFrame();
            if (!HasBegun) continue;
            if (side.CanAct)
            {
                for (var rest = 0; rest < Reaction; rest++) EngineLoop.PlayFrame();
                return isFresh = side.CanAct;
            }

            // Until then, whoever is in turn plays as well as somebody can who knows one key.
            if (Hands.InTurn is not { IsComputer: false } other || frame % Rhythm != 0) continue;
            hands.Press(Hands.KeyOf(other, HandKey.Action));
            hands.Release(Hands.KeyOf(other, HandKey.Action));
        }

        return false;
    }
}
