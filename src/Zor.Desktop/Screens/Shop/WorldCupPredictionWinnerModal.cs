using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Asks who will win the tournament that is about to begin.</summary>
public sealed class WorldCupPredictionWinnerModal : Border
{
    private const int Columns = 4;

    // It comes by itself until it is answered, so whoever just wants to press "Continue" or Escape must not lose it.
    private static readonly ModalRow Row = new("Modals/WorldCupPredictionWinnerModal", "who-will-win-the-tournament")
    {
        ClosesByPressBeside = false,
    };

    private readonly UniformGrid teams = new()
    {
        Columns = Columns,
        RowSpacing = 8,
        ColumnSpacing = 8,
    };
    private Competition tournament = null!;

    public static void Open(Competition tournament)
    {
        var modal = ModalController.Instance.Show<WorldCupPredictionWinnerModal>(Row);
        modal.tournament = tournament;
        foreach (
            short country in tournament.ClubIDs.OrderBy(
                country => InternationalTeam.GetName(country),
                StringComparer.Create(AppState.Culture, ignoreCase: true)
            )
        )
            modal.teams.Children.Add(modal.Team(country));
        modal.Node<Panel>("Teams").Children.Add(modal.teams);
        modal.DrawInfo(null);
        modal
            .Node<Button>("TopPanel/CloseBtn")
            .OnPress(() => ConfirmModal.AskToClose("no-prediction", () => WinnerPrediction.Refuse(tournament)));
    }

    private Button Team(short country)
    {
        string name = InternationalTeam.GetName(country);
        var button = new Button
        {
            Classes = { "bare", "card", "pick" },
            Background = Paint.Raise,
            Height = 44,
            Padding = new Thickness(10, 0),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Tag = country,
            Content = new DockPanel
            {
                HorizontalSpacing = 10,
                Children = { new Picture(Looks.Of(ImageType.International, country), 28), Pose.Label(name, "bold") },
            },
        }.Id($"Team{country}");
        button.OnPress(() => DrawInfo(country));
        return button;
    }

    private void DrawInfo(short? picked)
    {
        foreach (var button in teams.Children.OfType<Button>())
            button.Classes.Set("chosen", button.Tag is short country && country == picked);
        var confirm = Pose.Button(Translation.GetText("confirm"), "primary", "large").Id("ConfirmButton");
        (confirm.HorizontalAlignment, confirm.HorizontalContentAlignment) = (HorizontalAlignment.Stretch, HorizontalAlignment.Center);
        confirm.IsEnabled = picked != null;
        DockPanel.SetDock(confirm, Dock.Bottom);
        var words = Pose.Column(
            12,
            Pose.Text(tournament.Name, "small", "t2", "wrap"),
            new Picture(
                picked is { } badge
                    ? Looks.Of(ImageType.International, badge)
                    : TrophyImageController.GetInternationalTrophyImage(tournament.ID),
                148
            ),
            Pose.Text(picked is { } champion ? InternationalTeam.GetName(champion) : "", "title", "wrap"),
            Pose.Text(Translation.GetText(picked == null ? "choose-champions" : "you-think-they-win"), "t2", "wrap")
        );
        words.VerticalAlignment = VerticalAlignment.Center;
        foreach (var part in words.Children)
        {
            part.HorizontalAlignment = HorizontalAlignment.Center;
            if (part is TextBlock text)
                text.TextAlignment = TextAlignment.Center;
        }
        confirm.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            WorldCupRewardUnlockModal.Open(InternationalTeam.GetName(picked!.Value), WinnerPrediction.Pick(tournament, picked.Value));
        });
        var place = this.Node<Panel>("Info");
        place.Children.Clear();
        place.Children.Add(
            new Border
            {
                Classes = { "raise" },
                CornerRadius = new CornerRadius(6),
                Padding = new Thickness(16),
                Child = new DockPanel { VerticalSpacing = 16, Children = { confirm, words } },
            }
        );
    }
}
