/// <summary>How one trait of an object changes between hidden and shown.</summary>
/// <param name="valore">The trait while hidden.</param>
/// <param name="curva">From 0 at the start of the change to 1 at its end; a straight line when there is none.</param>
public sealed record AnimationPart<T>(T valore, float duration, float delay = 0, Curve? curva = null)
{
    public float tempoTotale => delay + duration;
}
