/// <summary>Marks the square of whatever is in hand, and both squares of the last move.</summary>
public sealed class MoveMarks : Component
{
    internal SceneObject Hand { get; set; } = null!;

    internal SceneObject From { get; set; } = null!;

    internal SceneObject To { get; set; } = null!;

    public void TakeUp(Vector3 place) => Show(Hand, place);

    public void PutDown() => Hand.Scompari();

    public void Move(Vector3 from, Vector3 to)
    {
        PutDown();
        Show(From, from);
        Show(To, to);
    }

    private static void Show(SceneObject mark, Vector3 place)
    {
        mark.Transform.Position = place;
        mark.Appari();
    }
}
