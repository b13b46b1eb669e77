namespace Zor.Core;

/// <summary>Stands for a constructor argument that is not there.</summary>
public sealed class TypeToIgnore;
