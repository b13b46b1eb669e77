namespace Zor.World.Tests;

/// <summary>What the user builds beside his stadium.</summary>
[Collection(ProcessWide.Name)]
public sealed class FacilityTests : IDisposable
{
    private const short Own = 1;

    private readonly PlainWorld world = new();

    public FacilityTests()
    {
        world.ClubWithSquad(Own, 20, rating: 70);
        Assert.Equal(0, Facilities.GetFacilityLevel(Facility.Training));
        world.ManageClub(Own);
        Facilities.Open(Own);
        User.Balance = 10_000_000;
        User.BalanceSheet = [new BalanceSheet()];
    }

    private Game Game => world.Game;

    private ManagedClub User => Game.CurrentManagedClub;

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(FacilitiesConstants.TRAINING_DRILLS, "2 2 3 3 4 4 5 5 6 6 7")]
    [InlineData(FacilitiesConstants.TRAINING_CAPACITY, "24 26 28 30 32 34 36 38 40 42 44")]
    [InlineData(FacilitiesConstants.YOUTH_INTAKE_SIZE, "3 3 4 4 5 5 6 6 7 7 8")]
    [InlineData(FacilitiesConstants.YOUTH_INTAKE_FREQ, "26 25 24 23 22 21 20 19 18 17 16")]
    [InlineData(FacilitiesConstants.YOUTH_PER_INTAKE, "1 2 2 3 3 4 4 5 5 5 6")]
    [InlineData(FacilitiesConstants.YOUTH_CAPACITY, "5 7 7 9 9 11 11 13 13 15 15")]
    [InlineData(FacilitiesConstants.SCOUTING_NO_OF_SCOUTS, "1 2 2 2 3 3 4 4 5 5 6")]
    [InlineData(FacilitiesConstants.SCOUTING_REPORT_RETURN_TIME, "14 13 12 11 10 9 8 7 6 5 4")]
    [InlineData(FacilitiesConstants.SCOUTING_NATIONS, "1 1 2 2 3 3 4 4 5 5 5")]
    [InlineData(FacilitiesConstants.SCOUTING_POSITION, "1 1 1 2 2 3 3 4 4 5 5")]
    [InlineData(FacilitiesConstants.SCOUTING_RESULTS, "2 2 3 3 4 4 5 5 6 6 7")]
    [InlineData(FacilitiesConstants.CLUB_TV_REVENUE, "0 0 0 0 0 0 0 0 0 0 0")]
    public void EveryLevelCounts(byte upgrade, string byLevel) =>
        Assert.Equal(
            byLevel,
            string.Join(' ', Enumerable.Range(0, 11).Select(level => Facilities.GetValueForNonStarUpgrade(upgrade, level)))
        );

    [Fact]
    public void StepsComeAtOddLevelsOrAtEvenOnes()
    {
        Game.CurrentFacilities.FacilityLevels[Facility.Training] = 5;
        Game.CurrentFacilities.FacilityLevels[Facility.ClubZone] = 4;
        Assert.Equal(
            (3, 2, 20),
            (
                Facilities.GetUpgradeLevel(FacilitiesConstants.TRAINING_GOALKEEPING),
                Facilities.GetUpgradeLevel(FacilitiesConstants.TRAINING_DEFENDING),
                Facilities.GetDrillIncrease(FacilitiesConstants.TRAINING_TACTICAL)
            )
        );
        Assert.Equal(
            (0.1f, 0.125f),
            (
                Facilities.GetClubzoneRevenueIncrease(FacilitiesConstants.CLUB_MERCHANDISE),
                Facilities.GetNextLevelClubzoneRevenueIncrease(FacilitiesConstants.CLUB_HOSPITALITY)
            )
        );
        Assert.Equal((10, 20), (Facilities.GetClubzoneInjuryPrevention(), Facilities.GetClubzoneInjuryRecovery()));
        Assert.Equal(0, Facilities.GetUpgradeLevel(99));
    }

    [Fact]
    public void StrongClubsPayMore()
    {
        Assert.Equal(507_424, Facilities.GetNextLevelCost(Facility.Training, 4));
        world.ClubWithSquad(2, 20, rating: 99);
        world.ManageClub(2);
        Assert.Equal(
            (2_500_000, 31_473_135),
            (Facilities.GetNextLevelCost(Facility.Scouting, 1), Facilities.GetNextLevelCost(Facility.YouthAcademy, 10))
        );
    }

    [Fact]
    public void AnUpgradeIsPaidAtOnceAndOpensOnItsDay()
    {
        Assert.True(Begin(Facility.Training, 800_000));
        Assert.Equal((9_200_000, 800_000), (User.Balance, User.currentBalanceSheet().OtherOutgoings));
        Assert.False(Begin(Facility.Training, 800_000));
        Assert.False(Begin(Facility.Scouting, 9_200_001));
        Assert.True(Begin(Facility.YouthAcademy, 1));
        var opening = PlainWorld.Start.AddDays(14 * 5);
        Assert.Equal(opening, Facilities.GetUnlockInProgress(Facility.Training)!.UnlockDate);

        Game.CurrentDate = opening.AddDays(-1);
        Facilities.ProcessUpgrades();
        Assert.Equal((3, 3), (Facilities.GetFacilityLevel(Facility.Training), Facilities.GetFacilityLevel(Facility.YouthAcademy)));
        Game.CurrentDate = Game.CurrentDate.AddHours(1);
        Facilities.ProcessUpgrades();
        Assert.Equal((4, 4), (Facilities.GetFacilityLevel(Facility.Training), Facilities.GetFacilityLevel(Facility.YouthAcademy)));
        Assert.Empty(Game.FacilityManager.FacilityUnlocksInProgress);
        Assert.Equal(
            [Constants.TRAINING_SCREEN, Constants.YOUTH_SCREEN],
            Game.App.g_taskListManager.Tasklist.Where(task => task.Type == TaskType.FacilityUpgradeComplete).Select(task => task.ScreenID)
        );

        Game.CurrentFacilities.FacilityLevels[Facility.Training] = 10;
        Assert.Null(Facilities.GetNextLevel(Facility.Training));
        Facilities.UpgradeFacility(Facility.Training);
        Assert.Equal(10, Facilities.GetFacilityLevel(Facility.Training));
    }

    [Theory]
    [InlineData(20, 50)]
    [InlineData(7, 25)]
    [InlineData(3, 25)]
    public void ImpatientUsersPayForEveryWeek(int days, int credits)
    {
        Begin(Facility.Scouting, 1);
        Facilities.GetUnlockInProgress(Facility.Scouting)!.UnlockDate = PlainWorld.Start.AddDays(days);
        Assert.Equal(credits, Facilities.GetUnlockCost(Facility.Scouting));
        CustomerDataController.SetCreditAmount(credits - 1, "");
        Facilities.UnlockForCredits(Facility.Scouting, () => Assert.Fail("It is not paid."));
        CustomerDataController.SetCreditAmount(credits, "");
        Facilities.UnlockForCredits(Facility.Scouting, () => { });
        Assert.Equal((0, 4), (CustomerDataController.Credits, Facilities.GetFacilityLevel(Facility.Scouting)));
    }

    /// <summary>Old careers, in which nothing could be built, get the facilities that every club has at the start.</summary>
    [Fact]
    public void NobodyHasLessThanAtTheStart()
    {
        Begin(Facility.Training, 1);
        Begin(Facility.Scouting, 1);
        var built = Game.CurrentFacilities;
        built.FacilityLevels = new() { [Facility.Training] = 2, [Facility.Scouting] = 7 };
        built.RaiseToStartingLevels(Game.FacilityManager);
        Assert.Equal(
            (3, 7, 3, 3),
            (
                built.FacilityLevels[Facility.Training],
                built.FacilityLevels[Facility.Scouting],
                built.FacilityLevels[Facility.ClubZone],
                built.FacilityLevels[Facility.YouthAcademy]
            )
        );
        Assert.Equal(Facility.Scouting, Assert.Single(Game.FacilityManager.FacilityUnlocksInProgress).FacilityID);
    }

    private static bool Begin(Facility facility, int cost) =>
        Facilities.SetUpgradeInProgress(Facilities.GetNextLevel(facility)!, facility, cost);
}
