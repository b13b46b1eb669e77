/*
 * Builds the header once in the constructor, in a compact or a large size, and refills it in Show.
 * PlayerOutlook calls Show for each day that is picked, with the player and a forecast for that
 * day. Age, face and current rating follow the forecast; club, squad number, country and peak come
 * from the player as he is now. Names, facts and the thin rules between them take the colour that
 * ClubPaint pairs with the fill behind them.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A player in brief: face, name, club, country, age, positions, foot and rating on the colour of his club.</summary>
public sealed class PlayerHead : Panel
{
    private const int LargeChips = 3;

    private readonly bool compact;
    private readonly PitchLines ground = new() { Stripes = 14, Box = 0 };
    private readonly Picture face,
        badge = new() { Width = 26, Height = 26 },
        flag = new() { Width = 27, Height = 18 };
    private readonly TextBlock number,
        name,
        club = Pose.Text("", "sub", "name"),
        country = Pose.Text("", "sub"),
        age = Pose.Text("", "sub");
    private readonly StackPanel chips = new() { Orientation = Orientation.Horizontal, Spacing = 8 };
    private readonly RatingHexagon rating,
        peak;
    private readonly TextBlock ratingWord = Pose.Text("Rating", "small", "bold"),
        peakWord = Pose.Text("Peak", "small", "bold");

    public PlayerHead(bool compact)
    {
        this.compact = compact;
        Height = compact ? 116 : 190;
        string size = compact ? "title" : "xl";
        number = Pose.Text("", size);
        number.Opacity = .7;
        name = Pose.Text("", size, "name");
        face = new Picture
        {
            Width = compact ? 120 : 210,
            Height = compact ? 112 : 184,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(compact ? 12 : 28, 0, compact ? 16 : 32, 0),
        };
        rating = new RatingHexagon { Size = compact ? 68 : 96 };
        peak = new RatingHexagon { Size = compact ? 44 : 62 };
        var right = Pose.Row(compact ? 16 : 28, Under(rating, ratingWord), Under(peak, peakWord));
        right.VerticalAlignment = VerticalAlignment.Center;
        right.Margin = new Thickness(24, 0, compact ? 64 : 96, 0);
        DockPanel.SetDock(face, Dock.Left);
        DockPanel.SetDock(right, Dock.Right);
        var title = new DockPanel { HorizontalSpacing = 12, Children = { number, name } };
        var facts = Pose.Row(10, badge, club, Rule(), flag, country, Rule(), age);
        foreach (var fact in facts.Children)
            fact.VerticalAlignment = VerticalAlignment.Center;
        var words = Pose.Column(compact ? 4 : 12, title, facts, chips);
        words.VerticalAlignment = VerticalAlignment.Center;
        // A Panel lays its children over each other, so the ground goes in first and lies behind
        // the rest.
        Children.Add(ground);
        Children.Add(new DockPanel { Children = { face, right, words } });
    }

    public void Show(PlayerData player, PlayerForecast forecast)
    {
        // For a player on loan this is the club he is lent to, not the parent club that
        // PlayerOutlook lists in the contract.
        var look = Looks.Club(player.ClubId);
        var paint = ClubPaint.Of(look);
        ground.Ground = paint.Fill;
        foreach (var text in new[] { number, name, club, country, age, ratingWord, peakWord })
            text.Foreground = paint.On;
        // The with expression copies the recipe and changes only the age, so the face is as old as
        // he is on the forecast's day.
        face.Recipe = Looks.Player(player) with { Age = forecast.Age };
        // A squad number of 0 means none. The block is hidden as well, so that the name moves up
        // to the left edge.
        number.Text = player.SquadNo == 0 ? "" : player.SquadNo.ToString(AppState.Culture);
        number.IsVisible = player.SquadNo != 0;
        name.Text = player.FullName;
        // Without a club the badge is hidden and gets no recipe; the text then tells a retired
        // player from a free agent.
        badge.IsVisible = player.HasClub;
        badge.Recipe = player.HasClub ? new BadgeRecipe(look) : null;
        club.Text =
            player.HasClub ? look.Name
            : player.IsRetired ? "Retired"
            : Translation.GetText("free-agent");
        flag.Recipe = new FlagRecipe(CountryData.GetCode(player.CountryDataID));
        country.Text = CountryData.GetName(player.CountryDataID);
        age.Text = $"{forecast.Age} years";
        // The cast cuts the fraction: 71.9 shows as 71. PlayerOutlook casts the same way for the
        // mark on its rating curve, so the two agree.
        rating.Rating = (int)forecast.DisplayRating;
        peak.Rating = player.DisplayPotential;
        ShowChips(player);
    }

    private void ShowChips(PlayerData player)
    {
        var places = new PositionChip { Position = player.Position, Background = Paint.Ink };
        // Show runs again for each day, so the old chips have to go before new ones are added.
        chips.Children.Clear();
        chips.Children.Add(places);
        chips.Children.Add(Chip(Helpers.GetPlayerDescriptionString(player.GetDescription())));
        chips.Children.Add(Chip($"{Helpers.GetPreferredFootString(player.Foot)} foot"));
        // Three chips are in by now, so the count test passes and the layout decides: only the
        // large one gets height and weight.
        if (chips.Children.Count <= LargeChips && !compact)
            chips.Children.Add(Chip($"{player.Height} cm, {player.Weight} kg"));
    }

    private static Border Chip(string words)
    {
        var text = Pose.Text(words, "small", "bold");
        text.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            Background = Paint.Ink,
            CornerRadius = new CornerRadius(4),
            Height = 24,
            Padding = new Thickness(8, 0),
            Child = text,
        };
    }

    private Border Rule()
    {
        var rule = new Border
        {
            Width = 1,
            Height = 18,
            Opacity = .5,
        };
        // The rules are made once, but the colour changes with the club. Bound to the foreground
        // of the age text, they are recoloured when Show sets it.
        rule.Bind(Border.BackgroundProperty, age.GetObservable(TextBlock.ForegroundProperty));
        return rule;
    }

    private static StackPanel Under(Control picture, TextBlock word)
    {
        picture.HorizontalAlignment = word.HorizontalAlignment = HorizontalAlignment.Center;
        var column = Pose.Column(4, picture, word);
        column.VerticalAlignment = VerticalAlignment.Center;
        return column;
    }
}
