namespace Corvane.Lumira.Fishing;

/// <content>The bears with all that they have.</content>
internal static partial class FishingTemplate
{
    private const float BearDistance = 8.5f;

    /// <summary>Distance of the jetty's middle.</summary>
    private const float JettyDistance = 11;

    private const float TipDistance = 6.8f;

    /// <summary>Where the hooks rest. The computer reels on to the water's end before it casts again.</summary>
    private const float HookDistance = 6.3f;

    /// <summary>Distance of the net's rope.</summary>
    private const float NetDistance = 5;

    private const float NetDepth = 2.4f;
    private const float LureLength = 1.5f;
    private const float FloatGap = 1.3f;

    /// <summary>A hand that tugs trembles less than this, in shares of the playfield.</summary>
    private const float LeastFlick = 0.06f;

    /// <summary>Seconds: a mouse is no quick hand.</summary>
    private const float LongestFlick = 0.5f;

    /// <summary>Sideways in a cast with a direction key, for each unit ahead.</summary>
    private const float Slant = 0.7f;

    private static CannaDaPesca AddRod(SceneObject root, ControllerFishing game, Giocatore giocatore)
    {
        var side = giocatore.Side;
        var item = root.AddItem(0, 0);
        var jetty = item.AddItem(0, -side.Forward * JettyDistance);
        jetty.Transform.LocalAngle = side.Angle;
        jetty.AddThickPicture("fishing/jetty", JettyOrder, 0.2f);
        var (bear, paw) = AddBear(item, side);
        var tip = item.AddPoint(0, -side.Forward * TipDistance);
        var rod = item.Add<CannaDaPesca>(rod =>
        {
            rod.giocatore = giocatore;
            rod.controller = game;
            rod.sogliaCPU = 1;
            rod.potenzaLancio = 6.5f;
            rod.velocitaLancio = 0.35f;
            rod.velocitaRitiro = 4;
            rod.Bear = bear;
            rod.bordoSchermo = item.AddPoint(0, -side.Forward * Height / 2);
            rod.rete = AddNet(item, side);
            rod.amo = item.AddItem(0, -side.Forward * HookDistance);
            (rod.spriteAmo, var bobber) = AddLure(rod);
            rod.curvaFilo = new CurvaBezier(
                tip, item.AddPoint(0, -side.Forward * (TipDistance - 1)), rod.amo.AddPoint(0, -LureLength), bobber);
            rod.lineRenderer = item.AddItem(0, 0).AddLine(0.07f, Color.White, LineOrder);
            rod.suonoLancio = [Elements.Whoosh(), Elements.Whoosh().Pitched(1.1f)];
            rod.suonoSplash = [Elements.SplashSmall(), Elements.SplashSmall().Pitched(0.9f)];
            rod.suonoShock = Elements.Fire().Pitched(1.2f).Lasting(1);
            rod.audioMulinello = item.AddLoop(Things.Ratchet(), volume: 0);
            rod.particelleSplash = AddSplash(rod.amo);
            rod.particelleMulinello = AddSpray(rod.amo);
            rod.particellaScossa = AddSparks(rod.amo);
        });
        rod.amo.Get<AmoCannaDaPesca>()!.canna = rod;
        AddRodLines(rod, paw);
        AddControls(root, rod);
        return rod;
    }

    private static void AddControls(SceneObject root, CannaDaPesca rod)
    {
        var side = rod.giocatore.Side;
        root.Add<RodKeys>(keys => (keys.Side, keys.Rod, keys.Slant) = (side, rod, Slant));
        var half = root.AddHalf(side);
        half.swipeDistanceThreshold = LeastFlick;
        half.swipeTimeThreshold = LongestFlick;
        half.eventiTocco.onSwipe += rod.OnSwipe;
        half.eventiTocco.onDrag += touch =>
        {
            // The first cast takes no quick hand.
            if (rod.IsOut || touch.direzioneSwipeScreen.Length() < LeastFlick) return;
            half.CancellaTocco(touch);
            rod.OnSwipe(touch);
        };

        // Whoever has just reeled it in needs no advice.
        var reels = false;
        half.eventiTocco.onPress += _ => reels = rod.IsOut;
        half.ExpectsFlick(_ => !reels);
        half.eventiTocco.onKeep += rod.OnKeep;
        half.eventiTocco.onRelease += _ => rod.OnRelease();
        half.eventiTocco.onCancel += _ => rod.OnRelease();
    }

    private static (Figure Bear, Transform Paw) AddBear(SceneObject item, Side side)
    {
        var place = item.AddItem(0, -side.Forward * BearDistance - 1).InWideWindow(-side.Forward * BearDistance, -1.1f);
        var bear = place.AddFigure("fishing/bear", BearOrder, side, face: new Vector2(0.03f, 1.72f), faceSize: 1.56f, feet: 0.1f);
        var muzzle = bear.Owner.AddItem(0.03f, 1.18f);
        muzzle.AddPicture("fishing/muzzle", 6);
        var paw = place.AddItem(side.Forward * 0.85f, 0.75f);
        paw.AddPicture($"fishing/paw-{side.Name}", RodOrder + 2);
        return (bear, paw.Transform);
    }

    private static void AddRodLines(CannaDaPesca reel, Transform paw)
    {
        var item = reel.Owner;
        var lip = item.AddItem(0, 0).AddLine(0.2f, Color.Hex("#74422C"), RodOrder);
        lip.Hang = 0.07f;
        var wood = item.AddItem(0, 0).AddLine(0.2f, Color.Hex("#DFA36B"), RodOrder + 1);
        lip.EndWidth = wood.EndWidth = 0.1f;
        item.Add<Rod>(rod => (rod.Reel, rod.Paw, rod.Lines) = (reel, paw, [lip, wood]));
    }

    /// <summary>Adds a net, whose rope floats across the lake. What is behind it is caught.</summary>
    private static SceneObject AddNet(SceneObject item, Side side)
    {
        var net = item.AddItem(0, -side.Forward * (NetDistance + NetDepth / 2));
        net.Transform.LocalAngle = side.Angle;
        net.Tag = side == Side.Red ? "Rosso" : "Blu";
        net.AddPicture("fishing/net", NetOrder);
        net.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(12, NetDepth);
            box.IsTrigger = true;
        });
        for (var x = -9 * FloatGap; x <= 9 * FloatGap; x += FloatGap)
        {
            var ball = net.AddItem(x, NetDepth / 2);
            ball.Transform.Angle = 0;
            ball.Add<StaysUpright>();
            ball.AddPicture($"fishing/float-{side.Name}", NetOrder + 1);
        }

        return net;
    }

    private static (SceneObject Look, Transform Bobber) AddLure(CannaDaPesca rod)
    {
        var hook = rod.amo;
        hook.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        hook.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.45f;
            circle.Offset = new Vector2(0, -LureLength / 2);
            circle.IsTrigger = true;
        });
        var reach = hook.AddItem(0, 0);
        reach.Transform.LocalScale = new Vector3(Sight);
        reach.AddPicture("fishing/reach", ReachOrder).Color = rod.giocatore.Side.Colors.Light;
        var look = hook.AddItem(0, 0);
        look.Add<SortingGroup>(group => group.SortingOrder = LureOrder);
        var body = look.AddItem(0, -LureLength / 2);
        body.Transform.LocalAngle = 90;
        body.AddThickPicture("fishing/lure", 0, 0.09f);
        var lid = body.AddItem(0.25f, 0.08f);
        lid.Active = false;
        lid.AddPicture("fishing/lure-lid", 1);
        var bobber = look.AddItem(0, 0);
        bobber.Add<StaysUpright>();
        bobber.AddPicture($"fishing/bobber-{rod.giocatore.Side.Name}", 2, new Vector2(0.5f, 0.1f));
        body.Add<SideView>(view => (view.Upright, view.Place) = (bobber.Transform, new Vector2(-0.2f, 0.42f)));
        hook.Add<AmoCannaDaPesca>(amo => (amo.Lid, amo.Reach) = (lid, reach));
        return (look, bobber.Transform);
    }

    private static Particles AddSplash(SceneObject hook) =>
        hook.AddBurst(ParticleShape.Dot, count: 14, LureOrder - 1, Color.White, Palette.Floors.Ice.Base).With(size: (0.15f, 0.4f));

    private static Particles AddSpray(SceneObject hook) => hook.AddItem(0, 0).Add<Particles>(spray =>
    {
        spray.Looping = true;
        spray.Emitting = false;
        spray.Rate = 16;
        spray.Colors = [Color.White.WithAlpha(0.8f)];
        spray.Size = (0.12f, 0.3f);
        spray.Lifetime = (0.3f, 0.6f);
        spray.Speed = (0.4f, 1.4f);
        spray.SortingOrder = FishOrder - 2;
    });

    private static Particles AddSparks(SceneObject hook) =>
        hook.AddBurst(hook.LoadPicture("fishing/spark"), count: 6, BurstOrder).With(size: (0.5f, 0.9f), speed: (2, 4), lifetime: (0.5f, 1));
}
