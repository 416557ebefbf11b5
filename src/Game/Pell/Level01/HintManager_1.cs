using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

/// <summary>
/// Hints for Harrow House. As long as the power is out, the lamp decides what can be done, so many of them first lead to where it hangs.
/// </summary>
public sealed class HintManager_1 : LevelHints
{
    private const int Fuse = 35, Bolt = 23, Lamp = 5, ValveWheel = 37;

    public LevelManager_1 levelManager_1 = null!;
    public BaseNumberSolving BG1Solving1Num = null!, Bg4NumSolvnig = null!;
    public SolvingManager BG1Solving2 = null!, BG3InnerSolving = null!, BG3WireSolving = null!, BG4patternSolving1 = null!, BG4CarpatterSolving = null!;

    /// <summary>The player has left the kitchen with the lamp.</summary>
    private bool HasTakenLamp => levelManager_1.Islamp1HasCollected;

    private bool WasInAttic => levelManager_1.liftOn_s[0].OnceOpened;

    protected override void Rules()
    {
        Backgrounds();
        ZoomShots();
        InnerPanels();
        Locks();
        Families();
    }

    // ---- standing in a room

    private void Backgrounds()
    {
        Background[0] =
        [
            P(53).If(1), P(53, 0), P(8, 6), P(2),
            InPlace(58).When(() => !HasTakenLamp && IsAtticDue()),
            Only(() => HasTakenLamp && IsAtticDue(), P(52, 49).If(35), P(151, 149).If(37), P(155, 152).If(65), P(41).If(32), InPlace(16)),
            P(156, 16).If(59), P(57, 55).If(5, 8), P(54).If(57).IfOpen(58, 27), P(54).If(58).IfOpen(155),
            Only(() => !HasTakenLamp && HasFound(ValveWheel) && IsOpen(23), P(11, 9), P(147, 146), P(3, 2), InPlace(21).If(52), InPlace(49)),
            Only(() => !HasTakenLamp && IsDone(37) && IsOpen(151), InPlace(149).If(4), InPlace(2)),
            P(155, 152).If(60).When(() => !HasTakenLamp),
            P(27, 24).If(155).IfOpen(118).When(() => !HasTakenLamp),
            P(145, 12).If(54).IfOpen(118), P(145, 54).IfOpen(118),
            P(23, 21).If(118), P(29, 28).If(118), P(139, 16).If(118), P(134, 16).If(118),
            P(58).If(27, 54).IfOpen(118),
            Current.When(() => (IsDone(118) || IsOpen(27)) && (IsOpen(139) || IsOpen(134))),
            InPlace(157),
        ];
        Background[1] =
        [
            InPlace(66).If(156, 63, 155, 32, 30).Having(ValveWheel),
            Current.When(() => GetCurrentHintInOrder() is not { UniqueID: 59 }),
            InPlace(59).If(58), InPlace(66),
        ];
        Background[2] =
        [
            P(67, 123).If(54), InPlace(123).If(59),
            Only(() => AreDone(117, 94) && IsOpen(103),
                Current.If(35).IfOpen(97), P(51, 49).If(35), Current.If(35, 145, 3).IfOpen(95), Current.If(35, 145, 3).IfOpen(96),
                Current.If(35, 145, 3, 32, 41), InPlace(41).If(35, 145, 3, 32), P(158), InPlace(123)),
            P(139, 123).If(118).IfOpen(134),
            Current.IfOpen(139).If(143), Current.IfOpen(139, 134), P(139, 124), Current.IfOpen(134),
            P(23, 123), Current.If(143), InPlace(124),
        ];
        Background[3] = [Current.IfOpen(134), Current.IfOpen(139), InPlace(140)];
        Background[4] = [P(141), Current.If(134), InPlace(144)];
    }

    /// <summary>The lift is free, and things for the kitchen still lie upstairs.</summary>
    private bool IsAtticDue() => IsDone(15) && !(AreDone(32, 65, 35) && HasFound(ValveWheel));

    // ---- in a close-up of the scene

    private void ZoomShots()
    {
        ZoomShot[16] = [Only(() => AreDone(118, 35, 155, 63, 30), P(19, 18), Redirect(142).If(134), InPlace(20)), InPlace(17)];
        ZoomShot[21] =
        [
            R(11, 9), P(147, 146), R(13, 12), R(15, 14), Only(() => !HasFound(ValveWheel), R(58)), P(22), Only(() => IsOpen(35), R(58)),
            R(3, 2), P(52, 49), P(23),
        ];
        ZoomShot[24] =
        [
            R(13, 12), R(15, 14), P(40, 38).If(33), R(4, 2), P(151, 149).If(37), P(155, 152).If(65), R(58).IfOpen(155), P(25), InPlace(26),
        ];
        ZoomShot[68] = ZoomShot[164] = [P(164), Usual];
        ZoomShot[93] =
        [
            R(70, 69), R(73, 71), R(75, 74), R(78, 76), P(83, 81), R(86, 84), R(80, 79), P(92, 87), P(94),
            R(105, 104), R(107, 106), P(110, 108), R(113, 111), P(116, 114), P(117),
            P(161), R(158).IfOpen(30), P(97), Only(() => Holds(Fuse, 0), P(95), P(96)), Only(() => Holds(Fuse, 1), P(96), P(95)),
            R(158).IfOpen(3), R(158).IfOpen(35), R(158).IfOpen(145), InPlace(98).If(51), InPlace(49),
        ];
        ZoomShot[98] = [.. FitWires, Usual.If(32, 41), InPlace(41).If(32), Redirect(31).If(158), Redirect(158)];
        ZoomShot[118] = [P(119), P(120), P(121), P(122)];
        ZoomShot[127] = [R(126, 125), InPlace(128)];
        ZoomShot[135] = [P(160), P(159), Usual.If(63), Redirect(47)];
        ZoomShot[142] =
        [
            Only(() => IsDone(118), R(29, 28), R(19, 16), R(63, 47), InPlace(143).If(134), Do(() => LookFrom(140))),
            Only(() => (IsDone(94) || IsDone(117)) && AreDone(145, 3, 30, 35, 32), Redirect(58).If(54), Do(LookInCellar).IfOpen(59), Redirect(156)),
            Only(() => (IsDone(94) || IsDone(117)) && AreDone(145, 3),
                Redirect(158).If(67), Redirect(59).If(54), R(59), R(30), InPlace(34).If(32), Redirect(31)),
            Only(() => IsDone(94) || IsDone(117), Redirect(158).If(67), Redirect(156).If(59), R(54), Redirect(2).If(145), Redirect(12)),
            Redirect(58).If(54), Redirect(156).If(59), R(67), Do(LookInCellar),
        ];

        DirectCollect[2] = [P(5), P(4), P(3), CloseButton];
        DirectCollect[12] = [P(13), P(145), CloseButton];
        DirectCollect[31] = [P(32), P(33), CloseButton];

        Inventory[112] = [R(105, 104), R(107, 106), P(110, 108), InPlace(112)];
        Inventory[62] = [R(33, 31), P(40, 38), InPlace(62)];
    }

    private static Rule[] FitWires => [P(99).Having(39), P(100).Having(38), P(101).Having(41), P(102).Having(40)];

    /// <summary>Goes to the room of a hint and shows what comes next there.</summary>
    private void LookFrom(int hint)
    {
        GoTo(hint);
        ShowPopUpHint(GetCurrentHintInOrder(), true);
    }

    /// <summary>What lies in the bar can be looked at in the garage as well.</summary>
    private void LookInCellar()
    {
        GoTo(123);
        if (GetCurrentHintInOrder() is not { UniqueID: 81 or 87 or 108 or 114 } thing)
        {
            ShowPopUpHint(GetCurrentHintInOrder(), true);
            return;
        }
        GoTo(141);
        ShowPopUpHint(thing);
    }

    private void GoTo(int hint)
    {
        IsRedirect = true;
        ChangeBGIfNeeded(GetHintClueObject(hint)!);
    }

    // ---- looking at something from the bar

    private void InnerPanels()
    {
        InnerPanel[49] = [R(3, 2), P(50), P(51), Usual.If(52), InPlace(52)];
        InnerPanel[55] = [R(5, 2), P(56), InPlace(57)];
        InnerPanel[81] = [.. CarryLampDown(73), R(67).IfOpen(73), R(73, 71), P(82), P(83)];
        InnerPanel[87] =
        [
            Only(() => Holds(Bolt, 0) || Holds(Bolt, 1) || Holds(Bolt, 2), P(88), P(89), P(90)),
            R(70, 69).If(67), R(73, 71).If(67), R(75, 74).If(67), R(78, 76).If(67), .. CarryLampDown(86),
            R(67).If(158).IfOpen(73, 75), P(83, 81), R(67).If(158).IfOpen(86), R(86, 84).If(67), P(91), P(92),
        ];
        InnerPanel[108] = [R(105, 104).If(67), .. CarryLampDown(105), R(105, 67), P(109), InPlace(110)];
        InnerPanel[128] = [R(127), P(129), R(63, 47), Redirect(137).If(136), Redirect(135)];
        InnerPanel[146] =
        [
            P(147), R(15, 54).IfOpen(54), R(13, 54).IfOpen(54), R(13, 12), R(15, 14),
            Only(() => !HasFound(ValveWheel),
                R(158).If(67).When(() => Hub.CurrentBGIndex == 2),
                Only(() => Hub.CurrentBGIndex is 1 or 2, R(58), Redirect(47).If(59), Redirect(59)),
                Only(() => Hub.CurrentBGIndex == 0 && WasInAttic, R(58), Redirect(158).If(67), Redirect(47).If(59), Redirect(59)),
                Only(() => !WasInAttic, Redirect(16).If(58), Redirect(58))),
            Only(() => IsOpen(35),
                R(158).If(67).When(() => Hub.CurrentBGIndex == 2),
                R(58).When(() => Hub.CurrentBGIndex is 0 or 2), Redirect(34).If(59), Redirect(59)),
            R(3, 2), P(52, 49), Redirect(21).If(54), Redirect(21).If(118), R(156), R(158).If(67), Redirect(54),
        ];
        InnerPanel[149] = [R(4, 2), P(150), P(151)];
        InnerPanel[152] = [R(37, 36), R(4, 2), P(151, 149), P(153), P(154), InPlace(155)];
    }

    /// <summary>Something in the cellar is needed, and the lamp hangs in the kitchen or in the attic.</summary>
    private Rule[] CarryLampDown(int needed) =>
    [
        Only(() => IsDone(54) && IsOpen(needed), R(58), R(67)),
        Only(() => IsDone(59) && IsOpen(needed), R(156), R(67)),
    ];

    // ---- locks

    private void Locks()
    {
        HelpWith(1, BG1Solving1Num, page: 0, R(29, 28));
        HelpWith(2, BG1Solving2);
        HelpWith(3, BG3InnerSolving);
        HelpWith(4, BG3WireSolving, Only(() => levelManager_1.wiredragcount < 4, [.. FitWires, R(32, 31).If(158), R(32, 158), P(41)]));
        HelpWith(5, BG4patternSolving1);
        HelpWith(6, BG4CarpatterSolving);
        HelpWith(7, Bg4NumSolvnig, page: 11, R(126, 125), R(127), P(130, 128));
    }

    private void Families()
    {
        Siblings(2, [3, 4, 5], () => CompleteGivenHints(2));
        Siblings(12, [13, 145], () => CompleteGivenHints(12));
        Siblings(31, [32, 33], () => CompleteGivenHints(31));
        Siblings(41, [43, 44, 45, 46], () => CompleteGivenHints(41));
        Siblings(118, [119, 120, 121, 122], () => CompleteGivenHints(118));
        Siblings(21, [22]);
        Siblings(24, [25]);
        Siblings(55, [56]);
        Siblings(60, [148]);
        Siblings(81, [82]);
        Siblings(87, [88, 89, 90]);
        Siblings(93, [94, 95, 96, 97, 117, 161]);
        Siblings(98, [99, 100, 101, 102]);
        Siblings(108, [109]);
        Siblings(114, [115]);
        Siblings(135, [159, 160]);
        Siblings(137, [136]);
        Siblings(146, [147]);
        Siblings(152, [153, 154]);
    }

    // ---- showing

    protected override void ShowHint()
    {
        if (!levelManager_1.IsAllDone)
            base.ShowHint();
    }

    // A lamp that hangs in another room must be fetched first.
    protected override void OnShowHintTypeInventory(HintClueObjects clue)
    {
        if (clue.InventoryObjectUniqueID == Lamp && levelManager_1.HintToTakeLamp is { } takeLamp)
            ShowPopUpHint(GetHintClueObject(takeLamp), true);
        else
            base.OnShowHintTypeInventory(clue);
    }
}
