namespace Corvane.NPlayers.Arkanoid;

/// <summary>Builds what flies over the court.</summary>
internal static class ArkanoidPieces
{
    public static readonly Material2D Smooth = new(friction: 0, bounce: 1);

    public static Template Ball { get; } = new("Ball", ball =>
    {
        // Balls pass through each other.
        ball.Layer = Layers.Get("Ball");
        ball.AddDisc(0.2f, mass: 0.02f, drag: 0, Smooth).ExcludedLayers = Layers.Mask("Ball");
        var look = new SceneObject("Look", ball).AddPicture("arkanoid/ball", order: 20).Transform;
        ball.Add<Animator>(animator =>
        {
            animator.Add(new AnimationClip("Idle", 0.1f).Scale(look, Curve.Smooth((0, 1))));
            animator.Add(new AnimationClip("Wait", 0.5f) { Loops = true }.Scale(look, Curve.Smooth((0, 1), (0.25f, 1.22f), (0.5f, 1))));
            animator.Add(Dissolving(look));
            animator.Connect("Idle", "Wait").When("ShouldBlink");
            animator.Connect("Wait", "Idle").Unless("ShouldBlink");
            animator.Connect(Animator.AnyState, "Dissolve").When("Dissolve");
        });
        ball.LimitSpeed(0);
        ball.Add<BallArkanoid>(b =>
        {
            b.trailRed = ball.AddTrail(0.34f, Palette.Red.Light, order: 12);
            b.trailBlue = ball.AddTrail(0.34f, Palette.Blue.Light, order: 12);
        });
    });

    /// <summary>Flies to the left, as from blue's paddle.</summary>
    public static Template HitEffect { get; } = new("Hit", effect => effect.Add<Particles>(sparks =>
    {
        sparks.Rate = 0;
        sparks.Burst = 6;
        sparks.SortingOrder = 18;
        sparks.Colors = [Color.White, Palette.Sun.Glint];
        sparks.Size = (0.08f, 0.16f);
        sparks.Lifetime = (0.2f, 0.35f);
        sparks.Speed = (2, 5);
        sparks.Drag = 4;
        sparks.Direction = 180;
        sparks.Spread = 70;
    }));

    public static Template PowerUp(string picture, PowerUpsArkanoid.powerUpType power, int hits = 0, float strength = 1) => new(picture, item =>
    {
        item.Add<Body2D>(body =>
        {
            body.GravityScale = 0;
            body.FreezeRotation = true;
        });
        item.Add<CircleCollider2D>(circle =>
        {
            circle.Radius = 0.26f;
            circle.IsTrigger = true;
        });
        item.Add<PowerUpsArkanoid>(p =>
        {
            p.power = power;
            p.duration = hits;
            p.strength = strength;
        });
        var look = new SceneObject("Look", item).AddPicture($"arkanoid/power-{picture}", order: 10).Transform;
        item.Add<ClipPlayer>(player =>
        {
            player.PlaysOnEnable = true;
            player.Add(new AnimationClip("Swing", 1) { Loops = true }.Angle(look, Curve.Smooth((0, -9), (0.5f, 9), (1, -9))));
        });
        item.Add<Transizione>(pop =>
        {
            pop.appearsOnEnable = true;
            pop.animazioneEntrata = new() { scala = new(Vector3.Zero, 0.25f, curva: CurvaAnimazione.BackOut()) };
        });
    });

    public static AnimationClip Dissolving(Transform look) =>
        new AnimationClip("Dissolve", 0.22f).Scale(look, Curve.Smooth((0, 1), (0.05f, 1.05f), (0.22f, 0)));
}
