/*
 * Describes carrom for the catalogue and builds its whole scene. Build makes the camera, board and
 * strikers first, then the controller, whose setup creates and collects the bars, pucks, pockets,
 * physics, computer player and layouts. The pull area, hint and keys come last, because they call
 * or read the finished controller. The remaining methods set the numbers for sliding, for the
 * computer's shots and for the places of the pucks at the start.
 */
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Carrom;

internal static partial class CarromTemplate
{
    private const float ViewHeight = 41;

    /// <summary>
    /// The prefab name is the same text as in the Template attribute of Build; keep the two alike.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "26_CARROM",
        prefabName = "Carrom",
        nome = new StringaTradotta("Carrom"),
        descrizione = new StringaTradotta("Shoot your bees into the honey pots, and see that the queen has company."),
        instructions = new StringaTradotta("Pull your striker back and let go. Pot all your bees to win. The queen goes before the last, and one bee follows her."),
        coloreSfondoGioco = Palette.Floors.Butter.Base,
    };

    /// <summary>
    /// The order matters: AddBoard looks for the camera, AddBar needs the strikers, and AddKeys
    /// reads both striker inputs from the controller.
    /// </summary>
    [Template("Carrom")]
    internal static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter, ViewHeight);
        camera.LiesDown = true;
        root.AddFloor("carrom/floor");
        // One material for all rails, passed to the board here and to the physics further down.
        var rails = new Material2D();
        AddBoard(root, rails);

        var red = AddStriker(root, Player.RED);
        var blue = AddStriker(root, Player.BLUE);
        var controller = root.Add<CarromController>(carrom =>
        {
            // The three ranges do not overlap: 0 to 0.15, then 0.6 to 0.75, and for hard exactly 1
            // with no spread.
            carrom.difficultyInvervalEasy = new Vector2(0, 0.15f);
            carrom.difficultyInvervalMedium = new Vector2(0.6f, 0.75f);
            carrom.difficultyInvervalHard = new Vector2(1, 1);
            carrom._victoryScreenDelay = 1.6f;
            carrom._puckResetCenterRadius = 2;
            carrom._camera = camera;
            carrom._redStriker = red;
            carrom._blueStriker = blue;
            carrom._redStrikerInput = AddBar(root, red, Giocatore.ROSSO);
            carrom._blueStrikerInput = AddBar(root, blue, Giocatore.BLU);
            carrom._redQueenIndicator = AddQueenIndicator(root, Board.RedSlider);
            carrom._blueQueenIndicator = AddQueenIndicator(root, Board.BlueSlider);
            carrom._carromPhysics = AddPhysics(root, rails);
            carrom._carromAI = AddComputer(root);
            carrom._carromWarning = AddWarning(root);
            carrom._carromLayoutDefault = AddLayout(root, perSide: 4, distance: 4.9f);
            // Six places for coloured pucks instead of eight, so one puck of each colour has no
            // place in this layout.
            carrom._carromLayoutForEasy = AddLayout(root, perSide: 3, distance: 4.4f);
            // Even numbers below 8 become red and odd ones blue, through the cast of 0 or 1 to
            // PuckType; number 8 is the queen. That makes four of each colour and one queen.
            carrom._carromPucks = [.. Enumerable.Range(0, 9).Select(i => AddPuck(root, i == 8 ? PuckType.QUEEN_PUCK : (PuckType)(i % 2)))];
            carrom._carromPockets = [AddPocket(root, -1, -1), AddPocket(root, 1, -1), AddPocket(root, -1, 1), AddPocket(root, 1, 1)];
        });
        // Set after the controller exists, because the area takes the controller's drag methods as
        // its handlers.
        controller._strikerInputTrigger = AddPullArea(root, controller);
        root.Add<PullHint>(hint => hint.Carrom = controller);
        AddHammock(root);
        root.AddItem(10, 18.4f).AddPicture("carrom/parasol", order: 3);

        foreach (var side in Enum.GetValues<Side>()) AddKeys(root, controller, side);
    }

    /// <summary>
    /// Gives one side two ways to play by keys: PullKeys for the shot and StickKeys for sliding the
    /// knob.
    /// </summary>
    private static void AddKeys(SceneObject root, CarromController carrom, Side side)
    {
        root.Add<PullKeys>(pull =>
        {
            pull.Side = side;
            // A function and not a list, so the choices are worked out when asked for and follow
            // the state of the game.
            pull.Choices = () => carrom.GetChoices(side.Player);

            // They slide it along its line.
            pull.DirectionsTake = false;
            // Turns the reach from world units into pixels. The red striker can stand for both,
            // since AddStriker gives each the same reach of 8.
            pull.Reach = carrom._redStriker.Aim.Reach * root.PixelsPerUnit();
        });
        root.Add<StickKeys>(slide =>
        {
            slide.Side = side;
            // The keys drag the knob of the side's slider, not the striker, and only sideways.
            slide.Target = (side == Side.Red ? carrom._redStrikerInput : carrom._blueStrikerInput)._strikerBar._inputBarStriker.Owner;
            slide.Drags = true;
            slide.Line = Vector2.UnitX;
            slide.Reach = 6;
        });
    }

    private static CarromPhysics AddPhysics(SceneObject root, Material2D rails) => root.Add<CarromPhysics>(physics =>
    {
        const float topSpeed = 60;
        var (start, complete) = (0.4f, 40f);
        // Drag takes speed in proportion to speed, so a steady loss of 26 per second needs a drag
        // of 26 / speed. At 60 that is about 0.43, at 30 about 0.87, at 1 it is 26. The curve
        // stores this as a share of the way from start to complete. Below a speed of 0.65 the drag
        // would pass 40 and is held there, which is already under the stop threshold of 1.
        var wood = SlideOverWood(topSpeed, slowing: 26, start, complete);
        physics._boardMaterial = rails;
        physics._boardBounciness = 0.7f;
        // Weak and strong shots get the same curve, so the power of a shot changes its speed but
        // not how the striker slows down. With a mass of 1.8 against 1, the striker pushes pucks
        // along more than they push it.
        physics._strikerPhysics = new StrikerPhysics
        {
            Mass = 1.8f,
            Bounciness = 0.7f,
            VelocityMinValue = 8,
            VelocityMaxValue = topSpeed,
            VelocityStopThreshold = 1,
            DragOnMovementStart = start,
            DragOnMovementComplete = complete,
            DragCurveOnMinInputPower = wood,
            DragCurveOnMaxInputPower = wood,
        };
        // A hard hit leaves a puck with half the drag of a soft one, 1.5 against 3.
        physics._puckPhysics = new PuckPhysics
        {
            Mass = 1,
            Bounciness = 0.7f,
            VelocityMaxValue = topSpeed,
            VelocityStopThreshold = 1,
            DragAfterLowVelocityImpact = 3,
            DragAfterHighVelocityImpact = 1.5f,
            DragOnMovementStart = start,
            DragOnMovementComplete = complete,
            DragOnMovementCurve = wood,
        };
    });

    /// <summary>The drag of something that loses as much speed in every second, however fast it is.</summary>
    private static Curve SlideOverWood(float topSpeed, float slowing, float start, float complete) => Curve.Through(
        [.. Enumerable.Range(0, 40).Select(step => step / 40f).Append(0.99f).Append(1).Select(lost =>
            (lost, lost == 1 ? 1 : Math.Clamp((slowing / (topSpeed * (1 - lost)) - start) / (complete - start), 0, 1)))]);

    private static CarromAI AddComputer(SceneObject root) => root.Add<CarromAI>(computer =>
    {
        computer.PlayWithInteractionButtons = false;
        computer._strikerTarget = root.AddPoint(0, 0);
        computer._strikerCircleRadius = Board.StrikerRadius;

        // Small angles would need a little more, large ones less.
        computer._strikerAngleOffsetRadius = 0.85f * MathF.PI / 2 * (Board.StrikerRadius + Board.PuckRadius);
        computer._angleThresholdToSelectAnotherPlay = 60;
        computer._puckCircleRadius = Board.PuckRadius;
        computer._puckContacts = Layers.Mask("Pucks");
        // Only the blue bar is in the mask: the computer plays the blue side.
        computer._strikerBarContacts = Layers.Mask("Blue bar");
        computer._launchMinPower = 25;
        // The same number as topSpeed in AddPhysics, which is local there, so a change to one does
        // not reach the other.
        computer._launchMaxPower = 60;
        computer._launchMaxDistance = 18;
    });

    /// <summary>A ring of pucks around the queen, colour by colour, which looks alike from both sides.</summary>
    private static CarromPucksLayout AddLayout(SceneObject root, int perSide, float distance)
    {
        // The half step centres each place in its share of the circle: four per side gives 22.5,
        // 67.5 and so on to 337.5 degrees, three per side gives 30, 90 and so on to 330. ToList is
        // needed because the places are read twice below; without it each reading would add the
        // points to the scene again.
        var places = Enumerable.Range(0, 2 * perSide)
            .Select(i => distance * Rotations.Direction((i + 0.5f) * 180 / perSide))
            .Select(place => root.AddPoint(place.X, place.Y))
            .ToList();
        return root.Add<CarromPucksLayout>(layout =>
        {
            // Even places are red and odd ones blue, so colours alternate all round; the count is
            // even, so the last and first differ too.
            layout._redPositions = [.. places.Where((_, i) => i % 2 == 0)];
            layout._bluePositions = [.. places.Where((_, i) => i % 2 == 1)];
        });
    }
}
