/*
 * Builds a side's trolley under its road, and the templates of the obstacles it may run into.
 * AddTrolley puts body, hull and wheels on one object, then adds CarRudeRace and hands it walls,
 * tracks, effects and the wreck, and at last joins the immunity trigger and the side's button to
 * it. Effects and wreck hang on the road instead of the trolley, because the trolley is switched
 * off when it dies. AddLook serves trolley and wreck alike.
 */
namespace Corvane.NPlayers.RudeRace;

/// <content>The trolleys, and what stands in their way.</content>
internal static partial class RudeRaceTemplate
{
    /// <summary>Where a trolley stays, below the middle of its view.</summary>
    private const float TrolleyHeight = -3.6f;

    /// <summary>
    /// CarRudeRace takes the Body2D from its own object and reads game and wheelAnimations when it
    /// is created, so the body and the wheels are made first.
    /// </summary>
    private static CarRudeRace AddTrolley(ContollerRudeRace game, SceneObject road, Side side)
    {
        var item = road.AddItem(0, TrolleyHeight);
        item.Layer = game.places[side].Layer;
        item.Add<Body2D>(body =>
        {
            // The trolley keeps its height while the road comes down, so nothing may pull or push
            // it along y. Its angle is set by UpdateRotation, not by collisions.
            body.GravityScale = 0;
            body.FreezeY = body.FreezeRotation = true;
        });
        item.Add<CapsuleCollider2D>(hull => hull.Size = new Vector2(1.05f, 1.75f));
        var wheels = AddWheels(item);
        var trolley = item.Add<CarRudeRace>(car =>
        {
            car.game = game;
            car.team = side.Player;
            car.leftWall = AddWall(road, -1);
            car.rightWall = AddWall(road, 1);
            // Picture and face come out at TrolleyOrder + 3 and + 4, above the wheels at + 1 and
            // below the smoke at + 5.
            car.Face = AddLook(item, side, TrolleyOrder + 1);
            car.Face.Target = road.AddPoint(0, 3);
            car.wheelAnimations = wheels;
            // Sits on the trolley itself and rests until TakeHit starts it; EndImmunity stops it
            // and restores the size.
            car.immuneAnimation = item.Add<Scala>(pulse =>
            {
                pulse.isPlaying = false;
                pulse.velocita = 5;
                pulse.scalaFinale = new Vector3(1.12f);
            });
            car.lines = [AddTrack(item, -0.6f), AddTrack(item, 0.6f)];
            car.Smoke = item.AddSmoke(size: 1.1f, TrolleyOrder + 5);
            var effects = new SceneObject("Effects", road) { Layer = item.Layer };
            car.gettingHitEffect = effects.AddBurst(ParticleShape.Star, 8, EffectOrder, Palette.Sun.Base, Palette.Shell.Light);
            car.winParticle = effects.AddBurst(ParticleShape.Star, 30, EffectOrder, side.Colors.Base, side.Colors.Light);
            // Gets no sprite here, since Crash sets one for each hit: the obstacle's debris, or
            // Goods at a shelf.
            car.explosionObstacle = AddDebris(effects, 9);
            car.explosion = AddDebris(effects, 14);
            car.explosion.Sprite = item.LoadPicture($"{Folder}/tin");
            car.LostWheels = AddDebris(effects, 4);
            car.LostWheels.Sprite = item.LoadPicture($"{Folder}/castor");
            // Both ends of the range are equal, so the four wheels are of one size, unlike other
            // debris.
            car.LostWheels.Size = (0.45f, 0.45f);
            car.Goods = item.LoadPicture($"{Folder}/box");
            // Hangs on the trolley and moves with it, as MoveCar plays it without placing it
            // first.
            car.KickDust = item.AddItem(0.7f, -0.8f).AddBurst(ParticleShape.Dot, 6, GroundOrder + 3, Palette.Shell.Shade);
            car.Flash = AddFlash(effects);
            car.Wreck = AddWreck(effects, side);
            car.KickSound = Things.Clack();
            // One point for each lane, level with the trolley. The computer starts with index 1,
            // so it needs at least two.
            car.raycastStartPoints = [.. Lanes(road, TrolleyHeight)];
            // A mask with a single bit, so the computer's rays meet only the road's layer: layer 9
            // would give 512.
            car.obstacleLayers = 1ul << road.Layer;
        });
        AddImmunity(trolley);
        road.AddSingleButton(side, _ => trolley.MoveCar());
        return trolley;
    }

    private static Eyes AddLook(SceneObject trolley, Side side, int order)
    {
        trolley.AddThickPicture($"{Folder}/trolley-{side.Name}", order + 2, thickness: 0.14f);
        var face = trolley.AddFace(new Vector2(0, 0.62f), order: order + 3);
        face.Head = side.Head;
        return face;
    }

    /// <summary>
    /// Three bursts inside each other that grow as one, since only their parent is scaled. It
    /// starts at zero and stays unseen until Burst punches it. At a scale of 2.6 the white one
    /// measures 2.6 * 0.44, about 1.14.
    /// </summary>
    private static SceneObject AddFlash(SceneObject effects)
    {
        var flash = new SceneObject("Flash", effects);
        flash.Transform.LocalScale = Vector3.Zero;
        foreach (var (color, size) in new[] { (Palette.Tangerine.Base, 1), (Palette.Sun.Base, 0.74f), (Color.White, 0.44f) })
        {
            var burst = new SceneObject("Burst", flash);
            burst.Transform.LocalScale = new Vector3(size);
            burst.AddPicture("effects/burst", EffectOrder - 1).Color = color;
        }

        return flash;
    }

    /// <summary>
    /// Inactive until the last crash, when FallApart calls Fly. Its goal is read once, here: one
    /// unit above the trolley's height, at -2.6.
    /// </summary>
    private static WreckRudeRace AddWreck(SceneObject effects, Side side)
    {
        var item = new SceneObject("Wreck", effects) { Active = false };
        // Drawn from EffectOrder + 2 upwards, so the wreck covers the bursts and its own dust.
        AddLook(item, side, EffectOrder).Mood = Mood.Ouch;
        return item.Add<WreckRudeRace>(wreck =>
        {
            wreck.Goal = effects.AddPoint(0, TrolleyHeight + 1).Position;
            wreck.Dust = item.AddBurst(ParticleShape.Dot, 12, EffectOrder - 1, Palette.Shell.Shade, Palette.Shell.Lip).With(size: (0.4f, 0.8f));
            wreck.Gasp = Crowds.Oooh();
            wreck.Landing = Things.Clash().Pitched(0.85f);
        });
    }

    /// <summary>
    /// Each wheel needs both a Muovi and a Scala on the same object: the trolley is given the first
    /// and looks up the second from it. TurnWheels sets the speed of both.
    /// </summary>
    private static Muovi[] AddWheels(SceneObject trolley)
    {
        return [AddWheel("castor", -0.64f, 0.48f), AddWheel("bad-castor", 0.71f, 0.48f), AddWheel("castor", -0.69f, -0.5f), AddWheel("castor", 0.69f, -0.5f)];

        Muovi AddWheel(string picture, float x, float y)
        {
            var wheel = trolley.AddItem(x, y);
            wheel.AddPicture($"{Folder}/{picture}", TrolleyOrder + 1);
            wheel.Add<Scala>(pulse => pulse.scalaFinale = new Vector3(1.1f));
            return wheel.Add<Muovi>(shiver => shiver.vettoreMovimento = new Vector3(0.04f, 0, 0));
        }
    }

    private static void AddImmunity(CarRudeRace trolley)
    {
        var around = new SceneObject("Immunity", trolley.Owner);
        around.Add<CircleCollider2D>(circle =>
        {
            // Wider than the hull, which reaches 0.875 at most from its middle, so an immune
            // trolley switches an obstacle's circle off before touching it.
            circle.Radius = 1.4f;
            circle.IsTrigger = true;
        });
        around.Add<ImmuneTriggerRudeRace>(trigger => trigger.car = trolley);
    }

    private static Transform AddWall(SceneObject road, int side)
    {
        var wall = road.AddItem(side * HalfAisle, 0);
        wall.Add<BoxCollider2D>(box =>
        {
            box.Size = new Vector2(0.8f, 2 * Height);
            // Moves the box outwards by half its width, so the wall's own position is its inner
            // edge: the right one covers 0 to 0.8 from there, the left one -0.8 to 0. The
            // computer's distances and the place of a crash rely on that.
            box.Offset = new Vector2(side * 0.4f, 0);
        });
        return wall.Transform;
    }

    private static LineTrailRudeRace AddTrack(SceneObject trolley, float x) => trolley.AddItem(x, -0.8f).Add<LineTrailRudeRace>(track =>
    {
        // Sets the length as well: at a road speed of 8 a track reaches about 2.8 units back.
        track.trailLifetime = 0.35f;
        track.Line = track.Owner.AddLine(0.12f, Palette.Shell.Shade, GroundOrder + 2);
    });

    /// <summary>
    /// The caller chooses the sprite. Pieces keep their full size for 85% of their life and then
    /// shrink to nothing, so they don't vanish abruptly.
    /// </summary>
    private static Particles AddDebris(SceneObject effects, int count)
    {
        var debris = effects.AddBurst(ParticleShape.Sprite, count, EffectOrder).With(size: (0.55f, 0.8f), speed: (4, 12), lifetime: (0.9f, 1.3f));
        debris.SizeOverLife = Curve.Through((0, 1), (0.85f, 1), (1, 0));

        // The road takes them along.
        debris.Gravity = new Vector2(0, -14);
        return debris;
    }

    /// <summary>
    /// The radii are for a factor of 1; FillObstaclePool multiplies them by the difficulty's
    /// obstacleColliderSizes, so 0.86 at a factor of 0.5 becomes 0.43.
    /// </summary>
    private static IEnumerable<Template> Obstacles()
    {
        yield return Obstacle("pyramid", "tin", 0.86f, Things.Coin().Pitched(0.5f));
        yield return Obstacle("bucket", "drop", 0.62f, Elements.Splash());
        yield return Obstacle("sign", "splinter", 0.55f, Things.Clack().Pitched(0.8f));
    }

    /// <param name="radius">Of the circle around its foot that hurts.</param>
    private static Template Obstacle(string picture, string debris, float radius, AudioClip crash) => new(picture, item =>
    {
        item.Add<ObstacleRudeRace>(obstacle =>
        {
            // The order is only a start: on the road, MoveGround sets it in each frame, depending
            // on whether the obstacle is above the trolley or has passed it.
            obstacle.Look = item.AddPicture($"{Folder}/{picture}", TrolleyOrder, new Vector2(0.5f, 0.3f));
            obstacle.colliderRadius = radius;
            // Left without a radius, which FillObstaclePool works out from colliderRadius for each
            // copy.
            obstacle.Circle = item.Add<CircleCollider2D>();
            obstacle.Debris = item.LoadPicture($"{Folder}/{debris}");
            obstacle.Crash = crash;
        });
    });
}
