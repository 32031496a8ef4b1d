using Corvane.Lumira.Views;
using Corvane.Shared;
using Corvane.Shared.NPlayers;

/// <summary>The collection itself, on its own main scene. Matches open at once, without the way through the menus.</summary>
internal sealed class ShellCatalogue : IStageCatalogue
{
    private GameFinishedState? finished;
    private int redWinsBefore;
    private int blueWinsBefore;

    public IReadOnlyList<StageGame> Games { get; } = [.. Catalogue.All.Select(gioco => new StageGame(gioco.id, gioco.nome.GetStringaTradotta()!, ModesOf(gioco)))];

    public string? Ending
    {
        get
        {
            var controller = Controller.Instance;
            var score = $"{controller.scrittaPuntiROSSO.Text}-{controller.scrittaPuntiBLU.Text}";
            if (controller.redWinsCount > redWinsBefore) return $"RED wins {score}";
            if (controller.blueWinsCount > blueWinsBefore) return $"BLUE wins {score}";
            if (((LumiraGameView)GameView.instance).gameOverScreen.Owner.Active) return $"over with {controller.scrittaPuntiSingle.Text} points";
            return finished is { } state ? $"{state} {score}" : null;
        }
    }

    public void StartMatch(StageGame game, StageMode mode, StageDifficulty difficulty)
    {
        EngineLoop.Reset();
        Scenes.Load("Gioco");
        finished = null;
        var controller = Controller.Instance;
        controller.MatchFinished += state => finished = state;
        (redWinsBefore, blueWinsBefore) = (controller.redWinsCount, controller.blueWinsCount);
        var gioco = Catalogue.All.First(entry => entry.id == game.Id);
        var strength = mode == StageMode.Two ? Difficolta.Medium : (Difficolta)difficulty;
        controller.LaunchAtOnce(gioco, strength, cpu: mode == StageMode.Cpu, solo: mode == StageMode.Solo);
    }

    public bool OpenMenu(string screen) => false;

    public bool IsExit(Vector2 point) => Controller.Instance.UI_gruppoUscita.Rect().ContainsScreenPoint(point);

    private static StageMode[] ModesOf(Gioco gioco)
    {
        if (gioco.isSingle) return [StageMode.Solo];
        var modes = new List<StageMode>();
        if (!gioco.disableBotMode) modes.Add(StageMode.Cpu);
        modes.Add(StageMode.Two);
        if (gioco.hasSoloMode) modes.Add(StageMode.Solo);
        return [.. modes];
    }
}
