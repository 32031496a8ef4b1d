namespace Corvane.Lumira.KnifeHit;

/// <summary>A thrown thing: it sticks in the target, or bounces off when it touches another one on its way.</summary>
public sealed class Knife : Component
{
    private const float SecondsToLeave = 5;

    private static readonly List<Knife> knifeList = [];

    public BoxCollider2D boxCollider { get; set; } = null!;

    public Body2D Body { get; set; } = null!;

    /// <summary>What is seen of it.</summary>
    public SceneObject Picture { get; set; } = null!;

    public TrailRenderer Trail { get; set; } = null!;

    public Giocatore color { get; set; }

    public bool alreadyCollided { get; private set; }

    /// <summary>Takes every knife of the match away.</summary>
    public static void ClearKnifeList()
    {
        foreach (var knife in knifeList) knife.DestroyMe();
        knifeList.Clear();
    }

    /// <summary>Lets the knife meet those in the target.</summary>
    public static void SetLayerRecursively(Transform t) => t.Owner.SetLayerOnHierarchy(Layers.Default);

    /// <summary>It is part of the target now: others bounce off it, and nothing moves it.</summary>
    public void SetColliderAsNonTrigger()
    {
        Body.Kind = BodyKind.Kinematic;
        boxCollider.IsTrigger = false;
        Trail.Emitting = false;
    }

    public void DestroyMe() => Owner.Destroy();

    protected override void OnCreated() => knifeList.Add(this);

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (alreadyCollided || !boxCollider.IsTrigger) return;
        alreadyCollided = true;
        KnifeHitController.instance.ShowMiss(color);
        Bounce();
    }

    private void Bounce()
    {
        var velocity = KnifeHitController.instance.knifeBounceMinMaxVelocity;
        var rotation = KnifeHitController.instance.knifeBounceMinMaxRotation;
        var away = Transform.Position2D - Trunk.instance.Transform.Position2D;
        away = away.Length() < 0.00001f ? Vector2.Zero : Vector2.Normalize(away);
        Body.AddForce(away * Randomness.Range(velocity), ForceKind.Impulse);
        Body.AngularVelocity += Randomness.Range(rotation) * (Randomness.Value < 0.5f ? 1 : -1);
        boxCollider.Enabled = false;
        TarselTween.DelayedCall(Owner, DestroyMe, SecondsToLeave);
    }
}
