namespace Corvane.FerrowShared;

/// <summary>Builds what tells of levels.</summary>
public static class LevelLook
{
    private const float CheeringTime = 1.2f;

    /// <summary>Adds the banner, hidden until it appears.</summary>
    public static NextLevelTransition AddNextLevelTransition(this SceneObject screen)
    {
        var banner = screen.AddPart("Next level", 0, 0, 620, 170);
        banner.Active = false;
        banner.AddPlate(Palette.Sun.Base, 60, Palette.Sun.Lip, 10).LightColor = Palette.Sun.Light;
        var label = banner.AddPart("Text", 0, 0, 560, 120).AddLabel("", 58, FontWeight.Bold);
        label.MinSize = 30;
        label.Wraps = false;
        return banner.Add<NextLevelTransition>(cheer =>
        {
            cheer.text = label.Owner.Add<LocalizedTextMeshProUGUI>();
            cheer.canvasGroup = banner.Add<CanvasGroup>();
            cheer.transition = banner.Add<JTransition>();
            // Stands still for as long as it takes to read it.
            cheer.transition.animazioneEntrata.motion = new AnimationPart<Vector3>(Vector3.Zero, CheeringTime);
        });
    }
}
