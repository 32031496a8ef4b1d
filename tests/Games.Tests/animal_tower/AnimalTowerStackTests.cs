using System.Globalization;
using Corvane.NPlayers.AnimalTower;

/// <summary>A high tower of sleepers with their own forms and weights: the heaviest weighs thirty times as much as the lightest.</summary>
public sealed class AnimalTowerStackTests
{
    /// <summary>Who was dropped one after the other, where, and how far turned clockwise.</summary>
    private const string Drops = """
        dog 1.25 150
        snail 1.5 300
        duck 1.5 180
        snail 1.5 300
        snail 1.5 240
        mouse 0.48 0
        frog 0.28 210
        snail -1.04 120
        crocodile -1.5 330
        dog -1.5 330
        hippo -1.29 180
        mouse -0.86 330
        frog 0.64 300
        frog 1.5 270
        hedgehog 1.5 150
        sheep -1.41 270
        snail -0.82 330
        snail -0.75 270
        snail -0.03 300
        mouse 0.85 30
        frog 0.43 120
        frog 0.59 330
        mouse 0.21 30
        mouse 0.88 120
        owl 1.5 120
        duck 0.53 90
        owl 1.12 90
        snail 0.61 210
        crocodile -0.26 30
        owl 0.22 30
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
