namespace Corvane.Lumira.Pittura;

/// <content>The computer's roller: it chooses a way every now and then, and keeps it until the next time.</content>
public sealed partial class RulloPittura
{
    /// <summary>Seconds between two choices of the strongest computer; the weakest one takes a second more.</summary>
    private const float ShortestChoice = 0.5f;

    /// <summary>How far it misses a tin.</summary>
    private const float Sloppiness = 0.2f;

    private Vector2 direzioneRandom = -Vector2.UnitY;
    private float timerCPU;

    private void Guida()
    {
        timerCPU += Clock.Delta;
        if (timerCPU > controller.difficoltaCalcolataInversa + ShortestChoice)
        {
            timerCPU = 0;
            direzioneRandom = ScegliDirezione();
        }

        Muovi(direzioneRandom);
    }

    private Vector2 ScegliDirezione()
    {
        var place = myRigid.Position;
        if (controller.powerUpInCampo) return Vector2.Normalize(controller.powerUp.Transform.Position2D - place + Randomness.InsideCircle(Sloppiness));
        return controller.boxPowerUp.IsPositionInside(Transform.Position) ? Rotations.Direction(Randomness.Range(0f, 360f)) : -Vector2.Normalize(place);
    }
}
