namespace Zor.World;

/// <remarks>What the staff add of their own, so that two messages of a kind don't read alike.</remarks>
public static partial class Messages
{
    private const int FewMatches = 5;
    private const int FineForm = 13;
    private const int PoorForm = 4;
    private const int Neighbours = 3;

    /// <summary>The most telling thing about the next opponent.</summary>
    private static string OpponentReport(MessageFixture match, short user)
    {
        if ((CompetitionType)match.competitiontype != CompetitionType.League)
            return Translation.GetText(
                (CompetitionType)match.competitiontype is CompetitionType.Friendly or CompetitionType.PreSeasonComp
                    ? "msg-scout-friendly"
                    : "msg-scout-cup"
            );
        short opponent = match.homeClubId == user ? match.awayClubId : match.homeClubId;
        var earlier = Game.GetInstance()
            .g_season.Schedule.Index.OfTeam(user, GameMode.Club)
            .LastOrDefault(other => other.IsPlayed && other.Time < match.Date && other.IsForSpecificTeam(opponent));
        if (earlier != null)
            return Translation.GetText(
                "msg-scout-met",
                ("Home", ClubName(earlier.HomeTeamID)),
                ("Score", Written.Score(earlier.homeScore, earlier.awayScore, '-')),
                ("Away", ClubName(earlier.AwayTeamID))
            );
        if (Helpers.GetLeagueFromSeason(match.competitionid) is not { } league || league.GetClubForm(opponent) is not { Length: > 0 } form)
            return Translation.GetText("msg-scout-early");
        if (form.Length < FewMatches)
            return Translation.GetText(
                ChosenLeague.PointsOf(form[^1]) switch
                {
                    3 => "msg-scout-won",
                    1 => "msg-scout-drew",
                    _ => "msg-scout-lost",
                }
            );
        int points = ChosenLeague.GetPointsFromLast6Games(Helpers.GetLastSixFormData(opponent, league)),
            place = LeagueList.GetLeaguePosition(opponent),
            own = LeagueList.GetLeaguePosition(user);
        TextKey key =
            place == 1 ? "msg-scout-leaders"
            : points >= FineForm ? "msg-scout-form"
            : points <= PoorForm ? "msg-scout-slump"
            : Math.Abs(place - own) <= Neighbours ? "msg-scout-neighbours"
            : place < own ? "msg-scout-above"
            : "msg-scout-below";
        return Translation.GetText(key, ("Points", Number(points)), ("Place", Helpers.GetOrdinalString(place, false)));
    }

    /// <summary>How the physio sees it.</summary>
    private static string InjuryReport(PlayerData player, Injury injury) =>
        Translation.GetText(
            injury.length switch
            {
                <= 5 => AFewDays(player, injury),
                <= 14 => InjuriesData.g_newInjuries.GetValueOrDefault(injury.type)?.Height switch
                {
                    1 => "msg-physio-foot",
                    2 => "msg-physio-leg",
                    3 => "msg-physio-muscle",
                    > 3 => "msg-physio-body",
                    _ => AFewDays(player, injury),
                },
                _ when player.SquadStatus is ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam => "msg-physio-key-player",
                _ when player.Age >= 32 => "msg-physio-veteran",
                _ when player.Age <= 21 => "msg-physio-youngster",
                _ => "msg-physio-months",
            }
        );

    /// <summary>The commonest of all reports, so it has several wordings.</summary>
    private static TextKey AFewDays(PlayerData player, Injury injury) =>
        ((player.Id + injury.length) % 4) switch
        {
            0 => "msg-physio-days-1",
            1 => "msg-physio-days-2",
            2 => "msg-physio-days-3",
            _ => "msg-physio-days-4",
        };
}
