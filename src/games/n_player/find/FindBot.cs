namespace Corvane.NPlayers.Find;

/// <summary>
/// The computer player. It doesn't look at the pictures, but thinks for a while and then errs or doesn't. The more it leads, the
/// slower it is and the more it errs.
/// </summary>
public sealed class FindBot : Component
{
    private Stack<FindItem> wrongItems = [];
    private FindItem correctItem = null!;
    private float missChance;
    private float choosingDelayCountdown;
    private int errorsInSequence;

    public FindController game { get; set; } = null!;

    /// <summary>Shows what it chose.</summary>
    public Transizione handIndicator { get; set; } = null!;

    private FindBotSettings Settings =>
        game.difficultySetting.Pick(game.settings.BotSettingsEasy, game.settings.BotSettingsMedium, game.settings.BotSettingsHard);

    /// <summary>The computer's lead as a share of the largest one, or 0.</summary>
    private float Lead => Math.Clamp(-game.GetDifferenceInScores() / (game.scoreToWin - 1f), 0, 1);

    private float Arrears => Math.Clamp(game.GetDifferenceInScores() / (game.scoreToWin - 1f), 0, 1);

    public void BeginRound()
    {
        correctItem = game.GetPlayerCommonItem(Side.Blue);
        wrongItems = new Stack<FindItem>(game.Machines[Side.Blue].Disc.SpawnedFindItems.Where(item => item != correctItem).Shuffled());
        errorsInSequence = 0;
        UpdateMissChance();
        choosingDelayCountdown = GetChoosingDelay();
    }

    protected override void OnFrame()
    {
        if (!Side.Blue.IsComputer || !game.canTap || wrongItems.Count == 0) return;
        choosingDelayCountdown -= Clock.Delta;
        if (choosingDelayCountdown > 0) return;
        choosingDelayCountdown = GetChoosingDelay();
        ChooseItem();
    }

    private static float At(Vector2 values, float share) => float.Lerp(values.X, values.Y, share);

    private void ChooseItem()
    {
        UpdateMissChance();
        var errs = Randomness.Value < missChance;
        errorsInSequence = errs ? errorsInSequence + 1 : 0;
        var choice = errs ? wrongItems.Pop() : correctItem;
        handIndicator.Transform.Position = choice.Transform.Position;
        handIndicator.Appari(() => handIndicator.Scompari());
        game.HandleItemSelection(Side.Blue, choice);
    }

    private float GetChoosingDelay()
    {
        var (shortest, longest) = (Settings.ChoosingInterval.X, Settings.ChoosingInterval.Y);
        if (Lead > 0) shortest += At(Settings.IntervalAdditionWinning, Lead);
        if (Arrears > 0) longest -= At(Settings.IntervalSubtractionLosing, Arrears);
        return Randomness.Range(shortest, longest);
    }

    /// <summary>While one side leads, each call adds to the last.</summary>
    private void UpdateMissChance()
    {
        if (Lead > 0) missChance += At(Settings.MissingChanceAdditionWinning, Lead);
        else if (Arrears > 0) missChance -= At(Settings.MissingChanceSubtractionLosing, Arrears);
        else missChance = Settings.StartMissingChance;
        missChance = Math.Clamp(missChance - errorsInSequence * Settings.MissingChanceDecreasePerPlay, 0, 1);
    }
}
