namespace Zor.World;

/// <remarks>How many people come. The usual crowd of a club is <see cref="Economy.CalcMatchAttendance"/>'s.</remarks>
public partial class Fixture
{
    private const int GreatTeam = 90;

    public void CalculateAttendance(int homeAverageRating, int awayAverageRating)
    {
        var chance = Game.GetInstance().Random;
        int capacity = 0;
        switch ((CompetitionType)competitiontype)
        {
            case CompetitionType.InternationalFriendly:
                stadiumid = HomeInternationalTeam!.StadiumID;
                capacity = StadiumData.GetSizeOrig(stadiumid);
                attendance = (int)(capacity * 0.85);
                break;
            case CompetitionType.International or CompetitionType.WorldCup:
                capacity = StadiumData.GetSize(stadiumid);
                attendance = AlmostAll(capacity);
                break;
            case CompetitionType.League or CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff:
                SetStadiumToHomeTeamGround();
                capacity = IsOnNeutralGround ? StadiumData.GetSize(stadiumid) : Club.GetStadiumSize(HomeTeamID);
                attendance = UsualCrowd();
                if (competitiontype != (int)CompetitionType.League)
                    attendance += attendance / 8;
                break;
            case CompetitionType.Cup:
                capacity = StadiumData.GetSize(stadiumid);
                attendance = stadiumid == Club.GetStadiumDataID(HomeTeamID) ? UsualCrowd() : AlmostAll(capacity);
                break;
            case CompetitionType.Continental or CompetitionType.PreSeasonComp:
                capacity = StadiumData.GetSize(stadiumid);
                if (Game.CurrentUserClubData?.StadiumDataID == stadiumid)
                    capacity -= Game.GetInstance().g_BuildingSeats;
                // Before the season many are still at the seaside.
                attendance = (int)(
                    Game.clubData(HomeTeamID)!.Attendance * (competitiontype == (int)CompetitionType.PreSeasonComp ? 0.7 : 1.4)
                );
                if (Game.clubData(AwayTeamID)!.Attendance is var visitors && visitors > attendance)
                    attendance += visitors / 4;
                break;
            case CompetitionType.Friendly:
                SetStadiumToHomeTeamGround();
                capacity = Club.GetStadiumSize(HomeTeamID);
                int usual = UsualCrowd();
                attendance =
                    awayAverageRating >= GreatTeam
                        ? homeAverageRating >= GreatTeam
                            ? usual
                            : usual / 3 * 2
                        : homeAverageRating + 5 < awayAverageRating
                            ? usual / 2
                            : usual / 4;
                break;
            default:
                Debug.LogError("Unhandled competition type in calc attendance");
                break;
        }
        attendance += 750 - chance.GetRand() % 1501;
        attendance = Math.Min(attendance, capacity - chance.GetRand() % 51);
        attendance = Math.Max(attendance, chance.GetRand(500, 600));

        int UsualCrowd() => Economy.CalcMatchAttendance(Game.clubData(HomeTeamID)!, Game.clubData(AwayTeamID)!);

        int AlmostAll(int seats) => (int)(seats * chance.GetRand(0.99, 1));
    }
}
