using static Corvane.Lumira.LumberjackChop.LumberjackTemplate;

namespace Corvane.Lumira.LumberjackChop;

/// <summary>Makes the beavers, and what flies around them.</summary>
internal static class Beavers
{
    internal const int ChipOrder = -1;
    internal const int EffectOrder = 40;

    private const int BeaverOrder = 0;

    /// <param name="x">On which side of the tree it stands, and how far from its middle.</param>
    public static Lumberjack Add(SceneObject root, Side side, float x, float ground)
    {
        var way = -MathF.Sign(x);
        var beaver = root.AddItem(x, ground);
        var body = new SceneObject("Body", beaver);
        var figure = body.AddFigure($"{Folder}/beaver", BeaverOrder, side, new Vector2(0.08f * way, 0.82f), 0.84f, feet: 16 / 192f);
        var tail = figure.Owner.AddItem(-0.42f * way, 0.22f);
        tail.AddPicture($"{Folder}/tail-{side.Name}", -1, new Vector2(10 / 130f, 0.5f)).FlipX = way > 0;

        var sparrows = beaver.AddItem(0, 0.95f);
        sparrows.Add<Sparrows>(flock =>
        {
            flock.headOrder = BeaverOrder;
            flock.birds = [.. Enumerable.Range(0, 3).Select(_ => new SceneObject("Sparrow", sparrows).AddPicture($"{Folder}/sparrow-awake", BeaverOrder))];
        });

        var paw = root.AddItem(x, ground - PawDepth);
        paw.AddPicture($"{Folder}/paw", PawOrder).Color = Color.White.WithAlpha(0.6f);
        return beaver.Add<Lumberjack>(chopper =>
        {
            chopper.figure = figure;
            chopper.body = body.Transform;
            chopper.paw = paw;
            chopper.idleObjects = [AddSnout(figure, "snout", way)];
            chopper.cutObjects = [AddSnout(figure, "snout-bite", way)];
            chopper.stunnedObjects = [AddSnout(figure, "snout-dazed", way), sparrows];
            chopper.cutFrames = 8;
            chopper.pitchCurve = Curve.Through((0, 1.1f), (1, 0.9f));
            chopper.popSound = Things.Boing();
            chopper.source = beaver.Add<AudioSource>(source => source.Loop = true);
            chopper.hit = AddChips(beaver, 0.7f * way, 0.5f);
            chopper.fail = AddStars(beaver);
        });
    }

    private static SceneObject AddSnout(Figure figure, string picture, int way)
    {
        var snout = figure.Owner.AddItem(0.1f * way, 0.46f);
        snout.AddPicture($"{Folder}/{picture}", 4, new Vector2(0.5f, picture == "snout-bite" ? 56 / 96f : 0.5f));
        return snout;
    }

    private static Particles AddChips(SceneObject beaver, float x, float y)
    {
        var chips = beaver.AddItem(x, y).AddBurst(
            ParticleShape.RoundedSquare, count: 5, ChipOrder, Palette.Tangerine.Glint, Palette.Tangerine.Light, Palette.Sun.Glint);
        chips.Size = (0.1f, 0.22f);
        chips.Speed = (2, 5);
        chips.Spread = 80;
        chips.Drag = 0;
        chips.Gravity = new Vector2(0, -14);
        return chips;
    }

    private static Particles AddStars(SceneObject beaver) =>
        beaver.AddItem(0, 1).AddBurst(ParticleShape.Star, count: 8, EffectOrder, Palette.Sun.Base, Palette.Sun.Glint, Color.White);
}
