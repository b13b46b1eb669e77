namespace Zor.World;

/// <summary>A trait that the user owns.</summary>
public sealed class UsersManagerTraits : ManagerTrait
{
    /// <summary>Counted from 0.</summary>
    public int CurrentTraitLevel { get; set; }
}
