using System.Collections;

namespace Corvane.Lumira.Robot;

/// <summary>A toaster that fires toast.</summary>
public sealed class TorrettaCannone : Component
{
    /// <summary>Seconds in which it pops up and looks around.</summary>
    private const float WarmUp = 0.5f;

    private bool isAnimando;
    private bool isAcceso;
    private float timerSparo;

    /// <summary>Seconds between two shots.</summary>
    public float sogliaSparo { get; set; }

    public Template prefabProiettile { get; set; } = null!;

    /// <summary>The toast leaves it along its up axis.</summary>
    public Transform boccaCannone { get; set; } = null!;

    public Figure Look { get; set; } = null!;

    public AudioClip suonoCannone { get; set; } = null!;

    public void WakeUp()
    {
        Look.Eyes.Mood = Mood.Awake;
        Look.Squash();
    }

    public void Accendi()
    {
        if (!isAnimando && !isAcceso) Run(CoroutineAccendi());
    }

    public void Spegni()
    {
        isAcceso = false;
        Look.Eyes.Mood = Mood.Asleep;
    }

    protected override void OnFrame()
    {
        if (!isAcceso) return;
        timerSparo += Clock.Delta;
        if (timerSparo < sogliaSparo) return;
        timerSparo %= sogliaSparo;
        Spara();
    }

    private IEnumerator CoroutineAccendi()
    {
        isAnimando = true;
        timerSparo = 0;
        WakeUp();
        yield return Wait.Seconds(WarmUp);
        isAcceso = true;
        isAnimando = false;
    }

    private void Spara()
    {
        Look.Squash();
        suonoCannone.Play(randomPitch: 0.05f);
        prefabProiettile.Instantiate(Transform.Parent!.Owner, toast =>
        {
            toast.Transform.Position = boccaCannone.Position;
            toast.Get<ProiettileTorrettaCannone>()!.Way = Rotations.Direction(boccaCannone.Angle + 90);
        });
    }
}
