namespace Corvane.Lumira.Robot;

/// <content>The computer's driver: every now and then it looks for the nearest place where no blade turns.</content>
public sealed partial class Robot
{
    /// <summary>Seconds between two decisions of the weakest computer, and how much sooner the strongest one decides.</summary>
    private const float SlowestDecision = 2.3f;
    private const float Quickness = 2.25f;

    private const float Near = 0.3f;

    /// <summary>From the middle of the mat to the farthest place that an easy computer wants to see.</summary>
    private const float Wanderlust = 20;

    private float timerAzioneCPU;
    private Vector2 direzioneCPU = -Vector2.UnitY;

    public bool CPU { get; set; }

    /// <summary>The largest distance by which the computer misses a place.</summary>
    public float raggioStupidita { get; set; } = 3;

    private void Guida()
    {
        timerAzioneCPU += Clock.Delta;
        var interval = SlowestDecision - Quickness * Math.Clamp(controller.difficoltaCalcolata, 0, 1);
        if (timerAzioneCPU >= interval)
        {
            timerAzioneCPU %= interval;
            controller.CalcolaDifficolta(TipoCalcoloDifficolta.Casuale);
            var way = ChooseTarget() - myRigid.Position;
            direzioneCPU = way.Length() < Near ? Vector2.Zero : way;
        }

        Muovi(direzioneCPU);
    }

    private Vector2 ChooseTarget()
    {
        if (!controller.roundAttivo) return Vector2.Zero;
        var zone = controller.listaSafeZone
            .Where(static zone => zone.sicura)
            .MinBy(zone => Vector2.Distance(zone.posizione.Position2D, myRigid.Position));
        if (zone is null) return myRigid.Position;
        if (controller.impostazioneDifficolta == Difficolta.Easy) return Randomness.InsideCircle(Wanderlust);
        return zone.posizione.Position2D + Randomness.InsideCircle(controller.difficoltaCalcolataInversa * raggioStupidita);
    }
}
