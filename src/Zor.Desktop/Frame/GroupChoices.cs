using ScreenGroup = Zor.Core.Constants.ScreenGroup;

namespace Zor.Desktop;

/// <summary>
/// Which league, cup or competition the user looks at on all pages of a group. What a single page remembers stands in its
/// <see cref="GamePage.Choice"/>.
/// </summary>
public sealed class GroupChoices
{
    /// <summary>The user has not chosen yet. Not 0, since there is a cup with that id.</summary>
    public const int None = -1;

    private readonly Dictionary<ScreenGroup, int> ids = [];

    public int this[ScreenGroup group]
    {
        get => ids.GetValueOrDefault(group, None);
        set => ids[group] = value;
    }

    /// <summary>Forgets what the user has chosen in some groups when he leaves their pages, so that he begins anew the next time.</summary>
    internal void Follow(int screenID)
    {
        foreach (var group in (ScreenGroup[])[ScreenGroup.League, ScreenGroup.DomesticCup, ScreenGroup.Transfers])
            if (!Constants.IsMemberOfScreenGroup(screenID, group))
                ids.Remove(group);
    }
}
