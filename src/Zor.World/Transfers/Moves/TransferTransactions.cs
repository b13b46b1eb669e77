namespace Zor.World;

/// <summary>Counts of the week's transfers, for developers.</summary>
public sealed class TransferTransactions
{
    private const int NotAStar = 74;

    public int Sold { get; private set; }

    /// <summary>The total of all fees.</summary>
    public long Value { get; private set; }

    public int LoanedOut { get; private set; }

    public int Respawn { get; private set; }

    public int FreeAgentSigned { get; private set; }

    /// <summary>How many players had no club when the week began.</summary>
    public int FreeAgentListCount { get; private set; }

    /// <summary>How many players were sold abroad.</summary>
    public int AssociationCount { get; private set; }

    public int AssociationCountUnder75Rated { get; private set; }

    /// <summary>How many players were sold to another league.</summary>
    public int LeagueCount { get; private set; }

    public void PlayerMoved(TransferBase deal)
    {
        switch (deal.Type)
        {
            case eType.Transfer:
                PlayerSold(deal);
                break;
            case eType.Loan:
                LoanedOut++;
                break;
            case eType.Respawn:
                Respawn++;
                break;
            case eType.FreeAgent:
                FreeAgentSigned++;
                break;
        }
    }

    /// <summary>Begins a new week.</summary>
    public void Update()
    {
        FreeAgentListCount = TransfersController.GetInstance().UnattachedPlayerManager.freeAgentManager.allFreeAgentsList.Count;
        Reset();
    }

    public void Reset()
    {
        AssociationCount = AssociationCountUnder75Rated = LeagueCount = LoanedOut = Respawn = FreeAgentSigned = Sold = 0;
        Value = 0;
    }

    private void PlayerSold(TransferBase deal)
    {
        Sold++;
        Value += deal.Amount;
        if (deal.MovingLeagues)
            LeagueCount++;
        if (!deal.MovingAssociations)
            return;
        AssociationCount++;
        if (deal.playerData.CacheRating <= NotAStar)
            AssociationCountUnder75Rated++;
    }
}
