namespace Zor.World;

/// <summary>Handles the user's applications to other clubs, and the offers he gets.</summary>
public sealed class JobApplicationManager
{
    private const int ApplicationLimitMonth = 3;

    public JobApplicationManager() { }

    public JobApplicationManager(DateTime startDate) => applicationLimitDate = startDate.AddMonths(ApplicationLimitMonth);

    /// <summary>The clubs that have offered the user a job. Each does so once, and once more if he applies.</summary>
    public List<int> jobsOfferedToUser { get; set; } = [];

    /// <summary>The clubs to which the user has applied. He can apply to each once in a career.</summary>
    public List<int> appliedClubs { get; set; } = [];

    /// <summary>Until this day the user can neither apply nor be asked by other clubs, unless he is sacked.</summary>
    public DateTime applicationLimitDate { get; set; }

    /// <summary>
    /// The clubs that want the user today, as long as he has neither taken one nor declined. While he is out of work, they wait until the
    /// first of the next month.
    /// </summary>
    public List<short> OpenOffers { get; set; } = [];

    private static Game Game => World.Game.GetInstance();

    /// <summary>Whether the user may apply to other clubs, and they may ask him to come. A user who has founded a club stays with it.</summary>
    public bool MayBeAsked => !Game.IsCreateClubSave && (applicationLimitDate < Game.CurrentDate || World.Game.CurrentUserClub == null);

    /// <summary>Applies to a club. A refusal comes at once, an offer at the club's next search.</summary>
    public void ApplyForJob(short clubid)
    {
        if (
            appliedClubs.Contains(clubid)
            || Game.g_ManagerController.HiringScheduler.GetClubHiring(clubid) is not { IsOpenToUser: true } search
        )
            return;
        appliedClubs.Add(clubid);
        if (search.RefusalOfUser is { } reason)
        {
            MessageManager.JobApplicationRejected(clubid, reason);
            return;
        }
        search.Candidates.Add(ManagerController.UserManagerID);
        // The club may have offered the job before the user applied. Without this it would not write a second time.
        jobsOfferedToUser.Remove(clubid);
    }

    public void ConfirmTakeJob(short clubID) =>
        Shell.Current.ShowConfirmModal(
            Translation.GetText("confirm"),
            Translation.GetText("take-control-confirm", ("Club Name", Club.GetName(clubID, false, true))),
            () => TakeJob(clubID),
            Translation.GetText("take-control")
        );

    /// <summary>
    /// Whether the user can buy the job at a club: in a country that is played, with a league of its own, and new to him.
    /// </summary>
    public static bool CanTakeOver(Club club) =>
        Shell.Mode == GameMode.Club
        && !Game.IsCreateClubSave
        && World.Game.CurrentUserClub != null
        && Game.ChosenCountries.Contains(club.AssociationID)
        && !ClubList.GetAllUnPlayableClubsForAssoc(club.AssociationID).Contains(club.ID)
        && !club.IsUserManaged
        && !Game.ManagedClubProfile.CareerHistory.ContainsKey(club.ID);

    /// <summary>The user buys the job at a club, even if the club has a manager.</summary>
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
        // The date is set first, because taking the job saves the career.
        applicationLimitDate = Game.CurrentDate.AddMonths(ApplicationLimitMonth);
        OpenOffers.Clear();
        Game.TakeClubJobOffer(clubid, World.Game.LastUserClub!.ClubID);
    }

    /// <summary>
    /// Three clubs from which the user can choose, or none when hardly any club wants him. Whoever is out of work is called by those that fit
    /// him best, however much stronger or weaker they are: in some parts of the world, even the weakest club is far above his reputation.
    /// </summary>
    public static List<short> DrawOffers()
    {
        const int Offers = 3;
        const int Step = 5;
        const int FurthestForEmployed = 15;
        int furthest = World.Game.IsOutOfWork ? 100 : FurthestForEmployed;
        List<short> clubs = [];
        for (int percent = Step; percent <= furthest && clubs.Count < Offers; percent += Step)
            clubs = GetFittingClubs(percent / 100.0);
        // In a career of one small country, he may have led nearly all of its clubs.
        if (clubs.Count < Offers && World.Game.IsOutOfWork)
            clubs = [.. ClubsOfCareer.Where(club => club != World.Game.LastUserClub!.ClubID)];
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

    /// <summary>Clubs that the user has never managed, and whose strength fits his reputation.</summary>
    /// <param name="tolerance">How much stronger or weaker the clubs may be, as a fraction.</param>
    private static List<short> GetFittingClubs(double tolerance)
    {
        const int LeastRating = 60;
        const int FirstUnhappyPlace = 3;
        var profile = Game.ManagedClubProfile;
        var own = World.Game.LastUserClub!.Club;
        int rating = Math.Max(LeastRating, (int)profile.ManagerRating);
        int low = Rounded(rating - rating * tolerance),
            high = Rounded(rating + rating * tolerance);
        return [.. ClubsOfCareer.Where(Fits)];

        bool Fits(short id) =>
            World.Game.clubData(id) is { } club
            && club.AverageRating >= low
            && club.AverageRating <= high
            && id != own.ID
            && !Club.AreRivals(id, own.ID)
            && !profile.CareerHistory.ContainsKey(id)
            && (club.LeagueID == own.LeagueID || LeagueList.GetLeaguePosition(id) >= FirstUnhappyPlace);
    }

    private static IEnumerable<short> ClubsOfCareer => Game.ChosenCountries.SelectMany(Association.GetClubList);

    private static int Rounded(double value) => (int)Math.Round(value, MidpointRounding.AwayFromZero);
}
