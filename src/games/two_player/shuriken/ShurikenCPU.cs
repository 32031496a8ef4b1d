using System.Collections;

namespace Corvane.Lumira.Shuriken;

/// <summary>The computer plays blue: it catches the star in its half, carries it to a place and throws it at the outermost cane.</summary>
public sealed class ShurikenCPU : Component
{
    private const float Blunders = 0.06f;
    private const float Blundering = 0.1f;
    private const float FarthestCatch = 9;
    private const float AimError = 9;
    private const float CarryWidth = 2;
    private const float Rest = 0.3f;

    private float sinceLook;

    /// <summary>Strength of this throw, as each has its own.</summary>
    private float difficolta = 0.5f;

    private bool isLaunching;

    public ControllerShuriken controller { get; set; } = null!;

    public Shuriken Star { get; set; } = null!;

    /// <summary>Seconds between two looks at the star of the weakest computer, and of the strongest.</summary>
    public float tempoLoopCpuFacile { get; set; }

    public float tempoLoopCpuDifficile { get; set; }

    /// <summary>Its hand, seen while it has the star.</summary>
    public SceneObject Glove { get; set; } = null!;

    protected override void OnFrame()
    {
        if (!controller.canTap) return;
        sinceLook += Clock.Delta;
        if (sinceLook < float.Lerp(tempoLoopCpuFacile, tempoLoopCpuDifficile, difficolta)) return;
        sinceLook = 0;
        if (CanCatch()) Run(BloccaShuriken());
    }

    private bool CanCatch()
    {
        var height = Star.myRigid.Position.Y;
        return !isLaunching && !Star.isRaccolto && height is > 0 and < FarthestCatch && Star.myRigid.Velocity.Y >= 0;
    }

    private IEnumerator BloccaShuriken()
    {
        isLaunching = true;
        controller.CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
        difficolta = Randomness.Value < Blunders ? Blundering : controller.difficoltaCalcolata;
        Star.PrendiCPU();
        Glove.Active = true;
        yield return Wait.Seconds(Hesitate(0.1f, 0.2f));
        yield return Wait.Seconds(Hesitate(0.1f, 0.5f));
        yield return PortaShurikenAlCentro();
        LanciaShuriken();
        Glove.Active = false;
        yield return Wait.Seconds(Rest);
        isLaunching = false;
    }

    private Wait PortaShurikenAlCentro()
    {
        var place = new Vector3(Randomness.Range(-CarryWidth, CarryWidth), 6 - 3.8f * difficolta, 0);
        var seconds = Hesitate(0.35f, 0.85f);
        TarselTween.Muovi(Star.Owner, place, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        return Wait.Seconds(seconds);
    }

    private void LanciaShuriken()
    {
        var target = controller.listaCanneRosse.LastOrDefault(cane => !cane.tagliata);
        if (target is null)
        {
            Star.LanciaCPU(-Vector2.UnitY);
            return;
        }

        var error = Randomness.Range(-AimError, AimError) * (1 - difficolta);
        Star.LanciaCPU(target.Transform.Position2D - Star.Transform.Position2D + new Vector2(error, 0));
    }

    /// <summary>A time between these, the longer the weaker it is.</summary>
    private float Hesitate(float least, float most) => Randomness.Range(least, most) * (1 - difficolta + 0.2f);
}
