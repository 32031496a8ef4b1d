namespace Corvane.NPlayers.SlotCars;

/// <summary>Drives the blue car with its pedal. For each bend it decides once whether it lets go in time.</summary>
public sealed class SlotCarsCPU : Component
{
    /// <summary>Times a bend's limit: what it aims at when it doesn't care. That ends in the soup.</summary>
    private const float Carelessness = 1.5f;

    /// <summary>How far before a bend it lets go.</summary>
    private const float BrakingDistance = 0.2f;

    private SlotCarsDifficulty? difficultySelected;
    private RaceTrackCurve? nextCurveInPath;
    private float carNextCurveSpeed;

    public SlotCarsAcelerator blueAcelerator { get; set; } = null!;

    public RaceCar redCar { get; set; } = null!;

    public RaceCar blueCar { get; set; } = null!;

    public SlotCarsDifficulty easyDifficulty { get; set; } = null!;

    public SlotCarsDifficulty normalDifficulty { get; set; } = null!;

    public SlotCarsDifficulty hardDifficulty { get; set; } = null!;

    /// <summary>It drives from now on.</summary>
    public void StartRace(Difficulty difficulty) => difficultySelected = difficulty switch
    {
        Difficulty.Easy => easyDifficulty,
        Difficulty.Medium => normalDifficulty,
        Difficulty.Hard or Difficulty.ExtraHard => hardDifficulty,
        _ => throw new ArgumentOutOfRangeException(nameof(difficulty), "Difficulty not supported in this game"),
    };

    protected override void OnFrame()
    {
        if (difficultySelected is null) return;
        difficultySelected.CalculateDifficultySwing(redCar.TrackProgress - blueCar.TrackProgress);
        var (curve, distance) = blueCar.Track.NextCurve(blueCar.Share);
        if (curve != nextCurveInPath) Decide(curve, difficultySelected);
        var isNear = distance * blueCar.Track.TrackSpline.Length < BrakingDistance;
        blueAcelerator.IsPressed = blueCar.CurrentSpeed < (isNear ? carNextCurveSpeed : blueCar.MaxSpeed);
    }

    private void Decide(RaceTrackCurve curve, SlotCarsDifficulty difficulty)
    {
        nextCurveInPath = curve;
        var keepsControl = Randomness.Value < difficulty.keepControlInCurveCalculated;
        carNextCurveSpeed = curve.MaxSpeedAllowed * (keepsControl ? difficulty.speedDecreaseInCurveCalculated : Carelessness);
    }
}
