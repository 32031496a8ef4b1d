namespace Corvane.Lumira.Bombarda;

/// <summary>A cornfield between two castles.</summary>
internal static class BombardaTemplate
{
    private const string Folder = "bombarda";

    /// <summary>Units of the world from one end of the playfield to the other.</summary>
    private const float Height = 20;

    /// <summary>Of the pictures.</summary>
    private const float PixelsPerUnit = 96;

    private const int FieldOrder = -20;
    private const int RingOrder = -5;
    private const int ShadowOrder = -3;
    private const int KnightOrder = 0;
    private const int WallOrder = 5;
    private const int CannonOrder = 10;
    private const int BallOrder = 20;
    private const int EffectOrder = 30;

    /// <summary>From the middle to the castles' walls, and to their cannons.</summary>
    private const float Wall = 6.6f;
    private const float Cannon = 7.9f;

    [CatalogueEntry]
    private static Gioco Entry() => new()
    {
        id = "12_BOMBARDA",
        prefabName = "Bombarda",
        nome = new StringaTradotta("Castle Cannon"),
        descrizione = new StringaTradotta("Knights in saucepans. You can hear every hit."),
        instructions = new StringaTradotta("Hold to stop your cannon and send a ring along its line. Let go to fire there, before the knights reach your wall."),
        immagineHeader = Sprite.Load($"{Folder}/header"),
        instructionPicture = Sprite.Load($"{Folder}/play"),
        coloreSfondoGioco = Palette.Floors.Sky.Base,
    };

    [Template("Bombarda")]
    private static void Build(SceneObject root)
    {
        var camera = root.AddCamera(Palette.Floors.Butter, Height);
        camera.LiesDown = true;
        camera.Needs(Rect.Around(new Vector2(0.3f, 0), new Vector2(9.4f, 19.4f)));
        var field = new SceneObject("Field", root).WithPictures(PixelsPerUnit);
        field.AddItem(0, 8.2f).InWideWindow(0, 3.4f).AddPicture($"{Folder}/field", FieldOrder, new Vector2(0.5f, 0.6667f));
        root.Add<ControllerBombarda>(game =>
        {
            game.punteggioPerVincere = int.MaxValue;
            game.intervalloDifficoltaEasy = new Vector2(0, 0.2f);
            game.intervalloDifficoltaMedium = new Vector2(0.3f, 0.5f);
            game.intervalloDifficoltaHard = new Vector2(0.6f, 0.85f);
            game.velocitaSoldati = new Vector2(11, 7.5f);
            game.intervalloTempoSpawn = new Vector2(2.6f, 1.4f);
            game.intervalloVelocitaPendolo = new Vector2(0.3f, 0.5f);
            game.Field = new Vector2(2.5f, Wall);
            game.Camera = camera;
            game.poolSoldati = new SceneObject("Knights", field).Add<PoolSystem>(pool =>
            {
                pool.numeroOggetti = 40;
                pool.template = new Template("Knight", knight => AddKnight(knight, game));
            });
            game.giocatoreRosso = AddCastle(field, game, Side.Red);
            game.giocatoreBlu = AddCastle(field, game, Side.Blue);
            var scarecrow = field.AddItem(-4.2f, 5.6f).InWideWindow(3, 2.55f).AddFigure($"{Folder}/scarecrow", KnightOrder - 1, face: new Vector2(0, 0.38f), faceSize: 0.9f);
            scarecrow.Eyes.Target = game.giocatoreRosso.Ring.Transform;
        });
    }

    private static void AddKnight(SceneObject item, ControllerBombarda game)
    {
        var place = new SceneObject("Place", item);
        place.Add<StaysUpright>();
        var shadow = place.AddItem(0, -0.45f);
        shadow.Transform.LocalScale = new Vector3(0.5f);
        shadow.AddPicture("people/shadow", ShadowOrder);
        place.Transform.LocalScale = new Vector3(0.85f);
        var look = new SceneObject("Look", place);
        look.Add<SortingGroup>(group => group.SortingOrder = KnightOrder);
        var body = look.AddPicture($"{Folder}/knight-red", order: 0);
        var eyes = look.AddFace(new Vector2(0, 0.05f), size: 0.75f);
        var helmet = new SceneObject("Helmet", look);
        helmet.AddItem(0.3f, 0.45f).AddPicture($"{Folder}/saucepan", order: 5);
        item.Add<SoldatoMedievale>(knight =>
        {
            knight.controller = game;
            knight.Look = look;
            knight.Body = body;
            knight.Bodies = [.. new[] { "red", "blue" }.Select(color => item.LoadPicture($"{Folder}/knight-{color}"))];
            knight.Eyes = eyes;
            knight.elmo = helmet;
            knight.PanSound = Things.Pan();
            knight.suoniSpada = Things.Knock();
        });
    }

    private static Bombarda AddCastle(SceneObject field, ControllerBombarda game, Side side)
    {
        var back = -side.Forward;
        var wall = field.AddItem(0.45f, back * 10.34f);
        wall.AddPicture($"{Folder}/wall-{side.Name}", WallOrder);
        var tower = field.AddItem(-2.1f, back * 9);
        tower.Add<StaysUpright>();
        tower.AddPicture($"{Folder}/tower-{side.Name}", WallOrder + 1, new Vector2(0.5f, 0.07f));

        var item = field.AddItem(0.6f, back * Cannon);
        var swing = new SceneObject("Swing", item);
        swing.Transform.LocalAngle = side == Side.Red ? 0 : 180;
        var pendulum = swing.Add<Pendolo>(swing => swing.angolo = 60);
        swing.AddPicture($"{Folder}/barrel", CannonOrder, new Vector2(0.5f, 0.08f));
        var muzzle = swing.AddPoint(0, 1.7f);
        var place = new SceneObject("Gunner", item);
        place.Add<StaysUpright>();
        var ring = new SceneObject("Ring", field) { Active = false };
        ring.AddRing(2.6f, side.Colors, RingOrder).Owner.Add<StaysUpright>();
        var ball = new SceneObject("Ball", field) { Active = false };
        ball.AddThickPicture("pirati/ball", BallOrder, thickness: 0.08f);
        var bombarda = item.Add<Bombarda>(cannon =>
        {
            cannon.giocatore = side.Giocatore;
            cannon.controller = game;
            cannon.velocitaRiempimentoCannone = 0.7f;
            cannon.velocitaPalla = 0.4f;
            cannon.raggioImpatto = 1.3f;
            cannon.pendolo = pendulum;
            cannon.boccaCannone = muzzle;
            cannon.Ring = ring;
            cannon.Dots = [.. Enumerable.Range(0, 13).Select(_ => AddDot())];
            cannon.Ball = ball;
            cannon.Blast = field.AddCrash(size: 2.6f, EffectOrder);
            cannon.Rubble = wall.AddBurst(ParticleShape.RoundedSquare, 6, EffectOrder, Palette.Steel.Light, Palette.Steel.Shade);
            cannon.Rubble.Area = new Vector2(2, 0.3f);
            cannon.Gunner = place.AddFigure($"{Folder}/gunner", CannonOrder + 1, side, face: new Vector2(0, 0.22f), faceSize: 1.1f);
            cannon.Wall = wall;
            cannon.Tower = tower;
            cannon.suonoCannone = Elements.Cork();
            cannon.BlastSound = Elements.Explosion();
            cannon.CrumblingSound = Things.Pins().And(Elements.Explosion());
        });
        field.AddSingleButton(side, _ => bombarda.Premi(), _ => bombarda.Rilascia());
        return bombarda;

        Transform AddDot()
        {
            var dot = new SceneObject("Dot", field);
            dot.AddPicture($"{Folder}/dot", RingOrder);
            return dot.Transform;
        }
    }
}
