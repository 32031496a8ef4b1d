namespace Corvane.NPlayers.Collapse;

/// <summary>A cup of corn. One kernel dozes, two look round, three tremble over the fire.</summary>
public sealed class Cup : Component
{
    private const float Trembling = 0.04f;
    private const float Swelling = 0.3f;

    private int side = -1;

    /// <summary>Red's look, then blue's.</summary>
    public Figure[] Looks { get; set; } = [];

    public SceneObject[] Kernels { get; set; } = [];

    public Shaker Nerves { get; set; } = null!;

    /// <summary>Burns below one that can burst with the next kernel.</summary>
    public SceneObject Fire { get; set; } = null!;

    /// <summary>It could be taken with the rival's next move.</summary>
    public SceneObject Sweat { get; set; } = null!;

    private Figure Look => Looks[side];

    /// <param name="side">0 for red, 1 for blue.</param>
    /// <param name="threat">What could take it over: it doesn't sleep beside that.</param>
    public void Show(int side, int number, Transform? threat)
    {
        var isTaken = this.side >= 0 && this.side != side;
        this.side = side;
        for (var i = 0; i < Looks.Length; i++) Looks[i].Owner.Active = i == side;
        for (var i = 0; i < Kernels.Length; i++) Kernels[i].Active = i < number;
        Look.Eyes.Mood = number == 1 && threat is null ? Mood.Asleep : Mood.Awake;
        Look.Eyes.Target = threat;
        if (isTaken) Look.Eyes.Show(Mood.Ouch);
        Look.Stretch = number > Kernels.Length ? Swelling : 0;
        Nerves.intensitaCostante = number >= Kernels.Length ? Trembling : 0;
        Fire.Active = number >= Kernels.Length;
        Sweat.Active = threat is not null;
    }

    public void Squash() => Look.Squash();

    public void Rejoice() => Look.Rejoice(0.25f);
}
