namespace Zor.World;

/// <summary>Players who fit their club say so in different words.</summary>
[TextFamily("concern-personal", "happy-1", "happy-2", "unhappy-1")]
public sealed class ConcernReasonColourCode() : ConcernReason(0, "", "concern-personalunhappy-1")
{
    private readonly string[] happyReasons = ["concern-personalhappy-1", "concern-personalhappy-2"];

    public override string GetTextID(int level, PlayerData player) =>
        level == -1 ? GetSeededRandomString(player, happyReasons) : base.GetTextID(level, player);
}
