namespace Corvane.Lumira.KingYard;

/// <content>The two who want the crown.</content>
internal static partial class KingYardTemplate
{
    private const float BodyRadius = 1;

    /// <summary>From the crown: near enough to see it.</summary>
    private const float StartPlace = 4.7f;

    /// <summary>From somebody's feet to the middle of their view.</summary>
    private const float EyeLevel = 0.5f;

    private static readonly Material2D Velvet = new(friction: 0, bounce: 0.3f);

    private static GiocatoreKingYard AddPlayer(SceneObject garden, ControllerKingYard game, Side side)
    {
        var item = garden.AddItem(-side.Forward * StartPlace, -0.4f);
        var runner = item.AddRunner(side, BodyRadius, drag: 2.6f, Velvet);
        runner.Area = Lawn;
        var look = item.AddItem(0, 0);
        look.StandOnGround(item.Transform, MiddleOrder);
        look.AddPicture($"{Folder}/shadow", order: -2);
        var figure = look.AddFigure($"{Folder}/royal", order: 0, side, face: new Vector2(0, 2.05f), faceSize: 1.75f, feet: 30 / 220f);
        figure.Owner.AddPicture($"{Folder}/cape", order: -2, pivot: new Vector2(0.5f, 30 / 220f));
        figure.AddFeet($"{Folder}/boot", new Vector2(0.75f, 0), feet =>
        {
            feet.Stride = 1.5f;
            feet.Sound = Elements.Rustle().Lasting(0.12f);
            feet.Volume = 0.12f;
        });
        var bot = item.Add<PersonaggioCPU>(bot =>
        {
            bot.layerMask = Obstacles;
            bot.angoloErroreMassimo = 60;
            bot.raggioCircleCast = 0.9f;

            // At a hedge, any way that leads back makes it look round the other side.
            bot.sogliaDirezioneParallela = 0.9f;
        });
        var player = item.Add<GiocatoreKingYard>(player =>
        {
            player.Side = side;
            player.controller = game;
            player.personaggio = runner;
            player.scriptCPU = bot;
            player.Figure = figure;
            player.Head = figure.Owner.AddPoint(0, 2.75f);
            player.raggioGiocatore = 1.45f;
            player.velocitaCorsa = 26;
            player.velocitaMassima = 8;
            player.tempoRallentamento = 1.2f;
            player.tempoVelocita = 2.5f;
            player.potenzaDannoGiocatore = 12;
            player.potenzaDannoTagliaErba = 12;
            player.particelleStelline = AddStars(look);
            player.particelleSudore = AddSweat(look);
            player.Footprints = AddFootprints(item);
            player.suonoColpito = Things.Pan().And(Things.WhackNow());
            player.suonoVelocita = Voices.Gulp();
            player.suonoTic = Things.Tick();
            player.suonoFango = Elements.Squelch();
        });
        player.Stick = garden.AddStick(side);
        return player;
    }

    private static Particles AddStars(SceneObject look)
    {
        var stars = AddStream(look.AddItem(0, 3.1f), rate: 4.5f, order: 5);
        stars.Sprite = look.LoadPicture($"{Folder}/star");
        stars.Size = (1.3f, 1.7f);
        stars.Speed = (2.5f, 3.5f);
        stars.Lifetime = (0.9f, 0.9f);
        stars.SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1), (0.7f, 1), (1, 0));
        return stars;
    }

    private static Particles AddSweat(SceneObject look)
    {
        var drops = AddStream(look.AddItem(0, 2.6f), rate: 14, order: 5);
        drops.Shape = ParticleShape.Dot;
        drops.Colors = [Palette.Sun.Light, Palette.Sun.Glint];
        drops.Size = (0.2f, 0.4f);
        drops.Speed = (2, 4);
        return drops;
    }

    private static Particles AddFootprints(SceneObject player)
    {
        var prints = AddStream(player.AddItem(0, 0), rate: 8, GroundOrder + 1);
        prints.Sprite = player.LoadPicture($"{Folder}/print");
        prints.Size = (0.5f, 0.6f);
        prints.Speed = (0, 0);
        prints.Lifetime = (3, 3);
        prints.Area = new Vector2(1.2f, 0.3f);
        return prints;
    }

    private static Particles AddStream(SceneObject item, float rate, int order)
    {
        var stream = item.AddBurst(ParticleShape.Sprite, 0, order);
        stream.Looping = true;
        stream.Rate = rate;
        return stream;
    }
}
