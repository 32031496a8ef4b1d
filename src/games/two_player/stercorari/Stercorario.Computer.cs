using System.Collections;

namespace Corvane.Lumira.Stercorari;

/// <content>The computer walks from waypoint to waypoint. Now and then it goes mad.</content>
public sealed partial class Stercorario
{
    private float velocitaIniziale;
    private float timerFollia;
    private bool isFolle;
    private Vector2 direzioneCPU;
    private Transform? posizioneDaRaggiungere;

    /// <summary>Seconds that a fit of the strongest computer takes, and one of the weakest.</summary>
    public Vector2 intervalloDurataFollia { get; set; }

    /// <summary>Seconds between two fits of the weakest computer, and of the strongest.</summary>
    public Vector2 intervalloFrequenzaFollia { get; set; }

    /// <summary>It is where its middle is, however many areas its edge touches.</summary>
    protected override void OnTriggerStayed(Collider2D other)
    {
        if (other.Owner.Get<WaypontStercorari>() is { } waypoint && other.Contains(myRigid.Position)) posizioneDaRaggiungere = waypoint.posizione;
    }

    private void CalmDown() => timerFollia = TarselFramework.Lerpa(intervalloFrequenzaFollia, controller.difficoltaCalcolata);

    private void Think()
    {
        velocitaMovimento = velocitaIniziale * controller.difficoltaCalcolata;
        if (!isFolle)
        {
            var goal = posizioneDaRaggiungere?.Position2D ?? Vector2.Zero;
            direzioneCPU = goal == myRigid.Position ? Vector2.Zero : Vector2.Normalize(goal - myRigid.Position);
            timerFollia -= Clock.Delta;
            if (timerFollia <= 0) Run(GoMad());
        }

        joystick.SetDirezione(direzioneCPU);
    }

    private IEnumerator GoMad()
    {
        isFolle = true;
        direzioneCPU = AnyWay();
        yield return Wait.Seconds(TarselFramework.Lerpa(intervalloDurataFollia, controller.difficoltaCalcolataInversa));
        isFolle = false;
        CalmDown();
    }

    /// <summary>A point of a ball's surface, seen from above: mostly nearly as far as the stick goes.</summary>
    private static Vector2 AnyWay()
    {
        var height = Randomness.Value;
        return MathF.Sqrt(1 - height * height) * Rotations.Direction(Randomness.Range(0f, 360f));
    }
}
