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
    private const float InvitingPause = 1.4f;
    private const float OfferTime = 0.1f;
    private const float PartyTime = 1.3f;

    /// <summary>By how much a category must bring more than usual to be worth the rolls that are left.</summary>
    private const int EarlyGain = 5;

    private static readonly StringaTradotta FiveAlike = new("Five\nalike!");

    private Player currentPlayer;
    private bool rollingDice;
    private bool isFirstTurn = true;
    private Row? offered;
    private float resultTime;
    private float nextBang;

    /// <summary>Rolls left in the turn.</summary>
    public int turns { get; private set; }

    public float diceRollDuration { get; set; } = 0.4f;

    /// <summary>Between the cells of a column that is full.</summary>
    public float columnAnimationDelay { get; set; } = 0.07f;

    /// <summary>How long the last die rolls when the other four are equal.</summary>
    public float LastHopeDuration { get; set; } = 1.1f;

    /// <summary>From the end of a turn to the next one.</summary>
    public float TurnPause { get; set; } = 0.6f;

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

    public AudioClip rollDicesSound { get; set; } = null!;
    public AudioClip LandDicesSound { get; set; } = null!;
    public AudioClip selectDiceSound { get; set; } = null!;
    public AudioClip unselectDiceSound { get; set; } = null!;
    public AudioClip clickOptionSound { get; set; } = null!;
    public AudioClip ClickZeroSound { get; set; } = null!;
    public AudioClip ApplauseSound { get; set; } = null!;
    public AudioClip yazySound { get; set; } = null!;
    public AudioClip BangSound { get; set; } = null!;
    public AudioClip DrumRollSound { get; set; } = null!;
    public AudioClip MissedSound { get; set; } = null!;

    /// <summary>What the person in turn can touch. With nothing left to roll, a glove finds the best row first.</summary>
    public IEnumerable<SceneObject> Choices
    {
        get
        {
            if (!canTap) return [];
            if (turns == 0 && offered is not null && Clock.Now < resultTime + OfferTime) return [CellOf(offered)];
            var choices = rows.Where(row => row.Button.interactable).Select(CellOf);
            if (turns is > 0 and < RollsPerTurn) choices = choices.Concat(dicePlaces.Select(place => place.Grip));
            return CanRoll ? choices.Append(RollGrip) : choices;
        }
    }

    private bool IsBotTurn => currentPlayer.Side.IsComputer;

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
        Party.Watch(place.Transform);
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
        if (canTap) tutorial.Focus(row);
    }

    /// <summary>Somebody who waits bangs on the table. Nothing changes, but everybody jumps, and the computer hurries.</summary>
    public void Bang(Side side)
    {
        isHurried |= IsBotTurn;
        if (Clock.Now < nextBang) return;
        nextBang = Clock.Now + 0.5f;
        BangSound.Play();
        mainCamera.Push(new Vector2(0, -0.4f));
        Party.Jump(side);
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
        turns = RollsPerTurn;
        canTap = false;
        isHurried = false;
        BeginTurn(player.Side);
        foreach (var place in dicePlaces) place.Clear(player.Side);
        Party.BeginTurn(player.Side);
        Chances.Left = turns;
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

        canTap = !IsBotTurn;
        UpdateButton();
        if (IsBotTurn) yield return BotRoutine();
    }

    /// <summary>What a person might touch next stirs now and then.</summary>
    private IEnumerator InviteRoutine()
    {
        while (!gameWon)
        {
            yield return Wait.Seconds(InvitingPause);
            if (!canTap) continue;
            if (turns == RollsPerTurn) Party.Wave();
            else offered?.ElementOf(currentPlayer).Offer();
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

    private IEnumerator RollRoutine()
    {
        yield return RollDicesRoutine(DrawDices());
        var free = rows.Where(row => row.Button.interactable).ToList();
        if (turns > 0 || free.Count > 1) yield break;

        // There is nothing left to decide.
        canTap = false;
        yield return Wait.Seconds(0.7f);
        EnterHand(free[0]);
    }

    private IEnumerator RollDicesRoutine(int[] results)
    {
        canTap = false;
        rollingDice = true;
        turns--;
        offered = null;
        Chances.Left = turns;
        foreach (var row in rows) row.Clear();
        SetupTurn(choosing: false);
        UpdateButton();
        rollDicesSound.Play();
        var duration = isHurried ? HurriedRoll : diceRollDuration;
        var lastHope = FindLastHope();
        if (lastHope is not null)
        {
            duration = LastHopeDuration;
            DrumRollSound.Play();
            Party.HoldBreath(lastHope, duration);
        }

        for (var i = 0; i < results.Length; i++)
        {
            if (!dicePlaces[i].isSelected) dicePlaces[i].RotateDice(results[i], duration);
        }

        yield return Wait.Seconds(duration);
        LandDicesSound.Play();
        yield return Wait.Seconds(0.1f);
        rollingDice = false;
        if (ShowResult()) yield return Wait.Seconds(PartyTime);
        else if (lastHope is not null) MissedSound.Play();
        canTap = !IsBotTurn;
        resultTime = Clock.Now;
        UpdateButton();
    }

    /// <summary>The only die that rolls, if it can make five equal ones that still count.</summary>
    private DicePlace? FindLastHope()
    {
        var held = dicePlaces.Where(place => place.isSelected).ToList();
        var isWanted = rows.Any(row => row.score == Score.YAZY && !row.ElementOf(currentPlayer).isUsed);
        return isWanted && held.Count == 4 && held.TrueForAll(place => place.currentDiceValue == held[0].currentDiceValue)
            ? dicePlaces.First(place => !place.isSelected)
            : null;
    }

    /// <summary>True when all five dice are equal, which is worth a party.</summary>
    private bool ShowResult()
    {
        var scores = Scoring.GetScores([.. dicePlaces.Select(place => place.currentDiceValue)]);
        foreach (var row in rows) row.SetPreviewScore(scores, currentPlayer);
        SetupTurn(choosing: true);
        if (turns == 0)
        {
            foreach (var place in dicePlaces) place.SetSelected(true);
        }

        OfferBest();
        if (scores[Score.YAZY] == 0) return false;
        foreach (var place in dicePlaces) place.PlayYazyParticle();
        Party.Cheer(currentPlayer.Side, dicePlaces, PartyTime);
        Effects.Announce(board.Transform.Position, FiveAlike, currentPlayer.Side.Colors, 0.85f);
        Effects.Confetti(Tray.Transform.Position, 1.6f);
        mainCamera.Shake();
        nextBang = Clock.Now + PartyTime;
        yazySound.Play();
        return true;
    }

    /// <summary>Points at the best row; while there are rolls left, only at a very good one.</summary>
    private void OfferBest()
    {
        var best = rows.Where(row => row.Button.interactable).MaxBy(row => Scoring.GetGain(row.score, row.previewScore))!;
        if (turns > 0 && Scoring.GetGain(best.score, best.previewScore) < EarlyGain)
        {
            Party.Watch(RollButton.Transform);
            return;
        }

        offered = best;
        best.ElementOf(currentPlayer).Offer();
        Party.Watch(CellOf(best).Transform);
        if (best.score >= Score.EQUAL4 && best.previewScore > 0) Party.Cheer(currentPlayer.Side, dicePlaces);
    }

    private SceneObject CellOf(Row row) => row.ElementOf(currentPlayer).Owner;

    private void EnterHand(Row row)
    {
        canTap = false;
        offered = null;
        (row.previewScore > 0 ? clickOptionSound : ClickZeroSound).Play();
        row.ElementOf(currentPlayer).SetValue(row.previewScore);
        if (row.previewScore == 0) Party.Mock(currentPlayer.Side);
        else Party.Cheer(currentPlayer.Side, dicePlaces.Where(place => Scoring.Counts(row.score, place.currentDiceValue)));
        if (row.score >= Score.FULLHOUSE && row.previewScore > 0) Applaud(row);
        IncreasePlayerScore(currentPlayer, row.previewScore);
        foreach (var other in rows) other.Clear();
        SetupTurn(choosing: false);
        Run(EndTurnRoutine());
    }

    /// <summary>The three hands that nobody gets every day.</summary>
    private void Applaud(Row row)
    {
        Effects.Confetti(CellOf(row).Transform.Position, 0.8f);
        ApplauseSound.Play();
    }

    private IEnumerator EndTurnRoutine()
    {
        var column = rows.Select(row => row.ElementOf(currentPlayer)).ToList();
        if (column.All(element => element.isUsed)) yield return ColumnRoutine(column);
        if (rows.All(row => row.AllUsed()))
        {
            Party.End();
            Celebrate(FindWinner());
            GameFinished();
            yield break;
        }

        yield return Wait.Seconds(TurnPause);
        StartTurn(gameView.GetNextPlayerInTurnCycle(currentPlayer));
    }

    private static Side? FindWinner() => Math.Sign(scores.Get(Player.RED) - scores.Get(Player.BLUE)) switch
    {
        1 => Side.Red,
        -1 => Side.Blue,
        _ => null,
    };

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
        var colors = currentPlayer.Side.Colors;
        plate.Color = turns > 0 ? colors.Base : Palette.Plum.Light;
        plate.LipColor = turns > 0 ? colors.Lip : Palette.Plum.Shade;
    }
}
