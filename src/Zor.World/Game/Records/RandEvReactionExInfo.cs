namespace Zor.World;

/// <summary>Holds a place in saves for more details of a reaction. There are none at present.</summary>
public sealed class RandEvReactionExInfo;
