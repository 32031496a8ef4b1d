namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>Shows a side what stands beside the road around its taxi.</summary>
public sealed class Roadside : Component
{
    private readonly Dictionary<PropsInformation, StandsOnRoad> instantiatedProps = [];

    public CrazyTaxiController controller { get; set; } = null!;

    public CrazyTaxiRoad road { get; set; } = null!;

    public CrazyTaxiEntity car { get; set; } = null!;

    /// <summary>Where things stand beside it at the near edge, from its middle.</summary>
    public float sidePropsWay { get; set; }

    protected override void OnLateFrame()
    {
        if (controller.Course is not { } course) return;
        foreach (var prop in course.propsInformation)
        {
            var distance = prop.spawnPosition - car.position;
            if (MathF.Abs(distance) <= controller.settings.ViewDistance) Show(prop, distance);
            else if (instantiatedProps.Remove(prop, out var item)) item.Owner.Destroy();
        }
    }

    private void Show(PropsInformation prop, float distance)
    {
        if (!instantiatedProps.TryGetValue(prop, out var item))
        {
            item = prop.propGameObject.Instantiate(Owner, copy => Connect(copy, prop)).Get<StandsOnRoad>()!;
            instantiatedProps.Add(prop, item);
        }

        item.PutOn(road, prop.Place * sidePropsWay, distance);
    }

    private void Connect(SceneObject item, PropsInformation prop)
    {
        item.Get<CrazyTaxiMilestone>()?.SetMilestone(prop.Milestone, car);
        if (item.TryGet<CrazyTaxiEndPoint>(out var finish)) finish.Car = car;
    }
}
