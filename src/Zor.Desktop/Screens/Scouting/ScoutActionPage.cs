using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>The club's scouts on a map of the world, with their tasks. The user can send them out here.</summary>
[Screen(Constants.SCOUT_ASSIGNMENTS_SCREEN, IsOfOwnClub = true)]
public sealed class ScoutActionPage : GamePage
{
    private const int MaxScoutAmount = 6;

    private int selectedSlot;

    /// <summary>The level of the scouting network from which there is room for this scout.</summary>
    public static int GetNextUnlockLevel(int slot) =>
        Enumerable
            .Range(0, Facilities.GetNumLevels(Facility.Scouting) + 1)
            .FirstOrDefault(level => World.Scouting.GetNoOfScouts(level) > slot);

    protected override Control Draw(bool compact)
    {
        var scouts = Game.GetInstance().g_scoutManager.g_Scouts.Values.ToList();
        double gap = FrameSizes.Of(compact).Gap;
        var map = new ScoutMap(Game.GetCurrentUserClubID());
        var cards = new UniformGrid
        {
            Rows = 1,
            ColumnSpacing = gap,
            Height = compact ? 190 : 300,
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        for (int i = 0; i < MaxScoutAmount; i++)
        {
            int slot = i;
            var scout = scouts.ElementAtOrDefault(slot);
            var card = new ScoutCard(slot, scout, GetNextUnlockLevel(slot), slot == selectedSlot, compact);
            card.OnPress(() => Select(slot));
            cards.Children.Add(card);
            if (scout?.GetCurrentSearch() is { } search)
                map.Add(
                    scout,
                    search,
                    Counted.Days(Math.Max((World.Scouting.DueDate(search) - Game.GetInstance().CurrentDate.Date).Days, 0)),
                    () => Select(slot)
                );
        }
        var chosen = new ScoutPanel(scouts.ElementAtOrDefault(selectedSlot), GetNextUnlockLevel(selectedSlot), compact, Changed)
        {
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,300" : "*,400"),
            ColumnSpacing = gap,
            Children =
            {
                new DockPanel
                {
                    VerticalSpacing = gap,
                    Children =
                    {
                        cards,
                        new Border { Classes = { "panel" }, Child = map },
                    },
                },
                new DockPanel
                {
                    VerticalSpacing = gap,
                    [Grid.ColumnProperty] = 1,
                    Children = { chosen, new NetworkPanel(compact) },
                },
            },
        };
    }

    private void Select(int slot)
    {
        selectedSlot = slot;
        Redraw();
    }

    private void Changed()
    {
        Redraw();
        Hub.Frame.Refresh();
    }
}
