using Zor.Core;

namespace ME;

/// <summary>The engine's input with a fixture of its own to start from, which real matches overwrite field by field.</summary>
public sealed class SeFixtureInfo
{
    // csharpier-ignore
    public SeFixtureInfoData fixtureInfo = new()
    {
        tournName = "Division 1",
        referee = "Edwin Marlowe",
        stadium = "Quarry Lane",
        date = "Monday 7 Jan 2013",
        capacity = 22000,
        attendance = 16200,
        home = Side(61, "Brackenford Town", "Oswin Thackeray", ["326", "356"], ["E90202", "9505f0"], ["FFFFFF", "63D0FD"], 3, "red"),
        away = Side(31, "Saltmere Rovers", "Della Cardew", ["278", "13"], ["E90202", "FEEC25"], ["FFFFFF", "2551B2"], 1, "blue"),
    };

    /// <summary>Players of three strengths for matches that need no career.</summary>
    public readonly IReadOnlyDictionary<int, SePlayerInfo> testAttributes = TestPlayers.CreateAll();

    private static SeFixtureInfoTeamData Side(
        short id,
        string name,
        string manager,
        string[] kits,
        string[] colours,
        string[] numberColours,
        int formation,
        string players
    )
    {
        var side = new SeFixtureInfoTeamData
        {
            clubDataID = id,
            name = name,
            isAI = true,
            manager = manager,
            kitID = kits[0],
            kitIDAway = kits[1],
            colour = colours[0],
            colourAway = colours[1],
            numberColour = numberColours[0],
            numberColourAway = numberColours[1],
            formations = "442",
            formationID = formation,
            players = new SePlayerInfo?[cTactics.SQUAD_SIZE + 1],
        };
        for (int i = 1; i < side.players.Length; i++)
            side.players[i] = new SePlayerInfo { surName = $"{players} {i}" };
        side.players[1]!.surName = players + "Keeper";
        side.players[1]!.pos = (int)PlayerPosition.GK;
        return side;
    }
}
