namespace Zor.World;

/// <summary>The newspapers of a country, for news that somebody has to have written.</summary>
public static class Newspapers
{
    // csharpier-ignore
    private static readonly Dictionary<string, string[]> ByCountry = new()
    {
        ["ENG"] = ["The Sun", "The Daily Mail", "The Independent", "The Evening Standard", "The Guardian"],
        ["IRL"] = ["The Irish Times"],
        ["FRA"] = ["L'Equipe", "France Football", "Le Monde"],
        ["ESP"] = ["Mundo Deportivo", "Marca", "Sport", "AS"],
        ["GER"] = ["Süddeutsche Zeitung", "Bild", "Kicker"],
        ["USA"] = ["Wall Street Journal", "USA Today", "The New York Times"],
        ["ITA"] = ["La Gazzetta dello Sport", "Corriere dello Sport", "la Repubblica"],
        ["NED"] = ["Voetbal international", "De Volkskrant"],
        ["POR"] = ["A Bola", "Record", "O Jogo"],
        ["RUS"] = ["Sovetsky Sport", "Gazeta", "Championat"],
        ["SCO"] = ["Herald Scotland", "Daily Record", "The Scotsman"],
        ["TUR"] = ["Fanatik", "Zaman", "Hürriyet"],
        ["GRE"] = ["Sport 24", "Gazzetta"],
        ["BEL"] = ["Het Nieuwsblad + De Gentenaar", "Het Laatste Nieuws", "Sud Presse"],
        ["SUI"] = ["Blick", "Le Matin"],
        ["AUT"] = ["Osterreich", "Die Presse", "Der Standard"],
        ["UKR"] = ["Vysoky Zamok", "Sevodnya", "Ekspres"],
        ["ROM"] = ["Gazeta Sporturilor", "ProSport"],
        ["CRO"] = ["Sportske novosti", "24sata"],
        ["POL"] = ["Fakt", "Super Express", "Gazeta Wyborcza"],
        ["CZE"] = ["Sport", "Blesk", "Metro"],
        ["SCG"] = ["Sportski žurnal", "Sport"],
        ["DEN"] = ["Ekstrabladet", "Berlingske"],
        ["SWE"] = ["Svenska Dagbladet", "Dagens Nyheter"],
        ["NOR"] = ["Aftenposten", "Dagbladet"],
        ["MEX"] = ["mediotiempo", "La Crónica de Hoy"],
        ["BRA"] = ["Globoesporte", "O Dia", "Placar"],
        ["ARG"] = ["Olé", "El Día", "La Razón"],
        ["COL"] = ["El Tiempo", "El Mundo", "El Colombiano"],
        ["CHI"] = ["La Tercera", "El Mercurio"],
        ["URU"] = ["El Pais", "El Observador"],
        ["JPN"] = ["Nikkan Sports", "Chunichi Shimbun", "Kobe Shimbun"],
        ["KOR"] = ["Chosun Ilbo", "JoongAng Ilbo"],
        ["CHN"] = ["Global Times", "People's Daily"],
        ["AUS"] = ["The Australian", "The Sydney Morning Herald"],
        ["EGY"] = ["Al-Ahram", "Al-Masry Al-Youm", "Al Wafd"],
        ["QAT"] = ["Gulf Times", "Al Sharq"],
        ["KSA"] = ["Saudi Times"],
    };

    public static string[]? Of(string countryCode) => ByCountry.GetValueOrDefault(countryCode);
}
