using ME;

namespace Zor.World;

/// <summary>What has happened in a match so far, as people tell it.</summary>
public static class MatchEvents
{
    /// <summary>Each scorer of a side with the minutes of his goals, in the order in which they came.</summary>
    public static List<string> Goals(SeController match, TeamID side)
    {
        var team = match.matchStats.teams[(int)side];
        return team.scorerIDs.Select(number =>
        {
            var goals = team.scorerInfo[number]!;
            bool isOwn = goals[0].goalType == Constants.CONST_GOALTYPE_OWNGOAL;
            string name = match.NameOf(isOwn ? cSoccerEngine.otherTeam(side) : side, number);
            string minutes = string.Join(", ", goals.Select(goal => Minute(goal.time)));
            return isOwn ? $"{name} {minutes} ({Translation.GetText("own-goal-short")})" : $"{name} {minutes}";
        }).ToList();
    }

    private static int Minute(float clock) => Math.Max(1, (int)MathF.Ceiling(clock / 60f));
}
