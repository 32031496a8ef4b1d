namespace Corvane.NPlayers.Collapse;

/// <summary>A cup of corn. One kernel dozes, two look round, three tremble over the fire.</summary>
public sealed class CollapseBoardPiece : Component
{
    private const float Trembling = 0.04f;
    private const float Swelling = 0.3f;
    private const float TimeToGrow = 0.15f;

    /// <summary>Where its kernels lie when there are one, two or three of them.</summary>
    private static readonly Vector2[][] KernelPlaces =
    [
        [new(0, 0.44f)],
        [new(-0.2f, 0.41f), new(0.2f, 0.41f)],
        [new(0, 0.52f), new(-0.29f, 0.38f), new(0.29f, 0.38f)],
    ];

    /// <summary>It grows with them.</summary>
    private static readonly float[] Sizes = [0.74f, 0.9f, 1.08f];

    private Side? side;

    public PerSide<Figure> Looks { get; set; } = null!;

    public SceneObject Body { get; set; } = null!;

    public SceneObject[] Kernels { get; set; } = [];

    public Shaker Nerves { get; set; } = null!;

    /// <summary>Burns below one that can burst with the next kernel.</summary>
    public SceneObject Fire { get; set; } = null!;

    /// <summary>It could be taken with the rival's next move.</summary>
    public SceneObject Sweat { get; set; } = null!;

    private Figure Look => Looks[side!.Value];

    /// <param name="threat">What could take it over: it doesn't sleep beside that.</param>
    public void Show(Side side, int number, Transform? threat)
    {
        var isTaken = this.side == side.Other;
        this.side = side;
        Looks[side.Other].Owner.Active = false;
        Looks[side].Owner.Active = true;
        var kernels = Math.Min(number, Kernels.Length);
        for (var i = 0; i < Kernels.Length; i++)
        {
            Kernels[i].Active = i < kernels;
            if (i < kernels) Kernels[i].Transform.LocalPosition = new Vector3(KernelPlaces[kernels - 1][i], 0);
        }

        TarselTween.Scala(Body, Sizes[kernels - 1], TimeToGrow);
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
