using System.Reflection;
using System.Text.Json;

namespace Zor.World;

/// <summary>Base of the classes whose static fields hold the game's tuning, and reader of files that change them.</summary>
public abstract class DebugDataController
{
    private const string Folder = "DataConfig/";

    private static readonly JsonSerializerOptions readable = new() { WriteIndented = true };

    /// <summary>The classes that a file in the folder of tuning values may change.</summary>
    private static readonly DebugDataController[] tuned =
    [
        new TrainingConfig(),
        new FinanceConfig(),
        new ManagerLevelConfig(),
        new FacilitiesConfig(),
    ];

    private static readonly (Facility Facility, string File)[] facilityFiles =
    [
        (Facility.YouthAcademy, "FacilitiesYouthConfig"),
        (Facility.Training, "FacilitiesTrainingConfig"),
        (Facility.ClubZone, "FacilitiesStadiumConfig"),
        (Facility.Scouting, "FacilitiesScoutConfig"),
    ];

    /// <summary>Reads a text as the type of a sample; null when it is none, or the type cannot be edited.</summary>
    public static object? ParseValue(object? value, object? dataType)
    {
        if (!IsFieldEditableType(dataType))
            return null;
        string text = Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
        try
        {
            return Convert.ChangeType(text, dataType!.GetType(), CultureInfo.InvariantCulture);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException)
        {
            ShowErrorToast();
            return null;
        }
    }

    public static bool IsFieldEditableType([NotNullWhen(true)] object? dataType) =>
        dataType is int or float or double or byte or decimal or short or bool or string;

    public static void ShowErrorToast() => Shell.Current.ShowToast(Translation.GetText("error-occured"));

    /// <summary>Reads the tuning files. Where there is none, the game keeps its own values.</summary>
    public static void InitConfigData()
    {
        foreach (var config in tuned)
            SetValuesFromJSON(config);
        SetFacilitiesData();
    }

    /// <summary>
    /// Replaces the levels of the facilities by those of the tuning files, up to the first file that is missing or cannot be read.
    /// </summary>
    public static void SetFacilitiesData()
    {
        foreach (var (facility, file) in facilityFiles)
        {
            if (Assets.Find(Folder + file) == null)
                return;
            try
            {
                var levels = TuningFile.Parse<FacilityTree>(Folder + file).Levels;
                FacilitiesConstants.CONST_FACILITY_TECH_TREES[facility].Levels =
                    levels.Count > 0 ? levels : throw new JsonException("it names no levels");
            }
            catch (Exception fault) when (fault is JsonException or NotSupportedException or IOException or UnauthorizedAccessException)
            {
                Debug.LogWarning($"The levels of {facility} and of those after it stay as they are: {fault.Message}");
                return;
            }
        }
    }

    /// <summary>Writes the levels of all facilities as they are now.</summary>
    /// <param name="folder">Where the tuning files are.</param>
    /// <exception cref="IOException">One cannot be written.</exception>
    public static void WriteFacilitiesData(string folder)
    {
        foreach (var (facility, file) in facilityFiles)
            File.WriteAllText(
                Path.Combine(folder, file + ".json"),
                JsonSerializer.Serialize(FacilitiesConstants.CONST_FACILITY_TECH_TREES[facility], readable) + "\n"
            );
    }

    /// <summary>Changes the fields that the class's file names. A value that cannot be read leaves the field as it was.</summary>
    public static void SetValuesFromJSON(DebugDataController type)
    {
        string name = type.GetType().Name;
        if (Assets.Text(Folder + name) is not string text)
            return;
        if (ReadObject(name, text) is not { } members)
            return;
        foreach (var member in members)
        {
            var field = type.GetType().GetField(member.Name, BindingFlags.Public | BindingFlags.Static);
            if (field == null)
                Debug.LogWarning($"{name} has no value called {member.Name}");
            else if (ParseValue(member.Value, field.GetValue(null)) is { } value)
                field.SetValue(null, value);
        }
    }

    private static List<(string Name, string Value)>? ReadObject(string name, string text)
    {
        try
        {
            using var values = JsonDocument.Parse(text);
            return [.. values.RootElement.EnumerateObject().Select(member => (member.Name, member.Value.ToString()))];
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            Debug.LogError($"The tuning file {name} cannot be read: {fault.Message}");
            return null;
        }
    }
}
