namespace Zor.World.Tests;

/// <summary>Who works for the user's club, and for how much.</summary>
[Collection(ProcessWide.Name)]
public sealed class StaffTests : IDisposable
{
    private const short Own = 1;

    private readonly PlainWorld world = new();

    public StaffTests()
    {
        var club = world.ClubWithSquad(Own, 20);
        club.ClubDataID = 321;
        PayPlayers(100_000);
        world.Game.g_CountryData[1].Economy = 5;
        world.ManageClub(Own);
        world.Game.Random.SetSeed(99);
        Staff.GenerateStaff();
    }

    public void Dispose() => world.Dispose();

    [Fact]
    public void AClubAlwaysGetsTheSameStaff()
    {
        var game = world.Game;
        Assert.Equal(99, game.Random.GetSeed());
        Assert.Equal(
            [5, 5, 3, 3],
            new[] { Staff.COACH, Staff.ASSISTANT_MANAGER, Staff.SCOUT, Staff.PHYSIO }.Select(type => Club.GetStaff(Own, type).Count)
        );
        Staff.GenerateStaff();
        Assert.Equal(16, game.g_staffdata_nextstaffid);
        game.Random.SetSeed(12345);
        Staff.GenerateStaffForClub(Own);
        for (int id = 0; id < 16; id++)
        {
            Assert.Equal(game.g_staffdata_attributes[id].Array, game.g_staffdata_attributes[id + 16].Array);
            Assert.Equal(game.g_staffdata[id].CountryDataID, game.g_staffdata[id + 16].CountryDataID);
        }
        Assert.Equal(16, Club.GetStaff(Own, Staff.TYPE_ALL).Count);
    }

    [Theory]
    [InlineData(1, new[] { 1, 1, 1, 5, 1, 1, 5 }, new[] { 2, 2, 5, 5, 5, 2, 5 })]
    [InlineData(2, new[] { 5, 1, 1, 1, 1, 1, 1 }, new[] { 5, 2, 5, 5, 5, 2, 2 })]
    [InlineData(3, new[] { 1, 5, 1, 1, 1, 1, 1 }, new[] { 2, 5, 5, 5, 5, 5, 2 })]
    [InlineData(4, new[] { 1, 1, 5, 1, 1, 5, 1 }, new[] { 5, 5, 5, 5, 5, 5, 2 })]
    [InlineData(5, new[] { 1, 1, 1, 5, 5, 1, 1 }, new[] { 5, 5, 5, 5, 5, 2, 2 })]
    public void CoachesAreBestAtWhatTheyAreThereFor(int expertise, int[] least, int[] most)
    {
        for (int seed = 1; seed < 200; seed++)
        {
            world.Game.Random.SetSeed(seed * 7919);
            int[] attributes = new int[Staff.NUM_STAFF_ATTRIBUTES];
            Staff.CreateCoachAttributes(attributes, 5, expertise);
            Assert.All(least.Index(), entry => Assert.InRange(attributes[entry.Index], entry.Item, most[entry.Index]));
        }
    }

    [Fact]
    public void WherePlayersEarnLittleTheStaffDoToo()
    {
        PayPlayers(90);
        var club = world.Game.g_ClubData[Own];
        Assert.InRange(club.StaffWages, 20 * 90 / 3 - 16, 20 * 90 / 3);
        Assert.All(Club.GetStaff(Own, Staff.TYPE_ALL), id => Assert.InRange(Staff.GetWages(id, -1), 15, 80));
    }

    [Fact]
    public void TheScoutsOfAClubAreThoseWhoTravelForIt()
    {
        var scouts = world.Game.g_scoutManager.g_Scouts;
        int first = Scout.CreateScout(),
            second = Scout.CreateScout();
        Staff.EmployScouts();
        Assert.Equal([first, second], Club.GetStaff(Own, Staff.SCOUT));
        Assert.Equal(scouts[second].Name, world.Game.g_staffdata[second].Name);
        int[] marks = world.Game.g_staffdata_attributes[first].Array;
        Staff.EmployScouts();
        Assert.Same(marks, world.Game.g_staffdata_attributes[first].Array);
        Assert.Equal(5, marks[Staff.JUDGING_PLAYER_ABILITY..Staff.PHYSIOTHERAPY].Max());
    }

    [Fact]
    public void AWageFollowsTypeCountryAndDivisionAndStaysTheSame()
    {
        int coach = Club.GetStaff(Own, Staff.COACH)[0],
            scout = Club.GetStaff(Own, Staff.SCOUT)[0];
        int wage = Staff.GetWages(coach, -1);
        Assert.InRange(wage, 4500, 5500);
        Assert.InRange(Staff.GetWages(scout, Own), 2250, 2750);
        Assert.Equal(wage, Staff.GetWages(coach, Own));
        world.Game.g_LeagueData[1].Division = 2;
        Assert.InRange(Staff.GetWages(coach, -1), wage / 2, wage / 2 + 1);
        Assert.Equal(
            world.Game.g_ClubData[Own].PlayerWages + Club.GetStaff(Own, Staff.TYPE_ALL).Sum(id => Staff.GetWages(id, Own)),
            world.Game.g_ClubData[Own].Wages
        );
        world.Game.g_staffdata[coach].ClubID = 0;
        Assert.Equal(0, Staff.GetWages(coach, -1));
        Assert.Equal(99, world.Game.Random.GetSeed());
    }

    private void PayPlayers(int wage)
    {
        foreach (var player in world.Game.g_ClubData[Own].squad.playerData)
            player.Contract = new PlayerContract { Wage = wage, ExpiryDate = PlainWorld.Start.AddYears(2) };
    }
}
