namespace Corvane.NPlayers.ShootingGallery;

/// <summary>Sends cable cars out from behind the peaks.</summary>
public sealed class ShootingGalleryTargetSpawner : Component
{
    public ControllerShootingGallery controller { get; set; } = null!;

    public ShootingGalleryRope[] ropes { get; set; } = [];

    public Template[] targetPrefabs { get; set; } = [];

    /// <summary>A random car on a random rope.</summary>
    public ShootingGalleryTarget SpawnTarget(int direction) =>
        SpawnTarget(TarselFramework.RandomElemento(targetPrefabs)!, TarselFramework.RandomElemento(ropes)!, direction);

    public ShootingGalleryTarget SpawnTarget(Template target, ShootingGalleryRope rope, int direction) => target.Instantiate(Owner, item =>
    {
        var car = item.Get<ShootingGalleryTarget>()!;
        car.controller = controller;
        car.rope = rope;
        car.direction = direction;
        car.Progress = direction > 0 ? 0 : 1;
        car.Eyes.Target = controller.playerControllers[direction > 0 ? 1 : 0].crosshair.Transform;
    }).Get<ShootingGalleryTarget>()!;
}
