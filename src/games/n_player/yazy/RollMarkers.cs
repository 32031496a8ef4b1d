/*
 * Repaints and punches just the markers whose state differs from the last call.
 */
namespace Corvane.NPlayers.Yazy;

/// <summary>Shows how many rolls are left in the turn.</summary>
public sealed class RollMarkers : Component
{
    private int shown;

    public Image[] markers { get; set; } = [];

    public void Show(int turns)
    {
        for (var i = 0; i < markers.Length; i++)
        {
            // Going from 3 to 2 touches marker 2 alone; shown starts at 0, so a first Show(0)
            // paints none.
            if (i < turns == i < shown) continue;
            markers[i].Color = i < turns ? Palette.Sun.Base : Palette.Plum.Shade;
            markers[i].LipColor = i < turns ? Palette.Sun.Lip : Palette.Plum.Lip;
            TarselTween.Punch(markers[i].Owner, 1.35f);
        }

        shown = turns;
    }
}
