namespace Corvane.Lumira.Spade;

/// <summary>The computer plays blue with a finger of its own: it holds its sword for a while and throws it at one of two targets.</summary>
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

    public Transform bersaglioA { get; set; } = null!;

    public Transform bersaglioB { get; set; } = null!;

    public bool spadaInMano { get; private set; }

    /// <summary>Seconds for which it holds this sword.</summary>
    public float sogliaPrimaDiLanciare { get; private set; } = 0.5f;

    public void LanciaSpada()
    {
        if (isThrowing || !spadaInMano) return;
        isThrowing = true;
        var target = Randomness.Value < 0.5f ? bersaglioA : bersaglioB;
        var way = Vector2.Normalize(target.Position2D - Transform.Position2D);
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
}
