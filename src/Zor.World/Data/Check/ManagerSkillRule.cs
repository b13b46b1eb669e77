/*
 * Compares the number of entries in the skill table with the number of ManagerAttributes values,
 * then tests for each entry that the rating at its highest level stays within 100 and that its
 * name and description have a translation.
 */
namespace Zor.World;

/// <summary>There is an entry for every skill, and none leads beyond the highest rating.</summary>
public sealed class ManagerSkillRule() : TuningRule<ManagerAttributeList>("ManagerAttributesJson")
{
    protected override void Test(ManagerAttributeList table)
    {
        int skills = Enum.GetValues<ManagerAttributes>().Length;
        Expect(table.ManagerAttributes.Count == skills, "skills", $"are {table.ManagerAttributes.Count} and not {skills}");
        foreach (var skill in table.ManagerAttributes)
        {
            Expect(ManagerAttributeConstants.RatingOf(skill.MaxLevel) <= 100, skill.Name, $"leads beyond 100");
            Expect(Translation.Has(skill.Name) && Translation.Has(skill.Description), skill.Name, $"has no text");
        }
    }
}
