namespace Corvane.NPlayers.AnimalTower;

/// <summary>What lies around the tower. It swallows whoever falls into it; then they come up again, with some of it on their heads.</summary>
public sealed class AnimalTowerHole : Component
{
    private const float HeaviestShake = 6;

    private const float TimeBelow = 0.5f;
    private const float TimeToRise = 0.25f;

    /// <summary>Share of them that is seen.</summary>
    private const float Emergence = 0.85f;

    /// <summary>Between two of them.</summary>
    private const float Distance = 1.1f;

    /// <summary>Height of a hat's lower edge above the middle between the eyes, in their size.</summary>
    private const float HatHeight = 0.28f;

    /// <summary>Whoever came up again.</summary>
    private readonly List<Figure> risen = [];

    /// <summary>Places from the middle, in that distance.</summary>
    private readonly List<int> taken = [];

    /// <summary>Its upper edge.</summary>
    public float Surface { get; set; }

    /// <summary>The order of small ones who stand in it; big ones stand behind them.</summary>
    public int Order { get; set; }

    public Camera Camera { get; set; } = null!;

    public Particles Leaves { get; set; } = null!;

    public AudioClip Rustle { get; set; } = null!;

    public Sprite Hat { get; set; } = null!;

    public void Swallow(AnimalTowerAnimal animal)
    {
        var x = animal.Body.Position.X;
        Leaves.Transform.LocalPosition = new Vector3(x, Surface, 0);
        Leaves.Play();
        Rustle.Play(pitch: animal.Kind.Head switch { Head.Small => 1.3f, Head.Big => 0.7f, _ => 1.01f });
        Camera.Shake(MathF.Min(animal.Body.Mass / HeaviestShake, 1) + 0.2f);
        TarselTween.DelayedCall(Owner, () => Rise(animal.Kind, x), TimeBelow);
    }

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state is not (AnimalTowerGameState.Restart or AnimalTowerGameState.SpawningAnimal)) return;
        TarselTween.Cancella(Owner);
        foreach (var animal in risen) animal.Transform.Parent!.Owner.Destroy();
        risen.Clear();
        taken.Clear();
    }

    private void Rise(AnimalTowerKind kind, float x)
    {
        var item = Owner.AddItem(FindRoom(x), 0);
        var face = kind.Face / Owner.PixelsPerUnit();
        var figure = item.AddFigure(AnimalTowerAnimalTemplate.PictureOf(kind), Order - (int)kind.difficulty, face, kind.FaceSize);
        figure.Owner.AddItem(face.X, face.Y + HatHeight * kind.FaceSize).AddSprite(Hat, 10);
        risen.Add(figure);

        var height = figure.Body.SpriteBounds.Height;
        item.Transform.LocalPosition -= new Vector3(0, height, 0);
        TarselTween.MuoviY(item, Surface + (Emergence - 0.5f) * height, TimeToRise).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>The nearest place in view where nobody stands yet.</summary>
    private float FindRoom(float x)
    {
        var farthest = (int)(Camera.View.Right / Distance) - 1;
        var free = Enumerable.Range(-farthest, 2 * farthest + 1).Except(taken).DefaultIfEmpty();
        var nearest = free.MinBy(place => MathF.Abs(place * Distance - x));
        taken.Add(nearest);
        return nearest * Distance;
    }
}
