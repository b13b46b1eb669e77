using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>How far the user has come in a skill.</summary>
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

    /// <summary>A value as the skill changes it. Only who has mastered a skill gains by it.</summary>
    public double ApplyModifier(double value)
    {
        int mastered = (CurrentLevel + 1) / (MaxLevel + 1);
        float change = ModAmount2 * mastered;
        return (double)(ModAmount1 + (ModAdd ? change : -change)) * value;
    }
}
