namespace Zor.World;

/// <remarks>Continental competitions and the clubs' world cup.</remarks>
public static partial class MessageManager
{
    private const int WorldCup = (int)CompetitionID.ClubWorldCup;

    /// <summary>
    /// Reports the draw in the world's news. If the user's club is still in the competition, he also gets it in his inbox.
    /// </summary>
    public static void ContiCupRoundDrawn(int competitionid)
    {
        if (!IsForUser(competitionid))
            return;
        var template = Template(MessageID.Conti_Cup_Round_Drawn);
        if (Game.CurrentUserClub is { ClubID: var user } && Game.GetInstance().g_competitions[competitionid].Cup.InCup.Contains(user))
            template.Type = Constants.CONST_MESSAGE_TYPE_BOTH;
        MessageFactory.Create(template, About(competitionid));
    }

    /// <summary>Congratulates the user on a final that his club has won. The clubs' world cup has its own message.</summary>
    public static void ContiCupFinalWon(int compid, Fixture fix, int prizeMoney)
    {
        if (IsForUser(compid) && compid != WorldCup)
            Send(
                MessageID.Conti_Cup_Final_Won,
                new MatchMessage
                {
                    CompetitionID = compid,
                    MessageFixture = new(fix),
                    PrizeMoney = prizeMoney,
                }
            );
    }

    /// <summary>Reports the result of a final. The clubs' world cup has its own message.</summary>
    public static void ContiCupFinalResult(int compid, Fixture fix)
    {
        if (IsForUser(compid) && fix.CompetitionID != WorldCup)
            Send(MessageID.Conti_Cup_Final_Result, new MatchMessage { CompetitionID = compid, MessageFixture = new(fix) });
    }

    public static void CWCDraw(DateTime semiFinalDate, DateTime finalDate, short oppositionClubID)
    {
        var about = About(WorldCup, semiFinalDate, finalDate);
        about.ClubId2 = oppositionClubID;
        Send(MessageID.CWC_Draw, about);
    }

    public static void NotInCWCDraw(List<short> clubs, DateTime semiFinalDate, DateTime finalDate)
    {
        var about = About(WorldCup, semiFinalDate, finalDate);
        about.ClubIDs = clubs;
        Send(MessageID.Not_In_CWC_Draw, about);
    }

    public static void CWCSchedule(DateTime semiFinalDate, DateTime finalDate) =>
        Send(MessageID.CWC_Schedule, About(WorldCup, semiFinalDate, finalDate));

    public static void NotInCWCSchedule(DateTime semiFinalDate, DateTime finalDate) =>
        Send(MessageID.Not_In_CWC_Schedule, About(WorldCup, semiFinalDate, finalDate));

    public static void CWCSemiFinalWon(Fixture managedClubSemiFinalFixture, Fixture finalFixture) =>
        Send(
            MessageID.CWC_Semi_Final_Won,
            new ClubMessage
            {
                ClubId2 = managedClubSemiFinalFixture.OpponentId(Game.GetCurrentUserClubID()),
                ExtraMessageDate = finalFixture.Time,
                StadiumID = finalFixture.stadiumid,
            },
            new MatchMessage { MessageFixture = new(managedClubSemiFinalFixture) }
        );

    public static void CWCSemiFinalLost(Fixture managedClubSemiFinalFixture, Fixture finalFixture, int prizeMoney) =>
        Send(
            MessageID.CWC_Semi_Final_Lost,
            new ClubMessage
            {
                ExtraMessageDate = finalFixture.Time,
                StadiumID = finalFixture.stadiumid,
                PrizeMoney = prizeMoney,
            },
            new MatchMessage { MessageFixture = new(managedClubSemiFinalFixture) }
        );

    public static void NotInCWCSemiFinal(Fixture fixture) =>
        Send(
            MessageID.Not_In_CWC_Semi_Final,
            new ClubMessage { ExtraMessageDate = fixture.Time },
            new MatchMessage { MessageFixture = new(fixture) }
        );

    public static void CWCFinalWon(Fixture fixture, int prizeMoney) =>
        Send(MessageID.CWC_Final_Won, new MatchMessage { MessageFixture = new(fixture), PrizeMoney = prizeMoney });

    public static void CWCFinalLost(Fixture fixture, int prizeMoney) =>
        Send(MessageID.CWC_Final_Lost, new MatchMessage { MessageFixture = new(fixture), PrizeMoney = prizeMoney });

    public static void NotInCWCFinal(Fixture fixture) =>
        Send(MessageID.Not_In_CWC_Final, new MatchMessage { MessageFixture = new(fixture) });

    private static ClubMessage About(int competition, DateTime date = default, DateTime extraDate = default) =>
        new()
        {
            CompetitionID = competition,
            CompetitionType = (int)CompetitionType.Continental,
            MessageDate = date,
            ExtraMessageDate = extraDate,
        };

    /// <summary>
    /// Whether the user hears of a competition. One of them is really the cup of a single country and only concerns that country.
    /// </summary>
    private static bool IsForUser(int competition) => CompetitionRules.Of(competition).Concerns(Game.CurrentUserClubAssociationID);
}
