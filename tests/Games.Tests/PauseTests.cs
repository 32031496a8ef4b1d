using System.Reflection;

/// <summary>Whoever leaves the window for a moment comes back to the same match.</summary>
public sealed class PauseTests
{
    private const int Pauses = 12;
    private const int FramesBetweenPauses = 170;
    private const int Seed = 7;

    /// <summary>What they play on changes from match to match, so that no two are alike.</summary>
    private static readonly string[] Changing = ["68_SLOTCARS", "59_SNAKELADDERS"];

    // Games are found in loaded assemblies only.
    static PauseTests() => Assembly.Load("Games");

    public static TheoryData<string, string> Matches()
    {
        var matches = new TheoryData<string, string>();
        foreach (var game in new ShellCatalogue().Games.Where(game => !Changing.Contains(game.Id)))
        {
            foreach (var mode in game.Modes.Where(mode => mode != PlayMode.World)) matches.Add(game.Id, mode.ToString().ToLowerInvariant());
        }

        return matches;
    }

    [Theory]
    [MemberData(nameof(Matches))]
    public void PausesChangeNothing(string id, string mode)
    {
        var expected = Play(id, mode, pauses: false);
        FreshStartAttribute.Clear();
        Assert.Equal(expected, Play(id, mode, pauses: true));
    }

    /// <summary>Where everything is some seconds after each time when all fingers left the match, for a pause or for no reason.</summary>
    private static List<string> Play(string id, string mode, bool pauses)
    {
        var catalogue = new ShellCatalogue();
        var options = StageOptions.Parse([id, "--mode", mode, "--seed", $"{Seed}"]);
        using var match = new StagedMatch(catalogue, catalogue.Games.First(game => game.Id == id), options, movePeople: () => { });
        var people = new RandomPeople(match.Mode, Seed, catalogue.IsExit);
        var moments = new List<string>();
        while (moments.Count < Pauses && match.Ending is null)
        {
            Devices.AreAttended = !pauses;
            match.PlayFrame();
            Devices.AreAttended = true;
            if (!Intermission.IsOn) Fingers.CancelAll();
            do match.PlayFrame();
            while (Intermission.IsOn);

            for (var frame = 0; frame < FramesBetweenPauses; frame++)
            {
                people.Move();
                match.PlayFrame();
            }

            moments.Add(string.Join('\n', Scenes.Active.Roots.SelectMany(PlacesIn)));
        }

        return moments;
    }

    /// <summary>Without the gloves, which nobody leads here.</summary>
    private static IEnumerable<string> PlacesIn(SceneObject item) => item.Name == "Glove" || !item.Active
        ? []
        : item.Transform.Children.SelectMany(child => PlacesIn(child.Owner)).Prepend($"{item.Name} {item.Transform.Position:0.00}");
}
