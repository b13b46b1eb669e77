using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>The offers of the four sponsors, the signed one marked.</summary>
public sealed class SponsorStrip : UniformGrid
{
    public SponsorStrip(ManagedSeason season, bool compact)
    {
        Rows = 1;
        ColumnSpacing = compact ? 12 : 16;
        foreach (var offer in season.User.AvailableSponsors)
            Children.Add(Card(offer, offer.ID == season.User.CurrentSponsor.ID, compact));
    }

    private static Border Card(Sponsor offer, bool isSigned, bool compact)
    {
        var banner = new Picture { Height = compact ? 44 : 72, Recipe = PackagedPictures.Find(SponsorUIData.GetLogoFileName(offer.ID)) };
        var amount = Pose.Text($"{MonetaryHelpers.GetValueText(offer.GetPerSeasonAmount(), true)} a season", "bold", "name");
        var terms = Pose.Text($"{(offer.Seasons == 1 ? "1 season" : "2 seasons")}, {(offer.PaymentMethod == Sponsor.PaymentType.Annual ? "at once" : "monthly")}", "small", "t2", "name");
        var words = new DockPanel { Margin = new Thickness(12, compact ? 6 : 10) };
        if (isSigned)
        {
            var signed = new Border { Classes = { "chip" }, Child = Pose.Text("Signed", "pos"), VerticalAlignment = Avalonia.Layout.VerticalAlignment.Center };
            DockPanel.SetDock(signed, Dock.Right);
            words.Children.Add(signed);
        }
        words.Children.Add(Pose.Column(0, amount, terms));
        return new Border { Classes = { "panel" }, Child = Pose.Column(0, banner, words) };
    }
}
