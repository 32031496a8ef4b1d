/*
 * Registers the wrestling game in the catalogue and builds its scene below one root: camera, arena
 * manager, round controller, room and keys. Build makes a single settings object, fills its arena
 * list and hands the same instance to the camera controller, the arena manager, the wind display
 * and the round controller, so a change to it reaches them all. The arenas are only described at
 * this point; WrestleArenaManager instantiates one of them when a round starts. The room behind
 * them, with floor picture, mirror and hairdresser, is built once and is not part of an arena.
 */
namespace Corvane.NPlayers.Wrestle;

internal static class WrestleTemplate
{
    /// <summary>
    /// The camera gets half of this, 7.9, as its size. Pictures therefore look 12.8 / 15.8, or
    /// about 81 percent, as large as they are drawn.
    /// </summary>
    private const float ViewHeight = 15.8f;

    /// <summary>Height of a view in which the pictures would be as large as they are drawn.</summary>
    private const float PictureHeight = 12.8f;

    /// <summary>How far the wrestlers are below the middle of the view: what falls on them must be seen first.</summary>
    private const float Headroom = 2.4f;

    /// <summary>
    /// The room counts its sorting orders up from here, from the floor at -20 to the paws at -13,
    /// so it stays behind the props of WrestleArenas, which start at 0.
    /// </summary>
    private const int FloorOrder = -20;

    private static readonly StringaTradotta Wind = new("Breeze");
    private static readonly StringaTradotta Calm = new("No wind");

    /// <summary>
    /// prefabName repeats the name in the Template attribute of Build; keep the two equal when
    /// renaming.
    /// </summary>
    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "51_WRESTLE",
        prefabName = "Wrestle",
        nome = new StringaTradotta("Wobble Wrestling"),
        descrizione = new StringaTradotta("Fresh from the hairdresser. Mind the hairdo!"),
        instructions = new StringaTradotta("Tap to leap. If your hairdo touches anything, you lose the round. Four rounds win."),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    /// <summary>
    /// The settings come before the components because each of their callbacks passes them on.
    /// </summary>
    [Template("Wrestle")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Lilac, PictureHeight);
        camera.Size = ViewHeight / 2;
        var settings = Settings();
        // WrestleArenas needs the settings to pass to its props, and the settings need the arenas.
        // So the settings object is made first and its list is filled afterwards.
        settings.arenas.AddRange(new WrestleArenas(settings).All);
        var follower = root.AddItem(0, 1.55f);
        camera.Transform.SetParent(follower.Transform, keepWorldPose: false);
        // Set after the camera has its parent, as it is relative to the follower. The middle of
        // the view starts at 1.55 + 2.4 = 3.95 above the root.
        camera.Transform.LocalPosition = new Vector3(0, Headroom, 0);
        // The width runs from -5.5 to 5.5, just past the outer edges of the towels at 5.25 on
        // either side.
        camera.Needs(new Rect(-5.5f, -1.9f, 11, 9.6f));
        // Inside the callback the name follower means the controller, not the item it is added to.
        follower.Add<WrestleCameraController>(follower =>
        {
            follower.settings = settings;
            follower.myCamera = camera;
            follower.Reach = 0.25f;
        });
        // The manager builds an arena only in answer to OnNewRoundStarted, so it has to be
        // listening before the first round is announced.
        root.Add<WrestleArenaManager>(manager =>
        {
            manager.settings = settings;
            manager.arenaParent = new SceneObject("Arena", root);
            manager.WindDisplay = AddWindDisplay(root, settings);
        });
        root.Add<WrestleController>(game =>
        {
            game.settings = settings;
            // The instructions in Entry promise that four rounds win; change both together.
            game.scoreToWin = 4;
            // BuildScissors reads this layer from the controller for its hit mask, so it must be
            // set before that arena is built.
            game.playerLayer = Layers.Get("Wrestler");
            game.redPlayerColor = Palette.Red.Lip;
            game.bluePlayerColor = Palette.Blue.Lip;
        });
        AddRoom(root);
        root.Add<TapKey>(hand => hand.Side = Side.Red);
        root.Add<TapKey>(hand => hand.Side = Side.Blue);
        root.AddJumpKey(Side.Red);
        root.AddJumpKey(Side.Blue);
    }

    /// <summary>
    /// Only pictures: nothing here carries a body. The wrestlers stand on the solid from
    /// WrestleArenas.BuildRoom, whose top is at 0, while the upper edge of this floor picture lies
    /// at 0.62, behind their feet.
    /// </summary>
    private static void AddRoom(SceneObject root)
    {
        root.AddItem(0, 0.62f).AddPicture("wrestle/floor", FloorOrder, new Vector2(0.5f, 1));
        var mirror = root.AddItem(0, 6.3f);
        mirror.AddPicture("wrestle/mirror", FloorOrder + 1);
        var eyes = mirror.AddFace(new Vector2(0, 0.12f), 1.4f, FloorOrder + 2);
        mirror.Add<Hairdresser>(hairdresser =>
        {
            hairdresser.Eyes = eyes;
            hairdresser.Reach = 1.2f;
            // The paws hang below the eyes' object, so they follow the face wherever the mirror is
            // placed.
            hairdresser.Paws = [AddPaw(eyes.Owner, -1), AddPaw(eyes.Owner, 1)];
        });
    }

    /// <summary>
    /// Makes both words and both rows of arrows at once. From then on SetWindUI only switches them
    /// on and off, when WrestleArenaManager draws the wind of a round.
    /// </summary>
    private static WrestleWindUIController AddWindDisplay(SceneObject root, WrestleSettings settings)
    {
        var sign = root.AddItem(0, -0.75f);
        return sign.Add<WrestleWindUIController>(wind =>
        {
            wind.settings = settings;
            wind.windTextGameObject = AddWord(sign, Wind);
            wind.noWindTextGameObject = AddWord(sign, Calm);
            wind.leftWindForceGameObjects = AddArrows(sign, settings, -1);
            wind.rightWindForceGameObjects = AddArrows(sign, settings, 1);
        });
    }

    /// <summary>
    /// The translated text becomes a plain string at the call, so the sign keeps the language in
    /// which the scene was built.
    /// </summary>
    private static SceneObject AddWord(SceneObject sign, string word)
    {
        var item = new SceneObject(word, sign);
        item.Add<TextRenderer>(text =>
        {
            text.Text = word;
            text.Size = 0.5f;
            text.Color = Palette.Shell.Lip;
            text.SortingOrder = FloorOrder + 1;
        });
        return item;
    }

    /// <summary>
    /// Makes one arrow fewer than there are wind forces, since the first force, 0, shows none. Four
    /// forces give arrows at 1.3, 1.7 and 2.1 from the middle, nearest first, so a weak wind lights
    /// the inner ones. The list of forces must not be empty, because Range throws on a negative
    /// count.
    /// </summary>
    private static SceneObject[] AddArrows(SceneObject sign, WrestleSettings settings, int side) =>
        [.. Enumerable.Range(0, settings.windForces.Count - 1).Select(number =>
        {
            var arrow = sign.AddItem(side * (1.3f + 0.4f * number), 0);
            arrow.AddPicture("wrestle/gust", FloorOrder + 1).FlipX = side < 0;
            return arrow;
        })];

    /// <summary>
    /// Fixes only the sideways place, 0.26 from the middle. Hairdresser writes the height and the
    /// scale in its late frame and leaves X as it is.
    /// </summary>
    private static Transform AddPaw(SceneObject face, int side)
    {
        var paw = face.AddPoint(0.26f * side, 0);
        // The face starts at FloorOrder + 2, so the paws are drawn over it and can cover the eyes.
        paw.Owner.AddPicture("wrestle/paw", FloorOrder + 7);
        return paw;
    }

    /// <summary>
    /// Each body part has a pair of rows, one for the button at rest and one with isPressed. The
    /// resting thigh and shin are derived from the poses in WrestlerTemplate, so a changed pose
    /// moves its target too. windForces must begin with 0 and rise, because the wind display takes
    /// the place of a force in the list as its number of arrows. The arenas are left for Build to
    /// add.
    /// </summary>
    private static WrestleSettings Settings() => new()
    {
        newRoundDelay = 1.6f,
        slowMotionTimeScale = 0.18f,
        LumiraPrefab = new Template("Wrestlers", WrestlerTemplate.Build),
        hitEffectColor = Palette.Sun.Base,
        hitEffectSizeMultiplier = 0.45f,
        ortographicSizeOnZoomIn = 5,
        simultaneousJumpMultiplier = 0.9f,
        twoPlayersBodyRotations =
        [
            new() { type = WrestleBodyType.BODY, targetRotation = 0, rotationForce = 900 },
            new() { type = WrestleBodyType.BODY, targetRotation = 12, rotationForce = 900, isPressed = true },
            new() { type = WrestleBodyType.THIGH, targetRotation = 180 - WrestlerTemplate.ThighPose, rotationForce = 4000 },
            new() { type = WrestleBodyType.THIGH, targetRotation = 100, rotationForce = 2500, isPressed = true },
            new() { type = WrestleBodyType.SHIN, targetRotation = 180 + WrestlerTemplate.ShinPose, rotationForce = 4000 },
            new() { type = WrestleBodyType.SHIN, targetRotation = 170, rotationForce = 2500, isPressed = true },
            new() { type = WrestleBodyType.ARM, targetRotation = -120, rotationForce = 300 },
            new() { type = WrestleBodyType.ARM, targetRotation = -150, rotationForce = 600, isPressed = true },
        ],
        positionalJumpForce = new Vector2(20, 14),
        twoPlayersJumpForce = 43,
        bodyRotationOnJump = new Vector2(400, 520),
        gravityValueOnRoundEnd = 1.6f,
        delayRangeToJump = new Vector2(1, 1.5f),
        delayRangeToBendLeg = new Vector2(0.2f, 0.4f),
        headRaycastRadius = 4,
        chanceToStretchLegInDangerEMH = new Vector3(0.9f, 0.3f, 0),
        breathSoundOnJump = new(Voices.Hup()) { volumeRange = new Vector2(0.5f) },
        legSoundOnButtonPress = new(Elements.Swish()) { volumeRange = new Vector2(0.4f), soundCooldown = 0.2f },
        soundOnCoconutFall = new(Elements.Whoosh()),
        soundOnPinballMovement = new(Things.Clack()) { volumeRange = new Vector2(0.6f), soundCooldown = 0.15f },
        headBumpSound = new(Pfft()) { volumeRange = new Vector2(0.8f, 1) },
        windForces = [0, 1, 2, 3],
        pinAngularVelocity = 260,
    };

    /// <summary>All the air goes out of a hairdo.</summary>
    private static Recipe Pfft() =>
        new Noise(0.6f).Band(0.5f, (0, 4600), (0.3f, 3300), (1, 1100)).AttackDecay(0.01f, 0.35f).WithVolume(1.6f);
}
