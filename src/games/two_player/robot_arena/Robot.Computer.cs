namespace Corvane.Lumira.Robot;

/// <content>The computer's driver: every now and then it looks for the nearest place where no blade turns.</content>
public sealed partial class Robot
{
    /// <summary>Seconds between two decisions of the weakest computer, and how much sooner the strongest one decides.</summary>
    private const float SlowestDecision = 2.3f;
    private const float Quickness = 2.25f;

    private const float Near = 0.3f;

    private float timerAzioneCPU;
    private bool isAlert;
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
            isAlert = controller.impostazioneDifficolta != Difficolta.Easy && Randomness.Value < controller.difficoltaCalcolata;
            var way = ChooseTarget() - myRigid.Position;
            direzioneCPU = way.Length() < Near ? Vector2.Zero : way;
        }

        Muovi(direzioneCPU);
    }

    /// <summary>
    /// It drives out until its next decision: away from the middle of a blender, or to the nearer side of a beam. The weaker
    /// it is, the more often it notices nothing, and an easy one never does.
    /// </summary>
    private void FleeFrom(Collider2D hazard)
    {
        if (!isAlert) return;
        var torch = controller.laser.FirstOrDefault(torch => torch.raggio == hazard.Owner);
        direzioneCPU = torch is null ? myRigid.Position - hazard.Transform.Position2D
            : torch.IsLeftOfBeam(myRigid.Position) ? torch.LeftOfBeam : -torch.LeftOfBeam;
    }

    private Vector2 ChooseTarget()
    {
        if (!controller.roundAttivo) return Vector2.Zero;
        if (controller.impostazioneDifficolta == Difficolta.Easy) return ChooseBlender();
        var zone = controller.listaSafeZone
            .Where(zone => zone.sicura)
            .MinBy(zone => (IsBehindBeam(zone.posizione.Position2D), Vector2.Distance(zone.posizione.Position2D, myRigid.Position)));
        if (zone is null) return myRigid.Position;
        return zone.posizione.Position2D + Randomness.InsideCircle(controller.difficoltaCalcolataInversa * raggioStupidita);
    }

    private bool IsBehindBeam(Vector2 place) =>
        controller.laser.Any(torch => torch.raggio.Active && torch.IsLeftOfBeam(place) != torch.IsLeftOfBeam(myRigid.Position));

    /// <summary>An easy computer is curious about open blenders.</summary>
    private Vector2 ChooseBlender()
    {
        var open = controller.listaSafeZone.Where(zone => !zone.sicura).ToList();
        return open.Count == 0 ? myRigid.Position : open[Randomness.Range(0, open.Count)].posizione.Position2D;
    }
}
