namespace Zor.Core;

/// <summary>The languages of a machine that the game has texts for.</summary>
public enum SystemLanguage
{
    English,
    Arabic,
    Spanish,
    French,
    German,
    Indonesian,
    Italian,
    Dutch,
    Portuguese,
    Turkish,
    Japanese,
    Korean,
    Russian,
    Thai,
    Greek,
    Polish,
}
