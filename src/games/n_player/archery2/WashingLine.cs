namespace Corvane.NPlayers.Archery2;

/// <summary>Holds the sheet, unless an arrow hits its very middle: then the pegs pop, and it sails off.</summary>
public sealed class WashingLine : Component
{
    private const float SailingTime = 0.7f;
    private const float HangingTime = 0.35f;

    public SceneObject Sheet { get; set; } = null!;

    public SceneObject[] Pegs { get; set; } = [];

    /// <summary>They watch every arrow.</summary>
    public Figure[] Socks { get; set; } = [];

    public AudioClip PegPop { get; set; } = null!;

    public AudioClip Flapping { get; set; } = null!;

    public bool IsSheetGone { get; private set; }

    /// <summary>The sheet comes down over somebody's head.</summary>
    public void LetGo(Figure victim)
    {
        IsSheetGone = true;
        for (var i = 0; i < Pegs.Length; i++)
        {
            var peg = Pegs[i];
            TarselTween.DelayedCall(peg, () => PegPop.Play(randomPitch: 0.04f), 0.07f * i);
            TarselTween.Salta(peg, new Vector3(0.3f * (i - 1), 1, 0), 0.7f).SetLocalCoordinate().SetDelay(0.07f * i);
            TarselTween.RuotaZ(peg, 360, 0.7f).SetAdditivo().SetDelay(0.07f * i);
        }

        Flapping.Play();
        var (from, to) = (Sheet.Transform.Position, victim.Transform.Position);
        var above = new Vector3(0, 2.5f, 0);
        TarselTween.Muovi(Sheet, new CurvaBezier(from, from + above, to + above, to), SailingTime).SetDelay(0.15f);
        TarselTween.Scala(Sheet, 0.55f, SailingTime).SetDelay(0.15f);
        TarselTween.RuotaZ(Sheet, -24, SailingTime).SetDelay(0.15f);
    }

    /// <summary>A fresh one.</summary>
    public void HangUp()
    {
        if (!IsSheetGone) return;
        IsSheetGone = false;
        Sheet.Transform.LocalPosition = Vector3.Zero;
        Sheet.Transform.LocalAngle = 0;
        TarselTween.Scala(Sheet, 1, HangingTime).SetFrom(new Vector3(1, 0.1f, 1)).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Watch(Transform arrow)
    {
        foreach (var sock in Socks) sock.Eyes.Target = arrow;
    }

    public void Feel(Mood mood)
    {
        foreach (var sock in Socks)
        {
            sock.Eyes.Show(mood);
            sock.Squash();
        }
    }
}
