namespace Zor.World.Tests;

/// <summary>How managers gain and lose reputation, leave their clubs and find new ones.</summary>
[Collection(ProcessWide.Name)]
public sealed class ManagerMarketTests : IDisposable
{
    private const short Vacant = 1;
    private const short Other = 2;

    private readonly PlainWorld world = new();

    public ManagerMarketTests()
    {
        world.AddLeague(1);
        // The clubs of these tests want a manager rated 4 to 6.
        foreach (short id in new[] { Vacant, Other })
            world.Club(id).ManagerID = ManagerList.Vacant;
        world.Player(PlayerPosition.MC);
        world.Club(3).ManagerID = ManagerController.UserManagerID;
        world.ManageClub(3);
        Managers.g_NextManagerID = 1;
    }

    private static ManagerController Managers => Game.GetInstance().g_ManagerController;

    private static ManagerHiringScheduler Searches => Managers.HiringScheduler;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(10, 9, 5, 5)]
    [InlineData(10, 8, 5, 6)]
    [InlineData(10, 11, 5, 5)]
    [InlineData(10, 12, 5, 4)]
    [InlineData(18, 1, 10, 10)]
    [InlineData(1, 18, 1, 1)]
    public void ASeasonRaisesOrLowersAManagersName(int expected, int place, byte before, byte after)
    {
        var manager = Manager(before, Other);
        manager.ProcessSeason(expected, place);
        Assert.Equal(after, manager.Rating);
    }

    /// <summary>A departure announced a season ago happens now, and the club looks for a new manager.</summary>
    [Theory]
    [InlineData(true, false, ManagerStatus.Retired, 2)]
    [InlineData(false, true, ManagerStatus.Unemployed, 1)]
    [InlineData(true, true, ManagerStatus.Unemployed, 2)]
    public void WhoHasSaidThatHeGoesGoes(bool retires, bool resigns, ManagerStatus status, int managers)
    {
        var manager = Manager(5, Other);
        (manager.RetireThisSeason, manager.ResignThisSeason) = (retires, resigns);
        manager.ProcessSeason(5, 5);
        Assert.Equal((status, 0, ManagerList.Vacant), (manager.Status, manager.ClubID, Game.clubData(Other)!.ManagerID));
        Assert.Equal([Other], Searches.ClubsLookingForManager.Select(search => search.ClubID));
        Assert.Equal((managers, 0), (Managers.g_ManagerData.Count, Managers.g_UnemployedManagers.Count));
    }

    [Theory]
    [InlineData(69, 0, 0)]
    [InlineData(70, 35, 65)]
    [InlineData(75, 90, 100)]
    public void OldManagersRetireSoonerOrLater(int age, int least, int most)
    {
        int announced = 0;
        for (int i = 0; i < 100; i++)
        {
            var manager = Manager(5, Other);
            manager.DateOfBirth = PlainWorld.Start.AddYears(-age).AddDays(-10);
            manager.ProcessSeason(5, 5);
            announced += manager.RetireThisSeason ? 1 : 0;
        }
        Assert.InRange(announced, least, most);
    }

    /// <summary>
    /// Managers also grow old in countries that are not played, and without a job. A retired manager without a club needs no successor.
    /// </summary>
    [Fact]
    public void NobodyStaysForEver()
    {
        var (abroad, idle, watched) = (Manager(5, Other), Manager(5, 0), Manager(5, Vacant));
        foreach (var manager in new[] { abroad, idle, watched })
            manager.DateOfBirth = PlainWorld.Start.AddYears(-90);
        Game.clubData(Vacant)!.AssociationID = 9;
        world.Game.ChosenCountries = [9];
        Managers.EndYear();
        Assert.Equal((true, ManagerStatus.Retired, false), (abroad.RetireThisSeason, idle.Status, watched.RetireThisSeason));
        Managers.EndYear();
        Assert.Equal((ManagerStatus.Retired, 4), (abroad.Status, Managers.g_ManagerData.Count));
        Assert.Equal([Other], Searches.ClubsLookingForManager.Select(search => search.ClubID));
    }

    /// <summary>The club takes a manager without a job, then one who is too good for his club, then a newcomer after four weeks.</summary>
    [Theory]
    [InlineData(5, 9, 7, 1)]
    [InlineData(8, 6, 7, 2)]
    [InlineData(8, 5, 28, 3)]
    public void AClubFindsAManager(byte freeRating, byte employedRating, int days, int found)
    {
        Manager(freeRating, 0);
        Manager(employedRating, Other);
        Searches.AddClubLookingForManager(Vacant);
        Wait(100); // The man at the other club has settled in by then.
        Searches.ClubsLookingForManager[0] = new ClubHiring(Vacant);
        for (int day = 1; day <= days; day++)
        {
            Assert.Equal(ManagerList.Vacant, Game.clubData(Vacant)!.ManagerID);
            Wait(1);
            Searches.Run();
        }
        Assert.Equal((found, Vacant), (Game.clubData(Vacant)!.ManagerID, Game.managerData(found).ClubID));
        Assert.Empty(Searches.ClubsLookingForManager);
        // The club that has lost its manager promotes one of its staff.
        Assert.Equal(found == 2 ? 3 : 2, Game.clubData(Other)!.ManagerID);
    }

    /// <summary>
    /// Otherwise a man who has resigned once would resign after every season, and one who was sacked could not be sacked again.
    /// </summary>
    [Fact]
    public void ANewJobIsANewBeginning()
    {
        var club = Game.clubData(Other)!;
        var manager = Manager(5, Other);
        (manager.ResignThisSeason, manager.GamesInTrouble) = (true, 5);
        manager.StartJob(Other);
        manager.ProcessSeason(5, 5);
        Assert.Equal(Other, manager.ClubID);

        manager.BoardConfidence = 35;
        for (int match = 0; match < 6; match++, manager.BoardConfidence--)
            club.CheckManagerConfidence(manager);
        Assert.Equal(ManagerStatus.Unemployed, manager.Status);
    }

    [Fact]
    public void WhoWasSackedFindsAnotherClub()
    {
        var manager = Manager(5, Other);
        Game.clubData(Other)!.SackManager(manager);
        Searches.AddClubLookingForManager(Vacant);
        Wait(7);
        Searches.Run();
        Assert.Equal((manager.Id, ManagerList.Vacant), (Game.clubData(Vacant)!.ManagerID, Game.clubData(Other)!.ManagerID));
    }

    /// <summary>
    /// The papers have several texts for each story, some of them only while there are matches; each must name the manager and have no
    /// empty placeholder.
    /// </summary>
    [Fact]
    public void TheNewsNameWhoComesAndGoes()
    {
        var club = Game.clubData(Vacant)!;
        (club.BaseTier, club.StadiumDataID) = (1, 1);
        var manager = Manager(8, 0);
        (manager.Forename, manager.Surname) = ("Otto", "Kranz");
        for (int day = 0; day < 6; day++)
        {
            club.HireManager(manager);
            MessageManager.ManagerHighHiring(manager.Id, Vacant);
            MessageManager.ManagerInTrouble(manager.Id, Vacant);
            MessageManager.ManagerLowConfidence(manager.Id, Vacant);
            MessageManager.ManagerHighConfidence(manager.Id, Vacant);
            club.SackManager(manager);
            Wait(1);
        }
        var news = Game.GetInstance().CurrentManagedClub.newsMessages;
        Assert.True(news.DistinctBy(story => story.title).Count() >= 14);
        Assert.All(
            news,
            story =>
                Assert.True(
                    story.Text.Contains("Kranz", StringComparison.Ordinal)
                        && !(story.title + story.Text).Contains('{', StringComparison.Ordinal),
                    $"{story.TemplateID}: {story.title} {story.Text}"
                )
        );
    }

    [Theory]
    [InlineData(3, 5, 9, true)]
    [InlineData(6, 5, 1, true)]
    [InlineData(6, 5, 9, false)] // a foreigner at a small club
    [InlineData(3, 7, 1, false)]
    public void WhoSuitsAClub(byte tier, byte rating, short country, bool suits)
    {
        Game.clubData(Vacant)!.BaseTier = tier;
        var manager = Manager(rating, 0);
        manager.CountryDataID = country;
        var search = new ClubHiring(Vacant);
        Assert.Equal(suits, search.IsManagerSuitable(manager));
        manager.StartJob(Other);
        Game.clubData(Vacant)!.BitterRivals.Add(Other);
        Assert.False(search.IsManagerSuitable(manager));
        manager.StartJob(Vacant);
        Assert.False(search.IsManagerSuitable(manager));
    }

    /// <summary>He would be refused now, as he has only just started elsewhere.</summary>
    [Fact]
    public void WhoHasJoinedAnotherClubMeanwhileIsOfferedNothing()
    {
        var user = User(5);
        Searches.AddClubLookingForManager(Vacant);
        world.Game.jobApplicationManager.ApplyForJob(Vacant);
        user.StartJob(3);
        Wait(7);
        Searches.Run();
        Assert.Empty(world.Game.jobApplicationManager.jobsOfferedToUser);
    }

    /// <summary>The club never hires him by itself: he comes when he accepts, and until then the search goes on.</summary>
    [Fact]
    public void TheUserIsOfferedTheJobThatHeHasAppliedFor()
    {
        var user = User(5);
        Searches.AddClubLookingForManager(Vacant);
        var jobs = world.Game.jobApplicationManager;
        jobs.ApplyForJob(Vacant);
        jobs.ApplyForJob(Vacant);
        Assert.Equal([0], Searches.ClubsLookingForManager[0].Candidates);
        for (int day = 0; day < 21; day++)
        {
            Wait(1);
            Searches.Run();
        }
        Assert.Equal([MessageID.Job_Offer], world.Game.CurrentManagedClub.messages.Select(message => message.TemplateID));
        Assert.Equal((Other, ManagerList.Vacant), (user.ClubID, Game.clubData(Vacant)!.ManagerID));
        Wait(7);
        Searches.Run();
        Assert.Equal((1, 0), (Game.clubData(Vacant)!.ManagerID, Searches.ClubsLookingForManager.Count));
    }

    /// <summary>
    /// Clubs ask a user who is too good for his club, but not if he has just started a job or has founded his club, and not where he would
    /// have no matches.
    /// </summary>
    [Theory]
    [InlineData(0, false, true, 1)]
    [InlineData(300, false, true, 0)]
    [InlineData(0, true, true, 0)]
    [InlineData(0, false, false, 0)]
    public void AClubAsksTheUserOnlyWhenHeCouldCome(int bound, bool isFounder, bool isPlayed, int offers)
    {
        User(6);
        if (!isPlayed)
            world.Game.g_season.Leagues.Clear();
        world.Game.jobApplicationManager.applicationLimitDate = PlainWorld.Start.AddDays(bound);
        world.Game.IsCreateClubSave = isFounder;
        Searches.AddClubLookingForManager(Vacant);
        Wait(7);
        Searches.Run();
        Assert.Equal(offers, world.Game.CurrentManagedClub.messages.Count(message => message.TemplateID == MessageID.Job_Offer));
    }

    [Fact]
    public void WhoAppliesIsAnsweredAlsoWhereHeWasOnceWanted()
    {
        User(6);
        Searches.AddClubLookingForManager(Vacant);
        Wait(7);
        Searches.Run();
        world.Game.jobApplicationManager.ApplyForJob(Vacant);
        Wait(7);
        Searches.Run();
        Assert.Equal(
            [MessageID.Job_Offer, MessageID.Job_Offer],
            world.Game.CurrentManagedClub.messages.Select(message => message.TemplateID)
        );
    }

    [Theory]
    [InlineData(3, 180, false, "small")]
    [InlineData(7, 180, false, "great")]
    [InlineData(5, 180, true, "rivals")]
    [InlineData(5, 97, false, "started")]
    public void AClubThatDoesNotWantTheUserSaysWhyAndOnlyOnce(byte rating, int days, bool areRivals, string reason)
    {
        User(rating, days);
        if (areRivals)
            Game.clubData(Vacant)!.BitterRivals.Add(Other);
        Searches.AddClubLookingForManager(Vacant);
        world.Game.jobApplicationManager.ApplyForJob(Vacant);
        world.Game.jobApplicationManager.ApplyForJob(Vacant);
        Assert.Equal([$"msg-job-application-rejected-{reason}"], Assert.Single(world.Game.CurrentManagedClub.messages).Words);
        Assert.Empty(Searches.ClubsLookingForManager[0].Candidates);
    }

    /// <summary>
    /// In some parts of the world even the weakest club is far above what is left of his name. His old clubs do not call him, nor do their
    /// rivals.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverIsOutOfWorkIsCalledByTheClubsNextToHim(bool isOutOfWork)
    {
        const short Own = 11;
        const short Former = 12;
        const short OwnRival = 13;
        short[] next = [15, 16, 17];
        foreach (short id in (short[])[Own, Former, OwnRival, .. next])
            world.ClubWithSquad(id, 20, rating: 80);
        world.ClubWithSquad(18, 20, rating: 95);
        world.PlayLeague(1);
        world.ManageClub(Own);
        world.Game.ChosenCountries = [1];
        world.Game.ManagedClubProfile = new ManagedClubProfile(Own);
        world.Game.ManagedClubProfile.CareerHistory[Former] = new CareerEntry();
        Game.clubData(OwnRival)!.Rivals.Add(Own);
        world.Game.CurrentManagedClub.sacked = isOutOfWork;
        Assert.Equal(isOutOfWork ? next : [], JobApplicationManager.DrawOffers().Order());
        // A career may have only one small country, in which he has led nearly everybody.
        Array.ForEach(next, id => world.Game.ManagedClubProfile.CareerHistory[id] = new CareerEntry());
        Assert.Equal(isOutOfWork ? 3 : 0, JobApplicationManager.DrawOffers().Count);
    }

    [Theory]
    [InlineData(10, 0, 0, 0)]
    [InlineData(11, 21, 0, 0)]
    [InlineData(11, 10, 100, 100)]
    [InlineData(11, 11, 30, 70)]
    [InlineData(11, 20, 30, 70)]
    public void TheBoardSacksTheUserWhenItHasLostItsTrust(int games, int trust, int least, int most)
    {
        User(5);
        Game.Rand.SetSeed(PlainWorld.Seed);
        world.Game.ManagedClubProfile.CurrentClubConfidence.BoardConfidence = trust;
        world.Game.g_season.Leagues[0].GamesPld[1] = (byte)games;
        Assert.InRange(Enumerable.Range(0, 100).Count(_ => ClubSacking.ProcessManagerSacking()), least, most);
    }

    /// <summary>When the season begins, nobody has lost a match in it.</summary>
    [Theory]
    [InlineData(5, 6)]
    [InlineData(6, null)]
    [InlineData(7, 8)]
    public void TheBoardDoesNotDecideOnTheFirstDayOfASeason(int month, int? decision)
    {
        User(5);
        world.Game.g_season.Leagues[0].GamesPld[1] = 17;
        world.Game.ManagedClubProfile.CurrentClubConfidence.BoardConfidence = 0;
        world.Game.CurrentDate = new DateTime(2024, month, 4);
        Assert.Equal(decision, ClubSacking.DayOfDecision?.Month);
    }

    [Fact]
    public void APatientBoardDoesNotWaitForEver()
    {
        User(5);
        Game.clubData(Other)!.ManagerID = ManagerList.Vacant;
        world.Game.g_season.Leagues[0].GamesPld[1] = 17;
        world.Game.ManagedClubProfile.CurrentClubConfidence.BoardConfidence = 0;
        var talents = UserManagerProfileData.UserManagerProfile.UsersObtainedTraits;
        talents.Add(new UsersManagerTraits(UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.BoardPatience]));
        bool atFirst = ClubSacking.IsUserInDanger;
        // The second season is half over.
        Wait(70 * 7);
        bool inTime = ClubSacking.IsUserInDanger;
        Wait(8 * 7);
        bool later = ClubSacking.IsUserInDanger;
        UserManagerProfileData.Forget();
        Assert.Equal((false, false, true), (atFirst, inTime, later));
    }

    private static void Wait(int days) => Game.GetInstance().CurrentDate += TimeSpan.FromDays(days);

    private static ManagerData Manager(byte rating, short club)
    {
        var manager = Managers.SpawnManager(
            new ManagerDataConfig(rating, 1, PlainWorld.Start.AddYears(-50), "Al", "Bo", RGYBCode.Red, 0, 0, ManagerStatus.Unemployed)
        );
        if (club != 0)
        {
            manager.StartJob(club);
            Game.clubData(club)!.ManagerID = manager.Id;
        }
        return manager;
    }

    /// <summary>The user, who has been at his club for this many days. Its league is played.</summary>
    private ManagerData User(byte rating, int days = 180)
    {
        foreach (short club in new[] { Vacant, Other })
        {
            Game.clubData(club)!.LeagueID = 1;
            world.Game.g_LeagueData[1].ClubIDs.Add(club);
        }
        world.PlayLeague(1);
        var user = new ManagerData { Id = ManagerController.UserManagerID, Rating = rating };
        Managers.g_ManagerData[user.Id] = user;
        world.ManageClub(Other);
        user.StartJob(Other);
        Wait(days);
        return user;
    }
}
