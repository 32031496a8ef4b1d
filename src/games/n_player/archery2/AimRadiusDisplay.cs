namespace Corvane.NPlayers.Archery2;

/// <summary>A picture on the interface that shows how exact an aim is.</summary>
public sealed class AimRadiusDisplay : Component
{
    private const float PixelsPerUnit = 300;

    public void SetActive(bool active)
    {
        if (active) Owner.Appari();
        else Owner.Scompari();
    }

    public void SetPositionAndSize(Vector2 position, float size)
    {
        Transform.Position = position.ToVector3();
        this.Rect().SizeDelta = new Vector2(size * PixelsPerUnit);
    }
}
