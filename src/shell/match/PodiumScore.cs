/// <summary>Shows what another label says at the moment when it appears.</summary>
public sealed class PodiumScore : Component
{
    public Label source { get; set; } = null!;

    protected override void OnEnabled() => Get<Label>()!.Text = source.Text;
}
