namespace Zor.World;

/// <summary>Decides whether the board dismisses the user.</summary>
public static class ClubSacking
{
    /// <summary>Before so many league matches of a season, the board does not dismiss anybody.</summary>
    private const int GamesBeforeJudgement = 11;
    private const int Safe = 21;
    private const int Hopeless = 10;

    /// <summary>How many weeks the talent for patience protects the user at a new club: a season and a half.</summary>
    private const double WeeksOfPatience = 78;

    /// <summary>Set in test runs in which the user could not take another job.</summary>
    public static bool DisableUserSacking { get; set; }

    /// <summary>Whether the board may dismiss the user now.</summary>
    public static bool IsUserInDanger => IsUnhappy(Today, Trust);

    /// <summary>
    /// When the board decides whether it dismisses the user; null while he need not fear that. It judges the table on the same day, just
    /// before, so what that will cost him counts already. On the day on which a season begins, it does not judge the last one any more.
    /// </summary>
    public static DateTime? DayOfDecision =>
        TimeDateHelpers.GetStartOfMonth(Today).AddMonths(1) is var first
        && IsUnhappy(first, Math.Min(Trust, Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.TrustOn(first)))
        && Association.GetTopDivision(Game.CurrentUserClubAssociationID)?.SeasonOneStart != first.Month
            ? first
            : null;

    private static DateTime Today => Game.GetInstance().CurrentDate;

    private static int Trust => Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.BoardConfidence;

    private static bool IsUnhappy(DateTime day, int trust) =>
        !Game.GetInstance().IsCreateClubSave
        && !DisableUserSacking
        && trust < Safe
        && Game.CurrentUserClubData is { } club
        && GamesUntil(day, club) >= GamesBeforeJudgement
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
