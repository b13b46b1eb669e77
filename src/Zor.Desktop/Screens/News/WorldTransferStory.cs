using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A story about a transfer or a bid: the player, and between the badges of both clubs a sign for how far it has come.</summary>
public sealed class WorldTransferStory(UI hub, bool isLead, bool compact) : WorldStory(hub, isLead, compact)
{
    protected override ClubLook? ClubOf(Message message) =>
        PlayerOf(message) is { HasClub: true } player ? Looks.Club(player.ClubId) : null;

    protected override IEnumerable<Control> Pictures(Message message, IBrush on)
    {
        if (PlayerOf(message) is { } player)
        {
            var face = Bare(Image(Looks.Player(player), Room * .96), player.FullName);
            face.VerticalAlignment = VerticalAlignment.Bottom;
            Hub.LinkToPlayer(face, player.Id);
            yield return face;
        }
        var (first, mark, second) = ClubsOf(message);
        if (first > 0)
            yield return Badge(first, Room * .5);
        if (first > 0 && second > 0)
            yield return new GameIcon
            {
                Icon = mark,
                Size = Room * .2,
                Foreground = on,
                VerticalAlignment = VerticalAlignment.Center,
            };
        if (second > 0)
            yield return Badge(second, Room * .5);
    }

    private static PlayerData? PlayerOf(Message message) => Game.GetInstance().g_PlayerData.GetValueOrDefault(message.Player.PlayerId);

    /// <summary>The player's club, a sign for the state of the transfer, and the other club.</summary>
    private static (short First, string Mark, short Second) ClubsOf(Message message)
    {
        var (club, club2) = (message.Player.ClubID, message.Player.ClubID2);
        return message.TemplateID switch
        {
            MessageID.Transfer_Bid_Sent => (club, "HelpCircleOutline", club2),
            MessageID.Unmanaged_Transfer_Bid_Placed => (club2, "HelpCircleOutline", club),
            // News of the user's own signings name the buyer first.
            MessageID.Transfer_Contract_Accepted => (club2, "ArrowRight", club),
            MessageID.Unmanaged_Transfer_Completed => (club, "ArrowRight", club2),
            MessageID.Transfer_Bid_Rejected or MessageID.Unmanaged_Transfer_Bid_Rejected => (club, "CloseCircleOutline", club2),
            MessageID.Free_Agent_Transfer_Bid => (club, "", -1),
            _ => (club2, "CloseCircleOutline", club),
        };
    }
}
