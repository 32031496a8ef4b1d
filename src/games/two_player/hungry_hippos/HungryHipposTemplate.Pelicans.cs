namespace Corvane.Lumira.HungryHippos;

/// <content>The pelicans and their perches.</content>
internal static partial class HungryHipposTemplate
{
    /// <summary>From the middle of its perch to that of a resting head.</summary>
    private const float HeadPlace = 0.28f;

    /// <summary>From the middle of a head to the root of its beak.</summary>
    private const float BeakRoot = 0.12f;

    private const float Thickness = 0.06f;

    private static Pelican AddPelican(SceneObject root, ControllerHungryHippos game, Side side)
    {
        var item = root.AddItem(0, -PerchPlace * side.Forward);
        item.Transform.Angle = side.Angle;
        item.AddThickPicture($"{Folder}/perch-{side.Name}", PerchOrder, thickness: 0.14f);
        item.Add<CircleCollider2D>(perch =>
        {
            perch.Radius = PerchRadius;
            perch.Material = Water;
        });
        item.AddItem(0, 2.17f).AddPicture($"{Folder}/lane-{side.Name}", LaneOrder);
        item.AddThickPicture($"{Folder}/body-{side.Name}", BodyOrder + 4, Thickness);
        var neck = item.AddItem(0, HeadPlace);
        neck.AddItem(0, 0.5f).AddThickPicture($"{Folder}/neck", NeckOrder, Thickness);
        var head = item.AddItem(0, HeadPlace);
        head.AddThickPicture($"{Folder}/head", HeadOrder + 4, Thickness);

        var closed = head.AddItem(0, BeakRoot);
        var pouch = closed.AddItem(0, 0);
        pouch.AddThickPicture($"{Folder}/pouch", HeadOrder + 2, Thickness);
        closed.AddPicture($"{Folder}/bill", HeadOrder + 6);
        var open = head.AddItem(0, BeakRoot);
        open.AddThickPicture($"{Folder}/mouth", HeadOrder + 2, Thickness);
        open.AddPicture($"{Folder}/bill-open", HeadOrder + 6);
        open.Active = false;

        root.AddSingleButton(side, _ => game.MoveHippo(side));
        return item.Add<Pelican>(pelican =>
        {
            pelican.Side = side;
            pelican._reachingAnimationLength = 0.45f;
            pelican._hipposYMoveAmount = 2.2f;
            pelican._handAttackForwardMoveCurve = Curve.Smooth((0, 0), (0.35f, 1), (0.5f, 1), (1, 0));
            pelican._headCloseMouth = closed;
            pelican._headOpenMouth = open;
            pelican.Head = head.Transform;
            pelican.Neck = neck.Transform;
            pelican.Pouch = pouch.Transform;
            pelican.ThroatOrder = HeadOrder + 3;
            pelican.Wings = [AddWing(item, side, -1), AddWing(item, side, 1)];
            pelican.Eyes = head.AddFace(size: 0.6f, order: HeadOrder + 8);
            pelican.Eyes.Head = side.Head;
            pelican.Eyes.Transform.Angle = 0;
            pelican.Eyes.Owner.Add<StaysUpright>();
            pelican._defaultColliders = AddBeak(item);
            pelican.Mouth = AddMouth(head, game, side);
            pelican._waterEffect = AddSplash(head);
            pelican.LungeSound = Elements.Swish();
            pelican._splashSoundEffect = Elements.Splash().With(Things.Clack());
            pelican._scoringPointsSoundEffect = Voices.Gulp();
            pelican._losingPointsSoundEffect = Elements.Squelch();
            pelican.BurpSound = Voices.Burp(Head.Big);
        });
    }

    private static Transform AddWing(SceneObject body, Side side, int way)
    {
        var wing = body.AddItem(0.23f * way, 0);
        var top = wing.AddItem(-0.23f * way, 0);
        top.AddThickPicture($"{Folder}/wing-{side.Name}", BodyOrder + 2, Thickness);
        if (way > 0) top.Transform.LocalScale = new Vector3(-1, 1, 1);
        return wing.Transform;
    }

    private static CapsuleCollider2D AddBeak(SceneObject pelican) => pelican.Add<CapsuleCollider2D>(beak =>
    {
        beak.Size = new Vector2(0.7f, 1.2f);
        beak.Offset = new Vector2(0, 0.9f);
        beak.Material = Water;
    });

    /// <summary>Narrower than it looks: what only touches its rim slips off.</summary>
    private static CapsuleCollider2D AddMouth(SceneObject head, ControllerHungryHippos game, Side side)
    {
        var mouth = head.AddItem(0, 0.7f);
        mouth.Add<Body2D>(body => body.Kind = BodyKind.Kinematic);
        mouth.Add<HippoHead>(inside =>
        {
            inside.hippoColor = side;
            inside._controller = game;
        });
        return mouth.Add<CapsuleCollider2D>(opening =>
        {
            opening.Size = new Vector2(0.4f, 0.9f);
            opening.IsTrigger = true;
            opening.Enabled = false;
        });
    }

    private static Particles AddSplash(SceneObject head) =>
        head.AddItem(0, 0.7f).AddBurst(ParticleShape.Dot, 18, SplashOrder, Color.White, Color.White, Palette.Floors.Ice.Pattern)
            .With(size: (0.2f, 0.5f), speed: (2, 5));
}
