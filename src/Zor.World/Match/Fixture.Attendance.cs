namespace Zor.World;

/// <remarks>How many spectators come. <see cref="Economy.CalcMatchAttendance"/> computes the usual number for a club.</remarks>
public partial class Fixture
{
    private const int GreatTeam = 90;

    /// <summary>How much larger or smaller than usual the number may be, as a fraction.</summary>
    private const double Swing = 0.1;

    /// <summary>The upper limit of the random number that decides it.</summary>
    private const int SwingSteps = 750;

    /// <summary>
    /// How players and spectators see a match. A cup within one country is organised like a continental competition, but counts as a cup.
    /// </summary>
    public CompetitionType Occasion =>
        competitiontype == (int)CompetitionType.Continental
        && Game.GetInstance().g_competitions.TryGetValue(CompetitionID, out var competition)
        && competition.IsOfOneCountry
            ? CompetitionType.Cup
            : (CompetitionType)competitiontype;

    public void CalculateAttendance(int homeAverageRating, int awayAverageRating)
    {
        var chance = Game.GetInstance().Random;
        int capacity = 0;
        bool isSoldOut = false;
        switch (Occasion)
        {
            case CompetitionType.InternationalFriendly:
                stadiumid = HomeInternationalTeam!.StadiumID;
                capacity = StadiumData.GetSizeOrig(stadiumid);
                attendance = (int)(capacity * 0.85);
                break;
            case CompetitionType.International or CompetitionType.WorldCup:
                capacity = StadiumData.GetSize(stadiumid);
                isSoldOut = true;
                break;
            case CompetitionType.League or CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff:
                SetStadiumToHomeTeamGround();
                capacity = HasGroundOfCompetition ? StadiumData.GetSize(stadiumid) : Club.GetStadiumSize(HomeTeamID);
                attendance = UsualCrowd();
                if (competitiontype != (int)CompetitionType.League)
                    attendance += attendance / 8;
                break;
            case CompetitionType.Cup:
                capacity = StadiumData.GetSize(stadiumid);
                isSoldOut = stadiumid != Club.GetStadiumDataID(HomeTeamID);
                if (!isSoldOut)
                    attendance = UsualCrowd();
                break;
            case CompetitionType.Continental or CompetitionType.PreSeasonComp:
                capacity = StadiumData.GetSize(stadiumid);
                if (Game.CurrentUserClubData?.StadiumDataID == stadiumid)
                    capacity -= Game.GetInstance().g_BuildingSeats;
                // Before the season, many spectators are still on holiday.
                attendance = (int)(
                    Game.clubData(HomeTeamID)!.Attendance * (competitiontype == (int)CompetitionType.PreSeasonComp ? 0.5 : 1.4)
                );
                if (Game.clubData(AwayTeamID)!.Attendance is var visitors && visitors > attendance)
                    attendance += visitors / 4;
                break;
            case CompetitionType.Friendly:
                SetStadiumToHomeTeamGround();
                capacity = Club.GetStadiumSize(HomeTeamID);
                int usual = UsualCrowd();
                attendance = awayAverageRating >= GreatTeam || homeAverageRating + 5 < awayAverageRating ? usual / 2 : usual / 4;
                break;
            default:
                Debug.LogError("Unhandled competition type in calc attendance");
                break;
        }
        if (isSoldOut)
            attendance = (int)(capacity * chance.GetRand(0.99, 1));
        int mood = SwingSteps - chance.GetRand() % (2 * SwingSteps + 1);
        if (!isSoldOut)
            attendance += (int)(Swing * attendance * mood / SwingSteps);
        attendance = Math.Min(attendance, capacity - chance.GetRand() % 51);
        attendance = Math.Max(attendance, chance.GetRand(500, 600));

        int UsualCrowd() => Economy.CalcMatchAttendance(Game.clubData(HomeTeamID)!, Game.clubData(AwayTeamID)!);
    }
}
