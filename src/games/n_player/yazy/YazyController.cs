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

    private static readonly StringaTradotta FiveAlike = new("Five\nalike!");

    private Player currentPlayer;
    private bool rollingDice;
    private bool isFirstTurn = true;
    private ColorRamp colors = Palette.Red;

    /// <summary>Rolls left in the turn.</summary>
    public int turns { get; private set; }

    public float diceRollDuration { get; set; } = 0.75f;

    /// <summary>Between the cells of a column that is full.</summary>
    public float columnAnimationDelay { get; set; } = 0.07f;

    /// <summary>How long the sheet and the tray take to change places.</summary>
    public float boardChangesDuration { get; set; } = 0.45f;

    /// <summary>From the end of a turn to the next one.</summary>
    public float TurnPause { get; set; } = 1;

    /// <summary>Time to look at the sheet before the first roll; against the computer before each of red's turns.</summary>
    public float delayOnFirstTurn { get; set; }

    /// <summary>Where the sheet and the tray lie when RED plays; when BLUE does, they lie the other way round.</summary>
    public Vector2 BoardPlace { get; private set; }
    public Vector2 TrayPlace { get; private set; }

    public Camera mainCamera { get; set; } = null!;
    public SceneObject board { get; set; } = null!;
    public SceneObject Tray { get; set; } = null!;
    public DicePlace[] dicePlaces { get; set; } = [];
    public Row[] rows { get; set; } = [];
    public CategoryHelp tutorial { get; set; } = null!;
    public Bottone RollButton { get; set; } = null!;
    public KeyCaps RollKey { get; set; } = null!;
    public Stakes Chances { get; set; } = null!;

    /// <summary>Whoever waits takes a nap.</summary>
    public SceneObject RedAsleep { get; set; } = null!;
    public SceneObject BlueAsleep { get; set; } = null!;

    public AudioClip rollDicesSound { get; set; } = null!;
    public AudioClip LandDicesSound { get; set; } = null!;
    public AudioClip selectDiceSound { get; set; } = null!;
    public AudioClip unselectDiceSound { get; set; } = null!;
    public AudioClip clickOptionSound { get; set; } = null!;
    public AudioClip ClickZeroSound { get; set; } = null!;
    public AudioClip ApplauseSound { get; set; } = null!;
    public AudioClip yazySound { get; set; } = null!;

    private bool IsBotTurn => currentPlayer.Side.IsComputer;

    private bool CanRoll => !rollingDice && turns > 0 && !AllDicesSelected();

    public bool AllDicesSelected() => dicePlaces.All(place => place.isSelected);

    /// <summary>Lays the sheet and the tray to other places, of which each is the other one's when BLUE plays.</summary>
    public void Arrange(Vector2 boardPlace, Vector2 trayPlace)
    {
        (BoardPlace, TrayPlace) = (boardPlace, trayPlace);
        var side = currentPlayer.Side.Forward;
        TarselTween.Cancella(board);
        TarselTween.Cancella(Tray);
        (board.Transform.Position2D, Tray.Transform.Position2D) = (side * boardPlace, side * trayPlace);
    }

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

    protected override Goal goal => new(GoalKind.Most);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.ShowPlayerStartSelection(StartTurn);
        gameView.ShowBannerAd();
    }

    private static int[] DrawDices() => [.. Enumerable.Range(0, 5).Select(_ => Randomness.Range(1, 7))];

    private void StartTurn(Player player)
    {
        currentPlayer = player;
        colors = player.Side.Colors;
        turns = RollsPerTurn;
        canTap = false;
        isHurried = false;
        BeginTurn(player.Side, boardChangesDuration);
        (player == Player.RED ? BlueAsleep : RedAsleep).Appari();
        (player == Player.RED ? RedAsleep : BlueAsleep).Scompari();
        foreach (var place in dicePlaces) place.Clear(colors.Base);
        SetupTurn(choosing: false);
        Run(TurnRoutine());
    }

    private IEnumerator TurnRoutine()
    {
        yield return MoveBoardRoutine();
        if (isFirstTurn) Run(PresentSheet());
        yield return Wait.Seconds(FirstPause);
        isFirstTurn = false;
        Chances.Left = turns;
        RollKey.Side = currentPlayer.Side;
        RollKey.Owner.Active = !IsBotTurn;
        RollButton.Owner.Appari();
        canTap = !IsBotTurn;
        UpdateButton();
        if (IsBotTurn) yield return BotRoutine();
    }

    private float FirstPause
    {
        get
        {
            if (IsBotTurn) return isFirstTurn ? botDelayOnFirstTurn : 0;
            if (isVsComputer) return delayOnFirstTurn;
            if (!isFirstTurn) return 0;
            return delayOnFirstTurn + (currentPlayer == Player.RED ? 1 : 0.3f);
        }
    }

    /// <summary>A wave runs over the rows that are to be filled.</summary>
    private IEnumerator PresentSheet()
    {
        foreach (var row in rows)
        {
            TarselTween.Punch(row.Owner, 1.06f, tempo: 0.25f);
            yield return Wait.Seconds(0.05f);
        }
    }

    /// <summary>The tray slides under the sheet to the side of whoever rolls.</summary>
    private IEnumerator MoveBoardRoutine()
    {
        var side = currentPlayer.Side.Forward;
        if (Tray.Transform.Position2D == side * TrayPlace) yield break;
        TarselTween.Muovi(board, new Vector3(side * BoardPlace, 0), boardChangesDuration).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        TarselTween.Muovi(Tray, new Vector3(side * TrayPlace, 0), boardChangesDuration).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        yield return Wait.Seconds(boardChangesDuration);
    }

    private IEnumerator RollRoutine()
    {
        yield return RollDicesRoutine(DrawDices());
        var free = rows.Where(row => row.Button.interactable).ToList();
        if (turns > 0 || free.Count > 1) yield break;

        // There is nothing left to decide.
        canTap = false;
        yield return Wait.Seconds(1);
        EnterHand(free[0]);
    }

    private IEnumerator RollDicesRoutine(int[] results)
    {
        canTap = false;
        rollingDice = true;
        turns--;
        Chances.Left = turns;
        foreach (var row in rows) row.Clear();
        SetupTurn(choosing: false);
        UpdateButton();
        rollDicesSound.Play();
        var duration = isHurried ? HurriedRoll : diceRollDuration;
        for (var i = 0; i < results.Length; i++)
        {
            if (!dicePlaces[i].isSelected) dicePlaces[i].RotateDice(results[i], duration);
        }

        yield return Wait.Seconds(duration);
        LandDicesSound.Play();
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
        Effects.Announce(board.Transform.Position, FiveAlike, colors, 1.1f);
        Effects.Confetti(Tray.Transform.Position, 1.3f);
        yazySound.Play();
    }

    private void EnterHand(Row row)
    {
        canTap = false;
        (row.previewScore > 0 ? clickOptionSound : ClickZeroSound).Play();
        row.ElementOf(currentPlayer).SetValue(row.previewScore);
        if (row.score >= Score.FULLHOUSE && row.previewScore > 0) Applaud(row);
        IncreasePlayerScore(currentPlayer, row.previewScore);
        foreach (var other in rows) other.Clear();
        SetupTurn(choosing: false);
        RollButton.Owner.Scompari();
        Run(EndTurnRoutine());
    }

    /// <summary>The three hands that nobody gets every day.</summary>
    private void Applaud(Row row)
    {
        Effects.Confetti(row.ElementOf(currentPlayer).Transform.Position, 0.8f);
        ApplauseSound.Play();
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

        yield return Wait.Seconds(TurnPause);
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
        RollButton.LiesFlat = !CanRoll;
        RollButton.interactable = canTap && CanRoll;
        var plate = RollButton.Get<Image>()!;
        plate.Color = turns > 0 ? colors.Base : Palette.Plum.Light;
        plate.LipColor = turns > 0 ? colors.Lip : Palette.Plum.Shade;
    }
}
