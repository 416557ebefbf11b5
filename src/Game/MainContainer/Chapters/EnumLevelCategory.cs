namespace Orvel_Kestrin;

/// <summary>The chapters. A value's name is the chapter's save folder and the prefix of its fields in the level table.</summary>
public enum EnumLevelCategory
{
    Pell1, Pell2, Pell3, Pell4, Pell5, Pell6, Pell7, Pell8, Pell9, Pell10,
    Pell11, Pell12, Pell13, Pell14, Pell15, Pell16, Pell17, Pell18, Pell19, Pell20,
    Pell21, Pell22, Pell23, Pell24, Pell25, Pell26, Pell27, Pell28, Pell29, Pell30,
    Pell31, Pell32, Pell33, Pell34, Pell35, Pell36, Pell37, Pell38, Pell39, Pell40,
    Pell41, Pell42, Pell43, Pell44, Pell45, Pell46, Pell47, Pell48, Pell49, Pell50,
    Pell51,
}
