using ME;

namespace Zor.World;

/// <remarks>What the match's figures answer to those who show them.</remarks>
public sealed partial class MatchEventManager
{
    private const string slash = "/";

    /// <summary>The number on a player's button: what he did, beside what he tried or what his side did altogether.</summary>
    public string GetStatsDataForButton(MatchEventType typeToGet, TeamID team, int player)
    {
        var side = GetEventData(team);
        var own = side[player];
        int all = typeToGet switch
        {
            MatchEventType.Pass => own.passesMade + own.failedPasses,
            MatchEventType.Tackle => own.tacklesMade + own.challengesLost,
            _ => side.GetTotalOfType(typeToGet),
        };
        return own.CountOf(typeToGet).ToString(CultureInfo.InvariantCulture) + slash + all.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>The first event of a kind at a time or later.</summary>
    public MatchEvent? GetClosestEventToTime(MatchEventType type, float eventTime, TeamID selectedTeam) =>
        eventsInMatch.Find(known => known.EventType == type && known.Time >= eventTime && Matches(known, selectedTeam));

    public List<MatchEvent> GetEventsOfTypeInRange(MatchEventType typeToGet, float startTime, float endTime, TeamID team) =>
        eventsInMatch.FindAll(known =>
            known.EventType == typeToGet && known.Time >= startTime && known.Time <= endTime && Matches(known, team)
        );

    public List<MatchEvent> GetAllEventsOfType(MatchEventType toGet) => eventsInMatch.FindAll(known => known.EventType == toGet);

    /// <summary>How often something happened with a side on the ball, by thirds of the pitch from the home side's goal on.</summary>
    public float[] GetPossessionTime(TeamID team) => posThirdData[Index(team)].GetThirdData();

    /// <summary>In percent, where the ball was whenever something happened.</summary>
    public float[] GetPossessionData(TeamID team) => OfSides(team, side => posThirdData[side].GetThirdPercentages());

    /// <summary>The same for one kind of event.</summary>
    public float[] GetThirdData(TeamID team, MatchEventType type) =>
        OfSides(team, side => thirdData[side].TryGetValue(type, out var thirds) ? thirds.GetThirdPercentages() : [0f, 0f, 0f]);

    /// <summary>The player's id in the career.</summary>
    public int ConvertLineupToPlayerID(int playerNum, TeamID team) => PlayerOf(team, playerNum)?.id ?? 0;

    /// <summary>The number of a player of the career, -1 when he is not in the squad.</summary>
    public int IDToLineup(TeamID team, int id) => Array.FindIndex(match.fixtureInfo.Side(team).players, player => player?.id == id);

    public string IndexToPlayerName(TeamID team, int playerIndex) =>
        PlayerOf(team, playerIndex) is { } player ? $"{player.foreName} {player.surName}".Trim() : "";

    /// <summary>The surname, or a longer name when a team-mate has the same.</summary>
    public string GetSurname(TeamID team, int playerIndex)
    {
        if (PlayerOf(team, playerIndex) is not { } player)
            return "";
        bool shared = match
            .fixtureInfo.Side(team)
            .players.Any(other => other is not null && other != player && other.surName == player.surName);
        return shared ? player.shortName : player.surName;
    }

    private static bool Matches(MatchEvent known, TeamID team) => team is TeamID.UNDEFINED or TeamID.BOTH || known.Team == team;

    /// <summary>One side's figures, or the mean of both.</summary>
    private static float[] OfSides(TeamID team, Func<int, float[]> figures)
    {
        if (team != TeamID.BOTH)
            return figures(Index(team));
        float[] home = figures(0),
            away = figures(1);
        return [.. home.Select((value, third) => (value + away[third]) * .5f)];
    }

    private SePlayerInfo? PlayerOf(TeamID team, int playerNum)
    {
        var players = match.fixtureInfo.Side(team).players;
        return playerNum > 0 && playerNum < players.Length ? players[playerNum] : null;
    }
}
