namespace Corvane.Lumira.Macchinina;

/// <content>The snails. What is seen of them stands on the hat.</content>
internal static partial class MacchinineTemplate
{
    private const float TopSpeed = 2.5f;
    private const float LaneDistance = 0.23f;

    /// <summary>As a share of a lap.</summary>
    private const float StartBeforeFinish = 0.045f;

    private static Macchinina AddSnail(SceneObject root, ControllerMacchinine game, SceneObject hat, Giocatore giocatore, int lane)
    {
        var place = Way.Beside(-StartBeforeFinish, lane * LaneDistance);
        var item = root.AddItem(place.X, place.Y);
        item.Transform.Angle = Rotations.Of(Way.TangentAlong(-StartBeforeFinish).ToVector2()) - 90;
        item.Add<CapsuleCollider2D>(hull => hull.Size = new Vector2(0.4f, 0.56f));
        return item.Add<Macchinina>(snail =>
        {
            snail.giocatore = giocatore;
            snail.Look = AddLook(item, hat, giocatore.Side);
            snail.controllerMacchinine = game;
            snail.joystick = root.AddStick(giocatore.Side);
            snail.joystick.Get<StickKeys>()!.Bend = snail.AlongRoad;
            snail.accelerazione = 9;
            snail.velocitaMassima = TopSpeed;
            snail.potenzaSterzo = 0.15f;
            snail.myRigid = item.Add<Body2D>(body =>
            {
                body.GravityScale = 0;
                body.Drag = 2.2f;
                body.AngularDrag = 8;
                body.Material = new Material2D(friction: 0.05f, bounce: 0.5f);
            });
            item.AddHitSound(Things.Clack(), loudestSpeed: 4);
            snail.motore = item.AddMotor(SnailSounds.Propeller(), TopSpeed, volume: 0.3f);
            snail.motore.Pitch = giocatore.IsRosso() ? (0.7f, 1.2f) : (0.85f, 1.45f);
            snail.motoreSterrato = item.AddMotor(Things.Ratchet().Looped(), TopSpeed, volume: 0.3f);
            snail.motoreSterrato.IsOff = true;
            snail.sciaSx = AddSlime(item, -0.05f);
            snail.sciaDx = AddSlime(item, 0.05f);
        });
    }

    private static TrailRenderer AddSlime(SceneObject snail, float x) => snail.AddItem(x, -0.16f).Add<TrailRenderer>(trail =>
    {
        trail.StartWidth = trail.EndWidth = 0.1f;
        trail.StartColor = Palette.Leaf.Glint;
        trail.EndColor = Palette.Leaf.Glint.WithAlpha(0);
        trail.Lifetime = 1.5f;
        trail.SortingOrder = TrackOrder - 1;
    });

    private static SnailLook AddLook(SceneObject snail, SceneObject hat, Side side)
    {
        var item = new SceneObject($"{side} snail", hat);
        item.Add<SortingGroup>();
        var body = AddPart($"snail-{side.Name}", 0, 0, 2);
        var propeller = body.Owner.AddItem(0, -0.29f);
        propeller.AddPicture("macchinine/propeller", order: 3);
        propeller.Add<Rotazione>(spin => spin.rotazione = new Vector3(0, 16, 0));
        return item.Add<SnailLook>(look =>
        {
            look.Snail = snail.Transform;
            look.BehindCrown = CrownOrder - 1;
            look.BeforeCrown = CrownOrder + 5;
            look.Parts = [AddPart("snail-shadow", 0.06f, -0.12f, 0), AddPart($"snail-{side.Name}-lip", 0, -0.035f, 1), body];
            look.Eyes = body.Owner.AddFace(new Vector2(0, 0.22f), size: 0.26f, order: 3);
            look.Eyes.Head = side.Head;
        });

        Transform AddPart(string picture, float x, float y, int order)
        {
            var part = item.AddItem(x, y);
            part.AddPicture($"macchinine/{picture}", order);
            return part.Transform;
        }
    }
}
