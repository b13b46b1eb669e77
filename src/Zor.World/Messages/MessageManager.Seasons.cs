namespace Zor.World;

/// <remarks>Seasons, leagues and cups.</remarks>
public static partial class MessageManager
{
    public static void FixtureListPublished(string seasonId, List<FirstFixtureDetails> fixtures) =>
        Send(MessageID.Fixture_List_Published, new ClubMessage { SeasonID = seasonId }, matches: Messages.CreateMatchList(fixtures));

    public static void NewSeasonWorldNewsMessage(DateTime firstMatch) =>
        Send(
            MessageID.World_News_Season_Starting,
            new ClubMessage
            {
                MessageDate = firstMatch,
                CompetitionID = Club.GetLeagueDataId(Game.GetCurrentUserClubID()),
                CompetitionType = (int)CompetitionType.League,
            }
        );

    public static void CompsPromoted() => Send(MessageID.Comps_Promoted, new ClubMessage());

    public static void CompsRelegated() => Send(MessageID.Comps_Relegated, new ClubMessage());

    public static void CompsWonLeague(short clubId, int leagueId) =>
        Send(MessageID.Comps_Won_League, new ClubMessage { ClubId = clubId, LeagueID = (short)leagueId });

    public static void SeasonFinished(string seasonId, int prize, int position, DateTime date) =>
        Send(
            MessageID.Season_Finished,
            new ClubMessage
            {
                SeasonID = seasonId,
                PrizeMoney = prize,
                LeaguePosition = (byte)position,
                MessageDate = date,
            }
        );

    public static void CupByeRecieved(Cup cup) => Send(MessageID.Cup_Bye_Recieved, new MatchMessage { MessageCup = new(cup) });

    public static void CupDrawn(Fixture fixture, Cup cup)
    {
        if (fixture.IsPlayed)
            return;
        var template = Template(MessageID.Cup_Drawn, Messages.ChoseCupRoundMessageIndex(cup));
        if (fixture.IsUserTeamInvolved)
            template.Type = Constants.CONST_MESSAGE_TYPE_CLUB;
        MessageFactory.Create(template, new MatchMessage { MessageFixture = new(fixture), MessageCup = new(cup) });
    }

    public static void CupProgress(Fixture fix, int prizeMoney, Cup cup, int stringToUse) =>
        Send(
            MessageID.Cup_Progress,
            new MatchMessage
            {
                MessageFixture = new(fix),
                PrizeMoney = prizeMoney,
                MessageCup = new(cup),
            },
            stringToUse
        );

    /// <param name="fix">The last match of the tie.</param>
    /// <param name="next">The competition in which the user's club goes on; null when it is out for good.</param>
    public static void CupKnockedOut(Fixture fix, Competition? next = null) => TellOfExit(Template(MessageID.Cup_Knocked_Out), fix, next);

    /// <summary>Tells the user that his club has not come through its group.</summary>
    /// <param name="last">The club's last match there.</param>
    /// <param name="next">The competition in which it goes on; null when it is out for good.</param>
    public static void CupGroupLost(Fixture last, Competition? next = null)
    {
        var template = Template(MessageID.Cup_Knocked_Out);
        TextKey told = "msg-cup-out-of-group";
        template.TextStrings[0].value = [told.Name];
        TellOfExit(template, last, next);
    }

    private static void TellOfExit(MessageTemplate template, Fixture last, Competition? next)
    {
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.CupKnockedOut);
        if (next != null)
        {
            TextKey told = "msg-cup-goes-on-elsewhere";
            template.TextStrings[0].value = [template.Lines[0], told.Name];
        }
        MessageFactory.Create(
            template,
            new MatchMessage { MessageFixture = new(last) },
            new Replacements().Offer(next?.Name ?? "", "Next Cup Name")
        );
    }

    public static void CupFinalWon(Fixture fix, int prizemoney) =>
        MessageFactory.Create(
            OfFinal(MessageID.Cup_Final_Won, fix),
            new MatchMessage { MessageFixture = new(fix), PrizeMoney = prizemoney }
        );

    public static void CupFinalLost(Fixture fix) =>
        MessageFactory.Create(OfFinal(MessageID.Cup_Final_Lost, fix), new MatchMessage { MessageFixture = new(fix) });

    /// <summary>
    /// The template for a final. Super cups and tournaments before the season get a plain text, because the usual one makes too much of
    /// them.
    /// </summary>
    private static MessageTemplate OfFinal(MessageID id, Fixture final)
    {
        var template = Template(id);
        bool isSmall = final.Occasion switch
        {
            CompetitionType.PreSeasonComp => true,
            CompetitionType.Continental => CompetitionRules.Of(final.CompetitionID).IsForHolders,
            _ => CupData.GetCupData(final.CompetitionID)?.SubType == CupTypeID.CommunityShield,
        };
        if (isSmall)
            template.Lines[0] = "msg-cup-final-result-a";
        else if (final.competitiontype == (int)CompetitionType.PromotionPlayoff)
            template.Lines[0] = "msg-playoff-final-results-non-user-a";
        return template;
    }

    /// <summary>Reports the winner of a cup. Finals in other countries are only reported from the leading ones.</summary>
    public static void CupFinalResult(Fixture fix)
    {
        if (Messages.CheckIfValidCountry(CountryData.GetContinent(fix.countryid), fix.countryid))
            Send(MessageID.Cup_Final_Result, new MatchMessage { MessageFixture = new(fix) });
    }

    /// <summary>Reports the final of a tournament before the season in which the user's club has taken part without winning it.</summary>
    public static void PreSeasonFinalResult(Fixture fix, string competition, short winner)
    {
        var template = Template(MessageID.Cup_Final_Result);
        template.Type = Constants.CONST_MESSAGE_TYPE_BOTH;
        MessageFactory.Create(template, new MatchMessage { MessageFixture = new(fix) }).title = Translation.GetText(
            "pre-season-final-result",
            ("Club Name", Club.GetName(winner, false, false)),
            ("Competition Name", competition)
        );
    }

    public static void ScoutNextOpposition(Fixture fixture, byte formation)
    {
        var template = Template(MessageID.Scout_Next_Opposition);
        var opponent = new NextOpponent(fixture);
        if (fixture.Time.Date == Game.GetInstance().CurrentDate.Date)
            template.Lines[^1] = ((TextKey)"msg-scout-next-opposition-today").Name;
        template.Lines.InsertRange(0, opponent.Report);
        MessageFactory.Create(template, new MatchMessage { MessageFixture = new(fixture), Formation = formation }, opponent.Words);
    }
}
