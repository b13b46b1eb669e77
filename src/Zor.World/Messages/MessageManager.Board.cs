namespace Zor.World;

/// <remarks>Board, money and the user's job.</remarks>
public static partial class MessageManager
{
    /// <summary>Tells the user that the club he has founded must pay its debts within half a year.</summary>
    public static void CACFinancialDeadline() =>
        Send(MessageID.CAC_Financial_Deadline, new ClubMessage { ClubId = Game.GetCurrentUserClubID() });

    public static void CACFinancialWarning() =>
        Send(
            MessageID.CAC_Financial_Warning,
            new ClubMessage { ClubId = Game.GetCurrentUserClubID(), ExtraMessageDate = Game.GetInstance().CaCGameOverManager.Deadline }
        );

    public static void CACFinancialLifted() =>
        Send(MessageID.CAC_Financial_Lifted, new ClubMessage { ClubId = Game.GetCurrentUserClubID() });

    public static void NewAppointment(short clubID, int balance)
    {
        bool isFounder = Game.GetInstance() is { IsCreateClubSave: true } game && game.CurrentDate == game.StartDate;
        var template = Template(MessageID.New_Appointment, isFounder ? 1 : 0);
        // A club that was just founded has no board to visit yet.
        if (isFounder)
            template.ButtonTypes.RemoveAll(button => button.TextKey == "board");
        // The third line is for jobs that were applied for.
        if (template.TextStrings is [{ value: { Count: > 2 } lines }, ..])
            lines.RemoveAt(2);
        MessageFactory.Create(template, new ClubMessage { ClubId = clubID, Balance = balance });
    }

    public static void JobApplicationOffer(short clubID) => Send(MessageID.Job_Offer, new ClubMessage { ClubId = clubID });

    public static void JobApplicationRejected(short ClubID, JobRefusal reason) =>
        Send(MessageID.Job_Application_Rejected, new ClubMessage { ClubId = ClubID }, (int)reason);

    /// <summary>Confirms that the user has refused a club's offer.</summary>
    public static void JobOfferRejected(short ClubID) => Send(MessageID.Job_Offer_Rejected, new ClubMessage { ClubId2 = ClubID });

    public static void BoardStatement(int statement) => Send(MessageID.Board_Statement, new ClubMessage(), statement);

    public static void BoardHappyWithResult(Fixture fixture) =>
        Send(MessageID.Board_Happy_With_Result, new MatchMessage { MessageFixture = new(fixture) });

    public static void BoardUnhappyWithResult(Fixture fixture) =>
        Send(MessageID.Board_Unhappy_With_Result, new MatchMessage { MessageFixture = new(fixture) });

    public static void BudgetAllocatedForSeason(
        DateTime date,
        int tvRevenue,
        int seasonTicketRevenue,
        DateTime messageDate,
        int stringToUse,
        int profitTax = 0
    )
    {
        var template = Template(MessageID.Budget_Allocated_For_Season, stringToUse);
        // The second line tells of the tax.
        if (profitTax == 0)
            template.Lines.RemoveAt(1);
        var profile = Game.GetInstance().ManagedClubProfile;
        if (profile.IsBoardNew)
        {
            TextKey board = "msg-budget-allocated-for-season-board";
            template.Lines.Insert(0, board.Name);
            template.ButtonTypes.Add(new() { TextKey = "board", Type = MessageButtonType.Board_Page });
        }
        var known = new Replacements();
        if (profile.CurInvestorObjective is { HasJustMissed: true } investor)
        {
            TextKey missed = "msg-budget-allocated-for-season-missed";
            template.Lines.Insert(template.Lines.Count - 1, missed.Name);
            known.Offer(investor.InvestorName, "Investor").Offer(investor.Objective!.GetTitle(), "Objective");
        }
        MessageFactory.Create(
            template,
            new ClubMessage
            {
                BudgetData = new()
                {
                    Date = date,
                    TVRevenue = tvRevenue,
                    SeasonTicketRevenue = seasonTicketRevenue,
                },
                PrizeMoney = profitTax,
                MessageDate = messageDate,
            },
            known: known
        );
    }

    public static void TraitBudgetAllocated(int tvRevenue, int seasonTicketRevenue) =>
        Send(
            MessageID.Trait_Budget_Allocated,
            new ClubMessage
            {
                Balance = Economy.GetStartBalanceManagerIncrease(Game.CurrentUserClubData!),
                BudgetData = new() { TVRevenue = tvRevenue, SeasonTicketRevenue = seasonTicketRevenue },
            }
        );

    /// <summary>Tells of money that the user's club gets before a season. As long as it has no board, it comes from its investor.</summary>
    public static void ChairmanInvests(short clubid, int amount)
    {
        // The career counts a season when the first of its countries begins the next one: for some clubs before this, for others after it.
        int seasons = Association.GetAllSeasonIDsForDate(Game.CurrentUserClubAssociationID, Game.GetInstance().CurrentDate).Count - 1;
        bool hasChairman = ManagedClubProfile.HasBoardAfter(seasons);
        Send(MessageID.Chairman_Invests, new ClubMessage { ClubId = clubid, PrizeMoney = amount }, hasChairman ? 0 : 1);
    }

    /// <param name="gap">Which part of the squad was too small.</param>
    public static void ChairmanSignsPlayer(int playerId, SquadGap gap)
    {
        var about = new PlayerMessage { PlayerId = playerId };
        if (gap.Opponent > 0)
            about.ClubID2 = gap.Opponent;
        else if (gap.Kind == SquadGapKind.NextMatch)
            gap = gap with { Kind = SquadGapKind.Side };
        MessageFactory.Create(
            Template(MessageID.Chairman_Signs_Player, (int)gap.Kind),
            about,
            new Replacements()
                .Offer(gap.Number.ToString(AppState.Culture), "Number")
                .Offer(gap.Wanted.ToString(AppState.Culture), "Total")
                .Offer(LineName(gap.Line), "Line")
        );
    }

    private static string LineName(PlayerPosition line) =>
        Translation.GetText(
            line switch
            {
                PlayerPosition.GK => "goalkeepers",
                PlayerPosition.Def => "tactics-defenders",
                PlayerPosition.AnyMid => "tactics-midfielders",
                _ => "tactics-forwards",
            }
        );

    /// <param name="seats">How many seats were added.</param>
    public static void StadiumExpansionCompletion(StadiumPos place, int seats)
    {
        var club = Game.CurrentUserClubData!;
        MessageFactory.Create(
            Template(MessageID.Stadium_Expansion_Completion),
            new ClubMessage { ClubId = club.ID },
            new Replacements()
                .Offer(StadiumPiece.GetStandName(place), "Stand")
                .Offer(seats.ToString("N0", AppState.Culture), "Seats")
                .Offer(Club.GetStadiumSize(club.ID).ToString("N0", AppState.Culture), "Total")
                .Offer(Messages.Highlighted(StadiumData.GetName(club.StadiumDataID)), "Stadium Name")
        );
    }

    public static void SponsorDealSingleSeasonLumpSum(int sponsorID, DateTime contractEndDate, int lumpSum) =>
        Send(
            MessageID.Sponsor_Deal_Single_Season_Lump_Sum,
            new ClubMessage
            {
                SponsorID = sponsorID,
                MessageDate = contractEndDate,
                Balance = lumpSum,
            }
        );

    public static void SponsorDealSingleSeasonMonthly(
        int sponsorID,
        DateTime contractEndDate,
        int remainingMonths,
        int monthlySum,
        DateTime monthlyPaymentDate
    ) =>
        Send(
            MessageID.Sponsor_Deal_Single_Season_Monthly,
            new ClubMessage
            {
                SponsorID = sponsorID,
                MessageDate = contractEndDate,
                ExtraMessageDate = monthlyPaymentDate,
                Balance = monthlySum,
                MonthsRemaining = remainingMonths,
            }
        );

    public static void SponsorDealMultiSeasonLumpSum(int sponsorID, DateTime contractEndDate, int lumpSum, DateTime NextPaymentDate) =>
        Send(
            MessageID.Sponsor_Deal_Multi_Season_Lump_Sum,
            new ClubMessage
            {
                SponsorID = sponsorID,
                MessageDate = contractEndDate,
                ExtraMessageDate = NextPaymentDate,
                Balance = lumpSum,
            }
        );

    public static void SponsorDealMultiSeasonMonthly(int sponsorID, DateTime contractEndDate, int monthlySum, int monthsRemaining) =>
        Send(
            MessageID.Sponsor_Deal_Multi_Season_Monthly,
            new ClubMessage
            {
                SponsorID = sponsorID,
                MessageDate = contractEndDate,
                Balance = monthlySum,
                MonthsRemaining = monthsRemaining,
            }
        );

    public static void SponsorDealSecondSeason(int sponsorID, int amount) =>
        Send(MessageID.Second_Season_Sponsor_Msg, new ClubMessage { SponsorID = sponsorID, Balance = amount });
}
