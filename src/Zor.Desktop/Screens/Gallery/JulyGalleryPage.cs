namespace Zor.Desktop;

/// <summary>The third day of a season.</summary>
public sealed class JulyGalleryPage() : SummerGalleryPage("July", 300)
{
    public override DateTime Day => SampleCareer.July;
}
