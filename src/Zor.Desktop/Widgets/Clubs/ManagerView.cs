namespace Zor.Desktop;

/// <summary>What widgets show of a manager.</summary>
/// <param name="Face">His portrait; null shows a placeholder.</param>
/// <param name="Club">His club; null for a manager without a post.</param>
public sealed record ManagerView(string Name, string Title = "", FaceRecipe? Face = null, ClubLook? Club = null);
