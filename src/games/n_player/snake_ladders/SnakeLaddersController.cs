using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A race along the carpet. The die decides everything, and so do ladders and snakes. Whoever reaches the last patch first wins.</summary>
public sealed class SnakeLaddersController : LevelController
{
    private const float LandingShake = 0.4f;

    /// <summary>Where the winner ends.</summary>
    private static readonly Vector3 PlaceOfHonour = new(0, -1.7f, 0);

    private bool isThrowing;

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

    public float delayBeforeAutoPlay { get; set; }

    /// <summary>Between two hops of a die that wants to be thrown.</summary>
    public float InviteTime { get; set; }

    /// <summary>How far from the die a finger may be.</summary>
    public float ThrowRadius { get; set; }

    public AudioClip InviteSound { get; set; } = null!;

    public AudioClip WinSound { get; set; } = null!;

    public int finalSlotID => gameBoard.BoardSlots.Length - 1;

    /// <summary>A finger went down somewhere.</summary>
    public void Touch(Vector3 place) =>
        isThrowing |= canTap && Vector2.Distance(gameDice.Transform.Position2D, place.ToVector2()) < ThrowRadius;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // Nobody can play this game better or worse: a stronger computer is a meaner carpet.
        gameBoard.boardLayouts = isVsComputer ? difficultySetting.Pick(boardEasy, boardMedium, boardHard) : boardHard;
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
            else yield return AwaitThrow();
            currentPlayer.Piece.Figure.Squash();
            yield return gameDice.Throw(TarselFramework.RandomElemento([.. gameBoard.BoardSlots.Where(slot => !slot.ContainsPiece)])!);
            gameCamera.Shake(LandingShake);
            yield return Wait.Seconds(delayBeforeAutoPlay);
            gameDice.Look.Scompari();
            yield return Move(Math.Min(currentPlayer.CurrentBoardSlotID + gameDice.Value, finalSlotID));
            currentPlayer.Piece.Figure.SortingOrder--;
            UpdatePlayerScore(player, currentPlayer.CurrentBoardSlotID + 1, callVictoryCallbackAutomatically: false);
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

    /// <summary>The die hops until the person in turn throws it.</summary>
    private IEnumerator AwaitThrow()
    {
        (isThrowing, canTap) = (false, true);
        gameDice.Owner.Tag = StageTags.MovablePiece;
        var inviting = Run(Invite());
        yield return Wait.Until(() => isThrowing);
        inviting.Stop();
        gameDice.Owner.Tag = "";
        canTap = false;
    }

    private IEnumerator Invite()
    {
        while (true)
        {
            gameDice.Die.Invite();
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
        GameFinished(victoryScreenDelay: SnakeLaddersPlayer.FlightTime);
        gameBoard.Rejoice();
        yield return currentPlayer.Fly(gameBoard.Cup, PlaceOfHonour);
        WinSound.Play();
        Effects.Confetti(Vector3.Zero, 3, Layers.Winner - 2);
        Celebrate(winner, height: 0.3f);
    }
}
