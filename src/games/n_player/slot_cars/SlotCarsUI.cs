using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlotCars;

/// <summary>What people are told: where to let go, while they don't know the track, and when the last lap begins.</summary>
public sealed class SlotCarsUI : Component
{
    private static readonly StringaTradotta LetGo = new("SlotCars_LetGo", ("en", "Let go!"));
    private static readonly StringaTradotta LastLap = new("SlotCars_LastLap", ("en", "Last lap!"));

    private const float BesideRoad = 0.9f;

    private readonly RaceTrackCurve?[] bendsTold = new RaceTrackCurve?[2];

    /// <summary>Nothing that is played with lies there.</summary>
    public Transform Soup { get; set; } = null!;

    public void ShowFinalLapMessage(Side side) => Effects.Announce(Soup.Position, LastLap, side.Colors, size: 0.7f);

    /// <summary>In the first lap, whoever still holds the pedal at the stripes is told what they mean.</summary>
    public void ShowWhereToLetGo(RaceCar car)
    {
        var side = car.Player.Side;
        var (curve, distance) = car.Track.NextCurve(car.Share);
        if (car.CurrentLap > 0 || side.IsComputer || !car.IsAccelerating || distance > RaceTrack.BrakingDistance || curve == bendsTold[(int)side]) return;
        bendsTold[(int)side] = curve;
        var beside = car.Track.TrackSpline.Beside(car.Share, BesideRoad * MathF.Sign(car.OffsetOnTrack));
        Effects.FloatingText(car.Transform.Parent!.ToWorld(beside), LetGo, side.Colors, size: 0.6f);
    }
}
