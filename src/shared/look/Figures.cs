/// <summary>Gives objects of the world somebody to look at.</summary>
public static class Figures
{
    // Where the face is and how large, in heights of the body's picture, which also holds its lip.
    private const float FaceHeight = 0.56f;
    private const float FaceSize = 0.56f;

    private const float SmallFace = 0.55f;

    // Below the eyes, in their scale.
    private const float MouthHeight = -0.39f;

    /// <summary>A figure on the object. Its body is one picture, its face goes where faces are.</summary>
    /// <param name="face">The middle between its eyes, from the object's place.</param>
    /// <param name="faceSize">An eye is half as high.</param>
    /// <param name="feet">Height in the picture of what stands on the object's place, as a share: from above it is the middle.</param>
    public static Figure AddFigure(
        this SceneObject item, string picture, int order, Vector2? face = null, float? faceSize = null, float feet = 0.5f)
    {
        var look = new SceneObject("Figure", item);
        look.Add<SortingGroup>(group => group.SortingOrder = order);
        look.Add<SquashStretch>();
        var body = look.AddPicture(picture, 0, new Vector2(0.5f, feet));
        var height = body.SpriteBounds.Height;
        return look.Add<Figure>(figure =>
        {
            figure.Body = body;
            figure.Eyes = look.AddFace(face ?? new Vector2(0, (FaceHeight - feet) * height), faceSize ?? FaceSize * height);
        });
    }

    /// <summary>A figure of a side, in its colour and with its voice. The picture's name ends in "-red" or "-blue".</summary>
    public static Figure AddFigure(
        this SceneObject item, string picture, int order, Side side, Vector2? face = null, float? faceSize = null, float feet = 0.5f)
    {
        var figure = item.AddFigure($"{picture}-{side.Name}", order, face, faceSize, feet);
        figure.Side = side;
        figure.Eyes.Head = side.Head;
        return figure;
    }

    /// <summary>Dot, who leads the red side, or Box, who leads the blue one, standing on the object's place.</summary>
    public static Figure AddLeader(this SceneObject item, Side side, int order)
    {
        var picture = side == Side.Red ? "people/dot" : "people/box";
        var leader = item.AddFigure(picture, order, face: new Vector2(0, 0.52f), faceSize: 0.72f, feet: 0.13f);
        leader.Side = side;
        leader.Eyes.Head = side.Head;
        return leader;
    }

    /// <summary>Two feet that step as the figure moves over the ground.</summary>
    /// <param name="place">Of the right one when it stands.</param>
    public static Feet AddFeet(this Figure figure, string picture, Vector2 place, Action<Feet> set) => figure.Owner.Add<Feet>(feet =>
    {
        feet.Places = [place, place with { X = -place.X }];
        feet.Soles = Array.ConvertAll(feet.Places, at =>
        {
            var foot = figure.Owner.AddItem(at.X, at.Y);
            foot.AddPicture(picture, order: -1);
            return foot.Transform;
        });
        set(feet);
    });

    /// <summary>Eyes alone, for bodies of another kind.</summary>
    public static Eyes AddFace(this SceneObject body, Vector2 place = default, float size = 1, int order = 1)
    {
        var face = new SceneObject("Face", body);
        face.Transform.LocalPosition = new Vector3(place, 0);
        face.Transform.LocalScale = new Vector3(size);
        return face.Add<Eyes>(eyes =>
        {
            eyes.SortingOrder = order;
            eyes.Head = size < SmallFace ? Head.Small : Head.Middle;
        });
    }

    /// <summary>A mouth below the eyes.</summary>
    /// <param name="usual">What it shows when nothing happens.</param>
    public static Mouth AddMouth(this Eyes eyes, Sprite? usual = null)
    {
        var place = eyes.Owner.AddItem(0, MouthHeight);
        return place.Add<Mouth>(mouth =>
        {
            mouth.Eyes = eyes;
            mouth.Usual = usual;
        });
    }
}
