namespace Zor.Desktop;

/// <summary>A result of the search: a team, a club or a player.</summary>
public sealed record Found(string Name, string Kind, string Place, PictureRecipe Picture, Action<WorldBrowser> Open);
