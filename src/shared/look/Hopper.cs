using System.Collections;

/// <summary>A piece that hops from place to place. It stays on the ground itself, with its shadow; what is seen of it jumps.</summary>
public sealed class Hopper : Component
{
    /// <summary>What jumps: a part of the piece, such as its figure.</summary>
    public SceneObject Look { get; set; } = null!;

    /// <summary>To be awaited, once for each place on a longer way.</summary>
    public IEnumerator HopTo(Vector3 place, float seconds, float height = 0.5f)
    {
        // It may still hop for joy, or to be chosen.
        TarselTween.Cancella(Look, TweenKind.Muovi);
        var start = Transform.Position;
        for (var time = 0f; time < seconds; time += Clock.Delta)
        {
            var share = time / seconds;
            Transform.Position = Vector3.Lerp(start, place, share);
            Look.Transform.LocalPosition = new Vector3(0, 4 * height * share * (1 - share), 0);
            yield return null;
        }

        Transform.Position = place;
        Look.Transform.LocalPosition = Vector3.Zero;
    }
}
