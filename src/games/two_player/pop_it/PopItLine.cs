namespace Corvane.Lumira.PopIt;

/// <summary>A row of bubbles. A turn pops one unbroken run of it.</summary>
public sealed class PopItLine : Component
{
    public List<PopItButton> buttons { get; private set; } = [];

    /// <summary>Popped in the current turn.</summary>
    public List<PopItButton> poppedButtons { get; } = [];

    /// <summary>A run grows at its ends, and only its ends can be undone.</summary>
    public bool CanFlip(PopItButton button)
    {
        var neighbours = poppedButtons.Count(popped => Math.Abs(popped.index - button.index) == 1);
        return button.toggle.IsOn ? neighbours > 0 || poppedButtons.Count == 0 : neighbours < 2;
    }

    /// <summary>Bubbles that don't touch the run can't be popped in this turn.</summary>
    public void VeilRest()
    {
        foreach (var button in buttons) button.ShowBarrier(button.toggle.IsOn && !CanFlip(button), takesPresses: false);
    }

    public void OnChangeTurn()
    {
        foreach (var button in poppedButtons) button.Close();
        PopItGameController.Instance.remainingButtons -= poppedButtons.Count;
        poppedButtons.Clear();
    }

    /// <summary>Closes the row, while another one is being played.</summary>
    public void DisableLine()
    {
        foreach (var button in buttons) button.ShowBarrier(true);
    }

    public void EnableLine()
    {
        foreach (var button in buttons) button.ShowBarrier(false);
    }

    protected override void OnFirstFrame()
    {
        buttons = Owner.GetAllInChildren<PopItButton>();
        for (var i = 0; i < buttons.Count; i++)
        {
            buttons[i].parentLine = this;
            buttons[i].index = i;
        }
    }
}
