/*
 * Simulates a drop on copies of the platform, the stacked animals and the held one, and rates how
 * much the tower moved. The constructor builds the copies once; each run of Drop puts them back to
 * where the originals are now, steps the physics over several frames and leaves its result in
 * Unrest. Read Unrest only after Drop has run to its end, and call Dispose to remove the copies.
 */
using System.Collections;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>Drops an animal in thought: copies of the tower, far beside it, show what would come of it.</summary>
internal sealed class AnimalTowerRehearsal : IDisposable
{
    private const float Duration = 1.5f;

    /// <summary>Seconds after which whatever still creeps will have come to rest.</summary>
    private const float Creeping = 5;

    /// <summary>More would make the frames of a high tower too long.</summary>
    private const int StepsInFrame = 4;

    /// <summary>
    /// Sideways only, so heights of copies compare directly with those of the real tower and its
    /// ground.
    /// </summary>
    private static readonly Vector2 FarAway = new(100, 0);

    private readonly SceneObject stage;
    private readonly AnimalTowerAnimal animal;
    private readonly Body2D newcomer;
    private readonly List<(AnimalTowerAnimal Original, Body2D Copy)> tower;
    private readonly float ground;

    public AnimalTowerRehearsal(AnimalTowerAnimal animal, AnimalTowerController game)
    {
        this.animal = animal;
        ground = game.platformTop.Position.Y;
        stage = new SceneObject("Rehearsal", game.Owner);
        var platform = game.platformInfoProvider.Platform;
        var place = platform.Transform.Position2D + FarAway;
        stage.AddItem(place.X, place.Y).Add<PolygonCollider2D>(copy => (copy.Outlines, copy.Material) = (platform.Outlines, platform.Material));
        newcomer = Copy(animal);
        // Copies are slowed from the start, but Drop gives the newcomer the real animal's drag for
        // its fall; this slows it again on contact.
        newcomer.Owner.Add<AnimalTowerSoftLanding>();
        tower = game.stackedAnimals.ConvertAll(sleeper => (sleeper, Copy(sleeper)));
    }

    /// <summary>How far the tower gave way; infinitely far if something fell.</summary>
    public float Unrest { get; private set; }

    private bool IsMoving => newcomer.Awake || tower.Exists(static pair => pair.Copy.Awake);

    private bool HasFallen => newcomer.Position.Y < ground || tower.Exists(pair => pair.Copy.Position.Y < ground);

    /// <param name="angle">Of the animal when it is let go.</param>
    public IEnumerator Drop(float x, float angle)
    {
        foreach (var (original, copy) in tower) Put(copy, original.Body.Position, original.Body.Angle);
        Put(newcomer, animal.Body.Position with { X = x }, angle);
        (newcomer.Drag, newcomer.AngularDrag) = (animal.Body.Drag, animal.Body.AngularDrag);
        // With a physics step of 0.02 s, 1.5 s make 75 steps, thus at most 19 frames of four. It
        // ends early once all copies sleep or one has fallen.
        for (var left = (int)(Duration / Clock.PhysicsStep); left > 0 && IsMoving && !HasFallen; left -= StepsInFrame)
        {
            for (var i = 0; i < StepsInFrame; i++) Physics2D.Step(Clock.PhysicsStep);
            yield return null;
        }

        var ways = tower.Select(static pair => Vector2.Distance(pair.Copy.Position, pair.Original.Body.Position + FarAway));
        // A newcomer still moving at 0.1 units a second counts as 0.5, which outweighs a tower
        // animal that was shifted by 0.3. The appended value also keeps Max from failing on an
        // empty tower.
        Unrest = HasFallen ? float.PositiveInfinity : ways.Append(Creeping * newcomer.Velocity.Length()).Max();
    }

    public void Dispose() => stage.Destroy();

    private static void Put(Body2D body, Vector2 position, float angle)
    {
        (body.Position, body.Angle) = (position + FarAway, angle);
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        // A body asleep since the last run would hang where it was put, and IsMoving would end the
        // next run at once.
        body.WakeUp();
    }

    private Body2D Copy(AnimalTowerAnimal original)
    {
        var item = new SceneObject(original.Kind.name, stage);
        item.Add<PolygonCollider2D>(form => form.Outlines = original.Collider.Outlines);
        return item.Add<Body2D>(body =>
        {
            body.Mass = original.Body.Mass;
            body.Material = original.Body.Material;
            AnimalTowerUtils.SlowDown(body);
        });
    }
}
