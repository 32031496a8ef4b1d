using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Ludo;

/// <summary>
/// A six lets a jack out of its box, and the die takes it around the ring and up its home lane. Whoever is landed on goes
/// back into the box. A six or a catch gives another throw. The first jack on the last tile of its lane wins.
/// </summary>
public sealed partial class LudoController : LevelController
{
    private const int SixesTooMany = 3;

    private static readonly Vector3 FromDieToEdge = new(0.2f, -0.14f, 0);

    private static readonly StringaTradotta TooManySixes = new("Too many\nsixes!");

    private int sequenceOf6;

    public Player currentPlayer { get; private set; }

    public Piece[] redPieces { get; set; } = [];
    public Piece[] bluePieces { get; set; } = [];

    /// <summary>Each side's die lies at its own edge, and is there while it has its turn.</summary>
    public Die redDice { get; set; } = null!;
    public Die blueDice { get; set; } = null!;

    public Dancer Dancer { get; set; } = null!;

    /// <summary>The chance of a six for whoever has all jacks in their boxes, beside the die's own.</summary>
    public float chanceOf6WithAllLocked { get; set; }

    public float delayToShowButtonAtTurnChange { get; set; }
    public float diceRollDuration { get; set; }
    public float delayBetweenDiceAndMove { get; set; }
    public float delayAfterThirdSix { get; set; }
    public float delayAfterGameEnd { get; set; }

    public AudioClip diceSound { get; set; } = null!;
    public AudioClip diceSixSound { get; set; } = null!;
    public AudioClip killSound { get; set; } = null!;
    public AudioClip winSound { get; set; } = null!;

    public IEnumerable<Piece> Movable => GetPieces(currentPlayer).Where(piece => piece.canInteract);

    public Die dice => currentPlayer == Player.RED ? redDice : blueDice;

    /// <summary>Beside each side stands how many steps its first jack still has to go.</summary>
    protected override Goal goal => new(GoalKind.GetRid, redPieces[0].CountStepsHome());

    public Piece[] GetPieces(Player player) => player == Player.RED ? redPieces : bluePieces;

    public bool IsBot() => currentPlayer.Side.IsComputer;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.ShowPlayerStartSelection(StartTurn);
        gameView.ShowBannerAd();
    }

    private void StartTurn(Player player)
    {
        canTap = false;
        currentPlayer = player;
        sequenceOf6 = 0;
        BeginTurn(player.Side);
        dice.Show(1);
        DieEdge.Transform.Position = dice.Transform.Position + FromDieToEdge;
        dice.Owner.Appari();
        Run(TurnRoutine());
    }

    private IEnumerator TurnRoutine()
    {
        yield return Wait.Seconds(delayToShowButtonAtTurnChange);
        bool throwsAgain;
        do
        {
            if (!IsBot()) yield return Await(() => hasThrown);
            var (value, piece) = IsBot() ? GetBotMove() : (DrawValue(), null);
            yield return RotateDice(value);
            if (value == 6 && ++sequenceOf6 == SixesTooMany)
            {
                Effects.Announce(Dancer.Transform.Position, TooManySixes, currentPlayer.Side.Colors);
                yield return Wait.Seconds(delayAfterThirdSix);
                break;
            }

            foreach (var jack in GetPieces(currentPlayer)) jack.SetInteractable(value);
            if (!Movable.Any()) break;
            foreach (var jack in Movable.Where(jack => piece is null || piece == jack)) jack.ShowGoal(value);
            if (IsBot()) yield return Wait.Seconds(botPause);
            else yield return Await(() => chosen is not null);
            piece ??= chosen!;
            foreach (var jack in GetPieces(currentPlayer)) jack.Rest();

            var caught = piece.GetKilledPiece(value);
            Watch(piece);
            Dancer.Turn(1, 0.2f + 0.1f * value);
            yield return piece.Move(value);
            ShowStepsHome(currentPlayer);
            if (piece.currentSlot!.isFinal)
            {
                yield return EndGame(piece);
                yield break;
            }

            if (caught.Count > 0) yield return Catch(caught);
            throwsAgain = value == 6 || caught.Count > 0;
        }
        while (throwsAgain);
        Run(TakeAway(dice));
        StartTurn(gameView.GetNextPlayerInTurnCycle(currentPlayer));
    }

    /// <summary>Everybody sees for a moment longer what was thrown.</summary>
    private static IEnumerator TakeAway(Die thrown)
    {
        yield return Wait.Seconds(0.4f);
        thrown.Owner.Scompari();
    }

    private int DrawValue() =>
        GetPieces(currentPlayer).All(piece => piece.isLocked) && Randomness.Value < chanceOf6WithAllLocked ? 6 : Randomness.Range(1, 7);

    private IEnumerator RotateDice(int value)
    {
        diceSound.Play();
        yield return dice.Roll(value, diceRollDuration);
        if (value == 6) diceSixSound.Play();
        yield return Wait.Seconds(delayBetweenDiceAndMove);
    }

    /// <summary>To be awaited until the last of them is in its box.</summary>
    private IEnumerator Catch(List<Piece> caught)
    {
        killSound.Play();
        var ways = caught.Select(piece => piece.Run(piece.ReturnSpawn())).ToList();
        foreach (var way in ways) yield return way;
        ShowStepsHome(caught[0].player);
    }

    private void ShowStepsHome(Player player) => gameView.UpdateScore(player, GetPieces(player).Min(static piece => piece.CountStepsHome()));

    private void Watch(Piece piece)
    {
        foreach (var jack in redPieces.Concat(bluePieces)) jack.Figure.Eyes.Target = piece.Transform;
        Dancer.Figure.Eyes.Target = piece.Transform;
    }

    /// <summary>The first jack at home gets its waltz, and its friends may come out and watch.</summary>
    private IEnumerator EndGame(Piece winner)
    {
        GameFinished(currentPlayer, delayAfterGameEnd);
        winSound.Play();
        Effects.Confetti(winner.Transform.Position);
        foreach (var piece in GetPieces(currentPlayer).Where(piece => piece.isLocked)) piece.Box.Lift(1);
        yield return winner.LeapToDance(Dancer.PlaceBeside(currentPlayer.Side));
        Celebrate(currentPlayer.Side, height: 0.4f);
        Dancer.Turn(6, delayAfterGameEnd);
    }
}
