namespace Zor.World;

public partial class Competition
{
    /// <summary>One match of last season's two winners, on the first Wednesday from 9 August on.</summary>
    internal void CreateEuropeanSuperCup(string seasonId)
    {
        var game = Game.GetInstance();
        Cup = new Cup { NumRounds = 1 };
        if (IsFirstEdition(seasonId))
        {
            Cup.InCup = [.. ClubIDs.Take(2)];
            ClubIDs.RemoveRange(0, Cup.InCup.Count);
        }
        else
        {
            Cup.InCup = [HolderOf(CompetitionID.UefaChampionsLeague), HolderOf(CompetitionID.UefaEuropaLeague)];
        }
        QualifiedForContinentalCup(Cup.InCup);
        var day = new DateTime(game.CurrentDate.Year, 8, 9);
        day = day.AddDays((DayOfWeek.Wednesday - day.DayOfWeek + 7) % 7);
        AddFinal(day.AddHours(MidweekKickOff), DrawGround(game.g_competitions[(int)CompetitionID.UefaChampionsLeague].StadiumIDs));
        Status = ContinentalCompStatus.CupStage;
    }

    /// <summary>Whether this is the first season of the career, for which the shipped data name the clubs.</summary>
    private static bool IsFirstEdition(string seasonId) => Season.IsFirstSeason(seasonId, -1);
}
