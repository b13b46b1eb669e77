namespace Zor.World;

/// <remarks>The inbox and the news.</remarks>
internal static partial class SaveLayouts
{
    private static void AddMessages()
    {
        Record<Message>()
            .Rows(
                m => m.Date,
                m => m.TemplateID,
                m => m.Type,
                m => m.SubType,
                m => m.title,
                m => m.Text,
                m => m.Read,
                m => m.Player,
                m => m.Players,
                m => m.Club,
                m => m.Club.IsEventType,
                m => m.Club.EventID,
                m => m.Match,
                m => m.Matches,
                m => m.HasResponses,
                m => m.MessageResponses,
                m => m.HighlightedResponse,
                m => m.SelectedResponse,
                m => m.SponsorName,
                m => m.ButtonTypes,
                m => m.IsFullMatch
            )
            .Rows(m => m.Id)
            .Rows(m => m.FilterType, m => m.SponsorID, m => m.IsEventType, m => m.EventID)
            // The number of words is only needed when the message arrives.
            .Forgets(m => m.Words);
        Record<PlayerMessage>()
            .Rows(
                p => p.PlayerId,
                p => p.ClubID,
                p => p.ClubID2,
                p => p.Value,
                p => p.IsConcernType,
                p => p.IsEventType,
                p => p.EventID,
                p => p.ClubFromID,
                p => p.ClubToID
            )
            // These are only needed to write the text of the message.
            .Forgets(
                p => p.Contract,
                p => p.MessageBan,
                p => p.MessageDate,
                p => p.MessageLoan,
                p => p.MessagePendingTransfer,
                p => p.MessageTransfer,
                p => p.PlayerInjury,
                p => p.Status
            );
        Record<ClubMessage>()
            .Rows(c => c.ClubId, c => c.ClubId2, c => c.CompetitionID, c => c.LeagueID, c => c.SeasonID, c => c.AwardType)
            // These are only needed to write the text of the message.
            .Forgets(
                c => c.Balance,
                c => c.BudgetData,
                c => c.ClubIDs,
                c => c.CompetitionType,
                c => c.ExtraMessageDate,
                c => c.LeaguePosition,
                c => c.ManagerID,
                c => c.MessageDate,
                c => c.MonthsRemaining,
                c => c.OwnPlayerCount,
                c => c.PrizeMoney,
                c => c.SeedNumber,
                c => c.SponsorID,
                c => c.StadiumID
            );
        Record<MatchMessage>()
            .Rows(m => m.MessageFixture, m => m.MessageImportantFixture, m => m.MessageCup, m => m.CompetitionID)
            // These are only needed to write the text of the message.
            .Forgets(m => m.Formation, m => m.PrizeMoney);
        Record<MessageFixture>()
            .Rows(
                m => m.Date,
                m => m.homeClubId,
                m => m.awayClubId,
                m => m.competitiontype,
                m => m.competitionid,
                m => m.countryid,
                m => m.stadiumid,
                m => m.homeScore,
                m => m.awayScore,
                m => m.homePenalties,
                m => m.awayPenalties
            );
        // The round is named in the text of the message.
        Record<MessageCup>().Rows(m => m.CupDataID, m => m.AssocID, m => m.Name).Forgets(m => m.CurrentRound);
        Record<MessageResponse>().Rows(m => m.Text, m => m.EffectID);
        Record<ButtonInfo>().Rows(b => b.TextKey, b => b.Type);
    }
}
