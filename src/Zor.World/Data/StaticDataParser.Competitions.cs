/*
 * Builds countries, continental competitions, cups and super cups from the data file, and the
 * domestic cups with groups from CompetitionRules. Competitions must exist before their entrants
 * and final stadiums are read, and cups before their winners and super cup entrants, because the
 * later steps find them by id. In those later steps a row with an unknown id is skipped, so that a
 * stray row does not stop the load.
 */
namespace Zor.World;

public static partial class StaticDataParser
{
    /// <summary>
    /// Codes in the third field of an entrant row. The numbers belong to the file format, so
    /// changing one would send clubs to another list.
    /// </summary>
    private enum EntrantType
    {
        Qualifier = 0,
        PlayOff = 1,
        GroupStage = 2,
        GroupStageToo = 5,
    }

    private static void PopulateCountryData(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 0, leastFields: 22))
        {
            int id = row.Int(0);
            game.g_CountryData[id] = new CountryData(row);
            // The association shares its country's id, so the same number finds either.
            game.g_association[id] = new Association { ID = id };
        }
    }

    private static void PopulateContinentalCompetitions(DataFile file, Game game)
    {
        foreach (var record in file.Records(section: 14, rowsPerRecord: 2))
        {
            var header = record[0];
            int id = header.Int(0);
            // Has to come first, because the next line reads the competition back by its id.
            game.AddToCompetitionsList(id);
            var competition = game.g_competitions[id];
            competition.ID = id;
            competition.Name = header.Text(1);
            competition.NumClubs = header.Int(2);
            competition.NumGroups = header.Int(3);
            competition.LogoFilename = header.Text(4);
            // Continents and starting month are taken from the competition's rules, not from the
            // row.
            competition.Continents = Array.ConvertAll(competition.Rules.Continents, continent => (int)continent).ToList();
            competition.StartMonth = competition.Rules.StartMonth;
            // From field 5 on, the header holds pairs of association id and places. The test on
            // field + 1 leaves out an id without its places: of 10 fields, the pairs at 5 and 7
            // are read and field 9 is ignored.
            for (int field = 5; field + 1 < header.Count; field += 2)
            {
                int places = header.Int(field + 1);
                // The file's places are lowered by PlacesTooMany but not below zero: with 1 too
                // many, 3 places become 2 and 0 stays 0.
                competition.Associations.Add(
                    new ContinentalCompAssocInfo
                    {
                        associd = header.Int(field),
                        minteams = Math.Max(places - competition.Rules.PlacesTooMany, 0),
                    }
                );
            }
            competition.LoadCupHonors(record[1].Shorts());
            game.g_continental_seasonlog[id] = new ContinentalSeasonLogDictionary();
        }
    }

    /// <summary>Domestic cups with groups run like continental competitions.</summary>
    private static void PopulateDomesticGroups(Game game)
    {
        foreach (var rules in CompetitionRules.OfClubs)
        {
            if (rules.Domestic is not { } cup)
                continue;
            int id = (int)rules.ID;
            // Written by index, so an entry already under this id is replaced. The cup's own
            // country is the sole association.
            game.g_competitions[id] = new Competition
            {
                ID = id,
                NumClubs = cup.Clubs,
                NumGroups = cup.Groups,
                StartMonth = rules.StartMonth,
                Continents = Array.ConvertAll(rules.Continents, continent => (int)continent).ToList(),
                Associations = [new ContinentalCompAssocInfo { associd = cup.Country }],
            };
            game.g_continental_seasonlog[id] = new ContinentalSeasonLogDictionary();
        }
    }

    private static void PopulateContinentalEntrants(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 15, leastFields: 3))
        {
            int id = row.Int(0);
            if (!game.g_competitions.TryGetValue(id, out var competition))
            {
                DebugZor.LogError(
                    $"ERROR - PopulateContinentalEntrants() - continental cup {id} was undefined when trying to add a default entrant"
                );
                continue;
            }
            // Codes 2 and 5 both lead to the group clubs. An unlisted code gives null, and the
            // club is then dropped without a message.
            var entrants = (EntrantType)row.Int(2) switch
            {
                EntrantType.Qualifier => competition.Qualifiers.InCup,
                EntrantType.PlayOff => competition.PlayoffAutoQualifyClubIDs,
                EntrantType.GroupStage or EntrantType.GroupStageToo => competition.ClubIDs,
                _ => null,
            };
            entrants?.Add(row.Short(1));
        }
    }

    private static void PopulateContinentalCupStadiums(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 16, leastFields: 2))
        {
            int id = row.Int(0);
            if (game.g_competitions.TryGetValue(id, out var competition))
                competition.StadiumIDs.Add(row.Int(1));
            else
                DebugZor.LogError(
                    $"ERROR - PopulateContinentalCupStadiums() - continental cup {id} was undefined when trying to add a cup final stadium for it"
                );
        }
    }

    private static void PopulateCupData(DataFile file, Game game)
    {
        foreach (var record in file.Records(section: 18, rowsPerRecord: 2))
        {
            var row = record[0];
            short id = row.Short(3);
            // A cup may fill several records: the first one makes it, and later ones only hand
            // over their honours. The lookup below relies on CupData taking its CupDataID from the
            // same field 3.
            if (!game.g_CupData.ContainsKey(id))
            {
                var cup = new CupData(row);
                game.g_CupData[cup.CupDataID] = cup;
            }
            game.g_CupData[id].LoadCupHonors(record[1].Shorts());
        }
    }

    private static void PopulateCupWinnersData(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 17, leastFields: 2))
        {
            int id = row.Int(0);
            // When a cup has two rows, the later winner replaces the earlier.
            if (game.g_CupData.TryGetValue(id, out var cup))
                cup.LastSeasonsWinner = row.Short(1);
            else
                DebugZor.LogError($"ERROR - PopulateCupWinnersData() - cup {id} was undefined when trying to store last seasons winner");
        }
    }

    private static void PopulateSuperCupEntrants(DataFile file, Game game)
    {
        // Unlike the steps above, this one passes over an unknown cup without logging it.
        foreach (var row in file.Rows(section: 19, leastFields: 2))
            if (game.g_CupData.TryGetValue(row.Int(0), out var cup))
                cup.Entrants.Add(row.Short(1));
        // Checked after the loop because entrants come one to a row. Only a cup of type
        // CommunityShield has to have one.
        foreach (var cup in game.g_CupData.Values)
            Debug.Assert(
                cup.SubType != CupTypeID.CommunityShield || cup.Entrants.Count > 0,
                $"Super Cup {cup.Name}({cup.CupDataID})  from {cup.CountryCode} has no entrants."
            );
    }
}
