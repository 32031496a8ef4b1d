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

    /// <summary>The computer's, before its first throw, between a throw and its move, and after a catch.</summary>
    private const float BotPauseAtStart = 1;
    private const float BotPause = 0.5f;
    private const float BotPauseAfterCatch = 0.1f;

    private static readonly StringaTradotta TooManySixes = new("Too many\nsixes!");

    private int sequenceOf6;

    public Player currentPlayer => Turn.Player;

    public Piece[] redPieces { get; set; } = [];
    public Piece[] bluePieces { get; set; } = [];

    public Die dice { get; set; } = null!;

    /// <summary>The die lies on that of the side in turn.</summary>
    public PerSide<SceneObject> Dishes { get; set; } = null!;

    /// <summary>Where somebody is caught.</summary>
    public Particles Crash { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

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

    public Piece[] GetPieces(Player player) => player == Player.RED ? redPieces : bluePieces;

    public bool IsBot() => Turn.IsComputer;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        dice.Show(1);
        gameView.ShowPlayerStartSelection(player => StartTurn(player, player.Side.IsComputer ? BotPauseAtStart : 0));
    }

    private void StartTurn(Player player, float pause = 0)
    {
        canTap = false;
        sequenceOf6 = 0;
        BeginTurn(player.Side);
        Dishes[Turn].Active = true;
        Dishes[Turn.Other].Active = false;
        Run(TurnRoutine(pause));
    }

    private IEnumerator TurnRoutine(float pause)
    {
        // Until then, everybody can read the last throw.
        yield return Wait.Seconds(delayToShowButtonAtTurnChange + pause);
        dice.Show(1);
        bool throwsAgain;
        do
        {
            if (!IsBot()) yield return Await(() => hasThrown);
            var (value, piece) = IsBot() ? GetBotMove() : (DrawValue(), null);
            yield return RotateDice(value);
            if (value == 6 && ++sequenceOf6 == SixesTooMany)
            {
                Effects.Announce(Dancer.Transform.Position, TooManySixes, Turn.Colors);
                yield return Wait.Seconds(delayAfterThirdSix);
                break;
            }

            foreach (var jack in GetPieces(currentPlayer)) jack.SetInteractable(value);
            if (!Movable.Any()) break;
            if (IsBot()) yield return Wait.Seconds(BotPause);
            else yield return Await(() => chosen is not null);
            piece ??= chosen!;
            foreach (var jack in GetPieces(currentPlayer)) jack.Rest();

            var caught = piece.GetKilledPiece(value);
            Watch(piece);
            Dancer.Turn(1, 0.2f + 0.1f * value);
            yield return piece.Move(value);
            if (piece.currentSlot!.isFinal)
            {
                yield return EndGame(piece);
                yield break;
            }

            if (caught.Count > 0) yield return Catch(caught);
            throwsAgain = value == 6 || caught.Count > 0;
        }
        while (throwsAgain);
        StartTurn(gameView.GetNextPlayerInTurnCycle(currentPlayer));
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
        Crash.Transform.Position = caught[0].Transform.Position;
        Crash.Play();
        Camera.Shake();
        var ways = caught.Select(piece => piece.Run(piece.ReturnSpawn())).ToList();
        foreach (var way in ways) yield return way;
        if (IsBot()) yield return Wait.Seconds(BotPauseAfterCatch);
    }

    private void Watch(Piece piece)
    {
        foreach (var jack in redPieces.Concat(bluePieces)) jack.Figure.Eyes.Target = piece.Transform;
        Dancer.Figure.Eyes.Target = piece.Transform;
    }

    /// <summary>The first jack at home gets its waltz, and its friends may come out and watch.</summary>
    private IEnumerator EndGame(Piece winner)
    {
        EndMatch(currentPlayer.Side, delayAfterGameEnd);
        winSound.Play();
        Effects.Confetti(winner.Transform.Position);
        foreach (var piece in GetPieces(currentPlayer).Where(piece => piece.isLocked)) piece.Box.Lift(1);
        yield return winner.LeapToDance(Dancer.PlaceBeside(Turn));
        Celebrate(Turn, height: 0.4f);
        Dancer.Turn(6, delayAfterGameEnd);
    }
}
