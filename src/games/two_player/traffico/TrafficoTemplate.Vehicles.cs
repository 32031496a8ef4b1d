namespace Corvane.Lumira.Traffico;

/// <content>All that drives.</content>
internal static partial class TrafficoTemplate
{
    private const float CarPlace = -16;

    private static MacchininaTraffico AddCar(SceneObject bridge, ControllerTraffico game, Side side)
    {
        var item = bridge.AddItem(-side.Forward * 2.5f, CarPlace);
        item.Add<CapsuleCollider2D>(hull => hull.Size = new Vector2(2.7f, 4));
        var body = item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.Mass = 1;
            body.Drag = 4;
            body.FreezeRotation = true;
            body.Material = new Material2D(friction: 0, bounce: 0.3f);
        });
        var look = new SceneObject("Look", item);
        var picture = look.AddThickPicture($"traffico/car-{side.Name}", CarOrder + 2, thickness: 0.3f);
        return item.Add<MacchininaTraffico>(car =>
        {
            car.giocatore = side.Giocatore;
            car.controller = game;
            car.myRigid = body;
            car.joystick = bridge.AddStick(side);
            car.velocitaMovimento = 32;
            car.modificatoreDirezione = new Vector2(0.7f, 1);
            car.potenzaRimbalzo = 3;
            car.velocitaLerpSterzo = 10;
            car.frequenzaCPUMinima = 3;
            car.tempoInvincibile = 2.6f;
            car.velocitaCaduta = 0.8f;
            car.Tilt = 28;
            car.mesh = look.Transform;
            car.meshMacchinina = picture;
            car.Eyes = look.AddFace(new Vector2(0, 0.85f), size: 1.9f, order: CarOrder + 3);
            car.Eyes.Head = side.Head;
            car.Whale = AddWhale(item, side);
            car.Smoke = item.AddSmoke(size: 4.4f, CarOrder + 4);
            car.particelleSpruzzo = AddSpray(item);
            car.particelleEsplosione = AddBits(item, ParticleShape.Star, 20, Palette.Tangerine.Base, Palette.Sun.Base, Palette.Shell.Light);
            car.particelleDanno = item.AddCrash(7, EffectOrder - 1);
            car.motore = item.AddMotor(Things.ToyMotor(), topSpeed: 12, volume: 0.25f);
            car.motore.Volume = (0.12f, 0.25f);
            car.motore.Pitch = side == Side.Red ? (1, 1.5f) : (1.2f, 1.8f);
            car.suonoImpatto = Things.Boing();
            car.suonoDanno = Things.Clash();
            car.suonoEsplosione = Elements.Explosion();
            car.suonoSplash = Elements.Splash().With(Elements.Plunge());
        });
    }

    private static Particles AddSpray(SceneObject item) =>
        AddBits(item, ParticleShape.Dot, 50, Palette.Shell.Light, Palette.Floors.Ice.Pattern).With(size: (0.8f, 2.6f), speed: (9, 30));

    private static Particles AddBits(SceneObject item, ParticleShape shape, int count, params Color[] colors) =>
        item.AddBurst(shape, count, EffectOrder, colors).With(size: (0.7f, 1.4f), speed: (9, 24));

    private static LostTuba AddLostTuba(SceneObject bridge)
    {
        var item = bridge.AddItem(0, 2);
        item.AddPicture($"{Folder}/bell", CarOrder);
        return item.Add<LostTuba>(tuba =>
        {
            tuba.Way = (HalfRoad, -NearSea);
            tuba.Spray = AddSpray(item);
            tuba.Splash = Elements.Splash();
        });
    }

    private static OstacoloTraffico AddTraffic(SceneObject bridge, float lane, float delay)
    {
        // It enters like those that have passed, when its lane is free.
        var item = bridge.AddItem(lane, -Entrance - 1);
        return item.Add<OstacoloTraffico>(vehicle =>
        {
            vehicle.delay = delay;
            vehicle.velocitaAutobus = 0.4f;
            vehicle.velocitaMacchina = 0.38f;
            vehicle.velocitaCamion = 0.42f;
            vehicle.myRigid = item.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
            vehicle.oggettoAutobus = AddVehicle(item, "choir", 9.4f, 3.9f, Crowds.Oooh());
            AddSingers(vehicle.oggettoAutobus.Owner);
            vehicle.oggettoMacchina = AddVehicle(item, "tuba", 4.7f, 1.4f, Instruments.MutedHorn(Notes.Frequency("B2"), 0.6f));
            vehicle.oggettoMacchina.Owner.AddItem(0, -0.75f).AddPicture($"{Folder}/bell", TrafficOrder + 4);
            vehicle.oggettoCamion = AddVehicle(item, "piano", 9.2f, 3.5f, Chord("C4", "F#4", "G4", "C#5"));
        });
    }

    private static Recipe Chord(params string[] notes) =>
        notes.Select(note => Instruments.Guitar(Notes.Frequency(note), 0.8f)).Aggregate((Recipe all, Recipe note) => all.With(note));

    /// <param name="face">From its middle to its eyes.</param>
    private static VeicoloTraffico AddVehicle(SceneObject item, string picture, float length, float face, AudioClip note)
    {
        var body = new SceneObject(picture, item);
        body.AddThickPicture($"{Folder}/{picture}", TrafficOrder + 2, thickness: 0.35f);
        body.Add<CapsuleCollider2D>(hull => hull.Size = new Vector2(3.4f, length));
        return body.Add<VeicoloTraffico>(vehicle =>
        {
            vehicle.Length = length;
            vehicle.Note = note;
            vehicle.Eyes = body.AddFace(new Vector2(0, face), size: 1.6f, order: TrafficOrder + 3);
            vehicle.Music = body.AddBurst(body.LoadPicture($"{Folder}/{(picture == "piano" ? "key" : "note")}"), 7, EffectOrder);
            vehicle.Music.Area = new Vector2(1.2f, length / 3);
            vehicle.Music.Size = (2, 3);
            vehicle.Music.Speed = (12, 24);
            vehicle.Music.Lifetime = (0.9f, 1.3f);
            vehicle.Music.SizeOverLife = Curve.Through((0, 1), (0.7f, 1), (1, 0));
        });
    }

    private static void AddSingers(SceneObject bus)
    {
        for (var seat = 0; seat < 10; seat++)
        {
            var singer = bus.AddItem((seat % 2 * 2 - 1) * 0.64f, 2 - seat / 2 * 1.45f);
            singer.Add<StaysUpright>();
            singer.AddPicture($"{Folder}/singer-{seat % 5 + 1}", TrafficOrder + 3);
        }
    }
}
