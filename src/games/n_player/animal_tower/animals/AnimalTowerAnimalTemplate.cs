namespace Corvane.NPlayers.AnimalTower;

/// <summary>Makes animals. What is seen of one is what touches others.</summary>
internal static class AnimalTowerAnimalTemplate
{
    private const int AnimalOrder = 10;
    private const int LipOrder = 5;
    private const float LipHeight = 8;

    /// <summary>How finely a body's outline follows the picture, in its own pixels: few corners make light work.</summary>
    private const float BodyDetail = 0.5f;

    /// <summary>How finely the drawn edge follows the picture: many corners make it smooth.</summary>
    private const float EdgeDetail = 2;

    /// <summary>
    /// Drag of an animal: it comes down slowly, so that the place counts and not the height of the fall, gives way slowly, and
    /// hardly rocks.
    /// </summary>
    private const float Softness = 2;

    public static readonly Material2D Fur = new(friction: 0.8f);

    public static Template Create(AnimalTowerKind kind, AnimalTowerSettings settings, SceneObject root)
    {
        var ownPixels = root.PixelsPerUnit();
        var outline = GetOutline(root, kind, ownPixels * BodyDetail);
        var edge = GetOutline(root, kind, ownPixels * EdgeDetail);
        var turns = 360 / settings.rotationAmountOnTouch;
        var undersides = Enumerable.Range(0, turns)
            .Select(taps => AnimalTowerShapeDescription.Of(outline, taps * settings.rotationAmountOnTouch, settings.raycastDistance)).ToList();
        return new Template(kind.name, item => item.Add<AnimalTowerAnimal>(animal =>
        {
            animal.Kind = kind;
            animal.Body = item.Add<Body2D>(body =>
            {
                body.Mass = kind.Mass;
                body.Drag = body.AngularDrag = Softness;
                body.Material = Fur;
            });
            animal.Collider = item.Add<PolygonCollider2D>(collider => collider.Outlines = [outline]);
            animal.Figure = item.AddFigure(PictureOf(kind), AnimalOrder, kind.Face / ownPixels, kind.FaceSize);
            animal.Figure.Eyes.Head = null;
            item.Add<AnimalTowerCollisionHandler>(handler => handler.animal = animal);
            item.Add<AnimalTowerAnimalData>(data => data.shapes = undersides);
            AddLip(item, edge, kind.Colors.Lip, LipHeight / ownPixels);
        }));
    }

    public static string PictureOf(AnimalTowerKind kind) => $"animal_tower/{kind.name}";

    /// <summary>Without holes such as that between two ears.</summary>
    private static Vector2[] GetOutline(SceneObject root, AnimalTowerKind kind, float pixelsPerUnit) =>
        Outlines.Of(root.LoadPicture(PictureOf(kind)), pixelsPerUnit).MaxBy(static outline => outline.Length)!;

    private static void AddLip(SceneObject item, Vector2[] outline, Color color, float height)
    {
        var edge = new SceneObject("Lip", item);
        edge.Add<AnimalTowerLip>(lip => lip.Height = height);
        edge.Add<PolygonRenderer>(shape =>
        {
            shape.Outlines = [outline];
            shape.Color = color;
            shape.SortingOrder = LipOrder;
        });
    }
}
