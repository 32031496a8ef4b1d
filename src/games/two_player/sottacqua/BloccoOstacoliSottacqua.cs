namespace Corvane.Lumira.Sottacqua;

/// <summary>A piece of the canyon with all that is in it. It is gone once it lies far behind.</summary>
public sealed class BloccoOstacoliSottacqua : Component
{
    /// <summary>From the left edge of the view: where bubbles burst, and how far behind the widest window ends.</summary>
    private const float BurstDistance = 4;
    private const float FarBehind = 40;

    private Transform posizioneBordoSinistro = null!;

    public Muovi[] listaMovimentoPirana { get; set; } = [];

    public SceneObject[] bolle { get; set; } = [];

    /// <summary>The middle of each way through.</summary>
    public Transform[] Checkpoints { get; set; } = [];

    public AudioClip[] suonoBolleScoppiate { get; set; } = [];

    public void InizializzaBlocco(Transform posizioneBordoSinistro)
    {
        this.posizioneBordoSinistro = posizioneBordoSinistro;
        RandomizzaPirana();
    }

    protected override void OnFrame()
    {
        var edge = posizioneBordoSinistro.Position.X;
        foreach (var bolla in bolle)
        {
            if (bolla.Active && bolla.Transform.Position.X <= edge + BurstDistance) Scoppia(bolla);
        }

        if (Transform.Position.X < edge - FarBehind) Owner.Destroy();
    }

    /// <summary>They don't move in step.</summary>
    private void RandomizzaPirana()
    {
        foreach (var movimento in listaMovimentoPirana) movimento.offsetAnimazione = Randomness.Value;
    }

    private void Scoppia(SceneObject bolla)
    {
        bolla.Active = false;
        Effects.Dust(bolla.Transform.Position, Palette.Grape.Light, order: SottacquaTemplate.EffectOrder);
        suonoBolleScoppiate.Play(randomPitch: 0.15f, volume: 0.4f, channel: 5, waitForComplete: true, playOnEmptyChannel: false);
    }
}
