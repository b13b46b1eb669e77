namespace Zor.World;

/// <summary>An event that a player still remembers and that affects his morale.</summary>
public sealed class EventMoraleModifier : IMoraleHandler
{
    public EventMoraleModifier() { }

    public EventMoraleModifier(MoraleModifierID id, string moraleText, int moraleModifier, DateTime expiryDate) =>
        (EventID, MoraleText, MoraleModifier, ExpiryDate) = (id, moraleText, moraleModifier, expiryDate);

    /// <summary>The kinds of events that have a name of their own.</summary>
    public enum MoraleModifierID
    {
        None = -1,
        ConcernedAtSigning = 0,
        AngryAtBeingSubbedOff = 1,
        AngryAtBeingDropped = 2,
        UpsetAtBeingLeftOut = 3,
        WantsNewChallenge = 4,
        BrokenPromise = 5,
        RefuseRequest = 6,
    }

    public MoraleModifierID EventID { get; set; }

    /// <summary>The text that is shown for it; empty when none is shown.</summary>
    public string MoraleText { get; set; } = "";

    public int MoraleModifier { get; set; }

    public DateTime ExpiryDate { get; set; }

    /// <summary>Creates the memory of an event; null for one that players forget at once.</summary>
    public static EventMoraleModifier? CreateMoraleModifier(MoraleModifierID id, int moraleChange, DateTime expiry) =>
        id == MoraleModifierID.ConcernedAtSigning
            ? new(id, Translation.GetText("event-morale-concernedatsigning"), moraleChange, expiry)
            : null;

    public int GetMoraleEffect(PlayerData player) => MoraleModifier;
}
