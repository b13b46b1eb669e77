namespace Zor.World;

/// <remarks>How many people would come. <see cref="Fixture.CalculateAttendance"/> tells how many really do.</remarks>
public static partial class Economy
{
    private const float UsualTurnout = 0.875f;

    /// <summary>
    /// The usual crowd of a home match. It always uses up one of the career's random numbers, even when the result does not depend on it.
    /// </summary>
    public static int CalcClubAttendance(Club clubData, bool random)
    {
        int draw = Game.GetInstance().Random.GetRand(85, 90);
        return UsualCrowd(clubData, random ? draw / 100f : UsualTurnout);
    }

    /// <param name="turnout">The share of the fans who have time.</param>
    private static int UsualCrowd(Club clubData, float turnout)
    {
        int size = Club.GetStadiumSize(clubData.ID),
            added = Facilities.AddedStadiumSeats(clubData.ID);
        float seats = size - added;
        float fans = FansOfOldGround(clubData, size, added);
        float visitors = 0.1f * clubData.League.CalcAverageAttendance;
        if (visitors > seats - fans)
            visitors = seats - visitors;
        float home = 0.9f * seats < fans ? 0.9f * seats : fans * turnout;
        int usual = (int)(Math.Min(visitors + home, seats) * Turnout(clubData));
        return added == 0 ? usual : Math.Max(usual, Crowd(clubData, size, added, clubData.League.CalcAverageAttendance, turnout));
    }

    public static int CalcMatchAttendance(Club homeClubData, Club awayClubData)
    {
        return Crowd(
            homeClubData,
            OpenSeats(homeClubData),
            Facilities.AddedStadiumSeats(homeClubData.ID),
            awayClubData.FanbaseSize,
            Game.GetInstance().Random.GetRand(85, 90) / 100f
        );
    }

    /// <summary>
    /// The crowd of a club's league matches if it had so many more seats, or while so many more are closed. A stand that is being rebuilt
    /// stays closed, so that the difference to today's crowd is due to these seats alone.
    /// </summary>
    public static int GetCrowdWith(Club club, int addedSeats, int closedSeats = 0) =>
        Crowd(
            club,
            OpenSeats(club) + addedSeats - closedSeats,
            Facilities.AddedStadiumSeats(club.ID) + addedSeats,
            club.League.CalcAverageAttendance,
            UsualTurnout
        );

    /// <summary>
    /// The crowd of a match. In a small ground people take any seat that they can get, and none of them stays away when there are more
    /// seats.
    /// </summary>
    /// <param name="added">How many of the seats the user has built.</param>
    /// <param name="turnout">The share of the fans who have time.</param>
    private static int Crowd(Club club, int size, int added, float fansOfVisitors, float turnout)
    {
        float seats = size - added,
            fans = FansOfOldGround(club, size, added);
        int people = People(seats, fans, 0.9f * seats < fans ? 0.9f * seats : turnout * fans);
        if (added > 0)
        {
            fans = club.CalculateNewFanBase(size);
            people = Math.Max(people, People(size, fans, Math.Min(0.9f * size, turnout * fans)));
        }
        return (int)(people * Turnout(club));

        int People(float seats, float fans, float home)
        {
            float visitors = Math.Min(0.1f * fansOfVisitors, seats - fans) * turnout;
            return (int)Math.Min(seats, (int)(Math.Max(visitors, 0) + Math.Max(home, 0)));
        }
    }

    /// <summary>The seats that can be used: a stand of the user's ground is closed while it is rebuilt.</summary>
    public static int OpenSeats(Club club) =>
        Club.GetStadiumSize(club.ID)
        - (club.IsUserManaged && Game.GetInstance() is { g_StadiumUpgradeInProgress: true } game ? game.g_BuildingSeats : 0);

    private static float FansOfOldGround(Club club, int size, int added) =>
        added == 0 ? club.FanbaseSize : club.CalculateNewFanBase(size - added);
}
