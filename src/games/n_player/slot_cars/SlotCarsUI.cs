using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SlotCars;

/// <summary>What people are told: how to take a bend, as long as they don't know the track, and that the last lap begins.</summary>
public sealed class SlotCarsUI : Component
{
    // From the middle of the road to a word: outside of it usually, on the other side where the window ends.
    private const float BesideRoad = 0.9f;
    private const float InsideRoad = -1.4f;

    /// <summary>The share of a bend's limit below which nobody needs to wait any longer.</summary>
    private const float Slow = 0.7f;

    private static readonly StringaTradotta LetGo = new("Let go!");
    private static readonly StringaTradotta Hold = new("Hold!");
    private static readonly StringaTradotta LastLap = new("Last lap!");

    private readonly (RaceTrackCurve, StringaTradotta)[] told = new (RaceTrackCurve, StringaTradotta)[2];

    /// <summary>Nothing that is played with lies there.</summary>
    public Transform Plate { get; set; } = null!;

    public void ShowFinalLapMessage(Side side) => Effects.Announce(Plate.Position, LastLap, side.Colors, size: 0.5f);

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
        Effects.FloatingText(PlaceBeside(car), advice, side.Colors, size: 0.65f);
    }

    private static Vector3 PlaceBeside(RaceCar car)
    {
        // Further out, the window would cut a word.
        var room = Screen.IsLying ? new Vector2(3, 4.3f) : new Vector2(2.1f, 5);
        var outside = Place(BesideRoad);
        return MathF.Abs(outside.X) > room.X || MathF.Abs(outside.Y) > room.Y ? Place(InsideRoad) : outside;

        Vector3 Place(float distance) =>
            car.Transform.Parent!.ToWorld(car.Track.TrackSpline.Beside(car.Share, distance * MathF.Sign(car.OffsetOnTrack)));
    }
}
