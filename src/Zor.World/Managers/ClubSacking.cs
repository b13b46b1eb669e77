namespace Zor.World;

/// <summary>Whether the board has had enough of the user.</summary>
public static class ClubSacking
{
    /// <summary>Time enough to win back in a new season what the last one has cost.</summary>
    private const int GamesBeforeJudgement = 17;
    private const int Safe = 21;
    private const int Hopeless = 10;

    /// <summary>A season and a half: less than that would end while nobody is judged yet.</summary>
    private const double WeeksOfPatience = 78;

    /// <summary>How much lower than expected a club may stand, as a part of its league.</summary>
    private const double Tolerance = 0.2;

    /// <summary>For runs in which nobody could take another job.</summary>
    public static bool DisableUserSacking { get; set; }

    /// <summary>Whether the board may dismiss the user on the first of a month, if its trust does not grow until then.</summary>
    public static bool IsUserInDanger =>
        !Game.GetInstance().IsCreateClubSave
        && !DisableUserSacking
        && Trust < Safe
        && Game.CurrentUserClubData is { NumberOfLeagueGamesPlayed: >= GamesBeforeJudgement } club
        && (Trust <= Hopeless || !StandsAsExpected(club))
        && !IsFirstSeason
        && !IsGivenTime;

    /// <summary>A new manager may show what he can do for a whole season.</summary>
    public static bool IsFirstSeason => Game.GetInstance().ManagedClubProfile.GetCurrentCareerEntry() is { seasonHistory.Count: 1 };

    private static int Trust => Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.BoardConfidence;

    /// <summary>The board waits with a manager who has the talent to be waited for.</summary>
    private static bool IsGivenTime =>
        UserManagerProfileController.UserHasTrait(ManagerTraitArea.BoardPatience)
        && ManagerList.GetWeeksAtClub(ManagerController.UserManagerID)
            <= UserManagerProfileController.ApplyTrait(ManagerTraitArea.BoardPatience, WeeksOfPatience);

    private static bool StandsAsExpected(Club club) =>
        LeagueList.GetLeaguePosition(club.ID) is > 0 and var place
        && place <= ClubAmbition.GetFairLeaguePosition(club) + Tolerance * club.LeagueNumTeams;

    public static bool ProcessManagerSacking() => !App.DEBUG_TOOLS_PROCESSING && LosesPatience();

    /// <summary>Below a little trust every second board loses its patience, and with next to none all do.</summary>
    public static bool LosesPatience() => IsUserInDanger && (Trust <= Hopeless || Game.Rand.GetRand() % 2 == 0);

    /// <summary>The clubs that would take him now: the same ones all day.</summary>
    public static List<short> DrawOffers()
    {
        var game = Game.GetInstance();
        game.Random.SetSeed(game.CurrentDate.GetEpochSeed());
        return JobApplicationManager.DrawOffers();
    }
}
