namespace Corvane.NPlayers.Archery2;

/// <summary>What an archer has in hand, and before the eyes.</summary>
internal static partial class Archery2Template
{
    private static Archery2Bow AddBow(SceneObject root)
    {
        var place = root.AddItem(0, BowHeight);
        return place.Add<Archery2Bow>(bow =>
        {
            bow._arrowPlaceholder = place.AddPoint(0, 0);
            var limbs = new[] { -1, 1 }.Select(side =>
            {
                var half = new SceneObject("Half", place);
                half.Transform.LocalScale = new Vector3(side, 1, 1);
                return half.AddItem(0.36f, 0);
            }).ToArray();
            var pivot = new Vector2(20 / 210f, 92 / 124f);
            bow.Limbs = [.. limbs.Select(limb => limb.AddPicture($"{Folder}/limb-red", BowOrder, pivot))];
            bow.Tips = [.. limbs.Select(limb => limb.AddPoint(1.3f, -0.46f))];
            bow.BowString = new SceneObject("String", place).Add<LineRenderer>(line =>
            {
                line.UsesWorldSpace = false;
                line.StartWidth = line.EndWidth = 0.06f;
                line.SortingOrder = BowOrder + 3;
            });
            bow.Archer = place.AddFigure($"{Folder}/body-red", BowOrder + 4, face: new Vector2(0, 0.08f), faceSize: 0.8f);
            bow.Bodies = new(side => root.LoadPicture($"{Folder}/body-{side.Name}"));
            bow.LimbPictures = new(side => root.LoadPicture($"{Folder}/limb-{side.Name}", pivot));
            bow._pullAnimationDuration = 0.5f;
            bow.AudioSource = place.Add<AudioSource>(source => source.Clip = Things.Creak());
        });
    }

    private static Template Arrow(Side side) => new("Arrow", item => item.Add<Archery2Arrow>(arrow =>
    {
        item.Transform.LocalPosition = new Vector3(0, 262 / 128f, 0);
        arrow._graphics = item.AddPoint(0, 0);
        arrow._graphics.Owner.AddPicture($"{Folder}/arrow-{side.Name}", BowOrder + 1, new Vector2(0.5f, 1));
        arrow._trailRenderer = item.AddTrail(0.1f, side.Colors.Light, StuckArrowOrder);
        arrow._trailRenderer.Owner.Active = false;
        arrow._rotationSpeed = 900;
        arrow._hitAnimationDuration = 0.4f;
    }));

    private static Archery2Aim AddAim(SceneObject root)
    {
        var place = new SceneObject("Aim", root) { Active = false };
        return place.Add<Archery2Aim>(aim =>
        {
            aim.Reticle = place.AddPicture($"{Folder}/reticle-red", AimOrder);
            aim.Reticles = new(side => root.LoadPicture($"{Folder}/reticle-{side.Name}"));
            aim._aimDelay = 0.5f;
            aim._aimDelayToShowCircle = 1.8f;
            aim._maxAimTime = 2;
            aim._circleImage = place.AddRing(0.55f, Palette.Sun, AimOrder + 1);
        });
    }

    private static Bystanders AddBystanders(SceneObject root) => root.Add<Bystanders>(people =>
        people.Leaders = new(side => root.AddItem(side.Forward * MeadowPlace.X, MeadowPlace.Y).AddLeader(side, BystanderOrder)));

    private static DragHint AddHint(SceneObject root, string color)
    {
        var place = root.AddItem(0, TargetHeight);
        place.Active = false;
        return place.Add<DragHint>(hint =>
        {
            hint.Glove = place.AddPoint(0, BowHeight - 0.6f - TargetHeight);
            hint.Glove.Owner.AddPicture($"Input/glove-{color}", HintOrder, Glove.FingerTip);
            hint.Aim = place.AddPoint(0, 0);
            hint.Aim.Owner.AddPicture($"{Folder}/reticle-{color}", AimOrder);
        });
    }
}
