namespace Corvane.NPlayers.ShootingGallery;

/// <content>The ropes, and what rides on them.</content>
internal static partial class ShootingGalleryTemplate
{
    /// <summary>Sardines in a tin.</summary>
    private const int Small = 1;
    private const int Large = 3;

    private const int Links = 14;
    private const float RopeWidth = 0.075f;

    /// <summary>How far the tin's middle is below the top of its hanger.</summary>
    private const float TinDepth = 1.03f;

    private static readonly Vector2 UpperHut = new(4.95f, 1.8f);
    private static readonly Vector2 LowerHut = new(4.3f, -0.75f);

    private static readonly string[] ParachuteColors = ["sun", "tangerine", "rose"];

    private static ShootingGalleryTargetSpawner AddSpawner(SceneObject valley, ControllerShootingGallery game) => new SceneObject("Cars", valley).Add<ShootingGalleryTargetSpawner>(spawner =>
    {
        spawner.controller = game;
        spawner.ropes = [AddRope(valley, UpperHut, sag: 0.6f), AddRope(valley, LowerHut, sag: 0.25f)];
        spawner.targetPrefabs =
        [
            CreateCar(Large, "large", size: 0.8f, speed: 1.2f, score: 1, bullseyeScore: 2),
            CreateCar(Small, "small", size: 0.58f, speed: 1.6f, score: 2, bullseyeScore: 3),
        ];
    });

    private static ShootingGalleryRope AddRope(SceneObject valley, Vector2 end, float sag)
    {
        var item = new SceneObject("Rope", valley);
        var links = new List<Body2D>();
        for (var i = 0; i < Links; i++)
        {
            var (from, to) = (PlaceOf(i), PlaceOf(i + 1));
            var link = item.AddItem((from.X + to.X) / 2, (from.Y + to.Y) / 2);
            link.Transform.LocalAngle = Rotations.Of(to - from);
            var half = new Vector2(Vector2.Distance(from, to) / 2, 0);
            link.Add<BoxCollider2D>(box => box.Size = new Vector2(2 * half.X, RopeWidth));
            AddHinge(-half, links.LastOrDefault());
            if (i == Links - 1) AddHinge(half, null);
            links.Add(link.Add<Body2D>(body =>
            {
                body.ExcludedLayers = Layers.All;
                body.Drag = body.AngularDrag = 1.5f;
            }));

            void AddHinge(Vector2 anchor, Body2D? other) => link.Add<HingeJoint2D>(hinge => (hinge.Anchor, hinge.ConnectedBody) = (anchor, other));
        }

        return item.Add<ShootingGalleryRope>(rope =>
        {
            rope.Rigidbodies = [.. links];
            rope.Points = [item.AddPoint(-end.X, end.Y), .. links.Select(link => link.Transform), item.AddPoint(end.X, end.Y)];
            rope.Lines = [AddLine(item, Palette.Shell.Base, RopeOrder, hang: 0), AddLine(item, Palette.Grape.Lip.WithAlpha(0.5f), RopeOrder - 1, hang: 0.035f)];
        });

        Vector2 PlaceOf(int joint)
        {
            var share = 2f * joint / Links - 1;
            return new Vector2(end.X * share, end.Y - sag * (1 - share * share));
        }
    }

    private static LineRenderer AddLine(SceneObject rope, Color color, int order, float hang) => rope.Add<LineRenderer>(line =>
    {
        line.StartWidth = line.EndWidth = RopeWidth;
        line.StartColor = line.EndColor = color;
        line.SortingOrder = order;
        line.Hang = hang;
    });

    private static Template CreateCar(int sardines, string name, float size, float speed, int score, int bullseyeScore) => new("Car", item =>
    {
        item.Add<SortingGroup>(group => group.SortingOrder = CarOrder);
        item.AddPicture($"{Folder}/pulley", 2);
        var arm = new SceneObject("Arm", item);
        var load = new SceneObject("Load", arm).Transform;
        load.LocalScale = new Vector3(size);
        load.Owner.AddItem(0, -0.36f).AddPicture($"{Folder}/hanger", 0);
        var passengers = new SceneObject("Passengers", load.Owner);
        passengers.AddItem(0.25f, -0.4f).AddPicture($"{Folder}/tail", 1);
        var sardine = passengers.AddFigure($"{Folder}/sardine", 3, face: new Vector2(0.1f, 0.05f), faceSize: 0.5f);
        sardine.Transform.LocalPosition = new Vector3(-0.3f, -0.4f, 0);
        var tin = load.Owner.AddItem(0, -TinDepth);
        item.Add<ShootingGalleryTarget>(car =>
        {
            car.ID = sardines;
            car.score = score;
            car.bullseyeScore = bullseyeScore;
            car.speed = speed;
            car.positionVariance = new Vector2(0.05f, 0.5f);
            car.Size = new Vector2(1.1f, 1.3f);
            car.BullseyeRadius = 0.19f * size;
            car.Arm = arm.Transform;
            car.Cable = arm.Add<LineRenderer>(line =>
            {
                line.UsesWorldSpace = false;
                line.StartWidth = line.EndWidth = 0.05f;
                line.StartColor = line.EndColor = Palette.Steel.Lip;
            });
            car.Load = load;
            car.Cabin = load.Owner.AddPoint(0, -0.7f);
            car.Bullseye = tin.Transform;
            car.Passengers = passengers;
            car.Eyes = sardine.Eyes;
            car.Tin = tin.AddPicture($"{Folder}/tin-{name}", 5);
            car.OpenTin = tin.LoadPicture($"{Folder}/tin-{name}-open");
            car.Parachutists = [.. Enumerable.Range(0, sardines).Select(CreateParachutist)];
            car.HitSound = Things.Pan().Pitched(0.75f / size);
        });
    });

    private static Template CreateParachutist(int index) => new("Parachutist", item =>
    {
        item.Add<SortingGroup>(group => group.SortingOrder = ParachuteOrder);
        var parachute = item.AddItem(0, 0.56f);
        parachute.Active = false;
        parachute.AddPicture($"{Folder}/parachute-{ParachuteColors[index]}", 0, new Vector2(0.5f, 0));
        var sardine = item.AddFigure($"{Folder}/diver", 1, face: new Vector2(0, 0.42f), faceSize: 0.45f);
        item.Add<Parachutist>(diver =>
        {
            diver.Speed = new Vector2(index == 0 ? 0.2f : 1.5f * (2 * index - 3), 5.5f - index);
            diver.Ground = -4.2f;
            diver.Parachute = parachute;
            diver.Eyes = sardine.Eyes;
            diver.Look = item.Add<SpriteGroup>();
        });
    });
}
