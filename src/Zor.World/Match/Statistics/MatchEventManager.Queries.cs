using ME;

namespace Zor.World;

/// <remarks>Gives the pages the statistics that they show.</remarks>
public sealed partial class MatchEventManager
{
    public List<MatchEvent> GetAllEventsOfType(MatchEventType toGet) => eventsInMatch.FindAll(known => known.EventType == toGet);

    /// <summary>The number of events while a side had the ball, for each third of the pitch, beginning at the home side's goal.</summary>
    public float[] GetPossessionTime(TeamID team) => posThirdData[Index(team)].GetThirdData();

    /// <summary>The same numbers in percent.</summary>
    public float[] GetPossessionData(TeamID team) => OfSides(team, side => posThirdData[side].GetThirdPercentages());

    /// <summary>The shares of the thirds for one kind of event, in percent.</summary>
    public float[] GetThirdData(TeamID team, MatchEventType type) =>
        OfSides(team, side => thirdData[side].TryGetValue(type, out var thirds) ? thirds.GetThirdPercentages() : [0f, 0f, 0f]);

    /// <summary>The player's id in the career.</summary>
    public int ConvertLineupToPlayerID(int playerNum, TeamID team) => PlayerOf(team, playerNum)?.id ?? 0;

    public string IndexToPlayerName(TeamID team, int playerIndex) =>
        PlayerOf(team, playerIndex) is { } player ? $"{player.foreName} {player.surName}".Trim() : "";

    /// <summary>The surname, or a longer name when a team-mate has the same.</summary>
    public string GetSurname(TeamID team, int playerIndex) => PlayerOf(team, playerIndex)?.CalledName ?? "";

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
