/*
 * Slides an acorn to its place while its look hops above it, both over the same time.
 */
namespace Corvane.NPlayers.Mancala;

public sealed class Acorn : Component
{
    private const float HopHeight = 0.6f;

    /// <summary>What is seen of it, which hops while it travels.</summary>
    public SceneObject Look { get; set; } = null!;

    public void Fly(Vector3 place, float seconds, Action landed)
    {
        TarselTween.Cancella(Owner);
        TarselTween.Cancella(Look);
        // A hop cut short can leave the look in mid-air, so it starts again from the ground.
        Look.Transform.LocalPosition = Vector3.Zero;
        TarselTween.Salta(Look, new Vector3(0, HopHeight, 0), seconds).SetLocalCoordinate();
        TarselTween.Muovi(Owner, place, seconds).SetOnComplete(landed);
    }
}
