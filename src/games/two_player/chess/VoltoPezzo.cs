/*
 * Counts down to the next blink each frame, opens or shuts the eyes by that and by whether the
 * piece is awake, and, while they are open, draws the pupils toward the controller's centre of
 * attention.
 */
namespace Corvane.Lumira.Scacchi;

/// <summary>A piece's eyes. They follow what happens, blink now and then, and nap while the piece has to wait.</summary>
public sealed class VoltoPezzo : Component
{
    private const float RaggioPupille = 0.044f;
    private const float VelocitaPupille = 12;
    private const float TempoBattito = 0.12f;

    private float prossimoBattito;

    public PezzoScacchi pezzo { get; set; } = null!;

    public SceneObject occhiAperti { get; set; } = null!;

    public SceneObject occhiChiusi { get; set; } = null!;

    public Transform pupille { get; set; } = null!;

    protected override void OnFrame()
    {
        prossimoBattito -= Clock.Delta;
        if (prossimoBattito < 0) prossimoBattito = TarselFramework.Random(3f, 5f);
        // Shut for the last 0.12 s of each 3 to 5 s wait.
        var aperti = pezzo.IsSveglio && prossimoBattito > TempoBattito;
        (occhiAperti.Active, occhiChiusi.Active) = (aperti, !aperti);
        if (aperti) Guarda(pezzo.controller.centroAttenzione);
    }

    private void Guarda(Vector3 punto)
    {
        var direzione = Transform.ToLocal(punto);
        // Below distance 1 the shift shrinks with it: 0.5 away gives 0.022, 3 away the full 0.044.
        var meta = direzione / MathF.Max(direzione.Length(), 1) * RaggioPupille;
        if (Vector3.Distance(pupille.LocalPosition, meta) > 0.001f)
        {
            pupille.LocalPosition = Vector3.Lerp(pupille.LocalPosition, meta, VelocitaPupille * Clock.Delta);
        }
    }
}
