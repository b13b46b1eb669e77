/*
 * Joins the tables of piece capacities and stand layouts with the stadiums, and tests first the
 * clubs' grounds, then reserved stadium ids, then the countries that may host a tournament. A
 * layout is a ring of eight places, each with a level. The local function SeatsOf turns such a
 * ring into a number of seats, for the largest possible ground as well as for each club's own.
 */
namespace Zor.World;

/// <summary>Every ground is built of pieces that hold exactly its seats.</summary>
public sealed class StadiumRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    private const int Largest = 128000;
    private const int HostGrounds = 10;

    protected override void Test(Game game)
    {
        var tables = game.StaticTables;
        var capacities = tables.StadiumPieceCapacitiesTbl.GetItems().ToDictionary(row => (int)row.pieceId);
        var layouts = tables.stadiumBuildingTbl.GetItems().ToDictionary(row => row.clubId);
        // With level 8 all round, two stands, two goal ends and four corners must add up to the
        // limit. The count comes first, since the sum needs a row for the level.
        Expect(
            capacities.Count == 9 && SeatsOf([8, 8, 8, 8, 8, 8, 8, 8]) == Largest,
            "StadiumPieceCapacitiesRec",
            $"gives the largest ground {SeatsOf([8, 8, 8, 8, 8, 8, 8, 8])} seats and not {Largest}"
        );
        Expect(tables.stadiumBuildTimesTbl.GetItems().Count() == 8, "StadiumBuildTimesRec", $"has not 8 rows");
        var taken = new Dictionary<int, Club>();
        foreach (var club in game.g_ClubData.Values)
        {
            // When a second club comes with the same ground, TryAdd leaves the first one in place,
            // so the message can name the club that had it before.
            Expect(taken.TryAdd(club.StadiumDataID, club), Of(club), $"shares its ground with {taken[club.StadiumDataID].Name}");
            if (!layouts.TryGetValue(club.ClubDataID, out var layout))
            {
                // Without a layout there are no levels or roofs to test, so the club is reported
                // once and left.
                Expect(false, Of(club), $"has no ground in StadiumBuildingRec");
                continue;
            }
            var levels = layout.BuildStandList();
            int seats = game.g_StadiumData[club.StadiumDataID].Size;
            Expect(SeatsOf(levels) == seats, Of(club), $"has pieces for {SeatsOf(levels)} people and {seats} seats");
            // Corners are the odd places, and the modulo makes stand 0 the neighbour of corner 7.
            // A corner is either not built or has at least level 2 and no more than its lower
            // neighbour: between stands of level 5 and 3 it may have 0, 2 or 3.
            for (int corner = 1; corner < 8; corner += 2)
                Expect(
                    levels[corner] == 0 || levels[corner] >= 2 && levels[corner] <= Math.Min(levels[corner - 1], levels[(corner + 1) % 8]),
                    Of(club),
                    $"has a corner of level {levels[corner]} higher than its neighbours"
                );
            byte[] roofs = layout.BuildRoofList();
            Expect(roofs.All(roof => roof <= 1), Of(club), $"has a roof that is neither there nor not");
            // Only roofs on even places count, and only where something is built under them.
            Expect(
                roofs.Where((roof, place) => place % 2 == 0 && roof == 1 && levels[place] > 0).Count() >= Stadium.RoofsOfACoveredGround,
                Of(club),
                $"can never get a further roof"
            );
        }
        foreach (var ground in game.g_StadiumData.Values)
            Expect(ground.StadiumDataID != ground.StadiumID, $"stadium {ground.StadiumID}", $"has the same id and data id");
        Expect(game.g_StadiumData.ContainsKey(1), "stadium 1", $"is missing");
        foreach (int id in new[] { StadiumData.ClubWorldCupStadiumOne, StadiumData.ClubWorldCupStadiumTwo })
            Expect(!game.g_StadiumData.ContainsKey(id), $"stadium {id}", $"exists, but the game has a ground of its own under this id");
        foreach (
            string host in new[]
            {
                "ENG",
                "ESP",
                "FRA",
                "GER",
                "ITA",
                "USA",
                "MEX",
                "BRA",
                "ARG",
                "JPN",
                "KOR",
                "KSA",
                "CHN",
                "EGY",
                "MAR",
                "NGA",
            }
        )
        {
            int country = CountryData.GetCountryIDFromCode(host),
                grounds = game.g_StadiumData.Values.Count(s => s.CountryDataID == country);
            Expect(grounds >= HostGrounds, host, $"has {grounds} grounds, too few for a tournament");
        }

        // The place in the ring decides which amount is read: 0 and 4 are stands, 2 and 6 goal
        // ends, and odd places corners. Level 0 is looked up like the others, so it needs a row
        // too.
        int SeatsOf(byte[] levels) =>
            levels
                .Select(
                    (level, place) =>
                        (place % 4) switch
                        {
                            0 => capacities[level].standAmount,
                            2 => capacities[level].goalAmount,
                            _ => capacities[level].cornerAmount,
                        }
                )
                .Sum();
    }
}
