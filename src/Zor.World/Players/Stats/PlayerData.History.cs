namespace Zor.World;

/// <remarks>What the history knows of him.</remarks>
public partial class PlayerData
{
    /// <summary>What he did in past seasons, club by club and competition by competition.</summary>
    public List<CareerItemRec> CareerHistory() => SQLiteService.Current.careerTbl.CareersForPlayerId(Id).ToList();

    public void AddAward(AwardType type, int compType, int compId, float AvgRating) =>
        SQLiteService.Current.playerAwardTbl.AddSeasonAward(Id, type, compType, compId, AvgRating);

    /// <summary>What people know that he has won in a season.</summary>
    public List<PlayerAwardContainer> GetCurrentSeasonAwards(string seasonId)
    {
        var awards = SQLiteService.Current.playerAwardTbl.GetCurrentSeasonAwards(Id, seasonId);
        awards.RemoveUnannouncedAwards();
        return awards;
    }
}
