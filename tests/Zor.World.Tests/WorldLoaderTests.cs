/*
 * Loads a small made-up world through WorldLoader and compares the game that comes out with the
 * rows in SmallWorld.Sections and with numbers worked out by hand. The tests cover the place of
 * each listed field, the links between records, a second load under several cultures, and files
 * that are missing, cut or altered. Load takes no argument and leaves its result in the static
 * Game.instance, so a SmallWorld must exist before the call. The helpers at the end compare by
 * reflection and do the damage.
 */
using System.Globalization;

namespace Zor.World.Tests;

/// <summary>
/// Tests in one xUnit collection do not run side by side. That matters here because a load replaces
/// state that the whole process shares.
/// </summary>
[Collection(ProcessWide.Name)]
public sealed class WorldLoaderTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of this class for each test case, so the harm done to one world
    /// cannot reach the next case.
    /// </summary>
    private readonly SmallWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void EveryFieldIsReadFromItsPlace()
    {
        var game = WorldLoader.Load();
        // Each pair names a property and the index of the field it must hold: "Economy 5" expects
        // Economy to print as the text in row[5].
        HoldsFields(
            game.g_CountryData[SmallWorld.England],
            world.Sections[0][2],
            "Name 1, FlagID 2, Nationality 3, ContinentId 4, Economy 5, Latitude 6, Longitude 7, HomeColour1 14, Code 20"
        );
        HoldsFields(
            game.g_InternationalTeam[SmallWorld.England],
            world.Sections[1][0],
            "AssociationID 0, FormationID 1, TacklingStyle 2, Mentality 3, PassingStyleID 4, AttackingStyle 5, TempoID 6, PressingID 7, ManagerID 8, "
                + "HomeColour1 9, HomeColour2 10, AwayColour1 11, AwayColour2 12, KitID 13, AwayKitID 14, KitDesignID 15, KitDesignAwayID 16, StadiumID 17"
        );
        HoldsFields(
            game.g_LeagueData[7],
            world.Sections[2][0],
            "Id 0, AssociationID 3, Division 4, NumPromoted 5, NumRelegated 6, NumRounds 7, NumPlayoffRelegated 8, NumPlayoffPromoted 9, NumTeams 10, "
                + "SeasonOneStart 11, SeasonOneEnd 12, SeasonOneBreakLength 14, BeginTransferMonth 19, BeginTransferDay 20, EndTransferMonth 21, "
                + "EndTransferDay 22, TopTierContAuto 29, TopTierContQual 30, SecTierContAuto 31, SecTierContQual 32"
        );
        // Two properties may name the same place: both fanbases start from field 7, as a player's
        // StartRating and CacheRating both start from field 6.
        HoldsFields(
            game.g_ClubData[10],
            world.Sections[3][0],
            "ID 0, CountryDataID 2, StadiumDataID 3, YearFounded 4, Reputation 5, OrigFanbase 7, CurrentFanbase 7, HomeColour1 8, HomeColour2 9, "
                + "AwayColour1 10, AwayColour2 11, KitID 12, AwayKitID 13, KitDesignFilename 14, KitDesignAwayFilename 15, ClubDataID 18, TeamFormation 19, "
                + "TacklingStyle 20, Mentality 21, PassingStyleID 22, AttackingStyle 23, TempoID 24, PressingID 25, Captain 26, ViceCaptain 27, "
                + "CoEfficient 28, OrigAverageRating 30"
        );
        Assert.Equal([131, 132, 133], game.g_ClubData[10].TopPlayers);
        HoldsFields(
            game.g_StadiumData[103],
            world.Sections[4][0],
            "StadiumID 0, Size 2, Latitude 4, Longitude 5, CountryDataID 6, StadiumDataID 7"
        );
        var player = game.g_PlayerData[1];
        HoldsFields(
            player,
            world.Sections[5][0],
            "Id 0, Position 3, PreferredPosition 4, CountryDataID 5, StartRating 6, CacheRating 6, Foot 8, PhotoFileName 9, Height 10, Weight 11, "
                + "SupposedPotential 12, GeneratedPotential 12, Description 14, PlayerDataID 16, Surname 16, HairColour 17, HairStyle 18, SkinColour 19, "
                + "FacialHair 20, SquadNo 22"
        );
        // These values do not print as the text of their field, so they are checked apart. Dates
        // count seconds from 1970: 107 is 1 January 1970, 00:01:47.
        Assert.Equal((107, 121, 123), (Seconds(player.DateOfBirth), Seconds(player.LastTransferDate), player.HiddenAttributes.rawLoyalty));
        Assert.True(player.StartInDecline);
        Assert.Equal((5, "1,2,3"), (player.AttributesRankVotes, player.AttributesRank));
        var manager = game.g_ManagerController.g_ManagerData[1];
        HoldsFields(
            manager,
            world.Sections[12][0],
            "Id 0, CountryDataID 3, ClubID 5, ManagerDataID 7, Rating 8, TeamFormation 9, PlayerDataID 10"
        );
        Assert.Equal(104, Seconds(manager.DateOfBirth));
    }

    [Fact]
    public void RecordsFindEachOther()
    {
        var game = WorldLoader.Load();
        var (first, second) = (game.g_ClubData[10], game.g_ClubData[11]);
        Assert.Equal((1, 64, 7), (first.ManagerID, first.AssociationID, first.LeagueID));
        Assert.Equal("Northbridge Rovers", first.Name);
        Assert.Equal(ClubArchetype.Founders, second.Archetype);
        Assert.Equal(26, game.g_LeagueData[7].SeasonOneBreak);

        // Player 2 belongs to the first club and plays on loan for the second, whose squad stands weakest first.
        Assert.Equal([1], first.squad.players);
        Assert.Equal([2, 3], second.squad.players);
        // While the loan runs, ClubId names the borrowing club. The way back to club 10 stands
        // only in the loan record checked below, with 11 as the borrower and 10 as the owner.
        Assert.Equal(11, game.g_PlayerData[2].ClubId);
        Assert.DoesNotContain((byte)22, second.AvailableSquadNo);
        var loan = Assert.Single(game.transfersControllerInstance.LoanManager.ReturnManager.ReturnDates);
        Assert.Equal((11, 10, 2), (loan.ClubBidFromId, loan.ClubBidToId, loan.PlayerId));

        // The newest title stands first in the file; the cup of 2024 has not been played yet.
        Assert.Equal([2021, 2022], game.g_CupData[5].Honours.Keys.Select(year => (int)year));
        Assert.Equal(10, CupData.GetLastWinnerClubID(5));
        Assert.Equal(3, game.g_competitions[1].Associations[0].minteams);
        // Same and not Equal: the cup and the competition must share one object, so that a title
        // added through one is seen through the other.
        Assert.Same(game.g_InternationalCupData[13].Honours, game.g_competitions[(int)CompetitionID.Euros].Honours);
        Assert.Equal([1], game.g_InternationalTeam[SmallWorld.England].Squad.players);
        Assert.Equal(5, game.g_PlayerData_NextPlayerID);
    }

    /// <summary>
    /// Thai and Saudi cultures use other calendars by default, where the year 2024 is not the
    /// Gregorian one, and Turkish writes a comma as its decimal sign. Data read with the current
    /// culture would give other dates and numbers.
    /// </summary>
    [Theory]
    [InlineData("en-GB")]
    [InlineData("th-TH")]
    [InlineData("ar-SA")]
    [InlineData("tr-TR")]
    public void LoadingTwiceGivesTheSameWorldUnderEveryCulture(string culture)
    {
        var before = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(culture);
            // The first result is dropped on purpose. A load that added to static lists without
            // emptying them would double the counts below, for example 66 formations for 33.
            WorldLoader.Load();
            var game = WorldLoader.Load();
            Assert.Equal([11], game.g_ClubData[10].Rivals.Select(id => (int)id));
            Assert.Single(game.g_LeagueData[7].LeagueToLeagueTransfer.List);
            Assert.Equal(3, game.transfersControllerInstance.TransferTierList.list.Count);
            Assert.Equal(33, FormationData.Formations.Count);
            Assert.Equal(-1.25f, game.g_CountryData[SmallWorld.England].Longitude);
            Assert.Equal("Northbridge Rovers", game.g_ClubData[10].Name);

            var rounds = game.StaticTables.cupScheduleTbl.GetSchedule(5, new DateTime(2024, 7, 1));
            Assert.Equal([new DateTime(2024, 8, 17)], rounds[0].Dates);
            // A Sunday at first; there is no match on Christmas Day, and the second leg follows in the new year.
            Assert.Equal([new DateTime(2024, 12, 29), new DateTime(2025, 1, 14)], rounds[1].Dates);
            // The second round has two legs and so takes turns 1 and 2, which is why the third
            // starts at 3.
            Assert.Equal([0, 1, 3], rounds.Select(round => round.TurnIndex));
        }
        finally
        {
            // The thread may go on to run other tests, so the culture is put back even when an
            // assertion fails.
            CultureInfo.CurrentCulture = before;
        }
    }

    /// <summary>
    /// Each row holds a label for the failure message, the file the fault must name, and the harm.
    /// The harm takes the world as an argument because a static property cannot reach the
    /// instance's field.
    /// </summary>
    public static TheoryData<string, string, Action<SmallWorld>> Damages =>
        new()
        {
            { "missing file", "DataFile", world => File.Delete(world.PathOf("DataFile")) },
            { "cut in the middle", "DataFile", world => Cut(world.PathOf("DataFile"), 0.5) },
            { "cut in the last row", "DataFile", world => Cut(world.PathOf("DataFile"), 0.98) },
            { "letter in a number", "DataFile", world => Change(world, section: 3, row: 0, field: 7, "1O7") },
            { "league with an unknown club", "DataFile", world => Change(world, section: 2, row: 1, field: 0, "99") },
            { "missing database", "StaticData.db", world => File.Delete(world.PathOf("StaticData.db")) },
            { "cut database", "StaticData.db", world => Cut(world.PathOf("StaticData.db"), 0.6) },
            { "cut names", "default_datapack", world => Cut(world.PathOf("default_datapack"), 0.7) },
        };

    /// <summary>
    /// The rows hold delegates, which xUnit cannot serialize, so they are enumerated when the test
    /// runs and not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Damages), DisableDiscoveryEnumeration = true)]
    public void ADamagedFileIsNamedAndTheOpenWorldStays(string damage, string file, Action<SmallWorld> harm)
    {
        // This load must come before the harm, since it supplies the open world that has to
        // survive.
        var open = WorldLoader.Load();
        harm(world);
        // Throws accepts this exact type only, so a bare parsing or database exception that
        // escapes the loader fails the test.
        var fault = Assert.Throws<WorldDataException>(WorldLoader.Load);
        Assert.True(fault.File == file, $"{damage}: {fault.Message}");
        Assert.Contains(WorldDataException.RebuildCommand, fault.Message);
        // A failed load must leave the earlier game in place, and its tables must still answer, as
        // the next line checks.
        Assert.Same(open, Game.instance);
        Assert.Equal(29, open.StaticTables.formationDataTbl.GetItems().Count());
    }

    /// <summary>
    /// Compares as text in the invariant culture, so a field must be written just as .NET prints
    /// the value: "07" would not match the number 7. A name that is not a public property ends in a
    /// null reference, not in a readable message.
    /// </summary>
    private static void HoldsFields(object record, string[] row, string places)
    {
        foreach (string[] place in places.Split(", ").Select(place => place.Split(' ')))
        {
            object? value = record.GetType().GetProperty(place[0])!.GetValue(record);
            string expected = row[int.Parse(place[1], CultureInfo.InvariantCulture)];
            string actual = Convert.ToString(value, CultureInfo.InvariantCulture)!;
            Assert.True(expected == actual, $"{record.GetType().Name}.{place[0]} is {actual} and not {expected}");
        }
    }

    private static int Seconds(DateTime date) => (int)(date - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>
    /// Keeps the first part of the file, rounded down to whole bytes: 0.6 of 1001 bytes leaves 600.
    /// The file is read completely before it is overwritten.
    /// </summary>
    private static void Cut(string path, double share) =>
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..(int)(new FileInfo(path).Length * share)]);

    private static void Change(SmallWorld world, int section, int row, int field, string value)
    {
        // The row changes in memory first and the data file is then written anew; without that
        // write the loader would still read the old value.
        world.Sections[section][row][field] = value;
        world.WriteDataFile();
    }
}
