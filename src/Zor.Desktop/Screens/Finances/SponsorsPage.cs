using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The offers for the front of the shirt. One of them can be signed; its money comes from that day on.</summary>
[Screen(Constants.CLUBZONE_REPORTS_SCREEN, IsOfOwnClub = true)]
public sealed class SponsorsPage : GamePage
{
    /// <summary>The offer whose button was pressed once; a second press signs it.</summary>
    private Sponsor? asked;

    protected override void OnOpened() => asked = null;

    protected override Control Draw(bool compact)
    {
        var user = Game.GetInstance().CurrentManagedClub;
        // A career that was saved without offers would have none until the next day.
        user.HearSponsors();
        var club = Looks.Club(user.ClubID);
        var offers = new UniformGrid { Rows = 1, ColumnSpacing = FrameSizes.Of(compact).Gap };
        foreach (var offer in user.AvailableSponsors)
            offers.Children.Add(
                new SponsorOffer(offer, club, compact, Foot(user, offer))
                {
                    OpacityMask = Paint.Faint(user.CurrentSponsor.ID == 0 || user.CurrentSponsor.ID == offer.ID ? 1 : .45),
                }
            );
        return offers;
    }

    private Control Foot(ManagedClub user, Sponsor offer)
    {
        if (user.CurrentSponsor.ID != 0)
        {
            string until =
                offer.ID == user.CurrentSponsor.ID
                    ? Translation.GetText("signed-until", ("Date", TimeDateHelpers.FullDate(user.DateSponsorTaken.AddYears(offer.Seasons))))
                    : "";
            return new TextBlock
            {
                Classes = { "bold", "pos" },
                Text = until,
                Height = 40,
                TextAlignment = Avalonia.Media.TextAlignment.Center,
            };
        }
        if (asked != offer)
            return Act(Translation.GetText("sign-deal"), () => asked = offer).Id($"Sign{offer.ID}");
        var answers = new UniformGrid { Rows = 1, ColumnSpacing = 8 };
        answers.Children.Add(Act(Translation.GetText("cancel"), () => asked = null));
        answers.Children.Add(
            Act(
                    Translation.GetText("confirm"),
                    () =>
                    {
                        user.SignSponsor(offer);
                        Hub.Frame.Refresh();
                        SponsorSignedModal.Open(offer);
                    },
                    "primary"
                )
                .Id("Confirm")
        );
        return answers;
    }
}
