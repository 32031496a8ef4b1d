using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Battleship;

/// <content>Red hides its toys, then blue.</content>
public sealed partial class ControllerBattleship
{
    /// <summary>When the time is up: before missing toys are laid, and again after that.</summary>
    private const float MessageTime = 0.5f;

    /// <summary>Before the computer begins to hide its toys.</summary>
    private const float BotDelayBeforePlacingShips = 2;

    private BattleshipPlacementShip? held;
    private Tocco? holder;
    private Vector3 grip;

    /// <summary>For each of two people; nobody waits for one who plays alone.</summary>
    public float _timeToPlaceShips { get; set; }

    public float _delayBetweenShipsAppearing { get; set; }

    /// <summary>A tap on foam lays the next toy there.</summary>
    public bool _placeByTap { get; set; }

    /// <summary>Between two toys that are laid at random.</summary>
    public float _autoPlacementTimeBetweenShips { get; set; } = 0.1f;

    public float _botTimeToPlaceShips { get; set; } = 0.2f;

    public float _botDelayAfterPlacingShips { get; set; } = 0.2f;

    public PerSide<BattleshipPlayerContainer> PlacementPanels { get; set; } = null!;

    /// <summary>They carry toys, and later only tap.</summary>
    public PerSide<HopKeys> Gloves { get; set; } = null!;

    /// <summary>The area that feels every finger.</summary>
    public Touchable Touches { get; set; } = null!;

    public StringaTradotta TimeOutMessage { get; set; } = null!;

    /// <summary>Time has run out on a side's complete fleet. While it is red's, blue still has to hide its toys.</summary>
    public PerSide<StringaTradotta> AllSetMessages { get; set; } = null!;

    /// <summary>The toys are still being hidden.</summary>
    public bool PlaceMode { get; private set; } = true;

    /// <summary>The bath of whoever hides toys.</summary>
    private Tub OwnTub => Tubs[Turn];

    private BattleshipPlayerContainer Panel => PlacementPanels[Turn];

    public void OnPress(Tocco touch)
    {
        if (!canTap) return;
        if (!PlaceMode)
        {
            if (Target.CellAt(touch.posizioneWorld) is { } cell) OnTouchCell(cell);
            return;
        }

        if (holder is not null && Touches.activeTouches.Contains(holder)) return;

        holder = touch;
        held = OwnTub.Toys.Where(toy => toy.Covers(touch.posizioneWorld)).MaxBy(toy => toy.SortingOrder)
            ?? OwnTub.Toys.Where(toy => toy.EditElements.Covers(touch.posizioneWorld)).MaxBy(toy => toy.SortingOrder);
        if (held is null) return;
        grip = held.Transform.Position - touch.posizioneWorld;
        held.TakeUp();
    }

    public void OnBeginDrag(Tocco touch)
    {
        if (Holds(touch)) Audio.DragShip.Play(randomPitch: 0.04f);
    }

    public void OnDrag(Tocco touch)
    {
        if (!Holds(touch)) return;
        held.Drag(touch.posizioneWorld + grip);
        OwnTub.ShowFreeCells();
        held.EditElements._rotateElement.Active = false;
    }

    public void OnEndDrag(Tocco touch)
    {
        if (!Holds(touch)) return;
        Audio.PlaceShip.Play(randomPitch: 0.04f);
        held.Drop();
        PlaceEmptyShips();
    }

    /// <summary>Turns the toy that was touched. One that still waits beside the bath lies down again.</summary>
    public void OnTap(Tocco touch)
    {
        if (!canTap || !PlaceMode) return;
        if (!Holds(touch))
        {
            if (_placeByTap && OwnTub.CellAt(touch.posizioneWorld) is { } cell) PlaceInCell(cell);
            return;
        }

        if (!held.IsInsideBoard)
        {
            held.ResetPlacement();
            Turn.ShowKeys();
            return;
        }

        Audio.RotateShip.Play(randomPitch: 0.04f);
        held.Rotate();
        PlaceEmptyShips();
    }

    public void ClearPlacedShips()
    {
        foreach (var toy in OwnTub.Toys) toy.ResetPlacement();
        CheckIfAllShipsArePlaced();
    }

    public void RandomButtonClicked() => Run(PlaceRemainingShipsAtRandom(_autoPlacementTimeBetweenShips));

    public void PlacementOkButtonClicked()
    {
        if (!PlaceMode || !OwnTub.IsComplete) return;
        canTap = false;
        Panel.StopTimer();
        OwnTub.HideToys();
        if (Tubs.All(tub => tub.IsComplete))
        {
            BeginBattle();
            return;
        }

        SetupPlacingBoard(Turn.Other);
    }

    [MemberNotNullWhen(true, nameof(held))]
    private bool Holds(Tocco touch) => PlaceMode && touch == holder && held is not null;

    private IEnumerable<SceneObject> GetPlacingChoices(bool isHolding, SceneObject? from)
    {
        if (!canTap) return Panel.Buttons;
        if (isHolding) return OwnTub.Board.AllCells.Select(OwnTub.ObjectOf);
        var toys = OwnTub.Toys.Select(toy => toy.Owner);
        if (_placeByTap) toys = toys.Concat(OwnTub.Board.AllCells.Where(cell => cell.IsEmpty).Select(OwnTub.ObjectOf));

        // First of all, and from the bath, the way to the buttons leads past the toys that still wait.
        var isOnTheWay = from is null || from.Get<BattleshipPlacementShip>() is { IsInsideBoard: true };
        return isOnTheWay && Array.Exists(OwnTub.Toys, toy => !toy.IsInsideBoard) ? toys : Panel.Buttons.Concat(toys);
    }

    private void PlaceInCell(BattleshipCell cell)
    {
        if (!OwnTub.Board.ValidatePosition(cell.Position) || Array.Find(OwnTub.Toys, toy => !toy.IsPlaced) is not { } toy) return;
        Audio.PlaceShip.Play(randomPitch: 0.04f);
        toy.PlaceInCell(cell);
        PlaceEmptyShips();
    }

    private void SetupPlacingBoard(Side side)
    {
        canTap = false;
        BeginTurn(side);
        foreach (var tub in Tubs) tub.Owner.Active = false;
        foreach (var panel in PlacementPanels) panel.Owner.Active = panel == Panel;
        if (Side.Blue.IsComputer) Run(ShowPlacementShips());
        else Panel.Show1stPlayerMessage(() => Run(ShowPlacementShips()));
    }

    private IEnumerator ShowPlacementShips()
    {
        OwnTub.Owner.Active = true;
        if (!Side.Blue.IsComputer) Panel.StartTimer(_timeToPlaceShips, () => Run(EndPlacing()));
        Panel.Sleeper.Eyes.Mood = Mood.Asleep;
        Panel._botMessage.Active = IsComputersTurn;
        if (IsComputersTurn) Run(BotPlacementRoutine());
        foreach (var toy in OwnTub.Toys)
        {
            toy.Show(Panel.ShipSlots[toy.ID].Position);
            Audio.PlaceShip.Play(randomPitch: 0.1f);
            yield return Wait.Seconds(_delayBetweenShipsAppearing);
        }

        if (IsComputersTurn) yield break;
        Panel.Controls.Active = true;
        CheckIfAllShipsArePlaced();
        canTap = true;
    }

    private IEnumerator BotPlacementRoutine()
    {
        yield return Wait.Seconds(BotDelayBeforePlacingShips);
        yield return PlaceRemainingShipsAtRandom(_botTimeToPlaceShips, hideShips: true);
        yield return Wait.Seconds(_botDelayAfterPlacingShips);
        PlacementOkButtonClicked();
    }

    /// <summary>
    /// Lays those that are missing, one after the other. When none is, the whole fleet is laid anew at once; so it is when there
    /// is no room for one.
    /// </summary>
    /// <param name="hideShips">They disappear, and nobody knows where.</param>
    private IEnumerator PlaceRemainingShipsAtRandom(float timeBetweenShips, bool hideShips = false)
    {
        var tub = OwnTub;
        var isAnew = tub.IsComplete;
        if (isAnew) ClearPlacedShips();
        while (Array.Find(tub.Toys, toy => !toy.IsPlaced) is { } toy)
        {
            Audio.DragShip.Play(randomPitch: 0.04f);
            if (hideShips) Effects.Dust(toy.Transform.Position, Color.White);
            toy.Owner.Active = !hideShips;
            if (!isAnew) yield return Wait.Seconds(timeBetweenShips);

            // Somebody may have laid it meanwhile.
            if (toy.IsPlaced) continue;
            if (tub.Board.PlaceShipRandom(toy.ID, toy.Size) is not { } ship) ClearPlacedShips();
            else toy.SetPlacedShip(ship, isAnimated: !isAnew, () => Audio.PlaceShip.Play(randomPitch: 0.04f));
        }

        CheckIfAllShipsArePlaced();
    }

    /// <summary>The time is up.</summary>
    private IEnumerator EndPlacing()
    {
        canTap = false;
        Touches.CancellaTuttiTocchi();
        Panel.Controls.Active = false;
        Effects.Announce(OwnTub.Transform.Position, OwnTub.IsComplete ? AllSetMessages[Turn] : TimeOutMessage, Palette.Sun);
        yield return Wait.Seconds(MessageTime);

        // They may have been on their way already.
        if (!OwnTub.IsComplete) yield return PlaceRemainingShipsAtRandom(_autoPlacementTimeBetweenShips);
        yield return Wait.Seconds(MessageTime);
        Effects.EndAnnouncement();
        PlacementOkButtonClicked();
    }

    /// <summary>A toy that had no room may have it now.</summary>
    private void PlaceEmptyShips()
    {
        foreach (var toy in OwnTub.Toys.Where(toy => toy is { IsInsideBoard: true, IsPlaced: false })) toy.PlaceShip();
        CheckIfAllShipsArePlaced();
    }

    private void CheckIfAllShipsArePlaced()
    {
        // The foam would tell where the computer's toys are.
        if (IsComputersTurn) return;
        OwnTub.ShowFreeCells();
        Panel.SetOkButtonEnabled(OwnTub.IsComplete);
    }

    private void BeginBattle()
    {
        PlaceMode = false;
        foreach (var glove in Gloves) glove.Gesture = HandGesture.Tap;
        foreach (var tub in Tubs) tub.Owner.Active = tub.Display.Active = true;
        foreach (var panel in PlacementPanels) panel.Owner.Active = false;
        gameView.ShowUIScore(true);
        if (Side.Blue.IsComputer) Tubs[Side.Red].Reveal(_vsBotShipOpacity);
        _camera.FadeTo(floor, 0.5f);
        gameView.ShowCountdown(0, NextPlayer);
    }
}
