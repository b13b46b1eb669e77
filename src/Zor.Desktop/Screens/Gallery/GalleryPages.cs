namespace Zor.Desktop;

/// <summary>All pages of the gallery.</summary>
public static class GalleryPages
{
    public static IReadOnlyList<IGalleryPage> All { get; } =
        typeof(GalleryPages)
            .Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IGalleryPage)))
            .Select(type => (IGalleryPage)Activator.CreateInstance(type)!)
            .OrderBy(page => page.Order)
            .ThenBy(page => page.Name, StringComparer.Ordinal)
            .ToArray();
}
