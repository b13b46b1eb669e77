namespace Zor.World;

/// <remarks>What happens to the user's side when he has gone.</remarks>
public sealed partial class SeController
{
    private bool hasAssistantInCharge;

    /// <summary>Sends on whoever suits the place best of a man who can't go on.</summary>
    private void ReplaceInjured()
    {
        var side = new MatchTactics(this);
        int[] lineUp = side.Edited.lineUp;
        int place = Array.FindIndex(lineUp, 0, Team.Starters, id => side.IndexOf(id) is >= 0 and var man && side.Squad.isOffInjured(man));
        if (place < 0)
            return;
        int[] fresh =
        [
            .. Enumerable
                .Range(Team.Starters, lineUp.Length - Team.Starters)
                .Where(other => lineUp[other] > 0 && side.Refusal(place, other) == null)
                .OrderByDescending(other => Worth(Game.playerData(lineUp[other]))),
        ];
        if (fresh.Length == 0)
            return;
        (lineUp[place], lineUp[fresh[0]]) = (lineUp[fresh[0]], lineUp[place]);
        match.forceSub = side.Submit();

        int Worth(PlayerData player) => player.DisplayRating - Team.OutOfPosition(player, side.Edited.inst!.formationid, place);
    }
}
