/*
 * Sets up one edge of the table per call of AddSpikes: its quills, their shapes and its hedgehog.
 * Quills and shapes lie in the edge's own coordinates, x along it and y onto the table. The
 * hedgehog hangs from the room instead, and is laid out as the table is seen.
 */
namespace Corvane.NPlayers.SpikeAttacks;

/// <content>Those who lie along the edges of the table.</content>
internal static partial class SpikeAttacksTemplate
{
    /// <summary>From the middle of the table to its edges, counted to the left.</summary>
    private static readonly Vector2[] Outwards = [Vector2.UnitX, Vector2.UnitY, -Vector2.UnitX, -Vector2.UnitY];

    private static readonly Color DarkQuill = Color.Hex("#74422C");
    private static readonly Color Bristle = Color.Hex("#A96A3E");
    private static readonly Color LightQuill = Color.Hex("#C98650");

    /// <summary>
    /// The rest and target positions have to be set before the quills are added, because AddQuill
    /// reads both.
    /// </summary>
    private static SpikesController AddSpikes(SceneObject room, int edge)
    {
        var place = Outwards[edge] * HalfTable;
        var item = room.AddItem(place.X, place.Y);
        // Turns the object's upper side to the table: edge 0, on the right, gets 90 degrees, so
        // its up points left; edge 3, at the bottom, gets 360, which changes nothing.
        item.Transform.LocalAngle = 90 * edge + 90;
        var isLong = edge % 2 == 0;
        // A long edge has 27 lanes, whose quills go 11 units deep; a short one has 11 lanes, 27
        // units deep.
        var lanes = (int)(2 * (isLong ? HalfTable.Y : HalfTable.X) / SpikesController.LaneWidth);
        return item.Add<SpikesController>(spikes =>
        {
            spikes.defalutSpikePos = QuillsLook.Root;
            spikes.targetSpikePos = 2 * (isLong ? HalfTable.X : HalfTable.Y);
            spikes.spikesHandle = item.AddItem(0, spikes.defalutSpikePos);
            // Centres the lanes on the edge: 11 of them run from -5 to 5. They have to stay in
            // rising order, for SpikesController.Measure takes the last one as the end.
            spikes.Quills = [.. Enumerable.Range(0, lanes).Select(lane => AddQuill(spikes, (lane - (lanes - 1) / 2f) * SpikesController.LaneWidth))];
            spikes.warningObject = AddShape(item, Palette.Grape.Shade.WithAlpha(0.28f), ShadowOrder);
            spikes.warningObject.Owner.Active = false;
            spikes.Look = item.Add<QuillsLook>(look =>
            {
                look.Shadow = AddShape(item, DarkQuill, QuillOrder);
                look.Shadow.Hang = 0.12f;
                look.Body = AddShape(item, Bristle, QuillOrder + 1);
                look.Shine = AddShape(item, LightQuill, QuillOrder + 2);
            });
            spikes.Hedgehog = AddHedgehog(room, Outwards[edge]);
            spikes.spikesAttackSoundEffect = Elements.Whoosh();
            spikes.spikesRetreatingSoundEffect = Things.Zipper();
        });
    }

    private static Quill AddQuill(SpikesController spikes, float lane)
    {
        var item = spikes.Owner.AddItem(lane, spikes.defalutSpikePos);
        return item.Add<Quill>(quill =>
        {
            quill.Spikes = spikes;
            quill.Collider = item.Add<BoxCollider2D>(box =>
            {
                box.Size = new Vector2(Quill.Width, spikes.targetSpikePos);
                // Puts the box behind the object, so that the object's position is the tip of the
                // quill, which is what Quill.MoveTo moves.
                box.Offset = new Vector2(0, -spikes.targetSpikePos / 2);
            });
            quill.Body = item.Add<Body2D>(body =>
            {
                body.Kind = BodyKind.Kinematic;
                // SetSharp turns it on for a strike, and Rest off again.
                body.Simulated = false;
            });
        });
    }

    private static PolygonRenderer AddShape(SceneObject item, Color color, int order) =>
        new SceneObject("Shape", item).Add<PolygonRenderer>(shape => (shape.Color, shape.SortingOrder) = (color, order));

    /// <param name="outwards">From the middle of the table to its edge, as the world lies.</param>
    private static Hedgehog AddHedgehog(SceneObject room, Vector2 outwards)
    {
        var item = new SceneObject("Hedgehog", room);
        item.Add<StaysUpright>();
        item.Add<SortingGroup>(group => group.SortingOrder = HedgehogOrder);
        var back = item.AddItem(0, 0);
        var head = item.AddItem(0, 0).WithPictures(PixelsPerUnit / 1.3f);
        var hedgehog = item.Add<Hedgehog>(hedgehog =>
        {
            hedgehog.Bristles = back.Add<SquashStretch>();
            hedgehog.Back = back.AddPicture($"{Folder}/hedgehog-{(outwards.X != 0 ? "long" : "short")}", order: 0, pivot: new Vector2(0.5f, 0.03f));
            hedgehog.Face = head.AddPicture($"{Folder}/hedgehog-head", order: 1);
            hedgehog.Eyes = head.AddFace(new Vector2(0, -0.25f), size: 1.15f, order: 2);
            // Must not be Awake, or Long would think the hug already wanted and do nothing.
            hedgehog.Eyes.Mood = Mood.Hooray;
            hedgehog.Heart = head.AddItem(0, 1.5f);
            hedgehog.Heart.AddPicture($"{Folder}/heart", order: 3);
            hedgehog.Heart.Add<Transizione>();
            hedgehog.Heart.Active = false;
            hedgehog.LongingSound = Elements.Rustle().And(Voices.Aww(Head.Small));
        });
        item.LayOut(isWide =>
        {
            // A wide view shows the table a quarter turn clockwise: the right edge (1, 0) becomes
            // (0, -1), the bottom one, and the halves swap to 13.5 and 5.5.
            if (isWide) hedgehog.LieAt(new Vector2(outwards.Y, -outwards.X), new Vector2(HalfTable.Y, HalfTable.X));
            else hedgehog.LieAt(outwards, HalfTable);
        });
        return hedgehog;
    }
}
