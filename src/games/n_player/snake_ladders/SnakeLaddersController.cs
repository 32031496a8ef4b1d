using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A race along the carpet. The die decides everything, and so do ladders and snakes. Whoever reaches the last patch first wins.</summary>
public sealed class SnakeLaddersController : LevelController
{
    private const float LandingShake = 0.4f;

    /// <summary>Where the winner ends.</summary>
    private static readonly Vector3 PlaceOfHonour = new(0, -1.7f, 0);

    private Transform? wanted;
    private bool isTouched;

    public Camera gameCamera { get; set; } = null!;

    public SnakeLaddersBoard gameBoard { get; set; } = null!;

    public SnakeLaddersBoardLayout[] boardEasy { get; set; } = [];
    public SnakeLaddersBoardLayout[] boardMedium { get; set; } = [];
    public SnakeLaddersBoardLayout[] boardHard { get; set; } = [];

    public SnakeLaddersPlayer redPlayer { get; set; } = null!;
    public SnakeLaddersPlayer bluePlayer { get; set; } = null!;

    public SnakeLaddersPlayer currentPlayer => Turn == Side.Red ? redPlayer : bluePlayer;

    public SnakeLaddersDice gameDice { get; set; } = null!;

    /// <summary>The computer waits that long before it throws.</summary>
    public float botDelay { get; set; }

    /// <summary>People touch their traveller, too, before it goes.</summary>
    public bool enablePieceSelection { get; set; }

    public float delayBeforeAutoPlay { get; set; }

    /// <summary>Between two hops of what wants to be touched.</summary>
    public float InviteTime { get; set; }

    /// <summary>How far from it a finger may be.</summary>
    public float TouchRadius { get; set; }

    /// <summary>They touch the die.</summary>
    public PerSide<TapKey> Keys { get; set; } = null!;

    public AudioClip InviteSound { get; set; } = null!;

    public AudioClip WinSound { get; set; } = null!;

    public int finalSlotID => gameBoard.BoardSlots.Length - 1;

    /// <summary>A finger went down somewhere.</summary>
    public void Touch(Vector3 place) =>
        isTouched |= canTap && wanted is not null && Vector2.Distance(wanted.Position2D, place.ToVector2()) < TouchRadius;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Nobody can play this game better or worse: a stronger computer is a meaner carpet.
        gameBoard.boardLayouts = Side.Blue.IsComputer ? difficultySetting.PickOnly(boardEasy, boardMedium, boardHard) : boardHard;
        gameBoard.ConstructBoardLayout();
        foreach (var player in new[] { redPlayer, bluePlayer }) player.ConfigureStartSlot(gameBoard.BoardSlots[0]);
    }

    protected override void Initialize()
    {
        base.Initialize();
        Run(PlayTurns(Randomness.Value > 0.5f ? Player.RED : Player.BLUE));
    }

    private IEnumerator PlayTurns(Player first)
    {
        for (var player = first; !gameWon; player = gameView.GetNextPlayerInTurnCycle(player))
        {
            StartPlayerTurn(player);
            if (player.Side.IsComputer) yield return Wait.Seconds(botDelay);
            else yield return AwaitTouch(gameDice, gameDice.Die.Invite);
            currentPlayer.Piece.Figure.Squash();
            yield return gameDice.Throw(TarselFramework.RandomElemento([.. gameBoard.BoardSlots.Where(slot => !slot.ContainsPiece)])!);
            gameCamera.Shake(LandingShake);
            if (enablePieceSelection && !player.Side.IsComputer) yield return AwaitSelection();
            else yield return Wait.Seconds(delayBeforeAutoPlay);
            gameDice.Look.Scompari();
            yield return Move(Math.Min(currentPlayer.CurrentBoardSlotID + gameDice.Value, finalSlotID));
            currentPlayer.Piece.Figure.SortingOrder--;
            SetPoints(player.Side, currentPlayer.CurrentBoardSlotID + 1);
            if (currentPlayer.CurrentBoardSlotID == finalSlotID) yield return Win(player.Side);
        }
    }

    private void StartPlayerTurn(Player player)
    {
        BeginTurn(player.Side);
        currentPlayer.Piece.Figure.SortingOrder++;
        gameBoard.WakeSnakes(currentPlayer);
        gameDice.PlaceFor(player.Side);
    }

    private IEnumerator AwaitSelection()
    {
        var key = Keys[Turn];
        var slot = key.Target;
        key.Target = currentPlayer.Owner;
        yield return AwaitTouch(currentPlayer, currentPlayer.Piece.Figure.Squash);
        key.Target = slot;
    }

    /// <summary>The die or a traveller hops until the person in turn touches it.</summary>
    private IEnumerator AwaitTouch(Component item, Action hop)
    {
        (wanted, isTouched, canTap) = (item.Transform, false, true);
        item.Owner.Tag = StageTags.MovablePiece;
        var inviting = Run(Invite(hop));
        yield return Wait.Until(() => isTouched);
        inviting.Stop();
        item.Owner.Tag = "";
        canTap = false;
    }

    private IEnumerator Invite(Action hop)
    {
        while (true)
        {
            hop();
            InviteSound.Play(randomPitch: 0.04f, volume: 0.25f);
            yield return Wait.Seconds(InviteTime);
        }
    }

    /// <summary>To be awaited, with all ladders and snakes on the way.</summary>
    private IEnumerator Move(int target)
    {
        var (player, slots) = (currentPlayer, gameBoard.BoardSlots);
        foreach (var rival in new[] { redPlayer, bluePlayer }) rival.Piece.Figure.Eyes.Target = rival == player ? slots[target].Transform : player.Transform;
        if (gameBoard.BoardSlotContainsItem(target + 1) is { Type: BoardItemType.Snake } trap) gameBoard.GetSnake(trap).Gape();
        yield return player.MovePiece(slots, target);
        while (gameBoard.BoardSlotContainsItem(player.CurrentBoardSlotID + 1) is { } item)
        {
            yield return item.Type == BoardItemType.Ladders
                ? player.MovePieceOnLadder(slots, item.BoardSlotTo - 1)
                : player.MovePieceOnSnake(gameBoard.GetSnake(item), slots, item.BoardSlotTo - 1);
        }
    }

    private IEnumerator Win(Side winner)
    {
        EndMatch(winner, SnakeLaddersPlayer.FlightTime);
        gameBoard.Rejoice();
        yield return currentPlayer.Fly(gameBoard.Cup, PlaceOfHonour);
        WinSound.Play();
        Effects.Confetti(Vector3.Zero, 3, Layers.Winner - 2);
        Celebrate(winner, height: 0.3f);
    }
}
