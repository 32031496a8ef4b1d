using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Norvik.SoccerStars;

/// <summary>
/// Buttons play football on a quilt. The sides shoot in turns; a ball in the top goal is red's point, one in the bottom
/// goal blue's, whoever shot it. The side that conceded kicks off.
/// </summary>
public sealed class SoccerController : LevelController
{
    private const float CameraReturn = 8;
    private const float WordSize = 1.6f;
    private const float WordDistance = 2.5f;
    private const float RestingSpeed = 0.14f;

    /// <summary>Seconds after a shot. Usually all pieces lie still after five; one that never rests must not stop the match.</summary>
    private const float LongestWait = 20;

    private static readonly StringaTradotta Goal = new("Goal!");
    private static readonly StringaTradotta OwnGoal = new("Own\ngoal!");

    private readonly List<SoccerPiece> pieces = [];
    private float originalCameraSize;
    private bool isBallInPlay;

    public float delayBetweenGoalAndReset { get; set; }

    public float delayBetweenLastGoalAndVictoryScreen { get; set; }

    /// <summary>Slower pieces are braked in every physics step.</summary>
    public float slowSpeedLimit { get; set; }

    /// <summary>The share of its speed that a slow piece keeps.</summary>
    public float slowSpeedReduction { get; set; }

    /// <summary>How long a piece takes to glide to its place.</summary>
    public float movePlayerDuration { get; set; }

    public Camera mainCamera { get; set; } = null!;

    /// <summary>Red's five discs, then blue's.</summary>
    public List<SoccerPlayer> players { get; } = [];

    public SoccerBall ball { get; set; } = null!;

    public SoccerGoal goalTop { get; set; } = null!;

    public SoccerGoal goalBottom { get; set; } = null!;

    public SoccerBot bot { get; set; } = null!;

    /// <summary>Places for red's discs; blue's mirror them.</summary>
    public Vector2[][] formations { get; set; } = [];

    public AudioClip goalSound { get; set; } = null!;

    public AudioClip ownGoalSound { get; set; } = null!;

    public Player currentPlayer => Turn.Player;

    /// <summary>The discs that a person can shoot now.</summary>
    public IEnumerable<SceneObject> Choices => canTap ? players.Where(disc => disc.player == currentPlayer).Select(disc => disc.Owner) : [];

    private bool IsComputersTurn => Turn.IsComputer;

    /// <summary>Which disc a finger there takes hold of, if any.</summary>
    public SoccerPlayer? DiscAt(Vector2 point)
    {
        var nearest = players.Where(disc => disc.player == currentPlayer).MinBy(disc => Vector2.Distance(disc.position, point))!;
        return Vector2.Distance(nearest.position, point) < nearest.distanceIgnore ? nearest : null;
    }

    public void SetHighlights(bool state)
    {
        foreach (var disc in players) disc.highlight.Active = state && disc.player == currentPlayer;
    }

    /// <summary>A disc is on its way: everyone watches until all is still.</summary>
    public void HandleThrow()
    {
        canTap = false;
        isBallInPlay = true;
        SetHighlights(false);
        foreach (var disc in players) disc.Figure.Eyes.Mood = Mood.Awake;
        ball.AwaitHit();
        Run(HandleThrowRoutine());
    }

    public void HandleGoal(SoccerGoal goal)
    {
        if (!isBallInPlay) return;
        isBallInPlay = false;
        StopSequences();
        ball.GetSwallowed(goal.Fluff.Transform.Position2D);
        goal.Fluff.Eat(delayBetweenGoalAndReset);
        var scorer = goal.isBottom ? Player.BLUE : Player.RED;
        Celebrate(scorer);
        if (AddPoints(scorer.Side)) EndMatch(delayBetweenLastGoalAndVictoryScreen);
        else Run(HandleGoalRoutine(PlayerMethods.Invert(scorer)));
    }

    protected override void OnCreated()
    {
        Physics2D.BounceThreshold = 0.0001f;
        pieces.AddRange([.. players, ball]);
        var formation = TarselFramework.RandomElemento(formations)!;
        for (var i = 0; i < formation.Length; i++)
        {
            players[i].Transform.Position2D = formation[i];
            players[i + formation.Length].Transform.Position2D = formation[i] * new Vector2(1, -1);
        }
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        originalCameraSize = mainCamera.Size;
        gameView.ShowPlayerStartSelection(StartTurn);
    }

    protected override void OnFrame()
    {
        if (players.Exists(static disc => disc.isLocked)) return;
        mainCamera.Size = float.Lerp(mainCamera.Size, originalCameraSize, CameraReturn * Clock.Delta);
        for (var i = 0; i < InputUtil.touches.Count && canTap; i++)
        {
            if (InputUtil.touches[i].Phase == TouchPhase.Began && TryLock(InputUtil.touches[i])) return;
        }
    }

    protected override void OnPhysicsStep()
    {
        foreach (var piece in pieces) piece.SlowDown(slowSpeedLimit, slowSpeedReduction);
    }

    private void StartTurn(Player player)
    {
        isBallInPlay = false;
        BeginTurn(player.Side);
        SetHighlights(true);
        foreach (var disc in players) disc.Figure.Eyes.Mood = disc.player == player ? Mood.Awake : Mood.Asleep;
        canTap = !IsComputersTurn;
        if (IsComputersTurn) bot.Play();
    }

    private bool TryLock(Touch touch)
    {
        if (DiscAt(mainCamera.ScreenToWorld(touch.Position).ToVector2()) is not { } disc) return false;
        disc.Lock(touch);
        SetHighlights(false);
        return true;
    }

    private IEnumerator HandleThrowRoutine()
    {
        yield return new Standstill(pieces.ConvertAll(static piece => piece.myRigidbody2D), RestingSpeed, LongestWait);
        foreach (var goal in new[] { goalTop, goalBottom })
        {
            foreach (var disc in goal.GetPlayersBehindEdge())
            {
                disc.GlideTo(goal.GetFreePosition(), movePlayerDuration);
                yield return Wait.While(() => disc.IsGliding);
            }
        }

        StartTurn(Turn.Other.Player);
    }

    private IEnumerator HandleGoalRoutine(Player next)
    {
        yield return Wait.Seconds(delayBetweenGoalAndReset);
        foreach (var piece in pieces) piece.Reset();
        yield return Wait.While(() => pieces.Exists(static piece => piece.IsGliding));
        StartTurn(next);
    }

    private void Celebrate(Player scorer)
    {
        var isOwnGoal = scorer != currentPlayer;
        var besideTheFeast = new Vector3(0, ball.position.Y > 0 ? -WordDistance : WordDistance, 0);
        (isOwnGoal ? ownGoalSound : goalSound).Play();
        Celebrate(scorer.Side);
        Effects.Announce(besideTheFeast, isOwnGoal ? OwnGoal : Goal, scorer.Side.Colors, WordSize);
        mainCamera.Shake();
        Effects.Sparkles(ball.Transform.Position, scorer.Side.Colors.Base, 1.6f);
        Effects.Confetti(ball.Transform.Position, 1.3f, order: 80);
        TarselTween.DelayedCall(Owner, () => Effects.Confetti(Vector3.Zero, 1.6f, order: 80), 0.3f);
    }
}
