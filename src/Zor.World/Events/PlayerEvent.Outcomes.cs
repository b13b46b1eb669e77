namespace Zor.World;

/// <remarks>How the player reacts to an answer.</remarks>
public abstract partial class PlayerEvent
{
    private const int DaysOfAMood = 14;

    protected bool IsKeyPlayer => Player.SquadStatus == ePlayerSquadStatus.KeyPlayer;

    protected bool IsFirstTeam => Player.SquadStatus == ePlayerSquadStatus.FirstTeam;

    protected bool IsAmbitious => Player.Ambition > AttributeDiscreteValue.Low;

    protected bool IsLoyal => Player.Loyalty > AttributeDiscreteValue.Low;

    /// <summary>Whether the player's character fits that of the squad.</summary>
    protected bool IsContent => Player.Concerns.ColourCode.IsHappy;

    /// <summary>Applies the player's reaction: his words, and his morale for the next two weeks.</summary>
    protected void Take((PlayerResponse Response, int Morale) outcome)
    {
        AddPlayerInboxResponse(outcome.Response);
        AlterMorale(outcome.Morale);
    }

    /// <summary>Changes the player's morale for two weeks; 0 changes nothing.</summary>
    protected void AlterMorale(int modifyAmount)
    {
        if (modifyAmount != 0)
            AlterMorale(modifyAmount, Today.AddDays(DaysOfAMood));
    }
}
