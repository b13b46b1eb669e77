namespace Zor.World;

/// <summary>After each match the user's players think about how much they play.</summary>
public sealed class ConcernsTriggerGameTime : ConcernsTrigger
{
    private const int MaxClubIncreases = 2;

    protected override bool IsTriggerPoint => false;

    public override void RunConcernChecks(short clubID)
    {
        if (clubID != 0 && clubID == UserClub)
            ProcessUntilWorse(
                PlayersWithoutLoans(clubID).FindAll(player => !player.IsInjured),
                MaxClubIncreases,
                own => own.PlayerGameTime,
                (concern, player) => concern.Process(player)
            );
    }

    protected override void ProcessTriggerPoint() => AddToQueue([UserClub], 0);
}
