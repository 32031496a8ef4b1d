namespace Corvane.NPlayers.BallHit;

/// <summary>Turns the ducks, counter-clockwise and without stop.</summary>
public sealed class CannonMovementHandler : Component
{
    /// <summary>Turns a second.</summary>
    public float spinSpeed { get; set; } = 0.6f;

    public TipoCurvaAnimazione smoothSetUp { get; set; } = TipoCurvaAnimazione.Logaritmica;

    public CannonSettings[] cannons { get; set; } = [];

    /// <summary>Turns all of them back to face the ball.</summary>
    public void RestartMatch(float time)
    {
        foreach (var cannon in cannons) TarselTween.RuotaZ(cannon.cannonObj.Owner, 0, time).SetCurvaAnimazione(smoothSetUp);
    }

    protected override void OnFrame()
    {
        foreach (var cannon in cannons)
        {
            if (cannon.canRotate) cannon.cannonObj.LocalAngle += spinSpeed * 360 * Clock.Delta;
        }
    }
}
