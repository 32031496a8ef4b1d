using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Mancala;

/// <summary>
/// A player takes the acorns of a pit and drops them one by one into the next holes. The last one in the own store gives
/// another move; in an own empty pit it robs the pit across. More acorns in the store win.
/// </summary>
public sealed class MancalaController : LevelController
{
    private const int Acorns = 4;
    private const int AcornsOnEasy = 3;
    private const float FlightTime = 0.22f;

    /// <summary>Seconds for which acorns settle: in a pit, in a store after a robbery, and at the end.</summary>
    private const float SettlingTime = 0.3f;
    private const float LootSettlingTime = 0.6f;
    private const float LastSettlingTime = 2;

    /// <summary>Seconds in which the last acorns leave their pits.</summary>
    private const float ClearingTime = 1.2f;

    private const float WordSize = 0.42f;

    private static readonly StringaTradotta Again = new("Again!");

    private Board board = null!;
    private Sequence? inviting;

    /// <summary>In the order of sowing.</summary>
    public Hole[] holes { get; set; } = [];

    public Template AcornTemplate { get; set; } = null!;

    public PerSide<Squirrel> Squirrels { get; set; } = null!;

    public Camera gameCamera { get; set; } = null!;

    /// <summary>Between two acorns.</summary>
    public float delayBetweenBalls { get; set; }

    /// <summary>Seconds in which the acorns of a pit fly up to the middle of the log, at most.</summary>
    public float moveToCenterDuration { get; set; }

    /// <summary>From a number that chance draws to a place in the computer's ranked moves, both 0 to 1.</summary>
    public Curve easyCurve { get; set; } = null!;

    public Curve mediumCurve { get; set; } = null!;

    public Curve hardCurve { get; set; } = null!;

    /// <summary>Moves that the computer looks ahead.</summary>
    public int maxDepth { get; set; }

    /// <summary>Seconds between two breaths of the pits that can be chosen.</summary>
    public float BreathTime { get; set; }

    /// <summary>Seconds that it ponders at least.</summary>
    public float timeToPlay { get; set; } = 2;

    public AudioClip clickOnHoleSound { get; set; } = null!;

    /// <summary>The sound of a last ball that gives another move.</summary>
    public AudioClip lastBallDropOnMancalaSound { get; set; } = null!;

    public AudioClip captureSound { get; set; } = null!;

    public Player currentPlayer => Turn.Player;

    public Board Board => board;

    /// <summary>From a squirrel to where a word covers neither it, nor the log, nor the scores.</summary>
    private static Vector3 FreePlace => Display.IsWideForGames ? (0.9f * Screen.Up).ToVector3() : new Vector3(1.4f, -0.25f, 0);

    private bool IsComputersTurn => Turn.IsComputer;

    /// <summary>The pits that a person can choose now.</summary>
    public IEnumerable<Hole> Choices => Turn.CanAct ? board.GetMoves(currentPlayer).Select(pit => holes[pit]) : [];

    /// <summary>A person takes the acorns of a pit.</summary>
    public void SelectHole(Hole hole)
    {
        if (Choices.Contains(hole)) Run(Play(hole.index));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        var acorns = Side.Blue.IsComputer && difficultySetting == Difficulty.Easy ? AcornsOnEasy : Acorns;
        board = Board.Start(acorns);
        foreach (var hole in holes)
        {
            for (var acorn = 0; acorn < board[hole.index]; acorn++) hole.AddBall(AcornTemplate.Instantiate(hole.Transform.Position, Owner).Get<Hopper>()!, 0.01f);
            hole.ShowCount();
        }

        foreach (var side in Enum.GetValues<Side>())
        {
            holes[Board.StoreOf(side.Player)].Caught = () =>
            {
                SetPoints(side, GetPoints(side) + 1);
                Squirrels[side].Fill(holes[Board.StoreOf(side.Player)].Count);
            };
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        StartTurn(ChooseWhoBegins(computerToo: true).Player);
    }

    private void StartTurn(Player player)
    {
        BeginTurn(player.Side);
        canTap = !IsComputersTurn;
        if (IsComputersTurn) Run(BotRoutine());
        else inviting = Run(Invite());
    }

    /// <summary>The pits that can be chosen breathe.</summary>
    private IEnumerator Invite()
    {
        while (true)
        {
            foreach (var hole in Choices) TarselTween.Punch(hole.border.Owner, 1.1f);
            yield return Wait.Seconds(BreathTime);
        }
    }

    private IEnumerator BotRoutine()
    {
        var thought = new Thought<List<int>>(token => new Bot(maxDepth, token).RankMoves(board), timeToPlay);
        yield return thought;
        var moves = thought.Result;
        var curve = difficultySetting.Pick(easyCurve, mediumCurve, hardCurve);
        var place = Math.Clamp((int)(curve.Evaluate(Randomness.Value) * moves.Count), 0, moves.Count - 1);
        yield return Play(moves[place]);
    }

    private IEnumerator Play(int pit)
    {
        canTap = false;
        inviting?.Stop();
        clickOnHoleSound.Play();
        var player = currentPlayer;
        var result = board.Move(pit, player);
        var hand = holes[pit].TakeBalls();
        yield return PickUp(hand, holes[pit].Transform.Position.X);
        foreach (var hole in result.Way)
        {
            var nearest = hand.MinBy(ball => Vector3.Distance(ball.Transform.Position, holes[hole].Transform.Position))!;
            hand.Remove(nearest);
            holes[hole].AddBall(nearest, FlightTime);
            foreach (var squirrel in Squirrels) squirrel.Figure.Eyes.Target = holes[hole].Transform;
            yield return Wait.Seconds(delayBetweenBalls);
        }

        yield return Wait.Seconds(FlightTime + SettlingTime);
        board = result.Board;
        var capture = result.Captures ? Capture(result.Way[^1], player) : null;
        if (board.IsGameOver)
        {
            EndMatch(board.Leader, GameOver(capture));
            yield break;
        }

        if (capture is not null) yield return capture;
        if (result.Next == player)
        {
            lastBallDropOnMancalaSound.Play();
            ShowAtSquirrel(player, Again);
            Squirrels[player.Side].Cheer();
        }

        StartTurn(result.Next);
    }

    /// <summary>To be awaited: they fly beside each other to the middle of the log, those from farther away more slowly.</summary>
    /// <param name="aside">How far from the middle they lay.</param>
    private IEnumerator PickUp(List<Hopper> hand, float aside)
    {
        var distances = hand.ConvertAll(ball => ball.Transform.Position.Length());
        var (nearest, farthest) = (distances.Min(), distances.Max());
        var flights = hand.Zip(distances, (ball, distance) =>
        {
            var share = (distance - nearest) / MathF.Max(farthest - nearest, 0.001f);
            return Run(ball.HopTo(ball.Transform.Position - new Vector3(aside, 0, 0), moveToCenterDuration * float.Lerp(0.7f, 1, share)));
        }).ToList();
        foreach (var flight in flights) yield return flight;
    }

    /// <summary>The squirrel dives across, and both pits rattle into its store.</summary>
    private IEnumerator Capture(int pit, Player player)
    {
        var (thief, victim) = (Squirrels[player.Side], Squirrels[player.Side.Other]);
        var robbed = holes[Board.GetOpposite(pit)];
        var loot = robbed.Count + holes[pit].Count;
        captureSound.Play();
        thief.Dive(robbed.Transform.Position);
        yield return Wait.Seconds(Squirrel.JumpTime);
        victim.Mind();
        Effects.Dust(robbed.Transform.Position, Palette.Leaf.Light, 1.4f, order: 20);
        gameCamera.Shake();
        yield return Collect([robbed.index, pit], player, delayBetweenBalls / 3);
        yield return Wait.Seconds(2 * FlightTime);
        captureSound.Play(pitch: 1.2f);
        thief.Return();
        yield return Wait.Seconds(LootSettlingTime);
        ShowAtSquirrel(player, $"+{loot}");
        thief.Cheer();
    }

    /// <summary>Beside the log: everybody counts what lies in it.</summary>
    private void ShowAtSquirrel(Player player, string text) =>
        Effects.FloatingText(Squirrels[player.Side].Transform.Position + FreePlace, text, player.Side.Colors, WordSize);

    private IEnumerator Collect(IEnumerable<int> pits, Player player, float pause)
    {
        foreach (var ball in pits.SelectMany(pit => holes[pit].TakeBalls()).ToList())
        {
            holes[Board.StoreOf(player)].AddBall(ball, 2 * FlightTime);
            yield return Wait.Seconds(pause);
        }
    }

    /// <summary>What is left belongs to the side where it lies.</summary>
    private IEnumerator GameOver(IEnumerator? capture)
    {
        if (capture is not null) yield return capture;
        foreach (var side in Enum.GetValues<Side>())
        {
            var pits = Board.Pits(side.Player).ToList();
            Run(Collect(pits, side.Player, ClearingTime / Math.Max(1, pits.Sum(pit => holes[pit].Count))));
        }

        yield return Wait.Seconds(LastSettlingTime);
        // Where frames are slow, some may still be on their way.
        yield return Wait.Until(() => GetPoints(Side.Red) + GetPoints(Side.Blue) == holes.Sum(hole => hole.Count));
        if (Leader is { } winner) Celebrate(winner, 0.3f);
    }
}
