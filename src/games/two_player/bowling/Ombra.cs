namespace Corvane.Lumira.Bowling;

/// <summary>Keeps a body's shadow on what lies below it, and the body behind the lane's far end once it fell down there.</summary>
public sealed class Ombra : Component
{
    public MeshRenderer[] corpi { get; set; } = [];

    public Camera telecamera { get; set; } = null!;

    protected override void OnFrame()
    {
        var posizione = Transform.Position;
        (corpi[0].Ground, corpi[0].ShadowColor) = (new Plane(Vector3.UnitY, -Pista.Altezza(posizione)), Palette.Shadow);
        var order = posizione.Y < 0 && Pista.IsOltre(posizione, telecamera.Transform.Forward) ? Scenery.BehindLaneOrder : 0;
        foreach (var corpo in corpi) corpo.SortingOrder = order;
    }
}
