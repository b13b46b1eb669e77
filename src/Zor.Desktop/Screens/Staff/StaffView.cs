namespace Zor.Desktop;

/// <summary>A member of the staff of the user's club.</summary>
/// <param name="Wage">The wage as the game shows it, see <see cref="Wages"/>.</param>
public sealed record StaffView(int Id, string Name, string Country, int Type, double Wage, FaceRecipe Face)
{
    public string Job =>
        Translation.GetText(
            Type switch
            {
                Staff.ASSISTANT_MANAGER => "staff-type-assistant",
                Staff.COACH => "staff-type-coach",
                Staff.SCOUT => "staff-type-scout",
                _ => "staff-type-physio",
            }
        );

    public static StaffView Of(int id)
    {
        var member = Game.GetInstance().g_staffdata[id];
        return new StaffView(
            id,
            member.Name,
            CountryData.GetCode(member.CountryDataID),
            member.Type,
            Staff.GetWages(id, -1),
            Game.GetInstance().g_scoutManager.g_Scouts.TryGetValue(id, out var scout) ? Looks.Scout(scout) : Looks.Staff(id)
        );
    }
}
