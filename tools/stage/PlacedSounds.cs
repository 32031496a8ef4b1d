/*
 * Searches by reflection, in the public properties of components and the static fields of an
 * assembly's types. Holds first judges the declared type, then Unfold opens the value and yields
 * its clips. Results are lazy, so getters run while the caller enumerates, and a clip held in
 * several places comes out several times.
 */
using System.Collections;
using System.Reflection;

/// <summary>Finds the sounds that components and types hold, each under the name of what holds it.</summary>
internal static class PlacedSounds
{
    private const BindingFlags OfComponents = BindingFlags.Public | BindingFlags.Instance;
    private const BindingFlags OfTypes = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>Sources come last: most of them are known to a component, under a better name.</summary>
    public static IEnumerable<(string Name, AudioClip Clip)> In(IEnumerable<Component> components) =>
        components.Where(component => !IsChannel(component)).OrderBy(component => component is AudioSource).SelectMany(component => component is AudioSource source
            ? Unfold(component.Owner.Name, source)
            : component.GetType().GetProperties(OfComponents)
                .Where(property => Holds(property.PropertyType))
                .SelectMany(property => Unfold(property.Name, property.GetValue(component))));

    /// <summary>
    /// Static fields of an open generic type can't be read without its type arguments, so such
    /// types are left out.
    /// </summary>
    public static IEnumerable<(string Name, AudioClip Clip)> In(Assembly assembly) =>
        assembly.GetTypes().Where(type => !type.ContainsGenericParameters)
            .SelectMany(type => type.GetFields(OfTypes))
            .Where(field => Holds(field.FieldType))
            .SelectMany(field => Unfold(field.Name, field.GetValue(null)));

    /// <summary>A channel plays what others hold.</summary>
    private static bool IsChannel(Component component) => component is AudioSource && component.Owner.Get<AudioManager>() is not null;

    /// <summary>
    /// Goes by the declared type, so a property declared as object is passed over even if it holds
    /// a clip. The IEquatable test lets in records that have a clip among their properties.
    /// </summary>
    private static bool Holds(Type type) =>
        type == typeof(AudioClip) || type == typeof(AudioSource)
        || type.IsArray && Holds(type.GetElementType()!)
        || type.IsGenericType && type.IsAssignableTo(typeof(IEnumerable)) && type.GetGenericArguments().Any(Holds)
        || type.IsAssignableTo(typeof(IEquatable<>).MakeGenericType(type)) && type.GetProperties(OfComponents).Any(property => property.PropertyType == typeof(AudioClip));

    /// <summary>
    /// Items of a collection share its name. A dictionary yields key-value pairs, which the last
    /// case opens to reach a clip in Value.
    /// </summary>
    private static IEnumerable<(string Name, AudioClip Clip)> Unfold(string name, object? value) => value switch
    {
        null => [],
        AudioClip clip => [(name, clip)],
        AudioSource source => Unfold(name, source.Clip),
        IEnumerable several => several.Cast<object?>().SelectMany(item => Unfold(name, item)),
        _ => value.GetType().GetProperties(OfComponents)
            .Where(property => property.PropertyType == typeof(AudioClip))
            .SelectMany(property => Unfold(name, property.GetValue(value))),
    };
}
