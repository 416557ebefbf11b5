/*
 * Plays the tool cage from its dusty window to its emptied shelves. AtToolCage wires ordered
 * steps: a click clears dust and spider, oil frees the rusty columns and uncovers the footprints
 * lock, and then the lock gives way to the search area. CageWindow paints the close-up and its
 * loose pieces, FootprintsBoard paints and arranges the turning columns, and ToolCage builds the
 * crowded place that is searched. Window and board share ToolCage.Ground as their backdrop, and
 * CageWindow takes its frame and column positions from FootprintsBoard.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_25;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>
    /// Both fields are set in AtToolCage and are null until then, so whatever else in the scene
    /// uses them has to run after it.
    /// </summary>
    private Thing search = null!;
    private Solving footprints = null!;

    /// <summary>Whoever can tell whose feet those were opens the cage.</summary>
    private void AtToolCage()
    {
        var (far, dustAfar, borrowed) = (bay.Part(BayRoom.Grille), bay.Part(BayRoom.DustOnGrille), bay.Part(BayRoom.Borrowed).Says("Pell_L25_Bay_Borrowed").Hidden());
        var shelves = bay.Part(BayRoom.InTheCage, 1650, 331).Hidden();
        var window = ZoomShot(3, bay.Area("ventilation window", BayRoom.WindowAt), CageWindow.Ground);
        window.Trigger.SaysAfterwards("Pell_L25_Bay_Cage");
        var open = StepsIn(2, window, inOrder: true);
        // Hidden until the last step of the window, so that nobody can search through closed
        // columns.
        search = window.Area("tool cage", 150, 90, 960, 650).Hidden();
        footprints = Lock(1, window, new FootprintsBoard(), script.SolvingBg_1Completed, tips: 0);
        footprints.Hidden();
        var (rusty, dust) = (window.Part(FootprintsBoard.Rusty), window.Part(CageWindow.Dust));
        var spider = window.Framed("a spider at home", CageWindow.Hole).Part(CageWindow.Spider);
        // ToList creates the three parts here, and once. Without it the query would run only when
        // the clip walks through runs, and again on each further walk.
        var runs = CageWindow.Runs.Select(run => window.Part(run).Hidden()).ToList();
        var bottle = window.Part(CageWindow.Bottle).Hidden();
        window.Greets(Line(2), dust);
        window.Greets("Pell_L25_Bay_Cage", search);
        // The felt slides and fades within 0.9, while the spider needs nearly the whole 2.7. The
        // dust in the bay goes as well, so that both views agree afterwards.
        open.Click(dust).Sounds(HouseSounds.Cloth).Plays(2.7f, clip =>
        {
            clip.Shift(dust, 60, -40, 0, 0.6f).Vanish(dust, 0.1f, 0.9f);
            // Shifts count from where she started: hop 0 goes to (70, 16) by 0.65, hop 1 to (140,
            // 0) by 0.8, and hop 13 reaches 980 at 2.6, just before the clip ends. Only the first
            // hop is given a start time.
            for (var hop = 0; hop < 14; hop++)                      // she takes her armchair along, and the lamp
                clip.Shift(spider, (hop + 1) * 70, hop % 2 == 0 ? 16 : 0, hop == 0 ? 0.5f : null, 0.5f + (hop + 1) * 0.15f, Ease.Linear);
        }).Hides(dust, spider, dustAfar).Completed.Says(Line(3));
        // The target spans the three column windows, so the oil may be dropped on whichever the
        // player likes.
        open.Drop(Oil, SKRectI.Create(130, 60, 1000, 720)).Says(Line(3)).Sounds(Level24.StudySounds.OilDrips).Plays(3, clip =>
        {
            // The board is shown from 0, so it is already there when the rusty picture fades
            // between 1.2 and 2.6. The bottle moves by 620, about the 624 between the first and
            // the third column.
            clip.Show(footprints, 0).Show(bottle).Turn(bottle, 118, 0.1f, 0.5f).Shift(bottle, 620, 0, 0.5f, 2.3f, Ease.InOutSine).Vanish(bottle, 2.4f, 2.7f);
            // The streaks start to appear at 0.5, 1.2 and 1.9, following the bottle from left to
            // right, and fade together from 2.3.
            foreach (var (i, run) in runs.Index())
                clip.Appear(run, 0.5f + i * 0.7f, 0.8f + i * 0.7f).Vanish(run, 2.3f, 2.9f);
            clip.Vanish(rusty, 1.2f, 2.6f);
        }).Hides(rusty, oil, oilAfar).Shows(footprints).Completed.Says("Pell_L25_Hint_0");
        // This step waits for no click and no drop; lock and search area change places in one go.
        open.Automatic().Sounds(HouseSounds.MetalClang).Hides(footprints).Shows(search).Completed.Says("Pell_L25_Bay_Cage");

        var cage = Search(1, LevelManager_25.SearchDone, search, ToolCage.Ground);
        // Each marker is paired with its painting's name through ToolCage.Of, which throws on a
        // marker that Wanted lacks. This list, the keys of Wanted and the calls of Want in Fill
        // have to name the same six.
        cage.Group(ToolCage.View, [.. new[] { "Saw", "Bottle", "Pin", "ScrewDriver", "Measurement", "Thread" }.Select(marker => (ToolCage.Of(marker), marker))]);
        cage.Named("Pell_L25_Find_");
        cage.NextTime(new ToolCage(visit: 2));
        cage.Completed.Calls(script.CollectitemHiddenGame);
        cage.Completed.Says(Line(19));
        // In the bay the grille gives way to the shelves and the borrowed things, which stay
        // hidden until then.
        script.CageIsEmpty.Shows(borrowed, shelves).Hides(far);
        Gift(Pedal);
        (script.hiddenGameManager, script.VantelWindowButton) = (cage.Manager, window.Trigger.Object);
    }
}

/// <summary>The window of the tool cage. Behind it: everything that somebody took and nobody asked for.</summary>
internal sealed class CageWindow() : CloseUp(BayView.Light)
{
    private static readonly Material Felt = new(new(150, 140, 160), Grain.Cloth, 1, 1.3f);

    /// <summary>
    /// Must stand above the pictures that are made from it, because static initialisers run from
    /// top to bottom.
    /// </summary>
    private static readonly CageWindow View = new();
    public static Painting Ground { get; } = View.Background("cage-behind-its-window");
    public static Painting Dust { get; } = View.Part("dust-on-the-window");
    public static Painting Spider { get; } = View.Part("spider-in-her-armchair");

    /// <summary>Salad oil, tilted over the first column, and how it runs down each of them.</summary>
    public static Painting Bottle { get; } = View.Part("oil-over-the-columns");

    /// <summary>
    /// The index is the column number, and Arrange has to paint a piece of the same name for each.
    /// </summary>
    public static Painting[] Runs { get; } = [.. Enumerable.Range(0, 3).Select(i => View.Part($"oil-runs-down-{i}"))];

    /// <summary>Within its frame.</summary>
    public static SKRectI Hole { get; } = new(84, 54, 1176, 806);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            // Paint in FootprintsBoard places the same ground with the same offset and scale, only
            // blurred, so the backdrop holds still when the board comes or goes.
            p.Copy(ToolCage.Ground, -138, -14, 0.8f);
            using var hole = Paths.Box(Hole);
            p.Hollow(hole, 90);
            FootprintsBoard.Frame(p);
        });
        s.Apart("dust-on-the-window", p => p.PutAt(new Sculpture(c =>
        {
            // Nine balls in each of seven rows, odd rows 4 further right. The first ball starts
            // the mass with a join of 0 and the others melt into it with 3. The depth cycles
            // through five levels from 0 to 3.6.
            for (var row = 0; row < 7; row++)
                for (var i = 0; i < 9; i++)
                    c.Ball(Felt, new(i * 11 - 44 + row % 2 * 4, row * 9.4f - 30, (i * 7 + row * 3) % 5 * 0.9f), new Vector3(9.4f, 7, 4), join: row + i == 0 ? 0 : 3);
            // The factors 37 and 23 scatter the fluff without chance: i = 1 lands at (-13, -7), i
            // = 2 at (24, 16).
            for (var i = 0; i < 18; i++)
                c.Ball(Felt.Lit(0.1f), new(i * 37 % 100 - 50, i * 23 % 64 - 30, 5), new Vector3(1.6f + i % 3, 1.2f, 1), join: 1.4f);
        }), 630, 420, 10.4f, Footing.Free));
        s.Apart("spider-in-her-armchair", p => p.PutAt(new Sculpture(c =>
        {
            using var home = c.At(-28, -12, 7, 14, 12);             // a spider's armchair, and her lamp
            foreach (var side in AnimalParts.Sides)
                c.Block(Cloth(new(196, 70, 84)), new(side * 7, -4, 0), new(3.4f, 8, 8), 1.4f);
            c.Block(Cloth(new(196, 70, 84)), new(0, -8, -3), new(12, 14, 3.4f), 1.6f);
            c.Block(Cloth(new(214, 92, 100)), new(0, -3, 0.4f), new(11, 5, 8), 1.4f);
            c.Ball(Makings.Dark, new(0, -8, 2), new Vector3(3, 2.8f, 2.4f));
            c.Ball(Makings.Dark, new(0, -11.4f, 3), 1.9f);
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(White, new(side * 0.8f, -11.8f, 4.6f), 0.7f);
                // side mirrors the X of a leg, and i spreads the four of them down the body.
                for (var i = 0; i < 4; i++)
                    c.Bend(Makings.Dark, 0.5f, 0.35f, 0, new(side * 2, -8 + i * 0.6f, 3), new(side * (5.4f + i * 0.6f), -11 + i * 2, 5), new(side * (7 + i * 0.4f), -7 + i * 2.4f, 6));
            }
            c.Rod(Material.Brass, 0.5f, 0.5f, 0, new(14, 0, 0), new(14, -16, 0));
            using var shade = c.At(14, -15, 0);
            c.Turned(new Material(new(255, 214, 140), Grain.Cloth) { Glow = 0.5f }, "M0 0L4.4 0L2.4 -6L0 -6Z", 0.4f);
        }), 630, 420, 10.4f, Footing.Free));
        s.Apart("oil-over-the-columns", p => p.PutAt(BayFinds.Oil(isOpen: true), 236, 330, 8, Footing.Free));
        // foreach gives each lambda its own column. A for loop would share one variable among
        // them, and a painter that ran late would see its last value.
        foreach (var column in Enumerable.Range(0, 3))
            s.Apart($"oil-runs-down-{column}", p => OilRuns(p, FootprintsBoard.Window(column)));
    }

    /// <summary>It finds its way down by itself, and around each print.</summary>
    private static void OilRuns(Painter p, SKRect column)
    {
        var dice = p.Dice(column);
        for (var i = 0; i < 5; i++)
        {
            // The five streaks start 24, 64, 104, 144 and 184 into a width of 210. Each line ends
            // between 50 and 98 percent of the height, so it stops inside the window.
            var (x, end) = (column.Left + 24 + i * 40, column.Top + column.Height * dice.Between(0.5f, 0.98f));
            // Invariant keeps a point in the decimals; a culture with a decimal comma would break
            // the path.
            using var way = Paths.Parse(FormattableString.Invariant($"M{x} {column.Top}C{x + dice.Between(-16, 16)} {column.Top + 90} {x + dice.Between(-16, 16)} {end - 90} {x} {end}"));
            p.SoftLine(way, new SKColor(168, 190, 70).Fade(0.85f), 13, 1.5f);
            using var drop = Paths.Circle(x, end, 11);
            p.SoftFill(drop, new SKColor(176, 198, 76), 1.5f);
            // Drawn last, as a thin gleam on top of the thick streak and its drop.
            p.SoftLine(way, new SKColor(240, 250, 190).Fade(0.8f), 3, 1);
        }
    }
}

/// <summary>Three columns that turn, each below a picture: a tub, a perch and a lamp.</summary>
public sealed class FootprintsBoard : SolvingDesign
{
    /// <summary>
    /// Step is the height of one print. A window of 430 therefore shows one whole print and 129 of
    /// each neighbour, three quarters of it. Both the painting of a strip and its movement use
    /// Step, so the two can't drift apart.
    /// </summary>
    private const int Width = 210, Height = 430, Step = 172, Count = 6, SignsAt = 204;

    /// <summary>
    /// Answer is an index from 0 into the column's own order: 3 is EightRounds in the first, 4 is
    /// ThreeToes in the second and 1 is Hand in the third, as on the tailgate. Whoever reorders the
    /// prints has to change the answer too. Columns must stay above Shines, which reads its length
    /// during static initialisation.
    /// </summary>
    private static readonly (Print[] Prints, int Answer)[] Columns =
    [
        ([Print.Paw, Print.Boot, Print.ThreeToes, Print.EightRounds, Print.Hoof, Print.Hand], 3), ([Print.Hand, Print.Hoof, Print.EightRounds, Print.Boot, Print.ThreeToes, Print.Paw], 4),
        ([Print.ThreeToes, Print.Hand, Print.Boot, Print.Paw, Print.EightRounds, Print.Hoof], 1),
    ];

    private static readonly Material Iron = Makings.Glaze(new(74, 146, 158)), Tile = new(new(228, 206, 172), Grain.Stone, 1, 0.4f);

    /// <summary>Water, leaves and the night.</summary>
    private static readonly Material[] Homes = [ClayPlates.Matt(new(96, 162, 178)), ClayPlates.Matt(new(122, 152, 96)), ClayPlates.Matt(new(88, 82, 142))];

    private static readonly Painting Plate = BoardPlate.Of("footprints-plate", BayView.Light, p => Paint(p, isRusty: false));

    /// <summary>As it was found, with the first print of each column.</summary>
    internal static Painting Rusty { get; } = BoardPlate.Of("rusty-columns", BayView.Light, p => Paint(p, isRusty: true));

    /// <summary>
    /// Columns 0 to 2 give X 318, 630 and 942, at the same Y.
    /// </summary>
    private static SKPoint Middle(int column) => new(630 + (column - 1) * 312, 472);

    /// <summary>
    /// Column 0 covers X 213 to 423 and Y 257 to 687. The openings, the rust and the oil streaks
    /// take their place from here.
    /// </summary>
    internal static SKRect Window(int column) => Paths.Rect(Middle(column).X - Width / 2f, Middle(column).Y - Height / 2f, Width, Height);

    /// <summary>What stays of the window once its columns have gone.</summary>
    internal static void Frame(Painter p) => p.PutAt(new Sculpture(c =>
    {
        // At 10.4 per unit the inner edges of the side bars lie 52.5 units, or 546, from the
        // middle at 630, which gives the 84 and 1176 of CageWindow.Hole. The upper and lower bars
        // come within one of its 54 and 806. Change frame and hole together.
        foreach (var side in AnimalParts.Sides)
        {
            c.NearBlock(Iron, new(side * 57, 0, 0), new(9, 84, 6), 1.4f);
            c.NearBlock(Iron, new(0, side * 39.6f, 0), new(122, 7, 6), 1.4f);
            foreach (var y in new[] { -30f, -10, 10, 30 })
                c.Screw(new(side * 57, y, 3.2f), 1.3f);
        }
    }), 630, 430, 10.4f, Footing.Free);

    private static void Paint(Painter p, bool isRusty)
    {
        p.Blurred(ToolCage.Ground, -138, -14, 0.8f, 5);
        p.Recede(CageWindow.Hole, new(26, 34, 78), 0.4f);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 8;
            // A way of -1 leans from i * 118 - 740 to i * 118, and a way of 1 goes from i * 118
            // back to i * 118 - 740, so the two sets cross into a mesh.
            for (var i = 0; i < 17; i++)                            // its wire
                foreach (var way in AnimalParts.Sides)
                {
                    var (from, to) = (i * 118 - 740 * (1 - way) / 2f, i * 118 - 740 * (1 + way) / 2f);
                    plan.Bend(c, BayClay.Steel, 4.4f, (from, 50, -7), (to, 810, -7));
                }
            for (var i = 0; i < 3; i++)
                Case(c, plan, i);
        });
        Frame(p);
        // The playable plate ends here, with its windows left empty for the strips that Arrange
        // puts in.
        if (!isRusty)
            return;
        for (var i = 0; i < 3; i++)
        {
            using var inside = p.Inside(Window(i));
            // Rows -1 to 1 put print 0 in the middle, just where Arrange leaves the strip, so
            // nothing jumps when the rust fades into the board.
            p.PutAt(new Sculpture(c => Drum(c, i, from: -1, until: 1)), Middle(i).X, Middle(i).Y, 10.4f, Footing.Free);
            var dice = p.Dice(Window(i));
            // Even spots sit on the left edge and odd ones on the right, 45 each, and only their
            // inner halves fall within the window.
            for (var spot = 0; spot < 90; spot++)         // it creeps in from both sides
                using (var rust = Paths.Circle(spot % 2 == 0 ? Window(i).Left : Window(i).Right, dice.Between(Window(i).Top, Window(i).Bottom), dice.Between(8, 34)))
                    p.SoftFill(rust, new SKColor(232, 132, 44).Fade(dice.Between(0.3f, 0.6f)), 4);
            p.Hollow(Window(i), 40);
        }
    }

    /// <summary>A cupboard for each guest: where he lives, who has been there, and a scraper for his feet.</summary>
    private static void Case(Clay c, Elevation plan, int column)
    {
        var (x, home) = (Middle(column).X, Homes[column]);
        plan.Slab(c, BayClay.Bench.Lit(0.14f), new(x - 126, 72, x + 176, 786), -4, 3.4f, 1.2f);
        using (plan.From(c, x, SignsAt + 6, 3.4f))
            c.Cut(home, "M-11.4 0L-11.4 -5C-11.4 -14.6 11.4 -14.6 11.4 -5L11.4 0Z", 7, 0.4f, cut: true);
        // The opening has the exact measure of the window in which Arrange puts the moving strip.
        plan.Slab(c, Makings.Dark, Window(column), 0, 8, 0.5f, cut: true);
        plan.Slab(c, home.Lit(-0.3f), new(x - 106, 706, x + 156, 768), 1.8f, 8, 0.8f, cut: true);
        // Ten bars, 26 apart, from x - 92 to x + 142, which leaves 14 free at either end of the
        // tray.
        for (var i = 0; i < 10; i++)
            plan.Bend(c, ClayPlates.Gold, 5, (x - 92 + i * 26, 714, 3), (x - 92 + i * 26, 760, 3));
        plan.Bend(c, ClayPlates.Gold, 6, (x - 114, SignsAt, 3.8f), (x - 114, SignsAt - 46, 3.8f), (x - 78, SignsAt - 98, 3.8f), (x, SignsAt - 116, 3.8f), (x + 78, SignsAt - 98, 3.8f), (x + 114, SignsAt - 46, 3.8f), (x + 114, SignsAt, 3.8f));
        plan.Slab(c, BayClay.Bench.Lit(0.3f), new(x - 122, SignsAt + 2, x + 122, SignsAt + 22), 0, 8, 0.7f);
        foreach (var edge in new[] { Window(column).Left, Window(column).Right })
            plan.Bend(c, ClayPlates.Gold, 7, (edge, Window(column).Top, 3.4f), (edge, Window(column).Bottom, 3.4f));
        // This plate is centred on Y 472 like the window, and lies behind the two arrows that
        // Arrange puts at x + 140, Y 382 and 562. Move them together.
        plan.Slab(c, ClayPlates.Gold.Lit(-0.3f), new(x + 114, 342, x + 168, 602), 3, 4.2f, 1.8f);
        Sign(c, plan, column);
    }

    /// <summary>Tub, perch and lamp in the light, for as long as the column below them is right.</summary>
    private static readonly IReadOnlyList<Painting> Shines = [.. Enumerable.Range(0, Columns.Length).Select(i => Cutout.Piece($"footprints-sign-{i}-shines", 260, 200, p =>
    {
        p.Later(q => q.Glow(130, 100, 98, new(255, 206, 110), 0.9f));
        // Shifts the drawing so that the sign's foot falls on (130, 150) of the cutout. Arrange
        // centres the cutout at SignsAt - 50, and as its own middle is (130, 100), the foot comes
        // back to SignsAt and covers the plain sign on the plate.
        using var place = p.At(130 - Middle(i).X, 150 - SignsAt);
        using (p.Tinted(new(255, 240, 196)))
            p.Sculpt((c, plan) => Sign(c, plan, i));
    }, brightness: 1))];

    /// <summary>What is above a column.</summary>
    private static void Sign(Clay c, Elevation plan, int column)
    {
        // Case and Shines both draw through here, which keeps the lit sign congruent with the
        // plain one.
        using var place = plan.From(c, Middle(column).X, SignsAt, 4, scale: 0.14f);
        if (column == 0)
        {
            using var tub = c.At(0, 0, 0, scale: 1.2f);
            Octopus.Bathtub(c, new(new(84, 150, 158), Grain.None, 1, 0, 0.5f));
        }
        else if (column == 1)
        {
            c.Rod(Material.Oak, 6, 5, 0, new(0, 0, 0), new(0, -64, 0));
            c.Bend(Material.Oak, 6, 5, 2, new(-48, -66, 0), new(0, -64, 0), new(48, -68, 0));
        }
        else
        {
            using var lamp = c.At(0, 0, 0, scale: 3);
            c.Turned(Material.Brass, "M0 0L8 0L8 -3L0 -3Z", 0.4f);
            c.Turned(new Material(new(255, 212, 128), Grain.None) { Glow = 0.5f }, "M0 -3L6.4 -3C8.4 -8 8.4 -14 6 -18L0 -18Z", 0.4f);
            c.Turned(Material.Brass, "M0 -18L8 -18L3 -25L0 -25Z", 0.4f);
        }
    }

    /// <summary>
    /// Models the rows from the first to the last, both included, with row 0 in the middle. The
    /// callers place the sculpture at a scale of 10.4, so dividing by it makes a row exactly Step
    /// high in the picture.
    /// </summary>
    private static void Drum(Clay c, int column, int from, int until)
    {
        for (var i = from; i <= until; i++)
        {
            using var place = c.At(0, i * Step / 10.4f, 0);
            c.Block(Tile.Lit(-0.5f), new(0, 0, -0.6f), new(Width / 10.4f + 1, Step / 10.4f + 0.4f, 2), 0.2f);
            // Adding 60 keeps the remainder from going negative: row -7 gives 53 % 2 = 1, where -7
            // % 2 would be -1 and darken the tile.
            c.Block(Tile.Lit((i + 60) % 2 * 0.05f), default, new(Width / 10.4f + 1, Step / 10.4f - 0.5f, 3), 0.8f);
            using var front = c.At(0, 0, 1.6f, scale: 0.62f);
            // Wraps the rows around the six prints: -7 becomes 5 % 6 = 5, and 7 becomes 19 % 6 =
            // 1. Adding 2 * Count is enough for rows down to -12.
            Prints.Leave(c, Columns[column].Prints[(i + 2 * Count) % Count], Prints.Mud, 1.2f);
        }
    }

    /// <summary>The first print lies in its middle: the strip is as long above it as below.</summary>
    private static Painting Strip(int column)
    {
        // Fifteen rows, -7 to 7, make 2580. That is a full turn of six either way and one row
        // more, so the window stays filled even with row 6 or -6 in its middle.
        const int height = Step * (2 * Count + 3);
        return Cutout.Piece($"footprints-column-{column}", Width, height, p => p.PutAt(new Sculpture(c => Drum(c, column, -Count - 1, Count + 1)), Width / 2f, height / 2f, 10.4f, Footing.Free), brightness: 1);
    }

    protected override void Arrange()
    {
        Put(Plate);
        // The step has to equal the painted spacing of the prints, or a turn would stop between
        // two of them.
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.Step, board.StepSeconds, board.Delay) = (LevelManager_25.FootprintsBoardSolved, new(0, Step), 0.3f, 1);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Columns.Length; i++)
        {
            var window = Field.Area($"window {i}", SKRectI.Round(Window(i)));
            // Clips the strip to its window; otherwise its height of 2580 would run across the
            // whole board.
            window.Add<ClipArea>();
            var middle = new SKPoint(Width / 2f, Height / 2f);
            var strip = Put($"column {i}", Strip(i), middle, takesHits: true, window).Object;
            // With the anchor in the middle, an offset of zero shows print 0.
            strip.Box!.Anchor(0.5f, 0.5f).Offset = default;
            // Highest is the last index, 5, and GoesRound joins it to 0 again.
            var column = strip.Add<StepPiece>();
            (column.Highest, column.GoesRound, column.Answer) = (Count - 1, true, Columns[i].Answer);
            column.RightShine = Put($"sign {i} shines", Shines[i], new(Middle(i).X, SignsAt - 50));
            // Added after the strip, so that the shade lies over the prints.
            Put("shade", DrumShade.Of("footprints-shade", Width, Height), middle, on: window);
            Button(Knobs.Arrow($"footprints-up-{i}", 64), new(Middle(i).X + 140, Middle(i).Y - 90)).Clicked.Calls(column.Up);
            Button(Knobs.Arrow($"footprints-down-{i}", 64, 180), new(Middle(i).X + 140, Middle(i).Y + 90)).Clicked.Calls(column.Down);
        }
    }
}

/// <summary>A cage as deep as a cupboard. Everything in it belongs to somebody, and six labels say to whom.</summary>
internal sealed class ToolCage(int visit = 1) : CrowdedPlace(new(new(150, 162, 196), new(122, 126, 158), new(255, 222, 180), new(22, 28, 66)), centimetre: 8.6f, above: 10, wanted: 6, visit)
{
    /// <summary>Of red rubber, in a knitted jacket. 27 high.</summary>
    public static Sculpture HotWaterBottle { get; } = new(c =>
    {
        c.Block(Glaze(new(206, 62, 66)), new(0, -11, 0), new(17, 21, 6), 3);
        c.Turned(Glaze(new(206, 62, 66)), "M0 -20L4 -20L2.6 -25L0 -25Z", 0.6f);
        c.Turned(Makings.Dark, "M0 -24.4L2.4 -24.4L2.8 -27L0 -27Z", 0.4f);
        for (var i = 0; i < 6; i++)
            c.Rod(Glaze(new(176, 44, 50)), 0.6f, 0.6f, 0, new(i * 2.6f - 6.5f, -3, 3), new(i * 2.6f - 6.5f, -18, 3));
        c.Heart(Cloth(new(240, 222, 196)), new(0, -10, 3.8f), 4);
    });

    /// <summary>With a pearl. 24 long.</summary>
    private static Sculpture Hatpin { get; } = new(c =>
    {
        c.Rod(Steel.Lit(0.2f), 0.12f, 0.5f, 0, default, new(0, -24, 0));
        c.Turned(Material.Brass, "M0 -22.4L0.9 -22.4L1.7 -24.4L0 -24.4Z", 0.2f);
        c.Ball(Glaze(new(230, 222, 214)) with { Gloss = 1 }, new(0, -25.6f, 0), 2);
    });

    /// <summary>A thing with a label on a thread, and the colour of the one whom it belongs to.</summary>
    private static Sculpture Tagged(Sculpture thing, SkiaSharp.SKColor colour, string sign, Vector3 at, float size = 1) => new(c =>
    {
        // Only the thing is scaled. Thread and label keep their own measure, so labels come out
        // equally big, and the point where the thread is tied has to be given for the thing at its
        // final size.
        using (c.At(0, 0, 0, scale: size))
            c.Put(thing);
        c.Bend(Cloth(new(226, 208, 170)), 0.25f, 0.25f, 0, at, at + new Vector3(1.4f, 1, 1.6f), at + new Vector3(2, 2.6f, 2));
        // The label is 7 high around its middle, so its upper edge lies about 2.1 below the knot,
        // and the thread, which ends 2.6 below it, reaches into the label.
        using var tag = c.At(at.X + 2.4f, at.Y + 5.6f, at.Z + 2.2f, roll: 10);
        c.Block(Cloth(new(236, 222, 186)), default, new(5.4f, 7, 0.6f), 0.6f);
        c.Block(Glaze(colour), new(0, 2.8f, 0.2f), new(5.5f, 1.4f, 0.6f), 0.3f);
        c.Sign(Makings.Dark, sign, new(0, -0.6f, 0.4f), 4, 0.3f);
    });

    /// <summary>
    /// The key is the marker that the search uses, and Name is that of the painting. HotWaterBottle
    /// and Hatpin must stand above this: it reads them during static initialisation and would
    /// otherwise find null.
    /// </summary>
    private static readonly Dictionary<string, (string Name, Sculpture Thing)> Wanted = new()
    {
        ["Saw"] = ("cage-grandfathers-saw", Tagged(Finds.Saw, new(226, 160, 60), "wood-axe", new(-8, -8, 1))),
        ["Bottle"] = ("cage-mums-bottle", Tagged(HotWaterBottle, new(104, 160, 220), "house", new(7, -19, 2))),
        ["Pin"] = ("cage-hatpin", Tagged(Hatpin, new(116, 140, 90), "top-hat", new(0.2f, -20, 1), 1.2f)),
        ["ScrewDriver"] = ("cage-drivers-screwdriver", Tagged(Finds.Screwdriver, new(250, 206, 84), "steering-wheel", new(0, -9, 1), 1.15f)),
        ["Measurement"] = ("cage-ilos-tape", Tagged(Finds.TapeMeasure, new(108, 168, 96), "pine-tree", new(1, -8, 3), 1.3f)),
        ["Thread"] = ("cage-oriskas-thread", Tagged(Finds.Thread, new(156, 104, 196), "sewing-needle", new(0, -7, 2), 1.5f)),
    };

    /// <summary>What goes home.</summary>
    internal static IReadOnlyList<Sculpture> Borrowed { get; } = [.. Wanted.Values.Select(wanted => wanted.Thing)];

    internal static readonly ToolCage View = new();
    public static Painting Ground { get; } = View.Background("tool-cage");

    public static string Of(string marker) => Wanted[marker].Name;

    protected override Finish Finish { get; } = new(new SKColor(20, 26, 66), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.42f, Grain: 2);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(184, 188, 214), new(152, 150, 178));
        s.Lamp(760, 300, 500, new(255, 222, 176), 2.8f, reach: 1050, size: 100);
        s.Lamp(1700, 900, 500, new(120, 170, 255), 0.5f, reach: 1000, size: 110);
    }

    /// <summary>
    /// Places each of the six wanted things once among the clutter: saw, screwdriver and bottle on
    /// hooks, thread in the drawer, pin and tape in the rows. If one is left out here, the search
    /// still lists its marker.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (40, true);
        c.OnBack(p =>
        {
            p.Blend(new SKRect(-20, -20, 1940, 1100), new(70, 88, 124), new(52, 66, 104), new(40, 48, 84));
            // A line leans by 620 over its height, so the count starts well below zero: the first
            // goes from -700 to -80, and the next ones fill the left edge.
            for (var i = -10; i < 40; i++)                          // wire
            {
                p.Line(i * 70, 0, i * 70 + 620, 1080, new SKColor(120, 140, 176).Fade(0.5f), 5);
                p.Line(i * 70 + 620, 0, i * 70, 1080, new SKColor(120, 140, 176).Fade(0.5f), 5);
            }
            p.Hollow(new SKRect(150, 0, 1770, 1080), 150);
        });
        c.Boards = BayClay.Bench;
        foreach (var x in new[] { 150f, 1710 })
            c.Front(x, 1090, 42, post => post.Block(BayClay.Rib, new(0, -68, -20), new(6, 144, 42), 0.8f));
        // What is used every day hangs on the wire.
        c.Hook(270, 80, Finds.Banjo.Sized(0.8f).Called("small-banjo"), z: 3);
        c.Hook(450, 100, Want("Saw"), z: 3);
        c.Hook(960, 90, Want("ScrewDriver"), z: 3);
        c.Hook(1130, 120, Finds.Wheel, z: 3);
        c.Hook(1370, 60, BayClay.GuardsCoat.Sized(0.4f).Called("coat"), z: 3);
        c.Hook(1570, 90, Want("Bottle"), z: 3);
        c.Hook(690, 560, Finds.Sled, z: 3);
        c.Front(860, 905, 39, post => post.Block(BayClay.Rib, new(0, -24, -19), new(3, 52, 38), 0.8f));
        c.Over(1180, 480, 38, 8, Cloth(new(222, 150, 82)), Cloth(Cream));
        c.Held(360, 890, Holder.Crate(Oak.Lit(0.1f), 38, 15, 28), [Finds.WalkingStick, Finds.Skis, Finds.Boomerang, Finds.Fan, Finds.Ruler, Finds.Chisel], before: 6);
        c.Held(1450, 690, Holder.Drawer(BayClay.Bench.Lit(0.14f), Material.Brass, 42, 10), [Want("Thread"), BayFinds.Pliers, Finds.Pedal, Finds.Gear], before: 8);
        c.Row(190, 1670, 480, BayClay.Gnome, Finds.Trophy, Finds.Megaphone, Finds.Owl, Finds.Radio, Finds.AlarmClock, Stock.Tin(new(196, 92, 74), new(244, 228, 190)).Called("tin"), Stock.Box(new(206, 160, 104), new(92, 116, 150)).Called("box"), Finds.Bowler, Finds.Plane, Finds.Bell, BayClay.PostmansCap, Want("Pin"));
        c.Row(900, 1670, 690, Finds.FishOnWheels, Finds.Projector, Finds.Shield, Finds.Vice, Stock.Books(new(150, 74, 80), new(206, 160, 96), new(84, 120, 140)).Called("books"), BayFinds.Dynamo);
        c.Row(190, 830, 890, Finds.Accordion, Finds.WeatherCock, Finds.Swan, Stock.Hatbox(new(92, 130, 120), new(240, 206, 130)).Called("hatbox"), Want("Measurement"));
        c.Row(900, 1670, 890, Finds.Toolbox, Finds.MegaphoneNeck, Finds.PedalWithArm, Finds.Binoculars, Bedding.Coil(new(222, 186, 120)).Called("rope"), Stock.Tin(new(92, 130, 120), new(244, 228, 190)).Called("green-tin"), Stock.Box(new(150, 110, 130), new(236, 200, 130), 26, 10).Called("violet-box"), Stock.Jar(new(206, 150, 86), new(150, 74, 90)).Called("screws"));
        c.Front(960, 1076, 46, edge => edge.Block(BayClay.Bench, new(0, -6, 0), new(200, 14, 5), 1));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            p.Glow(800, 420, 860, new(255, 206, 140), 0.2f);
            // Five beams, 260 apart, that drift left and widen from 120 to 180 on their way down:
            // the first spans 300 to 420 at the top and 60 to 240 at the bottom.
            for (var i = 0; i < 5; i++)                              // the light of the bay comes in as stripes
                using (var beam = Paths.Polygon(new(300 + i * 260, 0), new(420 + i * 260, 0), new(240 + i * 260, 1080), new(60 + i * 260, 1080)))
                    p.SoftFill(beam, new SKColor(255, 226, 186).Fade(0.1f), 24);
        });
        s.Motes(new(200, 100, 1720, 900), 50, new(255, 232, 200));
    }

    /// <summary>
    /// Marks the thing as wanted under the same name that Of returns, which ties the object in the
    /// crowd to its marker.
    /// </summary>
    private static Belonging Want(string marker) => Wanted[marker].Thing.Wanted(Wanted[marker].Name);
}
