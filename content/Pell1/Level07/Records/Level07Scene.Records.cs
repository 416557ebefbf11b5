using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level07.Boards;
using BrindleCove.Content.Pell1.Level07.Rooms;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

// The records room: films behind signs, and tubes that carry them to a round glass.
public sealed partial class Level07Scene
{
    private Thing shelfWheel = null!, sleeve = null!, back = null!, tubes = null!;
    private Solving signsLock = null!;

    private void Records()
    {
        Dust(records, 300, 100, 1300, 700);
        records.Area("drawers", 216, 110, 340, 600).Says("Pell_L7_Drawers");
        records.Area("shelf of films", 800, 236, 344, 620).Says("Pell_L7_FilmShelf");
        TapDecoration(records.Part(Level07Paintings.Ladder).Says("Pell_L7_Ladder"), ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        var (gap, box) = (ColumnCardInTheGap(), SteelBox());
        RollingShelf(gap, box);
        records.Part(Level07Paintings.ClerksDesk);
        RowCardOnTheDesk();
        Hatch();
    }

    private void RollingShelf(Thing gap, Thing box)
    {
        var (shelf, wheel) = (records.Part(Level07Paintings.RollingShelf), records.Part(Level07Paintings.ShelfWheel));
        var (shelfAside, wheelAside) = (Aside(Level07Paintings.RollingShelf), Aside(Level07Paintings.ShelfWheel));
        var onRails = records.Area("shelf on rails", 560, 236, 236, 620).Says(Line(37));
        shelfWheel = records.Area("wheel of the shelves", (int)RecordsRoom.Wheel.X - 74, (int)RecordsRoom.Wheel.Y - 74, 148, 148);
        var roll = Sequence(29, records.Group("shelves")).Click(shelfWheel).Sounds(ClinicSounds.ShelvesRoll).Plays(2.2f, clip =>
        {
            foreach (var thing in new[] { shelf, wheel })
                clip.Move(thing.Object, thing.Object.Box!.Offset - new Vector2(RecordsRoom.Way, 0), 0.3f, 2.1f, Ease.InOutSine);
            clip.Turn(wheel.Object, 300, 0, 2.1f, Ease.InOutSine);
        }).Hides(shelfWheel, onRails, shelf, wheel).Shows(shelfAside, wheelAside, gap, box);
        roll.Completed.Calls(script.BG4DialougePanelOn);

        Thing Aside(Painting part) => records.Part(part, part.Place.X - RecordsRoom.Way, part.Place.Y).Hidden();
    }

    private ZoomShot ColumnCardInTheGap()
    {
        var card = records.Part(Level07Paintings.ColumnCardInTheGap);
        var gap = ZoomShot(28, records.Area("gap between the shelves", 570, 240, 220, 300).Hidden(), Level07Paintings.Gap);
        gap.Collectable(ColumnCard, Level07Paintings.GapColumnCard).Hides(card);
        var panel = InnerPanel(7, ColumnCard, Level07Paintings.Velvet);
        panel.Part(Level07Paintings.ColumnCardSigns);
        back = panel.Part(Level07Paintings.ColumnCardFront).Touchable();
        Sequence(22, panel).Click(back).Sounds(HouseSounds.Paper).Plays(0.4f, clip => clip.Vanish(back)).Hides(back).Started.Calls(script.ClueIntBG42);
        return gap;
    }

    private void RowCardOnTheDesk()
    {
        var card = records.Part(Level07Paintings.RowCardOnTheDesk);
        TapDecoration(records.Part(Level07Paintings.Stamp).Says("Pell_L7_Stamp"), ShakeEffect.ShakeScale, InterfaceSounds.WoodKnock);
        records.Area("tidy desk", 208, 690, 290, 240).Says("Pell_L7_DeskDone");
        var desk = ZoomShot(22, records.Area("clerk's desk", 208, 690, 290, 240), Level07Paintings.ClerkDesk);
        desk.Area("stamp from near", 1040, 180, 180, 260).Says("Pell_L7_Stamp");
        desk.Area("pencil beside the blotter", 40, 440, 180, 220).Says("Pell_L7_ClerksPencil");
        desk.Collectable(RowCard, Level07Paintings.DeskRowCard).Hides(card);
        var panel = InnerPanel(6, RowCard, Level07Paintings.Velvet);
        panel.Part(Level07Paintings.RowCardSigns);
        sleeve = panel.Part(Level07Paintings.RowCardSleeve).Touchable();
        Sequence(23, panel).Click(sleeve).Sounds(HouseSounds.Paper).Plays(0.5f, clip => clip.Move(sleeve.Object, sleeve.Object.Box!.Offset - new Vector2(500, 0)).Vanish(sleeve, 0.2f)).Hides(sleeve).Started.Calls(script.ClueIntBG41);
    }

    private ZoomShot SteelBox()
    {
        var box = ZoomShot(24, records.Area("steel box", 580, 552, 206, 196).Hidden(), Level07Paintings.SteelBox);
        var open = Sequence(24, box);
        var empty = records.Part(Level07Paintings.SteelBoxEmpty).Hidden();
        var film = box.Collectable(Film, Level07Paintings.BoxFilm).Hidden();
        var (lid, solved) = (box.Part(Level07Paintings.BoxLid), box.Part(Level07Paintings.BoxLidSolved).Hidden());
        var square = ZoomShot(23, box.Area("nine signs", 230, 60, 800, 740), Level07Paintings.SteelBox);
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(1.4f, clip => clip.Appear(solved, until: 0).Vanish(lid, until: 0).Appear(film, until: 0.1f).Vanish(solved, 0.7f)).Hides(lid, solved, square).Shows(film, empty);
        signsLock = Riddle(7, square, new SignsBoard(), tips: 14);
        signsLock.Manager.OnSolvingCompleted.Calls(script.BoxSolvingOpen);
        square.Opened.Calls(script.TellHowSignsMove);
        script.SolvingBg4Custom = signsLock.Manager;
        script.SolvingBG4Text = square.Area("who sits where", 180, 20, 900, 820).Says(Line(26)).Object;
        return box;
    }

    private void Hatch()
    {
        var fed = records.Part(Level07Paintings.HatchFed).Hidden();
        var place = SKRectI.Create(1180, 550, 136, 160);
        records.Area("hatch, fed", place).Says("Pell_L7_HatchFed");
        var hatch = ZoomShot(25, records.Area("tube hatch", place), Level07Paintings.Hatch);
        var feed = Sequence(25, hatch);
        var film = hatch.Part(Level07Paintings.HatchFilm).Hidden();
        var capsule = hatch.Part(Level07Paintings.HatchCapsule).Hidden();
        tubes = hatch.Area("capsule in its tube", 250, 100, 760, 640).Hidden();
        feed.Drop(Film, CloseUps.Hatch.Mouth).Says(Line(22)).Sounds(ClinicSounds.Gulp).Plays(1.3f, clip => clip.Appear(film, until: 0.2f).Scale(film.Object, 0.3f, 0.3f, 0.8f, Ease.InQuad).Vanish(film, 0.6f, 0.8f).Appear(capsule, 0.8f))
            .Shows(capsule, tubes, fed).Completed.Calls(Hub.ShowAlphaText, "Pell_L7_Capsule");
        var flight = Puzzle(2, tubes, Level07Paintings.Hatch, new TubesBoard()).Allows(moves: 20).Tips("Pell_L7_Hint_Tubes", "Pell_L7_Hint_Tubes_2");
        flight.Says(flight.Manager.OnPuzzleOpened, "Pell_L7_Hint_Tubes").Manager.OnPuzzleCompleted.Calls(script.OnPuzzleCompletedBG4);
        script.FilmArrived.Hides(hatch, tubes);
    }
}
