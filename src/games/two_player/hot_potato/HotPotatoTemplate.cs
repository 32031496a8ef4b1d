namespace Corvane.Lumira.HotPotato;

/// <summary>Six marshmallows on sticks round a fire at night, red's round and blue's square.</summary>
internal static class HotPotatoTemplate
{
    private const string Folder = "hot_potato";

    private const int GroundOrder = 0;
    private const int FireOrder = 2;
    private const int ArmsOrder = 8;
    private const int BodyOrder = 10;
    private const int PotatoOrder = 20;
    private const int EffectOrder = 25;

    /// <summary>From the middle of a marshmallow to the potato in its hands.</summary>
    private const float ArmLength = 0.84f;

    private const float FireSize = 0.86f;
    private const float PotatoRadius = 0.25f;
    private const float CatchRadius = 0.4f;

    /// <summary>Clockwise. Half a turn leads from each place of red's to one of blue's.</summary>
    private static readonly Vector2[] Ring = [new(0, 3.6f), new(1.8f, 1.7f), new(1.8f, -1.7f), new(0, -3.6f), new(-1.8f, -1.7f), new(-1.8f, 1.7f)];

    /// <summary>What is always seen, also the plates of the two who stand lowest when the field lies on its side.</summary>
    private static readonly Rect Seen = Rect.Between(new Vector2(-2.85f, -4.9f), new Vector2(3.1f, 4.9f));

    private static readonly (Vector2 Place, Vector2 InWideWindow)[] Pines =
    [
        (new(2.5f, -5.6f), new(-5.6f, -2.5f)), (new(-3.1f, -6.3f), new(5.8f, -2.7f)), (new(-0.4f, 7.2f), new(7.2f, 0.4f)),
    ];

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "17_HOTPOTATO",
        prefabName = "HotPotato",
        nome = new StringaTradotta("Hot Potato"),
        descrizione = new StringaTradotta("Six marshmallows, one fire and a potato that nobody wants."),
        instructions = new StringaTradotta("Your marshmallow spins with the potato. Tap when it faces the next open arms. If nobody catches it, the others score. Five points win."),
        coloreSfondoGioco = Palette.Floors.Peach.Base,
    };

    [Template("HotPotato")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Night);
        camera.LiesDown = true;
        camera.Needs(Seen);
        root.AddFloor($"{Folder}/floor");
        foreach (var (place, wide) in Pines)
        {
            root.AddItem(place.X, place.Y).InWideWindow(wide.X, wide.Y).AddPicture($"{Folder}/pine", GroundOrder, new Vector2(0.5f, 40 / 360f));
        }

        root.Add<HotPotatoController>(game =>
        {
            game.punteggioPerVincere = 5;
            game.intervalloDifficoltaEasy = new Vector2(0.05f, 0.66f);
            game.intervalloDifficoltaMedium = new Vector2(0.4f, 0.955f);
            game.intervalloDifficoltaHard = new Vector2(0.7f, 0.98f);
            game.maxAngle = 320;
            game.throwSpeed = 9;
            game.maxThrowDistance = 3.9f;

            game.easyAngleSnap = 34;
            game.mediumAngleSnap = 30;
            game.hardAngleSnap = 30;
            game.easyCurve = Curve.Through((0, 150), (14, 400), (60, 2400));
            game.mediumCurve = game.hardCurve = Curve.Through((0, 160), (12, 450), (60, 3000));
            game.speedEasyMinMax = game.speedMediumMinMax = game.speedHardMinMax = new Vector2(160, 450);

            game.campfire = AddCampfire(root);
            game.ball = AddPotato(root);
            game.characters = [.. Enumerable.Range(0, Ring.Length).Select(place => AddCharacter(root, place))];
            game.potatoFallEffect = AddMash(root);
            game.puddle = new SceneObject("Puddle", root) { Active = false };
            game.puddle.AddPicture($"{Folder}/splat", BodyOrder - 1);
            game.puddleReach = new Vector2(1.7f, 3.8f);

            game.throwingClip = Elements.Swish();
            game.catchClip = Things.Pillow();
            game.potatoFallClip = Elements.SplashSmall().And(Elements.Squelch());
        });

        foreach (var side in Enum.GetValues<Side>())
        {
            root.AddSingleButton(side, _ => HotPotatoController.instance.Press(side.Giocatore));
        }
    }

    private static Character AddCharacter(SceneObject root, int place)
    {
        var side = place % 2 == 1 ? Side.Red : Side.Blue;
        var item = root.AddItem(Ring[place].X, Ring[place].Y);
        var standing = AddStanding(item, Vector2.Zero);
        standing.AddItem(0, -0.88f).AddPicture($"{Folder}/ground-{side.Name}", GroundOrder);

        var turning = new SceneObject("Turning", item);
        return turning.Add<Character>(character =>
        {
            character.color = side.Giocatore;
            character.ballPivot = turning.AddPoint(0, -ArmLength);
            character.circleCollider = turning.Add<CircleCollider2D>(circle =>
            {
                circle.Radius = CatchRadius;
                circle.IsTrigger = true;
            });
            character.aimingEulerAngle = Rotations.Of(Ring[(place + 1) % Ring.Length] - Ring[place]) + 90;
            character.armsActive = new SceneObject("Raised arms", turning);
            character.armsActive.AddPicture($"{Folder}/arms-{side.Name}", ArmsOrder);
            character.armsInactive = new SceneObject("Lowered arms", turning);
            character.armsInactive.AddPicture($"{Folder}/rest-{side.Name}", ArmsOrder);
            character.look = AddLook(standing, character, side);
        });
    }

    /// <summary>What is seen from the front, whichever way the ground lies.</summary>
    private static SceneObject AddStanding(SceneObject ground, Vector2 place)
    {
        var item = ground.AddItem(place.X, place.Y);
        item.Add<StaysUpright>();
        return item;
    }

    private static Marshmallow AddLook(SceneObject item, Character character, Side side) => item.Add<Marshmallow>(look =>
    {
        look.character = character;
        look.figure = item.AddFigure($"{Folder}/marshmallow", BodyOrder, side, face: new Vector2(0, 0.1f), faceSize: 0.74f);
        look.mouth = look.figure.Eyes.AddMouth(Mouth.Smile);
        look.toast = new SceneObject("Toast", look.figure.Owner).AddPicture($"{Folder}/toast-{side.Name}", 0);
        look.toast.Color = Color.White.WithAlpha(0);
        look.mash = new SceneObject("Mash", look.figure.Owner) { Active = false };
        look.mash.AddPicture($"{Folder}/mash", 4);
        look.ouch = Voices.Ouch(side.Head);
    });

    private static Ball AddPotato(SceneObject root)
    {
        var item = new SceneObject("Potato", root);
        return item.Add<Ball>(ball =>
        {
            ball.body = item.Add<Body2D>(body => body.GravityScale = 0);
            item.Add<CircleCollider2D>(circle => circle.Radius = PotatoRadius);
            var standing = AddStanding(item, Vector2.Zero);
            ball.picture = standing.AddPicture($"{Folder}/potato", PotatoOrder);
            ball.trail = item.AddTrail(0.5f, Palette.Tangerine.Light, PotatoOrder - 2);
            ball.trail.Emitting = false;
            ball.aim = item.AddItem(0, -0.72f);
            ball.aim.AddPicture($"{Folder}/aim", GroundOrder + 1);
            ball.shadow = new SceneObject("Shadow", root).Transform;
            ball.shadow.Owner.AddPicture($"{Folder}/shadow", GroundOrder + 1);
            ball.distanceMultiplier = 1.06f;
            ball.sizzling = item.AddLoop(Elements.Sizzle(), 0.3f);
            ball.steam = new SceneObject("Steam", standing).Add<Particles>(steam =>
            {
                steam.Looping = true;
                steam.Rate = 9;
                steam.Colors = [Color.White.WithAlpha(0.55f)];
                steam.SortingOrder = PotatoOrder - 1;
                steam.Size = (0.14f, 0.26f);
                steam.Lifetime = (0.5f, 0.8f);
                steam.Speed = (0.1f, 0.3f);
                steam.Wind = new Vector2(0, 1.3f);
                steam.Area = new Vector2(0.2f, 0.05f);
            });
        });
    }

    private static Campfire AddCampfire(SceneObject root)
    {
        var fire = AddStanding(root, Vector2.Zero).AddItem(0, -1.25f);
        fire.Transform.LocalScale = new Vector3(FireSize);
        fire.AddItem(0, 0).AddPicture($"{Folder}/logs", FireOrder + 3);
        fire.AddLoop(Elements.Fire(), 0.2f);
        var flames = fire.AddItem(0, 0);
        flames.Add<Particles>(sparks =>
        {
            sparks.Looping = true;
            sparks.Rate = 7;
            sparks.Colors = [Palette.Sun.Light, Palette.Tangerine.Light];
            sparks.SortingOrder = FireOrder + 3;
            sparks.Size = (0.07f, 0.14f);
            sparks.Lifetime = (0.9f, 1.6f);
            sparks.Speed = (1.2f, 2.2f);
            sparks.Spread = 25;
            sparks.Area = new Vector2(0.6f, 0.5f);
        });
        return flames.Add<Campfire>(campfire => campfire.flames =
        [
            .. new[] { "large", "middle", "small" }.Select((size, i) =>
            {
                var flame = flames.AddPoint(0, 0);
                flame.Owner.AddPicture($"{Folder}/flame-{size}", FireOrder + i, new Vector2(0.5f, 0));
                return flame;
            }),
        ]);
    }

    private static Particles AddMash(SceneObject root)
    {
        var mash = root.AddBurst(ParticleShape.Dot, count: 26, EffectOrder, Palette.Sun.Light, Palette.Sun.Glint, Palette.Sun.Base)
            .With(size: (0.2f, 0.5f), speed: (4, 11), lifetime: (0.5f, 0.9f));
        mash.Drag = 2;
        return mash;
    }
}
