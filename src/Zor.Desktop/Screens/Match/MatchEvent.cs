using Avalonia.Controls;
using ME;

namespace Zor.Desktop;

/// <summary>An event of a match with the player whom it is about.</summary>
/// <param name="Detail">The kind of goal and the player who passed the ball, or the player who was replaced.</param>
public sealed record MatchEvent(int Time, bool IsHome, MatchEventType Kind, int PlayerID, string Detail = "", bool IsOwnGoal = false)
{
    /// <summary>The minute of the event. In a shoot-out, which has no clock, the score after the kick.</summary>
    public string Moment { get; init; } = MatchTexts.Minute(Time) + "′";

    public string Minute => MatchTexts.Minute(Time);

    public Control Mark =>
        Kind switch
        {
            MatchEventType.Goal => MatchMarks.Goal(IsOwnGoal),
            MatchEventType.YellowCard => MatchMarks.Card(Paint.Gold),
            MatchEventType.RedCard => MatchMarks.Card(Paint.Neg),
            MatchEventType.Injury => MatchMarks.Injury,
            MatchEventType.PenaltyScored => MatchMarks.Goal(false),
            MatchEventType.PenaltyMissed => MatchMarks.Miss,
            _ => MatchMarks.Change,
        };

    /// <summary>All events in their order. An assist is part of its goal.</summary>
    public static List<MatchEvent> Of(Fixture fixture) => AllOf(fixture).OrderBy(entry => entry.Time).ThenBy(entry => entry.Kind).ToList();

    /// <summary>
    /// The kicks of a shoot-out. They are real for the match that the user has just watched, and invented to fit the result for others.
    /// </summary>
    public static List<MatchEvent> ShootOutOf(Fixture fixture)
    {
        if (!fixture.GetFixtureHelper().WentToPenalties)
            return [];
        if (UI.GetInstance().LastMatch?.Controller is { } watched && watched.MatchdayData.coreFixture == fixture)
            return Seen(watched).ToList();
        if (fixture.IsUserTeamInvolved)
            return [];
        var kicks = PenaltyShootout.Tell(
            fixture.homePenalty,
            fixture.awayPenalty,
            Takers(fixture, 0),
            Takers(fixture, 1),
            fixture.HomeTeamID * 1009 + fixture.AwayTeamID + fixture.Time.DayOfYear
        );
        return kicks?.ConvertAll(kick => Kick(kick.isHome, kick.taker, kick.scored, kick.homeScore, kick.awayScore)) ?? [];
    }

    private static IEnumerable<MatchEvent> Seen(SeController match)
    {
        int[] score = new int[2];
        foreach (var kick in match.ShootoutStory)
        {
            score[(int)kick.teamID] += kick.goal ? 1 : 0;
            yield return Kick(kick.teamID == TeamID.HOME, match.IdOf(kick.teamID, kick.playerNum), kick.goal, score[0], score[1]);
        }
    }

    private static MatchEvent Kick(bool isHome, int taker, bool scored, int home, int away) =>
        new(
            0,
            isHome,
            scored ? MatchEventType.PenaltyScored : MatchEventType.PenaltyMissed,
            taker,
            Translation.GetText(scored ? "shootout-scores" : "shootout-misses")
        )
        {
            Moment = new MatchScore(home, away).ToString(),
        };

    /// <summary>The players who were on the pitch at the end, from the forwards to the keeper.</summary>
    private static List<int> Takers(Fixture fixture, int side) =>
        fixture
            .fixtureClubs![side]
            .playerFixtureData.Where(
                (played, place) =>
                    played.Id > 0
                    && (place < Team.Starters || fixture.sub.Exists(change => change.playeronid == played.Id))
                    && !fixture.sub.Exists(change => change.playeroffid == played.Id)
                    && !fixture.WasPlayerSentOff(played.Id)
            )
            .Select(played => Game.playerData(played.Id))
            .OrderByDescending(player => player.Position)
            .ThenByDescending(player => player.CacheRating)
            .Select(player => player.Id)
            .ToList();

    private static IEnumerable<MatchEvent> AllOf(Fixture fixture)
    {
        foreach (var goal in fixture.goal)
            yield return new(
                goal.time,
                fixture.IsOfHomeSide(goal.playerid),
                MatchEventType.Goal,
                goal.playerid,
                Story(fixture, goal),
                goal.type == Constants.CONST_GOALTYPE_OWNGOAL
            );
        foreach (var hurt in fixture.injury)
            yield return new(
                hurt.time,
                fixture.IsOfHomeSide(hurt.playerid),
                MatchEventType.Injury,
                hurt.playerid,
                Translation.GetText(NameOf(fixture, hurt))
            );
        foreach (var card in fixture.yellow)
            yield return new(card.time, fixture.IsOfHomeSide(card.playerid), MatchEventType.YellowCard, card.playerid);
        foreach (var card in fixture.red)
            yield return new(
                card.time,
                fixture.IsOfHomeSide(card.playerid),
                MatchEventType.RedCard,
                card.playerid,
                Translation.GetText("event-sent-off")
            );
        foreach (var change in fixture.sub)
            yield return new(
                change.time,
                fixture.IsOfHomeSide(change.playeronid),
                MatchEventType.Sub,
                change.playeronid,
                Translation.GetText("event-on-for", ("Player", NameOf(change.playeroffid)))
            );
    }

    /// <summary>What an injury is called: a knock if the player stayed on with it.</summary>
    public static TextKey NameOf(Fixture fixture, Injury hurt)
    {
        var side = fixture.fixtureClubs![fixture.IsOfHomeSide(hurt.playerid) ? 0 : 1];
        int place = side.TeamPosition(hurt.playerid);
        return place >= 0 && side.playerFixtureData[place].timeFinished > hurt.time ? MatchStory.NameOf(hurt.type) : "event-injured";
    }

    private static string Story(Fixture fixture, Goal goal)
    {
        string kind = goal.type switch
        {
            Constants.CONST_GOALTYPE_PENALTY => Translation.GetText("goal-penalty"),
            Constants.CONST_GOALTYPE_SETPIECE => Translation.GetText("goal-set-piece"),
            Constants.CONST_GOALTYPE_CORNER => Translation.GetText("goal-corner"),
            Constants.CONST_GOALTYPE_OWNGOAL => Translation.GetText("player-own-goals"),
            _ => "",
        };
        // Somebody else may have scored in the same minute, for either side.
        var made = fixture.assist.Find(assist =>
            assist.time == goal.time
            && assist.playerid != goal.playerid
            && fixture.IsOfHomeSide(assist.playerid) == fixture.IsHomeGoal(goal)
        );
        string pass = made == null ? "" : Translation.GetText("goal-pass-by", ("Player", NameOf(made.playerid)));
        return Written.List(new[] { kind, pass }.Where(part => part != ""));
    }

    private static string NameOf(int player) => Game.playerData(player).ShortName;
}
