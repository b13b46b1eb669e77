namespace Zor.Core.Tests;

/// <summary>For the classes that open a career or choose a language: both belong to the whole process, so these run one by one.</summary>
[CollectionDefinition(Name, DisableParallelization = true)]
public class ProcessState
{
    public const string Name = "Process";

    public static void OpenCareer(int seed = 1) => Career.Current = new PlainCareer(seed, new DateTime(2023, 7, 1));

    public static void Speak(string language)
    {
        Cultures.Apply(language);
        Constants.usingRTL = language == "ar_EG";
    }
}
