using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>The hand of whoever is in turn: it brings the next animal, carries it, and shows where it would land.</summary>
public sealed class AnimalTowerGlove : Component
{
    /// <summary>How far the fingers reach into the fur.</summary>
    private const float Grip = 0.1f;

    private const float RaySpacing = 0.08f;

    /// <summary>Between the top of the tower and the start of its rays.</summary>
    private const float RoomAbove = 0.02f;

    private const float WayUp = 7;
    private const float TimeToLeave = 0.5f;

    private AnimalTowerAnimal? held;

    public AnimalTowerController controller { get; set; } = null!;

    public SpriteRenderer Hand { get; set; } = null!;

    /// <summary>Red's hand, then blue's.</summary>
    public Sprite[] Closed { get; set; } = [];

    public Sprite[] Open { get; set; } = [];

    public PolygonRenderer Shadow { get; set; } = null!;

    protected override void OnCreated() => AnimalTowerController.onGameStateChanged += OnStateChanged;

    protected override void OnDestroyed() => AnimalTowerController.onGameStateChanged -= OnStateChanged;

    protected override void OnLateFrame()
    {
        if (held is null) return;
        Transform.Position2D = new Vector2(held.Transform.Position.X, held.Bounds.Top - Grip);
        var fall = GetFall(held);
        Shadow.Owner.Active = fall < float.PositiveInfinity;
        if (!Shadow.Owner.Active) return;
        Shadow.Transform.Position2D = held.Transform.Position2D - new Vector2(0, fall);
        Shadow.Transform.Angle = held.Transform.Angle;
    }

    /// <summary>Down to the first thing below it. A fan of rays finds that much faster than a cast of its whole form.</summary>
    private static float GetFall(AnimalTowerAnimal animal)
    {
        var underside = AnimalTowerShapeDescription.Of(animal.Collider.Outlines[0], -animal.Transform.Angle, RaySpacing);
        var (place, height) = (animal.Transform.Position2D, AnimalTowerUtils.GetTopOfStack() + RoomAbove);
        var fall = float.PositiveInfinity;
        foreach (var point in underside.shape)
        {
            var ground = Physics2D.Raycast(new Vector2(place.X + point.X, height), -Vector2.UnitY, triggers: false);
            if (ground is { } hit) fall = MathF.Min(fall, place.Y + point.Y - hit.Point.Y);
        }

        return fall;
    }

    private void OnStateChanged(AnimalTowerGameState state)
    {
        if (state == AnimalTowerGameState.ControllingAnimal) Hold(controller.currentAnimal!);
        if (state == AnimalTowerGameState.WaitingForStabilization) LetGo();
        if (state == AnimalTowerGameState.Restart) LetGo();
    }

    private void Hold(AnimalTowerAnimal animal)
    {
        TarselTween.Cancella(Owner);
        held = animal;
        Hand.Sprite = Closed[controller.currentPlayer - Player.RED];
        Shadow.Outlines = animal.Collider.Outlines;
    }

    private void LetGo()
    {
        held = null;
        Hand.Sprite = Open[controller.currentPlayer == Player.BLUE ? 1 : 0];
        Shadow.Owner.Active = false;
        TarselTween.MuoviY(Owner, Transform.Position.Y + WayUp, TimeToLeave).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }
}
