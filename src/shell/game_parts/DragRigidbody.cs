/// <summary>Remembers which 3D bodies were grabbed by which fingers.</summary>
public sealed class DragRigidbody : Component
{
    public List<OggettoPreso> listaOggettiPresi { get; } = [];

    public float distanzaRaggio { get; set; } = 100;

    public ulong layerMask { get; set; } = Physics2D.DefaultMask;

    public int tocchiMassimi { get; set; } = 5;

    public void OnPress(Tocco tocco)
    {
        if (listaOggettiPresi.Count > tocchiMassimi || Camera.Under(tocco.posizionePixel, Owner.Layer) is not { } telecamera) return;
        var ray = telecamera.ScreenRay(tocco.posizionePixel);
        if (Physics3D.Raycast(ray, distanzaRaggio, layerMask) is not { } hit || hit.Object.Get<Body3D>() is not { } body) return;
        var distance = Vector3.Distance(ray.Origin, hit.Point);
        listaOggettiPresi.Add(new OggettoPreso(tocco, body, distance, ray.At(distance), body.Transform.Position));
    }

    public void OnRelease(Tocco tocco) => listaOggettiPresi.RemoveAll(preso => preso.toccoAssociato == tocco);

    protected override void OnFirstFrame()
    {
        if (Camera.Main is null) Log.Warning("Drag rigidbody: non trovo nessuna telecamera");
    }

    /// <param name="posizioneViewportIniziale">Where in the world the finger was, as far away as the body.</param>
    public sealed record OggettoPreso(
        Tocco toccoAssociato, Body3D rigidbodyAssociato, float distanzaDallaTelecamera, Vector3 posizioneViewportIniziale, Vector3 posizioneIniziale);
}
