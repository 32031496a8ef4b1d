namespace Corvane.Lumira.Topolini;

/// <summary>A piece of cheese on a plate, which never lies quite the same.</summary>
public sealed class FormaggioTopolini : Component
{
    /// <summary>Degrees to either side.</summary>
    public float variazioneAngolo { get; set; } = 15;

    public Transizione transizione { get; set; } = null!;

    public Collider2D myCollider { get; set; } = null!;

    public Transform mesh { get; set; } = null!;

    public Transform ombra { get; set; } = null!;

    public void Scompari()
    {
        myCollider.Enabled = false;
        transizione.Scompari();
    }

    protected override void OnEnabled()
    {
        myCollider.Enabled = true;
        mesh.LocalAngle = Randomness.Range(-variazioneAngolo, variazioneAngolo);
        ombra.LocalAngle = mesh.LocalAngle;
    }
}
