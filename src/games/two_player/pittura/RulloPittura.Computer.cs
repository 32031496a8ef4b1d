namespace Corvane.Lumira.Pittura;

/// <content>The computer's roller: it chooses a way every now and then, and keeps it until the next time.</content>
public sealed partial class RulloPittura
{
    /// <summary>Seconds between two choices of the strongest computer; the weakest one takes a second more.</summary>
    private const float ShortestChoice = 0.5f;

    /// <summary>How far it misses a tin.</summary>
    private const float Sloppiness = 0.2f;

    /// <summary>How far it looks ahead, in steps of that length.</summary>
    private const float Foresight = 3.5f;
    private const float Step = 0.7f;

    private Vector2 direzioneRandom = -Vector2.UnitY;
    private float timerCPU;

    /// <summary>Ways among which it takes the best one.</summary>
    private int Looks => controller.impostazioneDifficolta.Pick(1, 2, 4);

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
        if (controller.powerUpInCampo) return Vector2.Normalize(controller.powerUp.Transform.Position2D - place) + Randomness.InsideCircle(Sloppiness);
        return controller.boxPowerUp.IsPositionInside(Transform.Position)
            ? Enumerable.Range(0, Looks).Select(static _ => Rotations.Direction(Randomness.Range(0f, 360f))).MaxBy(ToBePainted)
            : -Vector2.Normalize(place);
    }

    /// <summary>How much of the floor lies that way and doesn't have its colour yet.</summary>
    private int ToBePainted(Vector2 way)
    {
        var count = 0;
        for (var ahead = Step; ahead <= Foresight; ahead += Step)
        {
            var place = myRigid.Position + ahead * way;
            if (controller.boxPowerUp.IsPositionInside(place.ToVector3()) && controller.scriptCheDisegna.ColorAt(place) != controller.coloreBlu) count++;
        }

        return count;
    }
}
