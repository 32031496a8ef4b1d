namespace Corvane.Lumira.Shuriken;

/// <content>What each side has, and what flies between them.</content>
internal static partial class ShurikenTemplate
{
    /// <summary>Between two canes, and to the farthest place of one.</summary>
    private const float IncrementoCanna = 1.5f;
    private const float LimiteDx = 4.5f;

    /// <summary>Size of the cane's picture.</summary>
    private const float CaneSize = 0.75f;

    /// <summary>Radius of the star, for fingers.</summary>
    private const float TouchRadius = 1.6f;

    private static (CannaBamboo Middle, CannaBamboo[] Others) AddRow(SceneObject garden, ControllerShuriken game, Side side)
    {
        var panda = AddPanda(garden, game, side);
        var others = new List<CannaBamboo>();
        for (var x = IncrementoCanna; x <= LimiteDx; x += IncrementoCanna)
        {
            others.Add(AddCane(garden, panda, side, x));
            others.Add(AddCane(garden, panda, side, -x));
        }

        return (AddCane(garden, panda, side, 0), [.. others]);
    }

    private static CannaBamboo AddCane(SceneObject garden, Panda panda, Side side, float x)
    {
        var item = garden.AddItem(x, -side.Forward * RowDistance);
        item.Transform.LocalScale = new Vector3(CaneSize);
        item.Add<StaysUpright>();
        item.Add<SortingGroup>(group => group.SortingOrder = CaneOrder + (int)x);
        item.AddPicture($"{Folder}/mat-{side.Name}", 0);
        item.AddPicture($"{Folder}/stump", 1);
        var top = new SceneObject("Top", item);
        top.AddPicture($"{Folder}/top", 2);
        return item.Add<CannaBamboo>(cane =>
        {
            cane.giocatore = side.Giocatore;
            cane.Panda = panda;
            cane.sopra = top;
            cane.Band = top.AddPicture($"{Folder}/band-{side.Name}", 3);
            cane.particella = item.AddBurst(ParticleShape.RoundedSquare, 9, EffectOrder, Palette.Leaf.Light, Palette.Leaf.Base, Palette.Leaf.Glint);
            cane.Flash = item.AddCrash(size: 3, EffectOrder + 1);
            cane.Flash.Sprite = item.LoadPicture($"{Folder}/flash");
            cane.suonoTaglio = Elements.Swish().Pitched(1.3f).With(Things.Clash().Pitched(1.2f), 0.04f);
            cane.FallSound = Things.Bamboo();
        });
    }

    private static Panda AddPanda(SceneObject garden, ControllerShuriken game, Side side)
    {
        var item = garden.AddItem(0.6f, -side.Forward * 9.4f);
        item.Add<StaysUpright>();
        var figure = item.AddFigure($"{Folder}/panda", side == Side.Red ? RedPandaOrder : BluePandaOrder, side, face: new Vector2(-0.19f, 0.48f), faceSize: 1.69f);
        figure.Eyes.Target = game.shuriken.Transform;
        figure.Eyes.AddMouth();
        foreach (var way in new[] { -1, 1 })
        {
            var paw = figure.Owner.AddItem(way * 0.9f - 0.1f, -0.65f);
            paw.Transform.LocalAngle = way * 20;
            paw.AddPicture($"{Folder}/paw", 8);
        }

        return item.Add<Panda>(panda =>
        {
            panda.Figure = figure;
            panda.GaspSound = Voices.Gasp(side.Head);
            panda.MunchSound = Voices.Munch();
        });
    }

    private static Shuriken AddStar(SceneObject garden, ControllerShuriken game)
    {
        var item = new SceneObject("Star", garden);
        item.AddDisc(StarRadius, mass: 1, drag: 0, new Material2D(friction: 0, bounce: 0.9f));
        item.Add<CircleCollider2D>(area =>
        {
            area.IsTrigger = true;
            area.Radius = TouchRadius;
        });
        var star = item.Add<Shuriken>(star =>
        {
            star.controller = game;
            star.myRigid = item.Get<Body2D>()!;
            star.scriptTouchable = item.Add<Touchable>();
            star.scriptDraggable = item.Add<Draggable>(drag =>
            {
                drag.springForce = 21;
                drag.eventoOnBeginDrag = _ => star.Prendi();
            });
            star.WholeScreen = garden.AddWholeScreen();
            star.KeyPull = 40;
            star.StartDistance = 3.8f;
            star.Trails = [AddTrail(item, 1.3f, Palette.Floors.Ice.Pattern, StarOrder - 6), AddTrail(item, 0.7f, Color.White, StarOrder - 5)];
            star.scriptSuono = item.AddMotor(Elements.Wind(), topSpeed: 10, volume: 0.4f);
            star.ThrowSound = Elements.Whoosh().Pitched(1.4f);
            star.suonoClang = Things.Clack();
            star.suonoPreso = Things.Slap();
            star.StumpSound = Things.Knock();
        });
        item.Add<ParteTagliente>(blade =>
        {
            blade.scriptShuriken = star;
            blade.Reach = RowDistance - 0.6f;
        });
        AddLook(item, star);
        return star;
    }

    private static TrailRenderer AddTrail(SceneObject star, float width, Color color, int order)
    {
        var trail = star.AddTrail(width, color, order);
        (trail.Lifetime, trail.StartColor, trail.EndColor) = (0.8f, color, color.WithAlpha(0.4f));
        return trail;
    }

    private static void AddLook(SceneObject item, Shuriken star)
    {
        var skin = new SceneObject("Skin", item);
        skin.Add<ShurikenLook>(look =>
        {
            look.Star = star;
            look.ombraNormale = skin.AddPicture($"{Folder}/star-lip", StarOrder - 2);
            look.ombraFast = skin.AddPicture($"{Folder}/star-fast-shadow", StarOrder - 2);
            look.Lip = skin.AddPicture($"{Folder}/star-lip", StarOrder - 1);
            look.Lip.Hang = 0.1f;
            look.spriteNormale = skin.AddPicture($"{Folder}/star", StarOrder);
            look.spriteFast = skin.AddPicture($"{Folder}/star-fast", StarOrder);
        });
    }

    private static SceneObject AddHand(SceneObject garden, Shuriken star, Side side)
    {
        var hand = new SceneObject($"{side} hand", garden);
        var place = hand.Add<GlovePlace>(place =>
        {
            place.Side = side;
            place.Star = star;
            place.Glove = hand.Add<PointerKeys>(keys =>
            {
                keys.Side = side;
                keys.Target = hand;
                keys.Gesture = HandGesture.Tap;
            });
            place.Directions = hand.Add<BendKeys>(keys => keys.Side = side);
            place.Hint = new SceneObject("Hint", hand);
        });
        place.Hint.AddGloveHint(side, hand.Transform, hand.AddPoint(0, 4 * side.Forward), until: () => place.HasThrown);
        return hand;
    }

    private static ShurikenCPU AddComputer(SceneObject garden, ControllerShuriken game)
    {
        var glove = new SceneObject("Computer’s glove", game.shuriken.Owner) { Active = false };
        glove.Add<StaysUpright>();
        glove.AddPicture("Input/glove-blue", EffectOrder, pivot: Glove.FingerTip);
        return garden.Add<ShurikenCPU>(cpu =>
        {
            cpu.controller = game;
            cpu.Star = game.shuriken;
            cpu.tempoLoopCpuFacile = 3;
            cpu.tempoLoopCpuDifficile = 0.5f;
            cpu.Glove = glove;
        });
    }
}
