using static Corvane.Lumira.RockPaperScissors.RockPaperScissorsTemplate;

namespace Corvane.Lumira.RockPaperScissors;

/// <summary>Makes the two glove puppets with their three heads each.</summary>
internal static class Puppets
{
    /// <summary>From the middle of the stage, out of sight.</summary>
    private const float Wrist = 5.5f;

    // From the wrist.
    private const float Neck = 2.25f;
    private const float HeadPlace = 3.2f;

    // Within a hand.
    private const int DressOrder = 0;
    private const int BladeOrder = 1;
    private const int HeadOrder = 2;
    private const int TopOrder = 3;

    public static RockPaperScissorsSide AddPuppet(SceneObject root, Giocatore giocatore, Cards cards)
    {
        var (side, isRed, up) = (giocatore.Side, giocatore.IsRosso(), giocatore.Side.Forward);
        var hand = new SceneObject($"{side} hand", root);
        hand.Transform.Position2D = new Vector2(0, -up * Wrist);
        hand.Transform.Angle = isRed ? 0 : 180;

        AddUpright(hand, Neck).AddPicture($"{Folder}/dress-{side.Name}", DressOrder, new Vector2(0.5f, isRed ? 710 / 790f : 80 / 790f));
        var head = AddUpright(hand, HeadPlace);
        head.Add<StaysUpright>();
        return new RockPaperScissorsSide
        {
            giocatore = giocatore,
            hand = hand,
            group = hand.Add<SortingGroup>(),
            figures = [AddRock(head, side), AddPaper(head, side), AddScissors(AddUpright(hand, HeadPlace), side)],
            shinePosition = head.Transform,
            hitPosition = head.Transform,
            noPress = AddDreams(head, isRed ? 0.9f : 0.1f),
            noPressAngle = isRed ? Curve.Smooth((0, 0), (0.7f, -18), (1, -14)) : Curve.Smooth((0, 180), (0.7f, 162), (1, 166)),
            buttons = [.. cards.Buttons],
            highlights = [.. cards.Highlights],
        };
    }

    /// <summary>On the hand, but upright on the screen, wherever the hand comes from.</summary>
    private static SceneObject AddUpright(SceneObject hand, float distance)
    {
        var part = hand.AddItem(0, distance);
        part.Transform.Angle = 0;
        return part;
    }

    private static RockHead AddRock(SceneObject parent, Side side)
    {
        var rock = new SceneObject("Rock", parent);
        return rock.Add<RockHead>(head =>
        {
            AddFace(head, side, "rock", new Vector2(-0.04f, -0.03f), 1.26f);
            head.gift = rock.LoadPicture($"{Folder}/gift-{side.Name}");
            head.bow = rock.AddItem(0, 0.98f);
            head.bow.AddPicture($"{Folder}/bow", TopOrder, new Vector2(0.5f, 0.375f));
            head.bowSound = Elements.Cork();
        });
    }

    private static PaperHead AddPaper(SceneObject parent, Side side)
    {
        var paper = new SceneObject("Paper", parent);
        return paper.Add<PaperHead>(head =>
        {
            AddFace(head, side, "paper", new Vector2(0.08f, 0.1f), 1.3f);
            head.dollDistance = 0.86f;
            head.dolls = [.. Enumerable.Range(0, 5).Select(_ =>
            {
                var doll = new SceneObject("Doll", paper).AddFigure($"{Folder}/doll-{side.Name}", HeadOrder, new Vector2(0, 0.36f), 0.52f);
                doll.Eyes.AddMouth(Mouth.Smile);
                return doll;
            })];
            head.scraps = new SceneObject("Scraps", paper).Add<Particles>(scraps =>
            {
                scraps.PlaysOnEnable = false;
                scraps.Rate = 0;
                scraps.Shape = ParticleShape.RoundedSquare;
                scraps.Colors = [Color.White, Palette.Shell.Base, side.Colors.Glint];
                scraps.SortingOrder = TopOrder;
                scraps.Size = (0.12f, 0.26f);
                scraps.Lifetime = (0.5f, 0.9f);
                scraps.Speed = (3, 7);
                scraps.Drag = 3;
                scraps.Spin = (90, 360);
                scraps.Tumble = (180, 540);
                scraps.Gravity = new Vector2(0, -9);
            });
        });
    }

    /// <summary>The blades point to the other side, wherever that is.</summary>
    private static ScissorsHead AddScissors(SceneObject parent, Side side)
    {
        var up = side.Forward;
        var scissors = new SceneObject("Scissors", parent);
        return scissors.Add<ScissorsHead>(head =>
        {
            var place = scissors.AddPoint(0, -0.6f * up);
            AddFace(head, side, "scissors", new Vector2(0, 0.2f), 1.35f, place.Owner, up > 0 ? 100 / 250f : 152 / 250f);
            var face = new SceneObject("Face", head.figure.Owner);
            face.Add<StaysUpright>();
            head.figure.Eyes.Transform.SetParent(face.Transform);
            head.screw = place.Owner.AddPoint(0, 0.94f * up);
            head.screw.LocalAngle = up > 0 ? 0 : 180;
            head.left = AddBlade(head.screw, mirrored: false);
            head.right = AddBlade(head.screw, mirrored: true);
            head.stars = AddStars(place.Owner);
        });
    }

    private static Transform AddBlade(Transform screw, bool mirrored)
    {
        var blade = screw.Owner.AddPoint(0, 0);
        blade.Owner.AddPicture($"{Folder}/blade", BladeOrder, new Vector2(0.5f, 70 / 276f)).FlipX = mirrored;
        return blade;
    }

    private static SceneObject AddStars(SceneObject head)
    {
        var ring = new SceneObject("Stars", head);
        ring.Add<ActiveRotation>();
        for (var i = 0; i < 5; i++)
        {
            var place = Rotations.Direction(i * 72) * 1.35f;
            ring.AddItem(place.X, place.Y).AddPicture($"{Folder}/star", TopOrder);
        }

        return ring;
    }

    private static void AddFace(PuppetHead head, Side side, string picture, Vector2 face, float size, SceneObject? place = null, float feet = 0.5f)
    {
        head.figure = (place ?? head.Owner).AddFigure($"{Folder}/{picture}", HeadOrder, side, face, size, feet);
        head.mouth = head.figure.Eyes.AddMouth(Mouth.Smile);
    }

    private static SceneObject AddDreams(SceneObject head, float height)
    {
        var dreams = head.AddItem(0.9f, height);
        dreams.Active = false;
        dreams.Add<Particles>(letters =>
        {
            letters.Shape = ParticleShape.Sprite;
            letters.Sprite = Sprite.Load($"{Folder}/z");
            letters.SortingOrder = TopOrder;
            letters.Looping = true;
            letters.Rate = 2.5f;
            letters.Lifetime = (1.2f, 1.2f);
            letters.Size = (0.8f, 0.8f);
            letters.Speed = (0.9f, 0.9f);
            letters.Direction = 50;
            letters.Spread = 12;
            letters.SizeOverLife = Curve.Smooth((0, 0.3f), (1, 1));
            letters.AlphaOverLife = Curve.Smooth((0, 0), (0.15f, 1), (0.7f, 1), (1, 0));
        });
        return dreams;
    }
}
