namespace Zor.World;

/// <remarks>How an answer is taken.</remarks>
public abstract partial class PlayerEvent
{
    private const int DaysOfAMood = 14;

    protected bool IsKeyPlayer => Player.SquadStatus == ePlayerSquadStatus.KeyPlayer;

    protected bool IsFirstTeam => Player.SquadStatus == ePlayerSquadStatus.FirstTeam;

    protected bool IsAmbitious => Player.Ambition > AttributeDiscreteValue.Low;

    protected bool IsLoyal => Player.Loyalty > AttributeDiscreteValue.Low;

    /// <summary>Whether he gets on with the kind of people that the club is made of.</summary>
    protected bool IsContent => Player.Concerns.ColourCode.IsHappy;

    /// <summary>The player's words, and his morale for the next two weeks.</summary>
    protected void Take((PlayerResponse Response, int Morale) outcome)
    {
        AddPlayerInboxResponse(outcome.Response);
        AlterMorale(outcome.Morale);
    }

    /// <summary>For two weeks; 0 leaves him as he is.</summary>
    protected void AlterMorale(int modifyAmount)
    {
        if (modifyAmount != 0)
            AlterMorale(modifyAmount, Today.AddDays(DaysOfAMood));
    }
}
