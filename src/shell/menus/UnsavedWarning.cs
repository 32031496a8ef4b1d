/// <summary>Tells once a run that the disk takes nothing.</summary>
internal sealed class UnsavedWarning : Component
{
    protected override void OnFrame()
    {
        var menus = ControllerMenu.Instance!;
        if (!UserData.IsRefused || menus.isInGioco || !menus.interazioneAttiva) return;
        menus.OpenMenuToast(Texts.CannotSave);
        Destroy();
    }
}
