namespace Corvane.Lumira.Sumo;

/// <summary>It watches from the bath and holds the rope, with a towel on its head unless there is something to cheer.</summary>
public sealed class Monkey : Component
{
    public Figure Figure { get; set; } = null!;

    public SceneObject Towel { get; set; } = null!;

    public void Cheer()
    {
        Figure.Eyes.Show(Mood.Hooray, 1.2f);
        TarselTween.Salta(Towel, new Vector3(0, 1.3f, 0), 0.9f).SetLocalCoordinate();
    }
}
