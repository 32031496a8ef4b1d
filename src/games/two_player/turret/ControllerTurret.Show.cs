namespace Corvane.Lumira.Turret;

/// <summary>What the match shows and lets be heard.</summary>
public sealed partial class ControllerTurret
{
    /// <summary>The drifting things differ in speed, each by one such step; the first has five.</summary>
    private const int SlowestItem = 5;

    public AudioClip shootSound { get; set; } = null!;
    public AudioClip bounceSound { get; set; } = null!;
    public AudioClip turretHit { get; set; } = null!;
    public AudioClip turretDistroyed { get; set; } = null!;
    public AudioClip BulletExplosion { get; set; } = null!;
    public AudioSource windSource { get; set; } = null!;

    /// <summary>From the weakest wind to the strongest.</summary>
    public float[] windVolumeLowMidHigh { get; set; } = [];

    public SceneObject windText { get; set; } = null!;
    public SceneObject noWindText { get; set; } = null!;
    public SceneObject[] rightWindUiImages { get; set; } = [];
    public SceneObject[] leftWindUiImages { get; set; } = [];

    /// <summary>Where what drifts to the right leaves, and comes in again on the other side.</summary>
    public Transform rightEndBackGroundMovingObjects { get; set; } = null!;

    public Transform leftEndBackGroundMovingObjects { get; set; } = null!;
    public Transform[] backgroundMovingObject { get; set; } = [];
    public float backgroundMovingMultiplier { get; set; }

    /// <summary>Shows before the first shot what today's ball does.</summary>
    public SceneObject startInfo { get; set; } = null!;

    /// <summary>The part of it for each kind of ball.</summary>
    public Dictionary<BulletTurret.BulletTypes, SceneObject> StartInfos { get; set; } = [];

    /// <summary>Whose wool the hill is.</summary>
    public Alpaca Alpaca { get; set; } = null!;

    /// <summary>The wind as a share of the strongest there is.</summary>
    private float WindShare => MathF.Abs(Wind) / windHardMinMax.Y;

    /// <summary>Everybody looks at a new ball.</summary>
    public void Watch(BulletTurret bullet)
    {
        foreach (var eyes in (ReadOnlySpan<Eyes>)[Alpaca.Eyes, redTurret.Figure.Eyes, blueTurret.Figure.Eyes]) eyes.Target = bullet.Transform;
    }

    private void SetWindUi()
    {
        foreach (var arrow in leftWindUiImages.Concat(rightWindUiImages)) arrow.Active = false;
        var count = (int)MathF.Round(WindShare * rightWindUiImages.Length);
        foreach (var arrow in (Wind > 0 ? rightWindUiImages : leftWindUiImages).Take(count)) arrow.Active = true;
        windText.Active = count > 0;
        noWindText.Active = count == 0;
    }

    private void PlayWind()
    {
        var volume = (int)MathF.Round(WindShare * windVolumeLowMidHigh.Length);
        windSource.Volume = windVolumeLowMidHigh[Math.Clamp(volume, 0, windVolumeLowMidHigh.Length - 1)];
    }

    private void MoveBackgroundItems()
    {
        var (left, right) = (leftEndBackGroundMovingObjects.Position.X, rightEndBackGroundMovingObjects.Position.X);
        for (var i = 0; i < backgroundMovingObject.Length; i++)
        {
            var item = backgroundMovingObject[i];
            var x = item.Position.X + Clock.Delta * backgroundMovingMultiplier * Wind * (i + SlowestItem);
            if (Wind >= 0 && x > right) x = left;
            else if (Wind < 0 && x < left) x = right;
            item.Position = new Vector3(x, item.Position.Y, 0);
        }
    }

    private void Celebrate(PlayerTurret hit)
    {
        gameCamera.Shake(checkForWinner ? 1 : 0.6f);
        var colors = hit.enemy.player.Side.Colors;
        Effects.FloatingText(hit.Transform.Position + new Vector3(0, 4, 0), "+1", colors, 5);
        hit.enemy.Figure.Eyes.Show(Mood.Hooray, 1);
    }

    /// <summary>The winner hops, unless it is a tie, and all wool that is left falls off.</summary>
    private void ShowEnd()
    {
        if (Leader is { } winner) (winner == Side.Red ? redTurret : blueTurret).Figure.Rejoice(0.5f);
        Alpaca.Undress();
    }
}
