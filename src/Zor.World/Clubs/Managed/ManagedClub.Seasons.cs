namespace Zor.World;

public sealed partial class ManagedClub
{
    private const int ShareOfInjection = 4;

    /// <summary>Closes the books of a season and opens those of the next one.</summary>
    public void NewSeason()
    {
        if (ClubID < 1)
            return;
        var club = Club;
        CreatePlayerContractWarnings();
        // Players do not worry about the results of a season that has not begun.
        club.squad.playerData.ForEach(player => player.Concerns.ClubResults.Reset());
        StartRating = club.AverageRatingPrecise;
        StartFifteenth = club.FifteenthRating;
        StartPotential = club.AveragePotential;
        SetExpectedIncome(club);
        ExpectPlace();
        bool wasInCharge = CurrentBalanceSheet != 0;
        double soldInSummer = BalanceSheet.Skip(1).Sum(week => week.SeasonTicketReceipts);
        StartBalance = Balance;
        var sheet = new BalanceSheet
        {
            Date = Game.GetInstance().CurrentDate,
            Administration = PayProfitTax(),
            SeasonTicketReceipts = Math.Max(Economy.CalcSeasonTicketSales(club) - soldInSummer, 0),
        };
        BalanceSheet = [sheet];
        CurrentBalanceSheet = 0;
        BalanceLog = [];
        Balance += sheet.SeasonTicketReceipts;
        if (wasInCharge)
        {
            int injection = Economy.CalcChairmanInjection(club) / ShareOfInjection;
            sheet.CashInjection = injection;
            Balance += injection;
            MessageManager.ChairmanInvests(ClubID, injection);
            EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.SeasonStart);
        }
        TellCupDraws(club);
    }

    /// <summary>Pays the tax on the last season's profit. It stands in the books of the next season.</summary>
    private double PayProfitTax()
    {
        double profit = BalanceSheet.Sum(sheet => sheet.TaxedIncome) - BalanceSheet.Sum(sheet => sheet.TotalOutgoings);
        if (profit <= 0)
            return 0;
        double tax = profit / ProfitTaxRate;
        Balance -= tax;
        AnalyticsController.LogCashOutEvent(tax, "profitTax");
        return tax;
    }

    /// <summary>Tells the user whom his club meets in the first round of each cup, or that it need not play that round.</summary>
    private void TellCupDraws(Club club)
    {
        var game = Game.GetInstance();
        if (!game.g_association.ContainsKey(club.AssociationID))
            return;
        foreach (var cup in game.g_season.Cups.FindAll(cup => cup.AssocID == club.AssociationID && cup.InCup.Contains(ClubID)))
        {
            if (
                cup.Turn.ElementAtOrDefault(cup.CurrentTurnIx)?.Fixture.Find(fixture => fixture.IsForSpecificTeam(ClubID))
                is not { } fixture
            )
            {
                MessageManager.CupByeRecieved(cup);
                continue;
            }
            RandomEvent.SendMediaQuestion(
                RandomEvent.QuestionType.Cup,
                fixture,
                club.AssociationID,
                cup.CurrentRound + 1,
                ClubID,
                fixture.OpponentId(ClubID)
            );
            MessageManager.CupDrawn(fixture, cup);
        }
    }
}
