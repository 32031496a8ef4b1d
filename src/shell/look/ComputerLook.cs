/// <summary>Changes something while the computer plays blue. It asks whenever it appears.</summary>
public sealed class ComputerLook : Component
{
    public Action<bool> Change { get; set; } = null!;

    protected override void OnEnabled() => Change(Controller.Instance.IsBlueComputer);
}
