namespace Zor.Desktop;

/// <summary>What has happened to a man of the user's side in the running match.</summary>
public static class MatchTags
{
    public static PlayerTag? Of(MatchTactics match, int playerID)
    {
        int man = match.IndexOf(playerID);
        if (match.Squad.isSentOff(man))
            return new PlayerTag(Translation.GetText("event-sent-off"), "Card", Paint.Neg);
        if (match.Squad.isOffInjured(man))
            return new PlayerTag(Translation.GetText("event-injured"), "MedicalBag", Paint.Neg);
        if (match.Squad.isSubbedOff(man))
            return new PlayerTag(Translation.GetText("taken-off"), "ArrowDownBold", Paint.T3);
        return match.StatsOf(playerID).yellowCards > 0 ? new PlayerTag(Translation.GetText("yellow-card"), "Card", Paint.Gold) : null;
    }
}
