using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The club's shirt with a sponsor's name on its chest.</summary>
public sealed class SponsorShirt : Panel
{
    /// <summary>Where the chest is, as fractions of the picture's size.</summary>
    private const double ChestWidth = .36,
        ChestTop = .44;

    public SponsorShirt(int sponsor, ClubLook club, double size)
    {
        (Width, Height) = (size, size);
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        Children.AddRange([
            new Picture { Recipe = new KitRecipe(club, Front: true) },
            new Picture(PackagedPictures.Find(SponsorUIData.GetLogoFileName(sponsor)), size * ChestWidth, size * ChestWidth / 4)
            {
                Margin = new Thickness(0, size * ChestTop, 0, 0),
                VerticalAlignment = VerticalAlignment.Top,
            },
        ]);
    }
}
