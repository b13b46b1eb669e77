using static Zor.World.Training;

namespace Zor.World.Tests;

/// <summary>What the user's players learn in training, and how all other players develop.</summary>
[Collection(ProcessWide.Name)]
public sealed class TrainingTests : IDisposable
{
    private const short Own = 1;
    private const short Other = 2;

    private readonly PlainWorld world = new();
    private readonly Club club;

    public TrainingTests()
    {
        Game.g_season.SeasonID = "2023/2024";
        club = world.ClubWithSquad(Own, 24);
        world.ClubWithSquad(Other, 24);
        Game.managedClub = [new ManagedClub()];
        World.Game.LastUserClub!.Init(Own, null, false);
        foreach (var player in club.squad.playerData)
            player.TeamCohesion?.SetTransferCohesion(player);
        Facilities.Open(Own);
        Manager.SetDrillsAvailable();
    }

    private Game Game => world.Game;

    private TrainingManager Manager => Game.g_trainingManager;

    public void Dispose() => world.Dispose();

    [Fact]
    public void TheSquadTrainsOnceAWeek()
    {
        Assert.True(Manager.IsTrainingAvailable());
        var monday = new DateTime(2023, 7, 3, 8, 0, 0);
        Game.CurrentDate = monday;
        WeeklyTraining.Run();
        Assert.Equal(monday, Manager.LastSessionDate);
        Game.CurrentDate = monday.AddDays(6);
        Assert.False(Manager.IsTrainingAvailable());

        // An extra session in the same week does not delay the next one.
        WeeklyTraining.Run();
        Assert.Equal((monday, TrainingReportSummary.NoFitness), (Manager.LastSessionDate, Manager.LastReportSummary.FitnessIncrease));
        Game.CurrentDate = monday.AddDays(6).AddHours(1);
        Assert.True(Manager.IsTrainingAvailable());
        Assert.Equal(2, Manager.PlayerChanges.Count);
    }

    [Fact]
    public void ASessionHelpsEverybodyWhereHeStands()
    {
        var (young, old, hurt) = (Join(18, 65, 85), Join(34, 80, 80), Join(19, 65, 85));
        old.StartInDecline = true;
        Game.g_injuredPlayers.AddPlayerInjury(hurt.Id, Game.CurrentDate, Game.CurrentDate.AddDays(60), 1);
        Manager.AddSession(TrainingSession.TACTICAL, 0);
        Manager.AddSession(TrainingSession.ATTACKING, 1);
        Manager.AddSession(TrainingSession.ATTACKING, 2);
        AddTrainingPlayer(young);
        int settled = young.TeamCohesion!.Total;
        float days = GetTrainingIncrease(young, TrainingManager.GetIncreaseAmounts());
        double promised = young.DisplayRatingAfterTraining;
        WeeklyTraining.Run();

        Assert.Equal(
            7 * (1 + 2 * Facilities.GetDrillIncrease(FacilitiesConstants.TRAINING_ATTACKING) / 100),
            days / Manager.CapacityPen,
            4
        );
        Assert.Equal(days, Record(young).DaysIncrease, 4);
        Assert.Equal(Math.Max(days - 7, 0), Record(young).DeclineDelay, 4);
        Assert.Equal(promised, young.DisplayRatingPrecise, 6);
        Assert.True(young.TeamCohesion.Total > settled);
        Assert.Equal(0, Record(old).DaysIncrease);
        Assert.True(Record(old).DeclineDecrease >= 0);
        Assert.Equal(0, Record(hurt).DaysIncrease);
        var summary = Manager.LastReportSummary;
        Assert.Equal(
            (1, 24, 1, 1, 7),
            (
                summary.ImprovedPlayersAmount,
                summary.PlayersAtPeakAmount,
                summary.PlayersPastPeakAmount,
                summary.InjuredPlayers,
                summary.FitnessIncrease
            )
        );
        Assert.Equal(0, Manager.PlayerChanges[^1].PlayerChanges[hurt.Id]);
    }

    [Fact]
    public void MoodMinutesAndACrowdChangeWhatASessionIsWorth()
    {
        var young = Join(24, 65, 85);
        var grown = Join(25, 65, 85);
        int[] drills = TrainingManager.GetIncreaseAmounts();
        Assert.Equal(7, GetTrainingIncrease(young, drills), 4);
        Assert.Equal(7, GetTrainingIncrease(grown, drills), 4);

        // Players with matches learn faster than usual, players without any more slowly; a better academy helps both.
        var league = world.PlayLeague(club.LeagueID);
        league.GamesPld[0] = 10;
        Assert.Equal(7 * 0.85, GetTrainingIncrease(young, drills), 4);
        Assert.Equal(7, GetTrainingIncrease(grown, drills), 4);
        Game.CurrentFacilities.FacilityLevels[Facility.YouthAcademy] = 10;
        Assert.Equal(7, GetTrainingIncrease(young, drills), 4);
        Manager.DebugYouthTraining = 2;
        Assert.Equal(10.5, GetTrainingIncrease(young, drills), 4);
        Assert.Equal(7, GetTrainingIncrease(grown, drills), 4);
        Assert.Equal(6, GetTrainingIncrease(Join(33, 80, 80), drills), 4);
        Manager.DebugYouthTraining = 0;
        league.GamesPld[0] = 0;

        int room = Facilities.GetValueForNonStarUpgrade(
            FacilitiesConstants.TRAINING_CAPACITY,
            Facilities.GetFacilityLevel(Facility.Training)
        );
        while (club.squad.Count < room + 10)
            Join(20, 60, 70);
        Assert.Equal(20, GetCapacityDecrease());
        Assert.Equal(5.6, GetTrainingIncrease(young, drills), 4);
        while (club.squad.Count < room + 30)
            Join(20, 60, 70);
        Assert.Equal(50, GetCapacityDecrease());
    }

    [Fact]
    public void StrengthHasALimit()
    {
        Manager.AddSession(TrainingSession.PHYSICAL, 0);
        Manager.AddSession(TrainingSession.PHYSICAL, 1);
        var player = Join(20, 65, 85);
        AddTrainingPlayer(player);
        byte pace = AttributesFunctions.GetPhysicalAttributesDisplayOrder(false)[0];
        Record(player).attributeAlterations[pace] = 9.98f;
        WeeklyTraining.Run();
        Assert.Equal(10, Record(player).attributeAlterations[pace]);
        Assert.Contains(player.Id, GetInstance().attributeIncrease[pace]);
        Assert.Equal(10, Manager.LastReportSummary.FitnessIncrease);
    }

    [Theory]
    [InlineData(new[] { TrainingSession.ATTACKING }, 5)]
    [InlineData(new[] { TrainingSession.ATTACKING, TrainingSession.DEFENDING, TrainingSession.TECHNICAL }, 2)]
    [InlineData(new[] { TrainingSession.ATTACKING, TrainingSession.ATTACKING, TrainingSession.DEFENDING, TrainingSession.DEFENDING }, 0)]
    public void ADrillBringsAsMuchFitnessAsTheOthersLeaveOver(TrainingSession[] others, int fitness)
    {
        Manager.Sessions = [TrainingSession.PHYSICAL, .. others];
        Assert.Equal(fitness, Manager.FitnessThanksTo(TrainingSession.PHYSICAL));
    }

    [Fact]
    public void AKindOfDrillFillsTwoSlots()
    {
        Manager.AddSession(TrainingSession.TACTICAL, 0);
        Assert.False(Manager.SessionAtLimit(TrainingSession.TACTICAL));
        Manager.AddSession(TrainingSession.TACTICAL, 1);
        Assert.True(Manager.SessionAtLimit(TrainingSession.TACTICAL));
        Assert.Equal([0, 0, 0, 0, 0, 2], TrainingManager.GetIncreaseAmounts());

        // A session can't be added to a slot that is taken or locked.
        Manager.AddSession(TrainingSession.PHYSICAL, 1);
        Manager.AddSession(TrainingSession.PHYSICAL, 6);
        Assert.Equal(
            (2, TrainingSession.TACTICAL, TrainingSession.LOCKED),
            (Manager.SessionCount, Manager.Sessions[1], Manager.Sessions[6])
        );
        Manager.RemoveSession(1);
        Assert.Equal((1, TrainingSession.AVAILABLE), (Manager.SessionCount, Manager.Sessions[1]));
        Assert.Equal([2, 4, 6, 8, 10], Enumerable.Range(2, 5).Select(slot => (int)TrainingManager.LevelOf(slot)));
    }

    /// <summary>He develops again at his new club, but does not jump to the level that he could have reached.</summary>
    [Fact]
    public void WhoIsNotTrainedStandsStillUntilHeLeaves()
    {
        var player = Join(18, 65, 85);
        AddTrainingPlayer(player);
        Game.CurrentDate = PlainWorld.Start.AddYears(1);
        Assert.Equal(65, player.GetRatingPrecise(Game.CurrentDate, false));
        Assert.True(
            world.Player(PlayerPosition.FC, 18, 65, 85, id: player.Id + 1, club: Other).GetRatingPrecise(Game.CurrentDate, false) > 66
        );

        club.squad.RemovePlayer(player.Id, eSquadAction.Ignore);
        player.ClubId = Other;
        for (int week = 0; week < 52; week++)
            ApplyFormerPlayersIncrease();
        Assert.InRange(player.GetRatingPrecise(Game.CurrentDate, false), 66, 75);

        Record(player).DaysIncrease = 0;
        var decline = player.RatingData.DeclineDate;
        foreach (int days in new[] { -1, 1, 400 })
        {
            Game.CurrentDate = decline.AddDays(days);
            Assert.InRange(player.GetRatingPrecise(Game.CurrentDate, false), 60, 65);
        }
    }

    /// <summary>The manager who follows the user trains the user's old players too.</summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 7)]
    public void ASackedManagersPlayersTrainOn(bool isSacked, int days)
    {
        var player = Join(18, 65, 85);
        AddTrainingPlayer(player);
        World.Game.LastUserClub!.sacked = isSacked;
        ApplyFormerPlayersIncrease();
        Assert.Equal(days, Record(player).DaysIncrease);
    }

    [Fact]
    public void AReportFollowsEachPlayerOnLoan()
    {
        var player = Join(20, 70, 85);
        Game.CurrentManagedClub.PlayerGoOnLoan(player);
        player.LoanParentClubId = Own;
        player.ClubId = Other;
        ApplyLoanedOutPlayerIncrease(player);
        Assert.Equal((player.Id, 70), (Assert.Single(Manager.LoanReports).PlayerID, Manager.LoanReports[0].StartRating));
        Assert.Equal(7, Record(player).DaysIncrease);
        Manager.RemoveOldLoanReports();
        Assert.Single(Manager.LoanReports);

        // His last report can be read after he has come back, until the next one comes.
        (player.LoanParentClubId, player.ClubId) = (0, Own);
        Manager.RemoveOldLoanReports();
        Assert.Single(Manager.LoanReports);
        Manager.RemoveReturnedPlayers();
        Assert.Empty(Manager.LoanReports);

        Game.CurrentManagedClub.PlayerGoOnLoan(player);
        (player.LoanParentClubId, player.ClubId) = (Other, Other);
        Manager.RemoveOldLoanReports();
        Assert.Empty(Manager.LoanReports);
    }

    /// <summary>Saves older than the training have no slots, and store only the weeks of players who were on loan.</summary>
    [Fact]
    public void AnOldCareerBeginsToTrain()
    {
        var player = Join(20, 65, 85);
        Manager.Sessions = [];
        Manager.TrainingPlayer[player.Id] = new TrainingPlayer { DaysIncrease = 7 };
        Game.CurrentDate = PlainWorld.Start.AddDays(300);
        Manager.BeginIfNew();
        Manager.SetDrillsAvailable();
        WeeklyTraining.FillSlots();
        WeeklyTraining.Run();
        Assert.Equal(3, Manager.SessionCount);
        Assert.InRange(Record(player).DaysIncrease, 303, 310);
    }

    private TrainingPlayer Record(PlayerData player) => Manager.TrainingPlayer[player.Id];

    private PlayerData Join(int age, byte rating, byte potential)
    {
        var player = world.Player(PlayerPosition.FC, age, rating, potential, Game.g_PlayerData_NextPlayerID, Own);
        club.squad.AddPlayer(player.Id, eSquadAction.Ignore);
        Game.CurrentManagedClub.AddPlayer(player, false);
        return player;
    }
}
