namespace Zor.World;

/// <summary>Writes the captions for goals.</summary>
[TextFamily("ordinal-name-", "1..30")]
public static class HighlightInfoDisplay
{
    /// <summary>Up to this number there are words such as "third".</summary>
    private const int maxOrdinal = 30;

    /// <param name="isFriendly">
    /// Whether the match is a friendly or one of national teams. Its goals don't count for the player's season at his club.
    /// </param>
    public static HighlightCaption For(MatchEventManager events, ScoreEvent goal, bool isFriendly)
    {
        int id = events.ConvertLineupToPlayerID(goal.Scored, goal.Team);
        int inMatch = events
            .AllEvents.OfType<ScoreEvent>()
            .Count(known => known.Team == goal.Team && known.Scored == goal.Scored && !known.OwnGoal);
        string details =
            goal.OwnGoal ? Translation.GetText("player-own-goals")
            : isFriendly ? GetGoalsText(inMatch)
            : GetCompetitionGoalText(inMatch + SeasonGoals(Game.playerData(id)));
        return new HighlightCaption(
            goal.Team,
            id,
            events.IndexToPlayerName(goal.Team, goal.Scored),
            Translation.GetText("csum-goal"),
            details
        );
    }

    /// <summary>The text for the number of goals that a player has scored in the match.</summary>
    public static string GetGoalsText(int numGoal) =>
        numGoal switch
        {
            1 => Translation.GetText("highlight-firstgoal"),
            3 => Translation.GetText("highlight-hattrick"),
            _ => WithNumber("highlight-goalcount", numGoal),
        };

    /// <summary>The text for the number of goals that a player has scored in the season. Most numbers have none.</summary>
    public static string GetCompetitionGoalText(int numGoalsInSeason) =>
        numGoalsInSeason switch
        {
            1 => Translation.GetText("highlight-firstseasongoal"),
            5 or 10 => WithNumber("highlight-goalsthisseason", numGoalsInSeason),
            _ => "",
        };

    private static string WithNumber(TextKey key, int goals)
    {
        string number = goals.ToString(CultureInfo.InvariantCulture);
        return Translation.GetText(
            key,
            ("goals in match by player", goals > maxOrdinal ? number : Translation.GetText($"ordinal-name-{number}")),
            ("number of goals", number)
        );
    }

    private static int SeasonGoals(PlayerData player) =>
        player.HasCareerStats ? player.CareerStats.CurrentSeasonStats.GetStat(StatType.Goal) : 0;
}
