namespace Corvane.NPlayers.Archery2;

/// <summary>A bedsheet with rings on a washing line. The further away it stands, the smaller it is.</summary>
public sealed class Archery2Target : Component
{
    /// <summary>From where the sheet is as large as it is drawn.</summary>
    public const float NearestDistance = 15;

    public Archery2TargetSection[] _sections { get; set; } = [];

    /// <summary>The whole sheet.</summary>
    public Archery2TargetSection _boardCollider { get; set; } = null!;

    public float Distance
    {
        get => Transform.LocalPosition.Z;
        set
        {
            Transform.LocalPosition = Transform.LocalPosition with { Z = value };
            Transform.LocalScale = new Vector3(NearestDistance / value);
        }
    }

    /// <summary>The best of the sections at a point of the world; none beside the sheet.</summary>
    public Archery2TargetSection? GetSectionColliding(Vector3 point)
    {
        var place = Transform.ToLocal(point).ToVector2();
        return _sections.Where(section => section.Contains(place)).MaxBy(section => section.Score)
            ?? (_boardCollider.Contains(place) ? _boardCollider : null);
    }
}
