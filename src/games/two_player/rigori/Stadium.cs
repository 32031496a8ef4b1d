namespace Corvane.Lumira.Rigori;

/// <summary>All that answers to a kick: the net, the crowd and the air.</summary>
public sealed class Stadium : Component
{
    public Net Net { get; set; } = null!;

    public Spectators[] Rows { get; set; } = [];

    public Transform Ball { get; set; } = null!;

    public Camera telecamera { get; set; } = null!;

    public int BurstOrder { get; set; }

    public AudioClip BreathSound { get; set; } = null!;

    public AudioClip NetSound { get; set; } = null!;

    public AudioClip suonoOvazione { get; set; } = null!;

    public AudioClip suonoFischio { get; set; } = null!;

    /// <summary>The crowd marvels at a save.</summary>
    public AudioClip WonderSound { get; set; } = null!;

    /// <summary>The crowd regrets a shot that goes wide.</summary>
    public AudioClip PitySound { get; set; } = null!;

    public void HoldBreath() => BreathSound.Play();

    public void React(bool isGoal, bool isSaved)
    {
        if (!isGoal)
        {
            suonoFischio.Play();
            (isSaved ? WonderSound : PitySound).Play();
            return;
        }

        Net.Bulge(Ball.Position);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Ball.Position, Color.Black, 0.75f, BurstOrder);
        telecamera.Push(new Vector2(0, 1));
        NetSound.Play();
        suonoOvazione.Play();
        for (var i = 0; i < Rows.Length; i++) TarselTween.DelayedCall(Rows[i].Owner, Rows[i].Wave, 0.04f * i);
    }
}
