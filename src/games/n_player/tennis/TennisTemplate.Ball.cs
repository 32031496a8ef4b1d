/*
 * Builds the ball and the sign that marks a smash, each as a small tree of objects. The ball's
 * outer object carries its layer and physics, while its pictures sit in nested objects below, so
 * that pulsing, shaking and turning each have a transform of their own and leave the physics
 * alone. The result of AddBall goes into the controller before players and garden are added, since
 * their eyes look for it there.
 */
namespace Corvane.NPlayers.Tennis;

/// <content>The ball, and what shows where it is and will be.</content>
internal static partial class TennisTemplate
{
    /// <summary>Before a server, who stands on the lawn, and within reach of the racket.</summary>
    private const float ServeX = 3.05f;

    /// <summary>
    /// The lawn is at -2.78, so a serve starts 1.63 above it.
    /// </summary>
    private const float ServeHeight = -1.15f;

    private static BallTennis AddBall(SceneObject root, ControllerTennis game)
    {
        var item = new SceneObject("Ball", root) { Layer = Layers.Get(BallLayer) };
        item.AddGroundShadow(ShadowHeight, 0.72f, ShadowOrder);
        item.AddDisc(BallRadius, mass: 0.05f, drag: 0, new Material2D(friction: 0, bounce: 0.9f)).GravityScale = 1;
        var look = new SceneObject("Look", item);
        var pulsing = new SceneObject("Pulsing", look);
        var shaken = new SceneObject("Shaken", pulsing);
        shaken.AddPicture($"{Folder}/ball", BallOrder, new Vector2(0.5f, 60 / 112f));
        var seam = new SceneObject("Seam", shaken);
        seam.AddPicture($"{Folder}/seam", BallOrder + 1);
        shaken.AddPicture($"{Folder}/ball-light", BallOrder + 2);
        return item.Add<BallTennis>(ball =>
        {
            ball.game = game;
            ball.whatToHit = Layers.Mask(CourtLayer);
            ball.timeStep = 0.02f;
            ball.predictionSteps = 120;
            ball.Look = look;
            ball.Seam = seam.Transform;
            ball.Shaker = shaken.Add<Shaker>();
            ball.graphics = pulsing.Add<Scala>(pulse =>
            {
                pulse.scalaFinale = new Vector3(1.25f);
                pulse.velocita = 3;
            });
            // Both trails hang on the outer look, so neither pulsing nor shaking moves them, and
            // they lie one order below the ball's 30.
            ball.trail = look.AddTrail(0.45f, Color.White, BallOrder - 1);
            ball.trailCrit = look.AddTrail(0.62f, Palette.Tangerine.Base, BallOrder - 1);
            ball.trailCrit.Lifetime = 0.4f;
            ball.trailCrit.StartColor = Palette.Tangerine.Base;
            ball.trailCrit.EndColor = Palette.Sun.Base;
            ball.hitWallsSound = Things.Bounce();
            ball.HitFlagsSound = Things.Boing();
        });
    }

    private static SmashSign AddSmashSign(SceneObject root)
    {
        var item = new SceneObject("Smash", root) { Active = false };
        var burst = new SceneObject("Burst", item);
        burst.AddPicture($"{Folder}/smash", SignOrder);
        // SmashSign.Show turns the whole sign: the burst stays in the middle, while the arrows,
        // 2.9 along the sign's own x axis, swing round to lie ahead of the ball.
        var arrows = item.AddItem(2.9f, 0);
        arrows.AddPicture($"{Folder}/way", SignOrder);
        return item.Add<SmashSign>(sign =>
        {
            sign.Burst = burst;
            sign.Arrows = arrows;
        });
    }
}
