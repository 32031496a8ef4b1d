namespace Corvane.Lumira.Macchinina;

/// <content>The cars. What is seen of them stands on the hat.</content>
internal static partial class MacchinineTemplate
{
    private const float TopSpeed = 2.5f;
    private const float LaneDistance = 0.23f;

    /// <summary>Pixels of a toy car's picture that make a unit.</summary>
    private const float ToyScale = 339;

    /// <summary>As a share of a lap.</summary>
    private const float StartBeforeFinish = 0.045f;

    private static Macchinina AddCar(SceneObject root, ControllerMacchinine game, SceneObject hat, Giocatore giocatore, int lane)
    {
        var place = Way.Beside(-StartBeforeFinish, lane * LaneDistance);
        var item = root.AddItem(place.X, place.Y);
        item.Transform.Angle = Rotations.Of(Way.TangentAlong(-StartBeforeFinish).ToVector2()) - 90;
        item.Add<CapsuleCollider2D>(hull => hull.Size = new Vector2(0.4f, 0.56f));
        return item.Add<Macchinina>(car =>
        {
            car.giocatore = giocatore;
            car.Look = AddLook(item, hat, giocatore.Side);
            car.controllerMacchinine = game;
            car.joystick = root.AddStick(giocatore.Side);
            car.joystick.Get<StickKeys>()!.Bend = car.AlongRoad;
            car.accelerazione = 9;
            car.velocitaMassima = TopSpeed;
            car.potenzaSterzo = 0.15f;
            car.myRigid = item.Add<Body2D>(body =>
            {
                body.GravityScale = 0;
                body.Drag = 2.2f;
                body.AngularDrag = 8;
                body.Material = new Material2D(friction: 0.05f, bounce: 0.5f);
            });
            item.AddHitSound(Things.Clack(), loudestSpeed: 4);
            car.motore = item.AddMotor(Things.ToyMotor(), TopSpeed, volume: 0.3f);
            car.motore.Pitch = giocatore.IsRosso() ? (0.9f, 1.6f) : (1.1f, 1.9f);
            car.motoreSterrato = item.AddMotor(Things.Ratchet().Looped(), TopSpeed, volume: 0.3f);
            car.motoreSterrato.IsOff = true;
            car.sciaSx = AddTyre(item, -0.14f);
            car.sciaDx = AddTyre(item, 0.14f);
        });
    }

    private static TrailRenderer AddTyre(SceneObject car, float x) => car.AddItem(x, -0.16f).Add<TrailRenderer>(trail =>
    {
        trail.StartWidth = trail.EndWidth = 0.05f;
        trail.StartColor = Palette.Shell.Lip.WithAlpha(0.35f);
        trail.EndColor = Palette.Shell.Lip.WithAlpha(0);
        trail.Lifetime = 1.5f;
        trail.SortingOrder = TrackOrder - 1;
    });

    private static CarLook AddLook(SceneObject car, SceneObject hat, Side side)
    {
        var item = new SceneObject($"{side} car", hat);
        item.Add<SortingGroup>();
        var toy = $"toys/car-{side.Name}";
        var body = AddPart(Sprite.Load(toy, ToyScale), 0, 0, 2);
        return item.Add<CarLook>(look =>
        {
            look.Car = car.Transform;
            look.BehindCrown = CrownOrder - 1;
            look.BeforeCrown = CrownOrder + 5;
            look.Parts =
            [
                AddPart(item.LoadPicture($"macchinine/{side.Name}-shadow"), 0.06f, -0.12f, 0),
                AddPart(Sprite.Load($"{toy}-lip", ToyScale), 0, -0.035f, 1),
                body,
            ];
            look.Eyes = body.Owner.AddFace(new Vector2(0, 0.11f), size: 0.26f, order: 3);
            look.Eyes.Head = side.Head;
        });

        Transform AddPart(Sprite picture, float x, float y, int order)
        {
            var part = item.AddItem(x, y);
            part.AddSprite(picture, order);
            return part.Transform;
        }
    }
}
