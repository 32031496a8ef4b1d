/// <summary>Somebody who runs where they are told, as fast as they can, and never leaves their part of the field.</summary>
public sealed class Runner : Component
{
    /// <summary>Shorter directions don't make anybody run.</summary>
    private const float Still = 0.02f;

    public Side Side { get; internal set; }

    public Body2D Body { get; internal set; } = null!;

    public float Force { get; set; }

    public float TopSpeed { get; set; }

    /// <summary>Where its middle may be; everywhere until it is set.</summary>
    public Rect? Area { get; set; }

    /// <summary>Where it stood at first.</summary>
    public Vector2 Home { get; private set; }

    /// <summary>Where it runs, or ran last.</summary>
    public Vector2 Direction { get; private set; }

    public bool IsRunning { get; private set; }

    /// <summary>To be called once a physics step.</summary>
    /// <param name="direction">Its length is the share of the force; without one it comes to rest.</param>
    public void Run(Vector2 direction)
    {
        IsRunning = direction.Length() > Still;
        if (IsRunning) Direction = direction;
        Body.Drive(direction, Force, TopSpeed);
        KeepInside();
    }

    /// <summary>For whoever is thrown about instead of running, once a physics step, too.</summary>
    public void KeepInside()
    {
        if (Area is not { } area) return;
        var place = Body.Position;
        var nearest = Vector2.Clamp(place, area.Min, area.Max);
        if (nearest == place) return;
        Body.Position = nearest;

        // What pushed it out is gone, or it would stay at the edge for as long.
        if (nearest.X != place.X) Body.Velocity = new Vector2(0, Body.Velocity.Y);
        if (nearest.Y != place.Y) Body.Velocity = new Vector2(Body.Velocity.X, 0);
    }

    /// <summary>Trots back to where it stood at first, through everybody who is in the way.</summary>
    public void GoHome(float seconds)
    {
        Body.Simulated = false;
        Body.Velocity = Vector2.Zero;
        TarselTween.Muovi(Owner, Home.ToVector3(), seconds)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnComplete(() => Body.Simulated = true);
    }

    protected override void OnFirstFrame() => Home = Body.Position;
}
