using ScreenGroup = Zor.Core.Constants.ScreenGroup;

namespace Zor.Desktop;

/// <summary>Which league, cup or competition the user looks at on all pages of a group. What a single page remembers stands in its <see cref="GamePage.Choice"/>.</summary>
public sealed class GroupChoices
{
    /// <summary>He has not chosen yet. There is a cup with the id 0.</summary>
    public const int None = -1;

    private readonly Dictionary<ScreenGroup, int> ids = [];

    public int this[ScreenGroup group]
    {
        get => ids.GetValueOrDefault(group, None);
        set => ids[group] = value;
    }

    /// <summary>Whoever comes back to the leagues or the cups of a country begins with his own.</summary>
    internal void Follow(int screenID)
    {
        foreach (var group in (ScreenGroup[])[ScreenGroup.League, ScreenGroup.DomesticCup])
            if (!Constants.IsMemberOfScreenGroup(screenID, group))
                ids.Remove(group);
    }
}
