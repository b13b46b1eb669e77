namespace Zor.World;

/// <summary>The catalogue of traits.</summary>
public sealed class ManagerTraitList
{
    public List<ManagerTrait> ManagerTraits { get; set; } = [];
}
