/// <summary>Keeps its object at an edge of what the camera sees.</summary>
public sealed class AncoraAiBordi : Component
{
    /// <summary>The edge, or the corner between two; its own coordinate stays along a single edge.</summary>
    public Direzione2D bordo { get; set; } = Direzione2D.Sud;

    /// <summary>From the edge to the object.</summary>
    public Vector2 offset { get; set; }

    public Camera? telecamera { get; set; }

    protected override void OnLateFrame()
    {
        if ((telecamera.OrNone() ?? Camera.Main) is not { } camera) return;
        var view = camera.View;
        var position = Transform.Position;
        if (bordo is Direzione2D.NordEst or Direzione2D.Est or Direzione2D.SudEst) position.X = view.Right + offset.X;
        if (bordo is Direzione2D.NordOvest or Direzione2D.Ovest or Direzione2D.SudOvest) position.X = view.X + offset.X;
        if (bordo is Direzione2D.NordOvest or Direzione2D.Nord or Direzione2D.NordEst) position.Y = view.Top + offset.Y;
        if (bordo is Direzione2D.SudOvest or Direzione2D.Sud or Direzione2D.SudEst) position.Y = view.Y + offset.Y;
        Transform.Position = position;
    }
}
