namespace Zor.World;

/// <summary>What the user keeps from career to career.</summary>
public sealed class UserManagerProfile
{
    public string ManagerName { get; set; } = "";

    public ManagerType BaseManagerType { get; set; } = ManagerType.Unselected;

    /// <summary>The user's traits in the order in which he got them, at most one for each area.</summary>
    public List<UsersManagerTraits> UsersObtainedTraits { get; set; } = [];

    /// <summary>
    /// The user's skills, in the order of <see cref="ManagerAttributes"/>. The list is empty until a skill is first needed.
    /// </summary>
    public List<UserManagerAttribute> UserAttributes { get; set; } = [];

    /// <summary>The experience gathered within the current level.</summary>
    public int ManagerXP { get; set; }

    /// <summary>The match that brought the latest experience, with the id of its career.</summary>
    public string LastLesson { get; set; } = "";

    /// <summary>0 before the first match.</summary>
    public int ManagerLevel { get; set; }

    public ManagerBadge CurManagerBadge { get; set; }

    /// <summary>The points that the user can spend on traits.</summary>
    public int ManagerPoints { get; set; }

    /// <summary>All points that the user ever got, spent ones included.</summary>
    public int CurObtainedManagerPoints { get; set; }

    /// <summary>The points that the user can spend on skills.</summary>
    public int AttributePoints { get; set; }

    public bool IsOver18 { get; set; }

    /// <summary>Whether the user has said that he enjoys the game. He is not asked again then.</summary>
    public bool ReviewFlag { get; set; }

    /// <summary>The data pack that the user has chosen; null before he has chosen one.</summary>
    public DataPackContainer? DataPackHolder { get; set; }

    /// <summary>The user's jobs by the id of the save, the oldest career first.</summary>
    public OrderedDictionary<string, CareerEntryList> CareerHistory { get; set; } = [];

    /// <summary>The user's trophies, by club.</summary>
    public OrderedDictionary<short, TrophyList> TrophiesEarned { get; set; } = [];
}
