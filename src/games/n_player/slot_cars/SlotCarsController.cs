using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlotCars;

/// <summary>Two cars race on one track. Each lap is a point.</summary>
public sealed class SlotCarsController : LevelController
{
    /// <summary>Seconds from the end of the race to the victory screen.</summary>
    private const float EndTime = 1;

    public RaceTrack trackSelected { get; set; } = null!;

    public Tureen Tureen { get; set; } = null!;

    public PerSide<RaceCar> racingCars { get; set; } = null!;

    public SlotCarsUI gameUI { get; set; } = null!;

    public LeaderCrown Crown { get; set; } = null!;

    public SlotCarsCPU gameCPU { get; set; } = null!;

    private bool IsLevel => racingCars[Side.Red].TrackProgress == racingCars[Side.Blue].TrackProgress;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        gameView.MakeCountdownClickThrough();
    }

    protected override void Initialize()
    {
        base.Initialize();
        if (Side.Blue.IsComputer) gameCPU.StartRace(difficultySetting);
    }

    protected override void OnFrame()
    {
        if (!canTap) return;
        var (leader, other) = Ranked();
        Crown.CheckPolePosition(leader, other);

        // When both cross the line in the same frame, only whoever is ahead has won.
        CountLap(leader);
        if (leader.CurrentLap < scoreToWin || IsLevel) CountLap(other);
        if (leader.CurrentLap == scoreToWin) Finish();
    }

    private (RaceCar Leader, RaceCar Other) Ranked()
    {
        var (red, blue) = (racingCars[Side.Red], racingCars[Side.Blue]);
        return blue.TrackProgress > red.TrackProgress ? (blue, red) : (red, blue);
    }

    private void CountLap(RaceCar car)
    {
        if (car.TrackProgress < car.CurrentLap + 1) return;
        car.CurrentLap++;
        AddPoints(car.Player.Side);
        if (car.CurrentLap == scoreToWin - 1) gameUI.ShowFinalLapMessage(car.Player.Side);
        else if (car.CurrentLap < scoreToWin) car.Player.Side.PointSound.Play();
    }

    /// <summary>Both coast. Whoever is ahead has won, also when the laps are level.</summary>
    private void Finish()
    {
        var (leader, other) = Ranked();
        foreach (var car in racingCars) car.ReleaseAcceleration();
        EndMatch(IsLevel ? null : leader.Player.Side, EndTime);
        if (IsLevel) return;
        leader.Look.Rejoice();
        other.Look.Eyes.Mood = Mood.Ouch;
    }
}
