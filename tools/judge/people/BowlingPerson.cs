using Corvane.Lumira.Bowling;

/// <summary>Flicks the ball fast and a little aslant into all ten pins, then straight at one that stands. Nobody bends its way.</summary>
[Plays("8_BOWLING")]
internal sealed class BowlingPerson(Seat seat) : Person(seat)
{
    private const float RunUp = 0.5f;
    private const float Flick = 6;

    private static ControllerBowling Bowling => Game.Get<ControllerBowling>()!;

    /// <summary>A ball can still be bent on its way to the pins.</summary>
    public override bool CanAct => base.CanAct && IsMine(Bowling.turno) && (!Bowling.pallaLanciata || IsOnItsWay);

    protected override float Thinking => 0.5f;

    private static bool IsOnItsWay =>
        !Bowling.pallaRigid.IsKinematic && Bowling.pallaRigid.Transform.Position.Z < Bowling.birilli[0].StartPlace.Z;

    protected override void Choose()
    {
        if (Bowling.pallaLanciata) return;
        var standing = Bowling.PrendiBirilliInPiedi();
        var (from, to) = (0.25f, 0.1f);
        if (standing.Count is > 0 and < 10) from = to = Random.Pick(standing).Transform.Position.X;
        var start = Bowling.posizionePallaIniziale.Position.Z;
        Hand.Drag(Pixel(from, start - RunUp), Pixel(to, start + Flick));
    }

    private static Vector2 Pixel(float x, float z) => Camera.Main!.WorldToScreen(new Vector3(x, 0, z));
}
