/// <summary>Lets those be heard whose mood changes, though not every time and never all at once.</summary>
internal static class MoodVoices
{
    /// <summary>Not every hit hurts aloud.</summary>
    private const int PassingMoodsPerVoice = 3;

    private static readonly Dictionary<(Mood Mood, Head Head), AudioClip[]> Clips = [];
    private static readonly Dictionary<Mood, float> LastTimes = [];
    private static int passingMoods;
    private static int spoken;

    public static void Tell(Mood before, Mood now, Head head, bool lasts)
    {
        if (now == Mood.Awake && before != Mood.Asleep) return;
        if (!lasts && passingMoods++ % PassingMoodsPerVoice != 0) return;

        // Sleepers are many, and they fall asleep again and again.
        var (volume, pause) = now switch { Mood.Asleep => (0.15f, 15), Mood.Awake => (0.3f, 15), _ => (1f, 0.5f) };
        if (LastTimes.TryGetValue(now, out var last) && Clock.PlayNow >= last && Clock.PlayNow < last + pause) return;
        LastTimes[now] = Clock.PlayNow;
        if (!Clips.TryGetValue((now, head), out var clips)) Clips.Add((now, head), clips = VoicesOf(now, head));
        clips[spoken++ % clips.Length].Play(volume: volume);
    }

    private static AudioClip[] VoicesOf(Mood mood, Head head) => mood switch
    {
        Mood.Asleep => [Voices.Snore(head)],
        Mood.Awake => [Voices.Yawn(head)],
        Mood.Ouch => [Voices.Ouch(head)],
        _ => [Voices.Hooray(head), Voices.Giggle(head), Voices.Laugh(head)],
    };
}
