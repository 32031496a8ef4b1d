using System.Reflection;
using Corvane.Shared.NPlayers;

/// <summary>Knows whose a thing of a match is: by what its components say, or by the colour in its picture's name.</summary>
internal static class Owners
{
    private static readonly Dictionary<Type, PropertyInfo[]> Names = [];

    /// <summary>None for what belongs to both.</summary>
    public static Side? Of(SceneObject item)
    {
        for (var at = item.Transform; at is not null; at = at.Parent)
        {
            var sides = at.Owner.Components.SelectMany(Named).Distinct().ToList();
            if (sides.Count > 0) return sides.Count == 1 ? sides[0] : null;
        }

        return null;
    }

    private static IEnumerable<Side> Named(Component component)
    {
        // These speak of whoever is in turn, and of hands that lie on the whole game.
        if (component is GameBase or HandBinding) return [];
        if (component is SpriteRenderer or Image)
        {
            var picture = (component as SpriteRenderer)?.Sprite?.Name ?? (component as Image)?.Sprite?.Name ?? "";
            return Enum.GetValues<Side>().Where(side => picture.Split('/', '-').Contains(side.Name));
        }

        if (!Names.TryGetValue(component.GetType(), out var names))
        {
            names = [.. component.GetType().GetProperties().Where(property => property.GetIndexParameters().Length == 0 && IsName(property.PropertyType))];
            Names[component.GetType()] = names;
        }

        return names.Select(name => SideOf(name.GetValue(component))).OfType<Side>();
    }

    private static bool IsName(Type type) =>
        (Nullable.GetUnderlyingType(type) ?? type) is var name && (name == typeof(Side) || name == typeof(Player) || name == typeof(Giocatore));

    private static Side? SideOf(object? name) => name switch
    {
        Side side => side,
        Player.RED => Side.Red,
        Player.BLUE => Side.Blue,
        Giocatore giocatore => giocatore.Side,
        _ => null,
    };
}
