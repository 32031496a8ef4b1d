namespace Corvane.NPlayers.SoccerPhysics;

/// <content>The five sports and their goals, which stand before the ends of the gym.</content>
internal static partial class SoccerPhysicsTemplate
{
    /// <summary>From the middle of the gym to a goal's front.</summary>
    private const float GoalX = 4.9f;

    private const float GoalDepth = EndX - GoalX;

    private static readonly Material2D Frame = new(friction: 0, bounce: 0.5f);
    private static readonly Material2D Net = new(friction: 0.5f, bounce: 0);

    private static GameMode[] AddModes(SceneObject root, SoccerPhysicsController game)
    {
        return
        [
            Mode(SoccerPhysicsMode.BASKET, Ball(game, "basketball", Things.Basketball(), (ball, _) => ball.ballXMaxVelocity = 8), "basket", Basket),
            Mode(SoccerPhysicsMode.FOOTBALL, Ball(game, "egg", Things.Bounce().Pitched(0.8f), shape: Egg), "post", Post),
            Mode(SoccerPhysicsMode.SOCCER, Ball(game, "football", Things.Bounce()), "soccer", Soccer),
            Mode(SoccerPhysicsMode.VOLLEY, Ball(game, "volleyball", Things.Bounce().Pitched(1.3f), (_, body) => body.GravityScale = 0.6f), "volley", Volley),
            Mode(SoccerPhysicsMode.SQUARE, Ball(game, "cube", Things.Pillow().Pitched(1.3f), shape: Cube), "square", Square),
        ];

        GameMode Mode(SoccerPhysicsMode mode, Template ball, string picture, Action<GoalBuilder> build)
        {
            AddLines(root, game, mode);
            return new(mode, ball, AddGoal(root, game, Side.Blue, picture, build), AddGoal(root, game, Side.Red, picture, build));
        }
    }

    /// <summary>Draws the lines of a sport. Those of the one that is played are the brightest on the floor.</summary>
    private static void AddLines(SceneObject root, SoccerPhysicsController game, SoccerPhysicsMode mode)
    {
        var lines = root.AddItem(0, -1);
        lines.AddPicture($"{Folder}/lines-{mode.ToString().ToLowerInvariant()}", LinesOrder, new Vector2(0.5f, 1));
        lines.Add<SoccerPhysicsModeSpecific>(specific =>
        {
            specific.soccerPhysicsController = game;
            specific.Mode = mode;
        });
    }

    /// <param name="side">Whoever scores there.</param>
    private static SoccerPhysicsGoal AddGoal(SceneObject root, SoccerPhysicsController game, Side side, string picture, Action<GoalBuilder> build)
    {
        var item = root.AddItem(side.Forward * GoalX, Ground);
        item.Layer = Layers.Get(GoalLayer);
        item.Active = false;
        var look = new SceneObject("Look", item);
        var pivot = new Vector2(side == Side.Red ? 60 / 230f : 170 / 230f, 60 / 680f);
        look.AddPicture($"{Folder}/{picture}-back-{side.Name}", GoalBackOrder, pivot);
        look.AddPicture($"{Folder}/{picture}-front-{side.Name}", GoalFrontOrder, pivot);
        var goal = item.Add<SoccerPhysicsGoal>(goal =>
        {
            goal.soccerPhysicsController = game;
            goal.isLeftGoal = side == Side.Blue;
            goal.Look = look.Add<SquashStretch>(squash => squash.intensita = 0.08f);
        });
        build(new GoalBuilder(goal, side.Forward));
        return goal;
    }

    private static void Soccer(GoalBuilder goal)
    {
        goal.AddSolid(Frame, new(0, 2.9f), new(GoalDepth, 3.33f), new(GoalDepth, 3.15f), new(0, 2.72f));
        goal.SetOpening(0.7f, 0, GoalDepth, 2.6f);
        goal.SetPivot(-2.25f, 2.6f);
    }

    /// <summary>The ball falls in from above.</summary>
    private static void Basket(GoalBuilder goal)
    {
        goal.AddSolid(Frame, new(1.3f, 0), new(1.3f, 7), new(GoalDepth, 7), new(GoalDepth, 0));
        goal.AddSolid(Frame, new(0, 2.3f), new(0.12f, 2.3f), new(0.32f, 1.4f), new(0.2f, 1.4f));
        goal.AddSolid(Net, new(0.2f, 1.45f), new(1.3f, 1.45f), new(1.3f, 1.32f), new(0.2f, 1.32f));
        goal.SetOpening(0.4f, 1.5f, 1.2f, 1.85f);
        goal.SetPivot(-3.75f, 5);
        goal.Goal.isBasketGoal = true;
    }

    /// <summary>Over the bar, however high.</summary>
    private static void Post(GoalBuilder goal)
    {
        goal.AddSolid(Frame, new(0.32f, 0), new(0.32f, 3.8f), new(GoalDepth, 3.8f), new(GoalDepth, 0));
        goal.SetOpening(0.85f, 3.85f, GoalDepth, 6);
        goal.SetPivot(-1.5f, 5.8f);
    }

    /// <summary>Over the net and down.</summary>
    private static void Volley(GoalBuilder goal)
    {
        goal.AddSolid(Frame, new(0, 0), new(0, 1.7f), new(0.1f, 1.8f), new(0.2f, 1.7f), new(0.2f, 0));
        goal.SetOpening(0.3f, 0, GoalDepth, 1);
        goal.SetPivot(-3.25f, 3.2f);
    }

    /// <summary>Between two boxes.</summary>
    private static void Square(GoalBuilder goal)
    {
        goal.AddSolid(Frame, new(0.3f, 0), new(0.3f, 1.05f), new(GoalDepth, 1.05f), new(GoalDepth, 0));
        goal.AddSolid(Frame, new(0.3f, 2.77f), new(0.3f, 3.37f), new(GoalDepth, 3.85f), new(GoalDepth, 2.77f));
        goal.SetOpening(0.8f, 1.1f, GoalDepth, 2.75f);
        goal.SetPivot(-2, 2.6f);
    }
}
