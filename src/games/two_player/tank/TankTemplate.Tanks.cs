namespace Corvane.Lumira.Tank;

/// <content>The tanks and their corks.</content>
internal static partial class TankTemplate
{
    private const float TopSpeed = 1.75f;
    private const float StartDistance = 3.3f;

    /// <summary>From the turret's middle to the barrel, so that the corks of two who aim at each other pass.</summary>
    private const float BarrelOffset = 0.16f;

    /// <summary>More than a tank can have in the air.</summary>
    private const int Shells = 6;

    /// <summary>Where the hull's plasters and dents go, hit by hit.</summary>
    private static readonly (string Picture, Vector2 Place, float Angle)[] Wounds =
    [
        ("plaster", new(-0.21f, 0.21f), 30),
        ("dent", new(0.2f, -0.21f), 0),
        ("plaster", new(0.21f, -0.25f), -70),
        ("plaster", new(-0.2f, -0.25f), 15),
        ("dent", new(0.21f, 0.2f), 40),
        ("plaster", new(0.2f, 0.225f), -35),
    ];

    private static Tank AddTank(SceneObject root, ControllerTank game, Giocatore giocatore)
    {
        var side = giocatore.Side;
        var item = root.AddItem(0, -side.Forward * StartDistance);
        item.Transform.Angle = side.Angle;
        item.Add<BoxCollider2D>(hull =>
        {
            hull.Size = new Vector2(0.55f);
            hull.EdgeRadius = 0.075f;
        });
        return item.Add<Tank>(tank =>
        {
            tank.giocatore = giocatore;
            tank.controllerTank = game;
            tank.vitaIniziale = 7;
            tank.sogliaSparo = 1;
            tank.accelerazione = 13;
            tank.velocitaMassima = TopSpeed;
            tank.sogliaSchivataProiettile = 1;
            tank.potenzaSterzo = 0.09f;
            tank.potenzaGirataTorretta = 0.8f;
            tank.suonoSparo = Elements.Cork();
            tank.suonoColpito = Things.Knock();
            tank.poolProiettili = AddShells(root);
            tank.Look = AddLook(item, side);
            tank.torretta = tank.Look.torretta.Transform;
            tank.posizioneDaDoveEsconoColpi = tank.Look.torretta.AddPoint(BarrelOffset, 0.65f);
            tank.fumo = item.AddItem(0, -0.3f).AddSmoke(size: 1, SmokeOrder);
            tank.myRigid = item.Add<Body2D>(body =>
            {
                body.GravityScale = 0;
                body.Drag = 5;
                body.AngularDrag = 20;
                body.Material = Cardboard;
            });
            item.AddMotor(Things.ToyMotor(), TopSpeed, volume: 0.25f);
            tank.sciaSx = AddTrack(item, -0.3f);
            tank.sciaDx = AddTrack(item, 0.3f);
            AddSticks(root, tank);
        });
    }

    /// <summary>The second stick fires while it is held. So does a finger on the first one, as one finger is all that a mouse has.</summary>
    private static void AddSticks(SceneObject root, Tank tank)
    {
        var side = tank.giocatore.Side;
        var (drive, shoot) = root.AddTwoSticks(side);
        shoot.Get<StickKeys>()!.Bend = tank.AtRival;
        shoot.eventoOnPress.AddRuntimeListener(tank.OnPress);
        shoot.eventoOnKeep.AddRuntimeListener(_ => tank.OnKeep());
        shoot.eventoOnRelease.AddRuntimeListener(() => tank.OnRelease(isMeant: !shoot.wasTakenAway));
        drive.eventoOnPress.AddRuntimeListener(() => WithFinger(tank.OnPress));
        drive.eventoOnKeep.AddRuntimeListener(_ => WithFinger(tank.OnKeep));
        drive.eventoOnRelease.AddRuntimeListener(() =>
        {
            if (!shoot.isPremuto) tank.OnRelease(isMeant: !drive.wasTakenAway && !drive.dragged);
        });
        (tank.joystick, tank.joystickSparo) = (drive, shoot);

        void WithFinger(Action action)
        {
            if (drive.Finger is { } finger && !Hands.Own(finger)) action();
        }
    }

    private static Particles AddTrack(SceneObject tank, float x) => tank.AddItem(x, -0.2f).Add<Particles>(prints =>
    {
        prints.Looping = true;
        prints.Rate = 12;
        prints.Speed = (0, 0);
        prints.Size = (0.11f, 0.11f);
        prints.Lifetime = (1.5f, 1.5f);
        prints.Colors = [Palette.Floors.Butter.Lip];
        prints.SortingOrder = MarkOrder;
    });

    private static TankLook AddLook(SceneObject item, Side side)
    {
        var hull = item.AddItem(0, 0);
        hull.AddThickPicture($"tank/hull-{side.Name}", TankOrder, 0.05f);
        var turret = item.AddItem(0, 0);
        turret.Add<SortingGroup>(group => group.SortingOrder = TankOrder + 5);
        var barrel = turret.AddItem(BarrelOffset, 0.35f);
        barrel.AddThickPicture("tank/barrel", 0, 0.03f);
        var mesh = turret.AddItem(0, 0);
        mesh.AddThickPicture($"tank/turret-{side.Name}", 3, 0.05f);
        return item.Add<TankLook>(look =>
        {
            look.baseCarro = hull;
            look.torretta = turret;
            look.torrettaMesh = mesh;
            look.canna = barrel;
            look.Eyes = mesh.AddFace(size: 0.43f, order: 4);
            look.Eyes.Owner.Add<StaysUpright>();
            look.Eyes.Head = side.Head;
            look.Scraps = item.AddBurst(ParticleShape.RoundedSquare, count: 12, ShellOrder, Palette.Shell.Base, Palette.Shell.Shade, Palette.Shell.Lip)
                .With(size: (0.08f, 0.18f), speed: (1.5f, 4));
            look.Crash = item.AddCrash(1.3f, ShellOrder);
            look.LastSound = Elements.Cork().Pitched(0.6f).And(Things.LongBoing(), after: 0.1f);
            look.Wounds = Array.ConvertAll(Wounds, wound => AddWound(hull, wound.Picture, wound.Place, wound.Angle));
        });
    }

    private static SceneObject AddWound(SceneObject hull, string picture, Vector2 place, float angle)
    {
        var wound = hull.AddItem(place.X, place.Y);
        wound.Transform.LocalAngle = angle;
        wound.AddPicture($"tank/{picture}", TankOrder + 1);
        wound.Active = false;
        return wound;
    }

    private static PoolSystem AddShells(SceneObject root)
    {
        var (corner, opposite) = (root.AddPoint(Half.X, Half.Y), root.AddPoint(-Half.X, -Half.Y));
        return new SceneObject("Shells", root).Add<PoolSystem>(pool =>
        {
            pool.numeroOggetti = Shells;
            pool.template = new Template("Shell", shell =>
            {
                shell.Tag = "Proiettile";
                shell.AddPicture("tank/cork", ShellOrder);
                shell.AddTrail(0.15f, Color.White, ShellOrder - 1);
                shell.Add<Body2D>(body =>
                {
                    body.Kind = BodyKind.Kinematic;
                    body.ExcludedLayers = Layers.Mask(RiverLayer);
                });
                shell.Add<CircleCollider2D>(cork =>
                {
                    cork.IsTrigger = true;
                    cork.Radius = 0.11f;
                });
                shell.Add<ProiettileTank>(cork =>
                {
                    cork.velocita = 4.5f;
                    cork.suonoProiettileRotto = Things.Clack();
                    (cork.limiteAltoDestra, cork.limiteBassoSinistra) = (corner, opposite);
                });
            });
        });
    }
}
