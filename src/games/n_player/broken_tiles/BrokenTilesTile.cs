using System.Collections;

namespace Corvane.NPlayers.BrokenTiles;

/// <summary>An ice cube. As long as somebody stands on it, it cracks a little more; in the end it shakes, and breaks.</summary>
public sealed class BrokenTilesTile : Component
{
    private const float LastStepVolume = 0.45f;

    /// <summary>One look for each state. The last one is that of a broken cube.</summary>
    public SceneObject[] tileStates { get; set; } = [];

    /// <summary>Seconds from one state to the next.</summary>
    public float breakDuration { get; set; }

    public Shaker shaker { get; set; } = null!;

    public Particles onStepParticle { get; set; } = null!;

    /// <summary>What is heard when it leaves a state: the later, the more urgent.</summary>
    public AudioClip[] onTileStepSound { get; set; } = [];

    public AudioClip onTileBreakSound { get; set; } = null!;

    public Action Broke { get; set; } = null!;

    public int state { get; private set; }

    /// <summary>It goes to the next state, whether somebody stays on it or not.</summary>
    public bool isBreaking { get; private set; }

    public bool isBroken => state == tileStates.Length - 1;

    /// <summary>It shakes, and nothing holds it any more.</summary>
    public bool IsGivingWay => shaker.Enabled;

    /// <summary>Somebody stands on it.</summary>
    public void ReceivePlayerStep()
    {
        if (isBreaking || isBroken) return;
        isBreaking = true;
        onTileStepSound[state].Play(randomPitch: 0.04f, volume: LastStepVolume * (state + 1) / onTileStepSound.Length);
        Run(BreakTileRoutine());
    }

    /// <summary>It breaks no further.</summary>
    public void Freeze()
    {
        StopSequences();
        shaker.Disattiva();
    }

    private IEnumerator BreakTileRoutine()
    {
        var isLast = state == tileStates.Length - 2;
        if (isLast) shaker.Attiva();
        else GoOn();
        yield return Wait.Seconds(breakDuration);
        isBreaking = false;
        if (!isLast) yield break;
        shaker.Disattiva();
        GoOn();
        onTileBreakSound.Play(randomPitch: 0.04f);
        Broke();
    }

    private void GoOn()
    {
        tileStates[state].Active = false;
        tileStates[++state].Active = true;
        onStepParticle.Play();
    }
}
