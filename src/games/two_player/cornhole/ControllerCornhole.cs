using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

/// <summary>
/// Bean bags: the sides flick their bags in turns at a board with a hole. What lies on the board when all are thrown counts
/// a little, what dropped down the hole counts more.
/// </summary>
public sealed partial class ControllerCornhole : LevelController
{
    private const float ZoomTime = 1;

    /// <summary>Bags that still push each other after this time are taken as they lie.</summary>
    private const float LongestWait = 4;

    private readonly Dictionary<Player, Stack<CornBag>> _bags = [];
    private readonly List<CornBag> lyingBags = [];
    private CornBag? _bagBeingHeld;
    private CornBag? _lastThrownBag;
    private int _thrownBags;

    public Player CurrentPlayer => Turn.Player;

    /// <summary>The bag on the throwing spot.</summary>
    public CornBag? ReadyBag { get; private set; }

    /// <summary>Bags on the board.</summary>
    public IReadOnlyList<CornBag> LyingBags => lyingBags;

    /// <summary>A bag is on its way, and nobody on the board is safe.</summary>
    public bool IsThrowing => _lastThrownBag is not null;

    /// <summary>The value for the difficulty that is played; the hardest one for those beyond.</summary>
    public float At(float[] values) => values[Math.Min((int)difficultySetting, values.Length - 1)];

    public bool IsHolding(Side side) => _bagBeingHeld?.Player.Side == side;

    public void GrabBag(CornBag bag)
    {
        _bagBeingHeld = bag;
        _audios.GrabBag.Play();
    }

    public void LaunchBag(CornBag bag)
    {
        _bagBeingHeld = null;
        canTap = false;
        TarselTween.Cancella(_camera.Owner);
        bag.Launch(throwPower);
        _lastThrownBag = bag;
        _thrownBags++;
        _audios.ThrowBag.Play();
        Guests.Watch(bag);
        foreach (var lying in lyingBags.Where(lying => lying.IsDangling)) lying.Eyes.Target = bag.Transform;
    }

    /// <summary>It was not flicked, and lies ready again.</summary>
    public void DropBag()
    {
        if (_bagBeingHeld is null) return;
        _bagBeingHeld.Return();
        _bagBeingHeld = null;
        _audios.CancelDrag.Play();
    }

    public Vector3 GetAIOffset() => difficultyCalculatedInverse
        * new Vector3(Randomness.Range(aiHorizontalVariance), Randomness.Range(aiVerticalVariance), 0);

    protected override Goal goal => new(GoalKind.Most);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        _board.Init(this);
        foreach (var side in Enum.GetValues<Side>()) InitBagsForPlayer(side.Player);
        _camera.Size = zoomOutCameraSize;
        gameView.ShowPlayerStartSelection(StartTurn);
    }

    protected override void Initialize()
    {
        base.Initialize();
        canTap = false;
    }

    protected override void OnFrame()
    {
        if (_lastThrownBag is not null) FollowThrow(_lastThrownBag);
    }

    private void InitBagsForPlayer(Player player)
    {
        _bags[player] = new Stack<CornBag>();
        for (var k = 0; k < numberOfBags; k++) SpawnBag(player, k, player.Side.IsComputer);
    }

    /// <summary>The bag at the front of the towel is thrown first.</summary>
    private void SpawnBag(Player player, int bagId, bool ai)
    {
        var isRed = player == Player.RED;
        var holder = isRed ? redBagSpawnPoint : blueBagSpawnPoint;
        var bag = (isRed ? RedBagPrefab : BlueBagPrefab).Instantiate(holder.Position, holder.Owner).Get<CornBag>()!;
        bag.Transform.LocalPosition = new Vector3(0, spaceBetweenStandbyBags * bagId, 0);
        _bags[player].Push(bag);
        bag.Initialize(this, bagId, ai);
    }

    private void NextPlayer() => StartTurn(gameView.GetNextPlayerInTurnCycle(CurrentPlayer));

    private void StartTurn(Player player)
    {
        BeginTurn(player.Side, 0.5f);
        CameraZoom(zoomOutCameraSize, Vector2.Zero);
        MakeBagReadyToThrow(player);
    }

    /// <summary>The side's next bag comes to the throwing spot.</summary>
    private void MakeBagReadyToThrow(Player player)
    {
        var bag = ReadyBag = _bags[player].Pop();
        bag.Transform.SetParent(Transform);
        bag.Come(ready: () =>
        {
            canTap = !bag.AI;
            Bubble.MakeRoom();
        });
        Guests.Watch(bag);
        _audios.BagMoveToCenter.Play(volume: 0.5f);
    }

    private void CameraZoom(float cameraSize, Vector2 center)
    {
        var (size, place) = (_camera.Size, _camera.Transform.Position2D);
        TarselTween.Valore(_camera.Owner, 0f, 1f, ZoomTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetCancellaTweenSimili().SetOnUpdate((float share) =>
        {
            _camera.Size = float.Lerp(size, cameraSize, share);
            _camera.Transform.Position2D = Vector2.Lerp(place, center, share);
        });
    }

    /// <summary>Closes in on the board as the bag comes nearer to it.</summary>
    private void FollowThrow(CornBag bag)
    {
        var board = _board.Transform.Position2D;
        var away = Math.Clamp((board.Y - bag.Transform.Position.Y) / board.Y, 0, 1);
        _camera.Transform.Position2D = Vector2.Lerp(board, Vector2.Zero, away);
        _camera.Size = float.Lerp(zoomInCameraSize, zoomOutCameraSize, away);
    }

    /// <summary>Goes on when all bags lie still, so that every push counts.</summary>
    private IEnumerator EndThrow()
    {
        yield return Wait.Seconds(delayAfterThrow);
        var end = Clock.Now + LongestWait;
        yield return Wait.Until(() => Clock.Now > end || !lyingBags.Exists(static bag => bag.Moving));
        if (_thrownBags < numberOfBags * _bags.Count) NextPlayer();
        else EndGame();
    }

    /// <summary>The winner's bags wake up; the marmot doesn't.</summary>
    private void EndGame()
    {
        if (Leader is { } winner)
        {
            foreach (var bag in lyingBags.Concat(Marmot.Pillows).Where(bag => bag.Player.Side == winner)) bag.Rejoice();
            Effects.Confetti(_board.Hole.Transform.Position, 4);
            Guests.Cheer();
        }

        EndMatch();
    }
}
