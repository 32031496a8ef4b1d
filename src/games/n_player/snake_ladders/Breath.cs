using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>What a traveller blows at the other one while it waits. It changes nothing but their mood.</summary>
public sealed class Breath : Component
{
    private const float FlightTime = 0.3f;
    private const float SmallestSize = 0.4f;

    private static readonly Vector3 ToMouth = new(0, 0.3f, 0);

    public SnakeLaddersPiece Blower { get; set; } = null!;

    public SceneObject Puff { get; set; } = null!;

    public AudioClip Sound { get; set; } = null!;

    public void Blow(SnakeLaddersPiece other)
    {
        if (Puff.Active) return;
        Puff.Active = true;
        Blower.Figure.Squash();
        Sound.Play(randomPitch: 0.15f);
        Run(Fly(other));
    }

    private IEnumerator Fly(SnakeLaddersPiece other)
    {
        for (var time = 0f; time < FlightTime; time += Clock.Delta)
        {
            var share = time / FlightTime;
            Puff.Transform.Position = Vector3.Lerp(Blower.Transform.Position, other.Transform.Position, share) + ToMouth;
            Puff.Transform.LocalScale = new Vector3(float.Lerp(SmallestSize, 1, share));
            yield return null;
        }

        Puff.Active = false;
        other.Sway(MathF.Sign(other.Transform.Position.X - Blower.Transform.Position.X));
    }
}
