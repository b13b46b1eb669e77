namespace Zor.World;

/// <summary>How a squad changed and what it cost; lives only in memory.</summary>
public sealed class SquadActivity
{
    public int LoanedIn { get; set; }

    public int LoanedOut { get; set; }

    public int LoanComplete { get; set; }

    public int Retired { get; set; }

    public int Respawned { get; set; }

    public int Bought { get; set; }

    public int Sold { get; set; }

    public int FreeOut { get; set; }

    public int FreeIn { get; set; }

    public int Emergency { get; set; }

    /// <summary>Transfer fees received.</summary>
    public long Income { get; set; }

    /// <summary>Transfer fees paid.</summary>
    public long Expend { get; set; }

    public void Add(eSquadAction action)
    {
        switch (action)
        {
            case eSquadAction.LoanedIn:
                LoanedIn++;
                break;
            case eSquadAction.LoanedOut:
                LoanedOut++;
                break;
            case eSquadAction.LoanComplete:
                LoanComplete++;
                break;
            case eSquadAction.Retired:
                Retired++;
                break;
            case eSquadAction.Respawned:
                Respawned++;
                break;
            case eSquadAction.Bought:
                Bought++;
                break;
            case eSquadAction.Sold:
                Sold++;
                break;
            case eSquadAction.FreeOut:
                FreeOut++;
                break;
            case eSquadAction.FreeIn:
                FreeIn++;
                break;
            case eSquadAction.Emergency:
                Emergency++;
                break;
        }
    }

    public void Clear()
    {
        LoanedIn = LoanedOut = LoanComplete = Retired = Respawned = Bought = Sold = FreeOut = FreeIn = Emergency = 0;
        Income = Expend = 0;
    }
}
