namespace Zor.Desktop;

/// <summary>Something in the world that bears a name.</summary>
public sealed record Found(string Name, string Kind, string Place, PictureRecipe Picture, Action<WorldBrowser> Open);
