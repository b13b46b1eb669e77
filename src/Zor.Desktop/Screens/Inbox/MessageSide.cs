using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The player or club that a message is about, with what the user needs to know, and the pages to which the message leads.
/// </summary>
public sealed class MessageSide : Border
{
    public MessageSide(UI hub, Message message, bool compact)
    {
        Classes.Add("chrome");
        Width = compact ? 252 : 376;
        Padding = new Thickness(compact ? 14 : 24);
        var content = new StackPanel { Spacing = compact ? 10 : 16 };
        if (InboxRules.PlayersOf(message) is [var player])
            AddPlayer(content, player, message, compact);
        else if (InboxRules.CountryOf(message) is > 0 and var country)
            AddCountry(content, Game.GetInternationalTeam(country)!, compact);
        else if (InboxRules.CompetitionOf(message) is { } competition)
            AddCompetition(content, competition, compact);
        else
            AddClub(content, InboxRules.RivalIn(message) is > 0 and var opponent ? opponent : InboxRules.ClubOf(message), compact);
        var buttons = MessageButtons.Of(hub, message).ToList();
        var row = new Grid
        {
            ColumnSpacing = 8,
            ColumnDefinitions = new ColumnDefinitions(string.Join(',', buttons.Select(_ => "*"))),
            Margin = new Thickness(0, 4, 0, 0),
        };
        foreach (var (column, button) in buttons.Index())
        {
            Grid.SetColumn(button, column);
            row.Children.Add(button);
        }
        content.Children.Add(row);
        Child = content;
    }

    private static void AddPlayer(StackPanel content, PlayerData player, Message message, bool compact)
    {
        var view = player.IsAtUserClub ? PlayerViews.OfSquad(player) : PlayerViews.Of(player);
        content.Children.Add(
            new Border
            {
                CornerRadius = new CornerRadius(6),
                ClipToBounds = true,
                Child = PlayerPeek.Picture(view, compact),
            }
        );
        content.Children.Add(Heading(player.FullName, compact));
        content.Children.Add(PlayerPeek.Facts(view));
        if (!player.IsAtUserClub)
        {
            content.Children.Add(Facts([new(Translation.GetText("club"), view.ClubName)], compact));
            return;
        }
        List<Fact> facts =
        [
            new(Translation.GetText("squad-status"), PlayerSquadStatus.GetStatusString(view.SquadStatus)),
            new(Translation.GetText("Squad-Value"), MonetaryHelpers.GetValueText(view.Value, true)),
            new(Translation.GetText("wages"), MonetaryHelpers.GetValueTextPrecise(view.Wage, true)),
            InboxRules.FactOf(player, message),
        ];
        if (view.Season is { } season)
        {
            facts.Add(new(Translation.GetText("Squad-Apps"), season.TotalAppearances.ToString(AppState.Culture)));
            facts.Add(new(Translation.GetText("Squad-GoalsScored"), season.GetStat(StatType.Goal).ToString(AppState.Culture)));
        }
        content.Children.Add(Facts(facts, compact));
    }

    private static void AddCountry(StackPanel content, InternationalTeam team, bool compact)
    {
        AddTeam(content, Looks.Nation(team.AssociationID), team.Form, compact);
        string manager = InternationalManagerController.IsManagerIDValid(team.ManagerID)
            ? ManagerList.GetName(team.ManagerID)
            : Translation.GetText("int-vacant");
        content.Children.Add(Facts([new(Translation.GetText("Squad-Manager"), manager)], compact));
    }

    private static void AddCompetition(StackPanel content, Competition competition, bool compact)
    {
        AddPicture(content, TrophyImageController.GetContiTrophyImage(competition.ID), Paint.Club, compact);
        content.Children.Add(Heading(competition.Name, compact));
        List<Fact> facts = [];
        if (competition.GetRoundName() is not "" and var round)
            facts.Add(new(Translation.GetText("stage-reached"), round));
        if (Competition.GetLastWinnerClubName(competition.ID) is not "" and var holders)
            facts.Add(new(Translation.GetText("current-holders"), holders));
        content.Children.Add(Facts(facts, compact));
    }

    private static void AddTeam(StackPanel content, ClubLook look, string form, bool compact)
    {
        AddPicture(content, look.Badge, ClubPaint.Of(look).Fill, compact);
        content.Children.Add(Heading(look.Name, compact));
        if (form.Length > 0)
            content.Children.Add(
                new FormStrip
                {
                    Form = form,
                    Size = compact ? 18 : 24,
                    HorizontalAlignment = HorizontalAlignment.Left,
                }
            );
    }

    private static void AddPicture(StackPanel content, PictureRecipe? picture, IBrush ground, bool compact)
    {
        double height = compact ? 150 : 268,
            badge = compact ? 96 : 168;
        content.Children.Add(
            new Border
            {
                CornerRadius = new CornerRadius(6),
                ClipToBounds = true,
                Height = height,
                Child = new Panel
                {
                    Children =
                    {
                        new PitchLines
                        {
                            Ground = ground,
                            Stripes = 6,
                            LineStrength = .25,
                            Circle = height * .42,
                            Box = 0,
                        },
                        new Picture(picture, badge)
                        {
                            HorizontalAlignment = HorizontalAlignment.Center,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                },
            }
        );
    }

    private static void AddClub(StackPanel content, short club, bool compact)
    {
        List<Fact> facts = [new(Translation.GetText("Squad-Manager"), ManagerList.GetName(Zor.World.Club.GetManagerID(club)))];
        string form = "";
        if (Helpers.GetLeagueFromSeason(Zor.World.Club.GetLeagueDataId(club)) is { } league)
        {
            facts.Insert(0, new(Translation.GetText("league"), LeagueData.GetName(league.LeagueDataID)));
            if (LeagueList.GetPlayedPosition(club) is > 0 and var place)
                facts.Insert(1, new(Translation.GetText("place"), Helpers.GetOrdinalString(place, false)));
            form = Helpers.GetLastSixFormData(club, league);
        }
        AddTeam(content, Looks.Club(club), form, compact);
        content.Children.Add(Facts(facts, compact));
    }

    private static TextBlock Heading(string name, bool compact) => new() { Classes = { compact ? "sub" : "heading", "name" }, Text = name };

    private static TitleValueList Facts(List<Fact> facts, bool compact) => new() { RowHeight = compact ? 32 : 44, Facts = facts };
}
