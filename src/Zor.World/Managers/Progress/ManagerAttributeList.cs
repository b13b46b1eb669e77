namespace Zor.World;

/// <summary>The skills of managers, in the order of <see cref="ManagerAttributes"/>.</summary>
public sealed class ManagerAttributeList
{
    public List<ManagerAttribute> ManagerAttributes { get; set; } = [];
}
