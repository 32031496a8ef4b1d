using Corvane.Lumira.Bowling;

/// <summary>Rolls at the first pin's side, then at what stands.</summary>
[Plays("12_BOWLING")]
internal sealed class BowlingPerson(Seat seat) : Person(seat)
{
    private const float Pocket = 0.3f;

    private static ControllerBowling Bowling => Game.Get<ControllerBowling>()!;

    public override bool CanAct => base.CanAct && !Bowling.pallaLanciata && IsMine(Bowling.turno);

    protected override float Thinking => 0.5f;

    protected override void Choose()
    {
        var ball = Bowling.pallaRigid.Transform.Position;
        var standing = Bowling.PrendiBirilliInPiedi();
        var x = Bowling.tiro == 0 || standing.Count == 0 ? Pocket : Random.Pick(standing).Transform.Position.X;
        Hand.Drag(Place(-0.5f), Place(2));

        Vector2 Place(float ahead) => Camera.Main!.WorldToScreen(new Vector3(x, 0, ball.Z + ahead));
    }
}
