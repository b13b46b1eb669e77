namespace Zor.Desktop;

public sealed partial class ModalController
{
    // All of them fill the window, so there is no place beside them to press.
    private static readonly ModalRow Nominations = new("Modals/PlayeroftheMonthNominationsModal") { ClosesByPressBeside = false },
        BestTeam = new("Modals/TeamOfTheDurationModal") { ClosesByPressBeside = false, ComesBack = true },
        Best50 = new("Modals/Top50 1") { ClosesByPressBeside = false, ComesBack = true };

    /// <summary>Shows the nominees for a prize, and the winner once the user presses.</summary>
    public void ShowAwardNominationsModal(AwardType type, IReadOnlyList<int> nominations, int winnerID) =>
        ((PlayerOfTheMonthModal)DisplayModal(Nominations, Awards.GetAwardName(type))).PopulateModal(type, nominations, winnerID);

    /// <param name="SeasonID">Empty for the running season, or for the last one until this one has an eleven for the month.</param>
    public void ShowTeamOfMonth(int month, short leagueId, string SeasonID)
    {
        if (Helpers.GetLeagueFromSeason(leagueId) is not { } league)
            return;
        string title = $"{LeagueTitle("league-team-month", league)} - {TimeDateHelpers.GetFullMonthName(month)}";
        ShowTeam(SeasonID == "" ? NewestTeam(TeamOf) : TeamOf(SeasonID), title);

        List<PlayerForBestTeam> TeamOf(string season) => league.GetTeamOfTheMonthAwards(season, month);
    }

    /// <summary>Shows last season's eleven until this season has one.</summary>
    public void ShowTeamOfYear(short leagueId)
    {
        if (
            Helpers.GetLeagueFromSeason(leagueId) is not { } league
            || !ShowTeam(NewestTeam(league.GetTeamOfTheYearAwards), LeagueTitle("league-team-year", league))
        )
            Helpers.ShowToast(Translation.GetText("no-team-found"), ToastKind.Bad);
    }

    public void ShowContinentalTeamOfYear(int competitionId) =>
        ShowTeam(
            NewestTeam(season => Competition.GetTeamOfTheYearAwards(season, competitionId)),
            Translation.GetText("conti-team-year", ("Competition Name", Competition.GetName(competitionId)))
        );

    /// <summary>The list of a year's best players, or of its best young players.</summary>
    public void ShowTop50Modal(AwardType type) => ((Top50Modal)DisplayModal(Best50, Awards.GetAwardName(type))).PopulateModal(type);

    private static string LeagueTitle(TextKey key, ChosenLeague league) =>
        Translation.GetText(key, ("League Name", LeagueData.GetName(league.LeagueDataID)));

    private static List<PlayerForBestTeam> NewestTeam(Func<string, List<PlayerForBestTeam>> ofSeason)
    {
        string season = Game.GetInstance().g_season.SeasonID;
        return ofSeason(season) is { Count: > 0 } team ? team : ofSeason(Season.GetPreviousSeasonID(season));
    }

    /// <returns>False when no eleven has been chosen; then nothing opens.</returns>
    private bool ShowTeam(List<PlayerForBestTeam> team, string title)
    {
        if (team.Count < BestEleven.Size)
            return false;
        ((TeamOfTheDurationModal)DisplayModal(BestTeam, title)).Draw(team);
        return true;
    }
}
