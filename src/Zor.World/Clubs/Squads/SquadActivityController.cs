namespace Zor.World;

/// <summary>Who has come to a club and left it, in the whole career and since its season began.</summary>
public sealed class SquadActivityController
{
    private const int OfCareer = 0,
        OfWindow = 1,
        AllRoles = 99;

    public SquadActivityData CareerActivity { get; } = new();

    public SquadActivityRoleData CurrentWindow { get; } = new();

    /// <summary>The money that the club has been given for the season's transfers.</summary>
    public int AvailableFunds { get; private set; }

    /// <summary>How often these figures have changed since the career was opened.</summary>
    public int Changes { get; private set; }

    public int CurrentWindowIncome => CurrentWindow.Income;

    public int CurrentWindowExpenditure => CurrentWindow.Expenditure;

    public void NewWindow(int extraBudget)
    {
        AvailableFunds = extraBudget;
        CurrentWindow.Initialise();
        Changes++;
    }

    public void Activity(PlayerData playerData, int amount, eSquadAction reason)
    {
        CareerActivity[playerData.PrimaryRole]?.Add(reason, amount);
        CurrentWindow.Add(reason, amount);
        Changes++;
    }

    /// <summary>Writes five rows: one for each position, and one for the season.</summary>
    public void Persist(Club club, RowWriter<SquadActivityRoleDataRec> rows)
    {
        foreach (var role in Enum.GetValues<ePlayerPosition>())
            CareerActivity[role]!.Persist(club, OfCareer, (int)role, rows);
        CurrentWindow.Persist(club, OfWindow, AllRoles, rows);
    }

    public void Restore(SquadActivityRoleDataRec row)
    {
        var record = row.Period == OfCareer ? CareerActivity[(ePlayerPosition)row.Role] : CurrentWindow;
        record?.Restore(row);
    }
}
