using ME;

namespace Zor.World;

/// <remarks>What the match's figures answer to those who show them.</remarks>
public sealed partial class MatchEventManager
{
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
