using Corvane.NPlayers.AnimalTower;

/// <summary>Looks for a low place on which the animal lies well, turns it, slides it there and drops it.</summary>
[Plays("52_ANIMALTOWER")]
[Plays("53_ANIMALTOWER_BRAINROT", FilmedSeed = 4)]
internal sealed class AnimalTowerPerson(Seat seat) : Person(seat)
{
    /// <summary>In the playfield's pixels.</summary>
    private const float NearEnough = 14;

    /// <summary>Units by which they misjudge where an animal has to hang, for each of their usual misjudgements.</summary>
    private const float Doubt = 1;

    /// <summary>An animal stands well whose middle lies that far inside of what it stands on; that gaps close when it settles.</summary>
    private const float SafeDistance = 0.25f;
    private const float SmallGap = 0.03f;

    // How much they care about that, and about a low place.
    private const float Balance = 5;
    private const float Height = 0.2f;

    private AnimalTowerAnimal? animal;
    private float place;
    private float angle;

    public override bool CanAct =>
        Match.gameState == AnimalTowerGameState.ControllingAnimal && IsMine(Match.currentPlayer) && !Match.IsComputersTurn;

    protected override float Thinking => 0.6f;

    private static AnimalTowerController Match => Game.Get<AnimalTowerController>()!;

    private static CanvasGroup Drop => Game.GetInChildren<AnimalTowerButtons>()!.buttonBottomCanvasGroup;

    protected override void Choose()
    {
        if (animal == Match.currentAnimal) return;
        animal = Match.currentAnimal!;
        var surface = Match.platformInfoProvider.GetRaycastHits();
        var shapes = animal.Get<AnimalTowerAnimalData>()!.shapes;
        var ways =
            from taps in Enumerable.Range(0, shapes.Count)
            from ray in Enumerable.Range(0, Math.Max(0, surface.Count - shapes[taps].count))
            select (taps, ray);
        var (turns, left) = Best(ways, way => -Badness(shapes[way.taps], surface, way.ray, GetMiddle(way.taps)));
        place = surface[left].X - shapes[turns].shape[0].X + Doubt * Random.Normal(Skill.Misjudges);
        angle = Rotations.Wrap(-turns * Match.settings.rotationAmountOnTouch);
    }

    /// <summary>Where it weighs down after so many taps, from its position.</summary>
    private float GetMiddle(int taps) => Rotations.Turn(animal!.Body.CenterOfMass, -taps * Match.settings.rotationAmountOnTouch).X;

    private static float Badness(AnimalTowerShapeDescription shape, List<Vector2> surface, int left, float middle)
    {
        var gaps = shape.shape.Select((point, i) => point.Y - surface[left + i].Y).ToArray();
        var smallest = gaps.Min();
        var first = shape.shape[Array.FindIndex(gaps, gap => gap <= smallest + SmallGap)].X;
        var last = shape.shape[Array.FindLastIndex(gaps, gap => gap <= smallest + SmallGap)].X;
        return AnimalTowerDeviationCalculator.EvaluateDeviation(shape, surface, left, Match.settings).value
            + Balance * MathF.Max(0, SafeDistance - MathF.Min(middle - first, last - middle)) - Height * smallest;
    }

    protected override void Watch()
    {
        if (animal is null || animal != Match.currentAnimal) return;
        var goal = Pixel(new Vector2(place, animal.Transform.Position.Y));
        if (MathF.Abs(Rotations.Difference(animal.Body.Angle, angle)) > Match.settings.rotationAmountOnTouch / 2)
        {
            Hand.LetGo();
            Hand.Tap(Pixel(animal) + new Vector2(0, 200));
        }
        else if (MathF.Abs(Pixel(animal).X - goal.X) > NearEnough)
        {
            if (Hand is KeyHand) Hand.Steer(animal.Owner, goal);
            else Hand.Drag(Pixel(animal), goal);
        }
        else if (Drop.Interactable)
        {
            Hand.LetGo();
            Hand.Tap(Pixel(Drop));
        }
    }
}
