/// <summary>Moves its object along a vector from where it stands or, when there are two, between markers.</summary>
public sealed class Muovi : CyclicAnimation
{
    private Vector3 start;

    public Vector3 vettoreMovimento { get; set; }

    public Transform? puntoIniziale { get; set; }

    public Transform? puntoFinale { get; set; }

    protected override void TakeStart() => start = Transform.LocalPosition;

    protected override void Show(float value)
    {
        if (puntoIniziale is not null && puntoFinale is not null) Transform.Position = Vector3.Lerp(puntoIniziale.Position, puntoFinale.Position, value);
        else Transform.LocalPosition = start + vettoreMovimento * value;
    }
}
