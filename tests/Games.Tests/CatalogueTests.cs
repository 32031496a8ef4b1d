using System.Reflection;

/// <summary>Every game, in every mode and at every strength, played to its end by people who know nothing of it.</summary>
public sealed class CatalogueTests
{
    private const float LongestMatch = 3600;

    // Games are found in loaded assemblies only.
    static CatalogueTests() => Assembly.Load("Games");

    public static TheoryData<string, string, string> Matches()
    {
        var matches = new TheoryData<string, string, string>();
        foreach (var game in new ShellCatalogue().Games)
        {
            foreach (var mode in game.Modes)
            {
                string[] strengths = mode is PlayMode.Two or PlayMode.World ? ["medium"] : ["easy", "medium", "hard"];
                foreach (var strength in strengths) matches.Add(game.Id, mode.ToString().ToLowerInvariant(), strength);
            }
        }

        return matches;
    }

    [Fact]
    public void TheCatalogueNamesNothingThatIsMissing()
    {
        using var errors = new LoggedErrors();
        Assert.NotEmpty(Catalogue.Read());
        Assert.Equal(0, errors.Number);
    }

    /// <summary>Most films hold drawings in the drawing library's own form, which its next version may refuse.</summary>
    [Fact]
    public void TheFilmOfEachGameCanBeShown()
    {
        foreach (var game in new ShellCatalogue().Games)
        {
            using var film = FilmFile.Find(game.Card);
            Assert.True(film is not null, $"{game.Id} has no film. ./judge {game.Id} --film makes it.");
            var problem = Record.Exception(() => film.Read().Dispose());
            Assert.True(problem is null, $"{game.Id}: {problem?.Message} ./judge --film makes the films anew.");
        }
    }

    [Theory]
    [MemberData(nameof(Matches))]
    public void AMatchEndsProperly(string id, string mode, string strength)
    {
        var catalogue = new ShellCatalogue();
        var options = StageOptions.Parse([id, "--mode", mode, "--difficulty", strength, "--seed", "7"]);
        var game = catalogue.Games.First(game => game.Id == id);
        using var match = new StagedMatch(catalogue, game, options);
        var hands = new WindowHands();
        while (match.Ending is null && match.Now < LongestMatch)
        {
            match.PlayFrame();
            if (Controller.Instance.vinto || Question.Newest is not null) continue;
            hands.PressMenuKey();
            Assert.True(UserInterface.ChosenByKeys is null, $"After {match.Now:0.0} s, keys reach the menu.");
        }

        // A puzzle for one person waits as long as they need, and these never find the end. Nor do two blind slingers, who send back
        // whatever comes, two who throw snowballs anywhere, or blind eaters, who lose more sushi than they catch.
        var isEndless = game.Modes is [PlayMode.Solo] || (id, mode) is ("48_SLINGPUCK" or "50_THROW", "two") || id == "83_SUSHI";
        Assert.True(isEndless || match.Ending is not null, $"Still running after {LongestMatch} s. If random people never end this game, add it to isEndless.");
        Assert.Equal(0, match.Errors);

        // A king or the black ball decides, whoever has more.
        var isDecidedAtOnce = id is "5_SCACCHI" or "32_CHESS2" or "54_POOL";
        var hud = Controller.Instance.hud;
        var isWrong = Controller.Instance.Winner is { } winner && hud.Goal.Compare(hud.ScoreOf(winner), hud.ScoreOf(winner.Inverso())) < 0;
        Assert.True(isDecidedAtOnce || !isWrong, $"{match.Ending}, with the worse score. If something else decides this game, add it to isDecidedAtOnce.");

        // Only chance lets them beat the strongest computer.
        var isLucky = id is "6_POPIT" or "13_ROCKPAPER" or "96_BOMBARDA" or "54_POOL" or "58_BACKGAMMON" or "59_SNAKELADDERS"
            or "53_ANIMALTOWER_BRAINROT" or "51_WRESTLE" or "71_BALLHIT" or "73_SOCCER_PHYSICS";
        var isBeaten = (mode, strength) == ("cpu", "hard") && match.Ending?.StartsWith("BLUE wins", StringComparison.Ordinal) != true;
        Assert.True(isLucky || !isBeaten, $"{match.Ending} at random against the strongest computer. If chance decides this game, add it to isLucky.");
    }
}
