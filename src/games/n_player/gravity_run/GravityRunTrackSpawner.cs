namespace Corvane.NPlayers.GravityRun;

/// <summary>Lays the track ahead of the runners, piece by piece, takes back what the camera has left behind, and sets the pace.</summary>
public sealed class GravityRunTrackSpawner : Component
{
    /// <summary>Pieces that lie ready, beyond those on which a round begins.</summary>
    private const int startObstacleCount = 4;

    /// <summary>Pieces with nothing in the way, on which a round begins.</summary>
    private const int StartLength = 2;

    /// <summary>How far behind the view a piece is out of sight in the widest window.</summary>
    private const float nearestObstacleXOffset = 20;

    private readonly List<GravityRunObstacle> activeObstacles = [];
    private readonly List<GravityRunObstacle> obstaclesPool = [];
    private int currentTrackIndex;
    private float currentTrackEndTime;
    private bool hasStartedRound;

    public GravityRunController game { get; set; } = null!;

    /// <summary>Holds the pieces.</summary>
    public SceneObject segmentsParent { get; set; } = null!;

    /// <summary>The runners and the camera take their speed from it.</summary>
    public event Action<GravityRunTrackInfo>? OnTrackChange;

    public GravityRunTrack currentTrack { get; private set; } = null!;

    public GravityRunTrackInfo currentTrackInfo => currentTrack.tracksInfo[currentTrackIndex];

    /// <summary>Chooses a track for the next round, and lays its beginning.</summary>
    public void GenerateTrack()
    {
        var tracks = game.settings.tracks;
        currentTrack = Array.Find(tracks, track => track.forceThisTrack) ?? TarselFramework.RandomElemento(Array.FindAll(tracks, IsAllowed))!;
        while (activeObstacles.Count > 0) TakeBack(activeObstacles[0]);
        BeginSegment(0);
        game.Camera.Sky = currentTrack.Sky;
        for (var count = 0; count < StartLength; count++) Lay(game.settings.startObstacle, count * GravityRunObstacleKind.Length);
        for (var count = 0; count < startObstacleCount; count++) GenerateObstaclesAhead();
    }

    protected override void OnEnabled()
    {
        game.OnRoundStart += StartTrackCounter;
        game.OnRoundEnd += StopTrackCounter;
    }

    protected override void OnDisabled()
    {
        game.OnRoundStart -= StartTrackCounter;
        game.OnRoundEnd -= StopTrackCounter;
    }

    protected override void OnFrame()
    {
        if (!hasStartedRound || Clock.Now < currentTrackEndTime || currentTrackIndex == currentTrack.tracksInfo.Length - 1) return;
        BeginSegment(currentTrackIndex + 1);
        StartTrackCounter();
    }

    protected override void OnPhysicsStep()
    {
        if (activeObstacles[0].FrontEnd + nearestObstacleXOffset >= game.Camera.RearEdge) return;
        TakeBack(activeObstacles[0]);
        GenerateObstaclesAhead();
    }

    private bool IsAllowed(GravityRunTrack track) =>
        Side.Blue.IsComputer ? track.supportedDifficulties.Contains(game.difficultySetting) : track.isPvp;

    private void StartTrackCounter()
    {
        hasStartedRound = true;
        currentTrackEndTime = Clock.Now + currentTrackInfo.duration;
    }

    private void StopTrackCounter() => hasStartedRound = false;

    private void BeginSegment(int index)
    {
        currentTrackIndex = index;
        OnTrackChange?.Invoke(currentTrackInfo);
    }

    private void GenerateObstaclesAhead()
    {
        var last = activeObstacles[^1];
        Lay(last.Kind.sequenceObstacle ?? GetRandomObstacle(), last.FrontEnd);
    }

    /// <summary>Neither of the last two, as long as there is another.</summary>
    private GravityRunObstacleKind GetRandomObstacle()
    {
        var kinds = currentTrackInfo.obstacles;
        var others = Array.FindAll(kinds, kind => activeObstacles.TakeLast(2).All(piece => piece.Kind != kind));
        if (others.Length == 0) others = Array.FindAll(kinds, kind => activeObstacles[^1].Kind != kind);
        return TarselFramework.RandomElemento(others.Length > 0 ? others : kinds)!;
    }

    private void Lay(GravityRunObstacleKind kind, float place)
    {
        var piece = obstaclesPool.Find(piece => piece.Kind == kind);
        if (piece is null) piece = kind.Template.Instantiate(segmentsParent).Add<GravityRunObstacle>(piece => piece.Kind = kind);
        else obstaclesPool.Remove(piece);
        piece.Transform.LocalPosition = new Vector3(place, 0, 0);
        piece.Owner.Active = true;
        activeObstacles.Add(piece);
    }

    private void TakeBack(GravityRunObstacle piece)
    {
        piece.Owner.Active = false;
        activeObstacles.Remove(piece);
        obstaclesPool.Add(piece);
    }
}
