namespace Corvane.NPlayers.BadBison;

/// <content>What crosses the line.</content>
internal static partial class BadBisonTemplate
{
    private static BisonBadBison AddBison(SceneObject prairie, ControllerBadBison game)
    {
        const float middle = 0.6f;
        var item = new SceneObject("Bison", prairie) { Active = false };
        var look = item.AddItem(0, -middle);
        look.Add<SortingGroup>(group => group.SortingOrder = HazardOrder);
        look.AddGroundShadow(Ground, width: 2.6f, ShadowOrder);
        Pendolo[] legs = [AddLeg(-0.8f, 0), AddLeg(-0.52f, 0.4f), AddLeg(0.32f, 0.5f), AddLeg(0.66f, 0.9f)];
        var body = look.AddItem(0, 0.05f);
        body.Add<Pendolo>(gallop => (gallop.angolo, gallop.velocita) = (4, 3));
        body.AddPicture($"{Folder}/bison", order: 1, new Vector2(0.515f, 0.07f));
        var eyes = body.AddFace(new Vector2(0.7f, 0.92f), size: 0.92f, order: 2);
        var tremor = game.gameCamera.Owner.Add<Shaker>(shaker => (shaker.Enabled, shaker.intensitaCostante) = (false, 0.05f));
        var steps = prairie.AddLoop(Animals.Hooves().Pitched(0.7f), volume: 0);
        return item.Add<BisonBadBison>(bison =>
        {
            SetUp(bison, prairie, game, new Vector2(6.7f, Ground + middle), new Vector2(1.6f, 1));
            bison.gameCamera = tremor;
            bison.stepsSoundSource = steps;
            bison.Legs = legs;
            bison.Eyes = eyes;
            bison.dusts = item.AddBurst(ParticleShape.Dot, 0, HazardOrder - 1, Palette.Tangerine.Glint, Palette.Shell.Base);
            bison.dusts.Rate = 26;
            bison.dusts.Looping = bison.dusts.PlaysOnEnable = true;
            bison.dusts.Size = (0.25f, 0.6f);
            bison.dusts.Speed = (0.5f, 2);
            bison.dusts.Area = new Vector2(0.9f, 0.1f);
            bison.dusts.Transform.LocalPosition = new Vector3(-0.6f, -middle + 0.1f, 0);
        });

        Pendolo AddLeg(float x, float offset)
        {
            var leg = look.AddItem(x, 0.5f);
            leg.AddPicture($"{Folder}/bison-leg", order: 0, new Vector2(0.5f, 0.88f));
            return leg.Add<Pendolo>(step => (step.angolo, step.velocita, step.offsetAnimazione) = (50, 3, offset));
        }
    }

    private static BirdBadBison AddVulture(SceneObject prairie, ControllerBadBison game)
    {
        var item = new SceneObject("Vulture", prairie) { Active = false };
        var look = new SceneObject("Look", item);
        look.Add<SortingGroup>(group => group.SortingOrder = HazardOrder);
        look.AddGroundShadow(Ground, width: 1.2f, ShadowOrder);
        look.AddPicture($"{Folder}/vulture", order: 0);
        look.AddFace(new Vector2(0.5f, 0.28f), size: 0.6f, order: 1);
        var wing = look.AddItem(-0.02f, 0.08f);
        wing.AddPicture($"{Folder}/wing", order: 2, new Vector2(0.75f, 0.1f));
        wing.Add<Pendolo>(flap => (flap.angolo, flap.velocita) = (38, 3));
        return item.Add<BirdBadBison>(bird =>
        {
            SetUp(bird, prairie, game, new Vector2(6, Ground + 2.85f), new Vector2(1.2f, 0.9f));
            bird.midPoint = prairie.AddPoint(0, Ground + 2.5f);
            bird.birdSfx = Animals.Gull();
        });
    }

    private static BoomerangBadBison AddBoomerang(SceneObject prairie, ControllerBadBison game)
    {
        var item = new SceneObject("Boomerang", prairie) { Active = false };
        var look = new SceneObject("Look", item);
        look.AddGroundShadow(Ground, width: 0.9f, ShadowOrder);
        var turning = new SceneObject("Turning", look);
        turning.AddPicture($"{Folder}/boomerang", HazardOrder);
        turning.Add<Rotazione>(spin => spin.rotazione = new Vector3(0, 0, 11));
        return item.Add<BoomerangBadBison>(boomerang =>
        {
            SetUp(boomerang, prairie, game, new Vector2(RockDistance + 0.6f, Ground + 0.6f), new Vector2(0.6f, 0.6f));
            boomerang.boomerangThrowRange = 1;
            boomerang.delayBetweenBoomerangComeAndGo = 0.05f;
            boomerang.audioSource = item.AddLoop(Elements.Whoosh(), waits: true);
            boomerang.bandit = AddBandit(prairie);
        });
    }

    private static BanditBadBison AddBandit(SceneObject prairie)
    {
        var item = prairie.AddItem(0, Ground + 0.75f);
        item.Active = false;
        var look = new SceneObject("Look", item);
        look.Transform.LocalScale = new Vector3(0.8f);
        look.Add<SortingGroup>(group => group.SortingOrder = BanditOrder);
        var arm = look.AddItem(-0.55f, -0.1f);
        arm.AddPicture($"{Folder}/arm", order: 0, new Vector2(0.62f, 0.18f));
        var boomerang = arm.AddItem(-0.2f, 0.5f);
        boomerang.AddPicture($"{Folder}/boomerang", order: 1);
        look.AddPicture($"{Folder}/coyote", order: 2);
        look.AddFace(new Vector2(0.06f, 0.1f), size: 0.64f, order: 3);
        var warning = item.AddItem(0, 1.2f);
        warning.Active = false;
        warning.AddPicture($"{Folder}/warning", BanditOrder);
        return item.Add<BanditBadBison>(bandit =>
        {
            bandit.Distance = RockDistance;
            bandit.delayBetweenThrowAndLeavingScreen = 1;
            bandit.Look = look;
            bandit.Arm = arm;
            bandit.Boomerang = boomerang;
            bandit.warning = warning.Add<Transizione>();
            bandit.boomerangSfx = Voices.DeepLaugh();
        });
    }

    /// <param name="start">Of the one that comes from the right.</param>
    private static void SetUp(BaseEnemyBadBison enemy, SceneObject prairie, ControllerBadBison game, Vector2 start, Vector2 hitSize)
    {
        enemy.game = game;
        enemy.rightPoint = prairie.AddPoint(start.X, start.Y);
        enemy.leftPoint = prairie.AddPoint(-start.X, start.Y);
        enemy.HitSize = hitSize;
        enemy.delayAfterSound = new Vector2(0.8f, 1);
    }
}
