using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>Signs for what has happened to a player in the running match, and for changes that are about to happen.</summary>
public static class MatchTags
{
    /// <summary>The signs for a player of the user's side, including those for changes that the user is preparing.</summary>
    public static IEnumerable<PlayerTag> Of(MatchTactics match, int playerID)
    {
        int man = match.IndexOf(playerID),
            place = Array.IndexOf(match.Edited.lineUp, playerID);
        bool isOn = match.Squad.currentLineUp[man] < Team.Starters;
        if (match.Squad.isSentOff(man))
            yield return new PlayerTag(Translation.GetText("event-sent-off"), "Card", Paint.Neg);
        else if (match.Squad.isOffInjured(man))
            yield return new PlayerTag(Translation.GetText("event-injured"), "MedicalBag", Paint.Neg);
        else if (match.Squad.isSubbedOff(man))
            yield return new PlayerTag(Translation.GetText("taken-off"), "ArrowDownBold", Paint.T3);
        else if (isOn && place >= Team.Starters)
            yield return new PlayerTag(Translation.GetText("going-off"), "ArrowDownBold", Paint.Neg);
        else if (!isOn && place < Team.Starters)
            yield return new PlayerTag(Translation.GetText("coming-on"), "ArrowUpBold", Paint.Pos);
        if (match.IsHurt(playerID) && !match.Squad.isOffInjured(man))
            yield return new PlayerTag(Translation.GetText("event-knock"), "MedicalBag", Paint.Neg);
        if (!match.Squad.isSentOff(man) && match.StatsOf(playerID).yellowCards > 0)
            yield return new PlayerTag(Translation.GetText("yellow-card"), "Card", Paint.Gold);
    }

    /// <summary>The signs for a player of either side: his goals, cards and injury, and whether he has come on or gone off.</summary>
    /// <param name="number">His number in the match.</param>
    public static IEnumerable<Control> Marks(cTeamStats team, int number)
    {
        var stats = team.playerStats[number];
        for (int i = 0; i < stats.goalsScored; i++)
            yield return Named(MatchMarks.Goal(false), "event-goal");
        if (stats.redCards > 0)
            yield return Named(MatchMarks.Card(Paint.Neg), "event-sent-off");
        else if (stats.yellowCards > 0)
            yield return Named(MatchMarks.Card(Paint.Gold), "event-yellow");
        if (team.injIDs.Contains(number))
            yield return Named(MatchMarks.Injury, MatchStory.NameOf(team.injInfo[number]![^1].injType));
        if (team.sub.Exists(change => change.playerOn == number))
            yield return Named(Arrow("ArrowUpBold", true), "come-on");
        if (team.sub.Exists(change => change.playerOff == number))
            yield return Named(Arrow("ArrowDownBold", false), "taken-off");
    }

    private static GameIcon Arrow(string icon, bool isOn) =>
        new()
        {
            Icon = icon,
            Size = 16,
            Foreground = isOn ? Paint.Pos : Paint.T3,
        };

    private static Control Named(Control mark, TextKey key)
    {
        ToolTip.SetTip(mark, Translation.GetText(key));
        return mark;
    }
}
