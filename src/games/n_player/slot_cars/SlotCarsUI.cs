using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlotCars;

/// <summary>What people are told: how to take a bend, as long as they don't know the track, and that the last lap begins.</summary>
public sealed class SlotCarsUI : Component
{
    private const float BesideRoad = 0.9f;

    /// <summary>The share of a bend's limit below which nobody needs to wait any longer.</summary>
    private const float Slow = 0.7f;

    private static readonly StringaTradotta LetGo = new("SlotCars_LetGo", ("en", "Let go!"));
    private static readonly StringaTradotta Hold = new("SlotCars_Hold", ("en", "Hold!"));
    private static readonly StringaTradotta LastLap = new("SlotCars_LastLap", ("en", "Last lap!"));

    private readonly (RaceTrackCurve, StringaTradotta)[] told = new (RaceTrackCurve, StringaTradotta)[2];

    /// <summary>Nothing that is played with lies there.</summary>
    public Transform Soup { get; set; } = null!;

    public void ShowFinalLapMessage(Side side) => Effects.Announce(Soup.Position, LastLap, side.Colors, size: 0.7f);

    /// <summary>Tells a person once what to do now, if they don't do it.</summary>
    public void Teach(RaceCar car)
    {
        var side = car.Player.Side;
        if (car.CurrentLap > 0 || car.TriggeredAccident || side.IsComputer) return;
        var (curve, distance) = car.Track.NextCurve(car.Share);
        var advice = distance switch
        {
            0 when !car.IsAccelerating && car.CurrentSpeed < Slow * curve.MaxSpeedAllowed => Hold,
            > 0 and < RaceTrack.BrakingDistance when car.IsAccelerating => LetGo,
            _ => null,
        };
        if (advice is null || told[(int)side] == (curve, advice)) return;
        told[(int)side] = (curve, advice);
        var beside = car.Track.TrackSpline.Beside(car.Share, BesideRoad * MathF.Sign(car.OffsetOnTrack));
        Effects.FloatingText(car.Transform.Parent!.ToWorld(beside), advice, side.Colors, size: 0.6f);
    }
}
