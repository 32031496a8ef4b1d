using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.WhackAMole;

/// <summary>A hole with its mole, which takes another cap each time it comes out.</summary>
public sealed class BucaTalpa : Component
{
    private const float DazedTime = 1;

    /// <summary>The shortest and the longest time that a mole stays out when the pace is full.</summary>
    private static readonly Vector2 ShortestLife = new(0.35f, 0.9f);

    private float timerVita;
    private float vita;

    public ControllerWhackAMole controller { get; set; } = null!;

    /// <summary>Seconds for which the mole grows or shrinks.</summary>
    public float velocitaUscita { get; set; }

    /// <summary>Seconds until it is in or out.</summary>
    public float velocitaEntrata { get; set; }

    public Figure Mole { get; set; } = null!;

    /// <summary>It wears one of them.</summary>
    public PerSide<SceneObject> Caps { get; set; } = null!;

    /// <summary>What it has under its scarf.</summary>
    public SceneObject Carrot { get; set; } = null!;

    /// <summary>Its own cry, by which one knows it.</summary>
    public AudioClip Ouch { get; set; } = null!;

    /// <summary>Soil, whenever it comes or goes.</summary>
    public Particles particelle { get; set; } = null!;

    public Particles particelleColpito { get; set; } = null!;

    /// <summary>Whoever should hit it.</summary>
    public Player coloreTalpa { get; private set; }

    public PosizioneTalpa posizioneTalpa { get; private set; }

    public bool IsFuori() => posizioneTalpa == PosizioneTalpa.Uscita;

    /// <summary>Whether another mole may come out, also while the last one is still on its way in.</summary>
    public bool IsFree { get; private set; } = true;

    public bool IsNascosta() => posizioneTalpa == PosizioneTalpa.Nascosta;

    public void EsciTalpa(Player player)
    {
        coloreTalpa = player;
        IsFree = false;
        foreach (var cap in Caps) cap.Active = cap == Caps[player.Side];
        Carrot.Active = true;
        Move(height: 1, PosizioneTalpa.Uscita);
        timerVita = 0;
        var patience = 1 - controller.difficolta;
        vita = Randomness.Range(patience + ShortestLife.X, patience + ShortestLife.Y);
    }

    /// <summary>It loses its cap, and its carrot to the basket of its colour, whoever hit it.</summary>
    public void Colpita()
    {
        posizioneTalpa = PosizioneTalpa.Stordita;
        particelleColpito.Play();
        controller.suonoColpito.Play(pitch: coloreTalpa == Player.RED ? 1 : 1.1f);
        Ouch.Play(randomPitch: 0.03f, volume: 0.8f);
        Mole.Eyes.Show(Mood.Ouch, DazedTime + velocitaUscita);
        Mole.Squash();
        Caps[coloreTalpa.Side].Active = false;
        Carrot.Active = false;
        controller.SendCarrot(Carrot.Transform.Position, coloreTalpa);
        if (controller.AddPoints(coloreTalpa.Side)) controller.EndMatch(1);
        TarselTween.DelayedCall(Owner, Ritorna, DazedTime);
    }

    /// <summary>Somebody missed.</summary>
    public void Gloat() => Mole.Eyes.Show(Mood.Hooray, 0.4f);

    public void Ritorna()
    {
        IsFree = true;
        Move(height: 0, PosizioneTalpa.Nascosta);
    }

    protected override void OnCreated() => Mole.Owner.Active = false;

    protected override void OnFrame()
    {
        if (!IsFuori()) return;
        timerVita += Clock.Delta;
        if (timerVita >= vita) Ritorna();
    }

    private void Move(float height, PosizioneTalpa arrived)
    {
        particelle.Play();
        posizioneTalpa = PosizioneTalpa.Transizione;
        var curve = height > 0 ? TipoCurvaAnimazione.BackOut : TipoCurvaAnimazione.Smooth;
        TarselTween.Scala(Mole.Owner, 1, height, 1, velocitaUscita).SetFrom(new Vector3(1, 1 - height, 1)).SetCurvaAnimazione(curve).SetCancellaTweenSimili();
        Mole.Owner.Active = true;
        TarselTween.DelayedCall(Owner, () =>
        {
            posizioneTalpa = arrived;
            Mole.Owner.Active = !IsNascosta();
        }, velocitaEntrata).SetCancellaTweenSimili();
    }
}
