/// <summary>The fingers of a match: one on each person's half, and one that goes everywhere.</summary>
internal sealed class RandomPeople
{
    private const int FirstId = 1;

    private static readonly Rect Everywhere = new(0, 0, Screen.Width, Screen.Height);

    /// <summary>Whoever is asked something reads it first.</summary>
    private const int FramesToRead = 60;

    private readonly List<RandomFinger> fingers = [];
    private Question? question;
    /// <summary>
    /// Frames for which the fingers still stay off the screen; at zero they play.
    /// </summary>
    private int reading;

    public RandomPeople(PlayMode mode, int seed, Func<Vector2, bool> isForbidden)
    {
        var random = new Random(seed);
        Rect[] areas = mode == PlayMode.Two
            ? [OwnHalf.Of(Side.Red), OwnHalf.Of(Side.Blue), Everywhere]
            : [OwnHalf.Of(Side.Red), Everywhere];
        // The count is read before the finger is added, so the ids run 1, 2, 3. All fingers draw
        // from one Random, so their order here decides who gets which number of the seed.
        foreach (var area in areas) fingers.Add(new RandomFinger(FirstId + fingers.Count, area, random, isForbidden));
    }

    public void Move()
    {
        if (question != Question.Newest)
        {
            question = Question.Newest;
            // A question that has gone away sets this to zero, which ends the rest at once.
            reading = question is null ? 0 : FramesToRead;
        }

        // Counted down before it is tested: of 60 frames the fingers rest for 59 and move in the
        // 60th.
        if (reading > 0) reading--;
        foreach (var finger in fingers)
        {
            if (reading > 0) finger.Rest();
            else finger.Move();
        }
    }
}
