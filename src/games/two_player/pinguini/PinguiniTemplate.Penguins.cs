namespace Corvane.Lumira.Pinguini;

/// <content>The penguins.</content>
internal static partial class PinguiniTemplate
{
    /// <summary>From the middle of the hole to where they stand at first.</summary>
    private const float Start = 5.5f;

    private const float TopSpeed = 10;

    private static Pinguino AddPenguin(SceneObject sea, ControllerPinguini game, Side side)
    {
        var item = sea.AddItem(2.5f, side.Forward * -Start);
        item.Add<CircleCollider2D>(circle => circle.Radius = 1.05f);
        var body = item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.FreezeRotation = true;
            body.Material = new Material2D(friction: 0, bounce: 0.8f);
        });
        item.LimitSpeed(TopSpeed);
        var penguin = item.Add<Pinguino>(penguin =>
        {
            penguin.giocatore = side.Giocatore;
            penguin.controller = game;
            penguin.myRigid = body;
            penguin.Look = AddLook(item, side);
            penguin.velocitaCamminata = 3;
            penguin.velocitaScivolata = TopSpeed;
            penguin.velocitaCamminataCPU = 3;
            penguin.sogliaFermo = 0.6f;
            penguin.Friction = 0.9f;
            penguin.layerBuco = Layers.Mask(HoleLayer);
            penguin.suonoRimbalzo = Things.Pillow();
            penguin.suonoPescePreso = Voices.Gulp();
            penguin.suonoCaduta = Things.SlideWhistle();
            penguin.suonoSplash = Elements.Plunge();
        });
        penguin.joystick = sea.AddStick(side);
        penguin.joystick.eventoOnPress.AddRuntimeListener(penguin.OnJoystickPress);
        penguin.joystick.eventoOnKeep.AddRuntimeListener(penguin.OnJoystickKeep);
        penguin.joystick.eventoOnRelease.AddRuntimeListener(penguin.OnJoystickRelease);
        return penguin;
    }

    private static PenguinLook AddLook(SceneObject penguin, Side side)
    {
        var look = new SceneObject("Look", penguin);
        look.Add<StaysUpright>();
        AddShadow(look, width: 2.3f);
        var belly = new SceneObject("Belly", look);
        belly.Add<SortingGroup>(group => group.SortingOrder = PenguinOrder);
        belly.AddThickPicture($"{Folder}/sliding-{side.Name}", order: 1, thickness: 0.12f);
        return look.Add<PenguinLook>(p =>
        {
            p.Standing = look.AddItem(0, -0.7f).AddFigure($"{Folder}/standing", PenguinOrder, side, face: new Vector2(0, 1.73f), faceSize: 1.6f, feet: 0.045f);
            p.Standing.AddFeet($"{Folder}/foot", new Vector2(0.43f, -0.05f), feet =>
            {
                feet.Stride = 0.8f;
                feet.Sound = Things.Slap();
                feet.Volume = 0.35f;
                feet.Dust = Palette.Shell.Light;
            });
            p.Belly = belly.Transform;
            p.Beak = belly.AddPicture($"{Folder}/beak", order: 2);
            p.OpenBeak = belly.AddPicture($"{Folder}/beak-open", order: 2);
            p.Pictures = [.. belly.GetAllInChildren<SpriteRenderer>()];
            p.EyesPlace = new Vector2(0.48f, 0.62f);
            p.Eyes = look.AddFace(p.EyesPlace, size: 1.5f, PenguinOrder + 1);
            p.Eyes.Head = side.Head;
            p.LyingMouth = belly.AddPoint(1.7f, 0);
            p.StandingMouth = p.Standing.Owner.AddPoint(0, 1.25f);
            p.Track = penguin.AddTrail(width: 1.3f, Palette.Floors.Ice.Pattern, TrackOrder);
            p.Track.EndWidth = 0.7f;
            p.Track.Lifetime = 1.2f;
            p.Spray = AddSpray(penguin);
            penguin.AddMotor(Elements.IceSlide(), TopSpeed, volume: 0.5f);
        });
    }

    private static Particles AddSpray(SceneObject penguin)
    {
        var spray = penguin.AddBurst(ParticleShape.Dot, 0, TrackOrder + 1, Palette.Floors.Ice.Pattern, Palette.Shell.Light);
        spray.Rate = 22;
        spray.Looping = spray.PlaysOnEnable = true;
        spray.Speed = (0.5f, 2);
        spray.Size = (0.2f, 0.5f);
        return spray;
    }
}
