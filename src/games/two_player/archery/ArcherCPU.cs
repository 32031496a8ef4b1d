namespace Corvane.Lumira.Archery;

/// <summary>Plays the blue bow. The stronger it is, the sooner it shoots, and the less it errs.</summary>
public sealed class ArcherCPU : Component
{
    private float timerCooldownCPU;
    private float pause;
    private float incertezza;

    public ArcoArchery arco { get; set; } = null!;

    /// <summary>Seconds between two shots of the strongest one.</summary>
    public float tempoCooldownCPU { get; set; } = 0.5f;

    /// <summary>How quickly its bow turns.</summary>
    public float velocitaLerpRotazione { get; set; } = 10;

    private ControllerArchery Controller => arco.controller;

    protected override void OnFrame()
    {
        if (arco.munizioni == 0) timerCooldownCPU = pause = tempoCooldownCPU;
        if (!arco.CPU || !Controller.canTap || arco.munizioni == 0) return;
        if (Controller.schemaAttivo?.PrendiBersaglioAttivo() is not { } target) return;
        timerCooldownCPU -= Clock.Delta;
        var way = target.Transform.Position2D - arco.Transform.Position2D;
        arco.AimAt(way + new Vector2(incertezza, 0), velocitaLerpRotazione);
        if (arco.frecciaIncoccata is null) return;
        arco.Draw(Math.Clamp(1 - timerCooldownCPU / pause, 0, 1));
        if (timerCooldownCPU > 0) return;
        arco.LanciaFreccia();
        timerCooldownCPU = pause = tempoCooldownCPU + Controller.difficultyCalculatedInverse * Randomness.Range(1f, 4f);
        incertezza = Controller.difficultyCalculatedInverse * Randomness.Range(0f, 6f);
    }
}
