using ME;

namespace Zor.World;

/// <remarks>The assistant makes substitutions when the user has left the match.</remarks>
public sealed partial class SeController
{
    /// <summary>The match clock, in seconds, from which tired players are replaced, and the time between two substitutions.</summary>
    private const int FirstChange = 60 * 60,
        TimeBetweenChanges = 8 * 60;

    private bool hasAssistantInCharge;
    private float nextChange = FirstChange;

    /// <summary>Replaces the most tired player, as other clubs do. The substitute comes on when the ball is next out of play.</summary>
    private void ReplaceTired()
    {
        if (Assistant.Sight.Clock < nextChange || Assistant.FindChange() is not var (off, on))
            return;
        nextChange = Assistant.Sight.Clock + TimeBetweenChanges;
        var side = new MatchTactics(this);
        int[] lineUp = side.Edited.lineUp;
        int leaving = Array.FindIndex(lineUp, id => side.IndexOf(id) == off - 1),
            coming = Array.IndexOf(lineUp, on.id);
        if (side.IsPending || side.Refusal(leaving, coming) != null)
            return;
        Replace(side, leaving, coming);
    }

    /// <summary>
    /// Replaces an injured player who cannot continue, or would make his injury worse, by the best substitute for his place.
    /// </summary>
    private void ReplaceInjured()
    {
        var side = new MatchTactics(this);
        int[] lineUp = side.Edited.lineUp;
        int place = Array.FindIndex(lineUp, 0, Team.Starters, id => side.IndexOf(id) is >= 0 and var man && NeedsCare(man + 1));
        if (place < 0)
            return;
        int[] fresh =
        [
            .. Enumerable
                .Range(Team.Starters, lineUp.Length - Team.Starters)
                .Where(other => lineUp[other] > 0 && side.Refusal(place, other) == null)
                .OrderByDescending(other => Game.playerData(lineUp[other]).IsGoalKeeper == Game.playerData(lineUp[place]).IsGoalKeeper)
                .ThenBy(other => EventSystemController.PromiseOfNextMatch(lineUp[other]) == false)
                .ThenByDescending(other => Worth(Game.playerData(lineUp[other]))),
        ];
        if (fresh.Length == 0)
            return;
        match.forceSub = Replace(side, place, fresh[0]);

        bool NeedsCare(int number) => InjuryOf(number) is { } injury && cInjuries.needsPhysio(injury);

        int Worth(PlayerData player) => player.DisplayRating - Team.OutOfPosition(player, side.Edited.inst!.formationid, place);
    }

    private bool Replace(MatchTactics side, int leaving, int coming)
    {
        int[] lineUp = side.Edited.lineUp;
        MatchdayData.matchFixture.TakenOffByAssistant.Add(lineUp[leaving]);
        (lineUp[leaving], lineUp[coming]) = (lineUp[coming], lineUp[leaving]);
        return side.Submit(isByAssistant: true);
    }

    /// <summary>The last injury of a player of the user's side in this match; null for none.</summary>
    private cInjuredPart? InjuryOf(int number) =>
        matchStats.teams[(int)homeAway].injInfo[number] is [.., var last] ? cInjuries.data[last.injType] : null;
}
