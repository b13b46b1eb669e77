namespace Zor.Core;

/// <summary>Rules that every room shares; higher rooms add theirs with extension blocks.</summary>
public static partial class Helpers { }
