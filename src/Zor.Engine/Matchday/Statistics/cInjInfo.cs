namespace ME;

/// <summary>An injury: its clock time, length and type.</summary>
public readonly record struct cInjInfo(float time, int injLen, int injType);
