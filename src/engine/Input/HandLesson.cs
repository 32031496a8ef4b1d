namespace Engine;

/// <summary>What a card shows a side: its keys, and what a finger would do in their place.</summary>
/// <param name="Keys">All that count.</param>
/// <param name="Moves">One after the other.</param>
public sealed record HandLesson(IReadOnlyList<HandKey> Keys, IReadOnlyList<HandMove> Moves)
{
    /// <summary>What somebody does who has all of these. Who steers and shoots, steers first.</summary>
    public static HandLesson Of(IEnumerable<HandBinding> hand, FieldView view)
    {
        var lessons = hand
            .Where(binding => !binding.IsExtra)
            .Select(binding => (Keys: binding.KeysIn(view).ToList(), Moves: binding.MovesIn(view).ToList()))
            .OrderBy(lesson => lesson.Keys.Contains(HandKey.Action))
            .ToList();
        return new HandLesson(
            [.. lessons.SelectMany(lesson => lesson.Keys).Distinct().Order()],

            // One digit stands for all.
            [.. lessons.SelectMany(lesson => lesson.Moves).Where(move => move.Keys is not [> HandKey.Digit1 and <= HandKey.Digit9])]);
    }
}
