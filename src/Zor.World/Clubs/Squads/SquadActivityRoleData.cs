namespace Zor.World;

/// <summary>Who has come to a squad and left it, and for how much: the players of one position, or all of them.</summary>
public sealed class SquadActivityRoleData
{
    public int Income { get; private set; }

    public int Expenditure { get; private set; }

    public SquadActivityItem PlayersSold { get; } = new();

    public SquadActivityItem PlayersBought { get; } = new();

    public SquadActivityItem OutOfContractIn { get; } = new();

    public SquadActivityItem OutOfContractOut { get; } = new();

    public SquadActivityItem Retired { get; } = new();

    public SquadActivityItem LoanedIn { get; } = new();

    public SquadActivityItem LoanedOut { get; } = new();

    /// <summary>All counters, in the order in which they are saved.</summary>
    private SquadActivityItem[] Items => [PlayersSold, PlayersBought, OutOfContractIn, OutOfContractOut, Retired, LoanedIn, LoanedOut];

    public void Initialise()
    {
        (Income, Expenditure) = (0, 0);
        foreach (var item in Items)
            item.Initialise();
    }

    public void Add(eSquadAction reason, int amount)
    {
        var item = reason switch
        {
            eSquadAction.Sold => PlayersSold,
            eSquadAction.Bought => PlayersBought,
            eSquadAction.FreeIn => OutOfContractIn,
            eSquadAction.FreeOut => OutOfContractOut,
            eSquadAction.Retired => Retired,
            eSquadAction.LoanedIn => LoanedIn,
            eSquadAction.LoanedOut => LoanedOut,
            _ => null,
        };
        item?.Update(Game.GetInstance().CurrentDate.ToString("d", AppState.Culture), item.Count + 1);
        // The sums of a long career can be too large for the table.
        if (reason == eSquadAction.Sold)
            Income = (int)Math.Min(int.MaxValue, (long)Income + amount);
        else if (reason == eSquadAction.Bought)
            Expenditure = (int)Math.Min(int.MaxValue, (long)Expenditure + amount);
    }

    public void Persist(Club club, int period, int role, RowWriter<SquadActivityRoleDataRec> rows)
    {
        rows.Add(club.ID).Add(club.Name).Add(club.transferTier).Add(period).Add(role).Add(Income).Add(Expenditure);
        foreach (var item in Items)
            rows.Add(item.LastDate).Add(item.Count);
        rows.End();
    }

    public void Restore(SquadActivityRoleDataRec row)
    {
        (Income, Expenditure) = (row.Income, row.Expenditure);
        PlayersSold.Update(row.SoldLastDate, row.SoldCount);
        PlayersBought.Update(row.BoughtLastDate, row.BoughtCount);
        OutOfContractIn.Update(row.OutOfContractInLastDate, row.OutOfContractInCount);
        OutOfContractOut.Update(row.OutOfContractOutLastDate, row.OutOfContractOutCount);
        Retired.Update(row.RetiredLastDate, row.RetiredCount);
        LoanedIn.Update(row.LoanedInLastDate, row.LoanedInCount);
        LoanedOut.Update(row.LoanedOutLastDate, row.LoanedOutCount);
    }
}
