using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A sponsor with what he pays, marked when he is the club's own.</summary>
public sealed class SponsorCard : Border
{
    public SponsorCard(Sponsor sponsor, bool isSigned, bool compact)
    {
        Classes.Add("panel");
        var banner = new Picture { Height = compact ? 44 : 72, Recipe = PackagedPictures.Find(SponsorUIData.GetLogoFileName(sponsor.ID)) };
        string amount = MonetaryHelpers.GetValueTextPrecise(sponsor.GetPerSeasonAmount(), true);
        var line = new DockPanel
        {
            HorizontalSpacing = 6,
            Children = { new Snug { Child = Pose.Text(Translation.GetText("amount-a-season", ("Amount", amount)), "bold", "name") } },
        };
        if (isSigned)
            line.Children.Insert(
                0,
                new Border
                {
                    Classes = { "chip" },
                    Child = Pose.Text(Translation.GetText("signed"), "pos"),
                    VerticalAlignment = VerticalAlignment.Top,
                    // The label is higher than its line. The negative margin keeps the line as high as on the other cards.
                    Margin = new Thickness(0, -3),
                    [DockPanel.DockProperty] = Dock.Right,
                }
            );
        var words = Pose.Column(0, line, new Snug { Child = Pose.Text(SponsorTexts.Terms(sponsor), "small", "t2", "name") });
        words.Margin = new Thickness(12, compact ? 6 : 10);
        Child = Pose.Column(0, banner, words);
    }
}
