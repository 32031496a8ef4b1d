using System.Globalization;
using Corvane.NPlayers.AnimalTower;

/// <summary>A high tower of sleepers with their own forms and weights: the heaviest weighs thirty times as much as the lightest.</summary>
public sealed class AnimalTowerStackTests
{
    /// <summary>Who was dropped one after the other, where, and how far turned clockwise.</summary>
    private const string Drops = """
        crocodile -1 210
        mouse -1.5 180
        pig -0.51 60
        sheep 0.2 240
        sheep 1.03 180
        mouse 1.05 270
        hippo 0.86 330
        pig 0.08 150
        snail -0.14 270
        crocodile -0.08 270
        hippo -1.5 330
        crocodile -1.5 120
        dog -1.5 330
        hedgehog -1.5 150
        snail -0.95 150
        pig -1.5 330
        frog -1.5 120
        mouse -0.84 150
        duck -0.22 90
        mouse 0.44 270
        owl 0.78 270
        mouse 0.12 30
        owl 0.18 90
        snail -0.71 270
        sheep -0.05 330
        snail -0.72 30
        hedgehog -0.55 30
        snail -0.68 330
        crocodile -0.3 0
        hedgehog -0.74 120
        """;

    /// <summary>The drops were found with these. Sleepers in the game are softer, and hold more easily.</summary>
    private const float Drag = 0.5f;
    private const float AngularDrag = 5;

    private readonly List<Body2D> tower = [];

    public AnimalTowerStackTests()
    {
        Clock.PhysicsStep = Clock.DefaultPhysicsStep / 4;
        new SceneObject("Table").Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(4, 1);
            box.Offset = new Vector2(0, -0.5f);
            box.Material = AnimalTowerAnimalTemplate.Fur;
        });
        foreach (var line in Drops.Split('\n'))
        {
            var words = line.Split(' ');
            Drop(words[0], float.Parse(words[1], CultureInfo.InvariantCulture), -int.Parse(words[2], CultureInfo.InvariantCulture));
        }
    }

    private float Top => tower.Select(body => body.Get<Collider2D>()!.Bounds.Top).DefaultIfEmpty(0).Max();

    [Fact]
    public void ThirtySleepersStandStillForAMinuteAndFallWhenTheLowestLeaves()
    {
        Assert.Equal(30, tower.Count);
        var before = tower.ConvertAll(body => body.Position);
        foreach (var body in tower) body.WakeUp();
        Match.Play(60);
        Assert.All(before.Zip(tower), pair => Assert.True(Vector2.Distance(pair.First, pair.Second.Position) < 0.02f, pair.Second.Owner.Name));

        tower[0].Owner.Active = false;
        Match.PlayUntil(() => tower.Exists(body => body.Position.Y < -1), atMost: 5);
    }

    /// <summary>Lets it down from a tenth of a unit above what lies there, and waits until all is still.</summary>
    private void Drop(string name, float x, float angle)
    {
        var item = new SceneObject(name);
        item.Transform.Position2D = new Vector2(x, Top + 2);
        item.Transform.Angle = angle;
        var form = item.Add<PolygonCollider2D>(form => form.Outlines = [Outlines.Of(Sprite.Load($"animal_tower/{name}", 128), 64).MaxBy(outline => outline.Length)!]);
        tower.Add(item.Add<Body2D>(body =>
        {
            body.Mass = AnimalTowerCast.Kinds.First(kind => kind.name == name).Mass;
            body.Material = AnimalTowerAnimalTemplate.Fur;
            body.Drag = Drag;
            body.AngularDrag = AngularDrag;
        }));
        item.Transform.Position2D -= new Vector2(0, Physics2D.CastCollider(form, -Vector2.UnitY, 20)[0].Distance - 0.1f);
        for (var (still, frames) = (0, 0); still < 30 && frames < 300; frames++)
        {
            EngineLoop.PlayFrame();
            still = tower.TrueForAll(body => !body.Awake || body.Velocity.Length() < 0.01f) ? still + 1 : 0;
        }
    }
}
