/*
 * Plays the fall in place of the riding baker: Begin swaps the riders for this object and starts
 * the tweens, Land follows when the cake arrives, and End swaps them back. OnCreated must have run
 * before Begin, because it notes where the cake belongs.
 */
namespace Corvane.NPlayers.Wheelie;

/// <summary>The baker lands behind his moped, and the cake on the baker.</summary>
public sealed class Crash : Component
{
    private const float FallTime = 0.13f;
    private const float CakeTime = 0.3f;

    /// <summary>Nearly upright, on its end.</summary>
    private const float MopedAngle = 86;
    private const float MopedHeight = 1.05f;

    /// <summary>What the moped loses: its baker, and his cake.</summary>
    public SceneObject Riders { get; set; } = null!;

    public Transform Moped { get; set; } = null!;

    public Figure Baker { get; set; } = null!;

    public Transform Cake { get; set; } = null!;

    public SceneObject Hat { get; set; } = null!;

    public SceneObject Puddle { get; set; } = null!;

    public Particles Cream { get; set; } = null!;

    public Gull Gull { get; set; } = null!;

    public AudioClip Splat { get; set; } = null!;

    public bool IsOn { get; private set; }

    /// <summary>
    /// Noted once in OnCreated, since each Drop moves the cake away from it.
    /// </summary>
    private Vector3 CakePlace { get; set; }

    public void Begin()
    {
        Show(true);
        // Hidden again for every crash, until Land shows it.
        Puddle.Active = false;
        TarselTween.RuotaZ(Moped.Owner, MopedAngle, FallTime);
        TarselTween.MuoviY(Moped.Owner, MopedHeight, FallTime).SetLocalCoordinate();
        Drop(Baker.Transform, Vector3.Zero, 1.3f, FallTime);
        Drop(Cake, CakePlace, 2.6f, CakeTime);
        Drop(Hat.Transform, new Vector3(-1.3f, 0.15f, 0), 2.2f, CakeTime);
        // Waits for the cake and the hat, which take 0.3 seconds; the baker is down after 0.13 and
        // gets his squash only when they hit him.
        TarselTween.DelayedCall(Owner, Land, CakeTime);
    }

    public void End()
    {
        Show(false);
        // Takes back the lift to 1.05 that Begin gave it.
        Moped.LocalPosition = Vector3.Zero;
    }

    protected override void OnCreated()
    {
        CakePlace = Cake.LocalPosition;
        Show(false);
    }

    private void Land()
    {
        Puddle.Active = true;
        Baker.Squash();
        Baker.Eyes.Show(Mood.Ouch, 2);
        Cream.Play();
        Splat.Play();
        Gull.Laugh();
    }

    private void Show(bool isOn)
    {
        // The two are always opposite, so the baker is never seen both on his moped and behind it.
        IsOn = Owner.Active = isOn;
        Riders.Active = !isOn;
    }

    private static void Drop(Transform thing, Vector3 place, float height, float seconds)
    {
        // Starts straight above its place: the hat, at 0.15 with a height of 2.2, falls from 2.35.
        thing.LocalPosition = place + new Vector3(0, height, 0);
        TarselTween.Muovi(thing.Owner, place, seconds).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
    }
}
