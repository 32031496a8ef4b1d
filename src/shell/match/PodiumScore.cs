using System.Globalization;

/// <summary>What a side has achieved, once the podium appears.</summary>
public sealed class PodiumScore : Component
{
    public Giocatore Side { get; set; }

    protected override void OnEnabled() => Get<Label>()!.Text = Controller.Instance.hud.ResultOf(Side).ToString(CultureInfo.InvariantCulture);
}
