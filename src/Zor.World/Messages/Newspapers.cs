namespace Zor.World;

/// <summary>The newspapers of each country, which are named as the source of news. None is named after a weekday, since news comes every day.</summary>
public static class Newspapers
{
    // csharpier-ignore
    private static readonly Dictionary<string, string[]> ByCountry = new()
    {
        ["ENG"] = ["The Morning Whistle", "The Daily Touchline", "The Evening Terrace", "The Corner Post", "The Northern Kick-Off"],
        ["IRL"] = ["The Liffey Post"],
        ["FRA"] = ["Le Onzième Homme", "Foot du Matin", "Le Courrier des Tribunes"],
        ["ESP"] = ["El Banderín", "Tarde de Estadio", "La Voz del Graderío", "El Balón de Hoy"],
        ["GER"] = ["Neue Kurvenzeitung", "Anstoßblatt", "Die Strafraumpost"],
        ["USA"] = ["The Hudson Matchday", "American Touchline", "The Lakeside Ledger"],
        ["ITA"] = ["Il Calcio di Sera", "La Voce della Curva", "L’Eco del Dischetto"],
        ["NED"] = ["De Hoekvlag", "Het Ochtendveld"],
        ["POR"] = ["O Apito da Manhã", "Relvado Diário", "A Bancada Nova"],
        ["RUS"] = ["Utro na Stadione", "Vtoroy Taim", "Nevskiy Myach"],
        ["SCO"] = ["The Clyde Whistle", "The Highland Terrace", "The Saltire Matchday"],
        ["TUR"] = ["Tribün Postası", "Son Düdük", "Yeşil Saha Haber"],
        ["GRE"] = ["Proti Kerkida", "Teleftaio Sfyrigma"],
        ["BEL"] = ["Het Scheldeblad", "De Volle Tribune", "Le Coup de Sifflet"],
        ["SUI"] = ["Alpenanstoss", "La Feuille du Léman"],
        ["AUT"] = ["Das Donaublatt", "Die Neue Tribüne", "Der Schlusspfiff"],
        ["UKR"] = ["Tretii Taim", "Vechirnia Trybuna", "Zolotyi Miach"],
        ["ROM"] = ["Ecoul Tribunei", "Fluierul de Seară"],
        ["CRO"] = ["Jadranska tribina", "Zadnji zvižduk"],
        ["POL"] = ["Poranny Gwizdek", "Trybuna Kibica", "Nowe Boisko"],
        ["CZE"] = ["Ranní tribuna", "Poločas", "Modrý míč"],
        ["SCG"] = ["Dunavska tribina", "Drugo poluvreme"],
        ["DEN"] = ["Hjørneflaget", "Sidste Fløjt"],
        ["SWE"] = ["Läktarbladet", "Morgonbollen"],
        ["NOR"] = ["Fjordsporten", "Siste Fløyte"],
        ["MEX"] = ["El Silbatazo Diario", "La Tribuna del Valle"],
        ["BRA"] = ["Arquibancada Diária", "Bola na Praça", "Apito das Dez"],
        ["ARG"] = ["El Alambrado", "La Popular del Barrio", "Tiempo Cumplido"],
        ["COL"] = ["El Cafetal Deportivo", "Gol Andino", "La Cancha Diaria"],
        ["CHI"] = ["La Cancha Austral", "El Volante del Sur"],
        ["URU"] = ["La Rambla Deportiva", "El Tablón Oriental"],
        ["JPN"] = ["Aozora Sports", "Minato Shimbun", "Kitakaze Football"],
        ["KOR"] = ["Saebyeok Sports", "Namsan Ilbo"],
        ["CHN"] = ["River City Sports", "Green Pitch Daily"],
        ["AUS"] = ["The Southern Whistle", "The Harbour Matchday"],
        ["EGY"] = ["Al-Mudarraj", "Sabah Al-Malaab", "Al-Saffara"],
        ["QAT"] = ["Pearl Coast Sports", "Al-Marma"],
        ["KSA"] = ["Najd Sports"],
    };

    public static string[]? Of(string countryCode) => ByCountry.GetValueOrDefault(countryCode);
}
