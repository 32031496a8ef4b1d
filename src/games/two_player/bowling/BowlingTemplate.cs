namespace Corvane.Lumira.Bowling;

internal static class BowlingTemplate
{
    private const float DistanzaBirilli = 0.82f;
    private const float DistanzaBirilliVerticale = 0.71f;
    private const float PrimoBirillo = 2.5f;

    private const float CameraPitch = 47;
    private const float CameraDistance = 36;

    private static readonly int Space = Layers.Get("Bowling");

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "12_BOWLING",
        prefabName = "Bowling",
        nome = new StringaTradotta("Bowling_Nome", ("en", "Bowling")),
        descrizione = new StringaTradotta("Bowling_Descrizione", ("en", "Flick the ball and knock down all ten pins.")),
        immagineHeader = Sprite.Load("bowling/header"),
        coloreSfondoGioco = Palette.Floors.Lilac.Base,
    };

    [Template("Bowling")]
    private static void Build(SceneObject root)
    {
        var perno = Create("View", root);
        var camera = Create("Camera", perno);
        camera.Transform.LocalRotation = Rotations.FromAngles(CameraPitch, 0, 0);
        camera.Transform.LocalPosition = -camera.Transform.Forward * CameraDistance;
        camera.Add<Camera>(c =>
        {
            (c.Orthographic, c.FieldOfView) = (false, 15.8f);
            c.Background = Palette.Floors.Lilac.Base;
            c.LayerMask = Layers.Mask("Bowling");
        });
        new SceneObject("Effects camera", root).Add<Camera>(c => (c.Order, c.ClearsBackground, c.LayerMask) = (1, false, Layers.Mask("Default")));

        var striscia = new Scenery(Create("Scenery", root)).Build();
        BuildSolids(root);
        var ball = BuildBall(root, camera.Transform);
        root.Add<ControllerBowling>(game =>
        {
            game.potenzaEffetto = 250;
            game.potenzaEffettoMassima = 40;
            game.massimaAmpiezzaOrizzontale = 1.2f;
            game.potenzaLancio = 5;
            game.intervalloPotenzaLancio = new Vector2(6, 10);
            game.velocitaRotazioneBuchiMassima = 6;
            game.curvaEasy = Curve.Through((0, 0), (0.5f, 0.5f), (1, 1));
            game.curvaMedium = Curve.Through((0, 0.1f), (0.5f, 0.5f), (1, 0.9f));
            game.curvaHard = Curve.Through((0, 0.3f), (0.5f, 0.5f), (1, 0.7f));

            game.miraCorrettaCPU = Mark(root, "Aim", 0.18f, PrimoBirillo);
            game.miraSbagliataCPU = Mark(root, "Widest error", 1.7f, PrimoBirillo);
            game.posizionePallaIniziale = Mark(root, "Start", 0, -5.2f, Toys.BallRadius);
            game.lineaLancio = Mark(root, "Foul line", 0, Pista.LineaLancio);
            game.lineaFineLancio = Mark(root, "End", 0, 9.5f);
            game.fugaSinistra = Mark(root, "Left gutter", -Pista.MezzaLarghezza - Pista.LarghezzaCanale / 2, 0);
            game.fugaDestra = Mark(root, "Right gutter", Pista.MezzaLarghezza + Pista.LarghezzaCanale / 2, 0);
            game.rotazioneRossa = Mark(root, "Red's view", 0, 0);
            game.rotazioneBlu = Mark(root, "Blue's view", 0, 0);
            game.rotazioneBlu.Rotation = Rotations.FromAngles(0, 180, 0);
            game.pernoRotazione = perno;
            game.materialeStrisciaBirilli = striscia;

            game.pallaRigid = ball;
            game.rotazioneBuchi = ball.GetInChildren<Rotazione>()!;
            game.birilli = BuildPins(root, ball.Transform, camera.Transform);
            game.suoniPallaToccaTerra = [Sounds.Thud(), Sounds.Thud(1.1f), Sounds.Thud(0.9f)];
            game.trigger = BuildTouchArea(root, game);
        });

        root.Add<PointerKeys>(hand => hand.Side = Side.Red);
        root.Add<PointerKeys>(hand => hand.Side = Side.Blue);
    }

    private static SceneObject Create(string name, SceneObject parent) => new(name, parent) { Layer = Space };

    private static Transform Mark(SceneObject root, string name, float x, float z, float y = 0)
    {
        var mark = Create(name, root).Transform;
        mark.Position = new Vector3(x, y, z);
        return mark;
    }

    private static void BuildSolids(SceneObject root)
    {
        var wood = new Material2D(0.3f, 0.1f);
        Box(new Vector3(0, -0.5f, (Pista.Inizio + Pista.Fine) / 2), new Vector3(2 * Pista.MezzaLarghezza, 1, Pista.Fine - Pista.Inizio));
        Box(new Vector3(0, -0.5f, (Pista.Inizio + Pista.LineaLancio) / 2), new Vector3(2 * Pista.Bordo, 1, Pista.LineaLancio - Pista.Inizio));
        Box(new Vector3(0, -1 - Pista.ProfonditaCanale, (Pista.Inizio + Pista.Fine) / 2), new Vector3(2 * Pista.Bordo, 2, Pista.Fine - Pista.Inizio));
        foreach (var side in (float[])[-1, 1])
        {
            Box(new Vector3(side * (Pista.Bordo + 0.5f), -0.5f, (Pista.Inizio + Pista.Fine) / 2), new Vector3(1, 1.3f, Pista.Fine - Pista.Inizio));
        }

        Box(new Vector3(0, Pista.Pavimento - 5, 0), new Vector3(120, 10, 120));

        void Box(Vector3 position, Vector3 size)
        {
            var solid = Create("Solid", root);
            solid.Transform.Position = position;
            solid.Add<BoxCollider3D>(box => (box.Size, box.Material) = (size, wood));
        }
    }

    private static Body3D BuildBall(SceneObject root, Transform camera)
    {
        var ball = Create("Ball", root);
        ball.Transform.Position = new Vector3(0, Toys.BallRadius, -5.2f);
        ball.Add<SphereCollider3D>(sphere => (sphere.Radius, sphere.Material) = (Toys.BallRadius, new Material2D(0.2f, 0.1f)));
        var sphere = ball.Add<MeshRenderer>(m => m.Mesh = Toys.Ball);
        var holes = Create("Holes", ball);
        ball.Add<Ombra>(ombra => (ombra.telecamera, ombra.corpi) = (camera, [sphere, holes.Add<MeshRenderer>(m => m.Mesh = Toys.BallHoles)]));
        holes.Add<Rotazione>(r => (r.timeIndipendent, r.rotazione) = (false, Vector3.Zero));
        return ball.Add<Body3D>(body => body.Mass = 5);
    }

    private static Birillo[] BuildPins(SceneObject root, Transform ball, Transform camera)
    {
        var material = new Material2D(0.35f, 0.15f);
        return [.. PosizioniBirilli().Select((place, index) =>
        {
            var pin = Create($"Pin {index}", root);
            pin.Transform.Position = place;
            pin.Add<HullCollider3D>(hull => (hull.Points, hull.Material) = (Toys.PinHull, material));
            var face = Create("Pupils", pin).Add<MeshRenderer>();
            return pin.Add<Birillo>(birillo =>
            {
                birillo.rigid = pin.Add<Body3D>(body => body.Mass = 1.75f);
                (birillo.corpo, birillo.pupille, birillo.palla) = (pin.Add<MeshRenderer>(), face, ball);
                pin.Add<Ombra>(ombra => (ombra.telecamera, ombra.corpi) = (camera, [birillo.corpo, face]));
            });
        })];
    }

    /// <summary>Four rows, which grow by a pin each.</summary>
    private static IEnumerable<Vector3> PosizioniBirilli() =>
        from row in Enumerable.Range(0, 4)
        from place in Enumerable.Range(0, row + 1)
        select new Vector3((row / 2f - place) * DistanzaBirilli, 0, PrimoBirillo + row * DistanzaBirilliVerticale);

    private static SceneObject BuildTouchArea(SceneObject root, ControllerBowling game)
    {
        var area = Create("Touch area", root);
        area.Transform.Position = new Vector3(0, -0.05f, 0);
        area.Add<BoxCollider3D>(box => (box.Size, box.IsTrigger) = (new Vector3(100, 0.1f, 100), true));
        var touch = area.Add<Touchable>().eventiTocco;
        touch.onPress += game.OnPress;
        touch.onKeep += game.OnKeep;
        touch.onRelease += game.OnRelease;
        return area;
    }
}
