/// <summary>Whatever can be chosen in a match, the direction keys lead a glove to all of it.</summary>
public sealed class ChoiceTests
{
    private const float LongestMatch = 150;

    private static readonly HandKey[] Directions = [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    // Games are found in loaded assemblies only.
    static ChoiceTests() => System.Reflection.Assembly.Load("Games");

    public static TheoryData<string> Games => [.. Catalogue.All.Select(game => game.id)];

    [Theory]
    [MemberData(nameof(Games))]
    public void DirectionKeysLeadFromEachChoiceToAllOthers(string id)
    {
        foreach (var window in new[] { new Vector2(1920, 1080), Screen.Size })
        {
            Display.WindowSize = window;
            var catalogue = new ShellCatalogue();
            using var match = new StagedMatch(catalogue, catalogue.Games.First(game => game.Id == id), StageOptions.Parse([id]));
            if (Scenes.FindAll<ChoosingKeys>(includeInactive: true).TrueForAll(hand => hand.Choices is null)) return;
            while (match.Ending is null && match.Now < LongestMatch)
            {
                match.PlayUntil(match.Now + 0.5f);
                foreach (var hand in Scenes.FindAll<ChoosingKeys>()) AssertAllIsReached(hand);
            }
        }
    }

    private static void AssertAllIsReached(ChoosingKeys hand)
    {
        // Of a card and the place below it, a finger touches the same.
        var choices = hand.Offered.DistinctBy(choice => Screen.PlaceOf(choice, hand.Camera)).ToList();
        foreach (var start in choices)
        {
            var reached = new HashSet<SceneObject> { start };
            var last = new Queue<SceneObject>(reached);
            while (last.TryDequeue(out var from))
            {
                foreach (var next in Directions.Select(key => hand.NextTo(from, key.Way)).OfType<SceneObject>().Where(reached.Add)) last.Enqueue(next);
            }

            Assert.All(choices, choice => Assert.True(IsSamePlace(choice), $"No way from {Describe(start)} to {Describe(choice)}."));
            bool IsSamePlace(SceneObject choice) => reached.Any(other => Screen.PlaceOf(other, hand.Camera) == Screen.PlaceOf(choice, hand.Camera));
        }

        string Describe(SceneObject choice) => $"{choice.Name} at {Screen.PlaceOf(choice, hand.Camera)}";
    }
}
