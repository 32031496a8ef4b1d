namespace Corvane.Lumira.Rubasoldi;

/// <summary>A rubber arm from a finger to the item that it holds, with a paw at its end.</summary>
public sealed class RampinoRubasoldi : Component
{
    /// <summary>Length of an arm that nobody pulls at yet.</summary>
    private const float ShortestLength = 0.3f;

    private Side owner;

    public LineRenderer linea { get; set; } = null!;

    public Transform zampa { get; set; } = null!;

    public Transform dito { get; set; } = null!;

    public SpriteRenderer zampaSpriteRenderer { get; set; } = null!;

    public SpriteRenderer ditoSpriteRenderer { get; set; } = null!;

    /// <summary>The grab that it draws: a <see cref="Tocco"/> or a <see cref="Trascinabile.ToccoCPU"/>.</summary>
    public object? toccoAssociato { get; private set; }

    public Color coloreRosso { get; private set; }

    public Color coloreBlu { get; private set; }

    public void AssegnaTocco(object tocco, Side owner)
    {
        (toccoAssociato, this.owner) = (tocco, owner);
        Pittura(owner == Side.Red ? coloreRosso : coloreBlu);
    }

    public void SetPosizioni(Vector3 posizioneDito, Vector3 posizioneZampa)
    {
        dito.Position = posizioneDito;
        zampa.Position = posizioneZampa;
        linea.SetPoints(posizioneDito, posizioneZampa);
        var pull = zampa.Position2D - dito.Position2D;
        if (pull.Length() < ShortestLength) pull = new Vector2(0, owner.Forward);
        zampa.Angle = Rotations.Of(pull) - 90;
    }

    public void Pittura(Color colore)
    {
        zampaSpriteRenderer.Color = colore;
        ditoSpriteRenderer.Color = colore;
        linea.StartColor = colore;
        linea.EndColor = colore;
    }

    protected override void OnCreated()
    {
        coloreRosso = Controller.Instance.coloreRosso;
        coloreBlu = Controller.Instance.coloreBlu;
    }

    protected override void OnDisabled() => toccoAssociato = null;
}
