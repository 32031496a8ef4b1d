namespace Corvane.Lumira.Topolini;

/// <content>How the computer's mouse decides.</content>
public sealed partial class Topolino
{
    private const float LookAhead = 2;

    /// <summary>What a weak mouse takes for the right direction, beyond <see cref="sogliaAngoloDotProduct"/>.</summary>
    private const float Carelessness = 0.5f;

    private float timerCPU;

    /// <summary>Within which a paw is a danger.</summary>
    public float raggioCollisione { get; set; }

    /// <summary>The layers of what lies below the paws.</summary>
    public ulong layerPericolo { get; set; }

    /// <summary>How far the cosine of the angle to the cheese may be from 1, for the strongest.</summary>
    public float sogliaAngoloDotProduct { get; set; } = 0.1f;

    /// <summary>Seconds between two decisions of the weakest, and of the strongest.</summary>
    public Vector2 intervalloFrequenzaCPU { get; set; }

    private float frequenzaCPU => float.Lerp(intervalloFrequenzaCPU.X, intervalloFrequenzaCPU.Y, Math.Clamp(controller.difficoltaCalcolata, 0, 1));

    private void Pensa()
    {
        timerCPU += Clock.Delta;
        if (timerCPU < frequenzaCPU) return;
        timerCPU = 0;
        isFermo = isStunnato || !(IsSottoZampa() || (!IsGoingSottoZampa() && controller.IsFormaggioAttivo() && IsFacing(controller.formaggio.Transform)));
    }

    private bool IsSottoZampa() => IsDanger(myRigid.Position, raggioCollisione);

    private bool IsGoingSottoZampa() => IsDanger(myRigid.Position + LookAhead * Ahead, 2 * raggioCollisione);

    private bool IsDanger(Vector2 place, float radius) => Physics2D.OverlapCircle(place, radius, layerPericolo) is not null;

    private bool IsFacing(Transform thing)
    {
        var way = Vector2.Normalize(thing.Position2D - myRigid.Position);
        return 1 - Vector2.Dot(Ahead, way) <= sogliaAngoloDotProduct + Carelessness * controller.difficoltaCalcolataInversa;
    }
}
