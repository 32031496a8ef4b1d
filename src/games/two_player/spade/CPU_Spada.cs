namespace Corvane.Lumira.Spade;

/// <summary>The computer plays blue with a finger of its own: it holds its sword for a while and throws it at one of two targets, if there is one.</summary>
public sealed class CPU_Spada : Component
{
    private const float HandDistance = 10;
    private const float SwingLength = 4;
    private const float SwingTime = 0.2f;
    private const float TimeToNextTry = 0.5f;

    private bool isThrowing;
    private float timer;
    private float nextTry;

    public ControllerSpade controllerSpade { get; set; } = null!;

    public ToccoVirtuale toccoVirtuale { get; set; } = null!;

    public SeaLion bersaglioA { get; set; } = null!;

    public SeaLion bersaglioB { get; set; } = null!;

    /// <summary>By how much the weakest one misses, in units.</summary>
    public float AimError { get; set; }

    public bool spadaInMano { get; private set; }

    /// <summary>Seconds for which it holds this sword.</summary>
    public float sogliaPrimaDiLanciare { get; private set; } = 0.5f;

    public void LanciaSpada()
    {
        if (isThrowing || !spadaInMano || !(bersaglioA.HasTarget || bersaglioB.HasTarget)) return;
        isThrowing = true;
        var isFirst = bersaglioA.HasTarget && (!bersaglioB.HasTarget || Randomness.Value < 0.5f);
        var way = DirezioneBersaglio(isFirst ? bersaglioA : bersaglioB);
        TarselTween.Muovi(Owner, Transform.Position + (SwingLength * way).ToVector3(), SwingTime).SetOnComplete(LasciaSpada);
    }

    protected override void OnFrame()
    {
        if (!controllerSpade.canTap || isThrowing || controllerSpade.spadaBlu is not { } sword) return;
        if (!spadaInMano) PrendiSpada(sword);
        else if (sword.isRotta) LasciaSpada();
        else if ((timer += Clock.Delta) >= sogliaPrimaDiLanciare) LanciaSpada();
    }

    private void PrendiSpada(Spada sword)
    {
        if (Clock.Now < nextTry) return;
        (timer, sogliaPrimaDiLanciare) = (0, controllerSpade.PrendiSogliaPrimaDiLanciare());
        toccoVirtuale.SetPosizione(new Vector3(0, HandDistance, 0));
        toccoVirtuale.touchables.Clear();
        toccoVirtuale.touchables.Add(sword.triggerSpada.Get<Touchable>()!);
        toccoVirtuale.Press();
        spadaInMano = sword.presa;
        if (spadaInMano) return;
        toccoVirtuale.Release();
        nextTry = Clock.Now + TimeToNextTry;
    }

    private void LasciaSpada()
    {
        toccoVirtuale.Release();
        isThrowing = spadaInMano = false;
    }

    private Vector2 DirezioneBersaglio(SeaLion target)
    {
        var error = AimError * controllerSpade.difficoltaCalcolataInversa * Randomness.Range(-1, 1);
        return Vector2.Normalize(target.Transform.Position2D + new Vector2(error, 0) - Transform.Position2D);
    }
}
