namespace Corvane.NPlayers.Backgammon;

/// <summary>Rises from a story that is told in a tent, and is gone.</summary>
public sealed class Ghost : Component
{
    private const float Time = 1.2f;
    private const float Rise = 0.9f;

    private static readonly Curve Strength = Curve.Smooth((0, 0), (0.25f, 0.9f), (0.6f, 0.9f), (1, 0));

    public SpriteRenderer Look { get; set; } = null!;

    public void Appear(Vector3 place)
    {
        Owner.Active = true;
        Transform.Position = place;
        TarselTween.Valore(Owner, 0f, 1, Time).SetCancellaTweenSimili().SetOnUpdate((float share) =>
        {
            Look.Transform.LocalPosition = new Vector3(0, Rise * share, 0);
            Look.Color = Color.White.WithAlpha(Strength.Evaluate(share));
        }).SetOnComplete(() => Owner.Active = false);
    }

    protected override void OnCreated() => Owner.Active = false;
}
