using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Cornhole;

internal static class BagTemplate
{
    private const float Radius = 1.95f;

    private static readonly Material2D Cloth = new(friction: 0.5f, bounce: 0.1f);

    public static void Build(SceneObject item, Player player)
    {
        var isRed = player == Player.RED;
        var body = item.AddDisc(Radius, mass: 1, drag: 0, Cloth);
        body.FreezeRotation = false;
        var trail = item.AddTrail(1.6f * Radius, player.Side.Colors.Glint, order: 48);
        trail.Lifetime = 0.5f;
        trail.Owner.Active = false;

        var shadow = new SceneObject("Shadow", item);
        shadow.AddPicture("cornhole/shadow", order: 47);
        shadow.Active = false;

        var ring = new SceneObject("Ring", item);
        ring.AddPicture("cornhole/ring", order: 46);
        ring.Add<Rotazione>(turn => turn.rotazione = new Vector3(0, 0, 0.4f));
        ring.Add<Transizione>();
        ring.Active = false;

        var lifted = new SceneObject("Lifted", item);
        lifted.Add<StaysUpright>();
        lifted.Add<ScalaInBaseAdAltezza>(scale =>
        {
            scale.asse = Asse.Z;
            scale.intervalli.Add(new ScalaInBaseAdAltezza.Intervallo { coordinataA = 0, coordinataB = 25, scalaA = 1, scalaB = 1.9f });
        });
        var picture = new SceneObject("Picture", lifted);
        picture.Add<SortingGroup>();
        picture.Add<SquashStretch>();
        var shape = picture.Add<BagShape>(cloth =>
        {
            cloth.Colors = player.Side.Colors;
            cloth.Radius = Radius;
            cloth.Squareness = isRed ? 2 : 4;
        });
        var eyes = picture.AddFace(new Vector2(0, 0.2f), size: 2.6f);
        eyes.Head = player.Side.Head;
        eyes.Mood = Mood.Asleep;

        // Only one bag takes a finger, so that this may be anywhere.
        var area = item.Add<Touchable>();
        area.dontRequirePressesToBeOnGameObject = true;
        area.ExpectsFlick();
        var hold = item.Add<Draggable>(drag => drag.springForce = 20);
        item.Add<CornBag>(bag =>
        {
            bag.Player = player;
            bag.Body = body;
            bag.Touchable = area;
            bag.Draggable = hold;
            bag.Picture = picture;
            bag.Shadow = shadow;
            bag.Ring = ring;
            bag.Trail = trail;
            bag.Eyes = eyes;
            bag.Mouth = eyes.AddMouth();
            bag.Shape = shape;
        });
    }
}
