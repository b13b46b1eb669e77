namespace Zor.World;

/// <remarks>His past seasons and prizes, read from the career's history.</remarks>
public partial class PlayerData
{
    /// <summary>What he did in past seasons, club by club and competition by competition.</summary>
    public List<CareerItemRec> CareerHistory() => SQLiteService.Current.careerTbl.CareersForPlayerId(Id).ToList();

    public void AddAward(AwardType type, int compType, int compId, float AvgRating) =>
        SQLiteService.Current.playerAwardTbl.AddSeasonAward(Id, type, compType, compId, AvgRating);

    /// <summary>His prizes in a season that have been announced.</summary>
    public List<PlayerAwardContainer> GetCurrentSeasonAwards(string seasonId)
    {
        var awards = SQLiteService.Current.playerAwardTbl.GetCurrentSeasonAwards(Id, seasonId);
        awards.RemoveUnannouncedAwards();
        return awards;
    }
}
