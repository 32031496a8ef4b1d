/// <summary>How the things of a match look in one frame, to be compared with that frame of the same match played otherwise.</summary>
internal sealed class Moment
{
    private readonly Dictionary<int, int> looks = Look().ToDictionary(thing => thing.Thing, thing => thing.Look);

    /// <summary>The things that look otherwise now.</summary>
    public IEnumerable<SceneObject> FindChanges() =>
        Look().Where(thing => !looks.TryGetValue(thing.Thing, out var look) || look != thing.Look).Select(thing => thing.Item);

    private static List<(int Thing, int Look, SceneObject Item)> Look()
    {
        var things = new List<(int, int, SceneObject)>();
        Add(things, Controller.Instance.gameScene!, 0);
        return things;
    }

    /// <summary>Leaves out what answers nobody: eyes that follow what happens, and the knobs of sticks.</summary>
    private static void Add(List<(int, int, SceneObject)> things, SceneObject item, int number)
    {
        if (!item.ActiveInHierarchy || item.Get<Eyes>() is not null || item.Get<Joystick>() is not null) return;
        things.Add((number, LookOf(item), item));

        // Things keep their numbers while others of another name come and go.
        var namesakes = new Dictionary<string, int>();
        foreach (var child in item.Transform.Children)
        {
            var name = child.Owner.Name;
            Add(things, child.Owner, HashCode.Combine(number, name, namesakes[name] = namesakes.GetValueOrDefault(name) + 1));
        }
    }

    private static int LookOf(SceneObject item)
    {
        var look = new HashCode();
        look.Add(item.Transform.LocalPosition);
        look.Add(item.Transform.LocalRotation);
        look.Add(item.Transform.LocalScale);
        foreach (var component in item.Components)
        {
            look.Add(component.Enabled);
            if (component is Renderer renderer) look.Add(renderer.Color);
            if (component is Graphic graphic) look.Add(graphic.Color);
            if (component is SpriteRenderer { Sprite: { } sprite }) look.Add(sprite.Name);
            if (component is Label label) look.Add(label.Text);
            if (component is not LineRenderer line) continue;
            foreach (var point in line.Points) look.Add(point);
        }

        return look.ToHashCode();
    }
}
