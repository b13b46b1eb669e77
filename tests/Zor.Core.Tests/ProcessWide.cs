namespace Zor.Core.Tests;

/// <summary>For the classes that open a career, choose a language or touch other state of the whole process: they run one after another.</summary>
[CollectionDefinition(Name, DisableParallelization = true)]
public sealed class ProcessWide
{
    public const string Name = "process-wide state";

    public static void OpenCareer(int seed = 1) => Career.Current = new PlainCareer(seed, new DateTime(2023, 7, 1));

    public static void Speak(string language)
    {
        Cultures.Apply(language);
        Constants.usingRTL = language == "ar_EG";
    }
}
