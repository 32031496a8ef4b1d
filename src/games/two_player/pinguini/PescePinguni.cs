using System.Collections;

namespace Corvane.Lumira.Pinguini;

/// <summary>A fish that jumps out of the hole and flops about on the ice until somebody has it.</summary>
public sealed class PescePinguni : Component
{
    private const float JumpHeight = 4;
    private const float FlopHeight = 0.8f;
    private const float FlopTime = 0.3f;

    /// <summary>How small it is when a beak closes over it.</summary>
    private const float Swallowed = 0.3f;

    private const int FlyingOrder = 30;

    /// <summary>The largest turn while it flies and while it flops, in degrees.</summary>
    private const float Somersault = 300;
    private const float Flop = 90;

    private static readonly Vector2 Pauses = new(0.3f, 1);

    private readonly List<Tween> moves = [];
    private Sequence? saltellando;
    private float timerSaltello;
    private float sogliaTimerSaltello = 1;

    /// <summary>Lies on the ice and can be caught.</summary>
    public bool isEdibile { get; private set; }

    /// <summary>What jumps and turns.</summary>
    public SceneObject mesh { get; set; } = null!;

    public Figure Look { get; set; } = null!;

    public AudioClip FlopSound { get; set; } = null!;

    /// <param name="velocita">Seconds that the flight takes.</param>
    public void Lancia(Vector2 posizioneArrivo, float velocita) => Run(Fly(posizioneArrivo, velocita));

    /// <summary>It disappears in somebody's beak.</summary>
    public void Preso(PenguinLook eater)
    {
        isEdibile = false;
        saltellando?.Stop();
        CancellaTween();
        eater.Gulp();
        Run(Disappear(eater));
    }

    protected override void OnFrame()
    {
        if (!isEdibile) return;
        timerSaltello += Clock.Delta;
        if (timerSaltello < sogliaTimerSaltello) return;
        timerSaltello = 0;
        sogliaTimerSaltello = Randomness.Range(Pauses);
        saltellando = Run(Saltella());
    }

    private IEnumerator Fly(Vector2 place, float time)
    {
        CancellaTween();
        var order = Look.SortingOrder;
        Look.SortingOrder = FlyingOrder;
        TarselTween.Muovi(Owner, place.ToVector3(), time).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
        Jump(JumpHeight, Somersault, scale: 1.5f, time);
        yield return Wait.Seconds(time);
        Look.SortingOrder = order;
        isEdibile = true;
    }

    private IEnumerator Disappear(PenguinLook eater)
    {
        var start = Transform.Position;
        for (var time = 0f; time < PenguinLook.GulpTime; time += Clock.Delta)
        {
            var share = time / PenguinLook.GulpTime;
            Transform.Position = Vector3.Lerp(start, eater.Mouth.Position, share);
            Transform.LocalScale = new Vector3(float.Lerp(1, Swallowed, share));
            yield return null;
        }

        Transform.LocalScale = Vector3.One;
        Owner.Active = false;
    }

    private IEnumerator Saltella()
    {
        CancellaTween();
        Jump(FlopHeight, Flop, scale: 1.2f, FlopTime);
        yield return Wait.Seconds(FlopTime);
        FlopSound.Play(randomPitch: 0.1f, volume: 0.3f);
    }

    private void Jump(float height, float turn, float scale, float time)
    {
        moves.Add(TarselTween.Punch(mesh, scale, tempo: time));
        moves.Add(TarselTween.Salta(mesh, new Vector3(0, height, 0), time).SetLocalCoordinate());
        moves.Add(TarselTween.RuotaZ(mesh, Randomness.Range(-turn, turn), time).SetLocalCoordinate());
    }

    private void CancellaTween()
    {
        foreach (var move in moves) move.Cancella();
        moves.Clear();
        mesh.Transform.LocalPosition = Vector3.Zero;
        mesh.Transform.LocalScale = Vector3.One;
    }
}
