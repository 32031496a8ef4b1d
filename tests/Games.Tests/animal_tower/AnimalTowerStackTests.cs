using System.Globalization;
using Corvane.NPlayers.AnimalTower;

/// <summary>Thirty sleepers, the lightest a thirtieth of the heaviest, stand as high as two screens.</summary>
public sealed class AnimalTowerStackTests : IDisposable
{
    /// <summary>Beside the tortoise, whose edges are round.</summary>
    private static readonly Vector2 Table = new(50, 0);

    /// <summary>Who lies where on the table, and turned how.</summary>
    private const string Tower = """
        elephant 0.001 0.710 360.0
        sheep -1.365 0.624 257.0
        frog 1.546 0.334 0.7
        hedgehog 1.349 1.063 0.2
        pig -0.665 1.735 18.9
        duck 0.689 1.554 123.1
        mouse 0.253 2.324 329.0
        owl -1.068 2.563 303.9
        frog -0.066 2.995 279.1
        hippo -1.152 3.848 29.9
        cat 1.369 2.037 109.7
        frog 0.896 2.931 22.2
        pig 0.674 3.808 12.2
        frog 0.096 4.493 196.6
        hippo -1.038 5.397 206.2
        cat 0.729 4.971 115.7
        crocodile 0.267 6.138 150.2
        cat -0.036 7.081 135.7
        snail -1.369 6.337 28.6
        frog -1.361 7.039 271.0
        cat -0.792 8.017 177.2
        giraffe -0.555 8.929 263.8
        hedgehog 1.306 6.219 323.4
        dog 1.211 7.485 75.5
        hedgehog 0.067 9.139 351.6
        hedgehog 1.153 8.785 45.7
        frog 0.697 9.487 315.4
        frog -0.393 9.801 196.4
        hedgehog 0.503 10.350 345.0
        mouse -1.265 10.073 32.2
        """;

    private readonly AnimalTowerController game = Match.Open<AnimalTowerController>("14_ANIMALTOWER", cpu: false, solo: true);

    public AnimalTowerStackTests()
    {
        // Nobody plays.
        Match.Play(0.2f);
        game.StopSequences();
        new SceneObject("Table").Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(4, 1);
            box.Offset = Table - new Vector2(0, 0.5f);
            box.Material = new Material2D(friction: 0.8f);
        });
        foreach (var line in Tower.Split('\n'))
        {
            var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            var numbers = words[1..].Select(word => float.Parse(word, CultureInfo.InvariantCulture)).ToArray();
            Add(words[0], Table + new Vector2(numbers[0], numbers[1]), numbers[2]);
        }
    }

    public void Dispose() => EngineLoop.Reset();

    [Fact]
    public void TheTowerStandsStillForAMinute()
    {
        Match.Play(2);
        var before = game.stackedAnimals.ConvertAll(animal => animal.Body.Position);
        AnimalTowerUtils.FreezeAllAnimals();
        Match.Play(0.5f);
        AnimalTowerUtils.UnfreezeAllAnimals();
        Match.Play(60);
        Assert.Equal(30, before.Count);
        Assert.All(before.Zip(game.stackedAnimals), pair => Assert.True(Vector2.Distance(pair.First, pair.Second.Body.Position) < 0.05f, pair.Second.Kind.name));
        Assert.True(AnimalTowerUtils.IsStackStable());
    }

    [Fact]
    public void TheTowerFallsWhenAHippoLandsBesideItsMiddle()
    {
        Match.Play(1);
        var top = game.stackedAnimals.MaxBy(animal => animal.Bounds.Top)!.Bounds;
        Add("hippo", new Vector2(top.Right + 0.4f, top.Top + 1), 0);
        Match.PlayUntil(() => AnimalTowerUtils.GetDeadAnimalsCount() > 0, atMost: 10);
    }

    private void Add(string name, Vector2 place, float angle)
    {
        var template = game.selector.Templates.First(entry => entry.Key.name == name).Value;
        var animal = template.Instantiate(game.stackParent).Get<AnimalTowerAnimal>()!;
        animal.Setup(() => game.stackedAnimals.Add(animal), game);
        AnimalTowerDropHandler.Drop();
        animal.Body.Position = place;
        animal.Body.Angle = angle;
    }
}
