using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Money, board, fans and objectives in the spring of a season, for a user who manages any club.</summary>
public sealed class ManagedClubPage : IGalleryPage
{
    private ManagedClubView? view;

    public string Name => "Managed club";

    public int Order => 202;

    public bool ShowsCareer => true;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("weakest club", () => view?.Open(England(league => -league.Division).Clubs.MinBy(club => club.AverageRating)!)),
            new("strongest club", () => view?.Open(England(league => league.Division).Clubs.MaxBy(club => club.AverageRating)!)),
        ];

    public Control Wide() => Make(compact: false);

    public Control Compact() => Make(compact: true);

    private Control Make(bool compact)
    {
        view = null;
        try
        {
            SampleCareer.Open();
        }
        catch (WorldDataException fault)
        {
            return SampleCareer.Refusal(fault);
        }
        view = new ManagedClubView(compact);
        view.Open(England(league => league.Division).Clubs.OrderByDescending(club => club.AverageRating).ElementAt(5));
        return view;
    }

    private static LeagueData England(Func<LeagueData, int> order) => Association.Leagues(Association.EnglandID).MinBy(order)!;
}
