/*
 * Builds the five paws, each with what ZampaGatto needs to slide out, hover and slam. A paw is
 * nested: the item stands at its place along the floor and holds the points to slide between, the
 * carrier slides and holds shadow and colliders, and the zampa rises and falls within the carrier.
 * The paws share one LooseBoards, which needs both mice to exist first.
 */
namespace Corvane.Lumira.Topolini;

/// <content>The cats' paws.</content>
internal static partial class TopoliniTemplate
{
    private const string DangerLayer = "Danger";

    /// <summary>Radius of the paw without its arm.</summary>
    private const float PawRadius = 1.25f;

    /// <summary>How far a raised paw is drawn back.</summary>
    private const float Backswing = 1.3f;

    /// <summary>
    /// Three paws on one side and two on the other, staggered: together they stand every 3.2 units
    /// along the floor, from -6.4 to 6.4.
    /// </summary>
    private static readonly (int Sofa, float Place)[] Paws = [(-1, -6.4f), (-1, 0), (-1, 6.4f), (1, -3.2f), (1, 3.2f)];

    private static ZampaGatto[] AddPaws(SceneObject container, LooseBoards boards) =>
        Array.ConvertAll(Paws, paw => AddPaw(container, boards, paw.Sofa, paw.Place));

    /// <param name="sofa">-1 below the one that stands above the floor in a wide window.</param>
    private static ZampaGatto AddPaw(SceneObject container, LooseBoards boards, int sofa, float place)
    {
        var item = container.AddItem(0, place);
        var carrier = item.AddItem(0, 0);
        // Turns the carrier's up towards its own sofa, so raising a paw by Backswing also draws it
        // back that way.
        carrier.Transform.Angle = sofa * -Lying;
        var shadow = carrier.AddItem(0, 0);
        shadow.AddPicture($"{Folder}/paw-shadow", ShadowOrder);
        shadow.Active = false;
        // Stays active while the paw hovers, so the computer's mouse can sense it before the slam.
        // It carries no ZampaDanno, so touching it doesn't stun.
        var danger = carrier.AddItem(0, 0);
        danger.Layer = Layers.Get(DangerLayer);
        AddTrigger(danger);
        var damage = carrier.AddItem(0, 0);
        damage.Add<ZampaDanno>();
        AddTrigger(damage);
        // Sbatti switches it on for a moment when the paw lands.
        damage.Active = false;

        return item.Add<ZampaGatto>(paw =>
        {
            paw.bloccoX = carrier;
            paw.Shadow = shadow;
            paw.colliderDanno = damage;
            paw.colliderZampaFisico = carrier.Add<CapsuleCollider2D>(capsule =>
            {
                capsule.Size = new Vector2(2.3f, 2);
                capsule.Enabled = false;
            });
            // These three belong to the item, because they must not move along when the carrier
            // slides.
            paw.posizioneFuori = item.AddPoint(sofa * 5.8f, 0);
            paw.posizioneLato = item.AddPoint(sofa * 3.8f, 0);
            paw.posizioneCentrale = item.AddPoint(0, 0);
            paw.posizioneZampaGiu = carrier.AddPoint(0, 0);
            paw.posizioneZampaSu = carrier.AddPoint(0, Backswing);
            paw.scalaAlto = 1.2f;
            paw.velocitaEntrata = 0.6f;
            // Together with DamageTime this must stay below SlamTime, from which Sbatti subtracts
            // both: 1 - 0.12 - 0.1 leaves 0.78 seconds on the floor.
            paw.velocitaZampaGiu = 0.12f;
            paw.velocitaZampaSu = 0.3f;
            paw.velocitaUscita = 0.5f;
            paw.coloriCasuali = [Palette.Tangerine, Palette.Grape, Palette.Steel];
            paw.suoniSlap = [Things.WhackNow(), Things.Slap()];
            paw.Boards = boards;

            // Starts in the raised place and size, the same to which Sbatti returns it. scalaAlto
            // must be set before it is read here.
            paw.zampa = carrier.AddItem(0, Backswing);
            paw.zampa.Transform.LocalScale = new Vector3(paw.scalaAlto);
            paw.sortingGroup = paw.zampa.Add<SortingGroup>();
            // About 0.18 of the way up the picture, shared by the three layers so that they stay
            // aligned.
            var pivot = new Vector2(0.5f, 130 / 730f);
            paw.Lip = paw.zampa.AddPicture($"{Folder}/paw-lip", 0, pivot);
            paw.Lip.Hang = 0.18f;
            paw.zampaRenderer = paw.zampa.AddPicture($"{Folder}/paw", 1, pivot);
            paw.innerZampaRenderer = paw.zampa.AddPicture($"{Folder}/paw-marks", 2, pivot);
        });
    }

    private static void AddTrigger(SceneObject item) => item.Add<CircleCollider2D>(circle =>
    {
        circle.Radius = PawRadius;
        circle.IsTrigger = true;
    });
}
