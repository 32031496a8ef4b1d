namespace Corvane.NPlayers.GolfFootball;

/// <summary>He hates footballers, and drags his green away like a rug.</summary>
public sealed class Greenkeeper : Component
{
    private const float Reach = 1.05f;
    private const float PitchOfRage = 0.06f;

    private int goals;

    public Figure Figure { get; set; } = null!;

    public SceneObject Flag { get; set; } = null!;

    public AudioClip Grunt { get; set; } = null!;

    /// <summary>He pulls from the side to which the green goes.</summary>
    public void Tug(int way, float seconds)
    {
        TarselTween.MuoviX(Figure.Owner, way * Reach, 0.15f).SetLocalCoordinate().SetCancellaTweenSimili();
        Figure.Squash();
        TarselTween.DelayedCall(Owner, Figure.Squash, seconds / 2);
    }

    /// <summary>Another ball in his hole.</summary>
    public void Rage()
    {
        Figure.Eyes.Show(Mood.Ouch, 0.8f);
        TarselTween.Salta(Figure.Owner, new Vector3(0, 0.5f, 0), 0.35f).SetLocalCoordinate();
        Grunt.Play(pitch: 1 + PitchOfRage * goals++);
        TarselTween.RuotaZ(Flag, 360, 0.5f).SetAdditivo();
    }
}
