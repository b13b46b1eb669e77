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
        var amount = Pose.Text(
            Translation.GetText("amount-a-season", ("Amount", MonetaryHelpers.GetValueTextPrecise(sponsor.GetPerSeasonAmount(), true))),
            "bold",
            "name"
        );
        var words = new Panel { Margin = new Thickness(12, compact ? 6 : 10) };
        words.Children.Add(Pose.Column(0, amount, Pose.Text(SponsorTexts.Terms(sponsor), "small", "t2", "name")));
        if (isSigned)
            words.Children.Add(
                new Border
                {
                    Classes = { "chip" },
                    Child = Pose.Text(Translation.GetText("signed"), "pos"),
                    VerticalAlignment = VerticalAlignment.Top,
                    HorizontalAlignment = HorizontalAlignment.Right,
                    Margin = new Thickness(0, -3, 0, 0),
                }
            );
        Child = Pose.Column(0, banner, words);
    }
}
