namespace Corvane.Lumira.Sudoku;

/// <summary>The keys with the digits. Key i writes the digit i + 1.</summary>
public sealed class SudokuNumbers : Component
{
    public Image[] numberBackgrounds { get; set; } = [];

    public Label[] numberTexts { get; set; } = [];

    public Bottone[] numberButtons { get; set; } = [];

    public Particles[] numberParticles { get; set; } = [];

    public ColorScheme[] colorSchemes { get; set; } = [];

    public ColorScheme? GetColorScheme(bool isAvailable, bool isInNotesMode) =>
        Array.Find(colorSchemes, scheme => scheme.isAvailable == isAvailable && scheme.isInNotesMode == isInNotesMode);

    /// <param name="canBeUsedInGame">By key: the digit still has places.</param>
    /// <param name="canBeUsedInNotes">The digits that may be noted.</param>
    public void UpdateNumbers(bool isInNotesMode, Cell? selectedCell, bool[] canBeUsedInGame, List<int> canBeUsedInNotes)
    {
        var takesDigit = selectedCell is null or { cellState.isGiven: false, HasCorrectValue: false };
        for (var i = 0; i < numberButtons.Length; i++)
        {
            var isAvailable = isInNotesMode ? canBeUsedInNotes.Contains(i + 1) : takesDigit && canBeUsedInGame[i];
            Show(i, isAvailable, isInNotesMode);
            if (selectedCell is not null && !isInNotesMode && !canBeUsedInGame[i]) numberBackgrounds[i].Color = default;
        }
    }

    public void DisableAll()
    {
        for (var i = 0; i < numberButtons.Length; i++) Show(i, isAvailable: false, isInNotesMode: false);
    }

    public void PlayCompleteParticle(int index) => numberParticles[index].Play();

    private void Show(int index, bool isAvailable, bool isInNotesMode)
    {
        numberButtons[index].interactable = isAvailable;
        if (GetColorScheme(isAvailable, isInNotesMode) is not { } scheme) return;
        numberBackgrounds[index].Color = scheme.backgroundColor;
        numberTexts[index].Color = scheme.numberColor;
    }

    public sealed record ColorScheme(bool isAvailable, bool isInNotesMode, Color backgroundColor, Color numberColor);
}
