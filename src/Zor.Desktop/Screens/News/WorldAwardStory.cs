/*
 * Supplies the award variant of WorldStory: neutral colours, two pictures chosen by the message's
 * template, and one button. The base class's Draw calls these overrides, and sizes are fractions
 * of Room, so the same pictures suit both the wide story and the cards.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A story about a prize. It does not name the winner; its button shows him.</summary>
public sealed class WorldAwardStory(UI hub, bool isLead, bool compact) : WorldStory(hub, isLead, compact)
{
    /// <summary>
    /// Null makes the base class use its neutral ground; a club's colours would hint at the winner.
    /// </summary>
    protected override ClubLook? ClubOf(Message message) => null;

    protected override IEnumerable<Control> Pictures(Message message, IBrush on)
    {
        var league = Image(Looks.Of(ImageType.League, message.Club.LeagueID), Room * .56);
        var person = Image(new PlaceholderRecipe(PlaceholderKind.Person), Room * .8);
        person.VerticalAlignment = VerticalAlignment.Bottom;
        // Team awards show a group icon in place of the person. A template without a case of its
        // own gets the numbered list and the person.
        return message.TemplateID switch
        {
            MessageID.League_Player_Month or MessageID.League_Player_Year or MessageID.League_Young_Player_Year => [league, person],
            MessageID.League_Team_Month or MessageID.League_Team_Year => [Icon("AccountGroup"), league],
            MessageID.Conti_Team_Year =>
            [
                Icon("AccountGroup"),
                Image(Looks.Of(ImageType.ContiComp, message.Club.CompetitionID), Room * .56),
            ],
            MessageID.World_Player_Year or MessageID.World_Goalkeeper_Year => [Icon("Earth"), person],
            _ => [Icon("FormatListNumbered"), person],
        };

        GameIcon Icon(string name) =>
            new()
            {
                Icon = name,
                Size = Room * .52,
                Foreground = on,
                VerticalAlignment = VerticalAlignment.Center,
            };
    }

    protected override Button? ButtonOf(Message message)
    {
        // A missing button is logged and does not stop the drawing: if there is none to take, the
        // result is null and the story has no button.
        if (message.ButtonTypes.Count == 0)
            Debug.LogError($"Message is expected a button, but doesn't have one - {message.TemplateID}");
        return MessageButtons.Of(Hub, message).FirstOrDefault();
    }
}
