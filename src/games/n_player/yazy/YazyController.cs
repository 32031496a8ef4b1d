using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <summary>
/// Five dice, eleven categories. A turn has up to three rolls, and any dice can be held between them; then the hand is
/// entered in a free category. The higher total wins when both columns are full.
/// </summary>
public sealed partial class YazyController : LevelController
{
    private const int RollsPerTurn = 3;

    /// <summary>From the end of a turn to the next one.</summary>
    private const float TurnPause = 1;

    private bool rollingDice;
    private bool isFirstTurn = true;

    /// <summary>Rolls left in the turn.</summary>
    public int turns { get; private set; }

    public float diceRollDuration { get; set; } = 0.4f;

    /// <summary>Between the cells of a column that is full.</summary>
    public float columnAnimationDelay { get; set; } = 0.07f;

    /// <summary>How long the last die rolls when the other four are equal.</summary>
    public float LastHopeDuration { get; set; } = 1.1f;

    /// <summary>Time to look at the sheet before the first roll.</summary>
    public float delayOnFirstTurn { get; set; } = 0.5f;

    public Camera mainCamera { get; set; } = null!;
    public SceneObject board { get; set; } = null!;
    public SceneObject Tray { get; set; } = null!;
    public DicePlace[] dicePlaces { get; set; } = [];
    public RectTransform Sheet { get; set; } = null!;
    public Row[] rows { get; set; } = [];
    public CategoryHelp tutorial { get; set; } = null!;
    public Bottone RollButton { get; set; } = null!;

    /// <summary>Where a glove points at the button without covering its word.</summary>
    public SceneObject RollGrip { get; set; } = null!;

    public Stakes Chances { get; set; } = null!;

    public Party Party { get; set; } = null!;

    public List<HopKeys> Gloves { get; set; } = [];

    public AudioClip rollDicesSound { get; set; } = null!;
    public AudioClip LandDicesSound { get; set; } = null!;
    public AudioClip selectDiceSound { get; set; } = null!;
    public AudioClip unselectDiceSound { get; set; } = null!;
    public AudioClip ClickZeroSound { get; set; } = null!;
    public AudioClip ApplauseSound { get; set; } = null!;
    public AudioClip yazySound { get; set; } = null!;
    public AudioClip DrumRollSound { get; set; } = null!;
    public AudioClip MissedSound { get; set; } = null!;

    /// <summary>What the person in turn can touch.</summary>
    public IEnumerable<SceneObject> Choices
    {
        get
        {
            if (!canTap) return [];
            var choices = rows.Where(row => row.Button.interactable).Select(row => row.ElementOf(currentPlayer).Owner);
            if (turns is > 0 and < RollsPerTurn) choices = choices.Concat(dicePlaces.Select(place => place.Grip));
            return CanRoll ? choices.Append(RollGrip) : choices;
        }
    }

    private Player currentPlayer => Turn.Player;

    private bool CanRoll => !rollingDice && turns > 0 && !AllDicesSelected();

    public bool AllDicesSelected() => dicePlaces.All(place => place.isSelected);

    /// <summary>The person in turn rolls the dice that are not held.</summary>
    public void RollDices()
    {
        if (canTap && CanRoll) Run(RollDicesRoutine(DrawDices()));
    }

    /// <summary>The person in turn holds a die, or lets it go.</summary>
    public void ToggleDice(DicePlace place)
    {
        if (!canTap || turns is 0 or RollsPerTurn) return;
        place.SetSelected(!place.isSelected);
        (place.isSelected ? selectDiceSound : unselectDiceSound).Play();
        Party.Watch(place.Transform);
        if (!place.isSelected) place.Body.Startle();
        UpdateButton();
    }

    /// <summary>The person in turn enters the hand in a row that can be chosen.</summary>
    public void ChooseRow(Row row)
    {
        if (tutorial.IsOpen) tutorial.Unfocus();
        else if (canTap) EnterHand(row);
    }

    public void ShowHelp(Row row)
    {
        if (tutorial.IsOpen) tutorial.Unfocus();
        else if (canTap) tutorial.Focus(row);
    }

    protected override Goal goal => new(GoalKind.Most);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.ShowPlayerStartSelection(StartTurn);
    }

    private static int[] DrawDices() => [.. Enumerable.Range(0, 5).Select(_ => Randomness.Range(1, 7))];

    private void StartTurn(Player player)
    {
        turns = RollsPerTurn;
        canTap = false;
        BeginTurn(player.Side);
        foreach (var place in dicePlaces) place.Clear(player.Side);
        Party.BeginTurn(player.Side);
        Chances.Left = turns;
        if (!Turn.IsComputer) RollButton.Owner.Appari();
        SetupTurn(choosing: false);
        UpdateButton();
        Run(TurnRoutine());
    }

    private IEnumerator TurnRoutine()
    {
        if (isFirstTurn)
        {
            Run(PresentSheet());
            Run(InviteRoutine());
            yield return Wait.Seconds(delayOnFirstTurn);
            isFirstTurn = false;
        }

        canTap = !Turn.IsComputer;
        UpdateButton();
        if (Turn.IsComputer) yield return BotRoutine();
    }

    private IEnumerator RollDicesRoutine(IReadOnlyList<int> results)
    {
        canTap = false;
        rollingDice = true;
        turns--;
        Chances.Left = turns;
        foreach (var row in rows) row.Clear();
        SetupTurn(choosing: false);
        UpdateButton();
        rollDicesSound.Play();
        var duration = diceRollDuration;
        var lastHope = FindLastHope();
        if (lastHope is not null)
        {
            duration = LastHopeDuration;
            DrumRollSound.Play();
            Party.HoldBreath(lastHope, duration);
        }

        for (var i = 0; i < results.Count; i++)
        {
            if (!dicePlaces[i].isSelected) dicePlaces[i].RotateDice(results[i], duration);
        }

        yield return Wait.Seconds(duration);
        LandDicesSound.Play();
        yield return Wait.Seconds(0.1f);
        rollingDice = false;
        ShowResult();
        if (dicePlaces.All(place => place.currentDiceValue == dicePlaces[0].currentDiceValue)) CelebrateFiveAlike();
        else if (lastHope is not null) MissedSound.Play();
        canTap = !Turn.IsComputer;
        UpdateButton();
    }

    private void ShowResult()
    {
        var scores = Scoring.GetScores([.. dicePlaces.Select(place => place.currentDiceValue)]);
        foreach (var row in rows) row.SetPreviewScore(scores, currentPlayer);
        SetupTurn(choosing: true);
        if (turns > 0) return;
        foreach (var place in dicePlaces) place.SetSelected(true);
    }

    private void EnterHand(Row row)
    {
        canTap = false;
        (row.previewScore > 0 ? Turn.PointSound : ClickZeroSound).Play();
        row.ElementOf(currentPlayer).SetValue(row.previewScore);
        if (row.previewScore == 0) Party.Mock(Turn);
        else Party.Cheer(Turn, dicePlaces.Where(place => Scoring.Counts(row.score, place.currentDiceValue)));
        if (row.score >= Score.FULLHOUSE && row.previewScore > 0) Applaud(row);
        AddPoints(Turn, row.previewScore);
        foreach (var other in rows) other.Clear();
        SetupTurn(choosing: false);
        Run(EndTurnRoutine());
    }

    private IEnumerator EndTurnRoutine()
    {
        var column = rows.Select(row => row.ElementOf(currentPlayer)).ToList();
        if (rows.All(row => row.AllUsed()))
        {
            EndMatch(Leader, LastMoment(column));
            yield break;
        }

        if (column.All(element => element.isUsed)) yield return ColumnRoutine(column);
        yield return Wait.Seconds(TurnPause);
        StartTurn(gameView.GetNextPlayerInTurnCycle(currentPlayer));
    }

    private IEnumerator LastMoment(List<RowElement> column)
    {
        yield return ColumnRoutine(column);
        Party.End();
        Celebrate(Leader);
    }

    private void SetupTurn(bool choosing)
    {
        foreach (var row in rows) row.SetupTurn(currentPlayer, choosing);
    }

    private void UpdateButton()
    {
        foreach (var glove in Gloves) glove.WaitsForDirection = turns == 0;
        if (Turn.IsComputer)
        {
            RollButton.Owner.Scompari();
            return;
        }

        RollButton.LiesFlat = !CanRoll;
        RollButton.interactable = canTap && CanRoll;
        var plate = RollButton.Get<Image>()!;
        var colors = Turn.Colors;
        plate.Color = turns > 0 ? colors.Base : Palette.Plum.Light;
        plate.LipColor = turns > 0 ? colors.Lip : Palette.Plum.Shade;
    }
}
