using ME;

namespace Zor.Desktop;

/// <summary>The events that the user has seen in a running match, for pages that list them.</summary>
public static class MatchStory
{
    /// <summary>All events that are worth a line, in their order.</summary>
    public static List<MatchEvent> Of(SeController match)
    {
        List<MatchEvent> events = [];
        foreach (var side in KEY.teams)
        {
            var team = match.matchStats.teams[(int)side];
            foreach (int number in team.scorerIDs)
            foreach (var goal in team.scorerInfo[number]!)
            {
                bool isOwn = goal.goalType == (int)goalTypes.OWN_GOAL;
                var scorers = isOwn ? cSoccerEngine.otherTeam(side) : side;
                string detail =
                    isOwn ? Translation.GetText("player-own-goals")
                    : goal.goalType == (int)goalTypes.PENALTY ? Translation.GetText("goal-penalty")
                    : goal.assister > 0 ? Translation.GetText("goal-pass-by", ("Player", match.NameOf(side, goal.assister)))
                    : "";
                Add(goal.time, scorers, MatchEventType.Goal, number, detail, isOwn);
            }
            foreach (int number in team.ycIDs)
            foreach (float time in team.ycInfo[number]!)
                Add(time, side, MatchEventType.YellowCard, number);
            foreach (int number in team.rcIDs)
                Add(team.rcInfo[number], side, MatchEventType.RedCard, number, Translation.GetText("event-sent-off"));
            foreach (int number in team.injIDs)
            {
                // As in the report, which names everybody once.
                var worst = team.WorstInjuryOf(number);
                Add(worst.time, side, MatchEventType.Injury, number, Translation.GetText(NameOf(worst.injType)));
            }
            foreach (var change in team.sub)
                Add(
                    change.time,
                    side,
                    MatchEventType.Sub,
                    change.playerOn,
                    Translation.GetText("event-on-for", ("Player", match.NameOf(side, change.playerOff)))
                );
        }
        return events.OrderBy(entry => entry.Time).ThenBy(entry => entry.Kind).ToList();

        void Add(float clock, TeamID side, MatchEventType kind, int number, string detail = "", bool isOwn = false) =>
            events.Add(new MatchEvent(MatchResultWriter.Minute(clock), side == TeamID.HOME, kind, match.IdOf(side, number), detail, isOwn));
    }

    /// <summary>What an injury is called. A player who was only hurt slightly plays on, and may still be sent off.</summary>
    /// <param name="type">Its kind, which can be missing in old matches.</param>
    public static TextKey NameOf(int type) =>
        cInjuries.data.TryGetValue(type, out var injury) && !cInjuries.isMatchEnding(injury) ? "event-knock" : "event-injured";

    /// <summary>The scorers of a side with their minutes, also of own goals. Each player is named once and never broken over two lines.</summary>
    public static string Scorers(SeController match, TeamID side) =>
        string.Join(
            " · ",
            Of(match)
                .Where(entry => entry.Kind == MatchEventType.Goal && entry.IsHome == (side == TeamID.HOME))
                .GroupBy(entry => (entry.PlayerID, entry.IsOwnGoal))
                .Select(man =>
                    $"{Game.playerData(man.Key.PlayerID).GetSurname(true)} {Written.List(man.Select(goal => goal.Minute))}{(man.Key.IsOwnGoal ? $" ({Translation.GetText("player-own-goals")})" : "")}".Replace(
                        ' ',
                        '\u00A0'
                    )
                )
        );
}
