namespace Corvane.Lumira.AirHockey;

/// <summary>A paddle, which follows the finger that holds it or, as the computer's, the puck.</summary>
public sealed class HockeyPaddle : Component
{
    private const float ComputerWaitingLine = 8.5f;
    private const float Overlap = 0.1f;

    /// <summary>Any farther in one step, and it would pass through the puck.</summary>
    private const float LongestStep = 1;

    private const float Softness = 0.004f;

    private Body2D body = null!;
    private Vector2 target;

    public Giocatore giocatore { get; set; }

    public float raggioPaddle { get; set; }

    /// <summary>The share of its way that it covers in a step. The computer's follows from its strength.</summary>
    public float velocitaLerp { get; set; }

    /// <summary>From the computer's strength to <see cref="velocitaLerp"/>.</summary>
    public float modificatoreLerpCPU { get; set; } = 0.2f;

    public ControllerHockey controllerLivello { get; set; } = null!;

    /// <summary>What is seen of the paddle; it gives way under hits.</summary>
    public Figure Picture { get; set; } = null!;

    /// <summary>Held by a finger.</summary>
    public bool preso { get; private set; }

    public Tocco? toccoCheHaPremuto { get; private set; }

    /// <summary>The first finger holds the paddle; others change nothing.</summary>
    public void OnPress(Tocco tocco)
    {
        if (!preso) (toccoCheHaPremuto, preso) = (tocco, true);
    }

    public void OnKeep(Tocco tocco)
    {
        if (tocco == toccoCheHaPremuto && controllerLivello.canTap && !giocatore.Side.IsComputer) target = tocco.posizioneWorld.ToVector2();
    }

    public void OnRelease(Tocco tocco)
    {
        if (tocco == toccoCheHaPremuto) (toccoCheHaPremuto, preso) = (null, false);
    }

    /// <summary>Sets where the next physics step brings the paddle.</summary>
    public void Muovi()
    {
        var position = body.Position;
        if (!controllerLivello.canTap) target = position;
        else if (giocatore.Side.IsComputer) FollowPuck();
        var step = KeepOnTable(Vector2.Lerp(position, target, Math.Clamp(velocitaLerp, 0, 1))) - position;
        body.MovePosition(position + step / MathF.Max(1, step.Length() / LongestStep));
    }

    /// <summary>
    /// After the step: a puck that is caught between the paddle and a rail holds the paddle off. They keep touching, or the
    /// next step would not see that one pushes the other.
    /// </summary>
    public void GiveWayToPuck()
    {
        var puck = controllerLivello.puck;
        var offset = body.Position - puck.Transform.Position2D;
        var shortest = raggioPaddle + puck.Get<CircleCollider2D>()!.Radius - Overlap;
        if (offset != Vector2.Zero && offset.Length() < shortest) body.Position += Vector2.Normalize(offset) * (shortest - offset.Length());
    }

    /// <summary>Shows what it thinks of a goal.</summary>
    public void React(bool hasScored)
    {
        Picture.Eyes.Mood = hasScored ? Mood.Hooray : Mood.Ouch;
        TarselTween.Punch(Picture.Owner, hasScored ? 1.3f : 0.8f, tempo: 0.4f);
    }

    /// <summary>Glides home.</summary>
    public void GoHome(Transform home, float delay) =>
        TarselTween.Muovi(Owner, home.Position, 0.4f).SetDelay(delay).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);

    public void StartAgain(Transform home)
    {
        target = body.Position = home.Position2D;
        Picture.Eyes.Mood = Mood.Awake;
    }

    protected override void OnCreated()
    {
        body = Get<Body2D>()!;
        target = body.Position;
    }

    protected override void OnCollisionStarted(Contact2D contact) =>
        TarselTween.Punch(Picture.Owner, 1 - MathF.Min(contact.RelativeVelocity.Length() * Softness, 0.15f), tempo: 0.2f);

    private void FollowPuck()
    {
        velocitaLerp = controllerLivello.difficoltaCalcolata * modificatoreLerpCPU;
        var puck = controllerLivello.puck.Transform.Position2D;
        target = new Vector2(puck.X, puck.Y > 0 ? puck.Y + raggioPaddle - 0.1f : ComputerWaitingLine);
    }

    private Vector2 KeepOnTable(Vector2 position)
    {
        var bounds = controllerLivello.limitiCampo;
        var middle = bounds[4].Position2D.Y;
        var (bottom, top) = giocatore.IsRosso()
            ? (bounds[2].Position2D.Y + raggioPaddle, middle - 1.5f * raggioPaddle)
            : (middle + 1.5f * raggioPaddle, bounds[0].Position2D.Y - raggioPaddle);
        return new Vector2(
            TarselFramework.Clamp(position.X, bounds[3].Position2D.X + raggioPaddle, bounds[1].Position2D.X - raggioPaddle),
            TarselFramework.Clamp(position.Y, bottom, top));
    }
}
