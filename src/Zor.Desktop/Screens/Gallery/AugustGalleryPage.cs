namespace Zor.Desktop;

/// <summary>The last week before the league begins.</summary>
public sealed class AugustGalleryPage() : SummerGalleryPage("August", 301)
{
    public override DateTime Day => SampleCareer.August;
}
