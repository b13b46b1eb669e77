namespace Zor.World;

/// <remarks>How many people would come. How many do, <see cref="Fixture.CalculateAttendance"/> says.</remarks>
public static partial class Economy
{
    /// <summary>The usual crowd of a home match. Draws from the career's chance even when the answer does not follow from it.</summary>
    public static int CalcClubAttendance(Club clubData, bool random)
    {
        int turnout = Game.GetInstance().Random.GetRand(85, 90);
        float seats = Club.GetStadiumSize(clubData.ID);
        float fans = clubData.FanbaseSize;
        float visitors = 0.1f * clubData.League.CalcAverageAttendance;
        if (visitors > seats - fans)
            visitors = seats - visitors;
        float home = 0.9f * seats < fans ? 0.9f * seats : fans * (random ? turnout / 100f : 0.875f);
        return (int)(Math.Min(visitors + home, seats) * Turnout(clubData));
    }

    public static int CalcMatchAttendance(Club homeClubData, Club awayClubData)
    {
        var game = Game.GetInstance();
        float seats = Club.GetStadiumSize(homeClubData.ID);
        if (homeClubData.IsUserManaged && game.g_StadiumUpgradeInProgress)
            seats -= game.g_BuildingSeats;
        float fans = homeClubData.FanbaseSize;
        float travelling = 0.1f * awayClubData.FanbaseSize;
        float turnout = game.Random.GetRand(85, 90) / 100f;
        float visitors = Math.Min(travelling, seats - fans) * turnout;
        float home = 0.9f * seats < fans ? 0.9f * seats : turnout * fans;
        return (int)(Math.Min(seats, (int)(Math.Max(visitors, 0) + Math.Max(home, 0))) * Turnout(homeClubData));
    }
}
