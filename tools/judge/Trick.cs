/// <summary>A dull thing that somebody does for a whole match. It should not win.</summary>
internal sealed record Trick(IReadOnlyList<Press> Presses)
{
    private static readonly HandKey[] Directions = [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    public static readonly IReadOnlyList<Trick> All =
    [
        new([]),
        new([Press.Hammer(HandKey.Action)]),
        new([Press.Tap(HandKey.Action, every: 0.8f)]),
        new([Press.Tap(HandKey.Action, every: 2)]),
        new([Press.Hold(HandKey.Action)]),
        .. Directions.Select(way => new Trick([Press.TapOnce(way)])),
        .. Directions.Select(way => new Trick([Press.Hold(way)])),
        .. Directions.Select(way => new Trick([Press.Hold(way), Press.Hammer(HandKey.Action)])),
        .. Directions.Select(way => new Trick([Press.Hold(way), Press.Hold(HandKey.Action)])),
    ];

    public string Name => Presses.Count == 0 ? "do nothing" : string.Join(", ", Presses.Select(press => press.Name));
}
