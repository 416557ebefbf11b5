/*
 * Puts the records room together: Records lays out the plain areas, then calls the methods that
 * set up each puzzle. The order counts, because RollingShelf needs the gap and the box that two
 * earlier calls return, and shows them once the shelf has rolled aside.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
        records.Area("trolley of files", 690, 860, 300, 180).Says("Pell_L7_FileTrolley");
        var shelf = SKRectI.Create(800, 236, 344, 620);
        // Shares its rectangle with the area made next; that one goes to AtSteelBox as the shelf
        // still without April.
        records.Area("shelf of films, April found", shelf).Says("Pell_L7_AprilFound");
        var lacksApril = records.Area("shelf of films", shelf).Says("Pell_L7_FilmShelf");
        TapDecoration(records.Part(RecordsRoom.Ladder).Says("Pell_L7_Ladder"), ShakeEffect.ShakeRotation,
            InterfaceSounds.WoodKnock);
        var (gap, box) = (ColumnCardInTheGap(), AtSteelBox(lacksApril));
        RollingShelf(gap, box);
        records.Part(RecordsRoom.ClerksDesk);
        RowCardOnTheDesk();
        AtHatch();
        RoundGlass();
    }

    private void RollingShelf(Thing gap, Thing box)
    {
        var (shelf, wheel) = (records.Part(RecordsRoom.RollingShelf), records.Part(RecordsRoom.ShelfWheel));
        var (shelfAside, wheelAside) = (Aside(RecordsRoom.RollingShelf), Aside(RecordsRoom.ShelfWheel));
        var onRails = records.Area("shelf on rails", 560, 236, 236, 620).Says(Line(37));
        shelfWheel = records.Area("wheel of the shelves", (int)RecordsRoom.Wheel.X - 74, (int)RecordsRoom.Wheel.Y - 74, 148, 148);
        // The clip slides shelf and wheel left by Way between 0.3 and 2.1 s. Afterwards the moving
        // pair is hidden and a second pair, already standing at the end position, takes over, so
        // both must use the same Way.
        var roll = StepsOn(29, records.Group("shelves")).Click(shelfWheel).Sounds(ClinicSounds.ShelvesRoll).Plays(2.2f, clip =>
        {
            foreach (var thing in new[] { shelf, wheel })
                clip.Shift(thing, -RecordsRoom.Way, 0, 0.3f, 2.1f, Ease.InOutSine);
            clip.Turn(wheel, 300, 0, 2.1f, Ease.InOutSine);
        }).Hides(shelfWheel, onRails, shelf, wheel).Shows(shelfAside, wheelAside, gap, box);
        roll.Completed.Calls(script.BG4DialougePanelOn);

        Thing Aside(Painting part) => records.Part(part, part.Place.X - RecordsRoom.Way, part.Place.Y).Hidden();
    }
}
