namespace Corvane.Lumira.Cornhole;

/// <summary>The garden party beside the lawn. It watches the bags and has feelings about them.</summary>
public sealed class Guests : Component
{
    private const float HopHeight = 0.25f;

    public Figure[] Figures { get; set; } = [];

    public void Watch(CornBag bag)
    {
        foreach (var guest in Figures) guest.Eyes.Target = bag.Transform;
    }

    public void Cheer()
    {
        foreach (var guest in Figures)
        {
            guest.Eyes.Show(Mood.Hooray, 1);
            TarselTween.Salta(guest.Owner, new Vector3(0, HopHeight * guest.Body.SpriteBounds.Height, 0)).SetLocalCoordinate()
                .SetDelay(Randomness.Range(0, 0.25f));
        }
    }

    public void Wince()
    {
        foreach (var guest in Figures)
        {
            guest.Eyes.Show(Mood.Ouch);
            guest.Squash();
        }
    }
}
