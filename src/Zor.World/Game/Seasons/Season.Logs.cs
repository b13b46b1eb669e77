namespace Zor.World;

public partial class Season
{
    public static bool SeasonLogExists(short associd, string seasonId) => GetSeasonLog(associd, seasonId) != null;

    public static SeasonLog CreateOrGetSeasonLog(short associd, string seasonId)
    {
        if (GetSeasonLog(associd, seasonId) is { } known)
            return known;
        var logs = Game.GetInstance().g_association_seasonlog;
        if (!logs.TryGetValue(associd, out var list))
            logs[associd] = list = new AssociationSeasonLogList();
        var log = new SeasonLog(associd, seasonId);
        list.Add(log);
        return log;
    }

    public static SeasonLog? GetSeasonLog(short associd, string seasonId) =>
        Game.GetInstance().g_association_seasonlog.GetValueOrDefault(associd)?.FirstOrDefault(log => log.SeasonID == seasonId);
}
