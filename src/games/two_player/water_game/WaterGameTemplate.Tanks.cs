namespace Corvane.Lumira.WaterGame;

/// <content>The toys: a tank with its pumps, its hoop and its balls.</content>
internal static partial class WaterGameTemplate
{
    private const float BallRadius = 0.255f;

    /// <summary>Radius of the glass's corners, which are round.</summary>
    private const float Corner = 0.32f;

    private const float RimHeight = 0.09f;
    private const float RimReach = 0.52f;
    private const float NetReach = 0.34f;
    private const float NetDepth = 0.53f;

    private static readonly Vector2 TankMiddle = new(0, 0.03f);

    /// <summary>Half its width and height.</summary>
    private static readonly Vector2 TankReach = new(1.62f, 1.435f);

    private static void BuildWeight(SceneObject weight)
    {
        weight.Add<Body2D>(body =>
        {
            body.Drag = 6;
            body.GravityScale = 0.3f;
            body.FreezeRotation = true;
        });
        weight.Add<DistanceJoint2D>();
    }

    private static WaterContainer AddTank(SceneObject place, Side side)
    {
        place.WithPictures(PixelsPerUnit);
        place.AddPicture($"{Folder}/water", WaterOrder);
        place.AddPicture($"{Folder}/case-{side.Name}", CaseOrder, new Vector2(0.5f, 550 / 930f));

        var tank = place.AddItem(TankMiddle.X, TankMiddle.Y);
        tank.Add<EdgeCollider2D>(glass => glass.Points = [.. GlassOutline()]);
        var (x, y) = (TankReach.X, TankReach.Y);
        return tank.Add<WaterContainer>(water =>
        {
            water.leftPumpPos = tank.AddPoint(-x + 0.3f, -y + 0.2f);
            water.rightPumpPos = tank.AddPoint(x - 0.3f, -y + 0.2f);
            water.leftCenterPos = tank.AddPoint(1.4f, 2.4f);
            water.rightCenterPos = tank.AddPoint(-1.4f, 2.4f);
            water.pumpStartAreaSize = new Vector2(1, 0.8f);
            water.AboveHoop = Rect.Around(tank.Transform.Position2D + new Vector2(0, 0.77f), new Vector2(2, 1.4f));
            water.LeftPump = AddPump(place, side, -1);
            water.RightPump = AddPump(place, side, 1);
            water.ScoreEffect = AddScoreBubbles(tank);
            var magnet = tank.AddItem(0, 0.6f);
            magnet.Add<BoxCollider2D>(box => (box.Size, box.IsTrigger) = (new Vector2(1, 1), true));
            water.Magnet = magnet.Add<ForceArea2D>();
        });
    }

    private static IEnumerable<Vector2> GlassOutline()
    {
        const int steps = 5;
        for (var i = 0; i <= 4 * steps; i++)
        {
            var corner = i / steps % 4;
            var middle = (TankReach - new Vector2(Corner)) * new Vector2(corner is 0 or 3 ? 1 : -1, corner < 2 ? 1 : -1);
            yield return middle + Corner * Rotations.Direction(90 * corner + i % steps * 90f / (steps - 1));
        }
    }

    private static Pump AddPump(SceneObject place, Side side, int way)
    {
        var button = place.AddItem(way * 204 / PixelsPerUnit, -422 / PixelsPerUnit);
        button.AddItem(0, -26 / PixelsPerUnit).AddPicture($"{Folder}/pump-{side.Name}-lip", CaseOrder + 1);
        var cap = button.AddItem(0, 0);
        cap.AddPicture($"{Folder}/pump-{side.Name}", CaseOrder + 2);
        cap.AddPicture($"{Folder}/jet", CaseOrder + 3).FlipX = way > 0;
        return button.Add<Pump>(pump =>
        {
            pump.Cap = cap.Transform;
            pump.Bubbles = AddBubbles(place.AddItem(way * (TankReach.X - 0.3f), TankMiddle.Y - TankReach.Y), count: 7, BubbleOrder);
            pump.Bubbles.Direction = 90 + way * 4;
        });
    }

    private static Particles AddScoreBubbles(SceneObject tank)
    {
        var bubbles = AddBubbles(tank.AddItem(0, -TankReach.Y), count: 34, ScoreBubbleOrder);
        bubbles.Area = new Vector2(TankReach.X - 0.2f, 0.3f);
        return bubbles;
    }

    /// <summary>Adds bubbles, which rise and vanish behind the upper edge of the case.</summary>
    private static Particles AddBubbles(SceneObject item, int count, int order)
    {
        var bubbles = item.AddBurst(item.LoadPicture($"{Folder}/bubble"), count, order)
            .With(size: (0.1f, 0.34f), speed: (1.6f, 3), lifetime: (0.7f, 1));
        bubbles.Spread = 10;
        bubbles.Spin = default;
        bubbles.Drag = 0;
        bubbles.SizeOverLife = Curve.Smooth((0, 0.3f), (0.3f, 1), (0.9f, 1), (1, 0));
        return bubbles;
    }

    private static SceneObject[] AddBaskets(TwoPlaces places, ControllerWaterGame game, float size) =>
        [.. Enum.GetValues<Side>().Select(side => AddBasket(places[side], game, size))];

    private static SceneObject AddBasket(SceneObject place, ControllerWaterGame game, float size)
    {
        var basket = place.AddItem(0, RimHeight);
        basket.Transform.LocalScale = new Vector3(size);
        basket.AddPicture($"{Folder}/hoop-back", HoopBackOrder);
        basket.AddPicture($"{Folder}/hoop-front", HoopFrontOrder, new Vector2(0.5f, 130 / 150f));
        foreach (var way in (int[])[-1, 1])
        {
            basket.AddItem(way * RimReach, 0).Add<CircleCollider2D>(rim => rim.Radius = 0.05f);
            basket.Add<EdgeCollider2D>(net => net.Points = [new Vector2(way * RimReach, 0), new Vector2(way * NetReach, -NetDepth)]);
        }

        AddOpening(basket, game, RimReach, 0, isTop: true);
        AddOpening(basket, game, NetReach, -NetDepth + 0.06f, isTop: false);
        return basket;
    }

    private static void AddOpening(SceneObject basket, ControllerWaterGame game, float reach, float height, bool isTop)
    {
        var opening = basket.AddItem(0, height);
        opening.Add<BoxCollider2D>(box => (box.Size, box.IsTrigger) = (new Vector2(2 * reach - 0.2f, 0.04f), true));
        opening.Add<ScoreCollider>(trigger => (trigger.isTopCollider, trigger.waterGame) = (isTop, game));
    }

    private static IEnumerable<BallWaterGame> AddBalls(SceneObject place, Side side)
    {
        foreach (var x in (float[])[-1.3f, -0.78f, -0.27f, 0.27f, 0.78f, 1.3f])
        {
            var ball = place.AddItem(x, TankMiddle.Y - TankReach.Y + BallRadius + 0.02f);
            ball.AddPicture($"{Folder}/ball-{side.Name}", BallOrder);
            ball.AddHitSound(Things.Marble().Pitched(0.7f), loudestSpeed: 12);
            ball.Add<CircleCollider2D>(circle => circle.Radius = BallRadius);
            ball.Add<Body2D>(body =>
            {
                body.GravityScale = 0.15f;
                body.FreezeRotation = true;
                body.Material = new Material2D(friction: 0, bounce: 0.4f);
            });
            yield return ball.Add<BallWaterGame>(water =>
            {
                water.Side = side;
                water.delayBetweenEachReset = 0.3f;
            });
        }
    }
}
