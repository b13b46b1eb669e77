/*
 * Draws stories about clubs, matches and competitions. WinnerOf picks the club, which decides both
 * the colours in ClubOf and the main badge in Pictures; a value of zero or less means that there
 * is none. Pictures then shows two opposing badges, a winner with a trophy, or a club with its
 * manager and competition mark, as far as the message supplies them.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A story about a club or a competition, such as a title, a new manager or the host of a tournament.</summary>
public sealed class WorldCompetitionStory(UI hub, bool isLead, bool compact) : WorldStory(hub, isLead, compact)
{
    protected override ClubLook? ClubOf(Message message) => WinnerOf(message) is > 0 and var club ? Looks.Club(club) : null;

    protected override IEnumerable<Control> Pictures(Message message, IBrush on)
    {
        var match = message.Match.MessageFixture;
        // The fixture counts only if it has a home club; a match message without one is treated
        // like a club story.
        bool isMatch = message.SubType == MessageSubType.Match && match.homeClubId > 0;
        // Until the match counts as full there is no winner to show, so the two badges stand side
        // by side and the sequence ends here.
        if (isMatch && !message.IsFullMatch)
        {
            yield return Badge(match.homeClubId, Room * .6);
            yield return new TextBlock
            {
                Classes = { "title" },
                Text = Translation.GetText("versus"),
                Foreground = on,
                VerticalAlignment = VerticalAlignment.Center,
            };
            yield return Badge(match.awayClubId, Room * .6);
            yield break;
        }
        short winner = WinnerOf(message);
        if (winner > 0)
            yield return Badge(winner, Room * .68);
        // The manager is looked up through the club as it is now, and his face is shown only if
        // his full name occurs in the text. A story about a predecessor therefore gets no wrong
        // face.
        if (message.SubType == MessageSubType.Club && ManagerIn(message, winner) is { } manager)
        {
            var face = Image(Looks.Manager(manager), Room * .94);
            face.VerticalAlignment = VerticalAlignment.Bottom;
            yield return face;
        }
        // A match takes its competition from the fixture, other stories from the message. In the
        // latter case a negative id means that there is no competition, and no mark is drawn.
        var (type, id) = isMatch ? (match.competitiontype, match.competitionid) : (message.Club.CompetitionType, CompetitionOf(message));
        // The mark shrinks when it stands beside a badge: with a Room of 140 it is 56 wide next to
        // a club and about 101 alone.
        if (isMatch)
            yield return Image(TrophyViews.PictureOf((CompetitionType)type, id, Looks.Club(winner)), Room * .84);
        else if (id >= 0)
            yield return Image(MarkOf(message, type, id), Room * (winner > 0 ? .4 : .72));
    }

    /// <summary>The club that the story is about. After a match it is the winner, by penalties if necessary.</summary>
    private static short WinnerOf(Message message)
    {
        // This test comes first, so a competition story keeps neutral colours and shows no badge
        // even if its message also carries a club id.
        if (IsAboutCompetition(message))
            return -1;
        var match = message.Match.MessageFixture;
        if (message.SubType != MessageSubType.Match || match.homeClubId <= 0)
            return message.Club.ClubId;
        return match.WinnerId;
    }

    /// <summary>The club's manager if the story names him; null when it is about an earlier one.</summary>
    private static ManagerData? ManagerIn(Message message, short club) =>
        club > 0
        && Game.GetInstance().g_ManagerController.g_ManagerData.TryGetValue(Club.GetManagerID(club), out var manager)
        && message.Text.Contains(manager.FullName, StringComparison.Ordinal)
            ? manager
            : null;

    /// <summary>
    /// The three templates count as competition stories whatever their subtype is.
    /// </summary>
    private static bool IsAboutCompetition(Message message) =>
        message.SubType == MessageSubType.Competition
        || message.TemplateID is MessageID.Not_In_CWC_Draw or MessageID.Not_In_CWC_Schedule or MessageID.Conti_Cup_Round_Drawn;

    /// <summary>
    /// The two Club World Cup templates have a fixed id. Otherwise the club part of the message is
    /// preferred, where 0 is a valid id, and the match part is the fallback. The result can still
    /// be negative, which Pictures checks.
    /// </summary>
    private static int CompetitionOf(Message message) =>
        message.TemplateID is MessageID.Not_In_CWC_Draw or MessageID.Not_In_CWC_Schedule ? (int)CompetitionID.ClubWorldCup
        : message.Club.CompetitionID >= 0 ? message.Club.CompetitionID
        : message.Match.CompetitionID;

    /// <summary>
    /// International competitions get a trophy, but only in a story about the competition itself.
    /// Otherwise such a story uses the continental image type, and a club story uses the cup or
    /// league type according to the competition.
    /// </summary>
    private static PictureRecipe? MarkOf(Message message, int type, int id) =>
        Competition.IsCompetitionInternational(id) && IsAboutCompetition(message)
            ? TrophyImageController.GetInternationalTrophyImage(id)
            : Looks.Of(
                IsAboutCompetition(message) ? ImageType.ContiComp
                    : (CompetitionType)type == CompetitionType.Cup ? ImageType.Cup
                    : ImageType.League,
                id
            );
}
