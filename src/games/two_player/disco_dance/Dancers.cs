/*
 * Builds one sheep with all its parts and gives its animator the clips it dances with. AddDancer
 * makes the body, wool, arms, stains, juice and tomato pool, and stores them in the
 * GiocatoreDiscoDance that it returns; the template adds the pads to that afterwards. TeachSteps
 * fills two layers of the animator: one moves between Idle and Dance, the other plays a hit on
 * top. The trigger names here must match those that GiocatoreDiscoDance sets, as they are plain
 * strings.
 */
using static Corvane.Lumira.DiscoDance.DiscoDanceTemplate;

namespace Corvane.Lumira.DiscoDance;

/// <summary>Makes the two sheep, and teaches them to dance. All their times are in beats.</summary>
internal static class Dancers
{
    private const float Feet = -2.12f;
    private const float Size = 0.76f;

    private const int StandOrder = -10;
    private const int DancerOrder = 0;
    /// <summary>
    /// Above dancers (0), pads (5), notes (10) and speakers (20), so a flying tomato is hidden by
    /// none of them.
    /// </summary>
    private const int TomatoOrder = 60;

    // Within a sheep, behind its body.
    private const int WoolOrder = -3;
    /// <summary>
    /// Between wool (-3) and arms (-1): a stain lies on the wool, and an arm passes in front of it.
    /// </summary>
    private const int StainOrder = -2;
    private const int ArmOrder = -1;

    /// <summary>Where tomatoes stay in the wool, in the order in which they come.</summary>
    private static readonly Vector2[] Stains =
    [
        new(-0.72f, 0.78f), new(0.95f, 0.42f), new(0.2f, 1.05f), new(-1.08f, 0.1f), new(0.72f, 0.86f), new(1.12f, -0.2f), new(-0.28f, 1),
        new(-1.05f, -0.42f), new(-1.02f, 0.5f), new(0.85f, -0.72f), new(-0.75f, -0.85f),
    ];

    public static GiocatoreDiscoDance AddDancer(SceneObject ground, Giocatore giocatore)
    {
        var isRed = giocatore.IsRosso();
        var color = giocatore.Side.Name;
        var place = ground.AddItem(0, Feet);
        place.Transform.LocalScale = new Vector3(Size);
        // The dance moves and tilts these hips, not the place itself. So the stand and the
        // tomatoes' starting points keep still, and so does the X by which a pad tells left from
        // right.
        var hips = new SceneObject("Hips", place);
        var figure = hips.AddFigure($"{Folder}/sheep", DancerOrder, giocatore.Side, new Vector2(0, 1.73f), 1.3f, feet: 10 / 340f);
        figure.Eyes.Head = null;
        figure.Eyes.AddMouth(Mouth.Smile);
        var wool = figure.Owner.AddItem(0, 1.75f);
        wool.AddPicture($"{Folder}/afro", WoolOrder);
        return place.Add<GiocatoreDiscoDance>(dancer =>
        {
            dancer.giocatore = giocatore;
            dancer.coloreRosso = Palette.Red.Base;
            dancer.coloreBlu = Palette.Blue.Base;
            dancer.spriteDaColorare = place.AddPicture($"{Folder}/stand-{color}", StandOrder);
            dancer.figure = figure;
            dancer.animatorBallerino = place.Add<Animator>(animator =>
                TeachSteps(animator, hips.Transform, wool.Transform, AddArm(figure, color, -1), AddArm(figure, color, 1), figure));
            // Wool.OnCreated keeps the sprite of its SpriteRenderer as the clean picture, so the
            // afro has to be on this object before.
            dancer.wool = wool.Add<Wool>();
            // One object for each entry of Stains, in the same order, because GiocatoreDiscoDance
            // picks its goal by index.
            dancer.tomatoes = [.. Stains.Select(stain => AddStain(wool, stain))];
            dancer.juice = AddJuice(place);
            dancer.poolPomodori = new SceneObject("Tomatoes", place).Add<PoolSystem>(pool => pool.template = new Template("Tomato", tomato =>
            {
                tomato.AddPicture($"{Folder}/tomato", TomatoOrder);
                tomato.Add<Transizione>();
            }));
            dancer.puntoPartenzaPomodoroSinistra = place.AddPoint(-3.4f, 0.6f);
            dancer.puntoPartenzaPomodoroDestra = place.AddPoint(3.4f, 0.6f);
            dancer.velocitaPomodoro = 0.22f;
            dancer.curvaAnimazionePomodoro = CurvaAnimazione.Lineare();
            dancer.suonoSberla = Elements.Squelch();
            dancer.bleat = Animals.Sheep();
            dancer.voice = isRed ? 1.15f : 0.85f;
        });
    }

    private static Transform AddArm(Figure figure, string color, int side)
    {
        // The picture hangs on a point at the shoulder, and the clips turn that point. Side is -1
        // for the left arm and 1 for the right one.
        var shoulder = figure.Owner.AddPoint(side * 0.3f, 0.88f);
        shoulder.Owner.AddPicture($"{Folder}/arm-{color}", ArmOrder, new Vector2(0.5f, 30 / 180f));
        return shoulder;
    }

    private static SceneObject AddStain(SceneObject wool, Vector2 place)
    {
        var stain = wool.AddItem(place.X, place.Y);
        // Tilts a stain by how far it is from the middle: x = -0.72 gives 28.8 degrees, x = 1.12
        // gives -44.8.
        stain.Transform.LocalAngle = -40 * place.X;
        stain.AddPicture($"{Folder}/stuck", StainOrder);
        stain.Add<Transizione>();
        // Unseen until a tomato lands there. Land then lets it appear, and Wool draws it into its
        // own picture.
        stain.Active = false;
        return stain;
    }

    private static Particles AddJuice(SceneObject place)
    {
        var juice = place.AddBurst(ParticleShape.Dot, 18, TomatoOrder + 1, Palette.Red.Base, Palette.Tangerine.Base, Palette.Red.Light)
            .With(size: (0.16f, 0.46f), speed: (5, 11));
        juice.Gravity = new Vector2(0, -14);
        return juice;
    }

    private static void TeachSteps(Animator animator, Transform hips, Transform wool, Transform left, Transform right, Figure figure)
    {
        // Drives the same five values as Dance, with zeros for the hips, so a fade has a value at
        // both ends for each of them.
        var idle = new AnimationClip("Idle", 4) { Loops = true }
            .Y(hips, Curve.Smooth((0, 0)))
            .Angle(hips, Curve.Smooth((0, 0)))
            .Angle(wool, Curve.Smooth((0, -1.5f), (2, 1.5f), (4, -1.5f)))
            .Angle(left, Curve.Smooth((0, 142)))
            .Angle(right, Curve.Smooth((0, -142)));
        animator.Add(idle);
        // Each curve ends at beat 4 on its value of beat 0, so the loop has no jump. The wool
        // leans against the hips and peaks 0.35 beats after them. The right arm does what the left
        // one does two beats later, mirrored: left is 32 at beat 2, right is -32 at beat 0.
        animator.Add(new AnimationClip("Dance", 4) { Loops = true }
            .Y(hips, OnEachBeat(0, 0.17f))
            .Angle(hips, Curve.Smooth((0, -6), (1, 6), (2, -6), (3, 6), (4, -6)))
            .Angle(wool, Curve.Smooth((0, 2), (0.35f, 5), (1.35f, -5), (2.35f, 5), (3.35f, -5), (4, 2)))
            .Angle(left, Curve.Smooth((0, 128), (0.5f, 112), (1, 128), (1.5f, 112), (2, 32), (2.5f, 50), (3, 32), (3.5f, 50), (4, 128)))
            .Angle(right, Curve.Smooth((0, -32), (0.5f, -50), (1, -32), (1.5f, -50), (2, -128), (2.5f, -112), (3, -128), (3.5f, -112), (4, -32))));
        // Needs the trigger and a cleared IsIdle, which is why Dance() clears the flag before it
        // pulls the trigger.
        animator.Connect("Idle", "Dance", fade: 0.3f).When("Balla").Unless("IsIdle");
        animator.Connect("Dance", "Idle", fade: 0.5f).When("SetIdle").When("IsIdle");

        // A layer of its own, so that a hit squeezes the figure while the dance goes on below. The
        // stretch ends at 0, which leaves the figure in its normal shape.
        var hits = animator.AddLayer("Hits");
        animator.Add(new AnimationClip("Well", 1), hits);
        animator.Add(
            new AnimationClip("Hit", 1).Animate(
                Curve.Smooth((0, 0), (0.15f, -0.16f), (0.5f, 0.07f), (0.75f, -0.03f), (1, 0)),
                () => figure.Stretch,
                value => figure.Stretch = value),
            hits);
        animator.Connect(Animator.AnyState, "Hit", layer: hits).When("PrendiVerdura");
        animator.Connect("Hit", "Well", layer: hits).AtEnd();
    }

    /// <summary>
    /// Nine keys, one for each half beat from 0 to 4: whole beats get value, those between them get
    /// between. With (0, 0.17) the hips are down at 0, 1, 2, 3 and 4 and up at 0.5, 1.5, 2.5 and
    /// 3.5.
    /// </summary>
    private static Curve OnEachBeat(float value, float between) =>
        Curve.Smooth([.. Enumerable.Range(0, 9).Select(halfBeat => (halfBeat / 2f, halfBeat % 2 == 0 ? value : between))]);
}
