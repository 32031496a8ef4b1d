namespace Corvane.Lumira.Spade;

/// <content>Swords and sea lions.</content>
internal static partial class SpadeTemplate
{
    private const float TargetDistance = 15.5f;

    /// <summary>Where the two targets of a side are, across the ring.</summary>
    private const float UpperTarget = -7.4f;
    private const float LowerTarget = 4.8f;

    /// <summary>From the target's middle to the sea lion's ground, and to its own middle.</summary>
    private static readonly Vector2 Nose = new(1.33f, 5.8f);

    private static void AddSword(SceneObject item, ControllerSpade game, Side side)
    {
        const float restingAngle = 50;
        var mesh = new SceneObject("Mesh", item);
        mesh.Transform.LocalAngle = side.Angle + restingAngle * side.Forward;
        mesh.AddThickPicture($"{Folder}/sword", SwordOrder, thickness: 0.16f);
        var area = new SceneObject("Area", item) { Active = false };
        area.Add<CircleCollider2D>(circle => circle.Radius = 3.4f);
        var face = item.AddItem(0, 0);
        face.Add<StaysUpright>();
        item.Add<Spada>(sword =>
        {
            sword.giocatore = side.Giocatore;
            sword.controllerSpade = game;
            sword.LargestLean = 60;
            sword.mesh = mesh;
            sword.triggerSpada = area;
            sword.lama = mesh.Add<ColliderMeshSpada>(blade =>
            {
                blade.Enabled = false;
                blade.Reach = new Vector2(1, 4.2f);
                blade.Width = 1;
            });
            sword.Face = face.AddFigure($"{Folder}/face", SwordOrder + 1, side, face: new Vector2(0, 0.1f), faceSize: 2.1f);
            sword.Whole = [.. mesh.GetAllInChildren<SpriteRenderer>()];
            var (hilt, lip) = (mesh.LoadPicture($"{Folder}/hilt"), mesh.LoadPicture($"{Folder}/hilt-lip"));
            sword.Hilt = [hilt, lip, lip];
            sword.Song = item.AddLoop(SwordSounds.Song(), volume: 0.3f, waits: true);
            sword.DrawSound = SwordSounds.Draw();
            sword.SwishSound = Elements.Swish();
            AddHand(area, sword);
        });
    }

    private static void AddHand(SceneObject area, Spada sword) => area.Add<Touchable>(touchable =>
    {
        touchable.permettiSoloTocchiVirtuali = sword.giocatore.Side.IsComputer;
        touchable.eventiTocco.onPress += sword.OnPress;
        touchable.eventiTocco.onKeep += sword.OnKeep;
        touchable.eventiTocco.onRelease += sword.OnRelease;
        touchable.eventiTocco.onCancel += sword.OnCancel;
        touchable.ExpectsFlick();
    });

    private static SeaLion AddSeaLion(SceneObject ring, Side side, float x)
    {
        var item = ring.AddItem(x, -side.Forward * TargetDistance);
        var look = new SceneObject("Look", item);
        item.Add<StaysUpright>();
        var ground = look.AddItem(-side.Forward * Nose.X, -Nose.Y);
        var body = ground.AddFigure($"{Folder}/sea-lion", SeaLionOrder, side, face: new Vector2(0.55f * side.Forward, 3.07f), faceSize: 1.85f, feet: 30 / 220f);
        var target = new SceneObject("Target", look);
        target.AddPicture($"{Folder}/target", SeaLionOrder + 1);
        return item.Add<SeaLion>(seaLion =>
        {
            seaLion.Side = side;
            seaLion.TargetRadius = 1.65f;
            seaLion.Target = target;
            seaLion.Look = look;
            seaLion.Crash = item.AddCrash(size: 5, EffectOrder);
            seaLion.Flippers = [AddFlipper("near", 0.69f, 1.33f, 3), AddFlipper("far", 1.05f, 1.79f, 2)];
            seaLion.Bark = Animals.BigDog().Pitched(0.8f);
        });

        Transform AddFlipper(string name, float x, float y, int order)
        {
            var flipper = body.Owner.AddItem(x * side.Forward, y);
            flipper.AddPicture($"{Folder}/flipper-{name}", order).FlipX = side == Side.Blue;
            return flipper.Transform;
        }
    }

    private static Clang AddClang(SceneObject ring)
    {
        var item = new SceneObject("Clang", ring);
        item.Add<StaysUpright>();
        return item.Add<Clang>(clang =>
        {
            clang.Burst = item.AddCrash(size: 11, EffectOrder);
            clang.Pieces = [AddPiece("tip"), AddPiece("middle"), AddPiece("stub")];
            clang.Sound = Things.Clash();
        });

        Particles AddPiece(string name)
        {
            var piece = item.AddBurst(ParticleShape.Sprite, 2, EffectOrder + 1);
            piece.Sprite = ring.LoadPicture($"{Folder}/{name}");
            piece.Size = (2.2f, 2.2f);
            piece.Lifetime = (0.9f, 1.1f);
            piece.SizeOverLife = Curve.Through((0, 1), (0.8f, 1), (1, 0));
            piece.Speed = (14, 22);
            piece.Drag = 0;
            piece.Spread = 60;
            piece.Gravity = new Vector2(0, -40);
            piece.Spin = (200, 500);
            return piece;
        }
    }
}
