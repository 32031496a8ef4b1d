namespace Corvane.Lumira.Pizza;

/// <summary>A topping. A finger carries it, or it lies on a pizza.</summary>
public sealed class IngredientePizza : Component
{
    private const float CarriedSize = 1.12f;

    private Transform home = null!;

    public TipoIngredientePizza tipoIngrediente { get; set; }

    public Transform sprite { get; set; } = null!;

    public Transform ombra { get; set; } = null!;

    /// <summary>The finger that carries it.</summary>
    public Tocco? toccoCollegato { get; private set; }

    public ControllerPizza controller { get; private set; } = null!;

    public void AssegnaTocco(Tocco tocco, ControllerPizza controller)
    {
        this.controller = controller;
        toccoCollegato = tocco;
        Transform.SetParent(home);
        Transform.LocalScale = new Vector3(CarriedSize);
        sprite.LocalAngle = Randomness.Range(-180f, 180f);
        Follow();
    }

    public void VaiInPosizione(Vector3 punto) => Transform.Position = punto;

    /// <summary>Its finger has let go of it over a place.</summary>
    public void MettiSullaPizza()
    {
        toccoCollegato = null;
        Transform.LocalScale = Vector3.One;
        controller.suonoIngredientePosizionato.Play();
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, Color.Black, 0.3f, 100);
    }

    /// <summary>Thrown away.</summary>
    public void Distruggi(bool usaSuono)
    {
        if (usaSuono) controller.suonoIngredienteButtato.Play();
        controller.ScatterFlour(Transform.Position);
        PutBack();
    }

    /// <summary>Goes back to its pool without a word.</summary>
    public void PutBack()
    {
        toccoCollegato = null;
        TarselTween.Cancella(Owner);
        Transform.SetParent(home);
        Transform.LocalScale = Vector3.One;
        Owner.Active = false;
    }

    protected override void OnCreated() => home = Transform.Parent!;

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        if (toccoCollegato is not null) VaiInPosizione(toccoCollegato.posizioneWorld);
        ombra.LocalRotation = sprite.LocalRotation;
    }

    public enum TipoIngredientePizza
    {
        Pomodoro = 0,
        Mozzarella = 1,
        Fungo = 2,
        Acciuga = 3,
        Basilico = 4,
        Salame = 5,
        Nessuno = 6,
    }
}
