using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A sponsor's offer: his name on the club's shirt, the terms, and the button that accepts them.</summary>
public sealed class SponsorOffer : Border
{
    /// <summary>The chest of a shirt, as parts of the picture.</summary>
    private const double ChestWidth = .36, ChestTop = .44;

    public SponsorOffer(Sponsor sponsor, ClubLook club, bool compact, Control? foot)
    {
        Classes.Add("panel");
        ClipToBounds = true;
        var logo = PackagedPictures.Find(SponsorUIData.GetLogoFileName(sponsor.ID));
        double size = compact ? 220 : 360;
        var shirt = new Panel
        {
            Width = size,
            Height = size,
            VerticalAlignment = VerticalAlignment.Center,
            HorizontalAlignment = HorizontalAlignment.Center,
            Children =
            {
                new Picture { Recipe = new KitRecipe(club, Front: true) },
                new Picture { Recipe = logo, Width = size * ChestWidth, Height = size * ChestWidth / 4, Margin = new Thickness(0, size * ChestTop, 0, 0), VerticalAlignment = VerticalAlignment.Top },
            },
        };
        var facts = new TitleValueList
        {
            RowHeight = compact ? 32 : 44,
            Facts =
            [
                new(Translation.GetText("duration"), SponsorTexts.Duration(sponsor)),
                new(Translation.GetText("instalments"), SponsorTexts.Instalment(sponsor)),
                new(Translation.GetText("total"), MonetaryHelpers.GetValueText((double)sponsor.GetPerSeasonAmount() * sponsor.Seasons, true)),
            ],
        };
        var words = Pose.Column(compact ? 10 : 20, facts);
        if (foot != null)
            words.Children.Add(foot);
        words.Margin = new Thickness(compact ? 12 : 20, 0, compact ? 12 : 20, compact ? 12 : 20);
        DockPanel.SetDock(words, Dock.Bottom);
        Child = new DockPanel { Children = { new Picture { Height = compact ? 56 : 96, Recipe = logo, [DockPanel.DockProperty] = Dock.Top }, words, shirt } };
    }
}
