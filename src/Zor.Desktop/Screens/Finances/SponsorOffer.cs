using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A sponsor's offer: his name on the club's shirt, the terms, and the button that accepts them.</summary>
public sealed class SponsorOffer : Border
{
    public SponsorOffer(Sponsor sponsor, ClubLook club, bool compact, Control? foot)
    {
        Classes.Add("panel");
        ClipToBounds = true;
        var logo = PackagedPictures.Find(SponsorUIData.GetLogoFileName(sponsor.ID));
        var shirt = new SponsorShirt(sponsor.ID, club, compact ? 220 : 360);
        var facts = new TitleValueList { RowHeight = compact ? 32 : 44, Facts = SponsorTexts.Facts(sponsor) };
        var words = Pose.Column(compact ? 10 : 20, facts);
        if (foot != null)
            words.Children.Add(foot);
        words.Margin = new Thickness(compact ? 12 : 20, 0, compact ? 12 : 20, compact ? 12 : 20);
        DockPanel.SetDock(words, Dock.Bottom);
        Child = new DockPanel
        {
            Children =
            {
                new Picture
                {
                    Height = compact ? 56 : 96,
                    Recipe = logo,
                    [DockPanel.DockProperty] = Dock.Top,
                },
                words,
                shirt,
            },
        };
    }
}
