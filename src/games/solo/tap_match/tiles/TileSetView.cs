namespace Corvane.Lumira.TapMatch;

/// <summary>The tiles that a chapter's levels are made of.</summary>
public sealed class TileSetView : Component
{
    private const string Mandatory = "Mandatory";

    private readonly Dictionary<int, Template> standardTileViewsByIconNumber = [];

    /// <summary>In the order of their pictures' numbers. Names that begin with "Mandatory" mark those that every level uses.</summary>
    public IReadOnlyList<Template> templates { get; set; } = [];

    public TileSet tileSet { get; private set; } = new();

    public SceneObject InstantiateTileView(int iconNumber, SceneObject parent)
    {
        if (standardTileViewsByIconNumber.TryGetValue(iconNumber, out var template)) return template.Instantiate(parent);
        throw new InvalidOperationException($"{Owner.Name}: Cannot find TileView for icon {iconNumber} in {GameObjectUtil.GetPath(Owner)}");
    }

    protected override void OnCreated()
    {
        var (mandatory, others) = (new List<int>(), new List<int>());
        var iconNumber = 1;
        foreach (var template in templates)
        {
            if (template.Name is "Tile_Editor" or "Tile00")
            {
                standardTileViewsByIconNumber.Add(0, template);
                continue;
            }

            standardTileViewsByIconNumber.Add(iconNumber, template);
            (template.Name.StartsWith(Mandatory, StringComparison.Ordinal) ? mandatory : others).Add(iconNumber++);
        }

        tileSet = new TileSet
        {
            mandatoryIconNumbers = [.. mandatory],
            otherIconNumbers = [.. others],
        };
    }
}
