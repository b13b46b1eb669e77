using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The pitch with its eleven and the bench. Men can be dragged to free places and onto each other.</summary>
public sealed class LineUpPage : IGalleryPage
{
    // csharpier-ignore
    private static readonly (string Name, int[] Places)[] Formations =
    [
        ("4-2-3-1", [30, 1, 21, 41, 61, 24, 44, 6, 36, 66, 38]),
        ("4-5-1", [30, 1, 21, 41, 61, 5, 25, 35, 45, 65, 38]),
        ("3-4-3", [30, 11, 31, 51, 5, 25, 45, 65, 18, 38, 58]),
    ];

    private static readonly int[] Numbers = [1, 2, 4, 5, 3, 6, 8, 7, 10, 17, 9, 13, 15, 22, 16, 18, 20, 19];

    private readonly List<PlayerView> men = [];
    private readonly List<FormationPosData> places = [];
    private LineUp? open;
    private ChoiceBox formation = new();

    public string Name => "Line-up";

    public int Order => 34;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("five in midfield", () => formation.Choose(1)),
            new(
                "best eleven",
                () =>
                {
                    open!.HasBench = false;
                    formation.Choose(2);
                }
            ),
        ];

    public Control Wide() => Make(new Thickness(32, 24));

    public Control Compact() => Make(new Thickness(16));

    private Control Make(Thickness margin)
    {
        men.Clear();
        men.AddRange(Numbers.Select(SampleSquad.Of));
        open = new LineUp { ChosenIndex = 8 };
        open.Swapped += (one, other) =>
        {
            (men[one], men[other]) = (men[other], men[one]);
            open.Show(places, men);
        };
        open.Moved += (man, place) =>
        {
            places[man] = place;
            open.Show(places, men);
        };
        var bar = new OptionsBar { Margin = new Thickness(0, 0, 0, 16) };
        formation = bar.Add("Formation", Formations.Select(formation => new ChoiceView(formation.Name, Icon: "SoccerField")), Show);
        DockPanel.SetDock(bar, Dock.Top);
        Show(0);
        return new DockPanel { Margin = margin, Children = { bar, open } };
    }

    private void Show(int formation)
    {
        places.Clear();
        places.AddRange(Formations[formation].Places.Select(place => new FormationPosData(place / 10, place % 10)));
        open!.Show(places, men);
    }
}
