namespace Engine;

public static class Gloves
{
    /// <summary>A glove for each side, both with the same choices.</summary>
    public static List<HopKeys> AddHopKeys(this SceneObject root, Func<IEnumerable<SceneObject>> choices) =>
        [.. Enum.GetValues<Side>().Select(side => root.Add<HopKeys>(hand =>
        {
            hand.Side = side;
            hand.Choices = choices;
        }))];
}
