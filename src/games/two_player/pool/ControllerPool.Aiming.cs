namespace Corvane.Lumira.Pool;

/// <summary>A finger pulls back from the white ball, and the camera steps back to make room for it.</summary>
public sealed partial class ControllerPool
{
    private const float UsualView = 22;
    private const float ViewForAPull = 0.5f;
    private const float TimeToReturn = 0.5f;

    /// <summary>Somebody pulls.</summary>
    public bool isCaricando { get; private set; }

    public PullAim Aim { get; set; } = null!;

    public Kangaroo[] Kangaroos { get; set; } = [];

    /// <summary>What a side can shoot now.</summary>
    public IEnumerable<SceneObject> GetChoices(Side side) => canTap && Turn == side ? [pallaBianca] : [];

    public void OnDrag(Tocco touch)
    {
        if (!canTap || !isFermo || isCaricando || !touch.beganOnGameObject) return;
        TarselTween.Cancella(telecamera.Owner, TweenKind.Valore);
        isCaricando = true;
    }

    public void OnKeep(Tocco touch)
    {
        // The pull may have begun before the balls rested.
        if (touch.hasDragged) OnDrag(touch);
        if (isCaricando) ShowPull(PullTo(touch));
    }

    public void OnRelease(Tocco touch)
    {
        if (!isCaricando) return;
        isCaricando = false;
        var shot = -PullTo(touch);
        EndPull();
        if (shot != Vector2.Zero && !touch.wasTakenAway) LanciaPalla(shot);
    }

    private Vector2 PullTo(Tocco touch) => touch.posizioneWorld.ToVector2() - pallaBianca.Transform.Position2D;

    /// <summary>Half of what the camera sees during a pull.</summary>
    public float ViewFor(Vector2 pull) =>
        // Each step back takes the finger farther away, so that a longer pull would drive the camera ever farther.
        UsualView + ViewForAPull * MathF.Min(pull.Length(), potenzaMassima);

    private void ShowPull(Vector2 pull)
    {
        Aim.Show(pull);
        telecamera.Size = ViewFor(pull);
    }

    private void EndPull()
    {
        Aim.Hide();
        TarselTween.Valore(telecamera.Owner, telecamera.Size, UsualView, TimeToReturn).SetOnUpdate((float size) => telecamera.Size = size);
    }
}
