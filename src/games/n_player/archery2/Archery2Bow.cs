using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>The one bow. It has a face, and the colour and the form of whoever shoots.</summary>
public sealed class Archery2Bow : Component
{
    private const float Quickness = 0.03f;
    private const float Bending = 16;
    private const float PullLength = 0.4f;
    private const float Stretching = 0.12f;

    private float pull;

    public PerSide<Sprite> Bodies { get; set; } = null!;

    public PerSide<Sprite> LimbPictures { get; set; } = null!;

    public Figure Archer { get; set; } = null!;

    public SpriteRenderer[] Limbs { get; set; } = [];

    /// <summary>Where the string is tied.</summary>
    public Transform[] Tips { get; set; } = [];

    public LineRenderer BowString { get; set; } = null!;

    /// <summary>Holds the arrow, on the middle of the string.</summary>
    public Transform _arrowPlaceholder { get; set; } = null!;

    public float _pullAnimationDuration { get; set; } = 1;

    /// <summary>Creaks while it is drawn.</summary>
    public AudioSource AudioSource { get; set; } = null!;

    public Player CurrentPlayer { get; private set; }

    public void SetPlayer(Player player)
    {
        CurrentPlayer = player;
        Archer.Body.Sprite = Bodies[player.Side];
        foreach (var limb in Limbs) limb.Sprite = LimbPictures[player.Side];
        Archer.Eyes.Head = player.Side.Head;
    }

    /// <summary>Turns slowly. To be called in every frame.</summary>
    public void LookAt(Vector3 point)
    {
        var angle = Rotations.Of((point - Transform.Position).ToVector2()) - 90;
        Transform.Angle += Rotations.Difference(Transform.Angle, angle) * Quickness;
    }

    public void PlayPullAnimation()
    {
        AudioSource.Play();
        Pull(1, _pullAnimationDuration, TipoCurvaAnimazione.Smooth);
    }

    public void PlayReleaseAnimation() => LetGo(0.25f, TipoCurvaAnimazione.BackOut);

    public void ResetAnimation() => LetGo(0.3f, TipoCurvaAnimazione.Smooth);

    protected override void OnCreated() => Show(0);

    protected override void OnLateFrame() => BowString.SetPoints(ToBow(Tips[0]), _arrowPlaceholder.LocalPosition, ToBow(Tips[1]));

    private Vector3 ToBow(Transform tip) => Transform.ToLocal(tip.Position);

    private void LetGo(float seconds, TipoCurvaAnimazione curve)
    {
        AudioSource.Stop();
        Pull(0, seconds, curve);
    }

    private void Pull(float share, float seconds, TipoCurvaAnimazione curve) =>
        TarselTween.Valore(Owner, pull, share, seconds).SetCancellaTweenSimili().SetCurvaAnimazione(curve).SetOnUpdate((float value) => Show(value));

    private void Show(float value)
    {
        pull = value;
        foreach (var limb in Limbs) limb.Transform.LocalAngle = -Bending * pull;
        Archer.Stretch = -Stretching * pull;
        _arrowPlaceholder.LocalPosition = new Vector3(0, Transform.ToLocal(Tips[0].Position).Y - PullLength * pull, 0);
    }
}
