namespace Corvane.Lumira.Bombarda;

/// <summary>A little knight. It marches to the other castle and hammers at its wall with a wooden spoon.</summary>
public sealed class SoldatoMedievale : Component
{
    private const float BlowTime = 0.8f;

    /// <summary>Share of those who march without a saucepan.</summary>
    private const float BareHeads = 0.25f;

    private const float FlightTime = 0.8f;
    private const float FlightHeight = 1.9f;

    /// <summary>Seconds that its saucepan flies, and how high.</summary>
    private const float PanTime = 1.1f;
    private const float PanHeight = 2.8f;

    private const float Sway = 8;

    private Tween? walk;
    private bool isAttaccando;
    private float sinceBlow;

    public ControllerBombarda controller { get; set; } = null!;

    public Side Side { get; private set; }

    /// <summary>Can be hit.</summary>
    public bool IsOnFoot { get; private set; }

    public Figure Figure { get; set; } = null!;

    /// <summary>Keeps it in front of those who stand behind it.</summary>
    public DepthOrder Depth { get; set; } = null!;

    /// <summary>The order of those who fly.</summary>
    public int FlightOrder { get; set; }

    public PerSide<Sprite> Bodies { get; set; } = null!;

    public SceneObject elmo { get; set; } = null!;

    /// <summary>Each pan has its own tone.</summary>
    public AudioClip PanSound { get; set; } = null!;

    public AudioClip suoniSpada { get; set; } = null!;

    /// <param name="castle">How far up the other castle is.</param>
    /// <param name="seconds">That it takes to get there.</param>
    public void Inizializza(Side side, float castle, float seconds)
    {
        Figure.Side = Side = side;
        isAttaccando = false;
        IsOnFoot = Depth.Enabled = Figure.Owner.Active = true;
        sinceBlow = 0;
        Figure.Body.Sprite = Bodies[side];
        Figure.Eyes.Mood = Mood.Awake;
        Figure.Transform.LocalPosition = Vector3.Zero;
        elmo.Active = Randomness.Value > BareHeads;
        elmo.Transform.SetParent(Figure.Transform);
        (elmo.Transform.LocalPosition, elmo.Transform.LocalAngle) = (Vector3.Zero, 0);
        elmo.Transform.LocalScale = new Vector3(side.Forward, 1, 1);
        walk = TarselTween.MuoviY(Owner, castle, seconds).SetOnComplete(() => isAttaccando = true);
    }

    /// <summary>Up in the air, and its saucepan higher still.</summary>
    public void Esplodi(int number)
    {
        IsOnFoot = isAttaccando = Depth.Enabled = false;
        walk?.Cancella();
        (elmo.Active ? PanSound : suoniSpada).Play(pitch: 1 + 0.2f * number);
        Figure.SortingOrder = FlightOrder;
        Figure.Eyes.Mood = Mood.Ouch;
        TarselTween.Salta(Figure.Owner, new Vector3(0, FlightHeight, 0), FlightTime).SetLocalCoordinate();
        TarselTween.RuotaZ(Figure.Owner, Randomness.Range(-160f, 160f), FlightTime);
        TarselTween.DelayedCall(Figure.Owner, Land, FlightTime);
        elmo.Transform.SetParent(Figure.Transform.Parent);
        TarselTween.Salta(elmo, new Vector3(0, PanHeight, 0), PanTime).SetLocalCoordinate();
        TarselTween.RuotaZ(elmo, Randomness.Range(-70f, 70f), PanTime);
        TarselTween.DelayedCall(Owner, Clatter, PanTime);
    }

    protected override void OnFrame()
    {
        if (!IsOnFoot) return;
        Figure.Transform.LocalAngle = Sway * MathF.Sin(9 * Clock.Now + Transform.Position.X);
        if (!isAttaccando || !controller.canTap) return;
        sinceBlow += Clock.Delta;
        if (sinceBlow < BlowTime) return;
        sinceBlow = 0;
        suoniSpada.Play(randomPitch: 0.1f, volume: 0.5f);
        Figure.Squash();
        controller.PrendiDanno(this);
    }

    private void Land()
    {
        Effects.Dust(Transform.Position, Palette.Shell.Base);
        Figure.Owner.Active = false;
    }

    private void Clatter()
    {
        if (elmo.Active) PanSound.Play(pitch: 1.5f, volume: 0.4f);
        Effects.Dust(Transform.Position, Palette.Shell.Base);
        Owner.Active = false;
    }
}
