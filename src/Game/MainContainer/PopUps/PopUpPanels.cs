/*
 * Maps enum values to the panels they open, each with its texts, its answers, what follows from
 * them and what stands in the middle. PopUpPage.ShowPopup looks a value up with Find, may put the
 * caller's own deed in place of Agreed, and lets the page read Value and Middle while it builds
 * the question. Deeds, figures and row fillers that the entries name are mostly members of this
 * same static class. One entry serves every opening of its panel, so whatever can change between
 * two openings is given as a function and not as a finished value.
 */
using BrindleCove.Engine;
using UTF;
using static Orvel_Kestrin.POPUPID;
using static Pell_Common.BasePellCommonClass;

namespace Orvel_Kestrin;

/// <summary>The one table of all panels. What a level does with an answer is its own business: here it only hears of it.</summary>
internal static partial class PopUpPanels
{
    /// <summary>
    /// Find takes the first entry whose Ids hold the value, so an id listed twice opens only the
    /// upper one. Enums are equal only if type and number both match, so members of POPUPID and
    /// PopPageID with the same number don't clash. A text of "{0}" shows nothing but Value. The
    /// late quit panel tells what is left: at 70 percent, Value gives 30. A panel without Yes has
    /// only the safe answer, so the referral reward is claimed in Refused, which the close button
    /// and PopUpPage.Close reach as well.
    /// </summary>
    private static readonly PopUpPanel[] all =
    [
        // Leaving
        new("PopUp_QuitGame", "PopUp_QuitGame_Text", EXITCONFORMATIONPANEL) { Yes = "PopUp_QuitGame_Yes", No = "PopUp_QuitGame_No", Agreed = QuitGame, Middle = OtherGame },
        new("PopUp_QuitLevel", "{0}", QUIT_LEVEL_POP_UP) { Yes = "PopUp_QuitLevel_Yes", No = "PopUp_Play", Agreed = QuitLevel, Value = () => WhatStays, Middle = OtherGame },
        new("PopUp_QuitLevel", "PopUp_QuitLevel_Late", QUIT_LEVEL_POP_UP_PROGRESS, QUIT_LEVEL_POP_UP_PROGRESS_70)
        {
            Yes = "PopUp_QuitLevel_Yes", No = "PopUp_Play", Agreed = QuitLevel, Value = () => 100 - LevelProgress, Middle = Progress,
        },

        // Levels that don't open yet
        new("PopUp_Soon", "PopUp_Soon_Text", COMING_SOON_PANEL),
        new("PopUp_Unlock", "PopUp_Unlock_Text", NEXTLEVELUNLOCKPURCHASEPOPUP)
        {
            Yes = "PopUp_Unlock_Yes", No = "PopUp_Later", Agreed = () => Unlock(Data.DeductCoin(), StorePageID.Coin),
            Value = () => ThatLevel, Middle = row => Price(row, StorePageID.Coin, Prices.Level),
        },
        new("PopUp_Unlock", "PopUp_Unlock_Text", RANDOMPURCHASEPOPUP, PURCHASENEXTLEVEL)
        {
            Yes = "PopUp_Unlock_Yes", No = "PopUp_Later", Agreed = () => Unlock(Data.DeductKeys(), StorePageID.Key),
            Value = () => ThatLevel, Middle = row => Price(row, StorePageID.Key, Data.KeysForLockedLevel),
        },
        new("PopUp_Again", "PopUp_Again_Text", LevelQuestion.Again)
            { Yes = "Mini_Again", No = "PopUp_Later", Agreed = () => Data.OpenLevel(Data.gameData.currentLevelForPurchase), Value = () => ThatLevel },
        new("Difficulty", "Difficulty_Text", DifficultyQuestion.Which)
            { Yes = "Difficulty_Expert", No = "Difficulty_Beginner", Agreed = Difficulty.OnDifficultyExpert, Refused = Difficulty.OnDifficultyBeginner },

        new("Mini_NoLives", "Mini_Refill", ToyLimit.Lives) { Value = () => UtilityClass.SecondsToHoursFormat(Data.SecondsToRefill) },
        new("Mini_NoTime", "Mini_Refill", ToyLimit.Time) { Value = () => UtilityClass.SecondsToHoursFormat(Data.SecondsToRefill) },

        // An empty purse
        new("PopUp_Short", "{0}",
            NOT_ENOUGH_COINS, NOT_ENOUGH_COINS_HINT, NOT_ENOUGH_COINS_WALKTHROUGH, NOT_ENOUGH_COINS_BG_HINT, NOT_ENOUGH_COINS_PUZZLE_HINT,
            NOT_ENOUGH_COINS_PUZZLE_SKIP, NOT_ENOUGH_COINS_PUZZLE_WALKTHROUGH, PopPageID.NOT_ENOUGH_COINS, PopUpPageID.NOT_ENOUGH_GOLD_COINS)
            { Yes = "PopUp_Store", Agreed = () => Data.GoToStore(UtilityData.StorePageID), Value = () => WhatIsShort, Middle = WaysToCoins },
        new("PopUp_Short", "PopUp_Short_More",
            PopPageID.CONFIRMATION_PANEL_PUZZLE_SKIP_NEED_SKIP, PopPageID.CONFIRMATION_PANEL_MINI_GAME_SKIP_NEED_SKIP,
            PopPageID.CONFIRMATION_PANEL_SOLVING_SKIP_NEED_SKIP, PopPageID.CONFIRMATION_PANEL_HIDDEN_GAME_SKIP_NEED_SKIP,
            PopUpPageID.PUZZLE_SKIP_NEED_COIN, PopUpPageID.MINI_GAME_SKIP_NEED_COIN, PopUpPageID.SOLVING_SKIP_NEED_COIN, PopUpPageID.HIDDEN_GAME_SKIP_NEED_COIN)
            { Yes = "PopUp_Store", Agreed = () => Data.GoToStore(StorePageID.Coin), Value = () => UtilityData.WatchAdTimesCount },
        new("PopUp_Silver", "PopUp_Silver_Text", EARN_COIN_EXIT, PopUpPageID.EARN_COIN_PUZZLE_CONVERT)
            { Yes = "PopUp_Store", No = "PopUp_Later", Agreed = () => Data.GoToStore(StorePageID.SilverCoin) },

        // Help in a level
        new("PopUp_Hint", "PopUp_Hint_Text", CONFIRMATION_PANEL_HINT, CONFIRMATION_PANEL_BG_HINT, PopPageID.CONFIRMATION_PANEL_HINT, PopUpPageID.LEVEL_HINT)
            { Yes = "PopUp_Hint_Yes", No = "PopUp_Play", Middle = DontAskAgain, Agreed = () => Spend(Data.OnHint) },
        new("Video", "Video_Level", CONFIRMATION_PANEL_WALKTHROUGH, PopPageID.CONFIRMATION_PANEL_WALKTHROUGH, PopUpPageID.LEVEL_VIDEO_PAID)
            { Yes = "Video_Yes", No = "PopUp_Play", Agreed = ShowWalkthrough },
        new("Video", "Video_Level", CONFIRMATION_PANEL_WALKTHROUGH_PAID, PopPageID.CONFIRMATION_PANEL_WALKTHROUGH_PAY, PopUpPageID.LEVEL_VIDEO_PAY)
            { Yes = "Video_Yes", No = "PopUp_Play", Middle = Coins(LEVEL_VIDEO_GOLD_COIN_COUNT), Agreed = PayWalkthrough },
        new("Video", "Video_Puzzle", CONFIRMATION_PANEL_PUZZLE_WALKTHROUGH, PopPageID.CONFIRMATION_PANEL_PUZZLE_VIDEO, PopUpPageID.PUZZLE_VIDEO_PAID)
            { Yes = "Video_Yes", No = "PopUp_Play", Agreed = () => Data.ShowPuzzleVideo?.Invoke() },
        new("Video", "Video_Puzzle", CONFIRMATION_PANEL_PUZZLE_WALKTHROUGH_PAID, PopPageID.CONFIRMATION_PANEL_PUZZLE_VIDEO_PAY, PopUpPageID.PUZZLE_VIDEO_PAY)
            { Yes = "Video_Yes", No = "PopUp_Play", Middle = Coins(LEVEL_PUZZLE_VIDEO_GOLD_COIN_COUNT), Agreed = () => Spend(Data.OnPuzzleVideoPayYes) },
        Hint(LEVEL_PUZZLE_HINT_GOLD_COIN_COUNT, () => Spend(Data.OnPuzzlePaidHintYes),
            CONFIRMATION_PUZZLE_PAID_HINT_PANEL, CONFIRMATION_ONLINE_PUZZLE_HINT_PANEL, PopPageID.CONFIRMATION_PANEL_PUZZLE_PAID_HINT, PopUpPageID.PUZZLE_HINT),
        Hint(LEVEL_MINI_GAME_HINT_GOLD_COIN_COUNT, () => Data.OnMiniGamePaidHintYes?.Invoke(),
            PopPageID.CONFIRMATION_PANEL_MINI_GAME_PAID_HINT, PopUpPageID.MINI_GAME_HINT),
        Hint(LEVEL_HIDDEN_GAME_HINT_GOLD_COIN_COUNT, () => Data.OnHiddenGameHintYes?.Invoke(),
            HIDDEN_GAME_HINT, PopPageID.CONFIRMATION_PANEL_HIDDEN_GAME_HINT, PopUpPageID.HIDDEN_GAME_HINT),
        Skip(LEVEL_PUZZLE_SKIP_GOLD_COIN_COUNT, () => Spend(Data.OnPuzzleSkipYes),
            CONFIRMATION_PANEL_PUZZLE_SKIP, PopPageID.CONFIRMATION_PANEL_PUZZLE_SKIP, PopUpPageID.PUZZLE_SKIP),
        Skip(LEVEL_MINI_GAME_SKIP_GOLD_COIN_COUNT, () => Spend(Data.OnMiniGameSkipYes),
            MINIGAME_SKIP_PANEL, PopPageID.CONFIRMATION_PANEL_MINI_GAME_SKIP, PopUpPageID.MINI_GAME_SKIP),
        Skip(LEVEL_SOLVING_SKIP_GOLD_COIN_COUNT, () => Data.OnSolvingSkipYes?.Invoke(),
            LEVEL_SOLVING_SKIP, PopPageID.CONFIRMATION_PANEL_SOLVING_SKIP, PopUpPageID.SOLVING_SKIP),
        Skip(LEVEL_HIDDEN_GAME_SKIP_GOLD_COIN_COUNT, () => Data.OnHiddenGameSkipYes?.Invoke(),
            HIDDEN_GAME_SKIP, PopPageID.CONFIRMATION_PANEL_HIDDEN_GAME_SKIP, PopUpPageID.HIDDEN_GAME_SKIP),
        Skip(LEVEL_SKIP_GOLD_COIN_COUNT, () => Data.ShowLevelSkip?.Invoke(),
            LEVEL_SKIP_PANEL, LEVEL_SKIP_PANELPAID, PopPageID.CONFIRMATION_PANEL_LEVEL_SKIP),
        Ease(() => Data.OnPuzzleEasyYes?.Invoke(), EASY_PUZZLE_PANEL, PopPageID.CONFIRMATION_PANEL_PUZZLE_EASY, PopUpPageID.PUZZLE_EASY_MODE),
        Ease(() => Data.OnPuzzleMediumYes?.Invoke(), MEDIUM_PUZZLE_PANEL, PopPageID.CONFIRMATION_PANEL_PUZZLE_MEDIUM, PopUpPageID.PUZZLE_MEDIUM_MODE),
        Ease(() => Data.OnMiniGameBuyYes?.Invoke(), MINIGAME_SPECIAL_PANEL, PopPageID.CONFIRMATION_PANEL_MINI_GAME_BUY),
        new("PopUp_Glitter", "PopUp_Glitter_Text", PopPageID.CONFIRMATION_PANEL_GLITTER_TOGGLE, PopUpPageID.LEVELGLITTERPOP)
            { Middle = GlitterSwitch, Refused = UtilityClass.AnalyticsPURCHASE_NO_GLITTER },

        // The player's saves and his account
        new("PopUp_Restore", "PopUp_Restore_Text", CONFIRMATION_CLOUD_LOADING_PANEL)
            { Yes = "PopUp_Restore_Yes", No = "PopUp_Cancel", IsDanger = true, Agreed = () => Data.showConfirmationLoadingCloud?.Invoke() },
        new("PopUp_Backup", "PopUp_Backup_Text", CONFIRMATION_DEVICE_LOADING_PANEL)
            { Yes = "PopUp_Backup_Yes", No = "PopUp_Cancel", IsDanger = true, Agreed = () => Data.showConfirmationLoadingDevice?.Invoke() },
        new("Settings_SignIn", "{0}", LEADERBOARD_PANEL) { Yes = "Settings_SignIn", No = "PopUp_Later", IsTreat = true, Value = () => SignInButton.Meaning },
        new("Account_Whose", "Account_Whose_Text", AccountQuestion.Whose) { Yes = "Account_Whose_Yes", No = "Account_Whose_No", Agreed = GooglePlaySaveManager.JoinAccount },

        // Friends who come by a link
        new("Invite", "{0}", REFFERAL_PANEL)
            { Yes = "Invite", No = "PopUp_Later", IsTreat = true, Value = () => ReferralUIManager.Promise, Agreed = ReferralUIManager.Open },
        new("Invite_Reward", "Invite_Reward_Text", REFFERAL_PANEL_GET_COINS)
        {
            No = "LevelEnd_Take", Refused = ReferralUIManager.ClaimPopUp, Middle = row => Earned(row, StorePageID.Coin, UtilityData.REFERRAL_GIVE_COINS),
            Value = () => UtilityData.REFERRAL_GIVE_COINS / ReferralManager.GetCoinValue,
        },
        new("Invited", "Invited_Text", LinkResult.NeedsProfile) { Yes = "Player_Befriend", No = "PopUp_Later", IsTreat = true, Agreed = ReferralUIManager.OpenFriends },
        new("Invited", "Pell_C_B287", LinkResult.Friends),
        new("Invited", "Invited_Refused", LinkResult.Refused),
        new("Share", "Share_Nowhere", ShareResult.Nowhere),

        // The world outside
        new("PopUp_Offline", "PopUp_Offline_Text", ConnectionTrouble.Offline),
        new("PopUp_Slow", "PopUp_Slow_Text", ConnectionTrouble.Slow),
        new("Settings_SignIn", "Account_Silent", ConnectionTrouble.NoAccount),
        new("Restore", "Account_NoCopy", ConnectionTrouble.NoCopy),
        new("Link", "Link_Copied", LinkTrouble.OnClipboard),
        new("Link", "Share_Nowhere", LinkTrouble.Nowhere),
        new("Disk", "Disk_Full", DiskTrouble.Full),
        new("Disk", "Disk_Closed", DiskTrouble.ReadOnly, DiskTrouble.Forbidden, DiskTrouble.InUse, DiskTrouble.Unknown),
        new("PopUp_Rate", "PopUp_Rate_Text", RATEUSPOP_1, RATEUSPOPUP_2) { Yes = "PopUp_Rate_Yes", No = "PopUp_Later", Agreed = Rate },
        new("PopUp_Rate", "PopUp_Rate_Text", INAPPREVIEW_POPUP)
            { Yes = "PopUp_Rate_Yes", No = "PopUp_Later", Agreed = Review },
        new("PopUp_Update", "PopUp_Update_Text", UPDATE_POP_UP)
            { Yes = "PopUp_Update_Yes", No = "PopUp_Later", Agreed = () => Links.Show(UtilityData.rateUsUrl) },
        new("PopUp_Community", "PopUp_Community_Text", COMMUNITYPAGE) { Middle = CommunityLinks },
        new("PopUp_Games", "PopUp_Games_Text", MORE_GAMES_CONFIRMATION_PANEL) { Yes = "PopUp_Games_Yes", No = "PopUp_Later", Agreed = ShowMoreGames },
        new("PopUp_Games", "PopUp_Games_Text", PROMOTION_GAMES_CONFIRMATION_PANEL)
            { Yes = "PopUp_Games_Yes", No = "PopUp_Later", Agreed = () => Data.OpenPromotionGames?.Invoke() },
    ];

    /// <summary>None for a number without a panel.</summary>
    public static PopUpPanel? Find(Enum id) => Array.Find(all, panel => panel.Ids.Contains(id));

    /// <summary>
    /// Makes the entry for a hint with a price in coins. The price is only shown here, beside what
    /// the player owns; nothing in the entry takes it, so whatever agreed calls has to. The puzzle
    /// hint wraps its delegate in Spend, which reports the coins spent on the level once the help
    /// has been given, while the mini-game and hidden-game hints raise theirs alone and report
    /// nothing from here. The row holds just the price: the tick against further questions belongs
    /// to the level hint, which has an entry of its own. The ids may mix several enums, as each is
    /// compared with its type.
    /// </summary>
    private static PopUpPanel Hint(int price, Action agreed, params Enum[] ids) =>
        new("PopUp_Hint", "PopUp_Hint_Text", ids) { Yes = "PopUp_Hint_Yes", No = "PopUp_Play", Middle = Coins(price), Agreed = agreed };

    /// <summary>
    /// Makes the entry for skipping something at a price in coins. Puzzle and mini-game skips go
    /// through Spend and so report what the level has cost; skips of a solving, a hidden game or a
    /// whole level only raise their delegate. Callers read that delegate inside a lambda, so it is
    /// looked up at the answer and not when the table is built, and a level that subscribes later
    /// is still heard. With no subscriber, a yes closes the panel and skips nothing. The safe
    /// answer has no deed, so refusing only returns to the level.
    /// </summary>
    private static PopUpPanel Skip(int price, Action agreed, params Enum[] ids) =>
        new("PopUp_Skip", "PopUp_Skip_Text", ids) { Yes = "PopUp_Skip_Yes", No = "PopUp_Play", Middle = Coins(price), Agreed = agreed };

    /// <summary>
    /// Makes the entry for a change that is offered without a price: no Middle is set, so PopUpPage
    /// hides the row, and no caller goes through Spend. The easy and medium puzzle modes and the
    /// mini-game purchase share these texts and differ only in ids and in the delegate that they
    /// raise. If ShowPopup is given a deed of its own, that replaces agreed, and the delegate named
    /// in the table isn't raised.
    /// </summary>
    private static PopUpPanel Ease(Action agreed, params Enum[] ids) =>
        new("PopUp_Ease", "PopUp_Ease_Text", ids) { Yes = "PopUp_Ease_Yes", No = "PopUp_Play", Agreed = agreed };
}
