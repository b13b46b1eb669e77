using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// A card that presents a player. Cards of all kinds are filled by the same code, which looks for each part by its path in the layout.
/// </summary>
public partial class PlayerCard : Button
{
    /// <summary>The layouts of the cards by kind. The second variant has none here, since it is a part of other layouts.</summary>
    private static readonly Dictionary<PlayerCardType, string> Names = new()
    {
        [PlayerCardType.Standard] = "PlayerCard",
        [PlayerCardType.Small] = "PlayerCardSmall",
        [PlayerCardType.Gold] = "PlayerCard",
    };

    public PlayerCard() => Classes.AddRange(["bare", "card"]);

    protected override Type StyleKeyOverride => typeof(Button);

    public static string GetPlayerCardResourcesName(PlayerCardType type) => Names.GetValueOrDefault(type, "");

    /// <summary>Adds a card to a panel. It replaces what was there, unless that is to stay.</summary>
    /// <param name="club">The club to show; null for the player's own.</param>
    /// <param name="isShop">Whether a press opens the offers of the shop instead of his profile.</param>
    public static PlayerCard CreatePlayerCard(
        Panel parent,
        PlayerView player,
        ClubLook? club,
        PlayerCardType type,
        bool isShop = false,
        bool isComparePlayer = false,
        bool disableButton = false,
        bool doNotDestroyCard = false
    )
    {
        if (!doNotDestroyCard)
            parent.Children.Clear();
        var card = Make(parent, GetPlayerCardResourcesName(type));
        card.Classes.Set("gold", type == PlayerCardType.Gold);
        card.OnPress(isShop ? Links.Spotlight : () => Links.Player(player.Id));
        card.FillPlayerDetails(player, club, type);
        // The card only stops reacting to presses. If it were disabled, it would look pale.
        card.IsHitTestVisible = card.Focusable = !isComparePlayer && !disableButton;
        return card;
    }

    /// <summary>Adds a card for an offer of the shop, which can't be pressed.</summary>
    public static PlayerCard CreatePlayerCardSpotlight(Panel parent, PlayerView player, ClubLook? club)
    {
        var card = Make(parent, "PlayerCardSpotlight");
        card.IsHitTestVisible = card.Focusable = false;
        card.FillSpotlight(player, club ?? player.Club);
        return card;
    }

    /// <summary>Fills an existing card.</summary>
    public virtual void FillPlayerDetails(PlayerView player, ClubLook? club = null, PlayerCardType cardType = PlayerCardType.Standard)
    {
        club ??= player.Club;
        AutomationProperties.SetName(this, player.FullName);
        if (cardType == PlayerCardType.Small)
            FillSmall(player, club);
        else
            FillStandard(player, club);
        GetPlayerImage(player);
    }

    public void GetPlayerImage(PlayerView player) => Show("TopPanel/Circled/PlayerImage", player.Face);

    private static PlayerCard Make(Panel parent, string name)
    {
        var card = Layouts.Create<PlayerCard>("Widgets/" + name);
        Node.SetId(card, "PlayerCard");
        parent.Children.Add(card);
        return card;
    }

    private void Write(string path, string text)
    {
        if (this.TryNode(path) is { } part)
            (part as TextBlock ?? part.Node<TextBlock>("Text")).Text = text;
    }

    private void Label(string path, TextKey key) => Write(path, Caption.Of(Translation.GetText(key)));

    private void Show(string path, PictureRecipe? recipe)
    {
        if (this.TryNode(path) is { } part)
            (part as Picture ?? (Picture)((ContentControl)part).Content!).Recipe = recipe;
    }

    private void Paint(string path, IBrush colour)
    {
        switch (this.TryNode(path))
        {
            case PitchLines pitch:
                pitch.Ground = colour;
                break;
            case Border border:
                border.Background = colour;
                break;
        }
    }
}
