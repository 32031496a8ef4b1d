namespace Corvane.Shared;

/// <summary>Plays impacts from a pool. When none is free, nothing is seen.</summary>
public sealed class VFXManager : Singleton<VFXManager>
{
    private const float EdgeOn = 0.3f;

    private PoolSystem pool = null!;

    /// <param name="asseUp">Where the burst faces. One that would stand edge-on is turned to the viewer.</param>
    /// <param name="asseForward">Where its upper side points, and where a directed one flies.</param>
    public void Esplosione(
        TipoImpatto tipo, Vector3 posizione, Vector3 asseUp, Vector3 asseForward, Color colore, float dimensione, int orderLayer)
    {
        var view = Camera.Main?.Transform.Forward ?? Vector3.UnitZ;
        if (MathF.Abs(Vector3.Dot(asseUp, view)) < EdgeOn) asseUp = view;
        var impact = pool.Instantiate(posizione, Rotations.Look(asseUp, asseForward));
        impact?.Get<Impatto>()!.Play(tipo, colore, dimensione, orderLayer);
    }

    /// <summary>Facing the viewer, leaning to a random side.</summary>
    public void EsplosioneFrontView(TipoImpatto tipo, Vector3 posizione, Color colore, float dimensione, int orderLayer) =>
        Esplosione(
            tipo, posizione, Vector3.UnitZ, Vector3.Normalize(new Vector3(Randomness.Range(-1f, 1f), 1, 0)), colore, dimensione, orderLayer);

    public void ResettaEsplosioni()
    {
        pool.DisattivaTutti();
        foreach (var impact in pool.oggettiPool) impact.Transform.LocalScale = Vector3.One;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (!Destroyed) pool = Owner.Add<PoolSystem>(item => item.template = Impatto.Template);
    }
}
