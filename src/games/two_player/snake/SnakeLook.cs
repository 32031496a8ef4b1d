using System.Collections;

namespace Corvane.Lumira.Snake;

/// <summary>What is seen of a snake. When it has crashed, it unravels from its tail, and only its hat is left.</summary>
public sealed class SnakeLook : Component
{
    /// <summary>Seconds in which a piece unravels.</summary>
    public const float UnravelTime = 0.05f;

    private const float PopTime = 0.5f;
    private const float HatHeight = 0.33f;

    /// <summary>Pieces that have not unravelled.</summary>
    private float left = float.PositiveInfinity;

    public Snake Snake { get; set; } = null!;

    public Figure Head { get; set; } = null!;

    public SceneObject Hat { get; set; } = null!;

    /// <summary>Turns with the snake: its tongue, and what it looks at.</summary>
    public Transform Compass { get; set; } = null!;

    public Transform Tail { get; set; } = null!;

    public Yarn Yarn { get; set; } = null!;

    public WoundScarf Wound { get; set; } = null!;

    public Particles Burst { get; set; } = null!;

    private SceneObject Face => Head.Transform.Parent!.Owner;

    public void Appear()
    {
        left = float.PositiveInfinity;
        Compass.Owner.Active = true;
        TarselTween.Scala(Face, 1, PopTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        TarselTween.MuoviY(Hat, HatHeight, PopTime).SetLocalCoordinate().SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Unravel()
    {
        Head.Eyes.Mood = Mood.Ouch;
        Burst.Play();
        Run(Unravelling());
    }

    protected override void OnCreated() => Hat.Transform.LocalPosition = new Vector3(0, HatHeight, 0);

    protected override void OnLateFrame()
    {
        Compass.Angle = Rotations.Of(Snake.Heading) - 90;
        Stitch? last = null;
        for (var i = 0; i < Snake.listaPezziAggiunti.Count; i++)
        {
            var piece = Snake.listaPezziAggiunti[i];
            piece.Show(Math.Clamp(left - i, 0, 1));
            if (piece.IsSeen) last = piece;
        }

        Tail.Owner.Active = last is not null;
        if (last is not null) (Tail.Position2D, Tail.Angle) = last.End;
    }

    private IEnumerator Unravelling()
    {
        Yarn.Pull(Tail);
        for (left = Snake.listaPezziAggiunti.Count; left > 0; left -= Clock.Delta / UnravelTime) yield return null;
        Yarn.Let();
        Compass.Owner.Active = false;
        TarselTween.Scala(Face, 0, 2 * UnravelTime);
        TarselTween.MuoviY(Hat, 0, 4 * UnravelTime).SetLocalCoordinate();
    }
}
