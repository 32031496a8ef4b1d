/// <summary>What people's random errors need. They draw from a source of their own, so that the match keeps its seed.</summary>
internal static class Chance
{
    /// <summary>How much the times of one person differ, as a share.</summary>
    private const float Spread = 0.2f;

    extension(Random random)
    {
        public bool Happens(float probability) => random.NextSingle() < probability;

        public float Normal(float deviation = 1) =>
            deviation * MathF.Sqrt(-2 * MathF.Log(1 - random.NextSingle())) * MathF.Cos(MathF.Tau * random.NextSingle());

        /// <summary>A time around the given one; some are much longer, none much shorter.</summary>
        public float Time(float typical) => typical * MathF.Exp(random.Normal(Spread));

        public Vector2 Around(Vector2 place, float deviation) => place + new Vector2(random.Normal(deviation), random.Normal(deviation));

        public T Pick<T>(IReadOnlyList<T> choices) => choices[random.Next(choices.Count)];
    }
}
