using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Arkanoid;

internal static class ArkanoidTemplate
{
    private const float HalfHeight = 2.55f;
    private const float PaddleX = 3.85f;
    private const float ServeDistance = 0.52f;
    private const float GuardX = 4.62f;
    private const int GuardsPerSide = 6;

    /// <summary>Size of guards and blocks, against their pictures.</summary>
    private const float Size = 1.16f;

    private static readonly Vector2 BlockDistance = new(0.58f, 1);

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "9_ARKANOID",
        prefabName = "Arkanoid",
        nome = new StringaTradotta("Brick Guards"),
        descrizione = new StringaTradotta("Two balls, twelve guards, and nobody asked the bricks."),
        instructions = new StringaTradotta("Slide your paddle to send the balls back. Break through your rival’s guards and into the goal behind them. Three goals win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
        isSinglePlayerLandscape = true,
        isMultiPlayerLandscape = true,
    };

    [Template("Arkanoid")]
    internal static void Build(SceneObject root) => root.Add<ControllerArkanoid>(game =>
    {
        game.scoreToWin = 3;
        game.startingShotPower = 6.5f;
        game.powerIncreasePerShot = 0.6f;
        game.hitAngleMultiplier = 1.5f;
        game.hitAngleRandomize = new Vector2(-0.1f, 0.1f);
        game.ballHitTimeSpace = 0.25f;
        game.ballMinimumSpeedx = 2.4f;
        game.redirectBallWhenStuckAfterSeconds = 0.4f;
        game.paddleMovementRatio = 0.5f;

        game.startShotDelay = 1.4f;
        game.vitoryScreenDelay = 1.6f;
        game.delayBetweenScoreAndWallClose = 1.3f;
        game.wallOpenAndCloseDuration = 0.45f;
        game.wallOpenCurve = CurvaAnimazione.Smooth();
        game.wallCloseCurve = CurvaAnimazione.Esponenziale();
        game.isWallOpen = true;
        game.respawnBlocks = true;
        game.respawnBlocksTime = new Vector2(9, 15);

        game.panelSizePerDifficulty = new Vector3(1.5f, 1.33f, 1.16f);
        game.panelMaxSpeedPerDifficultyForBot = new Vector3(0.15f, 0.46f, 0.54f);
        game.powerUpDropChance = 30;
        game.powerupFallSpeed = 1.9f;
        game.powerUpPrefabs =
        [
            ArkanoidPieces.PowerUp("grow", PowerUpsArkanoid.powerUpType.BigPanel, hits: 5, strength: 1.45f),
            ArkanoidPieces.PowerUp("shrink", PowerUpsArkanoid.powerUpType.EnemySmall, hits: 4, strength: 0.65f),
            ArkanoidPieces.PowerUp("heal", PowerUpsArkanoid.powerUpType.ResetHpBlock),
            ArkanoidPieces.PowerUp("strike", PowerUpsArkanoid.powerUpType.AttackEnemyHpBlock),
        ];
        game.powerUpsArkanoidDropChanceForEachPower = [30, 25, 20, 25];

        game.soundSendingOutBall = Elements.Cork();
        game.soundBallHitPaddle = Things.Bounce().Pitched(1.1f);
        game.soundBallHitStageBlock = Things.Knock().Pitched(1.4f);
        game.soundBallhitHardBlock = Things.Marble().Pitched(0.7f);
        game.soundBallhitWall = Things.Clack().Pitched(0.7f);
        game.soundGoalkeeperBlockdestroyed = Things.Pan();
        game.soundGoal = Crowds.Cheer();
        game.soundPowerupSpawn = Elements.Drop();
        game.soundPowerUpGot = Signals.ChimeUp();

        AddCourt(root, game);
        game.activeBallObjects = new SceneObject("Balls", root);
        game.spawnedPowerUpsParent = new SceneObject("Power-ups", root).Transform;
        game.ball = ArkanoidPieces.Ball;
        game.paddleHitEffect = ArkanoidPieces.HitEffect;
        AddBlocks(root, game);
        AddPlayers(root, game);
    });

    private static void AddCourt(SceneObject root, ControllerArkanoid game)
    {
        game.gameCamera = root.AddCamera(Palette.Floors.Lilac);
        game.gameCamera.Transform.Angle = -90;
        root.AddFloor("arkanoid/floor");

        game.dynamicObjectsTopEdge = root.AddPoint(0, HalfHeight);
        game.dynamicObjectsBotEdge = root.AddPoint(0, -HalfHeight);
        game.topBackgroundWall = AddSlidingWall(root, game.dynamicObjectsTopEdge, "wall-top", new Vector2(0.5f, 20 / 754f));
        game.botBackgroundWall = AddSlidingWall(root, game.dynamicObjectsBotEdge, "wall-bottom", new Vector2(0.5f, 1));
        AddWall(root, 0, HalfHeight + 0.5f, new Vector2(14, 1)).Tag = "Porta";
        AddWall(root, 0, -HalfHeight - 0.5f, new Vector2(14, 1)).Tag = "Porta";
        game.scoringColliderRed = AddGoal(root, game, -5.5f, scorer: Player.BLUE);
        game.scoringColliderBlue = AddGoal(root, game, 5.5f, scorer: Player.RED);
    }

    private static SceneObject AddSlidingWall(SceneObject root, Transform edge, string picture, Vector2 pivot)
    {
        var wall = new SceneObject(picture, root);
        wall.Transform.Position = edge.Position;
        wall.AddPicture($"arkanoid/{picture}", order: 50, pivot);
        return wall;
    }

    private static SceneObject AddWall(SceneObject root, float x, float y, Vector2 size)
    {
        var wall = root.AddItem(x, y);
        wall.Add<BoxCollider2D>(box =>
        {
            box.Size = size;
            box.Material = ArkanoidPieces.Smooth;
        });
        return wall;
    }

    private static Transform AddGoal(SceneObject root, ControllerArkanoid game, float x, Player scorer)
    {
        var goal = AddWall(root, x, 0, new Vector2(0.8f, 6));
        goal.Add<ScoreWallArkanoid>(wall =>
        {
            wall.game = game;
            wall.opponent = scorer;
        });
        return goal.Transform;
    }

    private static void AddBlocks(SceneObject root, ControllerArkanoid game)
    {
        var blocks = new SceneObject("Layouts", root);
        var watch = AddWatch(root, game, end: 1);
        game.layOutRandomizer = blocks.Add<GameObjectRandomizerArkanoid>(random =>
            random.gameObjects = [.. ArkanoidLayouts.All.Select(rows => AddLayout(blocks, rows, watch))]);
    }

    private static SceneObject AddLayout(SceneObject blocks, string[] rows, Transform watch)
    {
        var layout = new SceneObject("Layout", blocks) { Active = false };
        for (var row = 0; row < rows.Length; row++)
        {
            for (var column = 0; column < rows[row].Length; column++)
            {
                if (rows[row][column] == '.') continue;
                var block = BlockTemplate.AddBlock(layout, rows[row][column], watch);
                block.Transform.LocalScale = new Vector3(Size);
                block.Transform.Position2D = new Vector2(column - rows[row].Length / 2, rows.Length / 2 - row) * BlockDistance;
            }
        }

        return layout;
    }

    private static void AddPlayers(SceneObject root, ControllerArkanoid game)
    {
        game.redPlayer = AddPlayer(root, game, Player.RED);
        game.bluePlayer = AddPlayer(root, game, Player.BLUE);
        game.players = [game.redPlayer, game.bluePlayer];
        game.redPlayer.opponent = game.bluePlayer;
        game.bluePlayer.opponent = game.redPlayer;
        game.ballServPos = new(game.redPlayer.Owner.AddPoint(ServeDistance, 0), game.bluePlayer.Owner.AddPoint(ServeDistance, 0));

        foreach (var player in game.players) AddHand(root, player);
    }

    private static PlayerArkanoid AddPlayer(SceneObject root, ControllerArkanoid game, Player team)
    {
        var end = -team.Side.Forward;
        var watch = AddWatch(root, game, end);
        var player = PaddleTemplate.AddPaddle(root, team, watch);
        player.game = game;
        player.Transform.Position2D = new Vector2(end * PaddleX, 0);
        player.hpBlocks = [.. Enumerable.Range(0, GuardsPerSide).Select(i => AddGuard(root, player, watch, end * GuardX, i))];
        return player;
    }

    /// <summary>Where those look who care most about that end.</summary>
    private static Transform AddWatch(SceneObject root, ControllerArkanoid game, float end) =>
        new SceneObject("Ball watch", root).Add<BallWatch>(watch =>
        {
            watch.Balls = game.activeBallObjects.Transform;
            watch.End = end;
        }).Transform;

    private static BlockArkanoid AddGuard(SceneObject root, PlayerArkanoid player, Transform watch, float x, int number)
    {
        var guard = BlockTemplate.AddGuard(root, player, watch);
        guard.Transform.LocalScale = new Vector3(Size);
        guard.Transform.Position2D = new Vector2(x, (number - (GuardsPerSide - 1) / 2f) * 2 * HalfHeight / GuardsPerSide);
        return guard;
    }

    /// <summary>A side's oldest finger steers its paddle, and so do its keys.</summary>
    private static void AddHand(SceneObject root, PlayerArkanoid player)
    {
        var side = player.team.Side;
        var half = root.AddHalf(side);
        half.eventiTocco.onPress += Follow;
        half.eventiTocco.onKeep += Follow;
        root.Add<DragKeys>(keys =>
        {
            keys.FirstReach = 20;
            keys.Reach = 140;
            keys.Side = side;
            keys.Target = player.Owner;
        });

        void Follow(Tocco finger)
        {
            if (finger == half.activeTouches[0]) player.targetLocation = finger.posizioneWorld.ToVector2();
        }
    }
}
