namespace Corvane.NPlayers.BallHit;

/// <content>The ducks, and how the computer's one sees.</content>
internal static partial class BallHitTemplate
{
    /// <summary>From the middle of the pool.</summary>
    private const float DuckPlace = 7.5f;

    /// <summary>Radius of the swimming ring, in which the duck turns.</summary>
    private const float RingRadius = 1.74f;

    private const float Beak = 1.9f;

    private static CannonSettings AddDuck(SceneObject root, BallHitController game, Side side, Splashes splashes)
    {
        var item = root.AddItem(0, -side.Forward * DuckPlace);
        item.Transform.Angle = side.Angle;
        item.Add<CircleCollider2D>(ring =>
        {
            ring.Radius = RingRadius;
            ring.Material = Rubber;
        });
        var ring = item.AddItem(0, 0);
        ring.Transform.Angle = 0;
        ring.Add<StaysUpright>();
        ring.AddPicture($"{Folder}/ring-{side.Name}", DuckOrder - 5);

        var turning = item.AddItem(0, 0);
        var cannon = item.Add<CannonSettings>(cannon =>
        {
            cannon.game = game;
            cannon.player = side.Player;
            cannon.cannonObj = turning.Transform;
            cannon.shootForce = 3;
            cannon.cooldownBetweenShots = 0.7f;
            cannon.timeToReArmCannon = 0.25f;
            cannon.bulletPrefab = BulletTemplate(splashes);
            cannon.bulletSpawnPos = turning.AddPoint(0, Beak + BulletRadius);
            cannon.shootParticle = AddDrops(cannon.bulletSpawnPos.Owner, 8, SplashOrder, Color.White, Palette.Lagoon.Glint);
            cannon.shootSound = [Things.Squeak().And(Elements.Plunge(), after: 0.05f, volume: 0.3f)];
        });
        cannon.Duck = AddLook(root, turning, cannon);
        cannon.Duck.Figure.Eyes.Target = game.beachBallHandler.Transform;
        cannon.shakerEffect = cannon.Duck.Figure.Owner.Add<Shaker>();
        root.AddSingleButton(side, _ => cannon.Shoot());
        return cannon;
    }

    private static Duck AddLook(SceneObject root, SceneObject turning, CannonSettings cannon)
    {
        var side = cannon.player.Side;
        var figure = turning.AddFigure($"{Folder}/duck", DuckOrder, side, face: new Vector2(0, 0.52f), faceSize: 1.3f);
        figure.Eyes.Owner.Add<StaysUpright>();
        var cheeks = figure.Owner.AddItem(0, 0.82f);
        cheeks.AddPicture($"{Folder}/cheeks-{side.Name}", order: 0);
        var aim = turning.AddItem(0, 3.4f);
        aim.AddPicture($"{Folder}/aim-{side.Name}", AimOrder);

        var dizziness = root.AddItem(0, 0);
        dizziness.Add<StaysUpright>();
        dizziness.Active = false;
        var stars = dizziness.AddPoint(0, 0);
        for (var i = 0; i < 3; i++)
        {
            var place = 1.3f * Rotations.Direction(120 * i);
            stars.Owner.AddItem(place.X, place.Y).AddPicture($"{Folder}/star", DizzyOrder + 2);
        }

        return turning.Add<Duck>(duck =>
        {
            duck.Cannon = cannon;
            duck.Figure = figure;
            duck.Cheeks = cheeks;
            duck.baseIndicator = aim;
            duck.Dizziness = dizziness;
            duck.Stars = stars;
            duck.Leak = Elements.Deflation().Pitched(1.4f);
            duck.FlightOrder = BulletOrder;
            duck.Spirals = [AddSpiral(-0.34f), AddSpiral(0.34f)];
        });

        Transform AddSpiral(float x)
        {
            var spiral = dizziness.AddItem(x, 0);
            spiral.AddPicture($"{Folder}/spiral", DizzyOrder);
            return spiral.Transform;
        }
    }

    /// <summary>Adds the computer, whose eyes are ahead of its beak, since it takes a moment to spit.</summary>
    private static void AddComputer(BallHitController game, GoalBehaviour goal)
    {
        var cannon = game.blueCannon;
        cannon.Owner.Add<BotSense>(bot =>
        {
            bot.gameController = game;
            bot.cpuPlayer = cannon;
            bot.beachBall = game.beachBallHandler.Owner;
            bot.offsetObjectLeft = AddEye(-0.45f, 7);
            bot.offsetObjectRight = AddEye(0.45f, 7);
            bot.validatorObject = AddEye(0, 28);
            bot.nextActionObject = goal.Owner;
            bot.difficultyList =
            [
                new(new(StateName.Missing, 0.6f), new(StateName.ShootOffAngle, 0.9f), new(StateName.ShootStraight, 1)),
                new(new(StateName.Missing, 0.4f), new(StateName.ShootOffAngle, 0.75f), new(StateName.ShootStraight, 1)),
                new(new(StateName.Missing, 0.25f), new(StateName.ShootOffAngle, 0.55f), new(StateName.ShootStraight, 1)),
            ];
        });

        Transform AddEye(float aside, float ahead)
        {
            var gaze = cannon.cannonObj.Owner.AddPoint(0, 0);
            gaze.LocalAngle = ahead;
            return gaze.Owner.AddPoint(aside, Beak);
        }
    }
}
