/*
 * Finds sounds by reflection instead of a list kept by hand: FindAll walks the public static
 * classes of Palette's assembly, and Make turns each public static method that returns a Recipe
 * into one or more named sounds. All keeps the result of one such search. Static fields are set
 * from top to bottom and that search already reads Steps, so Steps has to stay above All.
 */
using System.Reflection;

/// <summary>The collection's library of sounds: what a game's author finds by typing a dot.</summary>
internal static class ReadySounds
{
    /// <summary>Semitones of the notes that an instrument shows itself with.</summary>
    private static readonly int[] Steps = [0, 4, 7, 12, 7, 4, 9, 5, 2, 0];

    private const int MiddleC = 60;
    private const float Gap = 0.3f;

    /// <summary>Every sound by family and name, as in "Things/Knock".</summary>
    public static IReadOnlyList<(string Name, Recipe Recipe)> All { get; } = FindAll();

    /// <summary>
    /// In metadata a static class is one that is both abstract and sealed.
    /// </summary>
    public static IReadOnlyList<(string Name, Recipe Recipe)> FindAll() =>
    [
        .. from family in typeof(Palette).Assembly.GetExportedTypes()
           where family is { IsAbstract: true, IsSealed: true }
           from method in family.GetMethods(BindingFlags.Public | BindingFlags.Static)
           where method.ReturnType == typeof(Recipe)
           from sound in Make(method)
           select ($"{family.Name}/{sound.Name}", sound.Recipe),
    ];

    private static IEnumerable<(string Name, Recipe Recipe)> Make(MethodInfo method)
    {
        var parameters = method.GetParameters();
        // A float followed by a parameter without a default marks an instrument, which cannot be
        // called without a pitch and a length.
        if (parameters is [{ ParameterType: var frequency }, { HasDefaultValue: false }] && frequency == typeof(float))
        {
            var instrument = method.CreateDelegate<Instrument>();
            // Plays one note for each step: step 0 is note 60, step 12 is note 72, an octave
            // higher.
            yield return (method.Name, Recipe.Run(Gap, [.. Steps.Select(step => instrument(Notes.Frequency(MiddleC + step), Gap))]).InRoom());
            yield break;
        }

        // Any other method is called with its defaults, so each of its parameters needs one,
        // unless a single enum decides the sound.
        var defaults = parameters.Select(parameter => parameter.DefaultValue).ToArray();
        if (parameters is [{ ParameterType: { IsEnum: true } choice }])
        {
            // One sound for each value, named by the method and the value together.
            foreach (var value in Enum.GetValues(choice)) yield return (method.Name + value, (Recipe)method.Invoke(null, [value])!);
        }
        else
        {
            yield return (method.Name, (Recipe)method.Invoke(null, defaults)!);
        }
    }
}
