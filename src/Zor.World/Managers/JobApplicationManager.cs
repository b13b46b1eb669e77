namespace Zor.World;

/// <summary>The user's way from club to club: where he has applied, and who wants him.</summary>
public sealed class JobApplicationManager
{
    private const int ApplicationLimitMonth = 3;

    public JobApplicationManager() { }

    public JobApplicationManager(DateTime startDate) => applicationLimitDate = startDate.AddMonths(ApplicationLimitMonth);

    /// <summary>Clubs that have offered their job; each does so once, and once more when he applies.</summary>
    public List<int> jobsOfferedToUser { get; set; } = [];

    /// <summary>The user applies to a club once in a career.</summary>
    public List<int> appliedClubs { get; set; } = [];

    /// <summary>Until then he has to stay where he is, unless he is sacked.</summary>
    public DateTime applicationLimitDate { get; set; }

    private static Game Game => World.Game.GetInstance();

    /// <summary>Whether he may look for another club. Who has founded one stays with it.</summary>
    public bool MayApply => !Game.IsCreateClubSave && (applicationLimitDate < Game.CurrentDate || World.Game.CurrentUserClub == null);

    /// <summary>A club that does not want him says so at once; another one calls at its next search.</summary>
    public void ApplyForJob(short clubid)
    {
        if (appliedClubs.Contains(clubid) || Game.g_ManagerController.HiringScheduler.GetClubHiring(clubid) is not { } search)
            return;
        appliedClubs.Add(clubid);
        if (search.RefusalOfUser is { } reason)
        {
            MessageManager.JobApplicationRejected(clubid, reason);
            return;
        }
        search.Candidates.Add(ManagerController.UserManagerID);
        // It may have asked him before, unbidden, and would not write a second time.
        jobsOfferedToUser.Remove(clubid);
    }

    public void ConfirmTakeJob(short clubID) =>
        Shell.Current.ShowConfirmModal(
            Translation.GetText("confirm"),
            Translation.GetText("take-control-confirm", ("Club Name", Club.GetName(clubID, false, true))),
            () => TakeJob(clubID),
            Translation.GetText("take-control")
        );

    /// <summary>A club that can be bought: in a country that is played, with a league of its own, and new to the user.</summary>
    public static bool CanTakeOver(Club club) =>
        Shell.Mode == GameMode.Club
        && !Game.IsCreateClubSave
        && World.Game.CurrentUserClub != null
        && Game.ChosenCountries.Contains(club.AssociationID)
        && !ClubList.GetAllUnPlayableClubsForAssoc(club.AssociationID).Contains(club.ID)
        && !club.IsUserManaged
        && !Game.ManagedClubProfile.CareerHistory.ContainsKey(club.ID);

    /// <summary>The user buys himself the job, whoever has it.</summary>
    public void TakeOver(Club club)
    {
        if (CanTakeOver(club))
            CustomerDataController.ConsumeItem(
                0,
                club.TakeoverPrice,
                "clubTakeover",
                () =>
                {
                    AnalyticsController.LogInGamePurchaseEvent("clubtakeover", club.TakeoverPrice);
                    TakeJob(club.ID);
                }
            );
    }

    public void TakeJob(short clubid)
    {
        // Set first, since taking the job saves the career.
        applicationLimitDate = Game.CurrentDate.AddMonths(ApplicationLimitMonth);
        Game.TakeClubJobOffer(clubid, World.Game.LastUserClub!.ClubID);
    }

    /// <summary>Three clubs between which the user may choose, or none when hardly anybody would have him.</summary>
    public static List<short> DrawOffers()
    {
        const int Offers = 3;
        List<short> clubs = [];
        foreach (double tolerance in new[] { .05, .1, .15 })
            if (clubs.Count < Offers)
                clubs = GetRandomOffer(tolerance);
        if (clubs.Count < Offers)
            return [];
        List<short> drawn = [];
        while (drawn.Count < Offers)
        {
            short club = clubs[Game.Random.GetRand(clubs.Count - 1)];
            drawn.Add(club);
            clubs.Remove(club);
        }
        return drawn;
    }

    /// <summary>Clubs about as strong as the user is thought to be, which he has never managed.</summary>
    /// <param name="percentage">By what part they may be stronger or weaker.</param>
    public static List<short> GetRandomOffer(double percentage)
    {
        const int LeastRating = 60;
        const int FirstUnhappyPlace = 3;
        var profile = Game.ManagedClubProfile;
        var own = World.Game.LastUserClub!.Club;
        int rating = Math.Max(LeastRating, (int)profile.ManagerRating);
        int low = Rounded(rating - rating * percentage),
            high = Rounded(rating + rating * percentage);
        return [.. Game.ChosenCountries.SelectMany(Association.GetClubList).Where(Fits)];

        bool Fits(short id) =>
            World.Game.clubData(id) is { } club
            && club.AverageRating >= low
            && club.AverageRating <= high
            && id != own.ID
            && !Club.AreRivals(id, own.ID)
            && !profile.CareerHistory.ContainsKey(id)
            && (club.LeagueID == own.LeagueID || LeagueList.GetLeaguePosition(id) >= FirstUnhappyPlace);
    }

    private static int Rounded(double value) => (int)Math.Round(value, MidpointRounding.AwayFromZero);
}
