using static Pell_Common.BasePellCommonClass;

namespace Orvel_Kestrin;

/// <summary>Help that can be had in a toy. Whoever hasn't saved up for it pays with gold coins.</summary>
/// <param name="Text">Key of what it is.</param>
/// <param name="Kind">What is saved up for it, and how much of that it takes.</param>
/// <param name="HasFilm">A newsreel pays for it, too.</param>
public sealed record ToyHelp(string Text, StorePageID Kind, int Price, int Coins, bool HasFilm = false)
{
    public static readonly ToyHelp
        Hint = new("Mini_Hint", StorePageID.Hint, LEVEL_HINT_COUNT, LEVEL_HINT_GOLD_COIN_COUNT, HasFilm: true),
        Turns = new("Mini_MoreMoves", StorePageID.Hint, LEVEL_HINT_COUNT, LEVEL_MINI_GAME_OUT_OF_MOVES_USE_GOLD_COIN_COUNT, HasFilm: true),
        Solution = new("Mini_Help_Solution", StorePageID.Video, LEVEL_PUZZLE_VIDEO_COUNT, LEVEL_VIDEO_GOLD_COIN_COUNT),
        Skip = new("Mini_Help_Skip", StorePageID.Skip, LEVEL_MINI_GAME_SKIP_COUNT, LEVEL_MINI_GAME_SKIP_GOLD_COIN_COUNT);
}
