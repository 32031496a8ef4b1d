using System.Collections;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>
/// Between turns the tower sleeps and snores in chorus, or looks at what comes next. When it leans, all eyes pop open at once,
/// and whoever falls cries out.
/// </summary>
public sealed class AnimalTowerDreams : Component
{
    /// <summary>Units and degrees that a sleeper may be moved without waking up.</summary>
    private const float DeepSleep = 0.06f;
    private const float DeepestTilt = 3;

    private const float FallingSpeed = 1.8f;
    private const float FallPace = 0.35f;
    private const float StretchedTime = 0.7f;

    private const float SnoreVolume = 0.4f;

    // From a tower that hardly moves to one that is about to fall.
    private const float StillestWorry = 0.1f;
    private static readonly (float Slow, float Fast) WorryPause = (0.85f, 0.25f);
    private static readonly (float Slow, float Fast) WorryPitch = (0.95f, 1.5f);
    private static readonly (float Slow, float Fast) WorryVolume = (0.4f, 1);

    private readonly Dictionary<AnimalTowerAnimal, (Vector2 Position, float Angle)> beds = [];
    private readonly HashSet<AnimalTowerAnimal> fallen = [];
    private readonly List<AudioSource> snores = [];
    private bool isAlarmed;
    private float untilBreath;
    private float untilWorry;
    private int worries;

    public AnimalTowerController controller { get; set; } = null!;

    public AnimalTowerCamera animalTowerCamera { get; set; } = null!;

    /// <summary>Whether the animals are asleep between turns.</summary>
    public bool AreSleepy { get; set; }

    public float BreathLength { get; set; }

    public float BreathDepth { get; set; }

    /// <summary>The snores of middle, small and big heads; none for those who are awake.</summary>
    public AudioClip[] Snores { get; set; } = [];

    /// <summary>What middle, small and big heads say when they are worried.</summary>
    public AudioClip[] Worries { get; set; } = [];

    public AudioClip Gasp { get; set; } = null!;

    public AudioClip Relief { get; set; } = null!;

    private IEnumerable<AnimalTowerAnimal> Sleepers => beds.Keys.Where(static animal => !animal.isDead);

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    protected override void OnFrame()
    {
        if (!isAlarmed) Breathe();
        if (controller.gameState != AnimalTowerGameState.WaitingForStabilization) return;
        if (!isAlarmed && Sleepers.Any(HasLeftBed)) WakeUp();
        if (fallen.Count == 0) Worry();
        foreach (var animal in controller.stackedAnimals)
        {
            if (!animal.isDead && IsFalling(animal) && fallen.Add(animal)) Cry(animal);
        }
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.Restart) Forget();
        if (state == AnimalTowerGameState.AfterSuccessfulMove) CalmDown();
        if (state != AnimalTowerGameState.ControllingAnimal) return;
        foreach (var animal in Sleepers) animal.Figure.Eyes.Target = controller.currentAnimal!.Transform;
    }

    private void Forget()
    {
        beds.Clear();
        fallen.Clear();
        isAlarmed = false;
        untilWorry = WorryPause.Slow;
    }

    private bool HasLeftBed(AnimalTowerAnimal animal)
    {
        var (position, angle) = beds[animal];
        return Vector2.Distance(position, animal.Body.Position) > DeepSleep
            || MathF.Abs(Rotations.Difference(angle, animal.Body.Angle)) > DeepestTilt;
    }

    /// <summary>From the tower, or past it.</summary>
    private bool IsFalling(AnimalTowerAnimal animal) =>
        animal.Body.Velocity.Y < -FallingSpeed && (animal.HasLanded || animal.Body.Position.Y < controller.platformTop.Position.Y);

    private void WakeUp()
    {
        isAlarmed = true;
        foreach (var snore in snores) snore.Stop();
        snores.Clear();
        Gasp.Play();
        foreach (var animal in Sleepers) animal.Startle();
    }

    /// <summary>One after the other asks what is going on, the sooner and the higher, the faster they lean.</summary>
    private void Worry()
    {
        var awake = controller.stackedAnimals.FindAll(static animal => animal is { isDead: false, HasLanded: true, Figure.Eyes.Mood: Mood.Awake });
        if (awake.Count == 0) return;
        untilWorry -= Clock.Delta;
        if (untilWorry > 0) return;
        var haste = MathF.Min(1, MathF.Sqrt(awake.Max(static animal => animal.Body.Velocity.Length())));
        if (haste < StillestWorry) return;
        untilWorry = Mix(WorryPause);
        var head = awake[worries++ % awake.Count].Kind.Head;
        Worries[(int)head].Play(pitch: Mix(WorryPitch), volume: Mix(WorryVolume));

        float Mix((float Slow, float Fast) range) => float.Lerp(range.Slow, range.Fast, haste);
    }

    private void Cry(AnimalTowerAnimal animal)
    {
        if (!isAlarmed) WakeUp();
        animal.Fall();
        if (fallen.Count > 1) return;
        animalTowerCamera.ShowFall();
        Run(StretchMoment());
    }

    private IEnumerator StretchMoment()
    {
        SlowMotion.Start(FallPace);
        yield return Wait.PlaySeconds(StretchedTime);
        SlowMotion.End();
    }

    private void CalmDown()
    {
        if (isAlarmed) Relief.Play();
        Forget();
        foreach (var animal in controller.stackedAnimals)
        {
            animal.Figure.Eyes.Mood = AreSleepy ? Mood.Asleep : Mood.Awake;
            beds.Add(animal, (animal.Body.Position, animal.Body.Angle));
        }
    }

    /// <summary>All in one rhythm, and a few of them aloud.</summary>
    private void Breathe()
    {
        untilBreath -= Clock.Delta;
        if (untilBreath < 0)
        {
            untilBreath = BreathLength;
            snores.Clear();
            foreach (var head in Sleepers.Select(static animal => animal.Kind.Head).Distinct().Take(Snores.Length))
            {
                if (Snores[(int)head].Play(volume: SnoreVolume) is { } snore) snores.Add(snore);
            }
        }

        var breath = MathF.Sin(untilBreath / BreathLength * MathF.Tau) * BreathDepth;
        foreach (var animal in Sleepers) animal.Figure.Stretch = breath;
    }
}
