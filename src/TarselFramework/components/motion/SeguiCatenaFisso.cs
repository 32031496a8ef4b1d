/// <summary>Sits where its target was some physics steps ago, like a link of a chain.</summary>
public sealed class SeguiCatenaFisso : Component
{
    private readonly List<Vector3> way = [];

    public bool attivo { get; set; } = true;

    public Transform? target { get; set; }

    /// <summary>Places that it remembers.</summary>
    public int posizioniPerFrame { get; set; } = 60;

    /// <summary>Steps that it lags behind.</summary>
    public int frameDiDistacco { get; set; } = 30;

    /// <summary>Where its target was, step by step, the latest first.</summary>
    public IReadOnlyList<Vector3> Way => way;

    public void SvuotaLista() => way.Clear();

    protected override void OnPhysicsStep()
    {
        if (!attivo || target is not { Owner.Destroyed: false }) return;
        way.Insert(0, target.Position);
        if (way.Count > posizioniPerFrame) way.RemoveAt(way.Count - 1);
        if (way.Count > frameDiDistacco) Transform.Position = way[frameDiDistacco];
    }
}
