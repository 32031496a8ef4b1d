namespace Corvane.NPlayers.AnimalTower;

/// <summary>A button or a sign that is seen whole in every window, below the score.</summary>
public sealed class AnimalTowerSign : Component
{
    private const float Margin = 16;

    /// <summary>Where its middle would be, from that of the view.</summary>
    public Vector2 Place { get; set; }

    public Vector2 WidePlace { get; set; }

    protected override void OnCreated() => Arrange();

    protected override void OnFrame() => Arrange();

    private void Arrange()
    {
        var (item, canvas) = (this.Rect(), Transform.Parent!.Owner.Rect());
        var window = Screen.Window;
        if (!canvas.TryScreenToLocal(window.Min, out var low)) return;
        if (!canvas.TryScreenToLocal(new Vector2(window.Right, Screen.Room.Top), out var high)) return;
        var reach = item.Rect.Size / 2 + new Vector2(Margin);
        item.AnchoredPosition = Vector2.Clamp(Display.IsWideForGames ? WidePlace : Place, low + reach, high - reach);
    }
}
