namespace Zor.Desktop;

/// <summary>What the search page lists.</summary>
public enum SearchTab
{
    ForSale = 0,
    ForLoan = 1,
    FreeAgents = 2,
    Shortlist = 3,
    Found = 4,
}
