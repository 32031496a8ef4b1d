namespace Corvane.NPlayers.Throw;

/// <summary>How a whole snowman moves. His parts bend on their seats; his feet may leave the ground.</summary>
internal static class ThrowMoves
{
    public const string Ready = "Player_Throw";
    public const string Idle = "Player_Idle";
    private const string Complete = "Player_CompleteThrow";
    private const string Cancel = "Player_CancelThrow";
    private const string Win = "Player_Win";
    private const string Start = "Player_Start";
    private const string Cheer = "Player_Cheer";

    private const float Hanging = 78;

    /// <summary>Seconds until his arm is up. Whoever lets go sooner throws nothing, so it's shorter than a quick pull.</summary>
    private const float WindUp = 0.1f;

    public static Animator Build(ThrowPlayer player, ThrowBodyPart throwing, ThrowBodyPart other) => player.Owner.Add<Animator>(body =>
    {
        var (torso, head) = (player.torso, player.head);
        body.Add(new AnimationClip(Idle, 1.8f) { Loops = true }
            .Hop(player, (0, 0))
            .Bend(throwing, (0, Hanging), (0.9f, Hanging - 9), (1.8f, Hanging))
            .Bend(other, (0, -Hanging), (0.9f, 9 - Hanging), (1.8f, -Hanging))
            .Bend(torso, (0, 0))
            .Bend(head, (0, -2), (0.9f, 2), (1.8f, -2)));
        body.Add(new AnimationClip(Ready, WindUp)
            .Hop(player, (0, 0))
            .Bend(throwing, (0, Hanging), (WindUp, -48))
            .Bend(other, (0, -Hanging), (WindUp, 22))
            .Bend(torso, (0, 0), (WindUp, 9))
            .Bend(head, (0, 0), (WindUp, 4)));
        body.Add(new AnimationClip(Complete, 0.6f)
            .Hop(player, (0, 0))
            .Bend(throwing, (0, -48), (0.1f, -165), (0.3f, -185), (0.6f, Hanging - 360))
            .Bend(other, (0, 22), (0.1f, -70), (0.6f, -Hanging))
            .Bend(torso, (0, 9), (0.1f, -16), (0.6f, 0))
            .Bend(head, (0, 4), (0.1f, 8), (0.6f, 0)));
        body.Add(new AnimationClip(Cancel, 0.2f)
            .Hop(player, (0, 0))
            .Bend(throwing, (0, -48), (0.2f, Hanging))
            .Bend(other, (0, 22), (0.2f, -Hanging))
            .Bend(torso, (0, 9), (0.2f, 0))
            .Bend(head, (0, 4), (0.2f, 0)));
        body.Add(new AnimationClip(Win, 0.5f) { Loops = true }
            .Bend(throwing, (0, -60), (0.25f, -95), (0.5f, -60))
            .Bend(other, (0, 60), (0.25f, 95), (0.5f, 60))
            .Bend(torso, (0, -5), (0.25f, 5), (0.5f, -5))
            .Bend(head, (0, 6), (0.25f, -6), (0.5f, 6))
            .Hop(player, (0, 0), (0.25f, 0.55f), (0.5f, 0)));
        body.Add(new AnimationClip(Start, 1)
            .Hop(player, (0, 0))
            .Bend(throwing, (0, Hanging))
            .Bend(other, (0, -Hanging), (0.2f, 75), (0.35f, 45), (0.5f, 75), (0.65f, 45), (0.8f, 75), (1, -Hanging))
            .Bend(torso, (0, 0), (0.3f, 5), (1, 0))
            .Bend(head, (0, 0), (0.3f, -6), (1, 0)));
        body.Add(new AnimationClip(Cheer, 0.9f)
            .Bend(throwing, (0, Hanging), (0.15f, -90), (0.6f, -70), (0.9f, Hanging))
            .Bend(other, (0, -Hanging), (0.15f, 90), (0.6f, 70), (0.9f, -Hanging))
            .Bend(torso, (0, 0))
            .Bend(head, (0, 0), (0.2f, 8), (0.4f, -8), (0.6f, 8), (0.9f, 0))
            .Hop(player, (0, 0), (0.15f, 0.4f), (0.3f, 0), (0.45f, 0.25f), (0.6f, 0)));

        body.Connect(Animator.AnyState, Ready, fade: 0.08f).When("Throw");
        body.Connect(Ready, Complete).When("CompleteThrow");
        body.Connect(Ready, Cancel).When("CancelThrow");
        body.Connect(Animator.AnyState, Win, fade: 0.1f).When("Win");
        body.Connect(Animator.AnyState, Start, fade: 0.1f).When("Start");
        body.Connect(Animator.AnyState, Cheer, fade: 0.05f).When("Cheer");

        // His arm has gone round once and hangs as it did before: nothing to pass over.
        body.Connect(Complete, Idle).AtEnd();
        foreach (var move in new[] { Cancel, Start, Cheer }) body.Connect(move, Idle, fade: 0.1f).AtEnd();
    });

    private static AnimationClip Bend(this AnimationClip clip, ThrowBodyPart part, params (float Time, float Angle)[] angles) =>
        clip.Animate(Curve.Smooth(angles), () => part.Bend, value => part.Bend = value);

    /// <summary>Whatever he does, his feet go back to the ground.</summary>
    private static AnimationClip Hop(this AnimationClip clip, ThrowPlayer player, params (float Time, float Height)[] heights) =>
        clip.Animate(Curve.Smooth(heights), () => player.Hop, value => player.Hop = value);
}
