namespace Zor.World;

/// <summary>Decides whether the board dismisses the user.</summary>
public static class ClubSacking
{
    /// <summary>
    /// Before so many league matches of a season, the board does not judge. The user can win back trust that he lost in the last season.
    /// </summary>
    private const int GamesBeforeJudgement = 17;
    private const int Safe = 21;
    private const int Hopeless = 10;

    /// <summary>
    /// How many weeks the talent for patience protects the user. A season and a half: less would end before the board judges at all.
    /// </summary>
    private const double WeeksOfPatience = 78;

    /// <summary>How far below the expected place a club may stand, as a share of the league's clubs.</summary>
    private const double Tolerance = 0.2;

    /// <summary>Set in test runs in which the user could not take another job.</summary>
    public static bool DisableUserSacking { get; set; }

    /// <summary>Whether the board may dismiss the user now.</summary>
    public static bool IsUserInDanger => !IsFirstSeason && IsUnhappy(Today, Trust);

    /// <summary>
    /// When the board decides whether it dismisses the user; null while he need not fear that. It judges the table on the same day, just
    /// before, so what that will cost him counts already. On the day on which a season begins, it does not judge the last one any more.
    /// </summary>
    public static DateTime? DayOfDecision => IsFirstSeason ? null : DayOfDoubt;

    /// <summary>Whether he would have to fear for his job if this were not his first season with the club.</summary>
    public static bool IsSpared => IsFirstSeason && DayOfDoubt != null;

    /// <summary>
    /// Whether this is the first season in which the user plays with the club. The board does not dismiss him in it. He may have come when
    /// the season before had no more matches.
    /// </summary>
    public static bool IsFirstSeason =>
        Game.GetInstance().ManagedClubProfile is var career
        && career.GetCurrentCareerEntry() != null
        && career.GetGamesPlayedCurrentClub() == (career.GetCurrentSeasonHistory()?.GamesPlayed ?? 0);

    private static DateTime Today => Game.GetInstance().CurrentDate;

    /// <summary>The first of the next month, if the board will then be unhappy enough to dismiss a manager.</summary>
    private static DateTime? DayOfDoubt =>
        TimeDateHelpers.GetStartOfMonth(Today).AddMonths(1) is var first
        && IsUnhappy(first, Math.Min(Trust, Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.TrustOn(first)))
        && Association.GetTopDivision(Game.CurrentUserClubAssociationID)?.SeasonOneStart != first.Month
            ? first
            : null;

    private static int Trust => Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.BoardConfidence;

    private static bool IsUnhappy(DateTime day, int trust) =>
        !Game.GetInstance().IsCreateClubSave
        && !DisableUserSacking
        && trust < Safe
        && Game.CurrentUserClubData is { } club
        && GamesUntil(day, club) >= GamesBeforeJudgement
        && (trust <= Hopeless || !StandsAsExpected(club))
        && !IsGivenTimeUntil(day);

    private static int GamesUntil(DateTime day, Club club) =>
        club.NumberOfLeagueGamesPlayed
        + (
            day > Today
                ? Game.GetInstance()
                    .g_season.Schedule.Index.OfTeamBetween(club.ID, GameMode.Club, Today, day)
                    .Count(match => !match.IsPlayed && match.competitiontype == (int)CompetitionType.League)
                : 0
        );

    /// <summary>Whether the user's talent for patience still protects him on a day.</summary>
    private static bool IsGivenTimeUntil(DateTime day) =>
        UserManagerProfileController.UserHasTrait(ManagerTraitArea.BoardPatience)
        && ManagerList.GetWeeksAtClub(ManagerController.UserManagerID) + (day - Today).Days / 7
            <= UserManagerProfileController.ApplyTrait(ManagerTraitArea.BoardPatience, WeeksOfPatience);

    /// <remarks>The place that the board has asked for is enough, even if the user has bought better players since.</remarks>
    private static bool StandsAsExpected(Club club) =>
        LeagueList.GetLeaguePosition(club.ID) is > 0 and var place
        && place <= Math.Max(Game.CurrentUserClub!.expectedLeaguePos, club.PredictedLeaguePosition + 1) + Tolerance * club.LeagueNumTeams;

    public static bool ProcessManagerSacking() => !App.DEBUG_TOOLS_PROCESSING && LosesPatience();

    /// <summary>
    /// Whether the board dismisses the user now. With low trust the chance is one in two; with hardly any trust it is certain.
    /// </summary>
    public static bool LosesPatience() => IsUserInDanger && (Trust <= Hopeless || Game.Rand.GetRand() % 2 == 0);

    /// <summary>The clubs that would take the user now. They stay the same all day.</summary>
    public static List<short> DrawOffers()
    {
        var game = Game.GetInstance();
        game.Random.SetSeed(game.CurrentDate.GetEpochSeed());
        return JobApplicationManager.DrawOffers();
    }
}
