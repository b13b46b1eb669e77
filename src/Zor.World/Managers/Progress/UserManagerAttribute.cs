using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>The user's level in a skill.</summary>
public sealed class UserManagerAttribute : ManagerAttribute
{
    [JsonConstructor]
    public UserManagerAttribute() { }

    public UserManagerAttribute(ManagerAttribute attribute) =>
        (Name, Description, ModAmount1, ModAmount2, ModAdd, MaxLevel) = (
            attribute.Name,
            attribute.Description,
            attribute.ModAmount1,
            attribute.ModAmount2,
            attribute.ModAdd,
            attribute.MaxLevel
        );

    public int CurrentLevel { get; set; }

    /// <summary>Applies the skill to a value. The user only benefits once he has mastered the skill.</summary>
    public double ApplyModifier(double value)
    {
        int mastered = (CurrentLevel + 1) / (MaxLevel + 1);
        float change = ModAmount2 * mastered;
        return (double)(ModAmount1 + (ModAdd ? change : -change)) * value;
    }
}
