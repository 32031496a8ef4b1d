namespace Corvane.NPlayers.Ludo;

/// <summary>The flamingo in the middle of the music box, which turns with its key.</summary>
public sealed class Dancer : Component
{
    /// <summary>Seen from the side, as a share of her width.</summary>
    private const float Thickness = 0.3f;

    private static readonly Vector2 PartnerPlace = new(0.6f, -0.35f);

    public Figure Figure { get; set; } = null!;

    public Transform Key { get; set; } = null!;

    /// <summary>Where a partner of that side hides neither her face nor her crown.</summary>
    public Vector3 PlaceBeside(Side side) => Transform.Position + new Vector3(-side.Forward * PartnerPlace.X, PartnerPlace.Y, 0);

    /// <summary>Whole turns.</summary>
    public void Turn(int times, float seconds) =>
        TarselTween.Valore(Owner, 0f, times * MathF.Tau, seconds).SetCancellaTweenSimili().SetOnUpdate((float angle) =>
        {
            var front = MathF.Cos(angle);
            Transform.LocalScale = Key.LocalScale = new Vector3(MathF.CopySign(MathF.Max(MathF.Abs(front), Thickness), front), 1, 1);
            Figure.Eyes.Owner.Active = front > 0;
        });
}
