using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Zor.Desktop;

public partial class PlayerCard
{
    private void FillStandard(PlayerView player, ClubLook? club)
    {
        int favoured = player.FavouredPosition;
        var colours = ClubPaint.Of(club);
        Paint("TopPanel/Ground", colours.Fill);
        Write("TopPanel/PlayerName", player.FullName);
        FillClub(club);
        Rate("TopPanel/RatingHexagon", player.Rating);
        Place("TopPanel/PosColour", favoured, Helpers.GetSpacedPositionString(favoured));
        Place("TopPanel/PosColourAll", favoured, Helpers.GetSpacedPositionString(player.Position));
        Place("TopPanel/PlayerStyle", favoured, Helpers.GetPlayerDescriptionString(player.Description));
        Write("TopPanel/Value/PlayerValue", MonetaryHelpers.GetValueText(player.Value, false));
        Show("TopPanel/CountryImage", new FlagRecipe(player.Country));

        Fact("Age", "Squad-Age", "PlayerAge", Number(player.Age));
        if (this.TryNode("SecondryPanel/DOB/Text") is { } born)
            born.IsVisible = false;
        Write("SecondryPanel/DOB/PlayerDOB", player.DateOfBirth.ToString("d", AppState.Culture));
        Fact("Foot", "Squad-Foot", "PlayerFoot", Helpers.GetPreferredFootString(player.Foot));
        Fact("Height", "player-height", "PlayerHeight", Number(player.Height));
        Fact("Weight", "player-weight", "PlayerWeight", Number(player.Weight));
        Fact("Wages", "wages", "PlayerWages", MonetaryHelpers.GetValueTextPrecise(player.Wage, false));
        Fact("Value", "Squad-Value", "PlayerValue", MonetaryHelpers.GetValueText(player.Value, false));
        Fact(
            "Contract",
            "contract",
            "PlayerContract",
            player.ContractMonths > 0 ? Translation.GetText("num-months", ("months", Number(player.ContractMonths))) : "-"
        );

        Show("RightPanel/CountryImage", new FlagRecipe(player.Country));
        Write("RightPanel/Chemistry/Text", player.ChemistryText);
        this.TryNode<PlayerShirt>("RightPanel/shirtimage")?.DisplayShirt(player);
        if (this.TryNode<ConditionBar>("RightPanel/Condition") is { } condition)
        {
            condition.IsVisible = true;
            condition.Fitness = player.Fitness;
        }
        if (this.TryNode<MoraleDonut>("RightPanel/Morale") is { } morale)
            morale.Morale = player.Morale;
    }

    private void FillSmall(PlayerView player, ClubLook? club)
    {
        Write("TopPanel/PlayerName", player.FullName);
        Write("TopPanel/TeamName", ClubName(club));
        Show("TopPanel/Clublogo", club == null ? null : new BadgeRecipe(club));
        this.Node("TopPanel/Clublogo").IsVisible = club != null;
        Paint("TopPanel/Circled", ClubPaint.Of(club).Wash);
        Show("Mask/RightPanelBG/CountryImage", new FlagRecipe(player.Country));
        Write("TopPanel/PlayerValueImage/PlayerValue", MonetaryHelpers.GetValueText(player.Value, false));
        Rate("TopPanel/RatingHexagon", player.Rating);
        Write("TopPanel/PlayerAge", Number(player.Age));
        Place("PosPanel/PosColour", player.FavouredPosition, Helpers.GetSpacedPositionString(player.FavouredPosition));
    }

    private void FillSpotlight(PlayerView player, ClubLook? club)
    {
        Paint("Ground", ClubPaint.Of(club).Shade);
        Show("CircleOuter/Circled/PlayerImage", player.Face);
        Show("Clublogo", club == null ? null : new BadgeRecipe(club));
        Write("TopPanel/PlayerName", player.FullName);
        Write("TopPanel/TeamName", ClubName(club));
        Rate("RatingHexagon", player.Rating);
        Show("CountryImage", new FlagRecipe(player.Country));
        Place("PosColour", player.FavouredPosition, Helpers.GetSpacedPositionString(player.FavouredPosition));
    }

    /// <summary>Shows the club. A press on its badge or its name opens it. For a player without a club, there is nothing to open.</summary>
    private void FillClub(ClubLook? club)
    {
        Write("TopPanel/TeamName", ClubName(club));
        foreach (string path in (ReadOnlySpan<string>)["TopPanel/Clublogo", "TopPanel/TeamName"])
        {
            if (this.TryNode<Button>(path) is not { } button)
                continue;
            button.IsHitTestVisible = button.Focusable = club != null;
            AutomationProperties.SetName(button, ClubName(club));
            button.OnPress(club == null ? null : () => Links.Club(club.Id));
        }
        Show("TopPanel/Clublogo", club == null ? null : new BadgeRecipe(club));
    }

    private void Fact(string part, TextKey label, string value, string text)
    {
        Label($"SecondryPanel/{part}/Text", label);
        Write($"SecondryPanel/{part}/{value}", text);
    }

    private void Rate(string path, float rating)
    {
        if (this.TryNode<RatingHexagon>(path) is { } hexagon)
            hexagon.Rating = rating;
    }

    private void Place(string path, int position, string words)
    {
        if (this.TryNode<PositionChip>(path) is not { } chip)
            return;
        chip.Show(position, words);
        chip.IsVisible = words != "";
    }

    private static string ClubName(ClubLook? club) => club?.Name ?? Translation.GetText("free-agent");

    private static string Number(int number) => number.ToString(AppState.Culture);
}
