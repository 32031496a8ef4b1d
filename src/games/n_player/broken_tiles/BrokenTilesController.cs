using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BrokenTiles;

/// <summary>
/// A cherry and a blueberry on ice cubes that crack under their feet. Whoever falls into the lemonade has lost the round,
/// and the next one begins on fresh ice.
/// </summary>
public sealed partial class BrokenTilesController : LevelController
{
    private const float PauseAfterDraw = 2;

    /// <summary>Two that fall at once go down together when they are so near: they touch.</summary>
    private const float TogetherDistance = 0.55f;

    private const float TieSize = 0.75f;

    private static readonly StringaTradotta Tie = new("Tie!\nOnce more");

    public BrokenTilesEntity redPlayer { get; set; } = null!;

    public BrokenTilesEntity bluePlayer { get; set; } = null!;

    /// <summary>Seconds from the fall that decides the match to the victory screen.</summary>
    public float endGameDelay { get; set; }

    /// <summary>Seconds from any other fall to fresh ice.</summary>
    public float endRoundDelay { get; set; }

    /// <summary>Nobody can fall any more.</summary>
    public bool roundHasWinner { get; private set; }

    public BrokenTilesEntity this[Side side] => side == Side.Red ? redPlayer : bluePlayer;

    /// <summary>Somebody lost their ground, and the round, unless the other one goes down in the same moment.</summary>
    public void HandleFall(BrokenTilesEntity fallen)
    {
        if (!canTap) return;
        canTap = false;
        var survivor = this[fallen.Side.Other];
        if (!HasGround(survivor.Place) && Vector2.Distance(fallen.Place, survivor.Place) <= TogetherDistance)
        {
            Effects.Announce(Vector3.Zero, Tie, Palette.Tangerine, TieSize);
            TarselTween.DelayedCall(Owner, StartNewRound, PauseAfterDraw);
            return;
        }

        roundHasWinner = true;
        foreach (var tile in grid.Values) tile.Freeze();
        if (AddPoints(survivor.Side)) EndMatch(endGameDelay);
        survivor.Look.Rejoice(isLast: gameWon);
        if (!gameWon) TarselTween.DelayedCall(Owner, StartNewRound, endRoundDelay);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        PrepareRound();
    }

    protected override void Initialize()
    {
        base.Initialize();
        redPlayer.DropIn();
        bluePlayer.DropIn();
    }

    protected override void OnFrame()
    {
        if (!canTap || redPlayer.isSpawning || bluePlayer.isSpawning) return;
        Tread(redPlayer);
        Tread(bluePlayer);
    }

    private void Tread(BrokenTilesEntity player)
    {
        if (player.isDead) return;
        if (!HasGround(player.Place)) player.Fall();
        else foreach (var tile in GetUnderlyingTiles(player.Place)) tile.ReceivePlayerStep();
    }

    private void StartNewRound()
    {
        PrepareRound();
        NextRound();
    }

    private void PrepareRound()
    {
        roundHasWinner = false;
        GenerateGrid();
        redPlayer.Reset();
        bluePlayer.Reset();
    }
}
