namespace Zor.Desktop;

/// <summary>A topic of the handbook.</summary>
/// <param name="Topic">The key of its name.</param>
/// <param name="Screens">The pages for which the handbook opens at this topic.</param>
public sealed record ManagersHandbookEntry(TextKey Topic, int[] Screens, params HandbookQuestion[] Questions)
{
    public string Name => Translation.GetText(Topic);
}
