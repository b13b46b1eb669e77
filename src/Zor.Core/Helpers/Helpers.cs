namespace Zor.Core;

/// <summary>Methods that all projects share. Other projects add their own with extension blocks.</summary>
public static partial class Helpers { }
