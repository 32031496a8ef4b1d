using System.Collections;

namespace Corvane.Lumira.KnifeHit;

/// <summary>The rotating target. Between two rounds it flies off to the left, and a fresh one takes its place.</summary>
public sealed class Trunk : Component
{
    private const float ChangeTime = 1;

    private Sequence? rotateRoutine;

    public static Trunk instance { get; private set; } = null!;

    /// <summary>What is seen of it.</summary>
    public Transform wood { get; set; } = null!;

    /// <summary>The one that comes next, hidden until then.</summary>
    public Transform nextWood { get; set; } = null!;

    /// <summary>Carries the knives that stick.</summary>
    public Transform knifeParent { get; set; } = null!;

    public Camera cam { get; set; } = null!;

    /// <summary>The middle, which swells when something sticks.</summary>
    public SceneObject Middle { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    /// <summary>How far away the next one waits.</summary>
    public float distanceToDisappear { get; set; } = 7;

    /// <summary>Begins to turn.</summary>
    public void Setup() => rotateRoutine = Run(KnifeHitController.instance.currentRotator.RotateRoutine(Transform));

    /// <summary>Takes a knife that has hit, and turns its tip to the middle.</summary>
    public void Parent(Transform knife)
    {
        knife.SetParent(knifeParent);
        knife.Angle = Rotations.Of(knifeParent.Position2D - knife.Position2D) - 90;
        TarselTween.Punch(Middle, 1.1f);
        Eyes.Show(Mood.Hooray, 0.4f);
        cam.Push(0.7f * Vector2.UnitX);
    }

    /// <summary>Stops, and makes way for the next one.</summary>
    public IEnumerator EndGameRoutine()
    {
        rotateRoutine?.Stop();
        yield return KnifeHitController.instance.currentRotator.EndRotationRoutine(Transform);

        var place = Transform.Position;
        var start = place + new Vector3(distanceToDisappear, 0, 0);
        nextWood.Rotation = wood.Rotation;
        nextWood.Owner.Active = true;
        KnifeHitController.instance.trunkFlySound.Play();
        for (var t = 0f; t < 1; t += Clock.Delta / ChangeTime)
        {
            var share = (1 - MathF.Cos(MathF.PI * t)) / 2;
            wood.Position = Vector3.Lerp(place, -start, share);
            nextWood.Position = Vector3.Lerp(start, place, share);
            yield return null;
        }

        Knife.ClearKnifeList();
        KnifeHitController.instance.TransferKnives();
        wood.Position = place;
        nextWood.Position = start;
        nextWood.Owner.Active = false;
        Setup();
    }

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed() => instance = null!;
}
