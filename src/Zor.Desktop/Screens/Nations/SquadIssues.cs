using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// What is wrong with the squad of the user's national team, the players who cannot play, and the assistant's advice; the worst first.
/// </summary>
public sealed class SquadIssues : ScrollViewer
{
    private const int RowHeight = 48;

    private readonly StackPanel rows = new();

    /// <summary>Whether rows that ask for more players open the squad's page, because this list is on another one.</summary>
    private readonly bool leadsToSquad;

    public SquadIssues(ManagedAssociation country, bool leadsToSquad = false)
    {
        this.leadsToSquad = leadsToSquad;
        Node.SetId(this, "SquadInfo");
        Content = rows;
        var team = country.Data!;
        var errors = country.GetSquadSelectionErrors();
        foreach (var error in errors)
            Add("AlertCircleOutline", isError: true, NationTexts.Reason(error.Code), $"{error.Actual}/{error.Expected}", null);
        int keepers = team.Squad.playerData.Count(player => player.IsGoalKeeper);
        // A squad that is too small without an error means that the country has no more players.
        if (!errors.Exists(error => error.Code is SquadErrorCode.NotEnoughPlayers or SquadErrorCode.NotEnoughKeepers))
        {
            if (team.Squad.Count < InternationalTeam.MaxSquadSize)
                Add(
                    "AlertOutline",
                    isError: false,
                    Translation.GetText("int-no-more-players", ("Team", team.Name)),
                    $"{team.Squad.Count}/{InternationalTeam.MaxSquadSize}",
                    null
                );
            if (keepers < InternationalTeam.MinKeeperCount)
                Add(
                    "AlertOutline",
                    isError: false,
                    Translation.GetText("int-no-more-keepers", ("Team", team.Name)),
                    $"{keepers}/{InternationalTeam.MinKeeperCount}",
                    null
                );
        }
        bool tooManyHurt = errors.Exists(error => error.Code == SquadErrorCode.TooManyInjuredPlayers),
            tooManyBanned = errors.Exists(error => error.Code == SquadErrorCode.TooManySuspendedPlayers);
        var absences = team.Squad.playerData.Select(player => player.AbsenceFromCountry(team.NextFixure)).OfType<Absence>();
        foreach (var absence in absences.OrderBy(absence => absence.Reason))
            Add(
                PlayerTags.TagOf(absence).Icon!,
                absence.Reason == PlayerStatus.Injured ? tooManyHurt : tooManyBanned,
                absence.Player.FullName,
                absence.Text,
                absence.Player
            );
        foreach (var player in team.GetPlayersWithLowFitness())
            Add(
                "HeartPulse",
                isError: false,
                player.FullName,
                $"{Translation.GetText("int-not-fit")} {Written.Percent(team.FitnessOf(player))}",
                player
            );
        foreach (var warning in country.GetSquadSelectionWarnings())
            Add("AlertOutline", isError: false, NationTexts.Warning(warning.Code), $"{warning.Actual}/{warning.Expected}", null);
        if (rows.Children.Count == 0)
            Add("Check", isError: null, Translation.GetText("int-no-concerns"), detail: null, player: null);
    }

    /// <param name="isError">Null for good news.</param>
    /// <param name="player">The player whose page the row opens; null for the page of the squad.</param>
    private void Add(string icon, bool? isError, string title, string? detail, PlayerData? player)
    {
        var words = Pose.Column(0, Pose.Text(title, "bold", "wrap"));
        if (detail != null)
            words.Children.Add(Pose.Text(detail, "small", "t2", "wrap"));
        words.VerticalAlignment = VerticalAlignment.Center;
        var row = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            MinHeight = RowHeight,
            Content = new DockPanel
            {
                HorizontalSpacing = 12,
                Margin = new Thickness(12, 4),
                Children =
                {
                    new GameIcon
                    {
                        Icon = icon,
                        Size = 20,
                        Foreground = isError switch
                        {
                            true => Paint.Neg,
                            false => Paint.Warn,
                            _ => Paint.Pos,
                        },
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    words,
                },
            },
        };
        AutomationProperties.SetName(row, detail == null ? title : Written.List([title, detail]));
        bool leads = player != null || leadsToSquad && isError != null;
        (row.IsHitTestVisible, row.Focusable) = (leads, leads);
        if (leads)
            row.OnPress(() =>
            {
                ModalController.Instance.CloseAllModals();
                int screen = player != null ? Constants.PLAYER_PROFILE_SCREEN : Constants.INTERNATIONAL_SQUAD_SCREEN;
                UI.GetInstance().ChangeScreen(screen, player?.Id, forceRedraw: true);
            });
        rows.Children.Add(row);
    }
}
