/// <summary>Shows a side where it has to score, until play begins.</summary>
public sealed class GoalArrow : Component
{
    private const float RunTime = 1.6f;

    /// <summary>How far it runs, in pixels of the playfield.</summary>
    private const float Distance = 500;

    internal SpriteRenderer Picture { get; set; } = null!;

    /// <summary>Runs to the goal, and fades.</summary>
    public void Leave()
    {
        TarselTween.Muovi(Owner, Transform.Position + Distance / Owner.PixelsPerUnit() * Transform.Up, RunTime);
        TarselTween.Alpha(Picture, 0, RunTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }
}
