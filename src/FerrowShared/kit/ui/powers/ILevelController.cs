namespace Corvane.FerrowShared;

/// <summary>The controller of a game: whatever stands below it belongs to that game.</summary>
public interface ILevelController;
