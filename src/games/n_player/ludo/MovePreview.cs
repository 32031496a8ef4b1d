namespace Corvane.NPlayers.Ludo;

/// <summary>Frames the tile that a jack would reach, with its way there, and a burst below whom it would catch.</summary>
public sealed class MovePreview : Component
{
    private const float Peak = 1.2f;

    public LineRenderer Way { get; set; } = null!;

    public SceneObject Burst { get; set; } = null!;

    /// <param name="way">From where the jack is.</param>
    public void Show(Vector3[] way, Slot goal, bool catches)
    {
        Transform.Position = goal.Transform.Position;
        Transform.LocalAngle = goal.Transform.LocalAngle;
        Way.SetPoints(way);
        Burst.Active = catches;
        Owner.Active = true;
    }

    public void Pulse() => TarselTween.Scala(Owner, Peak, 0.3f).SetFrom(1).SetCurvaAnimazione(TipoCurvaAnimazione.Pulse);
}
