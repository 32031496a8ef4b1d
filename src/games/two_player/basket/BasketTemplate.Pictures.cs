using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Basket;

/// <content>What is seen.</content>
internal static partial class BasketTemplate
{
    private const float HeadDistance = 16.8f;
    private const float NoseHeight = -1.3f;

    /// <summary>In a wide window, where the antlers grow sideways out of the top of the head, and no ear may hide the hoop.</summary>
    private static readonly Vector2 HeadRoom = new(1.2f, -2.4f);

    private static string PictureOf(string thing, Player player) => $"basket/{thing}-{player.Side.Name}";

    private static void AddBallPicture(SceneObject root, ControllerBasket game)
    {
        var ball = new SceneObject("Ball picture", root) { Tag = StageTags.ThingToCarry };
        game.BallPicture = ball.Add<SeenFromAbove>(picture => picture.Thing = game.pallaTrans);
        var aura = new SceneObject("Aura", ball);
        game.aureaPalla = aura.AddPicture("basket/aura", AuraOrder);
        game.trailPalla = ball.AddTrail(2.35f, Color.White, TrailOrder);
        game.BallPicture.Flies = ball.Add<CambiaTrailWidth>(width => width.trail = game.trailPalla).CambiaWidth;

        // It turns about the court's length.
        var lying = new SceneObject("Lying", ball);
        lying.Transform.LocalRotation = Rotations.FromAngles(-90, 0, 0);
        var mesh = new SceneObject("Mesh", lying);
        mesh.Add<MeshRenderer>(renderer =>
        {
            renderer.Mesh = BallShape.Mesh;
            renderer.SortingOrder = BallOrder;
        });
        game.pallaMesh = mesh.Transform;
    }

    private static void AddHint(SceneObject root, ControllerBasket game)
    {
        var hint = new SceneObject("Hint", root);
        var picture = new SceneObject("Picture", hint);
        picture.AddPicture("basket/hint", RingOrder);
        hint.Add<Hint>(h =>
        {
            h.Game = game;
            h.Ball = game.BallPicture.Transform;
            h.Picture = picture;
        });
    }

    private static SceneObject AddHoopPicture(SceneObject moose, Player player)
    {
        var hoop = moose.AddItem(0, player == Player.RED ? HeadDistance - Court.HoopDistance : Court.HoopDistance - HeadDistance);
        hoop.AddPicture(PictureOf("hoop", player), HoopOrder);
        return hoop;
    }

    private static Moose AddMoose(SceneObject root, ControllerBasket game, Player player)
    {
        var isRed = player == Player.RED;
        var end = -player.Side.Forward;
        var place = root.AddItem(-end * Court.HoopAside, end * HeadDistance);
        place.AddItem(0, end * (Court.HoopDistance - HeadDistance)).AddThickPicture(PictureOf("antlers", player), AntlersOrder, 0.3f);
        var head = place.AddFigure("basket/moose", HeadOrder, player.Side, face: new Vector2(0, 1.45f), faceSize: 3.2f);
        head.Owner.InWideWindow(end * HeadRoom.X, HeadRoom.Y);
        head.Eyes.Head = null;
        head.Eyes.Target = game.BallPicture.Transform;
        var nose = head.Owner.AddItem(0, NoseHeight);
        nose.AddPicture(PictureOf("nose", player), 4);
        return place.Add<Moose>(moose =>
        {
            moose.Game = game;
            moose.Head = head;
            moose.Nose = nose;
            moose.Colors = player.Side.Colors;
            moose.Player = player;
            moose.Drops = nose.AddBurst(ParticleShape.Dot, 22, RingOrder, Palette.Leaf.Light, Palette.Leaf.Glint, Palette.Lagoon.Glint);
            moose.HitSound = Things.Boing();
            moose.HeaderSound = Things.Knock().And(Things.Boing(), volume: 0.4f);
            moose.BreathSound = SneezeSound.Breath(isRed ? 1 : 0.72f);
            moose.SneezeSound = SneezeSound.Sneeze(isRed ? 1 : 0.72f);
            moose.JoySound = Voices.Laugh(player.Side.Head);
        });
    }

    private static void AddArm(SceneObject root, ControllerBasket game, Player player)
    {
        var isRed = player == Player.RED;
        var (end, colors) = (-player.Side.Forward, player.Side.Colors);
        var glove = new SceneObject("Glove", root);
        glove.Transform.LocalPosition = new Vector3(end * 8.4f, end * 15, 0);
        glove.AddPicture(PictureOf("glove", player), GloveOrder, new Vector2(0.5f, 0.42f));
        glove.Add<Arm>(arm =>
        {
            arm.Game = game;
            arm.Side = isRed ? ControllerBasket.PossessoPalla.Rosso : ControllerBasket.PossessoPalla.Blu;
            arm.Ball = game.BallPicture.Transform;
            arm.Shoulder = new Vector3(end * 9, end * 42, 0);
            arm.Sleeve = [AddLine(colors.Lip, SleeveOrder), AddLine(colors.Base, SleeveOrder + 1)];
        });

        LineRenderer AddLine(Color color, int order) => new SceneObject("Sleeve", root).Add<LineRenderer>(line =>
        {
            line.StartColor = line.EndColor = color;
            line.SortingOrder = order;
        });
    }
}
