namespace Corvane.NPlayers.AnimalTower;

/// <summary>The hedge around the tower. It swallows whoever falls into it; then their eyes come up again.</summary>
public sealed class AnimalTowerHole : Component
{
    private const float HeaviestShake = 6;

    /// <summary>Whoever falls beside the view comes back into it.</summary>
    private const float FarthestFace = 2.3f;

    private const float TimeBelow = 0.5f;
    private const float TimeToRise = 0.25f;

    private readonly List<SceneObject> faces = [];

    /// <summary>Height at which they look out of the leaves.</summary>
    public float FaceHeight { get; set; }

    public int FaceOrder { get; set; }

    public Camera Camera { get; set; } = null!;

    public Particles Leaves { get; set; } = null!;

    public AudioClip Rustle { get; set; } = null!;

    public void Swallow(AnimalTowerAnimal animal)
    {
        var x = animal.Body.Position.X;
        Leaves.Transform.LocalPosition = new Vector3(x, FaceHeight, 0);
        Leaves.Play();
        Rustle.Play(pitch: animal.Kind.Head switch { Head.Small => 1.3f, Head.Big => 0.7f, _ => 1.01f });
        Camera.Shake(MathF.Min(animal.Body.Mass / HeaviestShake, 1) + 0.2f);
        TarselTween.DelayedCall(Owner, () => LookOut(x, animal.Kind.FaceSize), TimeBelow);
    }

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state is not (AnimalTowerGameState.Restart or AnimalTowerGameState.SpawningAnimal)) return;
        TarselTween.Cancella(Owner);
        foreach (var face in faces) face.Destroy();
        faces.Clear();
    }

    private void LookOut(float x, float size)
    {
        x = Math.Clamp(x, -FarthestFace, FarthestFace);
        var face = Owner.AddFace(new Vector2(x, FaceHeight - size), size, FaceOrder);
        faces.Add(face.Owner);
        TarselTween.MuoviY(face.Owner, FaceHeight, TimeToRise).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
