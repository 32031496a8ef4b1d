namespace Corvane.Lumira.Minigolf;

/// <summary>A finger pulls back from the ball and lets go.</summary>
public sealed partial class ControllerMinigolf
{
    public PullAim Aim { get; set; } = null!;

    /// <summary>What a side can putt now.</summary>
    public IEnumerable<SceneObject> GetChoices(Side side) => canTap && Turn == side ? [Armadillo.Owner] : [];

    public void PrendiPallina(Tocco touch)
    {
        if (canTap && touch.beganOnGameObject) pallinaPresa = true;
    }

    public void MuoviDito(Tocco touch)
    {
        // The pull may have begun before the ball was in its place.
        if (touch.hasDragged) PrendiPallina(touch);
        if (pallinaPresa) Aim.Show(touch.posizioneWorld.ToVector2() - pallinaRigid.Position);
    }

    public void LasciaPallina(Tocco touch)
    {
        if (!pallinaPresa) return;
        pallinaPresa = false;
        Aim.Hide();
        if (!touch.wasTakenAway) Lancia(touch.posizioneWorld.ToVector2());
    }
}
