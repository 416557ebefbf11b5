/*
 * Builds the chain of finds that ends in the jab. The figures go to their places in the doll's
 * house, the revolving doors puzzle follows, and the cupboard then gives the chest with the drops.
 * The steriliser turns the needle into a clean one, and the tray joins drops, clean needle and
 * cotton into the jab. Items carry the progress from one method to the next, while the script is
 * handed the objects of the game.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

// The medicine: blue drops behind Father's game, a boiled needle, cotton wool.
public sealed partial class Level02Scene
{
    /// <summary>
    /// Null until DollsHouseWithGame has run, so nothing may read it earlier.
    /// </summary>
    private Puzzle doors = null!;

    private void DollsHouseWithGame()
    {
        var house = ZoomShot(33, surgery.Area("doll's house", 1448, 400, 226, 330), DollsHouse.Ground);
        house.Opened.Calls(script.DollsHouseOpened);
        var steps = Sequence(19, house);
        var rest = house.Area("what stays in the cupboard", 230, 240, 800, 460).Says(Line(76)).Hidden();
        var chest = house.Collectable(Chest, DollsHouse.Chest).Hidden();
        var shut = house.Part(DollsHouse.Shut);
        var hospital = house.Group("figures of the game");
        // ToList matters: a lazy query would add the parts again at each pass. The list runs
        // parallel to GamePlaces.Figures, since dropping figure i in the close-up also shows
        // figures[i] in the house, so both need the same order.
        var figures = DollsHouse.Figures.Select(figure => hospital.Part(figure).Hidden()).ToList();
        var won = hospital.Part(DollsHouse.Won).Hidden();
        var places = ZoomShot(34, house.Area("game", 410, 390, 440, 360), GamePlaces.Ground);
        // Same rectangle as the area of the close-up above. That one leads to placing the figures,
        // this one to the puzzle, and the script receives both as its two open buttons.
        var ready = house.Area("game with its figures", 410, 390, 440, 360).Hidden();
        // The chest is shown at once, and the closed front and the game fade from 0.4, so it comes
        // into view behind them. Hiding ready as well takes away the way back into the puzzle.
        steps.Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(0.9f, clip => clip.Show(chest.Holder.Object).Vanish(shut, 0.4f).Vanish(hospital, 0.4f)).Hides(shut, hospital, ready).Shows(rest, chest);

        var drops = Sequence(31, places);
        for (var i = 0; i < GamePlaces.Figures.Count; i++)
        {
            var figure = places.Part(GamePlaces.Figures[i]).Hidden();
            // The saved names count from one: i = 0 writes PuzzlePiece1. Changing them would part
            // existing saves from their pieces.
            drops.Drop(Figure, GamePlaces.Figures[i]).Says(Line(39)).Sounds(InterfaceSounds.WoodKnock).Plays(0.4f, clip => clip.Appear(figure)).Shows(figure, figures[i])
                .Started.Calls(Hub.AddCustomStringToSaveData, $"PuzzlePiece{i + 1}").Calls(script.PuzzlePiecesDrop);
        }
        var board = new RevolvingDoors();
        doors = Puzzle(2, ready, ReceptionBehind, board).Tips("Pell_L2_Hint_Doors", "Pell_L2_Hint_Doors_2", TipPages.DoorsFree, TipPages.DoorsPaid);
        // Board is filled in by RevolvingDoors.Arrange, so this cannot move above the Puzzle call
        // that takes the design.
        doors.Says(board.Board.Blocked, Line(79));
        doors.Manager.HintUniqueID = 171;
        doors.Manager.OnPuzzleCompleted.Calls(script.Puzzle2Completed);
        (script.puzzle_2, script.PuzzleZoomOpenButton) = (doors.Manager, places.Trigger.Object);
        (script.PuzzleOpenButton, script.OnTheirPlaces, script.InTheHospital) = ([ready.Object], [.. figures.Select(figure => figure.Object)], won.Object);

        Empties(Chest, Container(12, Chest, ChestPanel.Ground).Collectable(Drops, ChestPanel.Drops));
    }

    private static Painting ReceptionBehind => ToolboxLock.Ground;

    private void ThingsOnTheTrolley()
    {
        Steriliser();
        surgery.Collectable(Tray, Level02Paintings.SurgeryTray);
        surgery.Collectable(Cotton, Level02Paintings.SurgeryCotton);
        surgery.Collectable(Needle, Level02Paintings.SurgeryNeedle);
        TrayWithSyringe();
    }

    private void Steriliser()
    {
        var steriliser = ZoomShot(36, surgery.Area("steriliser", 1276, 560, 136, 100), CloseUps.Steriliser.Ground);
        var steps = Sequence(33, steriliser);
        var needle = steriliser.Part(CloseUps.Steriliser.Needle).Hidden();
        var clean = steriliser.Collectable(CleanNeedle, CloseUps.Steriliser.CleanNeedle).Hidden();
        var steam = steriliser.Part(CloseUps.Steriliser.Steam);
        // At rest the steam is at 0.7, which leaves room for the clip to thicken it to 1.
        steam.Object.Get<Engine.Image>()!.Opacity = 0.7f;
        // The needle lands where the clean one will lie. It shows by 0.3, the steam thickens from
        // 0.4 to 1, and from 1.3 the clean needle fades in on the same spot while the old one
        // goes.
        steps.Drop(Needle, CloseUps.Steriliser.CleanNeedle).Says(Line(40)).Sounds(HouseSounds.WaterDrop)
            .Plays(1.8f, clip => clip.Appear(needle, until: 0.3f).Fade(steam.Object, 1, 0.4f, 1).Vanish(needle, 1.3f, 1.6f).Appear(clean, 1.3f)).Shows(clean);
    }

    private void TrayWithSyringe()
    {
        // The unboiled needle gets the same refusal 6 here and in the needle step below, so both
        // ways of trying it sound alike.
        NotTogether(Tray, Needle, Refusal(6));
        var tray = Container(13, Tray, TrayPanel.Ground);
        var steps = Sequence(34, tray, inOrder: true);
        var empty = tray.Part(TrayPanel.Empty);
        var full = tray.Part(TrayPanel.Full).Hidden();
        var tip = tray.Part(TrayPanel.Tip).Hidden();
        var cotton = tray.Part(TrayPanel.Cotton).Hidden();
        var jab = Empties(Tray, tray.Collectable(Jab, TrayPanel.Jab).Hidden());
        steps.Drop(Drops, TrayPanel.Empty).Later().Says(Line(41)).SaysFirst(Line(41)).Sounds(HouseSounds.WaterDrop)
            .Plays(0.9f, clip => clip.Vanish(empty, 0.3f).Appear(full)).Hides(empty).Shows(full).ThenNext();
        // The target is still the painting of the empty syringe, though the first step has hidden
        // that part: the painting gives the place, not the part.
        steps.Drop(CleanNeedle, TrayPanel.Empty).Says(Line(42)).SaysFirst(Line(42)).Refuses(Refusal(6), Needle).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(tip)).Shows(tip).ThenNext();
        // The cotton is there by 0.4. From 0.5 the filled syringe and its tip fade out while the
        // finished jab fades in, so the two pieces become one item.
        steps.Drop(Cotton, TrayPanel.Cotton).Says(Line(42)).SaysFirst(Line(42)).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Appear(cotton, until: 0.4f).Vanish(full, 0.5f).Vanish(tip, 0.5f).Appear(jab, 0.5f)).Hides(full, tip).Shows(cotton, jab);
    }
}
