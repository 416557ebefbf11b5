namespace Orvel_Kestrin;

/// <summary>Help that can be had in a toy. Whoever hasn't saved up for it pays with gold coins.</summary>
/// <param name="Text">Key of what it is.</param>
/// <param name="Kind">What is saved up for it, and how much of that it takes.</param>
/// <param name="HasFilm">A newsreel pays for it, too.</param>
/// <param name="Hints">So many hints pay for it, too.</param>
public sealed record ToyHelp(string Text, StorePageID Kind, int Price, int Coins, bool HasFilm = false, int Hints = 0);
