namespace Zor.Desktop;

/// <summary>The lists of the search page.</summary>
public enum SearchTab
{
    ForSale = 0,
    ForLoan = 1,
    FreeAgents = 2,
    Shortlist = 3,
    Found = 4,
}
