using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The boy chosen in the table of those on trial, with the button that signs him.</summary>
public sealed class TrialPeek : Border
{
    /// <param name="sign">Signs the boy; null once he has signed.</param>
    /// <param name="wage">What he earns a week if he signs.</param>
    public TrialPeek(UI hub, TrialView boy, bool compact, Action? sign, int wage = 0)
    {
        Classes.Add("panel");
        ClipToBounds = true;
        Control[] price = sign == null ? [] : [.. Price()];
        var words = new StackPanel
        {
            Margin = compact ? new Thickness(14, 12) : new Thickness(16),
            Spacing = compact ? 8 : 12,
            Children =
            {
                new TextBlock { Classes = { "heading", "name" }, Text = boy.Player.FullName },
                PlayerPeek.Facts(boy.Player),
                new TextBlock { Classes = { compact ? "small" : "t2", "wrap" }, Text = Outlook(boy) },
                sign == null ? Profile(hub, boy) : Pose.Column(8, [Pose.Text(Wage(wage)), .. price, Sign(sign)]),
            },
        };
        // A small window has no room to spare for the price.
        Child = new StackPanel
        {
            Children = { PlayerPeek.Picture(boy.Player, compact, less: compact && price.Length > 0 ? 40 : 0), words },
        };
    }

    private static string Outlook(TrialView boy) =>
        Translation.GetText(
            boy.Chemistry switch
            {
                RGYBCompatibility.High => "high-squad-chemistry",
                RGYBCompatibility.Medium => "medium-squad-chemistry",
                _ => "low-squad-chemistry",
            },
            ("Player Name", boy.Player.ShortName),
            ("Club Name", Game.CurrentUserClubData!.Name)
        );

    private static string Wage(int wage) => Written.Named(Translation.GetText("wage-a-week"), Wages.Short(wage));

    /// <summary>What the others lose if he makes the squad too large for the training ground.</summary>
    private static IEnumerable<Control> Price()
    {
        if (World.Training.GetCapacityDecrease(joining: 1) is > 0 and var loss)
            yield return new TextBlock
            {
                Classes = { "small", "warn", "wrap" },
                Text = Translation.GetText("sign-over-capacity", ("x", Written.Percent(loss, "0.##"))),
            }.Id("OverCapacity");
    }

    private static Button Sign(Action sign)
    {
        int cost = YouthAcademy.CanSignPlayer() ? 0 : FacilitiesConfig.YOUTH_SIGN_CREDITS_AMOUNT;
        var button = Wide("cheat-buy-player-title").Id("Sign");
        if (cost > 0)
            button.Content = Translation.GetText("sign-for-credits", ("Credits", cost.ToString(AppState.Culture)));
        button.Classes.Add("primary");
        button.OnPress(sign);
        return button;
    }

    private static Button Profile(UI hub, TrialView boy)
    {
        var button = Wide("open-profile").Id("OpenProfile");
        hub.LinkToPlayer(button, boy.Player.Id);
        return button;
    }

    private static Button Wide(TextKey key) =>
        new()
        {
            Content = Translation.GetText(key),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Center,
        };
}
