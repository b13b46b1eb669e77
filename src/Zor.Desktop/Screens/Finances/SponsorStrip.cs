using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>The offers of the four sponsors, the signed one marked.</summary>
public sealed class SponsorStrip : UniformGrid
{
    public SponsorStrip(ClubBooks books, bool compact)
    {
        Rows = 1;
        ColumnSpacing = compact ? 12 : 16;
        Children.AddRange(
            books.User.AvailableSponsors.Select(offer => new SponsorCard(offer, offer.ID == books.User.CurrentSponsor.ID, compact))
        );
    }
}
