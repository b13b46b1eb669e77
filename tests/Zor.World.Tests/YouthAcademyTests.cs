namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class YouthAcademyTests : IDisposable
{
    private readonly MarketWorld world = new();

    public YouthAcademyTests()
    {
        Game.Rand.SetSeed(PlainWorld.Seed);
        world.Game.g_player_respawnprofile.Init();
        Youth.NextYouthIntakeDate = PlainWorld.Start.AddMonths(1).AddHours(14);
    }

    private YouthManager Youth => world.Game.g_youthManager;

    public void Dispose() => world.Dispose();

    [Fact]
    public void BoysComeOnTheirDayAndGoWhenTheNextOnesCome()
    {
        ProcessOn(PlainWorld.Start.AddMonths(1).AddDays(-1));
        Assert.Empty(Youth.CurrentIntakePlayers);

        int players = world.Game.g_PlayerData.Count;
        ProcessOn(PlainWorld.Start.AddMonths(1).AddDays(3));
        int size = YouthAcademy.GetIntakeSize(Facilities.GetFacilityLevel(Facility.YouthAcademy));
        int days = 7 * YouthAcademy.GetYouthIntakeWeeks(Facilities.GetFacilityLevel(Facility.YouthAcademy));
        Assert.Equal(Enumerable.Range(1, size).Select(number => -number), Youth.CurrentIntakePlayers.Select(boy => boy.Id));
        Assert.Equal(players, world.Game.g_PlayerData.Count);
        Assert.All(
            Youth.CurrentIntakePlayers,
            boy =>
            {
                Assert.InRange(boy.Age, 16, 17);
                var prediction = Youth.GetYouthPredictions(boy.Id)!;
                Assert.True(boy.DisplayRating <= prediction.LowerPotential && prediction.LowerPotential < prediction.UpperPotential);
                Assert.InRange(boy.DisplayRating, prediction.LowerRating - 3, prediction.UpperRating + 3);
            }
        );
        Assert.Contains(world.Game.App.g_taskListManager.Tasklist, task => task.Type == TaskType.YouthIntake);
        // The next intake is counted from the day on which this one was due, not from its arrival.
        Assert.Equal(PlainWorld.Start.AddMonths(1).AddDays(days), Youth.NextYouthIntakeDate.Date);

        var signed = Youth.CurrentIntakePlayers[1];
        YouthAcademy.TrySignPlayer(signed);
        Assert.Equal(size - 1, Youth.CurrentIntakePlayers.Count);
        ProcessOn(Youth.NextYouthIntakeDate);
        Assert.Equal(-size - 1, Youth.CurrentIntakePlayers[0].Id);
        Assert.Equal([signed.Id, .. Youth.CurrentIntakePlayers.Select(boy => boy.Id)], Youth.YouthPlayerPredictions.Keys);
        Assert.Equal(0, Youth.YouthThisIntake);
    }

    [Fact]
    public void ASignedBoyIsAPlayerOfTheReservesUntilHeHasGrownUp()
    {
        ProcessOn(Youth.NextYouthIntakeDate);
        var boy = Youth.CurrentIntakePlayers[0];
        var prediction = Youth.GetYouthPredictions(boy.Id)!;
        int wage = YouthAcademy.GetWage(boy);
        YouthAcademy.TrySignPlayer(boy);
        Assert.Equal(wage, boy.Contract.Wage);
        Assert.Same(boy, Game.playerData(boy.Id));
        Assert.Same(prediction, Youth.GetYouthPredictions(boy.Id));
        Assert.Contains(boy.Id, world.Game.g_ClubData[MarketWorld.Own].squad.players);
        Assert.True(boy is { IsAtUserClub: true, IsFirstTeam: false, SquadStatus: ePlayerSquadStatus.Youngster });
        Assert.True(boy.Contract is { Wage: > 0, RemainingYears: > 1 });
        for (int free = YouthAcademy.GetPerIntakeAmount(Facilities.GetFacilityLevel(Facility.YouthAcademy)) - 1; free > 0; free--)
        {
            Assert.True(YouthAcademy.CanSignPlayer());
            YouthAcademy.TrySignPlayer(Youth.CurrentIntakePlayers[0]);
        }
        Assert.False(YouthAcademy.CanSignPlayer());
        int left = Youth.CurrentIntakePlayers.Count;
        CustomerDataController.SetCreditAmount(49, "");
        YouthAcademy.TrySignPlayer(Youth.CurrentIntakePlayers[0]);
        Assert.Equal(left, Youth.CurrentIntakePlayers.Count);
        CustomerDataController.SetCreditAmount(60, "");
        YouthAcademy.TrySignPlayer(Youth.CurrentIntakePlayers[0]);
        Assert.Equal(10, CustomerDataController.Credits);
        CustomerDataController.SetCreditAmount(0, "");

        (prediction.LowerPotential, prediction.UpperPotential) = (1, 103);
        Assert.Contains(boy, YouthAcademy.ReviewYouthPlayers());
        Assert.Equal((boy.DisplayRating, 99), (prediction.LowerPotential, prediction.UpperPotential));
        // The academy has him again after a loan.
        (boy.ClubId, boy.LoanParentClubId) = (MarketWorld.Seller, MarketWorld.Own);
        Assert.DoesNotContain(boy, YouthAcademy.ReviewYouthPlayers());
        (boy.ClubId, boy.LoanParentClubId) = (MarketWorld.Own, 0);
        Assert.Contains(boy, YouthAcademy.ReviewYouthPlayers());
        boy.DateOfBirth = world.Game.CurrentDate.AddYears(-23).AddDays(-1);
        Assert.DoesNotContain(boy, YouthAcademy.ReviewYouthPlayers());
        Assert.False(YouthAcademy.IsPlayerInYouthAcademy(boy.Id));
    }

    private void ProcessOn(DateTime day)
    {
        world.Game.CurrentDate = day;
        YouthAcademy.ProcessYouthIntake();
    }
}
