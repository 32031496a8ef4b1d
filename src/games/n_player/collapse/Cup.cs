namespace Corvane.NPlayers.Collapse;

/// <summary>A cup of corn. One kernel dozes, two look round, three tremble.</summary>
public sealed class Cup : Component
{
    private const float Trembling = 0.035f;

    /// <summary>Red's look, then blue's.</summary>
    public Figure[] Looks { get; set; } = [];

    public SceneObject[] Kernels { get; set; } = [];

    public Shaker Nerves { get; set; } = null!;

    /// <summary>It could be taken with the rival's next move.</summary>
    public SceneObject Sweat { get; set; } = null!;

    private Figure Look => Looks[0].Owner.Active ? Looks[0] : Looks[1];

    public void Show(int side, int number, bool isThreatened)
    {
        for (var i = 0; i < Looks.Length; i++) Looks[i].Owner.Active = i == side;
        for (var i = 0; i < Kernels.Length; i++) Kernels[i].Active = i < number;
        Look.Eyes.Mood = number == 1 ? Mood.Asleep : Mood.Awake;
        Nerves.intensitaCostante = number >= 3 ? Trembling : 0;
        Sweat.Active = isThreatened;
    }

    public void Squash() => Look.Squash();

    public void Rejoice() => Look.Rejoice(0.25f);
}
