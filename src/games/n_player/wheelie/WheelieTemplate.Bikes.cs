namespace Corvane.NPlayers.Wheelie;

/// <content>The mopeds, and what belongs to them.</content>
internal static partial class WheelieTemplate
{
    private const int ArcOrder = -10;
    private const int ShadowOrder = -12;
    private const int GullOrder = 1;
    private const int BikeOrder = 5;
    private const int CrashOrder = 8;
    private const int EffectOrder = 12;

    /// <summary>Pixels of their pictures that make a unit.</summary>
    private const float BikeScale = 100 / 1.55f;

    private const float WheelRadius = 25 / BikeScale;

    /// <summary>From one axle to the other.</summary>
    private const float WheelBase = 126 / BikeScale;

    /// <summary>Where a rear wheel stands in a wide window, and where there is less room.</summary>
    private const float WideX = -1.8f;
    private const float NarrowX = -0.8f;

    /// <summary>Radius of the arc that shows how high the front wheel is.</summary>
    private const float ArcRadius = 2.95f;

    private static (WheelieEntity Bike, SceneObject Buttons) AddTrack(WheelieController game, SceneObject parent, Side side, float ground)
    {
        var track = parent.AddItem(0, ground);
        var stage = track.AddItem(0, 0);
        stage.LayOut(isWide => stage.Transform.LocalPosition = new Vector3(isWide && !game.isSoloMode ? WideX : NarrowX, 0, 0));
        var bike = AddBike(game, stage, side);
        AddScenery(track, bike);
        var buttons = new SceneObject("Buttons", track);
        AddButtons(game, buttons, bike);
        return (bike, buttons);
    }

    private static WheelieEntity AddBike(WheelieController game, SceneObject stage, Side side)
    {
        var item = stage.AddItem(0, WheelRadius).WithPictures(BikeScale);
        item.AddItem(0.4f, -WheelRadius).WithPictures(70).AddPicture("people/shadow", ShadowOrder);
        var body = new SceneObject("Body", item);
        body.Add<SortingGroup>(group => group.SortingOrder = BikeOrder);
        var (front, back) = (AddWheel(body, WheelBase, 0), AddWheel(body, 0, 4));
        var chassis = new SceneObject("Chassis", body);
        chassis.AddPicture($"{Folder}/moped-{side.Name}", 3);
        var riders = new SceneObject("Riders", chassis);
        var cake = AddCake(riders);
        var seat = riders.AddItem(0.155f, 0.915f);
        var baker = AddBaker(seat, side, 5);
        var hat = AddHat(baker.Owner, -0.06f, 1.43f);
        WheelieEntity bike = side.IsComputer ? item.Add<WheelieBot>(Set) : item.Add<WheeliePlayer>(Set);
        seat.Add<Baker>(rider =>
        {
            rider.entity = bike;
            rider.Figure = baker;
            rider.Hat = hat.Transform;
        });
        item.Add<WheelieWheels>(wheels =>
        {
            wheels.entity = bike;
            (wheels.frontWheel, wheels.backWheel) = (front, back);
            wheels.wheelRadius = WheelRadius;
        });
        item.Add<WheelieSuspension>(suspension =>
        {
            suspension.entity = bike;
            suspension.chassisTransform = chassis.Transform;
        });
        stage.AddItem(0, WheelRadius).Add<SweetArc>(arc =>
        {
            arc.entity = bike;
            arc.Radius = ArcRadius;
            arc.Width = 0.46f;
            arc.SortingOrder = ArcOrder;
        });
        var splat = Rotations.Direction(game.settings.angleIntervalToWheelie.High + 6) * ArcRadius;
        stage.AddItem(splat.X, splat.Y + WheelRadius).AddPicture($"{Folder}/cream", ArcOrder + 3);
        return bike;

        void Set(WheelieEntity entity)
        {
            entity.game = game;
            entity.myPlayer = side.Player;
            entity.Body = body.Transform;
            entity.floppyObject = cake;
            entity.headTransform = baker;
            entity.Points = stage.AddPoint(-2, 2.6f);
            entity.wheelieVfx = AddSparks(stage);
            entity.brakeSmokeVfx = AddSmoke(stage);
            entity.soundManager = AddSounds(game.settings, item, side);
            entity.Crash = AddCrash(stage, riders, body.Transform, side);
            baker.Eyes.Target = entity.Crash.Gull.Transform;
        }
    }

    private static Transform AddWheel(SceneObject body, float x, int order)
    {
        var wheel = body.AddItem(x, 0);
        wheel.AddPicture($"{Folder}/wheel", order);
        return wheel.Transform;
    }

    private static Figure AddBaker(SceneObject place, Side side, int order) =>
        place.AddFigure($"{Folder}/baker", order, side, face: new Vector2(0.155f, 0.93f), faceSize: 1.24f, feet: 10 / 114f);

    private static SceneObject AddHat(SceneObject head, float x, float y)
    {
        var hat = head.AddItem(x, y);
        hat.Transform.LocalAngle = 6;
        hat.AddPicture($"{Folder}/hat", 6, new Vector2(0.5f, 14 / 84f));
        return hat;
    }

    private static Cake AddCake(SceneObject riders)
    {
        var first = AddTier(riders, 1, -1.02f, 0.7f);
        var second = AddTier(first, 2, 0, 0.59f);
        var third = AddTier(second, 3, 0, 0.45f);
        return first.Add<Cake>(cake => cake.Tiers = [first.Transform, second.Transform, third.Transform]);
    }

    private static SceneObject AddTier(SceneObject below, int number, float x, float y)
    {
        var tier = below.AddItem(x, y);
        tier.AddPicture($"{Folder}/cake-{number}", number - 1, new Vector2(0.5f, number == 1 ? 4 / 52f : number == 2 ? 4 / 44f : 4 / 60f));
        return tier;
    }

    private static Crash AddCrash(SceneObject stage, SceneObject riders, Transform moped, Side side)
    {
        var item = stage.AddItem(-1.7f, 0.05f).WithPictures(100 / 1.7f);
        var puddle = new SceneObject("Puddle", item);
        foreach (var x in new[] { -0.9f, 1 })
        {
            var splash = puddle.AddItem(x, 0);
            splash.Transform.LocalScale = new Vector3(1.1f, 0.35f, 1);
            splash.AddPicture($"{Folder}/cream", CrashOrder);
        }

        var baker = AddBaker(new SceneObject("Baker", item), side, CrashOrder + 1);
        var cake = item.AddItem(-0.05f, 1.5f);
        cake.Add<SortingGroup>(group => group.SortingOrder = CrashOrder + 2);
        cake.Transform.LocalAngle = 10;
        AddTier(AddTier(cake, 1, 0, 0), 2, 0.05f, 0.62f).Transform.LocalAngle = -12;
        foreach (var (x, y) in new[] { (-0.72f, 0.05f), (0.66f, 0.3f) }) cake.AddItem(x, y).WithPictures(110).AddPicture($"{Folder}/cream", 4);
        return item.Add<Crash>(crash =>
        {
            crash.Riders = riders;
            crash.Moped = moped;
            crash.Baker = baker;
            crash.Cake = cake.Transform;
            crash.Hat = AddHat(item, -1.3f, 0.1f);
            crash.Hat.Transform.LocalAngle = 40;
            crash.Hat.Get<SpriteRenderer>()!.SortingOrder = CrashOrder + 1;
            crash.Puddle = puddle;
            crash.Cream = item.AddItem(0, 1.5f).AddBurst(ParticleShape.Dot, 22, EffectOrder, Color.White, Palette.Floors.Rose.Base, Palette.Shell.Base);
            crash.Cream.Gravity = new Vector2(0, -9);
            crash.Gull = AddGull(stage, item.Transform);
            crash.Splat = Elements.Squelch().And(Things.Pillow()).And(Elements.SplashSmall(), volume: 0.5f);
        });
    }

    private static Gull AddGull(SceneObject stage, Transform cake)
    {
        var item = stage.AddItem(2.9f, 3.15f);
        item.Add<SortingGroup>(group => group.SortingOrder = GullOrder);
        var look = item.AddPicture($"{Folder}/gull", 1);
        var wings = new[] { -1, 1 }.Select(way =>
        {
            var wing = item.AddItem(way * 0.26f, 0.07f);
            wing.Transform.LocalScale = new Vector3(way, 1, 1);
            wing.AddPicture($"{Folder}/gull-wing", 0);
            return wing.Transform;
        });
        return item.Add<Gull>(gull =>
        {
            gull.Look = look;
            (gull.Waiting, gull.Laughing) = (look.Sprite!, item.LoadPicture($"{Folder}/gull-laughs"));
            gull.Wings = [.. wings];
            gull.Eyes = item.AddFace(new Vector2(0, 0.35f), size: 0.72f, order: 2);
            gull.Eyes.Head = null;
            gull.Eyes.Target = cake;
            gull.LaughSound = Animals.Gull();
        });
    }

    private static Particles AddSparks(SceneObject stage) => stage.AddItem(-0.1f, 0.05f).Add<Particles>(sparks =>
    {
        sparks.Shape = ParticleShape.Star;
        sparks.Colors = [Palette.Sun.Light, Palette.Tangerine.Base, Color.White];
        sparks.Looping = true;
        sparks.Emitting = false;
        sparks.Rate = 40;
        sparks.Size = (0.14f, 0.3f);
        sparks.Lifetime = (0.2f, 0.4f);
        sparks.Speed = (4, 8);
        sparks.Direction = 165;
        sparks.Spread = 15;
        sparks.SortingOrder = BikeOrder - 1;
    });

    private static Particles AddSmoke(SceneObject stage) => stage.AddItem(0, 0.1f).Add<Particles>(smoke =>
    {
        smoke.Colors = [Palette.Floors.Shell.Lip];
        smoke.Looping = true;
        smoke.Emitting = false;
        smoke.Size = (0.2f, 0.45f);
        smoke.Lifetime = (0.3f, 0.6f);
        smoke.Speed = (0, 1);
        smoke.Wind = new Vector2(-5, 0.6f);
        smoke.SortingOrder = BikeOrder - 1;
    });

    private static WheelieSoundManager AddSounds(WheelieSettings settings, SceneObject item, Side side) => item.Add<WheelieSoundManager>(sounds =>
    {
        sounds.settings = settings;
        sounds.Idle = item.AddLoop(Things.Motor(), waits: true);
        sounds.Accelerating = item.AddLoop(Things.ToyMotor().Pitched(side == Side.Red ? 1 : 1.12f), waits: true);
        sounds.Wheelie = item.AddLoop(Tremble(), volume: 0.35f, waits: true);
        sounds.capsizeSounds = [Voices.Gasp(side.Head), Things.Clash()];
        sounds.pointSound = Things.SmallBell().Pitched(side == Side.Red ? 1 : 1.12f);
        sounds.landingSound = Things.ThudNow();
    });

    /// <summary>Jelly, to be looped.</summary>
    private static Recipe Tremble()
    {
        var wobble = new Throat("0:190:.5:.03:330/800/2300 .07:215:1:.05:850/1500/2500 .15:190:.5:.03:330/800/2300") { Open = 0.6f, Brightness = 2500 };
        return Recipe.Run(1 / 7f, [.. Enumerable.Repeat(wobble, 7)]).Lasting(1);
    }
}
