namespace Zor.World;

/// <summary>Room in saves for more about a reaction; nothing needs it.</summary>
public sealed class RandEvReactionExInfo;
