namespace Zor.Desktop;

/// <summary>One season of the user with one team, as a row of a table.</summary>
/// <param name="Country">The code of the team's country.</param>
public sealed record CareerSeason(ClubLook Team, string Country, string Season, SeasonHistory Results, int Trophies)
{
    /// <summary>The club's place in its league; null for national teams and for careers that are not open.</summary>
    public int? Place { get; init; }

    private bool IsRunning => Team.Id == Looks.Own().Id && Season == ProfileOfTeam.RunningSeasonID;

    private ManagedTeamProfile ProfileOfTeam =>
        Team.Id < 0 ? Game.GetInstance().ManagedInternationalTeamProfile : Game.GetInstance().ManagedClubProfile;

    /// <summary>
    /// The seasons in which the user has managed a team, the latest first. He may have left a country again without a match.
    /// </summary>
    public static IReadOnlyList<CareerSeason> Of(
        IEnumerable<CareerEntry> jobs,
        Func<CareerEntry, SeasonHistory, int> trophies,
        bool areCountries = false
    ) =>
        [
            .. jobs.Where(job => areCountries || Game.clubData(job.ClubID) != null)
                .SelectMany(job =>
                    job.seasonHistory.Where(season => !areCountries || season.Value.GamesPlayed > 0)
                        .Select(season => new CareerSeason(
                            areCountries ? Looks.Club(-job.ClubID) : ClubOf(job),
                            CountryData.GetCode(areCountries ? job.ClubID : Game.clubData(job.ClubID)!.AssociationID),
                            season.Key,
                            season.Value,
                            trophies(job, season.Value)
                        ))
                )
                .Reverse(),
        ];

    /// <summary>The seasons of one career, the latest first.</summary>
    /// <remarks>Who returns to a team continues its old entry, so the order of the entries is not that of the seasons.</remarks>
    public static IReadOnlyList<CareerSeason> Of(ManagedTeamProfile profile) =>
        [
            .. Of(
                    profile.CareerHistory.Values,
                    (job, season) => profile.GetSeasonTrophyCount(job.ClubID, season.SeasonID),
                    profile is not ManagedClubProfile
                )
                .OrderByDescending(season => season.Season, StringComparer.Ordinal)
                .ThenByDescending(season => season.IsRunning),
        ];

    /// <summary>The look of a club that the user has managed. One that he has founded looks as it did in its own career.</summary>
    public static ClubLook ClubOf(CareerEntry job) =>
        job.Founded is { } own ? DesignedLook.Of(own, job.ClubID, job.StartDate.Year) : Looks.Club(job.ClubID);

    public static Table<CareerSeason> Table(IEnumerable<CareerSeason> seasons, bool compact)
    {
        List<CareerSeason> all = [.. seasons],
            running = all.FindAll(season => season.IsRunning);
        var table = new Table<CareerSeason>([
            Columns.Text<CareerSeason>("Season", "gn-Season", compact ? 76 : 96, season => season.Season, 0, look: "t2"),
            Columns.Of<CareerSeason, ClubCell>(
                "Club",
                ClubCell.HeadingOfLed,
                190,
                (cell, season) => cell.Show(season.Team),
                0,
                season => season.Team.Name,
                Avalonia.Layout.HorizontalAlignment.Left
            ),
            Columns.Of<CareerSeason, Picture>(
                "Flag",
                "",
                24,
                (cell, season) => cell.Recipe = new FlagRecipe(season.Country),
                2,
                isFixed: true,
                make: () => new Picture { Width = 24, Height = 16 }
            ),
            .. all.Exists(season => season.Place != null)
                ? new[] { Columns.Number<CareerSeason>("Place", "table-place", 44, season => season.Place, 0, look: "points") }
                : [],
            Columns.Number<CareerSeason>("Win", "wins-short", 40, season => season.Results.Wins, 0),
            Columns.Number<CareerSeason>("Draws", "draws-short", 40, season => season.Results.Draws, 0),
            Columns.Number<CareerSeason>("Loss", "losses-short", 40, season => season.Results.Loses, 0),
            Columns.Number<CareerSeason>(
                "Verdict",
                "win-percent-header",
                64,
                season => Math.Round(season.Results.WinPercentage),
                0,
                Written.PercentFormat,
                "bold"
            ),
            Columns.Number<CareerSeason>("Trophies", "trophies", 72, season => season.Trophies, 1, look: "gold"),
        ])
        {
            Items = all,
            IsOwn = running.Contains,
            RowHeights = compact ? (40, 48) : (54, 64),
        };
        table.NoData.Title = Translation.GetText("no-seasons-yet");
        table.OnRowPress<CareerSeason>(season => UI.Current?.OpenClub(season.Team.Id));
        return table;
    }
}
