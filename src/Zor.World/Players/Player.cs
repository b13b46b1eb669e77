namespace Zor.World;

/// <summary>What screens, clubs and the calendar ask about players in general.</summary>
public static partial class Player
{
    public static int GetGenericPositionMask(int position) =>
        (int)(
            (PlayerPosition)position switch
            {
                var places when (places & PlayerPosition.GK) != 0 => PlayerPosition.GK,
                var places when (places & PlayerPosition.Def) != 0 => PlayerPosition.Def,
                var places when (places & PlayerPosition.AnyMid) != 0 => PlayerPosition.AnyMid,
                _ => PlayerPosition.AnyFwd,
            }
        );

    /// <summary>A keeper, a defender or a midfielder.</summary>
    public static int GetRandomPosition() =>
        (int)(
            Game.GetInstance().Random.GetRand(3) switch
            {
                0 => PlayerPosition.GK,
                1 => PlayerPosition.Def,
                _ => PlayerPosition.Mid,
            }
        );

    /// <summary>The day on which contracts in a league end next; without a league that of the user's club, or of his country while he has none.</summary>
    public static DateTime GetNextContractExpiryDate(LeagueData? leagueData)
    {
        const int July = 7;
        var today = Game.GetInstance().CurrentDate;
        var league = leagueData ?? Game.CurrentUserClubLeagueData ?? Association.GetTopDivision(Game.CurrentUserClubAssociationID);
        int month = league?.SeasonOneStart ?? July;
        return new DateTime(today.Month < month ? today.Year : today.Year + 1, month, 1);
    }
}
