using System.Collections;

namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>What is seen of a dog: it looks where it runs, and flies about while its air escapes.</summary>
public sealed class BalloonDog : Component
{
    /// <summary>Shorter sideways steps don't turn it round.</summary>
    private const float LeastTurn = 0.2f;

    /// <summary>Degrees that make rubber squeak, and seconds until it squeaks again.</summary>
    private const float SqueakyTurn = 40;
    private const float SqueakPause = 0.4f;

    /// <summary>How many places it passes when it flies off.</summary>
    private const int Turns = 3;

    /// <summary>How many small loops it flies on the way.</summary>
    private const int Loops = 5;
    private const float LoopSize = 1.1f;

    /// <summary>Size of the dog without its knots when it begins to fly.</summary>
    private const float Full = 1.5f;

    /// <summary>Size of the dog without its knots when its air is gone.</summary>
    private const float Empty = 0.8f;

    private Vector2 way;
    private float squeaksAt;

    public Runner Runner { get; set; } = null!;

    /// <summary>The dog with all its air, and its shadow.</summary>
    public SceneObject Standing { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>What is on it at one side, and changes sides when it turns round.</summary>
    public Transform[] Fittings { get; set; } = [];

    /// <summary>One for each life that was lost.</summary>
    public SceneObject[] Plasters { get; set; } = [];

    /// <summary>The dog without its air.</summary>
    public SpriteRenderer Limp { get; set; } = null!;

    /// <summary>The shadow of the dog without its air, when it lies on the table.</summary>
    public SceneObject Shadow { get; set; } = null!;

    public Particles Air { get; set; } = null!;

    public SceneObject Crown { get; set; } = null!;

    public Particles Sweat { get; set; } = null!;

    public Particles Prick { get; set; } = null!;

    /// <summary>Where it flies.</summary>
    public Rect Room { get; set; }

    public AudioClip SqueakSound { get; set; } = null!;

    public AudioClip FlopSound { get; set; } = null!;

    /// <summary>Whistles round the room, and comes back to where it was pricked.</summary>
    /// <param name="nearness">How much larger it gets on the way, as if it came towards the players.</param>
    public void Whistle(float seconds, float nearness, Action landed)
    {
        Prick.Play();
        if (Plasters.FirstOrDefault(static plaster => !plaster.Active) is { } next) next.Active = true;
        Run(Fly(seconds, nearness, landed));
    }

    /// <summary>Somebody blows it up again.</summary>
    public void StandUp()
    {
        Limp.Owner.Active = false;
        Standing.Active = true;
        Figure.Squash();
    }

    /// <summary>Its air is gone for good.</summary>
    public void LieDown()
    {
        Limp.FlipY = true;
        Shadow.Active = true;
        FlopSound.Play();
        Effects.Dust(Limp.Transform.Position, Palette.Floors.Shell.Pattern, size: 3);
    }

    protected override void OnLateFrame()
    {
        if (!Runner.IsRunning) return;
        if (MathF.Abs(Rotations.Difference(Rotations.Of(way), Rotations.Of(Runner.Direction))) > SqueakyTurn) Squeak();
        way = Runner.Direction;
        var ahead = Rotations.Turn(way, -StaysUpright.AngleOf(Transform)).X;
        if (MathF.Abs(ahead) > LeastTurn) Face(ahead < 0);
    }

    private void Face(bool left)
    {
        Figure.Body.FlipX = left;
        foreach (var part in Fittings) part.LocalPosition = part.LocalPosition with { X = MathF.Abs(part.LocalPosition.X) * (left ? -1 : 1) };
    }

    private void Squeak()
    {
        if (Clock.Now < squeaksAt) return;
        squeaksAt = Clock.Now + SqueakPause;
        SqueakSound.Play(randomPitch: 0.12f, volume: 0.3f);
    }

    private IEnumerator Fly(float seconds, float nearness, Action landed)
    {
        Standing.Active = false;
        Limp.Owner.Active = true;
        Air.Play();
        var path = new SplinePath([Transform.Position, .. Enumerable.Range(0, Turns).Select(_ => AnyPlace()), Transform.Position]);
        for (var share = 0f; share < 1; share += Clock.Delta / seconds)
        {
            var angle = 360 * Loops * share;
            var height = MathF.Sin(MathF.PI * share);
            Place(path.PointAlong(share).ToVector2() + LoopSize * height * Rotations.Direction(angle));
            Limp.Transform.LocalScale = new Vector3(float.Lerp(Full, Empty, share) + nearness * height);
            yield return null;
        }

        Air.Stop();
        Place(Transform.Position2D);
        landed();
    }

    private void Place(Vector2 place)
    {
        var before = Limp.Transform.LocalPosition;
        Limp.Transform.Position2D = StaysUpright.PlaceSeenAt(Limp.Transform, place);
        Limp.FlipX = Limp.Transform.LocalPosition.X < before.X;
    }

    private Vector3 AnyPlace() => new(Randomness.Range(Room.X, Room.Right), Randomness.Range(Room.Y, Room.Top), 0);
}
