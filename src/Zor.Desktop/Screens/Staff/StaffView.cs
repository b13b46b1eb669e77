namespace Zor.Desktop;

/// <summary>Somebody who works for the user's club.</summary>
/// <param name="Skills">What his work asks for, with marks from 0 to 10.</param>
public sealed record StaffView(
    int Id,
    string Name,
    string Country,
    int Type,
    int Wage,
    FaceRecipe Face,
    IReadOnlyList<(string Name, int Mark)> Skills
)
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

    /// <summary>What he does best.</summary>
    public string Strengths =>
        Written.List(Skills.Where(skill => skill.Mark == Skills.Max(other => other.Mark)).Select(skill => skill.Name));

    public static StaffView Of(int id)
    {
        var member = Game.GetInstance().g_staffdata[id];
        int[] marks = Game.GetInstance().g_staffdata_attributes[id].Array;
        var (first, count) = member.Type switch
        {
            Staff.SCOUT => (Staff.JUDGING_PLAYER_ABILITY, 2),
            Staff.PHYSIO => (Staff.PHYSIOTHERAPY, 1),
            _ => ((int)Staff.DEFENSIVE_COACHING, 7),
        };
        return new StaffView(
            id,
            member.Name,
            CountryData.GetCode(member.CountryDataID),
            member.Type,
            Staff.GetWages(id, -1),
            Game.GetInstance().g_scoutManager.g_Scouts.TryGetValue(id, out var scout) ? Looks.Scout(scout) : Looks.Staff(id),
            [.. Enumerable.Range(first, count).Select(skill => (SkillName(skill), marks[skill]))]
        );
    }

    [TextFamily("staff-skill-", "0..9")]
    private static string SkillName(int skill) => Translation.GetText("staff-skill-" + skill.ToString(AppState.Culture));
}
