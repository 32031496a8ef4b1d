namespace Corvane.Lumira.RedHands;

/// <summary>Jumps when it is hit, and what stands on it jumps higher. The goldfish would rather not look.</summary>
public sealed class Table : Component
{
    private const float Depth = 0.55f;

    /// <summary>By the part of its fright: down at once, and up again when all is quiet.</summary>
    private static readonly Curve Duck = Curve.Smooth((0, 0), (0.08f, 1), (0.6f, 1), (1, 0));

    public SceneObject Bowl { get; set; } = null!;

    public Figure Fish { get; set; } = null!;

    public Particles Splash { get; set; } = null!;

    public void Jump(float strength)
    {
        TarselTween.Punch(Owner, 1 + 0.03f * strength, tempo: 0.2f);
        TarselTween.Punch(Bowl, new Vector3(0.9f, 1 + 0.25f * strength, 1), 0.25f);
        TarselTween.MuoviY(Fish.Owner, -Depth, 1.4f).SetFrom(0).SetLocalCoordinate().SetCurvaAnimazione(Duck).SetCancellaTweenSimili();
        Splash.Play();
    }
}
