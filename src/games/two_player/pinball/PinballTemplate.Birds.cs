/*
 * Builds what stands at each end of the table: a pair of hinged beaks, the birds that wear them,
 * and the nest with its egg and chicks. One upper right beak is described, and signs for side and
 * left or right mirror it to the other three places. AddBeak makes the bodies that hit the ball;
 * AddNest then calls AddBird and AddChick, which read game.bracciPinball and game.pallina, so ball
 * and beaks must exist before any nest.
 */
namespace Corvane.Lumira.Pinball;

/// <content>The toucans, their beaks and their nests.</content>
internal static partial class PinballTemplate
{
    private const float BeakLength = 1.05f;
    private const float BeakBase = 0.25f;
    private const float BeakTip = 0.13f;

    /// <summary>Degrees below the horizontal. A lifted beak slopes, too, so that no ball rests on it.</summary>
    private const float Lowered = 38;
    /// <summary>
    /// Lifted tips end 1.46 - 1.05 * cos 8° - 0.13 = 0.29 from the middle. That leaves a gap of
    /// 0.58 for a ball 0.52 wide, which a longer beak would soon close.
    /// </summary>
    private const float Lifted = 8;

    private const float NestPlace = 4.47f;

    private const int NestOrder = 1;
    private const int BirdOrder = 20;

    /// <summary>Where the upper right beak turns. Between the tips of two lifted ones a ball falls through.</summary>
    private static readonly Vector2 Hinge = new(1.46f, 3.3f);

    /// <summary>From a beak's hinge outwards to the middle of its bird.</summary>
    private static readonly Vector2 BirdOffset = new(0.5f, 0.46f);

    /// <param name="way">From the middle to it: -1 for the left one, 1 for the right one.</param>
    private static BraccioPinball AddBeak(SceneObject root, Side side, int way)
    {
        // 1 at blue's end, the upper one, and -1 at red's.
        var end = -side.Forward;
        // 1 for the upper right and lower left beaks, which lift towards positive angles; -1 for
        // the other two.
        var turn = way * end;
        var beak = new SceneObject("Beak", root);
        beak.Transform.Position2D = Hinge * new Vector2(way, end);
        beak.Transform.Angle = -turn * Lowered;
        beak.Add<PolygonCollider2D>(shape => shape.Outlines = [BeakOutline(-way)]);
        beak.Add<Body2D>(body =>
        {
            body.Mass = 10;
            body.GravityScale = 0;
            // The hinge lies inside the rail's outline, so a beak that met the table would jam
            // against it.
            body.ExcludedLayers = Layers.Mask(TouchLayer, TableLayer);
            body.Material = Horn;
        });
        var hinge = beak.Add<HingeJoint2D>(joint =>
        {
            // Counted from the lowered angle set above: with turn 1 the beak goes from -38 by at
            // most 30 degrees to -8.
            joint.Limits = turn > 0 ? (0, Lowered - Lifted) : (Lifted - Lowered, 0);
            joint.MaxMotorTorque = 1500;
        });
        return beak.Add<BraccioPinball>(b =>
        {
            b.vincolo = hinge;
            b.flip = turn < 0;
            b.potenzaSalita = 500;
            b.potenzaDiscesa = 50;
            b.suono = Things.Clack();
        });
    }

    private static Vector2[] BeakOutline(int way)
    {
        const int steps = 6;
        IEnumerable<Vector2> Arc(float x, float radius, float from) =>
            Enumerable.Range(0, steps + 1).Select(step => new Vector2(way * x, 0) + radius * new Vector2(way, 1) * Rotations.Direction(from + 180f * step / steps));
        // Half a circle round the hinge, then a smaller one round the tip, joined by straight
        // edges: 14 points in all. A way of -1 mirrors them to the left.
        return [.. Arc(0, BeakBase, 90), .. Arc(BeakLength, BeakTip, -90)];
    }

    private static Nest AddNest(SceneObject root, ControllerPinball game, Side side)
    {
        var end = -side.Forward;
        var place = root.AddItem(0, end * NestPlace);
        var look = new SceneObject("Look", place).InWideWindow(-0.12f * end, 0);
        look.AddPicture("pinball/nest", NestOrder);
        return place.Add<Nest>(nest =>
        {
            // Index of the side's left beak in bracciPinball; the right one follows it.
            var first = side == Side.Red ? 0 : 2;
            nest.Birds = [AddBird(root, game, first, side), AddBird(root, game, first + 1, side)];
            // Left seat first, like the birds above, because Nest.Hatch sends bird i to seat i.
            nest.Seats = [.. new[] { -1, 1 }.Select(way => place.AddItem(way * 0.65f, -0.1f - end * 0.3f).InWideWindow(way * -0.65f - 0.3f * end, 0.1f).Transform)];
            // A child of the root, since it starts wherever the ball crossed the line and only
            // then moves to the nest.
            nest.Egg = new SceneObject("Egg", root) { Active = false };
            nest.Egg.Add<StaysUpright>();
            nest.Egg.AddPicture("pinball/egg", BallOrder);
            // The first hatches in the middle, the others left and right of it in turn, further
            // out.
            nest.Chicks = [.. new[] { 0, -1, 1, -2, 2 }.Select(number => AddChick(look, game, number))];
            nest.Shells = look.AddBurst(ParticleShape.Confetti, 12, BirdOrder + 5, Palette.Shell.Base, Palette.Tangerine.Base);
            nest.HatchSound = Hatching();
        });
    }

    private static SceneObject AddChick(SceneObject nest, ControllerPinball game, int number)
    {
        var place = nest.AddItem(0.37f * number, 0.12f);
        place.Active = false;
        var chick = place.AddFigure("pinball/chick", BallOrder + 1 + Math.Abs(number), face: new Vector2(0, 0.06f), faceSize: 0.36f);
        chick.Eyes.Target = game.pallina.Transform;
        // The place is returned, not the figure, so Nest.Open shows and scales the whole of it.
        return place;
    }

    private static Toucan AddBird(SceneObject root, ControllerPinball game, int number, Side side)
    {
        var beak = game.bracciPinball[number].Transform;
        var offset = BirdOffset * new Vector2(MathF.Sign(beak.Position2D.X), -side.Forward);
        var place = root.AddItem(beak.Position2D.X + offset.X, beak.Position2D.Y + offset.Y);
        place.Add<StaysUpright>();
        var figure = place.AddFigure("pinball/bird", BirdOrder, side, faceSize: 0.8f);
        figure.Eyes.Target = game.pallina.Transform;
        // The drawn beak belongs to the bird, not to the body on the hinge. Toucan copies the
        // angle each frame, so the picture can hop to the nest while the body stays and keeps
        // hitting.
        var look = figure.Owner.AddPoint(0, 0);
        look.Owner.AddThickPicture("pinball/beak", 0, 0.05f);
        var mask = figure.Owner.AddPoint(0, 0);
        mask.Owner.AddPicture("pinball/mask", 0);
        return place.Add<Toucan>(bird =>
        {
            bird.Beak = beak;
            bird.BeakLook = look;
            bird.Mask = mask;
            bird.Figure = figure;
        });
    }

    /// <summary>A shell cracks, and somebody small says so.</summary>
    private static Recipe Hatching() => Elements.IceCrack().Pitched(1.5f).With(Animals.Bird().Pitched(1.2f).Lasting(0.62f), 0.12f);
}
