namespace Zor.World;

/// <summary>What the user keeps from career to career.</summary>
public sealed class UserManagerProfile
{
    public string ManagerName { get; set; } = "";

    public ManagerType BaseManagerType { get; set; } = ManagerType.Unselected;

    /// <summary>In the order in which he got them, one for each area at most.</summary>
    public List<UsersManagerTraits> UsersObtainedTraits { get; set; } = [];

    /// <summary>By <see cref="ManagerAttributes"/>; empty until somebody asks for one.</summary>
    public List<UserManagerAttribute> UserAttributes { get; set; } = [];

    /// <summary>Within the current level.</summary>
    public int ManagerXP { get; set; }

    /// <summary>0 before the first match.</summary>
    public int ManagerLevel { get; set; }

    public ManagerBadge CurManagerBadge { get; set; }

    /// <summary>To spend on traits.</summary>
    public int ManagerPoints { get; set; }

    /// <summary>Those that are spent included.</summary>
    public int CurObtainedManagerPoints { get; set; }

    /// <summary>To spend on skills.</summary>
    public int AttributePoints { get; set; }

    public bool IsOver18 { get; set; }

    /// <summary>None until the user has chosen one.</summary>
    public DataPackContainer? DataPackHolder { get; set; }

    /// <summary>By the save to which the jobs belong, the oldest first.</summary>
    public OrderedDictionary<string, CareerEntryList> CareerHistory { get; set; } = [];

    /// <summary>By club.</summary>
    public OrderedDictionary<short, TrophyList> TrophiesEarned { get; set; } = [];
}
