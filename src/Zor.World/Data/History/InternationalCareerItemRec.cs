namespace Zor.World;

/// <summary>What a player did for his country in one competition of a past year.</summary>
public sealed class InternationalCareerItemRec : CareerItemRec;
