namespace ME;

/// <summary>A starter's role, as an index into the roles that his place in the formation allows.</summary>
public sealed class TacticsRole(int val) : Revertible<int>(val);
