namespace Corvane.Lumira.Rigori;

/// <summary>The ball: it flies into the depth of the picture, and knows how far away and how high above the ice it is.</summary>
public sealed class PallaCalcio : Component
{
    private const float ReturnTime = 1;
    private const float NetTime = 0.2f;
    private const float FallTime = 0.6f;

    /// <summary>From here on a keeper can touch it.</summary>
    private const float KeeperDepth = 0.88f;

    private const float Midway = 0.4f;
    private const float CrowdDepth = 2.2f;

    private float depth;
    private Tween? flight;
    private Transform? target;

    public ControllerRigori controllerLivello { get; set; } = null!;

    /// <summary>How far a keeper slaps it back, as a share of its way, and how long that takes.</summary>
    public float potenzaRimbalzo { get; set; }

    public float velocitaRimbalzo { get; set; } = 0.2f;

    public Curve curvaAnimazioneRimbalzo { get; set; } = null!;

    /// <summary>How far to the right its shadow moves for each unit that it rises.</summary>
    public float offsetOmbra { get; set; } = 1;

    public Transform ombra { get; set; } = null!;

    public TrailRenderer trailRenderer { get; set; } = null!;

    /// <summary>How much larger it seems at a depth: 0 is the penalty spot, 1 the goal line.</summary>
    public Curve curvaIngrandimentoPalla { get; set; } = null!;

    public Curve curvaAnimazionePalla { get; set; } = null!;

    /// <summary>How far below its end the path bends there, so that corners are reached in a curl.</summary>
    public float effetto { get; set; }

    public float Radius { get; set; }

    /// <summary>Height of the ice at the penalty spot and at the goal line.</summary>
    public (float Spot, float Goal) Ground { get; set; }

    /// <summary>The orders of what is drawn nearest, between kicker and keeper, and behind the goal line.</summary>
    public (int Near, int Between, int Far) Orders { get; set; }

    private bool IsWide => target == controllerLivello.traiettoriaTiroDestraFuori || target == controllerLivello.traiettoriaTiroSinistraFuori;

    public void Tira(Transform end, float seconds, Color trail)
    {
        target = end;
        trailRenderer.Clear();
        (trailRenderer.StartColor, trailRenderer.EndColor) = (trail, trail.WithAlpha(0));
        trailRenderer.Emitting = true;
        var start = Transform.Position;
        var path = new CurvaBezier(start, start, end.Position - new Vector3(0, effetto, 0), end.Position);
        flight = TarselTween.Muovi(Owner, path, seconds).SetCurvaAnimazione(curvaAnimazionePalla).SetOnComplete(Ferma);
        Recede(1, seconds, curvaAnimazionePalla);
    }

    /// <summary>Goes back to the penalty spot for the next kick.</summary>
    public void Return()
    {
        var spot = controllerLivello.posizionePallaIniziale.Position;
        if (IsWide)
        {
            // Somebody in the stands keeps it; another one comes from there.
            Transform.Position = new Vector3(MathF.Sign(Transform.Position.X) * 5.6f, spot.Y + 0.4f, 0);
            depth = 0.2f;
        }

        TarselTween.Muovi(Owner, spot, ReturnTime).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        Recede(0, ReturnTime, CurvaAnimazione.Smooth());
    }

    protected override void OnFrame()
    {
        if (!controllerLivello.isLaunching || depth < KeeperDepth) return;
        if (controllerLivello.portiere.Reaches(Transform.Position2D, Radius * Transform.LocalScale.X)) Bounce();
    }

    protected override void OnLateFrame()
    {
        var size = 1 + curvaIngrandimentoPalla.Evaluate(depth);
        Transform.LocalScale = new Vector3(size);
        var ground = float.Lerp(Ground.Spot, Ground.Goal, depth);
        var height = MathF.Max(0, Transform.Position.Y - Radius * size - ground);
        ombra.Position = new Vector3(Transform.Position.X + offsetOmbra * height, ground, 0);
        ombra.LocalScale = new Vector3(size / (1 + 0.4f * height));
        ombra.Owner.Active = depth <= 1;
        Get<SortingGroup>()!.SortingOrder = depth switch { >= 1 => Orders.Far, > Midway => Orders.Between, _ => Orders.Near };
    }

    /// <summary>The shot has ended where it was aimed at.</summary>
    private void Ferma()
    {
        trailRenderer.Emitting = false;
        if (IsWide)
        {
            Recede(CrowdDepth, FallTime, curvaAnimazionePalla);
            TarselTween.Muovi(Owner, Transform.Position + new Vector3(MathF.Sign(Transform.Position.X) * 0.9f, 0.7f, 0), FallTime);
        }
        else
        {
            TarselTween.MuoviY(Owner, Ground.Goal + Radius * 0.8f, FallTime).SetDelay(NetTime).SetCurvaAnimazione(CurvaAnimazione.BounceOut());
        }

        controllerLivello.JudgeShot(isGoal: !IsWide, isSaved: false);
    }

    /// <summary>A keeper slaps it away.</summary>
    private void Bounce()
    {
        flight?.Cancella();
        trailRenderer.Emitting = false;
        var place = Transform.Position;
        VFXManager.Instance!.Esplosione(TipoImpatto.Direzione, place, -Vector3.UnitZ, -Vector3.UnitY, Color.Black, 0.6f, Orders.Between - 1);
        var away = MathF.Sign(place.X - controllerLivello.portiere.Transform.Position.X);
        var landing = new Vector3(place.X + 0.6f * away, float.Lerp(Ground.Goal, Ground.Spot, potenzaRimbalzo) + Radius, 0);
        TarselTween.Muovi(Owner, landing, velocitaRimbalzo).SetCurvaAnimazione(curvaAnimazioneRimbalzo);
        Recede(1 - potenzaRimbalzo, velocitaRimbalzo, curvaAnimazioneRimbalzo);
        controllerLivello.JudgeShot(isGoal: false, isSaved: true);
    }

    private void Recede(float to, float seconds, Curve curve) =>
        TarselTween.Valore(Owner, depth, to, seconds).SetCurvaAnimazione(curve).SetCancellaTweenSimili().SetOnUpdate((float value) => depth = value);
}
