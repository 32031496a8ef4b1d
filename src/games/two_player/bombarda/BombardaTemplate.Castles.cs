namespace Corvane.Lumira.Bombarda;

/// <content>The castles and their cannons.</content>
internal static partial class BombardaTemplate
{
    /// <summary>From the middle of the field to a cannon, and to the middle of a castle's wall.</summary>
    private const float Cannon = 7.9f;
    private const float Wall = 10.34f;

    /// <summary>To each side, in degrees.</summary>
    private const float Swing = 55;

    /// <summary>How far around its middle a blast reaches.</summary>
    private const float Blast = 0.9f;

    /// <summary>Between two battlements of a wall, and from its middle line to them.</summary>
    private const float BattlementStep = 1.23f;
    private const float BattlementPlace = 2.07f;

    private static Castle AddCastle(SceneObject field, Side side)
    {
        var back = -side.Forward;
        var wall = field.AddItem(0, back * Wall);
        var picture = wall.AddPicture($"{Folder}/wall-{side.Name}", WallOrder);
        wall.AddItem(0, side.Forward * 2.15f).AddPicture($"{Folder}/ditch", FieldOrder + 1);
        field.AddItem(back * 4.4f, back > 0 ? 5.4f : -8.4f).InWideWindow(back * 8.6f, 1.9f).AddPicture($"{Folder}/tower-{side.Name}", CannonOrder - 1, new Vector2(0.5f, 0.07f));
        SpriteRenderer[] battlements = [.. Enumerable.Range(-9, 19).Select(number => wall
            .AddItem(number * BattlementStep, side.Forward * BattlementPlace)
            .AddPicture($"{Folder}/merlon-{side.Name}", WallOrder + 1))];
        return wall.Add<Castle>(castle =>
        {
            castle.Wall = picture;

            // The outer ones are seen only in windows about as wide as high.
            castle.listaMerletti = battlements[4..^4];
            castle.spriteMerlettiRotti = [wall.LoadPicture($"{Folder}/chipped-{side.Name}"), wall.LoadPicture($"{Folder}/stump-{side.Name}")];
            castle.Rubble = field.AddBurst(ParticleShape.RoundedSquare, 6, EffectOrder, Palette.Steel.Light, Palette.Steel.Shade);
        });
    }

    private static Bombarda AddCannon(SceneObject field, ControllerBombarda game, Side side)
    {
        var item = field.AddItem(0, -side.Forward * Cannon);
        var swing = new SceneObject("Swing", item);
        swing.Transform.LocalAngle = side.Angle;
        var pendulum = swing.Add<Pendolo>(swing => swing.angolo = Swing);
        var barrel = new SceneObject("Barrel", swing);
        barrel.AddPicture($"{Folder}/barrel", CannonOrder, new Vector2(0.5f, 0.08f));
        var muzzle = swing.AddPoint(0, 1.7f);
        var place = new SceneObject("Gunner", item);
        place.Add<StaysUpright>();
        var ring = new SceneObject("Ring", field) { Active = false };
        ring.AddRing(2 * Blast, side.Colors, RingOrder).Owner.Add<StaysUpright>();
        var bombarda = item.Add<Bombarda>(cannon =>
        {
            cannon.giocatore = side.Giocatore;
            cannon.controller = game;
            cannon.velocitaRiempimentoCannone = 1.5f;
            cannon.pendolo = pendulum;
            cannon.boccaCannone = muzzle;
            cannon.Barrel = barrel.Add<Shaker>();
            cannon.Fuse = item.AddLoop(Elements.Sizzle().Looped(), volume: 0);
            cannon.Ring = ring;
            cannon.poolPalle = new SceneObject("Balls", field).Add<PoolSystem>(pool =>
            {
                pool.numeroOggetti = 3;
                pool.template = new Template("Ball", ball => AddBall(ball, field));
            });
            cannon.Gunner = place.AddFigure($"{Folder}/gunner", CannonOrder + 1, side, face: new Vector2(0, 0.22f), faceSize: 1.1f);
            cannon.Castle = AddCastle(field, side);
            cannon.suonoCannone = Elements.Cork();
        });
        bombarda.Line = item.Add<FiringLine>(line =>
        {
            line.Muzzle = muzzle;
            line.Reach = new Vector2(FieldSide, Line);
            line.Dots = [.. Enumerable.Range(0, 14).Select(_ => field.AddItem(0, 0).AddPicture($"{Folder}/dot-{side.Name}", LineOrder).Transform)];
        });
        field.AddSingleButton(side, _ => bombarda.Premi(), touch =>
        {
            if (touch.wasTakenAway) bombarda.PutDown();
            else bombarda.Rilascia();
        });
        return bombarda;
    }

    private static void AddBall(SceneObject item, SceneObject field)
    {
        item.AddThickPicture("pirati/ball", BallOrder, thickness: 0.08f);
        item.AddTrail(0.5f, Palette.Shell.Light, BallOrder - 3);
        item.Add<PallaBombarda>(ball =>
        {
            ball.raggioImpatto = Blast;
            ball.Blast = field.AddCrash(size: 2.2f * Blast, EffectOrder);
            ball.suonoMassoRotto = Elements.Explosion();
        });
    }
}
