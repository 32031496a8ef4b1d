namespace Corvane.NPlayers.BadBison;

/// <summary>The plate of the bus stop. As long as something else comes, it says what helps against that.</summary>
public sealed class StopSign : Component
{
    private const float Swelling = 1.25f;

    public SpriteRenderer Plate { get; set; } = null!;

    public Sprite Bus { get; set; } = null!;

    public void Show(Sprite picture)
    {
        Plate.Sprite = picture;
        TarselTween.Punch(Owner, Swelling);
    }

    public void ShowBus() => Show(Bus);
}
