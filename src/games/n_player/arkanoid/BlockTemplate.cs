/*
 * Assembles the scene objects for layout blocks and goal guards. Both start from the private
 * AddBlock, which makes the collider, the animated Look child and the BlockArkanoid component, and
 * then get their own pictures, eyes and rules. Trigger names, stud order and burst time set here
 * have to agree with what BlockArkanoid does at run time.
 */
namespace Corvane.NPlayers.Arkanoid;

/// <summary>Builds what balls break.</summary>
internal static class BlockTemplate
{
    /// <summary>For one life, two, and more.</summary>
    private static readonly Color[] BlockColors = [Palette.Leaf.Light, Palette.Sun.Light, Palette.Tangerine.Light];

    /// <summary>Seconds in which somebody swells, yelps and is gone.</summary>
    private const float BurstTime = 0.28f;

    /// <param name="kind">A figure for the most lives, # for one that never breaks.</param>
    public static BlockArkanoid AddBlock(SceneObject layout, char kind, Transform watch)
    {
        var block = AddBlock(layout, new Vector2(0.42f, 0.75f));
        var soft = new SceneObject("Soft", block.Look);
        var hard = new SceneObject("Hard", block.Look);
        hard.AddPicture("arkanoid/stone", order: 0);
        block.isUnbreakable = kind == '#';
        // Subtracting characters turns the figure into lives: '3' gives 2 to 3, and '1' gives 1 to
        // 1, as Max lifts the lower end from 0.
        if (!block.isUnbreakable) block.startingLives = new Vector2(MathF.Max(1, kind - '1'), kind - '0');
        block.softBlockVisuals = soft;
        block.hardBlockVisuals = hard;
        block.colorSprite = soft.AddPicture("arkanoid/brick", order: 0);
        // One stud picture for each colour, in the same order, because SetColor picks both with
        // one index.
        block.Studs = [.. Enumerable.Range(1, BlockColors.Length).Select(count => new SceneObject("Studs", soft).AddPicture($"arkanoid/studs-{count}", order: 1).Owner)];
        block.colors = BlockColors;
        block.Eyes = block.Look.AddFace(new Vector2(0, 0.16f), 0.43f, order: 2);
        block.Eyes.Target = watch;
        block.colorChangeDuration = 0.15f;
        return block;
    }

    /// <summary>
    /// Leaves colorSprite and the soft and hard visuals unset, which works because isLifeBlock
    /// makes BlockArkanoid return before it needs them. startingLives stays at one, so other counts
    /// come through ComeBack.
    /// </summary>
    public static BlockArkanoid AddGuard(SceneObject root, PlayerArkanoid player, Transform watch)
    {
        var guard = AddBlock(root, new Vector2(0.46f, 0.7f));
        guard.Look.AddPicture($"arkanoid/guard-{player.team.Side.Name}", order: 0);
        guard.isLifeBlock = true;
        guard.playerIfLifeBlock = player;
        guard.Eyes = guard.Look.AddFace(new Vector2(0, 0.04f), 0.5f);
        guard.Eyes.Target = watch;
        return guard;
    }

    private static BlockArkanoid AddBlock(SceneObject parent, Vector2 size)
    {
        var item = new SceneObject("Block", parent);
        item.Add<BoxCollider2D>(box =>
        {
            box.Size = size;
            box.Material = ArkanoidPieces.Smooth;
        });
        // The clips scale and turn this child while the bounce tween scales its parent, so neither
        // overwrites the other.
        var look = new SceneObject("Look", item);
        look.Add<SortingGroup>();
        item.Add<Animator>(animator =>
        {
            var place = look.Transform;
            // The flat angle curve straightens a block whose Blink was cut short.
            animator.Add(new AnimationClip("Reset", 0.3f)
                .Scale(place, Curve.Smooth((0, 0), (0.2f, 1.12f), (0.3f, 1)))
                .Angle(place, Curve.Smooth((0, 0))));
            animator.Add(new AnimationClip("Blink", 0.24f).Angle(place, Curve.Smooth((0, 0), (0.06f, 7), (0.14f, -5), (0.24f, 0))));
            animator.Add(new AnimationClip("Dissolve", BurstTime).Scale(place, Curve.Smooth((0, 1), (0.07f, 1.35f), (0.2f, 1.25f), (BurstTime, 0))));
            // Each clip shares its name with its trigger and can start from any state, so a break
            // can interrupt a blink.
            foreach (var state in new[] { "Dissolve", "Reset", "Blink" }) animator.Connect(Animator.AnyState, state).When(state);
        });
        return item.Add<BlockArkanoid>(b =>
        {
            b.Look = look;
            b.bounceAnimTime = 0.16f;
            b.bounceAnimScale = 1.14f;
            b.bounceAnimCurve = CurvaAnimazione.Pulse();
            // Matches the length of Dissolve, so the object is switched off when its look has
            // shrunk to 0.
            b.destroyDelay = BurstTime;
        });
    }
}
