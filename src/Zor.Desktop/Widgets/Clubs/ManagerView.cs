namespace Zor.Desktop;

/// <summary>A manager as widgets show him.</summary>
/// <param name="Face">None shows the placeholder.</param>
/// <param name="Club">None for a man without a post.</param>
public sealed record ManagerView(string Name, string Title = "", FaceRecipe? Face = null, ClubLook? Club = null);
