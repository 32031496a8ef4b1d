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

    private Player currentPlayer;
    private bool rollingDice;
    private ColorRamp colors = Palette.Red;

    /// <summary>Rolls left in the turn.</summary>
    public int turns { get; private set; }

    public float diceRollDuration { get; set; } = 0.9f;

    /// <summary>Between the cells of a column that is full.</summary>
    public float columnAnimationDelay { get; set; } = 0.07f;

    /// <summary>How long the sheet and the tray take to change places.</summary>
    public float boardChangesDuration { get; set; } = 0.6f;

    /// <summary>From the end of a turn to the next one.</summary>
    public float turnPause { get; set; } = 1;

    /// <summary>Heights of the sheet and the tray when RED plays; when BLUE does, they lie the other way round.</summary>
    public float boardYPosition { get; set; }
    public float dicesYPosition { get; set; }

    public Camera mainCamera { get; set; } = null!;
    public SceneObject board { get; set; } = null!;
    public SceneObject dicesParent { get; set; } = null!;
    public DicePlace[] dicePlaces { get; set; } = [];
    public Row[] rows { get; set; } = [];
    public CategoryHelp tutorial { get; set; } = null!;
    public Bottone rollButton { get; set; } = null!;
    public KeyCaps rollKey { get; set; } = null!;
    public Stakes chances { get; set; } = null!;

    /// <summary>Whoever waits takes a nap.</summary>
    public SceneObject redAsleep { get; set; } = null!;
    public SceneObject blueAsleep { get; set; } = null!;

    public AudioClip rollDicesSound { get; set; } = null!;
    public AudioClip landDicesSound { get; set; } = null!;
    public AudioClip selectDiceSound { get; set; } = null!;
    public AudioClip unselectDiceSound { get; set; } = null!;
    public AudioClip clickOptionSound { get; set; } = null!;
    public AudioClip clickZeroSound { get; set; } = null!;
    public AudioClip yazySound { get; set; } = null!;

    private bool IsBotTurn => isVsComputer && currentPlayer == Player.BLUE;

    private bool CanRoll => !rollingDice && turns > 0 && !AllDicesSelected();

    public bool AllDicesSelected() => dicePlaces.All(place => place.isSelected);

    /// <summary>The person in turn rolls the dice that are not held.</summary>
    public void RollDices()
    {
        if (canTap && CanRoll) Run(RollRoutine());
    }

    /// <summary>The person in turn holds a die, or lets it go. While the places are empty, a tap on them rolls.</summary>
    public void ToggleDice(DicePlace place)
    {
        if (turns == RollsPerTurn)
        {
            RollDices();
            return;
        }

        if (!canTap || turns == 0) return;
        place.SetSelected(!place.isSelected);
        (place.isSelected ? selectDiceSound : unselectDiceSound).Play();
        UpdateButton();
    }

    /// <summary>The person in turn enters the hand in a row that can be chosen.</summary>
    public void ChooseRow(Row row)
    {
        if (canTap) EnterHand(row);
    }

    public void ShowHelp(Row row)
    {
        if (canTap) tutorial.Focus(row);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.PlaceUIScoreAtTop();
        gameView.PlaceUIExitAtTop();
        gameView.ShowPlayerStartSelection(StartTurn);
        gameView.ShowBannerAd();
    }

    private static int[] DrawDices() => [.. Enumerable.Range(0, 5).Select(_ => Randomness.Range(1, 7))];

    private void StartTurn(Player player)
    {
        (currentPlayer, colors) = (player, player == Player.RED ? Palette.Red : Palette.Blue);
        (turns, canTap) = (RollsPerTurn, false);
        gameView.ChangeTurn(player);
        mainCamera.ShowTurn(player, boardChangesDuration);
        (player == Player.RED ? blueAsleep : redAsleep).Appari();
        (player == Player.RED ? redAsleep : blueAsleep).Scompari();
        foreach (var place in dicePlaces) place.Clear(colors.Base);
        SetupTurn(choosing: false);
        Run(TurnRoutine());
    }

    private IEnumerator TurnRoutine()
    {
        yield return MoveBoardRoutine();
        chances.Left = turns;
        rollKey.Side = PlayerMethods.GetSide(currentPlayer);
        rollKey.Owner.Active = !IsBotTurn;
        rollButton.Owner.Appari();
        canTap = !IsBotTurn;
        UpdateButton();
        if (IsBotTurn) yield return BotRoutine();
    }

    /// <summary>The tray slides under the sheet to the side of whoever rolls.</summary>
    private IEnumerator MoveBoardRoutine()
    {
        var side = currentPlayer == Player.RED ? 1 : -1;
        if (dicesParent.Transform.Position.Y == side * dicesYPosition) yield break;
        TarselTween.MuoviY(board, side * boardYPosition, boardChangesDuration).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.MuoviY(dicesParent, side * dicesYPosition, boardChangesDuration).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(boardChangesDuration);
    }

    private IEnumerator RollRoutine()
    {
        yield return RollDicesRoutine(DrawDices());
        var free = rows.Where(row => row.button.interactable).ToList();
        if (turns > 0 || free.Count > 1) yield break;

        // There is nothing left to decide.
        canTap = false;
        yield return Wait.Seconds(1);
        EnterHand(free[0]);
    }

    private IEnumerator RollDicesRoutine(int[] results)
    {
        (canTap, rollingDice) = (false, true);
        turns--;
        chances.Left = turns;
        foreach (var row in rows) row.Clear();
        SetupTurn(choosing: false);
        UpdateButton();
        rollDicesSound.Play();
        for (var i = 0; i < results.Length; i++)
        {
            if (!dicePlaces[i].isSelected) dicePlaces[i].RotateDice(results[i], diceRollDuration);
        }

        yield return Wait.Seconds(diceRollDuration);
        landDicesSound.Play();
        yield return Wait.Seconds(0.1f);
        rollingDice = false;
        ShowResult();
        canTap = !IsBotTurn;
        UpdateButton();
    }

    private void ShowResult()
    {
        var scores = Scoring.GetScores([.. dicePlaces.Select(place => place.currentDiceValue)]);
        foreach (var row in rows) row.SetPreviewScore(scores, currentPlayer);
        SetupTurn(choosing: true);
        foreach (var place in dicePlaces)
        {
            if (turns == 0) place.SetSelected(true);
            if (scores[Score.YAZY] > 0) place.PlayYazyParticle();
        }

        if (scores[Score.YAZY] == 0) return;
        Effects.Confetti(dicesParent.Transform.Position, 1.5f);
        yazySound.Play();
    }

    private void EnterHand(Row row)
    {
        canTap = false;
        (row.previewScore > 0 ? clickOptionSound : clickZeroSound).Play();
        row.ElementOf(currentPlayer).SetValue(row.previewScore);
        IncreasePlayerScore(currentPlayer, row.previewScore);
        foreach (var other in rows) other.Clear();
        SetupTurn(choosing: false);
        rollButton.Owner.Scompari();
        Run(EndTurnRoutine());
    }

    private IEnumerator EndTurnRoutine()
    {
        var column = rows.Select(row => row.ElementOf(currentPlayer)).ToList();
        if (column.All(element => element.isUsed)) yield return ColumnRoutine(column);
        if (rows.All(row => row.AllUsed()))
        {
            GameFinished();
            yield break;
        }

        yield return Wait.Seconds(turnPause);
        StartTurn(gameView.GetNextPlayerInTurnCycle(currentPlayer));
    }

    private IEnumerator ColumnRoutine(List<RowElement> column)
    {
        yield return Wait.Seconds(0.4f);
        foreach (var element in column)
        {
            element.Celebrate();
            yield return Wait.Seconds(columnAnimationDelay);
        }

        yield return Wait.Seconds(0.4f);
    }

    private void SetupTurn(bool choosing)
    {
        foreach (var row in rows) row.SetupTurn(currentPlayer, choosing);
    }

    private void UpdateButton()
    {
        rollButton.LiesFlat = !CanRoll;
        rollButton.interactable = canTap && CanRoll;
        var plate = rollButton.Get<Image>()!;
        (plate.Color, plate.LipColor) = turns > 0 ? (colors.Base, colors.Lip) : (Palette.Plum.Light, Palette.Plum.Shade);
    }
}
