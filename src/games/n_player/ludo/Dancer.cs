namespace Corvane.NPlayers.Ludo;

/// <summary>The flamingo in the middle of the music box, which turns with its key.</summary>
public sealed class Dancer : Component
{
    /// <summary>Seen from the side, as a share of her width.</summary>
    private const float Thickness = 0.3f;

    private const float PartnerDistance = 0.3f;

    public Figure Figure { get; set; } = null!;

    public Transform Key { get; set; } = null!;

    /// <summary>On her podium.</summary>
    public Vector3 PlaceBeside(Side side) => Transform.Position - new Vector3(side.Forward * PartnerDistance, 0, 0);

    /// <summary>Whole turns.</summary>
    public void Turn(int times, float seconds) =>
        TarselTween.Valore(Owner, 0f, times * MathF.Tau, seconds).SetCancellaTweenSimili().SetOnUpdate((float angle) =>
        {
            var front = MathF.Cos(angle);
            Transform.LocalScale = Key.LocalScale = new Vector3(MathF.CopySign(MathF.Max(MathF.Abs(front), Thickness), front), 1, 1);
            Figure.Eyes.Owner.Active = front > 0;
        });
}
