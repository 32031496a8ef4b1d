namespace Corvane.NPlayers.Find;

/// <summary>The laundry in a washing machine's drum.</summary>
public sealed class FindDisc : Component
{
    /// <summary>How far the drum turns while the laundry comes or goes, in degrees.</summary>
    private const float Turn = 240;

    /// <summary>It turns about its middle, and the laundry with it.</summary>
    public Transform Drum { get; set; } = null!;

    /// <summary>Where garments may lie.</summary>
    public float UsableRadius { get; set; }

    /// <summary>Down behind the machine's front.</summary>
    public float slideOffscreenDistance { get; set; }

    public int SortingOrder { get; set; }

    public List<FindItem> SpawnedFindItems { get; } = [];

    /// <summary>Puts other laundry into it.</summary>
    public void Render(IEnumerable<FindPlacement> placements)
    {
        foreach (var item in SpawnedFindItems) item.Owner.Destroy();
        SpawnedFindItems.Clear();
        foreach (var placement in placements) SpawnedFindItems.Add(AddItem(placement));
    }

    /// <summary>From 0, where it can be seen, to 1, where it can't.</summary>
    public void Slide(float share)
    {
        Transform.LocalPosition = new Vector3(0, -share * slideOffscreenDistance, 0);
        Transform.LocalAngle = Drum.LocalAngle = share * Turn;
    }

    private FindItem AddItem(FindPlacement placement)
    {
        var garment = Owner.AddItem(placement.Position.X, placement.Position.Y);
        garment.Transform.LocalAngle = placement.Rotation;
        garment.Transform.LocalScale = new Vector3(placement.Radius / FindItem.RadiusOf(placement.Prefab));
        return garment.Add<FindItem>(item =>
        {
            item.SourcePrefab = placement.Prefab;
            item.SortingOrder = SortingOrder;
        });
    }
}
