namespace Corvane.Lumira.Spade;

/// <content>What the blades meet on their way from frame to frame.</content>
public sealed partial class ControllerSpade
{
    /// <summary>Parts of a frame. In each of them a blade moves by less than its width, so that it jumps over nothing.</summary>
    private const int Steps = 8;

    protected override void OnLateFrame()
    {
        foreach (var sword in spade) sword.lama.Advance();
        for (var step = 1; step <= Steps; step++)
        {
            foreach (var sword in spade)
            {
                if (sword.lama.Enabled) FindContact(sword, (float)step / Steps);
            }
        }
    }

    private void FindContact(Spada sword, float share)
    {
        foreach (var other in spade)
        {
            if (other.giocatore == sword.giocatore || !other.lama.Enabled || sword.lama.Meets(other.lama, share) is not { } place) continue;
            sword.Rompi();
            other.Rompi();
            Clang.Play(place);
            telecamera.Shake(0.5f);
            return;
        }

        foreach (var seaLion in SeaLions)
        {
            if (seaLion.Side == sword.giocatore.Side || !sword.lama.Reaches(seaLion.Transform.Position2D, seaLion.TargetRadius, share)) continue;
            sword.Stick(share);
            BersaglioColpito(seaLion, sword);
            return;
        }
    }
}
